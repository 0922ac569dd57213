/*
 * Deletes the player's character or cancels a Facebook or Twitter link, in steps: question, server
 * request, local cleanup. The character button first slides in a warning, whose OK opens the
 * dialog; the link buttons open it directly. CreateDialog keeps the choice in DataDeleteType,
 * DialogCallBack picks the request from it, and NetworkReciver applies the answer. A deleted
 * character ends in a restart at the title, while other outcomes make the page usable again.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Ends the player's journey, or his link to another network.</summary>
public class QorOtherDataDelete : QorOtherBase
{
    const int ResetText = 20000016, FacebookText = 20000054, TwitterText = 20000055, DeletedText = 20000164;

    const int SmallestMessage = 15;
    const float MaskTime = 0.2f, MaskAlpha = 0.75f, TapPause = 0.2f, LeavingTime = 1.1f;

    static readonly Color unusable = new(0.3f, 0.3f, 0.3f, 1);

    /// <summary>End the link to another network; there only for an account that is linked.</summary>
    public NetworkButtons Links;
    public BoxCollider facebookButtonBox, twitterButtonBox;
    public Label facebookButtonLabel, twitterButtonLabel;

    public PositionTween WarningTween;
    public QorMaskAnimation ma;

    DATA_DELETE_TYPE DataDeleteType;
    /// <summary>
    /// One flag for each stage: dialog open, request running, warning shown. The first two block
    /// new dialogs and the way back; the third turns the back button into a cancel button.
    /// </summary>
    bool OpenDialogFlag, NetworkFlag, DrawWAarning;

    /// <summary>The game time from which the way back is open again.</summary>
    float lastTime;

    public enum DATA_DELETE_TYPE
    {
        DDT_NONE = 0,
        DDT_CHARACTER = 1,
        DDT_FACEBOOK = 2,
        DDT_TWITTER = 3,
        DDT_GOOGLEPLUS_LOGOUT = 4,
        DDT_GOOGLEPLUS_DISCONNECT = 5,
    }

    static bool IsFacebookLink => LinkedNetwork.FaceBook.IsLinked;

    static bool IsTwitterLink => LinkedNetwork.Twitter.IsLinked;

    static QorNetWorkAPI Server => QorNetWorkVariable.Instance;

    public override void ProcessStart() => CheckButtonActive();

    void CheckButtonActive()
    {
        Links.Show(IsTwitterLink, IsFacebookLink);
        SetButtonActiveFacebook(true);
        SetButtonActiveTwitter(true);
    }

    void SetButtonActiveFacebook(bool flag) => SetButtonActive(facebookButtonBox, facebookButtonLabel, flag);

    void SetButtonActiveTwitter(bool flag) => SetButtonActive(twitterButtonBox, twitterButtonLabel, flag);

    public void TapCharacterButton()
    {
        if (IsWaiting || DrawWAarning || NetworkFlag)
            return;
        DrawWAarning = true;
        WarningTween.Play();
        ma.StartMask(MaskTime, MaskAlpha);
    }

    public void TapCancelButton()
    {
        DrawWAarning = false;
        WarningTween.Play(forward: false);
        ma.CloseMask(MaskTime);
    }

    public void TapOkButton()
    {
        // Clears DrawWAarning before the dialog opens; otherwise the next back tap would only
        // close the warning again.
        TapCancelButton();
        CreateDialog(DATA_DELETE_TYPE.DDT_CHARACTER, ResetText);
    }

    public void TapFacebookButton() => CreateDialog(DATA_DELETE_TYPE.DDT_FACEBOOK, FacebookText);

    public void TapTwitterButton() => CreateDialog(DATA_DELETE_TYPE.DDT_TWITTER, TwitterText);

    public void CreateDialog(DATA_DELETE_TYPE dataDeleteType, int textId)
    {
        if (IsPlayPerform() || OpenDialogFlag || NetworkFlag)
            return;
        (DataDeleteType, OpenDialogFlag) = (dataDeleteType, true);
        var type = dataDeleteType == DATA_DELETE_TYPE.DDT_CHARACTER ? DialogType.DELETE_CHECK : DialogType.YES_NO;
        PopUps.CreateDialog(type, DialogCallBack, textId, null, out var dialog);
        // A dialog without a label named "Text" is left as it is.
        if (dialog.Alive()?.Transform.FindBelow("Text")?.Object.Get<Label>() is { } label)
            Rules.AdjustmentTextFontSize(label, label.Transform.LocalScale.X, label.LineWidth, SmallestMessage);
    }

    void DialogCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        OpenDialogFlag = false;
        // An answer at 10.0 seconds keeps the way back shut until 10.2, so that the tap which
        // closed the dialog doesn't also leave the page.
        lastTime = Time.Now + TapPause;
        // The link is checked again at the moment of the answer. A refusal, or a link that is gone
        // by now, gives null, and nothing is sent.
        Action<NetWorkCallBack>? request = Type != CallBackType.YES ? null : DataDeleteType switch
        {
            DATA_DELETE_TYPE.DDT_CHARACTER => Server.DataDelete,
            DATA_DELETE_TYPE.DDT_FACEBOOK when IsFacebookLink => Server.FacebookLinkedCancel,
            DATA_DELETE_TYPE.DDT_TWITTER when IsTwitterLink => Server.TwitterLinkedCancel,
            _ => null,
        };
        if (request == null)
        {
            DataDeleteType = DATA_DELETE_TYPE.DDT_NONE;
            return;
        }
        // Set before the request starts: if the answer came within the call, setting it afterwards
        // would leave the page locked.
        NetworkFlag = true;
        EnableButton(false);
        // The collider is already off through EnableButton; this also greys the label.
        SetButtonActiveFacebook(false);
        SetButtonActiveTwitter(false);
        request(NetworkReciver);
    }

    public void NetworkReciver(ErrorCode eCode)
    {
        // An error becomes DDT_NONE, so no local data is removed and the code falls through to
        // enabling the buttons.
        var done = eCode == ErrorCode.s_OK ? DataDeleteType : DATA_DELETE_TYPE.DDT_NONE;
        (NetworkFlag, DataDeleteType) = (false, DATA_DELETE_TYPE.DDT_NONE);
        if (done == DATA_DELETE_TYPE.DDT_CHARACTER)
        {
            DeleteCharacterData();
            // This dialog bypasses CreateDialog, so the flag is set by hand. The buttons stay
            // disabled, because the method returns before EnableButton(true).
            OpenDialogFlag = true;
            PopUps.CreateDialog(DialogType.C_OK, AfterDeleteCharactorCallBack, DeletedText, null);
            return;
        }
        if (done == DATA_DELETE_TYPE.DDT_FACEBOOK)
            User.DeleteFaceBookData();
        else if (done == DATA_DELETE_TYPE.DDT_TWITTER)
            User.DeleteTwitterData();
        // EnableButton switches on each collider below the page. CheckButtonActive comes after it
        // and after the cleanup, so that it shows the links as they are now.
        EnableButton(true);
        CheckButtonActive();
    }

    void AfterDeleteCharactorCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        OpenDialogFlag = false;
        QorFadeSingleton.Instance.BlackOut(Run.FadeTime);
        // The restart waits 1.1 seconds, which gives the fade started above time to run.
        CallLater(nameof(TitleBack), LeavingTime);
    }

    public void TitleBack() => QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);

    public void EnableButton(bool flag)
    {
        EnableBoxColider(flag);
        EnableBackButtonCollider(flag);
    }

    public override void TapBackButton()
    {
        // No pop-up of this page is open while a request runs, so IsWaiting alone would not hold
        // the player here; NetworkFlag does.
        if (OpenDialogFlag || NetworkFlag || IsWaiting || Time.Now < lastTime)
            return;
        if (DrawWAarning)
            TapCancelButton();
        else
            base.TapBackButton();
    }

    static void SetButtonActive(BoxCollider area, Label label, bool flag) => (area.Enabled, label.Color) = (flag, flag ? Color.White : unusable);
}
