namespace Vantoria.Game.Screens.Older.Map;

// The ranks of a stage stand on two pages, five on each.
public partial class QorStageIconBaseMoveController
{
    const int NormalText = 2002087, TechnicalText = 2002088;

    public PageStrip Ranks;
    public Label RankTitleLabel;
    public Sprite RankTitleBG;

    /// <summary>The device was turned: the ranks stay where they are.</summary>
    internal bool isRotationChange;

    /// <summary>Kind of the visible ranks.</summary>
    internal BATTLE_TYPE BattleType => (BATTLE_TYPE)Ranks.Page;

    public enum BATTLE_TYPE
    {
        NORMAL = 0,
        SURVIVAL = 1,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Ranks.Turned = page => UpdateRankTitleLabel(page == (int)BATTLE_TYPE.NORMAL);
    }

    public void ResetLevelBasePosition() => Ranks.Show(Ranks.Count, (int)BATTLE_TYPE.NORMAL);

    public void MoveLevelBasePosition() => Ranks.Show(Ranks.Count, (int)BATTLE_TYPE.SURVIVAL);

    /// <summary>The technical ranks have opened: they come before the player's eyes.</summary>
    public void EfffectMoveLevelBasePosition() => Ranks.Turn(1);

    void UpdateRankTitleLabel(bool isNormal)
    {
        RankTitleLabel.Text = Tables.GetText(isNormal ? NormalText : TechnicalText);
        RankTitleBG.SpriteName = isNormal ? "btn_ok" : "btn_blue";
    }

    /// <summary>Shows the page of technical ranks if there are any.</summary>
    public void UpdateLevelBaseListState(bool state) => Ranks.Show(state ? 2 : 1, Ranks.Page);
}
