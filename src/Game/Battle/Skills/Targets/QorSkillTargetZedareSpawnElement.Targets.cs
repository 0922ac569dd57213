/*
 * Decides what each shot aims at: the owner's target, the skill's, or the units and coins of an
 * area search. SearchArea fills searchEnemys, and ChooseTarget then gives an id, a position and
 * perhaps a node to follow. In area mode ChoiceAreaTarget walks the list with enemysIndex and
 * weakIndex. Shots that look for a new target later move the same two indices, so both uses share
 * one cycle.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

// Selects the targets of the shots, one after another.
public partial class QorSkillTargetZedareSpawnElement
{
    /// <summary>Shots without a living target fly so far ahead.</summary>
    const float LostLength = 30;

    public TargetMode targetMode;
    public QorBattleManager.SearchUnitAreaMode searchAreaMode;

    /// <summary>Seen from the element.</summary>
    public Vector3 searchCenterPos;

    /// <summary>X is the radius of a sphere; Y and Z are half the size of a box.</summary>
    public Vector3 searchSize;

    public bool searchPlayer;
    public bool searchEnemy = true;

    /// <summary>Searches coins when there is no unit.</summary>
    public bool searchCoin = true;

    /// <summary>Number of found targets that the shots cycle through.</summary>
    public int searchMaxCount = 10;
    public QorBattleManager.SearchUnitSortMode searchSortMode;

    public SearchWeakMode searchWeakMode;

    /// <summary>Enemies whose weak points don't count.</summary>
    public List<int> ignoreWeakEnemyIds = [];

    List<int> searchEnemys = [];
    /// <summary>
    /// Places in the cycle; -1 means that nothing has been used yet.
    /// </summary>
    int enemysIndex, weakIndex;

    public enum TargetMode
    {
        /// <summary>The owner's.</summary>
        DefaultEnemy = 0,

        /// <summary>The skill's.</summary>
        SkillInfo = 1,
        AreaSearch = 2,
    }

    public enum SearchWeakMode
    {
        None = 0,

        /// <summary>The nearest.</summary>
        SingleWeakPoint = 1,

        /// <summary>Weak points are used in turn.</summary>
        MultiWeakPoint = 2,
    }

    void SearchArea()
    {
        // Without a battle manager the list of the search before stays. The centre is local to the
        // element and the size grows with the skill.
        if (QorBattleManager.Instance.Alive() is { } battle)
            searchEnemys = battle.SearchUnit(searchAreaMode, Transform.ToWorld(searchCenterPos), searchSize * SkillScale,
                Transform.Position, searchSortMode,
                searchPlayer, searchEnemy, searchCoin && battle.CheckCoinSearch(), false);
    }

    int ChooseTarget(out Vector3 targetPos, out Transform? targetNode)
    {
        (targetPos, targetNode) = (Vector3.Zero, null);
        switch (targetMode)
        {
            case TargetMode.DefaultEnemy:
                var id = GetTopOwnerBattleController()?.GetEnemyTargetID() ?? 0;
                GetTargetWeakPointNode(id, ref targetPos, ref targetNode);
                return id;
            case TargetMode.SkillInfo:
                (targetPos, targetNode) = (parentSkill!.GetSkillTargetPosition(), parentSkill.GetSkillTargetNode());
                return parentSkill.skillTargetId;
            default:
                return searchEnemys.Count == 0 ? 0 : ChoiceAreaTarget(out targetPos, out targetNode);
        }
    }

    void GetTargetWeakPointNode(int targetId, ref Vector3 targetPos, ref Transform? targetNode)
    {
        if (UnitOf(targetId) is not { } unit)
            return;
        (targetPos, targetNode) = (unit.GetTargetPoint(), unit.GetTargetTransform());
        // With weakIndex at -1, three points are used as 0, 1, 2, 0; the remainder also keeps the
        // index in range when the list has become shorter.
        if (searchWeakMode == SearchWeakMode.MultiWeakPoint && WeakPointsOf(unit) is { Count: > 0 } points)
            targetNode = points[weakIndex = (weakIndex + 1) % points.Count].Transform;
        else if (NearestWeakPoint(unit) is { } nearest)
            targetNode = nearest;
    }

    /// <summary>All weak points of a unit, then the next unit; 0 for one that has fallen.</summary>
    int ChoiceAreaTarget(out Vector3 targetPos, out Transform? targetNode)
    {
        // Stays with the unit while it has weak points left; enemysIndex is -1 before the first
        // choice and can't be looked up then. If unit A has two points and unit B none, the calls
        // give A's first, A's second, B, then A's first again.
        if (searchWeakMode == SearchWeakMode.MultiWeakPoint && enemysIndex >= 0
            && UnitOf(searchEnemys[enemysIndex]) is { } current && current.IsRunning()
            && WeakPointsOf(current) is { } more && ++weakIndex < more.Count)
        {
            targetNode = more[weakIndex].Transform;
            targetPos = targetNode.Position;
            return searchEnemys[enemysIndex];
        }

        weakIndex = -1;
        // Needs a filled list, as Clamp throws when its upper bound is 0; both callers check the
        // count first. Five found with searchMaxCount 3 give 0, 1, 2, 0; a searchMaxCount of 0
        // counts as 1.
        enemysIndex = (enemysIndex + 1) % Math.Clamp(searchMaxCount, 1, searchEnemys.Count);
        var id = searchEnemys[enemysIndex];
        // The index has already moved on, so the next call tries the next unit; ReTargetBullet
        // relies on that to get past fallen ones.
        if (UnitOf(id) is not { } unit || !unit.IsRunning())
        {
            (targetPos, targetNode) = (Transform.ToWorld(new(0, 0, LostLength)) with { X = 0 }, null);
            return 0;
        }
        (targetPos, targetNode) = (unit.GetTargetPoint(), unit.GetTargetTransform());
        var weak = NearestWeakPoint(unit);
        if (searchWeakMode == SearchWeakMode.MultiWeakPoint && WeakPointsOf(unit) is { Count: > 0 } points)
            weak = points[weakIndex = 0].Transform;
        if (weak != null)
            (targetPos, targetNode) = (weak.Position, weak);
        return id;
    }

    List<QorAvatarWeakPoint>? WeakPointsOf(QorBattleController2 unit) =>
        CheckIgnoreWeakEnemyId(unit) ? null : unit.GetAvatar().Alive()?.GetWeakPointList();

    /// <summary>
    /// Null keeps the unit's own target point. Near is measured from the element, not from the
    /// shot.
    /// </summary>
    Transform? NearestWeakPoint(QorBattleController2 unit) => searchWeakMode != SearchWeakMode.SingleWeakPoint || CheckIgnoreWeakEnemyId(unit)
        ? null : unit.GetAvatar().Alive()?.GetNearWeakPoint(Transform.Position).Alive()?.Transform;

    bool CheckIgnoreWeakEnemyId(QorBattleController2 bc) => bc is QorEnemyBattleController2 enemy && ignoreWeakEnemyIds.Contains(enemy.popEnemyID);
}
