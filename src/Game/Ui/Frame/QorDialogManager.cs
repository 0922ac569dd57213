using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Shows the game's messages: in dialogs of its own, which lie one over the other, or in the device's alerts.</summary>
public partial class QorDialogManager : Component
{
    /// <summary>The title of what is wrong with the connection or the session.</summary>
    const int ErrorTitle = 100000000;

    /// <summary>Titles of messages that have none of their own.</summary>
    const int QuestionTitle = 4000164, NoticeTitle = 4000165;

    const int FirstServerError = 10000001, LastServerError = 19999999, FirstOtherError = 30000001, LastOtherError = 39999999,
        FirstConnectionError = 99999994, LastConnectionError = 99999999;

    /// <summary>All other refusals of the server are about a rule of the game.</summary>
    static readonly ErrorCode[] ofConnection =
    [
        ErrorCode.e_SessionError, ErrorCode.e_SessionFailed, ErrorCode.e_ServerBusy, ErrorCode.e_CheckSumError, ErrorCode.e_OTTError,
        ErrorCode.e_Maintenance, ErrorCode.e_AllLogOut, ErrorCode.e_ClientCheckSumError, ErrorCode.e_ClientbeforeCheckSumError,
    ];

    /// <summary>A title's text id is that of its message with another digit.</summary>
    const int TitleFactor = 10;

    /// <summary>World units between dialogs.</summary>
    const float Step = -0.1f;

    /// <summary>Seconds until a closed dialog has gone.</summary>
    const float ClosingTime = 0.51f;

    /// <summary>Initial scale, from which the template's tween enlarges the dialog.</summary>
    static readonly Vector3 tiny = new(0.00000001f, 0.00000001f, 1);

    /// <summary>The messages are for texts that have no id.</summary>
    public SceneObject YesNO, YesNO_Message, OK, OK_Message, DeleteCheck, OK_AreaOutsideTap;

    /// <summary>Position of dialogs in world space.</summary>
    public Vector3 DialogPos = new(0, 0, -3200);

    /// <summary>Whether a dialog is open.</summary>
    internal bool isDialog;

    /// <summary>Oldest first; both lists contain dialogs that are still closing.</summary>
    readonly List<SceneObject> DialogList = [];
    internal readonly List<QorDialogBase> DialogBaseList = [];

    // The newest.
    internal DialogType DialogType;
    SceneObject? Dialog;
    bool isQorDialog;
    CallBack? callBack;

    /// <param name="titleTextId">0: the title that belongs to the text.</param>
    /// <param name="isUseQorDialog">Never the device's own alert.</param>
    /// <returns>Null for an alert, and for a kind without a window.</returns>
    public SceneObject? CreateDialog(DialogType type, CallBack cb, int textId, int titleTextId, JsonList? param, bool isUseQorDialog)
    {
        isQorDialog = isUseQorDialog || Device.Kind != DeviceKind.Android;
        if (isQorDialog && type == DialogType.OK_CANCEL)
            return null;

        callBack = cb;
        Dialog = null;
        DialogType = type;
        if (isQorDialog)
        {
            DialogType = type == DialogType.YES_NO_APP ? DialogType.YES_NO : type;
            Dialog = Show(TemplateOf(type), dialog => SetDialog(dialog, cb, textId, titleTextId, param));
        }
        else if (type is DialogType.YES_NO or DialogType.OK or DialogType.NEXT)
            ShowAlert(type, TitleOf(textId, titleTextId), textId, param);
        else
            CreateClientDialog(type, cb, textId, titleTextId, param);
        isDialog = true;
        return Dialog;
    }

    /// <summary>A dialog of the game's own where others are alerts.</summary>
    SceneObject? CreateClientDialog(DialogType type, CallBack cb, int textId, int titleTextId, JsonList? param)
    {
        DialogType = type;
        // Alerts have taken the place of the plain question.
        var template = type == DialogType.YES_NO ? OK : TemplateOf(type);
        return Dialog = Show(template, dialog => SetDialog(dialog, cb, textId, titleTextId, param));
    }

    public void SetDialog(SceneObject obj, CallBack cb, int textId, int titleTextId, JsonList? param)
    {
        var dialog = Add(obj);
        dialog.SetDialog(cb, TitleOf(textId, titleTextId), textId, param);
        dialog.ShowSetting();
    }

    public void SetMessageDirectDialog(SceneObject obj, CallBack cb, string text, int titleTextId) =>
        Add(obj).SetMessageDirectDialog(cb, titleTextId, text);

    /// <summary>Closes the newest that is still open.</summary>
    public void RemoveDialog() => RemoveDialogReal(DialogBaseList.FindLastIndex(dialog => !dialog.IsClosing));

    internal bool IsInFront(QorDialogBase dialog) => DialogBaseList.FindLast(one => !one.IsClosing) == dialog;

    void RemoveDialogReal(int index)
    {
        if (index < 0 || index >= DialogBaseList.Count || DialogBaseList[index].IsClosing)
            return;
        DialogBaseList[index].Remove();
        if (DialogBaseList.TrueForAll(dialog => dialog.IsClosing))
            isDialog = false;
        StartRoutine(WaitDestroyDialog(DialogBaseList[index]));
    }

    internal static string MessageOf(int textId, JsonList? param)
    {
        var text = Tables.GetText(textId, param);
        return App.IsDebugBuild && textId is >= FirstServerError and <= LastServerError ? $"{text}\n{textId}" : text;
    }

    int TitleOf(int textId, int titleTextId)
    {
        if (titleTextId != 0)
            return titleTextId;
        if (ofConnection.Contains((ErrorCode)textId) || textId is (>= FirstOtherError and <= LastOtherError)
            or (>= FirstConnectionError and <= LastConnectionError))
            return ErrorTitle;
        // The ids of some messages are too large for it.
        var title = (long)textId * TitleFactor;
        if (title is >= int.MinValue and <= int.MaxValue && Tables.GetText((int)title) != "")
            return (int)title;
        return DialogType is DialogType.YES_NO or DialogType.YES_NO_APP or DialogType.DELETE_CHECK ? QuestionTitle : NoticeTitle;
    }

    SceneObject TemplateOf(DialogType type) => type switch
    {
        DialogType.YES_NO or DialogType.YES_NO_APP => YesNO,
        DialogType.DELETE_CHECK => DeleteCheck,
        DialogType.OK_AREA_OUTSIDE_TAP => OK_AreaOutsideTap,
        _ => OK,
    };

    SceneObject Show(SceneObject template, Action<SceneObject> fill)
    {
        var dialog = Instantiate(template)!;
        fill(dialog);
        dialog.Transform.Position = DialogPos + new Vector3(0, 0, Step * DialogList.Count);
        dialog.Transform.LocalScale = tiny;
        return dialog;
    }

    QorDialogBase Add(SceneObject obj)
    {
        obj.Transform.SetParent(Transform, keepWorld: false);
        var dialog = obj.Get<QorDialogBase>()!;
        DialogList.Add(obj);
        DialogBaseList.Add(dialog);
        return dialog;
    }

    // By the dialog and not by its place in the list, which moves when an older one goes first.
    IEnumerator WaitDestroyDialog(QorDialogBase dialog)
    {
        yield return Wait.Seconds(ClosingTime);
        var index = DialogBaseList.IndexOf(dialog);
        if (index < 0)
            yield break;
        Destroy(DialogList[index]);
        DialogList.RemoveAt(index);
        DialogBaseList.RemoveAt(index);
    }
}
