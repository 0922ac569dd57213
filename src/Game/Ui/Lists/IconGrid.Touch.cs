namespace Vantoria.Game.Ui.Lists;

// What the player does to the list.
public partial class IconGrid
{
    /// <summary>Seconds, and design units from the goal.</summary>
    const float GlideTime = 0.1f, Arrived = 0.1f;

    /// <summary>Beyond an end the list follows the finger only by this part.</summary>
    const float Resistance = 0.4f;

    /// <summary>Longest tap in seconds.</summary>
    public float TapTime = 0.6f;

    /// <summary>A thing was tapped: its place in the list.</summary>
    internal Action<int>? Tapped;

    /// <summary>The screen shows something in front of the list.</summary>
    internal bool IsLocked;

    ListDrag drag;
    bool held, gliding;

    /// <summary>The press stopped a list that was on its way, and meant no icon.</summary>
    bool caught;

    float goal, speed;

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += Press;
        QorInputManager.inputTouchMoveEvent += Drag;
        QorInputManager.inputTouchUpEvent += LetGo;
        QorInputManager.inputTouchCancelEvent += LetGo;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= Press;
        QorInputManager.inputTouchMoveEvent -= Drag;
        QorInputManager.inputTouchUpEvent -= LetGo;
        QorInputManager.inputTouchCancelEvent -= LetGo;
        held = gliding = false;
    }

    /// <summary>A finger came down on an icon.</summary>
    public void SceneTap()
    {
        if (IsLocked)
            return;
        caught = gliding;
        (held, gliding) = (true, false);
    }

    public void IconClick(SceneObject icon)
    {
        if (IsLocked || caught || !drag.IsTap(TapTime))
            return;
        foreach (var (thing, shown) in Icons)
        {
            if (shown.Object != icon)
                continue;
            Tapped?.Invoke(thing);
            return;
        }
    }

    // Of the touch area: beside the icons.
    void OnPress(bool down)
    {
        if (down)
            SceneTap();
    }

    internal void OnScroll(float steps)
    {
        if (!IsLocked)
            GlideTo((gliding ? goal : Scrolled) - steps * Shape.Pitch.Y);
    }

    internal void Press(Vector2 place) => drag.Press(place);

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

    void GlideTo(float place) => (gliding, goal) = (true, Math.Clamp(place, 0, Way));

    void Glide()
    {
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
}
