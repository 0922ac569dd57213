namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Kestrel: Hangs on his sail while he waits, and finds a target of its own for everything that he lets fly.</summary>
public partial class QorPilotPlayerBattleController2 : QorPlayerBattleController2, IHovering
{
    /// <summary>Distance ahead at which his darts aim without a target.</summary>
    const float StraightAhead = 20;

    const float GrownReach = 1.5f;

    static readonly Collider?[] found = new Collider?[64];

    /// <summary>Drag that holds him in his place while he hovers.</summary>
    public float horizonLockDrag = 1;

    public string? hoveringSkillName;

    /// <summary>Seconds for which a search holds: all that is let fly at once shares it.</summary>
    public float searchDelayTime = 0.2f;

    [Passing]
    internal float searchRadius = 1;

    [Passing]
    internal List<Transform> targetList = [];

    readonly Hovering hovering = new();
    float searchTime;

    /// <summary>Position of the pilot at the last search.</summary>
    Vector3 searchPosition;

    /// <summary>The target given last; -1 before the first.</summary>
    [Passing]
    int targetIndex;

    readonly HashSet<int> seen = [];

    bool IHovering.Flies => true;

    float IHovering.DragInAir => horizonLockDrag;

    string? IHovering.SkillInAir => hoveringSkillName;

    public void SetHoveringSkill() => hovering.Play();

    public void ClearHoveringSkill() => hovering.EndPlay();

    /// <summary>Collects the enemies around him in random order, so that his darts spread.</summary>
    /// <param name="emptyTargetForwardLength">Distance ahead of the point at which the darts aim without a target.</param>
    public void SearchHomingTarget(float radius, float emptyTargetForwardLength)
    {
        if (Time.Now <= searchTime + searchDelayTime)
            return;
        (searchTime, searchRadius, searchPosition) = (Time.Now, radius, Transform.Position);
        seen.Clear();
        targetList.Clear();
        var count = PhysicsWorld.OverlapSphere(searchPosition, radius * (powerUpSweets ? GrownReach : 1), found, Layers.Mask((int)Layer.Enemy));
        foreach (var collider in found.AsSpan(0, Math.Min(count, found.Length)))
        {
            if (collider!.BodyId is var id && id != 0 && seen.Add(id) && UnitOf(id) is { } enemy)
                targetList.Add(enemy.GetTargetTransform());
        }
        Array.Clear(found);
        for (var i = 0; i < targetList.Count && targetList.Count > 1; i++)
        {
            var other = Rand.Range(0, targetList.Count);
            (targetList[i], targetList[other]) = (targetList[other], targetList[i]);
        }
        targetIndex = -1;
    }

    /// <summary>The next one, and after the last the first again.</summary>
    public Transform? GetHomingTarget()
    {
        if (targetList.Count == 0)
            return null;
        targetIndex = (targetIndex + 1) % targetList.Count;
        return targetList[targetIndex].Alive();
    }

    /// <param name="targetRandomAngle">Degrees to either side by which the way beyond the target may turn.</param>
    public Vector3 GetHomingTarget(float targetRandomAngle)
    {
        var point = (GetHomingTarget()?.Position ?? Transform.Position + Transform.Forward * StraightAhead) with { X = 0 };
        if (targetRandomAngle > 0)
        {
            var turn = Maths.AngleAxis(Rand.Range(-targetRandomAngle, targetRandomAngle), Vector3.UnitX);
            point += Vector3.Transform((point - searchPosition) with { X = 0 }, turn);
        }
        return point;
    }

    public Vector3 GetHomingStartPosition() => searchPosition;
}
