namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Where a unit looks for its next target, and which it likes best: one whom skills hurt before one who defies them, one in the zone before one
/// outside, one at the right distance before one too near or too far, one of the wanted kind before the rest, then the nearest.
/// </summary>
public partial class QorEnemySearchBox : Component
{
    /// <summary>Distance from the box at which the zone begins.</summary>
    public float enemySearchStartZ = 1;

    /// <summary>Height of the zone's middle above the box.</summary>
    public float enemySearchStartY = 3;

    /// <summary>Width of the drawn gizmo only; the search itself has no limit.</summary>
    public float enemySearchWidth = 100;

    public float enemySsearchHeight = 5;

    /// <summary>The right distance.</summary>
    public float minSearchLength = 2, maxSearchLength = 8;

    /// <summary>The zone lies on both sides.</summary>
    public bool mirrorSearchBox = true;

    /// <summary>Height does not count as distance.</summary>
    public bool horizonOnly;

    /// <summary>Distances don't matter within the zone.</summary>
    public bool distanceSearchOnly;

    /// <summary>A grown unit looks higher, not only farther up and down.</summary>
    public bool zeroCenterScaling;

    /// <summary>Targets are as near as their surface.</summary>
    public bool includeTargetPointRadiusInDistance;

    public SearchAttributeType searchAttributeType = SearchAttributeType.NotSearch;
    public SearchRareType searchRareType;
    public List<QorBattleHpGUI.RareType> targetRareType = [];

    public enum SearchAttributeType
    {
        NotSearch = -1,
        None = 0,
        Goo = 1,
        Choki = 2,
        Par = 3,
        Multi = 4,
    }

    public enum SearchRareType
    {
        NotSearch = 0,
        RareType = 1,
    }

    QorBattleController2? Seeker => Transform.Parent.Alive()?.Object.Get<QorBattleController2>();

    /// <param name="coin">Searches for coins; otherwise for enemies or the party.</param>
    /// <param name="scl">Scale of the searching unit.</param>
    public bool SearchNearTargetPoint(bool enemy, bool coin, float scl, bool priorityFar,
        out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        // Who would waste a skill on a drum while others stand beside it?
        var (best, vain, seeker) = (new Choice(priorityFar), new Choice(priorityFar), Seeker);
        if (QorBattleManager.Instance.Alive() is { } battle)
        {
            foreach (var unit in coin ? battle.coinUnits : enemy ? battle.enemyUnits : battle.playerUnits)
            {
                if (unit == null || (coin ? unit is QorCoinBattleController2 { isHit: true } : !unit.IsBattle()))
                    continue;
                var isShutOff = (seeker as QorPlayerBattleController2).Alive()?.IsShutOff(unit) == true;
                // It walks up to the door, and is there when that opens.
                if (isShutOff && seeker!.nowMode is not (CharaMode.Standby or CharaMode.FrontBackStep))
                    continue;
                var place = new Place(this, unit, scl);
                (isShutOff || unit is QorEnemyBattleController2 foe && foe.DefiesSkillsOf(seeker) ? ref vain : ref best)
                    .Offer(unit, place, LevelOf(unit, place));
            }
        }
        return best.Tell(out outpos, out outr, out outdist, out outtargetid) || vain.Tell(out outpos, out outr, out outdist, out outtargetid);
    }

    /// <summary>Prefers enemies with a buff from the searching unit, or those without.</summary>
    public bool SearchNearTargetPoint(float scl, bool priorityFar,
        out Vector3 outpos, out float outr, out float outdist, out int outtargetid, BuffType bType, bool forBuffed)
    {
        var (best, seeker) = (new Choice(priorityFar), Seeker as QorPlayerBattleController2);
        foreach (var unit in QorBattleManager.Instance.Alive()?.enemyUnits ?? [])
        {
            if (unit == null || !unit.IsActive() || unit.IsDead() || seeker.Alive()?.IsShutOff(unit) == true)
                continue;
            var place = new Place(this, unit, scl);
            best.Offer(unit, place, LevelOf(unit, place, bType, forBuffed));
        }
        return best.Tell(out outpos, out outr, out outdist, out outtargetid);
    }

