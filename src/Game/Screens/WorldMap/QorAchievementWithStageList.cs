namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Lists the achievements of a stage.</summary>
public class QorAchievementWithStageList : Component
{
    internal bool isSubjugationSTage;
    internal bool isRankList;

    /// <summary>Where the way back leads.</summary>
    internal QorStageSelectController.STAGE_PHASE OldPhase;

    public void StartDrawAchievementWithStageList() => throw new NotImplementedException();

    public void StartDrawTicketGuideStageList() => throw new NotImplementedException();

    public void TapBackButton() => throw new NotImplementedException();

    public void AllCashClear() => throw new NotImplementedException();
}
