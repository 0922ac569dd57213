using BattleResult = Vantoria.Game.Data.Running.QorDynamicStatusManager.BattleResult;

namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Tells after a hunt which enemy was fought, and the change of the hunting level.</summary>
public class QorSubjugationResultPopUp : MapNotice
{
    const int SameText = 2003022, UpText = 2002350, DownText = 2002351;

    /// <summary>From the words to the middle of the arrow before them.</summary>
    const float ArrowGap = 24;

    public SubjugationEnemyUI SubjugationEnemyUIList;
    public Label LevelUpDown, LevelChangeBefore, LevelChangeAfter;

    /// <summary>Shows up; it is turned for a fall.</summary>
    public Sprite Arrow;

    public SceneObject WinImage, LoseImage, RewardListButton;
    public Color SameColor, UpColor, DownColor;

    int EnemyID, EnemyLevel, BeforeLevel, AfterLevel;
    BattleResult Result;

    /// <summary>After a restart of the game no stage is selected.</summary>
    int Stage => EnemyID / QorSubjugationInfoPopUp.Candidates;

    /// <summary>The level after the battle was worked out when it began.</summary>
    public void SetNeedInfo(int _enemyID, int _enemyLevel, int _beforeLevel, BattleResult _result)
    {
        (EnemyID, EnemyLevel, BeforeLevel, Result) = (_enemyID, _enemyLevel, _beforeLevel, _result);
        AfterLevel = (Result == BattleResult.Win ? SlotMark.HuntersLevelAfterWin : SlotMark.HuntersLevelAfterDefeat).Value;
    }

    public void TapRewardListButton() => QorRewardListPopUp.Open(sManager, Stage);

    protected override bool Fill()
    {
        QorStageSelectDecision.ForgetSubjugation();
        SubjugationEnemyUIList.Show(EnemyID, EnemyLevel);
        WinImage.SetActive(Result == BattleResult.Win);
        LoseImage.SetActive(Result != BattleResult.Win);
        (LevelChangeBefore.Text, LevelChangeAfter.Text) = (BeforeLevel.ToString(), AfterLevel.ToString());
        var change = AfterLevel - BeforeLevel;
        LevelUpDown.Text = change == 0 ? Tables.GetText(SameText) : Math.Abs(change) + Tables.GetText(change > 0 ? UpText : DownText);
        LevelUpDown.Color = Arrow.Color = change switch { 0 => SameColor, > 0 => UpColor, _ => DownColor };
        Arrow.Enabled = change != 0;
        Arrow.Transform.LocalEuler = new(0, 0, change < 0 ? 180 : 0);
        var (words, arrow) = (LevelUpDown.Transform, Arrow.Transform);
        arrow.LocalPosition = arrow.LocalPosition with
        {
            X = words.LocalPosition.X - LevelUpDown.RelativeSize.X * words.LocalScale.X / 2 - ArrowGap,
        };
        RewardListButton.SetActive(QorRewardListPopUp.HasRewards(Stage));
        return true;
    }
}
