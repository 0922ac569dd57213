namespace Vantoria.Game.Screens.Casino;

/// <summary>Asks the player where to go from a room of the medal house.</summary>
public class QorCasinoStageList : RoomWindow
{
    /// <summary>The way to the hall.</summary>
    public QorCasinoStageListButton Hall;

    public void SetUpStageList() => Open();

    /// <summary>A second press of the back key leaves the medal house.</summary>
    internal override bool GoBack()
    {
        if (!isShowMove)
            return false;
        Hall.TapStageButton();
        return true;
    }
}
