namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>A panel that slides over the status of the dressing loft. The loft moves it; the panel handles the windows on it.</summary>
internal interface ILoftPanel
{
    /// <summary>Something is shown that has to end first: the way back waits.</summary>
    bool IsAtWork => false;

    /// <summary>Closes the window that lies in front; false when there is none.</summary>
    bool CloseWindow();

    /// <summary>The panel is left. Until it is out of sight it stays as it is.</summary>
    void TapBackButton();
}
