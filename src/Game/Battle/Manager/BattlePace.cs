namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// How fast time goes in a battle. A great blow stops the world for an instant, and the one that wins a wave is seen slowly as well. What goes by
/// itself may go a little faster. Sits on the battle's manager.
/// </summary>
public sealed class BattlePace : Component
{
    /// <summary>
    /// Seconds of each frame of a battle. Much falls due with a frame, from the start of a skill to its blows, so the same throw would do something else
    /// on a slower machine. Trials play longer frames to be done sooner.
    /// </summary>
    internal static float Frame { get; set; } = 1 / 60f;

    /// <summary>Lowest time scale; not 0, because a frame of no length leaves some steps out.</summary>
    const float Standstill = .02f;

    /// <summary>Speed of the battle while the last hit is shown, as a share of the usual one.</summary>
    const float Slow = .3f;

    /// <summary>Real seconds in which time finds back to its speed.</summary>
    const float Return = .12f, LongReturn = .35f;

    /// <summary>No other stop begins so soon after one: a skill with ten blows must not take ten times as long.</summary>
    const float LeastFreeTime = .45f;

    // Real seconds.
    float stop, slow, age = float.MaxValue;
    bool hasChanged;

    /// <summary>Speed of time between the blows. It changes no battle: all of it goes faster alike.</summary>
    public float Usual { get; set; } = 1;

    float Length => stop + slow + (slow > 0 ? LongReturn : Return);

    protected override void FrameStep()
    {
        age += Time.SteadyFrame;
        var pace = HoldPace();
        if (pace != 1 || hasChanged)
            Time.Scale = pace;
        hasChanged = pace != 1;
    }

    protected override void DisableStep()
    {
        (age, Usual) = (float.MaxValue, 1);
        if (hasChanged)
            Time.Scale = 1;
        hasChanged = false;
    }

    /// <param name="stopped">Real seconds in which nothing moves but the blow itself.</param>
    /// <param name="slowed">Real seconds after it in which all goes slowly.</param>
    public void Hold(float stopped, float slowed)
    {
        if (stopped <= 0 || age < Length + LeastFreeTime && stopped + slowed <= stop + slow)
            return;
        (stop, slow, age) = (stopped, slowed, 0);
    }

    /// <summary>Time has its usual speed again.</summary>
    public void GoOn() => age = float.MaxValue;

    float HoldPace() => age < stop ? Standstill
        : age < stop + slow ? Slow
        : Maths.Lerp(slow > 0 ? Slow : Standstill, Usual, MathF.Min((age - stop - slow) / (slow > 0 ? LongReturn : Return), 1));
}
