namespace Vantoria.Game.Ui.Frame;

/// <summary>Shows dialogs, help pages and the wait circle over any screen.</summary>
public partial class QorPopUpManager : Component
{
    public QorTutorialsManager? TutorialsManager;
    public QorDialogManager? DialogManager;

    /// <summary>Takes all touches while the screen is covered.</summary>
    public BoxCollider? FadeColider;

    static QorPopUpManager? instance;

    public static QorPopUpManager Instance
    {
        get
        {
            if (instance == null && App.IsPlaying)
                instance = Find();
            return instance.Alive()!;
        }
    }

    protected override void CreationStep()
    {
        instance = this;
        WaitCircle.Alive()?.SetActiveTree(false);
        if (Rules is { } rules)
            rules.setPopUpCamera(false);
    }

    public void CreateDialog(DialogType type, CallBack cb, int textID, JsonList? param) =>
        CreateDialog(type, cb, textID, 0, param, false);

    /// <param name="isUseQorDialog">Never the device's own alert.</param>
    public void CreateDialog(DialogType type, CallBack cb, int textID, JsonList? param, bool isUseQorDialog) =>
        CreateDialog(type, cb, textID, 0, param, isUseQorDialog);

    public void CreateDialog(DialogType type, CallBack cb, int textID, int titleTextID, JsonList? param) =>
        CreateDialog(type, cb, textID, titleTextID, param, false);

    /// <summary>Opens a dialog and returns it, so that its texts can be changed.</summary>
    public void CreateDialog(DialogType type, CallBack cb, int textID, JsonList? param, out SceneObject? dialog) =>
        dialog = CreateDialog(type, cb, textID, 0, param, false);

    /// <inheritdoc cref="CreateDialog(DialogType, CallBack, int, JsonList?, out SceneObject?)"/>
    public void CreateDialog(DialogType type, CallBack cb, int textID, int titleTextID, JsonList? param, out SceneObject? dialog) =>
        dialog = CreateDialog(type, cb, textID, titleTextID, param, false);

    /// <summary>A notice that asks nothing: its button closes it, and so does a tap beside it.</summary>
    public void Hint(int textID, params JsonList words) => CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, _ => RemoveDialog(), textID, words);

    /// <summary>Below the message of the newest dialog. The device's own alerts have none.</summary>
    internal void AddLine(int textID) =>
        DialogManager.Alive()?.DialogBaseList.LastOrDefault(dialog => !dialog.IsClosing)?.Text.Text += "\n" + Tables.GetText(textID);

    /// <summary>Closes the newest dialog. Dialogs don't close themselves: the callback that gets the answer does it.</summary>
    public void RemoveDialog()
    {
        if (DialogManager != null)
        {
            DialogManager.RemoveDialog();
            // An older one is still to be answered.
            if (DialogManager.isDialog)
                return;
        }
        LiftMask();
    }

    /// <summary>The answer for which the game still waits may open something: until then touches stay off.</summary>
    void LiftMask() => DrawPopUpMask(LastCallStateNetwork || LastCallStateWaitCircle, colliderOnly: true);

    /// <param name="colliderOnly">Blocks the touches without dimming anything.</param>
    void DrawPopUpMask(bool state, bool colliderOnly)
    {
        if (Rules is { } rules)
            rules.setPopUpCamera(state);
        if (QorMaskManager.Instance is not { } masks)
            return;
        if (!state)
            masks.CloseMask(QorMaskManager.MaskType.PopUpMask);
        else if (colliderOnly)
            masks.OpenMaskCollider(QorMaskManager.MaskType.PopUpMask);
        else
            masks.OpenMask(QorMaskManager.MaskType.PopUpMask);
    }

    public void UpdateCollider(bool _state) => FadeColider.Alive()?.Enabled = _state;

    public void DrawHelp(int helpID, TutorialCallBack tcb)
    {
        if (TutorialsManager != null)
            TutorialsManager.DrawHelp(helpID, tcb);
        else
            tcb();
    }

    public void CloseHelp()
    {
        if (TutorialsManager != null)
        {
            TutorialsManager.isDrawTutorial = false;
            TutorialsManager.DestroyHelp();
        }
        LiftMask();
    }

    public bool CheckDrawtutorials() => TutorialsManager != null && TutorialsManager.isDrawTutorial;

    internal bool IsDialogOpen => DialogManager != null && DialogManager.isDialog;

    /// <summary>Whether a dialog or pop-up is open.</summary>
    public bool CheckDrawPopUp() => CheckDrawtutorials() || IsDialogOpen || QorKaiTokuDialogManager.isDraw;

    static QorPopUpManager? Find()
    {
        var found = Objects.Find("PopUpManager") ?? Objects.Instantiate(BuiltIn.Load<Template>("PopUpManager"));
        return found == null ? null : found.Get<QorPopUpManager>() ?? found.Add<QorPopUpManager>();
    }

    SceneObject? CreateDialog(DialogType type, CallBack cb, int textID, int titleTextID, JsonList? param, bool isUseQorDialog)
    {
        if (DialogManager == null)
        {
            Decline(type, cb);
            return null;
        }
        var dialog = DialogManager.CreateDialog(type, cb, textID, titleTextID, param, isUseQorDialog);
        DimBehindDialog(DialogManager);
        return dialog;
    }

    // Where no dialog can be shown, the answer is the one that changes nothing: no caller waits for ever.
    static void Decline(DialogType type, CallBack cb) => cb(type switch
    {
        DialogType.YES_NO or DialogType.YES_NO_APP or DialogType.DELETE_CHECK => CallBackType.NO,
        DialogType.OK_CANCEL => CallBackType.CANCEL,
        _ => CallBackType.OK,
    });

    // A kind without a window opens no dialog, so that its mask would never be removed.
    void DimBehindDialog(QorDialogManager dialogs)
    {
        if (!dialogs.isDialog)
            return;
        DrawPopUpMask(true, false);
        // The circle rests until the answer.
        if (LastCallStateNetwork || LastCallStateWaitCircle || TipsDrawFlag)
            ShowCircle(true);
    }
}