    /// <summary>True when a sphere touches the zone.</summary>
    public bool CheckSearchBox(float scl, Vector3 pos, float r) => new Place(this, pos, r, scl).InZone;

    /// <summary>Additional priority: one for the wanted attribute, one for the wanted rarity.</summary>
    int CheckAddSearchPriority(QorBattleController2 bc)
    {
        var wanted = 0;
        if (searchAttributeType != SearchAttributeType.NotSearch && (int)searchAttributeType == (int)bc.GetDefAttribute())
            wanted++;
        if (searchRareType == SearchRareType.RareType && targetRareType.Contains((QorBattleHpGUI.RareType)bc.rare))
            wanted++;
        return wanted;
    }

    int LevelOf(QorBattleController2 unit, in Place place)
    {
        if (!place.InZone)
            return 0;
        if (!distanceSearchOnly && !place.InRing)
            return 1;
        var wanted = CheckAddSearchPriority(unit);
        return wanted > 0 ? wanted + 2 : distanceSearchOnly ? 1 : 2;
    }

    int LevelOf(QorBattleController2 unit, in Place place, BuffType bType, bool forBuffed)
    {
        if (!place.InZone)
            return 0;
        if (distanceSearchOnly || !place.InRing)
            return 1;
        if (unit.GetBuff(bType) is not { } buff)
            return forBuffed ? 2 : 3;
        if (Seeker is not { } own)
            return 2;
        return buff.sourceCharaIDList.Contains(own.GetID()) == forBuffed ? 3 : 2;
    }

    /// <summary>Position of a target relative to the box.</summary>
    readonly struct Place
    {
        public readonly Vector3 Point;
        public readonly float Radius, Front, Distance, Key;
        public readonly bool InZone, InRing;

        public Place(QorEnemySearchBox box, QorBattleController2 unit, float scale)
            : this(box, PointOf(unit, out var radius), radius, scale) { }

        public Place(QorEnemySearchBox box, Vector3 point, float radius, float scale)
        {
            (Point, Radius) = (point, radius);
            var away = point - box.Transform.Position;
            Front = box.mirrorSearchBox ? MathF.Abs(away.Z) : away.Z;
            var middle = box.enemySearchStartY * (box.zeroCenterScaling ? scale : 1);
            var half = box.enemySsearchHeight * scale / 2;
            InZone = away.Y - radius <= middle + half && away.Y + radius >= middle - half && Front + radius >= box.enemySearchStartZ * scale;

            Distance = box.horizonOnly ? MathF.Abs(away.Z) : new Vector2(away.Y, away.Z).Length();
            InRing = Distance + radius >= box.minSearchLength * scale && Distance - radius <= box.maxSearchLength * scale;
            Key = box.includeTargetPointRadiusInDistance ? Distance - radius : Distance;
        }

        static Vector3 PointOf(QorBattleController2 unit, out float radius)
        {
            unit.GetTargetPointAndRadius(out var point, out radius);
            return point;
        }
    }

    /// <summary>The best target so far.</summary>
    struct Choice(bool farthest)
    {
        Place place;
        int level, id;

        public void Offer(QorBattleController2 other, in Place at, int otherLevel)
        {
            // Outside the zone only targets in front count.
            if (otherLevel < level || otherLevel == 0 && at.Front <= 0)
                return;
            if (id != 0 && otherLevel == level && !(farthest ? at.Key > place.Key : at.Key < place.Key))
                return;
            (id, place, level) = (other.GetID(), at, otherLevel);
        }

        public readonly bool Tell(out Vector3 point, out float radius, out float distance, out int targetId)
        {
            (point, radius, distance, targetId) = (place.Point, place.Radius, place.Distance, id);
            return id != 0;
        }
    }
}
