namespace Vantoria.Game.Core.Controls;

public partial class QorInputManager
{
    // A wheel of fine steps trembles by less than this.
    const float StillWheel = 0.01f;

    const float StillMouse = 0.001f;

    bool leftDown;

    // At the end of the frame before, and how far it had moved in that frame.
    Vector2 oldMovePos, moveDelta;

    void ReadMouse()
    {
        if (ReadKeys())
            return;

        var mouse = Input.Pointer;
        if (Input.PointerDown() && !checkGUI(mouse))
        {
            leftDown = true;
            (oldMovePos, moveDelta) = (mouse, Vector2.Zero);
            Press(mouse);
        }
        if (leftDown && Input.PointerUp())
            Release(mouse);
        // The button may have been released while input was off: the drag has to end.
        leftDown &= Input.PointerHeld();
        if (leftDown)
            Drag(mouse);

        if (Math.Abs(Input.Wheel) > StillWheel)
            inputTouchPinchEvent?.Invoke(Input.Wheel * mouseWheelSpeed);
    }

    void Release(Vector2 mouse)
    {
        leftDown = false;
        // A mouse tells its place less often than a quick screen draws: in the very frame of the release it may seem to rest.
        var last = mouse - oldMovePos;
        if (last.Length() < flickRangePixel)
            last = moveDelta;
        if (last.Length() >= flickRangePixel)
            Flick(mouse, last);
        inputTouchUpEvent?.Invoke(mouse);
        if (IsTap(mouse))
            inputTouchTapEvent?.Invoke(mouse);
    }

    void Drag(Vector2 mouse)
    {
        moveDelta = mouse - oldMovePos;
        if (moveDelta.Length() >= StillMouse)
            Move(mouse, moveDelta);
        oldMovePos = mouse;
    }
}
