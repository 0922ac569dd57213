namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSceneBase
{
    /// <summary>Places the window of a screen that has its own background.</summary>
    public void DrawAddSceneNonBG() => PlaceWindow(0);
}
