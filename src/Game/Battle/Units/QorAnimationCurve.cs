namespace Vantoria.Game.Battle.Units;

/// <summary>A speed that may change on the way.</summary>
public class QorAnimationCurve
{
    const float ShortestCurve = 0.001f;

    public float moveSpeed = 1;

    public bool useMoveSpeedCurve;

    /// <summary>Factor of the speed, from 0 to 1.</summary>
    public Curve? moveSpeedCurve;

    /// <summary>Seconds from the curve's beginning to its end.</summary>
    public float moveSpeedCurveMaxTime = 2;

    float nowTime, nowSpeed;

    public void ResetTime() => nowTime = 0;

    public float GetValue() => nowSpeed;

    public void updateMove(float dtime)
    {
        nowTime += dtime;
        nowSpeed = moveSpeed;
        if (useMoveSpeedCurve && moveSpeedCurve is not null && moveSpeedCurveMaxTime > ShortestCurve)
            nowSpeed *= moveSpeedCurve.At(Math.Clamp(nowTime / moveSpeedCurveMaxTime, 0, 1));
    }

    /// <summary>The speed in this frame.</summary>
    public float AdvanceFrame()
    {
        updateMove(Time.Frame);
        return nowSpeed;
    }

    /// <summary>The speed in this physics step.</summary>
    public float AdvancePhysics()
    {
        updateMove(Time.PhysicsFrame);
        return nowSpeed;
    }
}
