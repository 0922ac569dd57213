/*
 * Turns a frame's keys, mouse and wheel into input events. ReadMouse handles the left button as
 * press, release, then drag; leftDown marks a press that began outside the GUI, and oldMovePos
 * links one frame to the next.
 */
namespace Vantoria.Game.Core;

public partial class QorInputManager
{
    // A wheel of fine steps trembles by less than this.
    const float StillWheel = 0.01f;

    const float StillMouse = 0.001f;

    bool leftDown;

    // At the end of the frame before.
    Vector2 oldMovePos;

    void ReadMouse()
    {
        if (Input.KeyDown(Key.Backspace))
        {
            inputBackButtonEvent?.Invoke();
            return;
        }
        if (Input.KeyDown(Key.Space))
        {
            inputReturnButtonEvent?.Invoke();
            return;
        }

        var mouse = Input.Pointer;
        if (Input.PointerDown() && !checkGUI(mouse))
        {
            leftDown = true;
            oldMovePos = mouse;
            Press(mouse);
        }
        if (leftDown && Input.PointerUp())
            Release(mouse);
        // Released while nobody listened: what was dragged must not hang on the mouse.
        leftDown &= Input.PointerHeld();
        if (leftDown)
            Drag(mouse);

        if (Math.Abs(Input.Wheel) > StillWheel)
            inputTouchPinchEvent?.Invoke(Input.Wheel * mouseWheelSpeed);
        if (Input.KeyHeld(Key.Escape))
            GoBack();
    }

    void Release(Vector2 mouse)
    {
        leftDown = false;
        // oldMovePos still holds the place from the last press or drag step, so a flick is judged
        // by the final step, not by the whole drag.
        if (Vector2.Distance(oldMovePos, mouse) >= flickRangePixel)
            Flick(mouse, mouse - oldMovePos);
        inputTouchUpEvent?.Invoke(mouse);
        if (IsTap(mouse))
            inputTouchTapEvent?.Invoke(mouse);
    }

    void Drag(Vector2 mouse)
    {
        if (Vector2.Distance(oldMovePos, mouse) >= StillMouse)
            Move(mouse, mouse - oldMovePos);
        // Moves on even after a step below StillMouse, so such tiny steps do not add up to a later
        // Move.
        oldMovePos = mouse;
    }
}
