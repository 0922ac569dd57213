/*
 * Writes a log line for each touch, back button, controller and Xperia panel event that
 * QorInputManager raises while the component is enabled. EnableStep adds one handler per event and
 * DisableStep removes the same ones, so the two lists must stay in step. The handlers keep no
 * state: they only format the event's name and arguments.
 */
namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: logs events of the input manager.</summary>
public class QorInputTest : Component
{
    /// <summary>
    /// The events belong to the class, not to an instance, so each enabled component adds its own
    /// handlers and two of them log every event twice.
    /// </summary>
    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += Down;
        QorInputManager.inputTouchUpEvent += Up;
        QorInputManager.inputTouchCancelEvent += Cancel;
        QorInputManager.inputTouchTapEvent += Tap;
        QorInputManager.inputTouchPinchEvent += Pinch;
        QorInputManager.inputTouchFlickEvent += Flick;
        QorInputManager.inputBackButtonEvent += Back;
        QorInputManager.inputControllerOn += ControllerOn;
        QorInputManager.inputControllerOff += ControllerOff;
        QorInputManager.inputControllerButtonDownEvent += ButtonDown;
        QorInputManager.inputControllerButtonRepeatEvent += ButtonRepeat;
        QorInputManager.inputControllerButtonUpEvent += ButtonUp;
        QorInputManager.inputXperiaPanelOn += PanelOn;
        QorInputManager.inputXperiaPanelOff += PanelOff;
        QorInputManager.inputXperiaPanelDownEvent += PanelDown;
        QorInputManager.inputXperiaPanelMoveEvent += PanelMove;
        QorInputManager.inputXperiaPanelUpEvent += PanelUp;
    }

    /// <summary>
    /// Removal works although each method name makes a new delegate, because delegates are equal
    /// when method and target are. A handler left out here would go on logging while disabled and
    /// log twice after the next enabling.
    /// </summary>
    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= Down;
        QorInputManager.inputTouchUpEvent -= Up;
        QorInputManager.inputTouchCancelEvent -= Cancel;
        QorInputManager.inputTouchTapEvent -= Tap;
        QorInputManager.inputTouchPinchEvent -= Pinch;
        QorInputManager.inputTouchFlickEvent -= Flick;
        QorInputManager.inputBackButtonEvent -= Back;
        QorInputManager.inputControllerOn -= ControllerOn;
        QorInputManager.inputControllerOff -= ControllerOff;
        QorInputManager.inputControllerButtonDownEvent -= ButtonDown;
        QorInputManager.inputControllerButtonRepeatEvent -= ButtonRepeat;
        QorInputManager.inputControllerButtonUpEvent -= ButtonUp;
        QorInputManager.inputXperiaPanelOn -= PanelOn;
        QorInputManager.inputXperiaPanelOff -= PanelOff;
        QorInputManager.inputXperiaPanelDownEvent -= PanelDown;
        QorInputManager.inputXperiaPanelMoveEvent -= PanelMove;
        QorInputManager.inputXperiaPanelUpEvent -= PanelUp;
    }

    /// <summary>
    /// The handlers are static since they need nothing from the component. A log line therefore
    /// does not tell which component wrote it.
    /// </summary>
    static void Down(Vector2 at) => Log.Write($"inputTouchDownEvent :{at}");

    static void Up(Vector2 at) => Log.Write($"inputTouchUpEvent :{at}");

    static void Cancel(Vector2 at) => Log.Write($"inputTouchCancelEvent :{at}");

    static void Tap(Vector2 at) => Log.Write($"inputTouchTapEvent :{at}");

    /// <summary>
    /// Gets a single number, unlike the other touch handlers, which get a vector.
    /// </summary>
    static void Pinch(float distance) => Log.Write($"inputTouchPinchEvent :{distance}");

    static void Flick(Vector2 speed) => Log.Write($"inputTouchFlickEvent :{speed}");

    static void Back() => Log.Write("inputBackButtonEvent");

    static void ControllerOn() => Log.Write("inputControllerOn");

    static void ControllerOff() => Log.Write("inputControllerOff");

    /// <summary>
    /// The three button handlers log the enum value by its name, so a press can be followed from
    /// down through repeat to up.
    /// </summary>
    static void ButtonDown(QorInputManager.ButtonType button) => Log.Write($"inputControllerButtonDownEvent :{button}");

    static void ButtonRepeat(QorInputManager.ButtonType button) => Log.Write($"inputControllerButtonRepeatEvent :{button}");

    static void ButtonUp(QorInputManager.ButtonType button) => Log.Write($"inputControllerButtonUpEvent :{button}");

    static void PanelOn() => Log.Write("inputXperiaPanelOn");

    static void PanelOff() => Log.Write("inputXperiaPanelOff");

    /// <summary>
    /// Panel events also carry the panel they came from, which is logged after the position.
    /// </summary>
    static void PanelDown(Vector2 at, QorInputManager.PanelType panel) => Log.Write($"inputXperiaPanelDownEvent :{at} PanelType:{panel}");

    static void PanelMove(Vector2 at, QorInputManager.PanelType panel) => Log.Write($"inputXperiaPanelMoveEvent :{at} PanelType:{panel}");

    static void PanelUp(Vector2 at, QorInputManager.PanelType panel) => Log.Write($"inputXperiaPanelUpEvent :{at} PanelType:{panel}");
}
