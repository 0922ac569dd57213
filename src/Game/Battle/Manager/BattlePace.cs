namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// How fast time goes in a battle. A great blow stops the world for an instant, the one that wins a wave is seen slowly as well, and before
/// an early contact there is time left for a tap. Sits on the battle's manager.
/// </summary>
public sealed class BattlePace : Component
{
    /// <summary>Not 0: a frame of no length leaves some steps out.</summary>
    const float Standstill = .02f;

    /// <summary>What is left of the usual speed while a last blow is seen.</summary>
    const float Slow = .3f;

    /// <summary>Real seconds in which time finds back to its speed.</summary>
    const float Return = .12f, LongReturn = .35f;

    /// <summary>No other stop begins so soon after one: a skill with ten blows must not take ten times as long.</summary>
    const float LeastFreeTime = .45f;

    /// <summary>The slowest approach, and the real seconds until it is reached: the kick itself stays quick.</summary>
    const float SlowestApproach = .34f, ApproachEase = .1f;

    /// <summary>Real seconds after which it is over even if nothing was touched.</summary>
    const float LongestApproach = .7f;

    // Real seconds. The hold has a length, the approach ends when somebody says so.
    float stop, slow, age = float.MaxValue, approachAge;
    float approach = 1;
    bool hasChanged;

    float Length => stop + slow + (slow > 0 ? LongReturn : Return);

    protected override void FrameStep()
    {
        // After a hitch, too, something is left of it to be seen.
        var frame = MathF.Min(Time.RealFrame, Time.MaxFrame);
        age += frame;
        approachAge += frame;
        var pace = MathF.Min(HoldPace(), approachAge > LongestApproach ? 1 : Maths.Lerp(1, approach, MathF.Min(approachAge / ApproachEase, 1)));
        if (pace < 1 || hasChanged)
            Time.Scale = pace;
        hasChanged = pace < 1;
    }

    protected override void DisableStep()
    {
        (age, approach) = (float.MaxValue, 1);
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

    /// <summary>Somebody flies towards a contact and shall have more time until then.</summary>
    public void Approach(float pace) => (approach, approachAge) = (Math.Clamp(pace, SlowestApproach, 1), 0);

    public void EndApproach() => approach = 1;

    float HoldPace() => age < stop ? Standstill
        : age < stop + slow ? Slow
        : Maths.Lerp(slow > 0 ? Slow : Standstill, 1, MathF.Min((age - stop - slow) / (slow > 0 ? LongReturn : Return), 1));
}
