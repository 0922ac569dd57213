namespace Vantoria.Game.Screens;

// Until dialogs can be shown, each is answered at once with what changes nothing: no caller waits for ever.
public partial class QorPopUpManager
{
    public QorDialogManager? DialogManager;

    /// <summary>A tutorial page, a dialog or another window that has to be answered is shown.</summary>
    public bool CheckDrawPopUp() => DialogManager != null && DialogManager.isDialog;

    public void CreateDialog(DialogType type, CallBack cb, int textID, JsonList? param) => CreateDialog(type, cb, textID, 0, param, out _);

    public void CreateDialog(DialogType type, CallBack cb, int textID, int titleTextID, JsonList? param, out SceneObject? dialog)
    {
        dialog = null;
        cb(type switch
        {
            DialogType.YES_NO or DialogType.YES_NO_APP or DialogType.DELETE_CHECK => CallBackType.NO,
            DialogType.OK_CANCEL => CallBackType.CANCEL,
            _ => CallBackType.OK,
        });
    }

    public void RemoveDialog() { }
}
