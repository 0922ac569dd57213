namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorDialogManager
{
    public float MaxWidth = 1.44f;

    public SceneObject? CreateDialog(DialogType type, CallBack cb, int textId, JsonList? param) => CreateDialog(type, cb, textId, 0, param, false);

    public SceneObject? CreateDialog(DialogType type, CallBack cb, int textId, JsonList? param, bool isUseQorDialog) =>
        CreateDialog(type, cb, textId, 0, param, isUseQorDialog);

    /// <summary>Opens a dialog with a string instead of a text id.</summary>
    public SceneObject? CreateMessageDirectDialog(DialogType type, CallBack cb, string text, int titleTextId)
    {
        if (type == DialogType.OK_CANCEL)
            return null;
        isQorDialog = true;
        callBack = cb;
        DialogType = type == DialogType.YES_NO_APP ? DialogType.YES_NO : type;
        var template = TemplateOf(type);
        template = template == YesNO ? YesNO_Message : template == OK ? OK_Message : template;
        Dialog = Show(template, dialog => SetMessageDirectDialog(dialog, cb, text, titleTextId));
        isDialog = true;
        return Dialog;
    }

    public void RemoveDialog(SceneObject obj) => RemoveDialogReal(DialogList.IndexOf(obj));
}
