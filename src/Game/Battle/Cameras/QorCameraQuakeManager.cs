namespace Vantoria.Game.Battle.Cameras;

/// <summary>Shakes the view of the battle. One quake runs at a time; cameras ask how much of it reaches them.</summary>
public class QorCameraQuakeManager : Component
{
    /// <summary>Seconds of a single jolt.</summary>
    const float ShortestJolt = 0.02f, LongestJolt = 0.1f;

    static QorCameraQuakeManager? instance;

    /// <summary>Units that the picture moves for each unit of a quake's range.</summary>
    public Vector3 quakePower = new(0, 0.8f, 0.2f);

    /// <summary>Distances in ranges: up to the first all of the quake is felt, from the second on nothing.</summary>
    public float attnMinLength = 10, attnMaxLength = 100;

    /// <summary>Rate at which the shake decays.</summary>
    public float attnPowPower = 6;

    float originMinLength, originMaxLength, originPowPower;
    float range, endTime, nowTime;
    Vector3 max, impactPos;

    /// <summary>Each axis jolts by itself: from where, to where, for how long and since when.</summary>
    Vector3 nowValue, nextValue, oldValue, nextImpactTime, nowImpactTime;

    public static QorCameraQuakeManager Instance => Objects.Only(ref instance);

    protected override void CreationStep()
    {
        instance = this;
        Init();
    }

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }

    protected override void FrameStep()
    {
        // A frame of no length moves nothing.
        if (endTime <= 0 || Time.Frame <= 0)
            return;
        nowTime += Time.Frame;
        var progress = Math.Min(nowTime / endTime, 1);
        var strength = max * MathF.Pow(1 - progress, attnPowPower);
        Jolt(0, strength.X, progress);
        Jolt(1, strength.Y, progress);
        if (nowTime >= endTime)
            StopCameraQuake();
    }

    void Jolt(int axis, float strength, float progress)
    {
        nowImpactTime[axis] += Time.Frame;
        var isOver = nowImpactTime[axis] > nextImpactTime[axis];
        var done = isOver ? 1 : nowImpactTime[axis] / nextImpactTime[axis];
        nowValue[axis] = (1 - done) * oldValue[axis] + done * nextValue[axis];
        if (!isOver)
            return;

        nextImpactTime[axis] = Math.Min(LongestJolt, progress * Rand.Aside.Range(0f, 1) * LongestJolt + ShortestJolt);
        nowImpactTime[axis] = 0;
        oldValue[axis] = nowValue[axis];
        // Alternates the direction.
        nextValue[axis] = (nowValue[axis] < 0 ? strength : -strength) * (Rand.Aside.Range(0f, 1) + 0.5f);
    }

    /// <summary>Remembers the present fading as the one to go back to.</summary>
    public void Init() => (originMinLength, originMaxLength, originPowPower) = (attnMinLength, attnMaxLength, attnPowPower);

    public void ResetParams() => (attnMinLength, attnMaxLength, attnPowPower) = (originMinLength, originMaxLength, originPowPower);

    /// <summary>Starts a shake; replaces a running one.</summary>
    public void SetCameraQuake(float quakeRange, float quakeTime, Vector3 pos)
    {
        (range, endTime, nowTime, impactPos, max) = (quakeRange, quakeTime, 0, pos, quakePower * quakeRange);
        nowValue = oldValue = nextValue = nextImpactTime = nowImpactTime = Vector3.Zero;
    }

    public void StopCameraQuake()
    {
        endTime = nowTime = 0;
        max = nowValue = nextImpactTime = impactPos = Vector3.Zero;
    }

    /// <summary>Offset by which a quake at this position moves the picture; depth does not count.</summary>
    public Vector3 GetCameraQuake(Vector3 pos)
    {
        if (endTime <= 0)
            return Vector3.Zero;
        var distance = ((impactPos - pos) with { X = 0 }).Length();
        var (near, far) = (range * attnMinLength, range * attnMaxLength);
        if (distance >= far)
            return Vector3.Zero;
        return distance < near ? nowValue : nowValue * Math.Clamp(1 - (distance - near) / (far - near), 0, 1);
    }
}
