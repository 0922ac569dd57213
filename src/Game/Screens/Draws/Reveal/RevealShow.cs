namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>
/// One item in front of the screen: dark behind it, a headline above it, its stars and its name below, and beside it a panel with its
/// values. The caller is notified at its end.
/// </summary>
public abstract class RevealShow : Component
{
    /// <summary>Takes all touches that are meant for the screen below, and darkens it.</summary>
    public SceneObject MaskObject;

    public Sprite MaskSprite;
    public Tweener MaskObjectTween;

    /// <summary>Comes in before the item, and names the kind of news.</summary>
    public PositionTween headline;
    public Label messageLabel;

    public RevealStage stage;
    public RevealStars stars;

    /// <summary>Has the item's name and kind.</summary>
    public ScaleTween plate;
    public Label itemNameLabel, kindLabel;

    /// <summary>Opens with the details; the item moves aside.</summary>
    public ScaleTween panel;
    public QorUpgradePerformIconMove iconMoveObject;

    /// <summary>Background; its height depends on the number of lines.</summary>
    public Widget paper;
    public float paperRim, lineHeight;

    /// <summary>Moves out the finished item.</summary>
    public PositionTween endMoveTweener;

    /// <summary>Seen while the show waits for a tap.</summary>
    public SceneObject? goOnHint;

    public string headlineSound = "", arrivalSound = "", panelSound = "", soundEndAssetPath = "";
    public float soundEndVolume = 1;

    QorSceneManager.SCREEN_ACPECT ScreenAcpect;

    /// <summary>Reminders wait until the show is over: their place is that of its headline.</summary>
    bool silences;

    /// <summary>The last frame in which a key was heard.</summary>
    int goneOnIn;

    SceneObject? eventReceiver;
    string callWhenFinished = "";

    public int Rank { get; protected set; }

    public int Category { get; protected set; }

    public bool PlayFlag { get; protected set; }

    public bool AutoDeleteFlag { get; protected set; }

    /// <summary>A tap ends the present thing.</summary>
    public bool EnableTap
    {
        get;
        protected set
        {
            field = value;
            goOnHint.Alive()?.SetActive(value);
        }
    }

    /// <summary>Receives the finished show when everything has been shown.</summary>
    public void SetFinishEventReceiver(SceneObject? go, string callMethodName) => (eventReceiver, callWhenFinished) = (go, callMethodName);

    public bool IsPlay() => PlayFlag;

    public void Release()
    {
        RestrictionControll(false);
        Destroy(Object);
    }

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputBackButtonEvent += GoOn;
        QorInputManager.inputReturnButtonEvent += GoOn;
        if (!Device.Notifications.IsQuiet)
            silences = Device.Notifications.IsQuiet = true;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputBackButtonEvent -= GoOn;
        QorInputManager.inputReturnButtonEvent -= GoOn;
        if (silences)
            silences = Device.Notifications.IsQuiet = false;
    }

    /// <summary>The back key and Enter do the same as a tap. The screen below may have passed it on already.</summary>
    internal void GoOn()
    {
        if (goneOnIn == Time.FrameCount)
            return;
        goneOnIn = Time.FrameCount;
        inputTouchDownEvent(default);
    }

    protected override void CreationStep() => ScreenAcpect = QorSceneManager.Instance.Alive()?.ScreenAcpect ?? default;

    protected override void FrameStep()
    {
        if (QorSceneManager.Instance.Alive() is not { } scenes || scenes.ScreenAcpect == ScreenAcpect)
            return;
        ScreenAcpect = scenes.ScreenAcpect;
        ChangeScreenRotation();
    }

    /// <summary>The player has turned the screen in the middle of the show.</summary>
    protected virtual void ChangeScreenRotation() => Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));

    void inputTouchDownEvent(Vector2 position)
    {
        // A question of the server, or help, is in front of everything.
        if (PlayFlag && QorPopUpManager.Instance.Alive()?.CheckDrawPopUp() != true)
            Touch();
    }

    protected abstract void Touch();

    protected virtual void FinishPerform()
    {
        PlayFlag = false;
        if (callWhenFinished != "")
            eventReceiver.Alive()?.Send(callWhenFinished, this);
    }

    /// <summary>Nothing below the show is touched meanwhile.</summary>
    protected void RestrictionControll(bool flag) => MaskObject.Alive()?.SetActive(flag);

    /// <summary>A show that lacks a part is not opened.</summary>
    protected bool ErrorCheck()
    {
        if (!Array.Exists((object?[])[MaskObject, MaskSprite, MaskObjectTween, stage, stars, headline, plate, panel, endMoveTweener],
            part => part == null))
            return true;
        Log.Error("Object None");
        return false;
    }

    /// <summary>Nothing of the last thing is seen any more.</summary>
    protected void ReSetTweener()
    {
        foreach (var tween in (ReadOnlySpan<Tweener>)[headline, plate, panel, endMoveTweener])
            Rewind(tween);
        panel.Object.SetActive(false);
        iconMoveObject.Alive()?.PutBack();
    }

    protected void FitPaper(int lines) => paper.Transform.LocalScale = paper.Transform.LocalScale with { Y = paperRim + lines * lineHeight };

    protected void OpenPanel()
    {
        panel.Object.SetActive(true);
        panel.Restart();
        Play(panelSound);
    }

    protected static void Rewind(Tweener tween)
    {
        tween.Enabled = false;
        tween.Reset();
    }

    protected static void Play(string sound, float volume = 1)
    {
        if (sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, volume, 1);
    }
}
