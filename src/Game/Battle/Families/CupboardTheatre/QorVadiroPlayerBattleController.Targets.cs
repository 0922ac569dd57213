namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// The next target, and how he stays with it.
public partial class QorVadiroPlayerBattleController
{
    /// <summary>Added to an enemy's distance, by its rarity; the enemy with the lowest sum is chosen.</summary>
    static readonly int[] RarePoint = [-10000, -20000, -50000, -60000, -40000, -70000, 0, -80000, -30000];

    const int RarestPoint = -1000000;

    /// <summary>Targets of the present attack, the last one at the end.</summary>
    List<int> attackHistoryIds = [];

    float nowSearchDirectionZ, nowSearchPositionZ;

    /// <summary>Of the last search.</summary>
    [Passing]
    readonly List<(float Key, QorBattleController2 Enemy)> candidates = [];

    /// <summary>Targets that are not attacked again.</summary>
    public enum SearchHookMode
    {
        None = 0,
        ExcludePrevID = 1,
        ExcludeAllID = 2,
    }

    public enum SortHookMode
    {
        None = 0,
        Random = 1,
        Length = 2,
        Rare = 3,
    }

    /// <summary>The enemy that it is hooked to; 0 for none.</summary>
    public int hookTargetId => Attack.Hook.TargetId;

    /// <summary>The place on it.</summary>
    public Transform? hookTarget => Attack.Hook.Target;

    /// <summary>Last known position of that place.</summary>
    public Vector3 hookTargetPosition => Attack.Hook.Position;

    public void AddAttackHistory(int id) => attackHistoryIds.Add(id);

    public void setSearchPositionAndDirection(Vector3 pos, float dir) => (nowSearchPositionZ, nowSearchDirectionZ) = (pos.Z, dir);

    /// <summary>False without an enemy in reach; the last target stays then.</summary>
    /// <param name="basedir">Below 0 forward is to the left.</param>
    public bool searchHookTarget(bool weakPoint, float basez, float basedir, float forwardLen, float backLen, SortHookMode sortMode,
        SearchHookMode searchMode)
    {
        var (low, high) = basedir >= 0 ? (basez - backLen, basez + forwardLen) : (basez - forwardLen, basez + backLen);
        candidates.Clear();
        foreach (var entry in Battle?.enemyUnits ?? [])
        {
            if (entry.Alive() is not { } enemy || !enemy.IsBattle() || IsExcluded(enemy.GetID(), searchMode))
                continue;
            enemy.GetTargetPointAndRadius(out var point, out var radius);
            if (point.Z + radius >= low && point.Z - radius <= high)
                AddCandidate(enemy, MathF.Abs(point.Z - basez), sortMode);
        }
        return candidates.Count > 0 && Attack.Hook.Catch(candidates[0].Enemy.GetID(), weakPoint, Transform.Position, vadiroPlayrBodyData);
    }

    /// <summary>Searches on from the last target; without one there, back again, and at last from the beginning.</summary>
    public bool searchHookTargetDirection(bool weakPoint, float forwardLen, float backLen, SortHookMode sortMode, SearchHookMode searchMode)
    {
        var found = Search();
        if (!found)
        {
            nowSearchDirectionZ = -nowSearchDirectionZ;
            found = Search();
        }
        if (!found)
        {
            attackHistoryIds.Clear();
            found = Search();
        }
        nowSearchPositionZ = hookTargetPosition.Z;
        return found;

        bool Search() => searchHookTarget(weakPoint, nowSearchPositionZ, nowSearchDirectionZ, forwardLen, backLen, sortMode, searchMode);
    }

    int GetRarePoint(QorBattleController2 bc) => bc.rare < RarePoint.Length ? RarePoint[bc.rare] : RarestPoint;

    public void releaseHookTarget() => Attack.Hook.Release();

    /// <summary>Rides on the target, so far from it.</summary>
    void lockHookTarget(Vector3 offset)
    {
        Attack.Mover.StopMove();
        (Attack.Hook.Offset, Attack.Hook.IsLocked) = (offset, true);
    }

    public void unlockHookTarget() => (Attack.Hook.IsLocked, Attack.Hook.Offset) = (false, Vector3.Zero);

    public void lockHookRotation(HookRotationMode rmode) => Attack.Hook.RotationMode = rmode;

    public void unlockHookRotation() => Attack.Hook.RotationMode = HookRotationMode.None;

    /// <summary>Any of its weak points; null for an enemy that is gone.</summary>
    public Transform? getBombTarget(int eneid)
    {
        if (UnitOf(eneid) is not { } enemy || !enemy.IsRunning())
            return null;
        return enemy.GetAvatar()?.GetWeakPointList() is { Count: > 0 } points && points[Rand.Range(0, points.Count)].Alive() is { } point
            ? point.GetTransform() : enemy.GetTargetTransform();
    }

    bool IsExcluded(int id, SearchHookMode mode) => attackHistoryIds.Count > 0 && mode switch
    {
        SearchHookMode.ExcludePrevID => attackHistoryIds[^1] == id,
        SearchHookMode.ExcludeAllID => attackHistoryIds.Contains(id),
        _ => false,
    };

    void AddCandidate(QorBattleController2 enemy, float distance, SortHookMode mode)
    {
        if (mode is SortHookMode.Length or SortHookMode.Rare)
        {
            var key = mode == SortHookMode.Rare ? distance + GetRarePoint(enemy) : distance;
            var place = candidates.FindIndex(other => other.Key > key);
            candidates.Insert(place < 0 ? candidates.Count : place, (key, enemy));
            return;
        }
        candidates.Add((0, enemy));
        if (mode == SortHookMode.Random && candidates.Count > 1)
        {
            var other = Rand.Range(0, candidates.Count);
            (candidates[^1], candidates[other]) = (candidates[other], candidates[^1]);
        }
    }
}
