/*
 * Puts fixed figures into the stage gauge, the wheel of companions and three health bars, so that
 * they can be looked at without a fight. StartStep does it all once, and the chosen gauge kind
 * decides what is added. What a kind needs from the status manager is set before the stage's Init.
 * Only Boss goes on moving: it starts Hit, which strikes again and again, and crowds the third bar
 * with ShowSigns.
 */
using System.Collections;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Fills the screen of a battle without one.</summary>
public class HudTrial : Component
{
    /// <summary>
    /// Read only in StartStep, so a later change has no effect.
    /// </summary>
    public GaugeKind gauge;

    /// <summary>Kind of the wave's gauge.</summary>
    public enum GaugeKind
    {
        Plain,

        /// <summary>Just hit hard.</summary>
        Boss,
        Presents,

        /// <summary>All damage counts.</summary>
        Trial,
    }

    protected internal override void StartStep()
    {
        // The gauge is as long as the screen allows.
        var scenes = QorSceneManager.Instance;
        scenes.uiRoot = Object.GetAbove<UiRoot>()!;

        var stage = Object.GetBelow<QorBattleStageGUI>()!;
        if (gauge == GaugeKind.Presents)
        {
            var run = Object.With<QorDynamicStatusManager>();
            (run.IsAnniv17Gauge, run.BattleData.Anniv17GaugeOpenIndex) = (true, 2);
        }
        if (gauge == GaugeKind.Trial)
            Object.With<QorDynamicStatusManager>().SelectBattleType = QorDynamicStatusManager.BattleType.DamageTrial;
        stage.Init(12_000, 12_000, 12, false);
        stage.SetDamageCount(1_284_360);
        stage.hpGUI!.SetName("Old Muffler");
        stage.waveLabel!.Text = "3 / 3";
        stage.SetHp(8_600);
        stage.hpGUISecondAnimation!.SetHp(0.85f, QorBattleHpAnimation.AnimeType.None);
        if (gauge == GaugeKind.Boss)
        {
            (stage.totalHpGaugeType, stage.totalHpGaugeValue) = (QorBattleStageGUI.TotalHpGaugeTypes.ReactionRatioValue, 100_000);
            stage.ChooseGauge(12_000, 8_600);
            stage.AddHp(-2_500);
            StartRoutine(Hit(stage));
        }
        stage.SetKickCount(7);
        stage.coinGUI!.SetNumber(4_380, true);

        var wheel = Object.GetBelow<QorBattleRouletteGUI>()!;
        ReadOnlySpan<(int Job, string Name)> party = [(12, "Wren"), (11, "Barley"), (29, "Bramble"), (3, "Odo"), (6, "Quill")];
        // Ids run from 1 to 5. Only the second companion gets the 1 and only the fourth the true,
        // so that the special cases stand beside plain ones.
        for (var i = 0; i < party.Length; i++)
            wheel.AddIcon(i + 1, party[i].Job, 24, party[i].Name, i == 1 ? 1 : 0, i == 3, i % 3 + 1, 0);
        wheel.Open();

        var bars = Object.GetBelow<QorBattleHpManagerGUI>()!;
        Bar(bars, 1, "Bramble", QorBattleHpGUI.HpType.Player, QorBattleHpGUI.RareType.None, 1, -380, 190, 0.9f);
        Bar(bars, 2, "Buttoncap", QorBattleHpGUI.HpType.Enemy, QorBattleHpGUI.RareType.None, 3, 180, 380, 0.7f);
        Bar(bars, 3, "Old Muffler", QorBattleHpGUI.HpType.Boss, QorBattleHpGUI.RareType.Boss, 2, 380, 330, 0.4f);
        // Comes after the bars, since it looks up the one that was added with id 3.
        if (gauge == GaugeKind.Boss)
            ShowSigns(bars.GetBattleHpGUI(3)!.hpAnimation!);
    }

    /// <summary>Blows of all kinds, one after the other, while the preview is open.</summary>
    IEnumerator Hit(QorBattleStageGUI stage)
    {
        // Manager, camera controller and camera are there but disabled, so that none of them runs
        // a battle or draws a picture of its own.
        var battle = new SceneObject("Battle").With<QorBattleManager>(b => b.Enabled = false);
        battle.battleCameraScr = battle.Object.With<Qor2DCameraController>(c => c.Enabled = false);
        battle.battleCameraScr.nowCamera = new SceneObject("Eye").At(0, 0, -50)
            .With<Camera>(eye => (eye.Orthographic, eye.Size, eye.Enabled) = (true, 5, false));
        var window = Object.GetBelow<QorBattleDamageManagerGUI>()!;
        // Never ends by itself; each round waits 1.2 seconds. The remainders differ, so the
        // mixture keeps changing: critical and damage types take twelve rounds to pair in every
        // way. Round 4 has critical type 0, damage type 1, the place (0, -1) and 940 * 5 = 4,700
        // damage, and is the first with the last flag set.
        for (var i = 0; ; i++)
        {
            yield return Wait.Seconds(1.2f);
            var type = (QorCriticalData.Type)(i % 4);
            Vector3 place = new(i % 3 * 3 - 3, i % 2 - 1, 0);
            window.AddDamage(null, (QorBattleDamageGUI.DamageType)(i % 3), 940 * (i % 7 + 1), 0, place, new() { type = type },
                QorBattleDamageGUI.AnimeType.None, i % 5 == 4);
            window.AddBlock(place + new Vector3(2, -2, 0));
            window.AddBreakBuff(place + new Vector3(-2, -2, 0), BuffType.AttackUp);
            // Takes 400, 800, 1,200 and 1,600 in turn. Once fewer than 2,000 are left, at 1,700
            // for example, the round adds 12,000 instead, so the gauge never stays empty.
            stage.AddHp(stage.nowHp < 2_000 ? 12_000 : -400 * (i % 4 + 1));
        }
    }

    /// <summary>More than any unit has at once.</summary>
    static void ShowSigns(QorBattleHpAnimation bar)
    {
        bar.SetRevivalObject(true, QorReviveController.SpriteRevivalTypes.Common, false);
        bar.SetRevivalNumber(3, true);
        bar.SetNewShieldCount(12);
        bar.ShowNewShieldCounter(true);
        bar.SetUndead(true);
        bar.ShowAdversityIcon(true, 1.25f);
        bar.SetAttributeBreakIcon(true, 2);
        // The four signs have 1 to 4 turns left, and each is repeated 12 times, which makes for
        // two-digit numbers.
        bar.UpdateRightSideIcon([.. new[] { BuffType.Poison, BuffType.AttackDown, BuffType.BehemothShield, BuffType.Hypnosis }
            .Select((type, i) => new QorBuff2 { buffType = type, restTurn = i + 1, repeatCount = 12 })], null);
    }

    /// <summary>
    /// The bar has to be added before it can be fetched by the same id; only then are its place and
    /// its share of health set.
    /// </summary>
    static void Bar(QorBattleHpManagerGUI bars, int id, string name, QorBattleHpGUI.HpType type, QorBattleHpGUI.RareType rare, int attribute,
        float x, float y, float share)
    {
        bars.AddCharacterHp(id, name, type, true, rare, 0, (AttributeType)attribute, null, 0);
        var bar = bars.GetBattleHpGUI(id)!;
        bar.Object.At(x, y);
        bar.SetHp(share, true);
    }
}
