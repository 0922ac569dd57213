namespace Vantoria.Game.Screens.Party.Members;

/// <summary>
/// A rope with a knot for each level, which passes behind the number that is chosen. A finger pulls it, or taps a knot or an end; it stops at the
/// highest level that can be had now.
/// </summary>
public class LevelRope : Component
{
    /// <summary>Seconds until a held end climbs on by itself, and until the rope has followed.</summary>
    const float HoldTime = 0.45f, FollowTime = 0.08f;

    /// <summary>Distance between two knots.</summary>
    const float Pitch = 46;

    const string Creak = "P_SE_Bounce_Wood_1";

    /// <summary>Higher knots sound higher.</summary>
    const float LowestTone = 0.8f, Tone = 0.03f;

    static readonly Color had = new(0.66f, 0.48f, 0.32f), chosen = new(1, 0.66f, 0.3f), free = new(0.98f, 0.9f, 0.72f),
        beyond = new(0.72f, 0.66f, 0.68f);

    /// <summary>Reused while scrolling; one more than are visible.</summary>
    public Sprite[] Knots = [];

    public Label[] Numbers = [];

    /// <summary>The chosen level; it can be written, too.</summary>
    public TextInput Input;

    public ImageButton Up, Down;

    /// <summary>Another level was chosen.</summary>
    internal Action? Climbed;

    /// <summary>False while the rope doesn't react to touches.</summary>
    internal Func<bool> IsFree = () => true;

    float place, speed, climbsFrom;
    bool isHeld;

    ListDrag drag;
    bool isPulled;

    /// <summary>Design units that the finger has pulled the rope down, and from which level on.</summary>
    float pulled;
    int pulledFrom;

    /// <summary>The numbers beside the knots.</summary>
    int[] written = [];

    /// <summary>The companion's own level, and the highest that he can have now.</summary>
    internal int Now { get; private set; }

    /// <inheritdoc cref="Now"/>
    internal int Top { get; private set; }

    internal int Chosen { get; private set; }

    /// <param name="isOther">The rope of another companion: it appears without scrolling past.</param>
    internal void Show(int now, int top, bool isOther)
    {
        (Now, Top) = (now, top);
        if (isOther)
            place = now;
        Choose(now, isQuiet: true);
    }

    void Choose(int level, bool isQuiet = false)
    {
        var before = Chosen;
        Chosen = Math.Clamp(level, Now, Math.Max(Top, Now));
        // Not under the player's fingers.
        if (!Input.Selected)
            Input.Text = $"{Chosen}";
        (Up.IsEnabled, Down.IsEnabled) = (Chosen < Top, Chosen > Now);
        Draw();
        if (!isQuiet && Chosen != before)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Creak, 0.5f, LowestTone + Tone * Math.Min(Chosen - Now, 20));
        Climbed?.Invoke();
    }

    // Heard again and again while a finger stays.
    public void PressUp() => Hold(1);

    public void PressDown() => Hold(-1);

    public void Release() => isHeld = false;

    public void TapKnot(SceneObject knot)
    {
        var tapped = Array.FindIndex(Knots, k => k.Object == knot);
        if (tapped >= 0 && IsFree())
            Choose(LevelOf(tapped));
    }

    /// <summary>Reads the typed text: one that isn't a number means the highest level, an empty one no change.</summary>
    public void OnItemNumToNuseSubmit(string written) => Choose(int.TryParse(written, out var level) ? level : written.Length == 0 ? Now : Top);

    // The price is seen before a tap on the button ends the typing and pays it.
    protected override void CreationStep() => Input.Changed.Add(OnItemNumToNuseSubmit);

    protected override void EnableStep() => QorInputManager.FollowFinger(Grasp, Pull, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Grasp, Pull, LetGo);
        isPulled = isHeld = false;
    }

    protected override void FrameStep()
    {
        if (place == Chosen)
            return;
        place = Maths.SmoothDamp(place, Chosen, ref speed, FollowTime);
        if (Math.Abs(place - Chosen) < 0.01f)
            (place, speed) = (Chosen, 0);
        Draw();
    }

    void Grasp(Vector2 finger)
    {
        isPulled = UiInput.Pressed is { } pressed && (pressed == Object || pressed.Transform.IsBelow(Transform)) && IsFree();
        (pulled, pulledFrom) = (0, Chosen);
        drag.Press(finger);
    }

    void Pull(Vector2 finger)
    {
        if (!isPulled)
            return;
        var way = drag.Move(finger).Y;
        if (drag.Going != ListDrag.Direction.Along)
            return;
        // The finger may have grasped the number.
        Input.Selected = false;
        pulled -= way;
        var level = Math.Clamp(pulledFrom + (int)MathF.Round(pulled / Pitch), Now, Math.Max(Top, Now));
        if (level != Chosen)
            Choose(level);
    }

    void LetGo(Vector2 finger) => isPulled = false;

    void Hold(int by)
    {
        if (!IsFree())
            return;
        if (isHeld && Time.RealNow < climbsFrom)
            return;
        if (!isHeld)
            (isHeld, climbsFrom) = (true, Time.RealNow + HoldTime);
        Choose(Chosen + by);
    }

    /// <summary>Each knot stands for the next level that is its turn.</summary>
    int LevelOf(int knot)
    {
        var lowest = (int)MathF.Floor(place) - Knots.Length / 2;
        return lowest + ((knot - lowest) % Knots.Length + Knots.Length) % Knots.Length;
    }

    void Draw()
    {
        if (written.Length != Knots.Length)
            written = new int[Knots.Length];
        for (var i = 0; i < Knots.Length; i++)
        {
            var level = LevelOf(i);
            var (knot, number) = (Knots[i], Numbers[i]);
            // The rope begins at the first level, and ends one knot above the highest.
            knot.Enabled = level > 0 && level <= Top + 1;
            number.Enabled = knot.Enabled && level <= Top;
            var y = (level - place) * Pitch;
            knot.Transform.LocalPosition = knot.Transform.LocalPosition with { Y = y };
            number.Transform.LocalPosition = number.Transform.LocalPosition with { Y = y };
            knot.Color = level > Top ? beyond : level <= Now ? had : level <= Chosen ? chosen : free;
            if (written[i] == level)
                continue;
            written[i] = level;
            number.Text = $"{level}";
        }
    }
}
