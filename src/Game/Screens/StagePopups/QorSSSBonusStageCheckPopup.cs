namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that a bonus stage is open.</summary>
[StillToCome]
public class QorSSSBonusStageCheckPopup : Component
{
    public void SetEventStageId(int id) { }

    public void Setup() { }

    public void ClosePopup() { }
}
