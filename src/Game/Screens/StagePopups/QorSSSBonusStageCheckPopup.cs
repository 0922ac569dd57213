namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that a bonus stage is open.</summary>
public class QorSSSBonusStageCheckPopup : Component
{
    public void SetEventStageId(int id) => throw new NotImplementedException();

    public void Setup() => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
