namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Looks for targets in a fan that opens in front of it, in the plane of the battle.</summary>
public abstract class FanElement : SpawningElement
{
    /// <summary>Grows with the skill.</summary>
    public float targetRange = 20;

    /// <summary>Degrees from straight ahead to the edges.</summary>
    public float targetUpAngle = 45, targetDownAngle = 45;

    internal bool completeTargetSearch;

    /// <summary>Runs since the last search.</summary>
    internal int runningCount;

    protected readonly FoundTargets found = new();

    float reach;
    Vector3 forward, up;

    /// <summary>Upper edge of the fan, as long as its reach.</summary>
    protected Vector3 UpVector { get; private set; }

    /// <inheritdoc cref="UpVector"/>
    protected Vector3 DownVector { get; private set; }

    /// <summary>Tip of the fan.</summary>
    protected Vector3 Apex { get; private set; }

    protected abstract TargetOrder Order { get; }

    protected virtual bool FindsGimmicks => true;

    /// <summary>Falls back to coins when no unit is found.</summary>
    protected virtual bool FindsCoins => true;

    protected virtual float FanScale => SkillScale;

    /// <summary>Distance from the element to where the fan begins; below 0 it lies behind.</summary>
    protected virtual float FanShift => 0;

    protected virtual Quaternion FanRotation => Transform.Rotation;

    /// <summary>Order in which the found targets are used.</summary>
    protected enum TargetOrder
    {
        /// <summary>The same target each time.</summary>
        Nearest,
        NearToFar,
        FarToNear,
        Any,

        /// <summary>Random without repetition: each target once before any comes again.</summary>
        Shuffled,
    }

    /// <summary>The order that a setting with these values names: near to far, random, random without repetition, far to near.</summary>
    protected static TargetOrder OrderOf(int targetSelectMode) => targetSelectMode switch
    {
        1 => TargetOrder.Any,
        2 => TargetOrder.Shuffled,
        3 => TargetOrder.FarToNear,
        _ => TargetOrder.NearToFar,
    };

    /// <summary>A recycled skill searches again, because all targets have moved.</summary>
    public override void Recycle()
    {
        base.Recycle();
        (completeTargetSearch, runningCount) = (false, 0);
        found.Clear();
    }

    protected virtual void searchTarget()
    {
        (completeTargetSearch, runningCount) = (true, 0);
        found.Clear();
        if (parentSkillManagerScr.Alive() == null || QorBattleManager.Instance.Alive() is not { } battle)
            return;

        OpenFan();
        var mask = parentSkill!.hitLayerMask;
        var enemies = Layers.Has(mask, (int)Layer.Enemy);
        if (enemies)
            Scan(battle.enemyUnits);
        if (Layers.Has(mask, (int)Layer.Player))
            Scan(battle.playerUnits);
        if (FindsGimmicks && Layers.Has(mask, (int)Layer.Gimmick))
            Scan(battle.gimmickUnits);
        found.LeaveThings(parentSkill.IsOfTap);
        if (found.Count == 0 && enemies && FindsCoins && battle.CheckCoinSearch())
            Scan(battle.coinUnits);
        Sort();
    }

    protected virtual void Sort()
    {
        if (Order is TargetOrder.Any or TargetOrder.Shuffled)
            found.Shuffle();
        else
            found.SortByDistance(Order == TargetOrder.FarToNear);
    }

    /// <summary>Id of the next target; 0 when there is none.</summary>
    protected int choiceTarget(out float distance)
    {
        distance = 0;
        if (found.Count == 0)
            return 0;
        if (Order == TargetOrder.Any)
            return found.Any(out distance);
        if (Order == TargetOrder.Nearest)
            found.Restart();
        return found.Next(out distance, shuffleLaps: Order == TargetOrder.Shuffled);
    }

    void OpenFan()
    {
        var rotation = FanRotation;
        reach = FanScale * targetRange;
        (forward, up) = (Vector3.Transform(Vector3.UnitZ, rotation), Vector3.Transform(Vector3.UnitY, rotation));
        Apex = Transform.Position + forward * FanShift;
        UpVector = Edge(-targetUpAngle);
        DownVector = Edge(targetDownAngle);

        Vector3 Edge(float angle) => Vector3.Transform(new(0, 0, reach), rotation * Maths.AngleAxis(angle, Vector3.UnitX));
    }

    /// <summary>True when a sphere touches the fan. The distance decides the order.</summary>
    protected virtual bool IsInFan(Vector3 point, float radius, ref float distance) => distance <= radius || IsBetweenEdges(point - Apex)
        || Touches(UpVector, point, radius) || Touches(DownVector, point, radius);

    protected virtual void Note(QorBattleController2 unit, Vector3 point, float distance) => found.Add(unit.GetID(), distance);

    void Scan(List<QorBattleController2> units)
    {
        foreach (var unit in units)
        {
            if (unit == null || !(unit is QorCoinBattleController2 coin ? !coin.isHit : unit.IsBattle()) || !unit.IsSkillSearchTarget())
                continue;
            unit.GetTargetPointAndRadius(out var point, out var radius);
            var (distance, way) = (Vector3.Distance(point, Apex), point - Apex);
            way.Y = FoundTargets.HeightTo(way.Y, parentSkill!.IsOfTap);
            if (way.Length() - radius <= reach && IsInFan(point, radius, ref distance))
                Note(unit, point, distance);
        }
    }

    bool IsBetweenEdges(Vector3 way) =>
        Maths.Angle(way with { X = 0 }, forward with { X = 0 }) <= (Vector3.Dot(way, up) >= 0 ? targetUpAngle : targetDownAngle);

    bool Touches(Vector3 edge, Vector3 point, float radius)
    {
        var way = point - Apex;
        var along = Vector3.Dot(way, Maths.Normal(edge));
        return along >= 0 && way.LengthSquared() - along * along <= radius * radius;
    }
}
