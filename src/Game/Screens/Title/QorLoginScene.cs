using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Three records of this device, each an account of its own: the player chooses one, or begins a new one.</summary>
public partial class QorLoginScene : QorSceneBase
{
    /// <summary>Seconds for which a window slides.</summary>
    const float SlideTime = 0.31f;

    const float MaskTime = 0.2f, MaskAlpha = 0.5f;

    const int ChooseTitle = 2001000, TakeoverTitle = 2090013, NoInstallId = 20000013;

    public QorBackButton BackButton;
    public SceneObject? GooglePlayGameObj;

    /// <summary>Behind the window that is open.</summary>
    public QorMaskAnimation ma;

    /// <summary>Nothing can be tapped: something moves, or the server is asked.</summary>
    internal bool StopAllTap;

    int SlotIndex;

    bool WaitMaskTap;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    static QorNetWorkAPI Server => QorNetWorkVariable.Instance;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public override void SceneInit()
    {
        QorTitleScene.PlayMusic();
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        foreach (var name in SLotName)
            name.Text = "";
        SetColliderEnabled(false);
        BackButton.SetTitleLabel(ChooseTitle);
        TakeoverBackButton.Alive()?.SetTitleLabel(TakeoverTitle);
        if (!User.HasLoginIDs())
            CreateUIID();
        else
            CheckSlot();
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect) =>
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));

    public void TapBackButton()
    {
        if (!SceneMove && !StopAllTap)
            StartRoutine(BackScene());
    }

    /// <summary>Beside a window: it closes.</summary>
    public void TapMask()
    {
        if (WaitMaskTap)
            return;
        WaitMaskTap = true;
        inputBackButtonEvent();
        CallLater(nameof(EndMaskTap), SlideTime);
    }

    void EndMaskTap() => WaitMaskTap = false;

    public void inputBackButtonEvent()
    {
        if (StopAllTap || PopUps.CheckDrawPopUp() || NameTween.Enabled || IsTakeoverMoving)
            return;
        if (isNameInput)
            CloseNameInput();
        else if (TakeOverState != TAKEOVER_STATE.NONE)
            TapTakeoverBack();
        else if (!SceneMove)
            StartRoutine(BackScene());
    }

    /// <summary>Until the window has arrived.</summary>
    void StartStopAllTap()
    {
        StopAllTap = true;
        CancelCalls(nameof(EndStopAllTap));
        CallLater(nameof(EndStopAllTap), SlideTime);
    }

    void EndStopAllTap() => StopAllTap = false;

    protected override void CreationStep()
    {
        if (!Device.GameServices.SignedIn)
            GooglePlayGameObj.Alive()?.SetActive(false);
        HideTakeover();
        // Of the slot that was played last; the chosen one's is read when it is needed.
        User.ClearFriendCode();
        NameInputTop.SetActive(false);
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    void UpdateMask(bool on)
    {
        if (on)
            ma.StartMask(MaskTime, MaskAlpha);
        else
            ma.CloseMask(MaskTime);
    }

    /// <summary>Called after an error: the player may choose again.</summary>
    void Unlock()
    {
        CancelCalls(nameof(EndStopAllTap));
        StopAllTap = SceneMove = false;
        SetColliderEnabled(true);
    }

    IEnumerator BackScene()
    {
        StartStopAllTap();
        SceneMove = true;
        yield return QorFadeSingleton.Instance.WaitBlackOut(Run.FadeTime);
        QorSceneManager.Instance.ChangeScene(SCENE.TITLE);
    }
}
