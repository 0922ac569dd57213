namespace Vantoria.Game.Battle.Hud;

/// <summary>A window of the battle: opens, closes, turns with the screen and tells the battle which button was pressed.</summary>
public partial class QorBattleGUIBase : Component
{
    public ScreenRotation targetScreenRotation;

    /// <summary>Buttons take touches exactly while the window is fully open.</summary>
    public bool autoColliderOnOff = true;

    /// <summary>Stays hidden until somebody opens it.</summary>
    public bool closeStart;

    /// <summary>One press, and no other until the window opens again.</summary>
    public bool onePush;

    /// <summary>A press closes it.</summary>
    public bool autoClose;

    /// <summary>Forwards they open the window, backwards they close it.</summary>
    public Tweener?[]? myTweens;

    // What the window consists of, collected when it is built.
    public Collider?[]? myMenuColliders;
    public SceneObject[]? myLayerObjects;
    public Panel[]? myPanels;
    public Camera[]? myCameras;
    public Widget[]? myWidgets;
    public Table[]? myTables;
    public DraggablePanel[]? myDraggablePanels;
    public QorRangeSpecification[]? myRangeSpecifications;

    /// <summary>It belongs to the way in which the screen is held; otherwise nothing of it is seen or touched.</summary>
    internal bool isDisp = true;

    /// <summary>Presses are heard.</summary>
    internal bool isButton;

    internal bool isShow;

    /// <summary>When it was last opened or closed.</summary>
    internal float showTime;

    /// <summary>Open, and all of its tweens have come to rest.</summary>
    internal bool isWindow;

    internal bool activeFlag = true;
    internal bool enabledWindow, enabledButton;
    internal Anchor? myAnchor;

    /// <summary>The ways in which a window can be shown.</summary>
    public enum ScreenRotation
    {
        All = 0,
        H = 1,
        V = 2,
    }

    protected override void CreationStep()
    {
        isShow = isButton = isWindow = false;
        isDisp = activeFlag = true;
        myAnchor = Get<Anchor>();
        if (myAnchor != null && myAnchor.UiCamera == null)
            myAnchor.UiCamera = QorSceneManager.Instance.Alive()?.UICamera.Alive() ?? Camera.Main;
        StartAnimation(false);
        enabledButton = true;
        setActive(false);
        if (!closeStart)
            ShowWindow(true);
    }

    protected override void FrameStep()
    {
        var running = IsMoving();
        isWindow = isShow && !running;
        enabledWindow = isWindow && isButton;
        if (autoColliderOnOff && enabledButton != enabledWindow)
        {
            enabledButton = enabledWindow;
            setButtonEnabled(enabledButton);
        }
        if (!isShow && !running)
            setActive(false);
    }

    /// <summary>Collects the parts of the window; for content that builds one.</summary>
    public virtual void editorSetup()
    {
        myMenuColliders = [.. GetAllBelow<Collider>(inactive: true)];
        myLayerObjects = [.. GetAllBelow<Transform>(inactive: true).Select(node => node.Object)];
        myPanels = [.. GetAllBelow<Panel>(inactive: true)];
        myCameras = [.. GetAllBelow<Camera>(inactive: true)];
        myWidgets = [.. GetAllBelow<Widget>(inactive: true)];
        myTables = [.. GetAllBelow<Table>(inactive: true)];
        myDraggablePanels = [.. GetAllBelow<DraggablePanel>(inactive: true)];
        myRangeSpecifications = [.. GetAllBelow<QorRangeSpecification>(inactive: true)];
    }

    public virtual void ShowWindow(bool sw)
    {
        if (sw == isShow)
            return;
        // Drawn while it closes, too.
        setActive(true);
        isShow = sw;
        showTime = Time.Now;
        isButton = sw;
        if (!sw)
        {
            enabledWindow = false;
            if (autoColliderOnOff)
            {
                enabledButton = false;
                setButtonEnabled(false);
            }
        }
        StartAnimation(sw);
    }

    /// <summary>Plays the window's tweens without opening or closing it.</summary>
    public void StartAnimation(bool sw)
    {
        foreach (var tween in myTweens ?? [])
            tween.Alive()?.Play(sw);
    }

    public virtual void SetActive(bool sw) => setActive(sw);

    public virtual void ChangeScreenRotation(ScreenRotation sr)
    {
        if (targetScreenRotation != ScreenRotation.All)
            changeDisp(sr == targetScreenRotation);
    }

    public virtual void setButtonEnabled(bool sw)
    {
        foreach (var collider in myMenuColliders ?? [])
            collider.Alive()?.Enabled = sw && isDisp;
    }

    /// <summary>Draws the window or does not, whether it is open or closed.</summary>
    public void setActive(bool sw)
    {
        var seen = sw && isDisp;
        Enable(myPanels, seen);
        Enable(myCameras, seen);
        Enable(myWidgets, seen);
        Enable(myTables, seen);
        Enable(myDraggablePanels, seen);
        Enable(myRangeSpecifications, seen);
        activeFlag = sw;
    }

    public void changeDisp(bool sw)
    {
        isDisp = sw;
        setActive(activeFlag);
        setButtonEnabled(enabledButton);
    }

    /// <summary>The one way in which a button of the window tells the battle that it was pressed.</summary>
    public void pushButton(BattleMenu id, int data)
    {
        if (!isButton)
            return;
        if (onePush || autoClose)
            isButton = false;
        if (autoClose)
            ShowWindow(false);
        QorBattleManager.Instance.Alive()?.NortifyMenuButton(id, data);
    }

    public void EnableButton() => isButton = true;

    public void DisableButton() => isButton = false;

    public bool IsOpen() => isShow;

    static void Enable(Component[]? parts, bool on)
    {
        foreach (var part in parts ?? [])
            part.Alive()?.Enabled = on;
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
