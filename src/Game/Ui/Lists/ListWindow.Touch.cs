namespace Vantoria.Game.Ui.Lists;

// Touches and the mouse wheel.
public abstract partial class ListWindow<T>
{
    /// <summary>Seconds, and design units from the goal.</summary>
    const float GlideTime = 0.1f, Arrived = 0.1f;

    /// <summary>Beyond an end the list follows the finger only by this part.</summary>
    const float Resistance = 0.4f;

    /// <summary>The screen shows something in front of the list.</summary>
    internal bool IsLocked;

    ListDrag drag;
    bool held, gliding;

    /// <summary>The press stopped a list that was on its way, and meant nothing on it.</summary>
    bool caught;

    float goal, speed;

    protected override void EnableStep() => QorInputManager.FollowFinger(Press, Drag, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Press, Drag, LetGo);
        held = gliding = false;
    }

    /// <summary>The last press was short, and neither moved nor stopped the list.</summary>
    protected bool WasTapped(float longest) => !IsLocked && !caught && drag.IsTap(longest);

    void Press(Vector2 place)
    {
        if (Holds(UiInput.Pressed))
            Take(place);
    }

    internal void Take(Vector2 place)
    {
        drag.Press(place);
        caught = gliding;
        (held, gliding) = (!IsLocked, false);
    }

    internal void Drag(Vector2 place)
    {
        if (!held)
            return;
        var way = drag.Move(place).Y;
        if (drag.Going != ListDrag.Direction.Along)
            return;
        var now = Scrolled;
        Scrolled = now + (now < 0 || now > Way ? way * Resistance : way);
    }

    internal void LetGo(Vector2 place)
    {
        if (!held)
            return;
        held = false;
        if (drag.Going != ListDrag.Direction.Along)
            return;
        speed = drag.LetGo().Y;
        var way = speed * Run.EquipListFlickRatioY;
        if (Math.Abs(way) > 1)
            (gliding, goal) = (true, Scrolled + way);
    }

    /// <summary>Scrolls one row for each step of the wheel.</summary>
    internal void Turn(float steps) => (gliding, goal) = (true, Math.Clamp((gliding ? goal : Scrolled) - steps * Shape.Pitch.Y, 0, Way));

    void Glide()
    {
        if (Input.Wheel != 0 && !IsLocked && Holds(UiInput.Hovered))
            Turn(Input.Wheel);
        // Past an end the list is pulled back, and two must not move it.
        gliding &= !Range.reMove;
        if (!gliding)
            return;
        Scrolled = Maths.SmoothDamp(Scrolled, goal, ref speed, GlideTime);
        gliding = Math.Abs(goal - Scrolled) > Arrived;
    }

    void FollowBar(ScrollBar bar)
    {
        if (IsLocked)
            return;
        gliding = false;
        Scrolled = bar.Value * Way;
    }

    /// <summary>The list itself, or something on it.</summary>
    bool Holds(SceneObject? touched) => touched != null && (touched == Object || touched.Transform.IsBelow(List));
}
