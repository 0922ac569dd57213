namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>What the player has received from the roll that was kept.</summary>
public class QorSlotRedrawResultDialog : SlidingDialog
{
    /// <summary>Tells somebody when it has closed.</summary>
    public void ShowDialog(SceneObject obj, string message) => throw new NotImplementedException();

    public void CloseDialog() => throw new NotImplementedException();

    public void OnNextButton() => throw new NotImplementedException();
}
