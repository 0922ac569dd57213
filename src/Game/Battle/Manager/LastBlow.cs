namespace Vantoria.Game.Battle.Manager;

/// <summary>The blow that wins a battle is seen slowly. Sits on the battle's manager for that moment.</summary>
public sealed class LastBlow : Component
{
    /// <summary>Of the usual speed.</summary>
    const float Pace = .3f;

    /// <summary>Real seconds: it stays slow, and then finds back to its speed.</summary>
    const float SlowTime = .45f, ReturnTime = .35f;

    float age;

    protected override void FrameStep()
    {
        // After a hitch, too, something is left of it to be seen.
        age += MathF.Min(Time.RealFrame, Time.MaxFrame);
        if (age >= SlowTime + ReturnTime)
            Destroy(this);
        else
            Time.Scale = Maths.Lerp(Pace, 1, (age - SlowTime) / ReturnTime);
    }

    protected override void DisableStep() => Time.Scale = 1;
}
