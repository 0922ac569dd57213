namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Draws a fading ribbon behind a moving object. It stays smooth at low frame rates and pauses with the battle.</summary>
public class QorTrailRenderer : Component
{
    /// <summary>How far a curve swings out in the old direction, in parts of the new way.</summary>
    const float Swing = 0.4f;

    /// <summary>Seconds after which a point is gone, and between the points that are filled in.</summary>
    public float dispTime = 0.2f, dispStepTime = 0.01f;

    public int maxPositionCount = 100;

    /// <summary>Shorter ways add up until they count; 0: every frame counts.</summary>
    public float moveCheckDistance = 0.05f;

    public InterpolateMode interpolateMode;

    /// <summary>Goes on while the battle's hit stop or time stop runs.</summary>
    public bool isSceneHitStopRunning, isSceneTimeStopRunning;

    /// <summary>The points from the newest to the oldest, and their ages in seconds.</summary>
    internal Vector3[] positions = [];
    float[] positionTimes = [];
    internal int positionCount;

    protected LineRenderer? myLineRenderer;

    bool pause;

    /// <summary>Position and velocity in the last frame that added points.</summary>
    Vector3 oldPosition, oldVelocity;

    public enum InterpolateMode
    {
        Linear,

        /// <summary>Curves that keep the direction of travel.</summary>
        BezierSpline,
    }

    /// <summary>False without a line renderer.</summary>
    public bool Init()
    {
        myLineRenderer = Get<LineRenderer>();
        if (myLineRenderer == null)
            return false;
        (dispTime, dispStepTime, maxPositionCount) = (Math.Max(dispTime, 0.01f), Math.Max(dispStepTime, 0.001f), Math.Max(maxPositionCount, 1));
        positions = new Vector3[maxPositionCount];
        positionTimes = new float[maxPositionCount];
        Clear();
        // Makes the first frame count as a movement.
        oldPosition += Vector3.One;
        return true;
    }

    /// <summary>Advances the trail by one frame.</summary>
    public virtual void UpdateTrail()
    {
        if (IsStopped())
            return;
        var nowpos = Transform.Position;
        var move = moveCheckDistance <= 0 || Vector3.Distance(oldPosition, nowpos) >= moveCheckDistance;
        AgePoints(Time.Frame);
        if (move)
        {
            AddPoints(Time.Frame, nowpos);
            oldPosition = nowpos;
        }
        SetTrailPoints();
    }

    public void Pause() => pause = true;

    public void Resume() => pause = false;

    public void Clear()
    {
        positionCount = 0;
        oldPosition = Transform.Position;
        oldVelocity = Vector3.Zero;
        if (myLineRenderer != null)
            myLineRenderer.Count = 0;
    }

    static Vector3 Bezier2(Vector3 p0, Vector3 p1, Vector3 p2, float t) => p0 * ((1 - t) * (1 - t)) + p1 * (2 * (1 - t) * t) + p2 * (t * t);

    protected override void CreationStep()
    {
        if (!Init())
            Enabled = false;
    }

    protected override void LateStep()
    {
        if (!pause)
            UpdateTrail();
    }

    /// <summary>The battle pauses the trail, as in a hit stop.</summary>
    protected bool IsStopped() => QorBattleManager.Instance is { } battle
        && (battle.sceneStopFlag && !isSceneHitStopRunning || battle.sceneTimeStopFlag && !isSceneTimeStopRunning);

    void AgePoints(float dtime)
    {
        for (var i = 0; i < positionCount; i++)
        {
            positionTimes[i] += dtime;
            if (positionTimes[i] > dispTime)
                positionCount = i;
        }
    }

    void AddPoints(float dtime, Vector3 nowpos)
    {
        if (positionCount == 0)
        {
            (positions[0], positionTimes[0], positionCount) = (nowpos, 0, 1);
            return;
        }

        // After a hitch more points may be due than there is room for.
        var stepCount = Math.Clamp((int)(dtime / dispStepTime), 1, maxPositionCount);
        var kept = Math.Min(positionCount, maxPositionCount - stepCount);
        Array.Copy(positions, 0, positions, stepCount, kept);
        Array.Copy(positionTimes, 0, positionTimes, stepCount, kept);
        positionCount = kept + stepCount;

        var middle = interpolateMode == InterpolateMode.BezierSpline
            ? oldPosition + Maths.Normal(oldVelocity) * (Vector3.Distance(nowpos, oldPosition) * Swing)
            : (oldPosition + nowpos) / 2;
        for (var i = 0; i < stepCount; i++)
        {
            positions[i] = Bezier2(nowpos, middle, oldPosition, (float)i / stepCount);
            positionTimes[i] = i * dispStepTime;
        }
        if (stepCount > 1)
            oldVelocity = nowpos - positions[1];
    }

    void SetTrailPoints()
    {
        if (myLineRenderer == null)
            return;
        myLineRenderer.Enabled = positionCount > 1;
        if (positionCount > 1)
            myLineRenderer.SetPoints(positions.AsSpan(0, positionCount));
    }
}
