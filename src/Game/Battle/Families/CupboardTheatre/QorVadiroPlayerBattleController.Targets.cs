namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// Whom it goes to next, and how it stays with it.
public partial class QorVadiroPlayerBattleController
{
    /// <summary>What an enemy's rarity adds to its distance: the lower, the sooner it is chosen.</summary>
    static readonly int[] RarePoint = [-10000, -20000, -50000, -60000, -40000, -70000, 0, -80000, -30000];

    const int RarestPoint = -1000000;

    /// <summary>Share of the turn towards the target that is done in a second.</summary>
    const float TurningSpeed = 50;

    /// <summary>The enemy that it is hooked to; 0 for none.</summary>
    internal int hookTargetId;

    /// <summary>The place on it.</summary>
    internal Transform? hookTarget;

    /// <summary>Where that place was last.</summary>
    internal Vector3 hookTargetPosition;

    internal HookRotationMode hookRotationMode;

    /// <summary>The unit rides on its target, so far from it.</summary>
    internal bool lockHookTargetFlag;
    internal Vector3 moveHookTargetOffset;

    /// <summary>In this attack, the last one at the end.</summary>
    internal List<int> attackHistoryIds = [];

    internal float nowSearchDirectionZ, nowSearchPositionZ;

    readonly List<(float Key, QorBattleController2 Enemy)> candidates = [];

    public enum HookRotationMode
    {
        None = 0,

        /// <summary>Only in the plane of the battle.</summary>
        Ortho = 1,
        Pers = 2,
    }

    /// <summary>Who is not attacked again.</summary>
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

    public void AddAttackHistory(int id) => attackHistoryIds.Add(id);

    public void setSearchPositionAndDirection(Vector3 pos, float dir) => (nowSearchPositionZ, nowSearchDirectionZ) = (pos.Z, dir);

    /// <summary>False without an enemy in reach; the last target stays then.</summary>
    /// <param name="basedir">Below 0 forward is to the left.</param>
    public bool searchHookTarget(bool weakPoint, float basez, float basedir, float forwardLen, float backLen, SortHookMode sortMode, SearchHookMode searchMode)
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
        return candidates.Count > 0 && setHookTarget(weakPoint, candidates[0].Enemy.GetID(), Transform.Position, vadiroPlayrBodyData,
            out hookTargetId, out hookTarget, out hookTargetPosition);
    }

    /// <summary>On from the last target; when nobody is left there, back again, and at last from the beginning.</summary>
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

    public int GetRarePoint(QorBattleController2 bc) => bc.rare < RarePoint.Length ? RarePoint[bc.rare] : RarestPoint;

    public void releaseHookTarget() => (hookTargetId, hookTarget, hookTargetPosition) = (0, null, Vector3.Zero);

    public void lockHookTarget(Vector3 offset)
    {
        StopPlaceTweens();
        (moveHookTargetOffset, lockHookTargetFlag) = (offset, true);
    }

    public void unlockHookTarget() => (lockHookTargetFlag, moveHookTargetOffset) = (false, Vector3.Zero);

    public void lockHookRotation(HookRotationMode rmode) => hookRotationMode = rmode;

    public void unlockHookRotation() => hookRotationMode = HookRotationMode.None;

    /// <summary>Any of its weak points; null for an enemy that is gone.</summary>
    public Transform? getBombTarget(int eneid)
    {
        if (UnitOf(eneid) is not { } enemy || !enemy.IsRunning())
            return null;
        return enemy.GetAvatar()?.GetWeakPointList() is { Count: > 0 } points && points[Rand.Range(0, points.Count)].Alive() is { } point
            ? point.GetTransform() : enemy.GetTargetTransform();
    }

    void ResetTargets()
    {
        unlockHookTarget();
        releaseHookTarget();
        unlockHookRotation();
        attackHistoryIds.Clear();
        nowSearchDirectionZ = nowSearchPositionZ = 0;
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

    void FollowHookTarget()
    {
        if (hookTargetId == 0 || hookTarget.Alive() is not { } node)
            return;
        if (UnitOf(hookTargetId)?.IsRunning() != true)
        {
            // Moves that are under way still end where it was.
            (hookTargetId, hookTarget) = (0, null);
            return;
        }
        hookTargetPosition = node.Position;
        if (lockHookTargetFlag)
            Transform.Position = hookTargetPosition + moveHookTargetOffset;
    }

    void TurnToHookTarget()
    {
        if (hookRotationMode == HookRotationMode.None)
            return;
        var way = hookTargetPosition - Transform.Position;
        if (hookRotationMode == HookRotationMode.Ortho)
            way.X = 0;
        if (way.Length() <= 0.01f)
            return;
        Transform.Rotation = Maths.Slerp(Transform.Rotation, Maths.Look(Maths.Normal(way)), Time.Frame * TurningSpeed);
        GetAvatar()?.UpdateOffsetX();
    }
}
