/*
 * Turns the polled state of a game controller into events for press, repeat and release. A routine
 * checks twice a second whether a controller is connected and sets isController, without which the
 * frame step doesn't call ReadController. Buttons and the directions of the two axes both end in
 * Hold, Repeat and LetGo, which share three arrays indexed by ButtonType.
 */
using System.Collections;

namespace Vantoria.Game.Core.Controls;

public partial class QorInputManager
{
    const float ControllerWatchTime = 0.5f;

    // Named like the buttons of ButtonType, whose last four are the directions.
    static readonly string[] ButtonString = ["CIRCLE", "X", "SQUARE", "TRIANGLE", "START", "SELECT", "L", "R"];

    readonly bool[] isDown = new bool[(int)ButtonType.MAX];

    // Seconds since the press, until it repeats; since the last repeat.
    readonly float[] DownTime = new float[(int)ButtonType.MAX], WaitTime = new float[(int)ButtonType.MAX];

    bool isController;

    /// <inheritdoc cref="allResetTouchInfo"/>
    public void clearControllerInfo()
    {
        Array.Clear(isDown);
        Array.Clear(DownTime);
        Array.Clear(WaitTime);
    }

    IEnumerator updateIntervalControllerAndXperiaPlay()
    {
        while (true)
        {
            var connected = Input.Controllers > 0;
            if (connected != isController)
            {
                // Held buttons get no release event here; listeners have to take the off event as
                // the end of them.
                if (!connected)
                    clearControllerInfo();
                (connected ? inputControllerOn : inputControllerOff)?.Invoke();
                isController = connected;
            }
            yield return Wait.Seconds(ControllerWatchTime);
        }
    }

    void ReadController()
    {
        for (var button = 0; button < ButtonString.Length; button++)
        {
            if (Input.ButtonDown(ButtonString[button]))
                Hold((ButtonType)button);
            if (Input.ButtonUp(ButtonString[button]))
                LetGo((ButtonType)button);
            else if (isDown[button])
                Repeat((ButtonType)button);
        }

        float across = Input.Axis("Horizontal"), along = Input.Axis("Vertical");
        // Any value other than 0 counts as held: -0.2 across holds LEFT and lets RIGHT go, and 0
        // lets both go.
        Lean(ButtonType.LEFT, across < 0);
        Lean(ButtonType.RIGHT, across > 0);
        Lean(ButtonType.DOWN, along < 0);
        Lean(ButtonType.UP, along > 0);
    }

    void Lean(ButtonType direction, bool held)
    {
        if (!held)
            LetGo(direction);
        else if (isDown[(int)direction])
            Repeat(direction);
        else
            Hold(direction);
    }

    void Hold(ButtonType type)
    {
        isDown[(int)type] = true;
        inputControllerButtonDownEvent?.Invoke(type);
    }

    void LetGo(ButtonType type)
    {
        // Lean calls this in each frame in which a direction is at rest; without the check, each
        // of them would send a release.
        if (!isDown[(int)type])
            return;
        isDown[(int)type] = false;
        DownTime[(int)type] = WaitTime[(int)type] = 0;
        inputControllerButtonUpEvent?.Invoke(type);
    }

    void Repeat(ButtonType type)
    {
        var i = (int)type;
        // The two waits follow each other, so the first repeat comes after about 0.6 seconds with
        // the default times.
        if (DownTime[i] < DownWaitTime)
        {
            DownTime[i] += Time.Frame;
            return;
        }
        WaitTime[i] += Time.Frame;
        if (WaitTime[i] < RepeatWaitTime)
            return;
        // Time beyond the wait is dropped: with frames of 0.04 seconds, a wait of 0.1 repeats
        // every 0.12.
        WaitTime[i] = 0;
        inputControllerButtonRepeatEvent?.Invoke(type);
    }
}
