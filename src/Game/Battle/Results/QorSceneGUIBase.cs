namespace Vantoria.Game.Battle.Results;

/// <summary>A window of a screen outside of battles: its tweens open it, and backwards they close it.</summary>
public class QorSceneGUIBase : Component
{
    const Layer Shown = Layer.UI2D, Hidden = Layer.NoneDraw;

    /// <summary>The way in which the screen is held while the window is seen.</summary>
    public ScreenRotation targetScreenRotation;

    /// <summary>Buttons can be pressed only while the window stands open.</summary>
    public bool autoColliderOnOff = true;

    public bool closeStart;

    /// <summary>A pressed button is the last one.</summary>
    public bool onePush;

    public bool autoClose;

    public Tweener?[] myTweens = [];
    public Collider?[] myMenuColliders = [];
    public SceneObject?[] myLayerObjects = [];
    public Panel? myPanel;

    internal bool isButton, isShow, isWindow, activeFlag, enabledWindow, enabledButton;
    internal Transform myTransform;
    internal Anchor? myAnchor;

    /// <summary>The ways in which a window can be shown.</summary>
    public enum ScreenRotation
    {
        All = 0,
        H = 1,
        V = 2,
    }

    /// <summary>Run when the window is written, not in the game.</summary>
    public virtual void editorSetup()
    {
        myMenuColliders = Object.GetAllBelow<Collider>(inactive: true);
        myLayerObjects = [.. Object.GetAllBelow<Transform>(inactive: true).Select(node => node.Object)];
        myPanel = Object.GetBelow<Panel>(inactive: true);
    }

    public virtual void ShowWindow(bool sw)
    {
        if (sw == isShow)
            return;
        // Also for a window that closes: it is seen to go.
        setActive(true);
        isShow = isButton = sw;
        if (!sw)
        {
            enabledWindow = false;
            if (autoColliderOnOff)
                setButtonEnabled(enabledButton = false);
        }
        PlayTweens(sw);
    }

    public virtual void ChangeScreenRotation(ScreenRotation sr)
    {
        if (targetScreenRotation != ScreenRotation.All)
            changeLayer((int)(sr == targetScreenRotation ? Shown : Hidden));
    }

    public virtual void setButtonEnabled(bool sw)
    {
        foreach (var area in myMenuColliders)
            area.Alive()?.Enabled = sw;
    }

    public void setActive(bool sw)
    {
        if (sw == activeFlag)
            return;
        activeFlag = sw;
        myPanel.Alive()?.Enabled = sw;
    }

    public void EnableButton() => isButton = true;

    public void DisableButton() => isButton = false;

    public bool IsOpen() => isShow;

    /// <summary>Heard from every button of the window.</summary>
    public void pushButton()
    {
        if (!isButton)
            return;
        if (onePush || autoClose)
            isButton = false;
        if (autoClose)
            ShowWindow(false);
    }

    public void changeLayer(int l)
    {
        foreach (var part in myLayerObjects)
            part.Alive()?.Layer = l;
    }

    protected override void CreationStep()
    {
        isButton = isShow = isWindow = false;
        activeFlag = true;
        myTransform = Transform;
        myAnchor = Object.Get<Anchor>();
        if (myAnchor != null && myAnchor.UiCamera == null)
            myAnchor.UiCamera = Camera.Main;
        PlayTweens(false);
        enabledButton = true;
        setActive(false);
        if (!closeStart)
            ShowWindow(true);
    }

    protected override void FrameStep()
    {
        var isIdle = !IsMoving();
        isWindow = isShow && isIdle;
        enabledWindow = isWindow && isButton;
        if (autoColliderOnOff && enabledWindow != enabledButton)
            setButtonEnabled(enabledButton = enabledWindow);
        if (!isShow && isIdle)
            setActive(false);
    }

    bool IsMoving()
    {
        foreach (var tween in myTweens)
            if (tween != null && tween.Enabled)
                return true;
        return false;
    }

    void PlayTweens(bool forward)
    {
        foreach (var tween in myTweens)
            tween.Alive()?.Play(forward);
    }
}
