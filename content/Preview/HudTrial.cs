/*
 * Fills the battle screen with fixed values when the component starts: first the stage gauge and
 * its labels, then the wheel with five party icons, then three health bars through Bar. The UiRoot
 * is looked up above this object and the GUI parts below it, so it has to sit between them.
 */
namespace Vantoria.Content.Preview;

/// <summary>Fills the screen of a battle without one.</summary>
public class HudTrial : Component
{
    protected internal override void StartStep()
    {
        // The gauge is as long as the screen allows.
        var scenes = QorSceneManager.Instance;
        scenes.uiRoot = Object.GetAbove<UiRoot>()!;

        var stage = Object.GetBelow<QorBattleStageGUI>()!;
        stage.Init(12_000, 12_000, 12, false);
        stage.hpGUI!.SetName("Old Muffler");
        stage.waveLabel!.Text = "3 / 3";
        stage.SetHp(8_600);
        // A larger share than the 8,600 set above, which is about 0.72 of 12,000, so the two
        // gauges stand apart.
        stage.hpGUISecondAnimation!.SetHp(0.85f, QorBattleHpAnimation.AnimeType.None);
        stage.SetKickCount(7);
        stage.coinGUI!.SetNumber(4_380, true);

        var wheel = Object.GetBelow<QorBattleRouletteGUI>()!;
        ReadOnlySpan<(int Job, string Name)> party = [(12, "Wren"), (11, "Barley"), (29, "Bramble"), (3, "Odo"), (6, "Quill")];
        // Ids count from 1. The value i % 3 + 1 runs 1, 2, 3, 1, 2 over the five.
        for (var i = 0; i < party.Length; i++)
            wheel.AddIcon(i + 1, party[i].Job, 24, party[i].Name, i == 1 ? 1 : 0, i == 3, i % 3 + 1, 0);
        wheel.Open();

        var bars = Object.GetBelow<QorBattleHpManagerGUI>()!;
        Bar(bars, 1, "Bramble", QorBattleHpGUI.HpType.Player, QorBattleHpGUI.RareType.None, 1, -380, 190, 0.9f);
        Bar(bars, 2, "Buttoncap", QorBattleHpGUI.HpType.Enemy, QorBattleHpGUI.RareType.None, 3, 180, 380, 0.7f);
        Bar(bars, 3, "Old Muffler", QorBattleHpGUI.HpType.Boss, QorBattleHpGUI.RareType.Boss, 2, 380, 330, 0.4f);
    }

    /// <summary>
    /// Adds the bar first, because the lookup by id finds nothing before that; each call therefore
    /// needs an id of its own. The share is a fraction: 0.4 leaves the boss less than half.
    /// </summary>
    static void Bar(QorBattleHpManagerGUI bars, int id, string name, QorBattleHpGUI.HpType type, QorBattleHpGUI.RareType rare, int attribute, float x, float y, float share)
    {
        bars.AddCharacterHp(id, name, type, true, rare, 0, (AttributeType)attribute, null, 0);
        var bar = bars.GetBattleHpGUI(id)!;
        bar.Object.At(x, y);
        bar.SetHp(share, true);
    }
}
