namespace Vantoria.Game.Ui.Lists;

/// <summary>
/// Recognises the gesture of a finger on a list: a tap, a drag along it, or one across it, which turns pages. Nothing moves until the gesture is
/// clear, so that a trembling finger can still tap.
/// </summary>
public struct ListDrag
{
    /// <summary>Seconds, and how much of an older speed is left after them.</summary>
    const float Moment = 0.1f, Memory = 0.1f;

    Vector2 last, way;
    float pressTime, lastTime;

    public enum Direction
    {
        None = 0,
        Across = 1,
        Along = 2,
    }

    public Direction Going { get; private set; }

    /// <summary>Design units a second, of the last moments.</summary>
    public Vector2 Speed { get; private set; }

    /// <summary>Seconds since the press.</summary>
    public readonly float Held => Time.RealNow - pressTime;

    /// <param name="place">In pixels, as the input manager reports it.</param>
    public void Press(Vector2 place)
    {
        this = new() { last = place, pressTime = Time.RealNow, lastTime = Time.RealNow };
    }

    /// <summary>The way of the finger since the last call, in design units; none before its direction is clear.</summary>
    public Vector2 Move(Vector2 place)
    {
        // The short side of the screen has the same number of units on every device.
        var unit = Rules.Display.RealHeight / ScreenMeasures.DesignHeight;
        var by = (place - last) / unit;
        last = place;
        var seconds = Time.RealNow - lastTime;
        lastTime = Time.RealNow;
        if (seconds > 0)
            Speed = Maths.Lerp(by / seconds, Speed, MathF.Pow(Memory, seconds / Moment));

        way += by;
        if (Going != Direction.None)
            return by;
        if (way.Length() * unit <= UiInput.DragDistance)
            return default;
        Going = Math.Abs(way.X) > Math.Abs(way.Y) ? Direction.Across : Direction.Along;
        UiInput.ForgetClick();
        return by;
    }

    /// <summary>The speed with which the list goes on; none for a finger that rested before it left.</summary>
    public readonly Vector2 LetGo() => Time.RealNow - lastTime > Moment ? default : Speed;

    public readonly bool IsTap(float longest) => Going == Direction.None && Held <= longest;
}
