namespace Vantoria.Game.Screens.Casino;

/// <summary>Asks who leaves a room of the medal house where he wants to go.</summary>
public class QorCasinoStageList : RoomWindow
{
    /// <summary>The way to the hall.</summary>
    public QorCasinoStageListButton Hall;

    public void SetUpStageList() => Open();

    /// <summary>Whoever presses the back key once more wants out.</summary>
    internal override bool GoBack()
    {
        if (!isShowMove)
            return false;
        Hall.TapStageButton();
        return true;
    }
}
