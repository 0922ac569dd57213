namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>A window that its tweens open and, played backwards, close.</summary>
public abstract class TweenedWindow : Component
{
    /// <summary>The way in which the screen is held while the window is seen.</summary>
    public ScreenRotation targetScreenRotation;

    /// <summary>Buttons take touches exactly while the window is fully open.</summary>
    public bool autoColliderOnOff = true;

    /// <summary>Starts hidden.</summary>
    public bool closeStart;

    /// <summary>The window accepts a single press until it opens again.</summary>
    public bool onePush;

    /// <summary>A press closes it.</summary>
    public bool autoClose;

    public Tweener?[]? myTweens;

    // Collected when the window is built, as are the tweens.
    public Collider?[]? myMenuColliders;
    public SceneObject[]? myLayerObjects;

    /// <summary>Presses are heard.</summary>
    internal bool isButton;

    internal bool isShow;

    /// <summary>Open and ready to be used: all of its tweens have come to rest.</summary>
    internal bool isWindow;

    /// <summary>Draws the window, if it is open.</summary>
    internal bool activeFlag = true;

    internal bool enabledButton;
    internal Anchor? myAnchor;

    bool enabledWindow;

    float restsUntil;

    /// <summary>The ways in which a window can be shown.</summary>
    public enum ScreenRotation
    {
        All = 0,
        H = 1,
        V = 2,
    }

    protected virtual Camera? WindowCamera => Camera.Main;

    /// <summary>Seconds from its opening until it can be used, where its tweens are done sooner.</summary>
    protected virtual float Rest => 0;

    protected override void CreationStep()
    {
        isShow = isButton = isWindow = false;
        activeFlag = true;
        myAnchor = Get<Anchor>();
        if (myAnchor != null && myAnchor.UiCamera == null)
            myAnchor.UiCamera = WindowCamera;
        StartAnimation(false);
        enabledButton = true;
        setActive(false);
        if (!closeStart)
            ShowWindow(true);
    }

    protected override void FrameStep()
    {
        var isMoving = IsMoving();
        isWindow = isShow && !isMoving && Time.SteadyNow >= restsUntil;
        enabledWindow = isWindow && isButton;
        if (autoColliderOnOff && enabledButton != enabledWindow)
            setButtonEnabled(enabledButton = enabledWindow);
        if (!isShow && !isMoving && activeFlag)
            setActive(false);
    }

    /// <summary>Collects the parts of the window; for content that builds one.</summary>
    public virtual void editorSetup()
    {
        myMenuColliders = [.. GetAllBelow<Collider>(inactive: true)];
        myLayerObjects = [.. GetAllBelow<Transform>(inactive: true).Select(node => node.Object)];
    }

    public virtual void ShowWindow(bool sw)
    {
        if (sw == isShow)
            return;
        // Drawn while it closes, too.
        setActive(true);
        isShow = isButton = sw;
        restsUntil = Time.SteadyNow + Rest;
        if (!sw)
        {
            enabledWindow = false;
            if (autoColliderOnOff)
                setButtonEnabled(enabledButton = false);
        }
        StartAnimation(sw);
    }

    /// <summary>Draws the window or does not, whether it is open or closed.</summary>
    public abstract void setActive(bool sw);

    public virtual void setButtonEnabled(bool sw)
    {
        foreach (var collider in myMenuColliders ?? [])
            collider.Alive()?.Enabled = sw;
    }

    /// <summary>Plays the window's tweens without opening or closing it.</summary>
    public void StartAnimation(bool sw)
    {
        foreach (var tween in myTweens ?? [])
            tween.Alive()?.Play(sw);
    }

    public void EnableButton() => isButton = true;

    public void DisableButton() => isButton = false;

    public bool IsOpen() => isShow;

    /// <summary>Handles a button press; false when presses are ignored.</summary>
    protected bool TakePress()
    {
        if (!isButton)
            return false;
        if (onePush || autoClose)
            isButton = false;
        if (autoClose)
            ShowWindow(false);
        return true;
    }

    bool IsMoving()
    {
        foreach (var tween in myTweens ?? [])
        {
            if (tween != null && tween.Enabled)
                return true;
        }
        return false;
    }
}
