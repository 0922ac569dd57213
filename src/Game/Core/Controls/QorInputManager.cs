namespace Vantoria.Game.Core.Controls;

/// <summary>
/// Makes taps, drags, flicks, pinches and the back button out of touches, mouse, keys and game controllers, for every screen that
/// wants to hear of them. Positions are pixels of the screen.
/// </summary>
public partial class QorInputManager : Component
{
    // Two back buttons are at least so far apart, in seconds.
    const float BackButtonSpace = 0.2f;

    // Pixels per second. A tap that trembles is slower.
    const float SlowestTurn = 300;

    /// <summary>Farthest way between press and release of a tap, in pixels.</summary>
    public float tapRadiusPixel = 40;

    /// <summary>Way of the mouse in the frame of its release from which on it flicks, in pixels.</summary>
    public float flickRangePixel = 5;

    /// <summary>Longest press that can flick, in seconds.</summary>
    public float flickCheckTime = 0.3f;

    /// <summary>Slowest flick along one axis, in pixels per second.</summary>
    public float flickCheckSpeed = 50;

    /// <summary>Pixels of finger distance for one step of the mouse wheel.</summary>
    public float mouseWheelSpeed = 100;

    /// <summary>Seconds until a held button repeats, and between its repeats.</summary>
    public float DownWaitTime = 0.5f, RepeatWaitTime = 0.1f;

    /// <summary>The device's own pads take the place of a controller.</summary>
    public bool isXperia;

    /// <summary>Their views hold the controls of the interface; places may be empty.</summary>
    public List<Camera?> guiCameras = [];

    /// <summary>Layers of the interface's colliders; none: touches never count as being on the interface.</summary>
    public int guiHitLayer;

    /// <summary>Ignores all input; set by screens during an effect.</summary>
    internal bool AllStopInput;

    static QorInputManager? instance;

    // One entry for each finger.
    readonly Vector2[] downPos = new Vector2[2], lastPos = new Vector2[2];

    // -1 while it is up.
    int mainFingerId = -1, subFingerId = -1;

    float downTime, lastTime, nextBack;
    bool isBackHeld;
    bool mobilePlatform;

    public enum ButtonType
    {
        CIRCLE = 0,
        X = 1,
        SQUARE = 2,
        TRIANGLE = 3,
        START = 4,
        SELECT = 5,
        L = 6,
        R = 7,
        UP = 8,
        DOWN = 9,
        LEFT = 10,
        RIGHT = 11,
        MAX = 12,
    }

    /// <summary>The touch pads that some phones have beside their buttons.</summary>
    public enum PanelType
    {
        LEFT = 0,
        RIGHT = 1,
    }

    public static event Action<Vector2>? inputTouchDownEvent;
    public static event Action<Vector2>? inputTouchMoveEvent;

    /// <summary>Movement of a finger in interface units, or of the mouse in pixels.</summary>
    public static event Action<Vector2>? inputTouchMoveDeltaEvent;

    /// <summary>Movement of a touch, and the seconds since its press.</summary>
    public static event Action<Vector2, float>? inputTouchMoveAndTimeDeltaEvent;

    public static event Action<Vector2>? inputTouchUpEvent;

    /// <summary>The device took the finger away, as for a phone call.</summary>
    public static event Action<Vector2>? inputTouchCancelEvent;

    public static event Action<Vector2>? inputTouchTapEvent;

    /// <summary>Pixels by which two fingers have moved apart.</summary>
    public static event Action<float>? inputTouchPinchEvent;

    /// <summary>Pixels per second.</summary>
    public static event Action<Vector2>? inputTouchFlickEvent;

    public static event Action<Vector2>? inputTouchFlickDeltaEvent;
    public static event Action? inputBackButtonEvent;
    public static event Action? inputReturnButtonEvent;

    /// <summary>
    /// Of dialogs, which lie in front of everything. While one is open, nothing else hears these keys: a screen that has come in behind it would hear the
    /// very press that answers it.
    /// </summary>
    internal static event Action? DialogBackEvent, DialogReturnEvent;

    public static event Action? inputControllerOn;
    public static event Action? inputControllerOff;
    public static event Action<ButtonType>? inputControllerButtonDownEvent;
    public static event Action<ButtonType>? inputControllerButtonRepeatEvent;
    public static event Action<ButtonType>? inputControllerButtonUpEvent;

    // Of touch pads. No device that the game still runs on has them, so listeners need not be kept.
    public static event Action? inputXperiaPanelOn { add { } remove { } }
    public static event Action? inputXperiaPanelOff { add { } remove { } }
    public static event Action<Vector2, PanelType>? inputXperiaPanelDownEvent { add { } remove { } }
    public static event Action<Vector2, PanelType>? inputXperiaPanelMoveEvent { add { } remove { } }
    public static event Action<Vector2, PanelType>? inputXperiaPanelUpEvent { add { } remove { } }

    public static QorInputManager Instance => Objects.Only(ref instance);

