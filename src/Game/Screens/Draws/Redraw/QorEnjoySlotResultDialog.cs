namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Tells in words what a draw for fun gave.</summary>
public class QorEnjoySlotResultDialog : Component
{
    internal bool showDlg;

    public bool IsShowDialog => showDlg;

    public void ShowDialog(SceneObject obj, string message) => throw new NotImplementedException();

    public void CloseDialog() => throw new NotImplementedException();
}
