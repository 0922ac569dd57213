namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Opens the ranking of an isle's stage by victories.</summary>
public class QorLimitRankingButton : IsleButton
{
    public void SetUpLimitRankingData(QorStageSelectManager _sManager, int _StageID) => (sManager, StageID) = (_sManager, _StageID);

    protected override void Open() => sManager.sController.GotoLimitRankingDataScene(StageID);
}
