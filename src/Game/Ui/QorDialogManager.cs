/*
 * Offers calls to open a dialog, by text id or with the text itself, and to remove it; each throws
 * NotImplementedException and leaves isDialog as it was.
 */
namespace Vantoria.Game.Ui;

/// <summary>Shows the dialogs.</summary>
public class QorDialogManager : Component
{
    /// <summary>One is open.</summary>
    internal bool isDialog;

    public SceneObject? CreateDialog(DialogType type, CallBack cb, int textId, int titleTextId, JsonList? param, bool isUseQorDialog) =>
        throw new NotImplementedException();

    public SceneObject? CreateMessageDirectDialog(DialogType type, CallBack cb, string text, int titleTextId) => throw new NotImplementedException();

    public void RemoveDialog() => throw new NotImplementedException();
}
