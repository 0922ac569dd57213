namespace Vantoria.Game.Ui;

/// <summary>Shows the dialogs.</summary>
public class QorDialogManager : Component
{
    /// <summary>One is open.</summary>
    internal bool isDialog;
}
