/*
 * Collects the units of a battle that a wedge starting near a given unit reaches, each with its
 * distance. Search gathers the candidates that the flags allow, tests them one by one against the
 * wedge, tries coins if nothing was hit and the battle permits it, and sorts at the end. Nothing
 * is remembered between searches, so a changed setting applies from the next one. A subclass can
 * combine the same steps differently.
 */
namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>
/// Finds targets ahead of a unit: in a wedge along its way, optionally also behind it. A target that only reaches into the wedge counts.
/// </summary>
public class QorSearchTargetTriangle
{
    public float m_SearchDistance = 50;

    /// <summary>Degrees, from one edge to the other.</summary>
    public float m_SearchAngle = 50;

    /// <summary>Tip of the wedge, relative to the unit.</summary>
    public Vector3 m_SearchOffsetPosition;

    /// <summary>Targets count as points.</summary>
    public bool m_IsExcludedTargetRadius;

    public bool m_SearchFriend, m_SearchEnemy = true, m_SearchEnemyWeakPoint, m_SearchGimmick;

    /// <summary>The beginning moves away from a unit that has grown.</summary>
    public bool m_IsUsedSkillScale = true;

    /// <summary>The wedge also opens backwards.</summary>
    public bool m_IsReversedSearch = true;

    /// <summary>Along the stage, however the unit is tilted.</summary>
    public bool m_IsHorizontalSearch;

    static readonly Vector3 ahead = Vector3.UnitZ, back = -Vector3.UnitZ;

    public enum TargetSelectMode
    {
        None = 0,
        NearToFar = 1,
        FarToNear = 2,
    }

    public List<TargetData> Search(QorBattleController2? myBattleController) => Search(myBattleController, TargetSelectMode.None);

    public virtual List<TargetData> Search(QorBattleController2? myBattleController, TargetSelectMode targetSelectMode)
    {
        if (myBattleController.Alive() is not { } unit || QorBattleManager.Instance.Alive() is not { } battle)
            return [];
        var found = Hits(unit, Candidates(unit, battle));
        // Coins are tried only after the wedge came up empty, so a single hit on another candidate
        // keeps them out.
        if (found.Count == 0 && battle.CheckCoinSearch())
            found = Hits(unit, battle.coinUnits);
        return Sorted(found, targetSelectMode);
    }

    /// <summary>
    /// Lets whole lists in or out by their layer in the mask. They are joined as enemies, players,
    /// gimmicks, which is also the order of an unsorted result.
    /// </summary>
    protected IEnumerable<QorBattleController2> Candidates(QorBattleController2 unit, QorBattleManager battle)
    {
        var mask = unit.GetHitLayerMask(m_SearchFriend, m_SearchEnemy, m_SearchGimmick, m_SearchEnemyWeakPoint);
        return Of(Layer.Enemy, battle.enemyUnits).Concat(Of(Layer.Player, battle.playerUnits)).Concat(Of(Layer.Gimmick, battle.gimmickUnits));

        IEnumerable<QorBattleController2> Of(Layer layer, List<QorBattleController2> units) => Layers.Has(mask, (int)layer) ? units : [];
    }

    protected List<TargetData> Hits(QorBattleController2 unit, IEnumerable<QorBattleController2> candidates)
    {
        var scale = m_IsUsedSkillScale ? unit.GetSkillManager()?.skillScaleSize ?? 1 : 1;
        var isForward = unit.Transform.Forward.Z >= 0;
        var forward = !m_IsHorizontalSearch ? unit.Transform.Forward : isForward ? ahead : back;
        var offset = m_SearchOffsetPosition;
        // The offset is mirrored with the unit: Z 2 at scale 1.5 puts the tip 3 towards positive
        // Z, or 3 towards negative Z when it faces that way.
        if (!isForward)
            offset.Z = -offset.Z;
        // The scale moves only the tip; search distance and angle stay as they are set.
        var origin = unit.Transform.Position + offset * scale;

        List<TargetData> found = [];
        foreach (var candidate in candidates)
        {
            if (IsHit(origin, forward, unit.Transform.Right, candidate) is { } hit)
                found.Add(hit);
        }
        return found;
    }

    /// <summary>
    /// Reorders the given list itself. Targets at equal distances come in no guaranteed order.
    /// </summary>
    protected static List<TargetData> Sorted(List<TargetData> found, TargetSelectMode mode)
    {
        if (mode == TargetSelectMode.NearToFar)
            found.Sort(static (a, b) => a.ToDistance.CompareTo(b.ToDistance));
        else if (mode == TargetSelectMode.FarToNear)
            found.Sort(static (a, b) => b.ToDistance.CompareTo(a.ToDistance));
        return found;
    }

    /// <param name="side">The axis about which the wedge opens.</param>
    TargetData? IsHit(Vector3 origin, Vector3 forward, Vector3 side, QorBattleController2 target)
    {
        if (!QorBattleManager.Instance.IsSearchedTargetUnit(target))
            return null;
        target.GetTargetPointAndRadius(out var point, out var radius);
        if (m_IsExcludedTargetRadius)
            radius = 0;
        // Measured to the target's near side: a centre 52 away with radius 3 gives 49 and is
        // within 50, but as a point it is not. Zero or less means that the tip lies inside the
        // target, so no direction is tested.
        var distance = Vector3.Distance(point, origin) - radius;
        var isInside = distance <= m_SearchDistance && (distance <= 0
            || QorPhysics.TestTargetInAngle(point, radius, origin, forward, m_SearchAngle, m_IsReversedSearch)
            || Touches(m_SearchAngle / 2) || Touches(-m_SearchAngle / 2));
        return isInside ? new(target, distance) : null;

        // Finds a target whose body crosses an edge of the wedge, 25 degrees to either side for an
        // angle of 50. The rays get no length, so the distance has to be checked first.
        bool Touches(float edgeAngle)
        {
            var edge = Vector3.Transform(forward, Maths.AngleAxis(edgeAngle, side));
            return radius > 0
                && (QorPhysics.TestRaySphere(origin, edge, point, radius)
                    || m_IsReversedSearch && QorPhysics.TestRaySphere(origin, -edge, point, radius));
        }
    }

    public sealed record TargetData(QorBattleController2 BattleController, float ToDistance);
}
