using SearchUnitAreaMode = Vantoria.Game.Battle.Manager.QorBattleManager.SearchUnitAreaMode;
using SearchUnitSortMode = Vantoria.Game.Battle.Manager.QorBattleManager.SearchUnitSortMode;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Finds units in an area, and those that can still be targets. Depth (x) is ignored.</summary>
internal sealed class UnitSearch(BattleField field)
{
    /// <summary>Enemies whose weak points are never shown.</summary>
    static readonly List<int> m_InvalidWeakPointPopEnemyIdList = [622044];

    static readonly RayHit[] onTheWay = new RayHit[16];

    /// <summary>Ids of the units that an area touches. Coins are looked for only when no unit was found, items when no coin was either.</summary>
    /// <param name="size">X is the radius of a sphere; Y and Z are half the size of a box.</param>
    /// <param name="basePos">From where the lengths are measured by which the units are sorted.</param>
    /// <param name="waiting">Also members who still wait for their throw.</param>
    public List<int> In(SearchUnitAreaMode areaMode, Vector3 pos, Vector3 size, Vector3 basePos, SearchUnitSortMode sortMode,
        bool player, bool enemy, bool coin, bool item, bool waiting = false)
    {
        var found = new List<int>();
        var lengths = new List<float>();
        if (player)
            Search(field.Party, inBattle: true);
        if (enemy)
            Search(field.Enemies, inBattle: true);
        if (coin && found.Count == 0)
            Search(field.Coins, inBattle: false);
        if (item && found.Count == 0)
            Search(field.Items, inBattle: false);
        return found;

        void Search(List<QorBattleController2> units, bool inBattle)
        {
            foreach (var entry in units)
            {
                if (entry.Alive() is not { } unit || inBattle && !unit.IsBattle() && !(waiting && unit.nowMode.IsInLine()))
                    continue;
                unit.GetTargetPointAndRadius(out var point, out var radius);
                if (IsInArea(areaMode, point - pos, radius, size))
                    Place(unit.GetID(), MathF.Max(PlaneLength(point - basePos) - radius, 0));
            }
        }

        void Place(int id, float length)
        {
            var at = sortMode switch
            {
                SearchUnitSortMode.MinLength => lengths.FindIndex(other => other > length),
                SearchUnitSortMode.MaxLength => lengths.FindIndex(other => other < length),
                _ => -1,
            };
            if (at < 0)
                at = found.Count;
            found.Insert(at, id);
            lengths.Insert(at, length);
            if (sortMode != SearchUnitSortMode.Random || found.Count < 2)
                return;
            var other = Rand.Range(0, found.Count);
            (found[^1], found[other]) = (found[other], found[^1]);
        }
    }

    public int CountLivingEnemies()
    {
        var count = 0;
        foreach (var unit in field.Enemies)
        {
            if (unit.Alive()?.IsRunning() == true)
                count++;
        }
        return count;
    }

    /// <summary>The first collider of another enemy in the same stretch of the stage, at any height.</summary>
    public Collider? EnemyInTheWay(int instanceId, Vector3 position, float radius)
    {
        float from = position.Z - radius, to = position.Z + radius;
        foreach (var unit in field.Enemies)
        {
            if (unit.Alive() is not QorEnemyBattleController2 enemy || enemy.Id == instanceId || !enemy.IsActive() || !enemy.IsBattle()
                || enemy.myAvatar.Alive()?.myColliders is not { } colliders)
            {
                continue;
            }
            foreach (var collider in colliders)
            {
                if (collider == null || !collider.Enabled)
                    continue;
                var box = collider.Bounds;
                float near = box.Min.Z, far = box.Max.Z;
                // Ends that only touch don't count, but one stretch may fill the other exactly.
                if (from < far && near < to || near <= from && to <= far || from <= near && far <= to)
                    return collider;
            }
        }
        return null;
    }

    /// <summary>How far it is to a shut door on the way along the stage; null with none. An open one hangs above, and from a roof one gets over it.</summary>
    public float? WayToDoor(Vector3 from, float z)
    {
        // Most stages have no doors, and somebody looks for a target in every frame.
        if (!field.Gimmicks.Exists(static unit => unit is QorFrontierSwitchLinkGimmickBattleController))
            return null;
        var (start, way) = (new Vector3(0, from.Y, from.Z), new Vector3(0, 0, z - from.Z));
        float? nearest = null;
        var found = PhysicsWorld.RayCastAll(start, way, onTheWay, way.Length(), 1 << (int)Layer.Gimmick, TriggerHits.Ignore);
        foreach (var hit in onTheWay.AsSpan(0, Math.Min(found, onTheWay.Length)))
        {
            if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(hit.Collider.BodyId) is QorFrontierSwitchLinkGimmickBattleController)
                nearest = MathF.Min(nearest ?? float.MaxValue, hit.Distance);
        }
        return nearest;
    }

    public static bool CanBeTarget(QorBattleController2? unit) => unit.Alive() switch
    {
        null => false,
        { myUnitType: UnitType.Coin } coin => coin is QorCoinBattleController2 { isHit: false },
        var other => other.IsBattle(),
    };

    public static bool CanBeTarget(int unitId) => CanBeTarget(QorSkillPoolManager.Instance.Alive()?.GetBattleController(unitId));

    public bool HidesWeakPoints(QorBattleController2? target) =>
        target.Alive() is QorEnemyBattleController2 enemy && m_InvalidWeakPointPopEnemyIdList.Contains(enemy.popEnemyID);

    /// <param name="shown">Counts only points that the player sees.</param>
    public static bool HasWeakPoint(QorBattleController2? unit, bool shown)
    {
        if (unit.Alive()?.myAvatar.Alive()?.GetAvatarBody().Alive()?.myWeakPoints is not { } points)
            return false;
        foreach (var entry in points)
        {
            if (entry.Alive() is { pointType: PointType.WeakDamagePoint } point && (!shown || point.Object.Active))
                return true;
        }
        return false;
    }

    static bool IsInArea(SearchUnitAreaMode mode, Vector3 away, float radius, Vector3 size) => mode switch
    {
        SearchUnitAreaMode.Sphere => MathF.Max(PlaneLength(away) - radius, 0) <= size.X,
        SearchUnitAreaMode.Box => MathF.Max(MathF.Abs(away.Y) - radius, 0) <= size.Y && MathF.Max(MathF.Abs(away.Z) - radius, 0) <= size.Z,
        _ => false,
    };

    static float PlaneLength(Vector3 way) => new Vector2(way.Y, way.Z).Length();
}