    /// <summary>Tells of a finger from its press until it is gone: one that the device took away has let go, too.</summary>
    public static void FollowFinger(Action<Vector2> press, Action<Vector2> drag, Action<Vector2> letGo)
    {
        inputTouchDownEvent += press;
        inputTouchMoveEvent += drag;
        inputTouchUpEvent += letGo;
        inputTouchCancelEvent += letGo;
    }

    public static void LeaveFinger(Action<Vector2> press, Action<Vector2> drag, Action<Vector2> letGo)
    {
        inputTouchDownEvent -= press;
        inputTouchMoveEvent -= drag;
        inputTouchUpEvent -= letGo;
        inputTouchCancelEvent -= letGo;
    }

    protected override void CreationStep()
    {
        instance = this;
        mobilePlatform = Device.Kind != DeviceKind.Desktop;
        ForgetListeners();
    }

    protected override void StartStep() => StartRoutine(updateIntervalControllerAndXperiaPlay());

    protected override void FrameStep()
    {
        if (isController && !isXperia)
            ReadController();
        if (AllStopInput)
        {
            // What stops the input may wait for the answer.
            if (DialogBackEvent != null)
                ReadKeys();
        }
        else if (mobilePlatform)
            ReadTouches();
        else
            ReadMouse();
    }

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>Resets all pressed buttons and touches without sending events.</summary>
    void allResetTouchInfo()
    {
        leftDown = false;
        mainFingerId = subFingerId = -1;
    }

    /// <summary>Pixels in units of the interface.</summary>
    Vector2 CheckDiff(Vector2 delta)
    {
        var screen = QorGenericFunction.Instance.Display;
        return new(delta.X / screen.RealWidth * ScreenMeasures.DesignWidth, delta.Y / screen.RealHeight * ScreenMeasures.DesignHeight);
    }

    // Listeners of the scene before would be called on screens that are gone.
    static void ForgetListeners()
    {
        inputTouchDownEvent = inputTouchMoveEvent = inputTouchMoveDeltaEvent = null;
        inputTouchUpEvent = inputTouchCancelEvent = inputTouchTapEvent = inputTouchFlickEvent = inputTouchFlickDeltaEvent = null;
        inputTouchMoveAndTimeDeltaEvent = null;
        inputTouchPinchEvent = null;
        inputBackButtonEvent = inputReturnButtonEvent = DialogBackEvent = DialogReturnEvent = null;
        inputControllerOn = inputControllerOff = null;
        inputControllerButtonDownEvent = inputControllerButtonRepeatEvent = inputControllerButtonUpEvent = null;
    }

    /// <summary>Whether a flick means the next thing beside this one.</summary>
    internal static bool IsSideways(Vector2 flick) => Math.Abs(flick.X) > Math.Max(Math.Abs(flick.Y), SlowestTurn);

    void Press(Vector2 at)
    {
        downPos[0] = at;
        downTime = Time.Now;
        inputTouchDownEvent?.Invoke(at);
    }

    void Move(Vector2 to, Vector2 by)
    {
        inputTouchMoveEvent?.Invoke(to);
        inputTouchMoveDeltaEvent?.Invoke(by);
        inputTouchMoveAndTimeDeltaEvent?.Invoke(by, Time.Now - downTime);
    }

    bool IsTap(Vector2 at) => Vector2.Distance(downPos[0], at) <= tapRadiusPixel;

    void Flick(Vector2 at, Vector2 by)
    {
        var seconds = Time.Now - downTime;
        if (seconds <= 0 || seconds > flickCheckTime || Vector2.Distance(downPos[0], at) <= UiInput.DragDistance)
            return;
        var speed = (at - downPos[0]) / seconds;
        if (Math.Max(Math.Abs(speed.X), Math.Abs(speed.Y)) < flickCheckSpeed)
            return;
        inputTouchFlickEvent?.Invoke(speed);
        inputTouchFlickDeltaEvent?.Invoke(by);
    }

    /// <returns>Whether one was pressed that is told at each press.</returns>
    bool ReadKeys()
    {
        if (Input.KeyDown(Key.Backspace))
        {
            TellBack();
            return true;
        }
        if (Input.KeyDown(Key.Space) || Input.KeyDown(Key.Enter))
        {
            (DialogBackEvent == null ? inputReturnButtonEvent : DialogReturnEvent)?.Invoke();
            return true;
        }
        if (Input.KeyHeld(Key.Escape))
            GoBack();
        return false;
    }

    /// <summary>For each frame in which the key is down. One press is one step back, unless the key is really held.</summary>
    void GoBack()
    {
        if (Input.KeyDown(Key.Escape))
            (nextBack, isBackHeld) = (lastTime + BackButtonSpace, false);
        if (Time.Now <= nextBack)
            return;
        lastTime = Time.Now;
        nextBack = lastTime + (isBackHeld ? BackButtonSpace : DownWaitTime);
        isBackHeld = true;
        TellBack();
    }

    static void TellBack() => (DialogBackEvent ?? inputBackButtonEvent)?.Invoke();
}
