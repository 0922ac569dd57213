/*
 * Slides the title's menu in and out and starts what was picked once the slide is over. The
 * buttons hand their action to Close, which keeps it in onFinished until Finish runs it. Deleting
 * all data is a routine that halts at each question: isWaitDialog holds it frame by frame until
 * Answer clears the flag and leaves the choice in callBackType. IsOpen, IsLoading and DrawWAarning
 * also tell the title scene what its back button should do.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>The title's menu: help for players who can't log in, or who want to delete all their data.</summary>
public class QorTitleMenu : TitlePage
{
    const int DeleteTitle = 200001530, NothingToDelete = 20000165, DeleteQuestion = 20000156, DeleteCheck = 20000157, Deleted = 20000153;

    const int SmallestMessage = 15;

    public QorIDCheck? IDCheck;
    public QorDataRecovery? DataRecovery;
    public QorGetDelPassCode? DelPassCode;

    /// <summary>Heard when the dimmed screen beside the menu is tapped.</summary>
    public ButtonMessage? maskMessage;

    public PositionTween? WarningTween;

    internal bool IsOpen, IsLoading, DrawWAarning;

    bool isWaitDialog;
    CallBackType callBackType;

    Action? onFinished;

    /// <summary>The second of two quick clicks on the question before is no answer to the warning.</summary>
    float warnsUntil;

    public void TapOpenMenuButton()
    {
        // A slide still under way refuses the tap, as does a title that is already starting the
        // game or showing a web page.
        if (WaitTween || IsOpen || TitleScene.tapScreenFlag || TitleScene.openWebViewer)
            return;
        IsOpen = true;
        Slide(true);
        OpenMask(nameof(Close));
    }

    public void Close() => Close(null);

    public void Close(Action? onFinished)
    {
        // A call during a slide or on a closed menu is dropped together with its action, so a
        // second quick tap can't replace the first choice.
        if (WaitTween || !IsOpen)
            return;
        IsOpen = false;
        this.onFinished = onFinished;
        Slide(false);
        CloseMask();
        CallLater(nameof(Finish), SlideTime);
    }

    public void Finish()
    {
        // The field is emptied before the call, so an action that closes the menu again can store
        // a new one without losing it.
        var next = onFinished;
        onFinished = null;
        next?.Invoke();
    }

    public void TapDataRecoveryButton() => Close(DataRecovery!.StartDataRecovery);

    public void TapIDCheckButton() => Close(() => IDCheck!.StartDrawIDList(TitleScene.FriednCodeList));

    public void TapUserDeleteButton() => Close(() => StartRoutine(userDelete()));

    public void TapGetDelPassCodeButton() => Close(DelPassCode!.StartDrawDelPassCode);

    public void TapWarningOkButton()
    {
        // OK counts only from warnsUntil on, which is SecondClick.Seconds after the warning
        // appears; cancel is taken at once because it deletes nothing.
        if (Time.SteadyNow >= warnsUntil)
            Answer(CallBackType.OK);
    }

    public void TapWarningCancelButton() => Answer(CallBackType.CANCEL);

    IEnumerator LoadData(bool isNetWorkSlotCheck)
    {
        IsLoading = true;
        yield return LoadTexts();
        if (isNetWorkSlotCheck)
        {
            PopUps.DrawWaitCircleNonText(true);
            var isAnswered = false;
            // The reply's code is ignored: the routine only needs to know that the check is over,
            // whether it succeeded or not.
            Server.SlotCheck(_ => isAnswered = true);
            while (!isAnswered)
                yield return Wait.FrameEnd;
            PopUps.DrawWaitCircleNonText(false);
        }
        IsLoading = false;
    }

    /// <summary>Every record of this device, also on the server. Nothing is lost before the third yes.</summary>
    IEnumerator userDelete()
    {
        // The server is asked only if at least one slot has a login ID. Whether there is user data
        // to delete is looked up after that check has ended.
        yield return LoadData(Enumerable.Range(0, QorUserData.SLOTS).Any(slot => User.getLoginID(slot) != ""));
        if (!Enumerable.Range(0, QorUserData.SLOTS).Any(User.IsAnableUserData))
        {
            yield return Ask(DialogType.OK, NothingToDelete);
            yield break;
        }
        yield return Ask(DialogType.YES_NO_APP, DeleteQuestion);
        if (callBackType != CallBackType.YES)
            yield break;

        (DrawWAarning, isWaitDialog, warnsUntil) = (true, true, Time.SteadyNow + SecondClick.Seconds);
        WarningTween.Alive()?.Play();
        OpenMask(nameof(TapWarningCancelButton));
        // The warning is no dialog, so its own buttons, a tap on the mask or the back button end
        // this wait through Answer.
        while (isWaitDialog)
            yield return null;
        // The warning and its mask go away on either answer, before the choice is looked at.
        WarningTween.Alive()?.Play(forward: false);
        CloseMask();
        DrawWAarning = false;
        if (callBackType != CallBackType.OK)
            yield break;

        yield return Ask(DialogType.DELETE_CHECK, DeleteCheck);
        if (callBackType != CallBackType.YES)
            yield break;
        // It isn't reset here, so the back button can't raise the quit question between the
        // deletion and the restart.
        IsLoading = true;
        yield return User.DeleteAllCharacterData();
        // After an error the title shows which deletions are done.
        if (!User.CheckResumeDeleteAllCharacterData())
            yield return Ask(DialogType.OK_AREA_OUTSIDE_TAP, Deleted);
        QorFadeSingleton.Instance.BlackOut(Run.FadeTime);
        yield return Wait.Seconds(1);
        QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);
    }

    /// <summary>The last deletion was interrupted: the player hears how far it came.</summary>
    public IEnumerator ResumeDeleteAllCharacterData()
    {
        yield return LoadData(true);
        User.CreateDialogFaildDeleteAllCharacterData();
    }

    IEnumerator Ask(DialogType type, int message)
    {
        // Raised before the dialog is created, so that an answer can't be overwritten and leave
        // the loop below waiting forever.
        isWaitDialog = true;
        PopUps.CreateDialog(type, TakeAnswer, message, DeleteTitle, null, out var dialog);
        if (dialog.Alive()?.Transform.FindBelow("Text")?.Object.Get<Label>() is { } label)
            Rules.AdjustmentTextFontSize(label, label.Transform.LocalScale.X, label.LineWidth, SmallestMessage);
        while (isWaitDialog)
            yield return null;
    }

    void TakeAnswer(CallBackType answer)
    {
        PopUps.RemoveDialog();
        Answer(answer);
    }

    void Answer(CallBackType answer) => (isWaitDialog, callBackType) = (false, answer);

    void OpenMask(string tap)
    {
        ShowMask(true);
        // The same mask serves menu and warning; the name set here decides which method a tap on
        // it calls.
        maskMessage.Alive()?.FunctionName = tap;
    }

    void CloseMask()
    {
        ShowMask(false);
        maskMessage.Alive()?.FunctionName = "";
    }
}
