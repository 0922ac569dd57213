/*
 * Turns fingers on a touch screen into events for press, movement, tap, flick and pinch. In each
 * frame ReadTouches hands the touches to Begin, Follow or End by their phase. Finger 0 alone
 * drives press, movement and release, through methods shared with the mouse, while finger 1 only
 * makes a pinch possible.
 */
namespace Vantoria.Game.Core.Controls;

public partial class QorInputManager
{
    void ReadTouches()
    {
        var touches = Input.Touches;
        if (touches.IsEmpty)
        {
            allResetTouchInfo();
            if (Device.Kind == DeviceKind.Android && Input.KeyHeld(Key.Escape))
                GoBack();
            return;
        }

        foreach (var touch in touches)
        {
            // The arrays of places have two entries, so a third finger, with number 2, is ignored.
            if (touch.Finger >= downPos.Length)
                continue;
            switch (touch.Phase)
            {
                case TouchPhase.Began:
                    Begin(touch);
                    break;
                case TouchPhase.Moved:
                    Follow(touch);
                    break;
                case TouchPhase.Ended or TouchPhase.Cancelled:
                    End(touch);
                    break;
            }
        }
    }

    void Begin(in Touch touch)
    {
        if (checkGUI(touch.Position))
            return;
        downPos[touch.Finger] = lastPos[touch.Finger] = touch.Position;
        if (touch.Finger == 0)
        {
            mainFingerId = 0;
            Press(touch.Position);
        }
        else
        {
            subFingerId = touch.Finger;
        }
    }

    void Follow(in Touch touch)
    {
        if (mainFingerId >= 0 && subFingerId >= 0)
            Pinch();
        // Also beside a second finger: whoever pulls somebody back may rest his other hand on the glass.
        if (mainFingerId >= 0 && touch.Finger == 0)
            Move(touch.Position, CheckDiff(touch.Position - lastPos[0]));
        // Set only after Move, whose delta is measured from the former place.
        lastPos[touch.Finger] = touch.Position;
    }

    static void Pinch()
    {
        Touch? main = null, sub = null;
        foreach (var touch in Input.Touches)
        {
            if (touch.Finger == 0)
                main = touch;
            else if (touch.Finger == 1)
                sub = touch;
        }
        if (main is not { } a || sub is not { } b)
            return;
        // Fingers at 100 and 300 that moved by -10 and 10 were 180 apart and are now 200, which
        // sends 20. Closing fingers send a negative value.
        var before = Vector2.Distance(a.Position - a.Moved, b.Position - b.Moved);
        inputTouchPinchEvent?.Invoke(Vector2.Distance(a.Position, b.Position) - before);
    }

    void End(in Touch touch)
    {
        // Lifting either finger ends the pinch, and only a new press of the second one allows
        // another.
        subFingerId = -1;
        if (touch.Finger != 0)
            return;

        mainFingerId = -1;
        var at = touch.Position;
        if (touch.Phase == TouchPhase.Cancelled)
        {
            // Neither tap, flick nor up follows, so a listener added by FollowFinger hears of the
            // end just once.
            inputTouchCancelEvent?.Invoke(at);
            return;
        }
        if (IsTap(at))
            inputTouchTapEvent?.Invoke(at);
        else
            Flick(at, CheckDiff(at - downPos[0]));
        inputTouchUpEvent?.Invoke(at);
    }
}
