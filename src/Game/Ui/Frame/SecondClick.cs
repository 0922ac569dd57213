namespace Vantoria.Game.Ui.Frame;

/// <summary>Many click twice: for a moment after a window has opened, a click is meant for what has opened it, and a button may lie there now.</summary>
internal struct SecondClick
{
    /// <summary>Half a second is what systems allow between the two, and a slow machine hears of the second one a picture later.</summary>
    public const float Seconds = 0.6f;

    /// <summary>It may wait behind slow first pictures, which therefore count for no more than this.</summary>
    const float LongestFrame = 0.1f;

    float left;

    /// <summary>Of a window that opens now.</summary>
    public static SecondClick Expected => new() { left = Seconds };

    public readonly bool IsExpected => left > 0;

    public void Expect() => left = Seconds;

    /// <summary>Once in each frame.</summary>
    /// <returns>True when the time is over with this frame.</returns>
    public bool Pass() => left > 0 && (left -= Math.Min(Time.RealFrame, LongestFrame)) <= 0;
}
