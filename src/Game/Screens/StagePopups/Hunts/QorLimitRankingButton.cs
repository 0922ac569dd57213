namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Leads from an isle to who has won there most often.</summary>
public class QorLimitRankingButton : IsleButton
{
    public void SetUpLimitRankingData(QorStageSelectManager _sManager, int _StageID) => (sManager, StageID) = (_sManager, _StageID);

    protected override void Open() => sManager.sController.GotoLimitRankingDataScene(StageID);
}
