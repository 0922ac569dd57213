namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Lists the achievements of a stage.</summary>
[StillToCome]
public class QorAchievementWithStageList : Component
{
    internal bool isSubjugationSTage;
    internal bool isRankList;

    /// <summary>Where the way back leads.</summary>
    internal STAGE_PHASE OldPhase;

    public void StartDrawAchievementWithStageList() { }

    public void StartDrawTicketGuideStageList() { }

    public void TapBackButton() { }

    public void AllCashClear() { }
}
