namespace Vantoria.Game.Screens.Casino;

/// <summary>Asks who leaves a room of the medal house where he wants to go.</summary>
public class QorCasinoStageList : HouseWindow
{
    public void SetUpStageList() => Open();
}
