namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>There, and home again. The farther away the foe, the longer the way takes.</summary>
public abstract class ThereAndBack : FairRunner
{
    /// <summary>The least and the most: units of a way, and the seconds that it takes.</summary>
    public Vector2 m_DashTimeDistanceMinMax, m_DashTimeMinMax;

    /// <summary>He always goes home, however good the ground is.</summary>
    public SafeJump Home = new() { safeLandDepth = 0 };

    /// <returns>Seconds until he arrives.</returns>
    protected float Dash()
    {
        var (near, far) = (m_DashTimeDistanceMinMax.X, m_DashTimeDistanceMinMax.Y);
        var share = near == far ? 0 : (Vector3.Distance(Transform.Position, FindGoal()) + m_MoveTargetHeight - near) / (far - near);
        var time = Maths.Lerp(m_DashTimeMinMax.X, m_DashTimeMinMax.Y, Math.Clamp(share, 0, 1));
        Fly(time);
        return time;
    }
}
