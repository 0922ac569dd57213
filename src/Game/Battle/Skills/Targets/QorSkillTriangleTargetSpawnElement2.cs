/*
 * Picks a unit in a fan, finds the asset for its distance and starts that as a skill or a bullet.
 * RunElement tries the owner's target through FindOwnTarget where the mode allows it, else the
 * list that searchTarget fills and choiceTarget draws from. generateSkill then works out asset,
 * place and rotation and hands over to Shoot or Cast, while generateSuka shows the miss. IsInFan
 * and Sort adapt the inherited search. A search may also set spawnLimitCount, which caps the runs
 * until Recycle lifts it.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Starts a skill or a shot at one unit ahead after another; which one, its distance decides. Without a target it shows a miss.</summary>
public class QorSkillTriangleTargetSpawnElement2 : FanElement
{
    /// <summary>Distance from the element to the fan's apex; below 0 the apex lies behind the element, but targets there are ignored.</summary>
    public float targetFanRange;

    public TargetSelectMode targetSelectMode;
    public TargetSearchMode targetSearchMode;
    public SpawnType spawnType;

    /// <summary>Parts of the owner's model, used in turn.</summary>
    public string[] spawnNodeName = [];

    public SpawnDirection spawnDirection;

    /// <summary>Scale of spawned shots.</summary>
    public SpawnScaleType spawnScaleType;

    /// <summary>The first one that reaches far enough counts.</summary>
    public QorSkillTriangleTargetRange[] generateSkills = [];

    /// <summary>
    /// When off, a run without a target goes on to generateSkill with id 0 and isn't placed at a
    /// target; a distance beyond all ranges still ends in the miss.
    /// </summary>
    public bool useSukaSkill = true;

    /// <summary>The miss.</summary>
    public string sukaSkillName = "";
    public bool isUseMainSukaSkill;

    public bool useCoinSearch = true;

    /// <summary>No more runs than there are targets.</summary>
    public bool MaximumSpawnOfTargetHitCounts;

    /// <summary>The owner aims at the target, too.</summary>
    public bool setTargetData;

    /// <summary>The child knows its target.</summary>
    public bool setSpawnTargetData;

    /// <summary>The fan doesn't grow with the skill.</summary>
    public bool isNotCopySkillScale;

    /// <summary>-1 for any number.</summary>
    int spawnLimitCount = -1;

    /// <summary>Index of the node that was used last.</summary>
    int spawnNodeIndex = -1;

    /// <summary>
    /// OrderOf gets these numbers, so they can't be changed freely; Sort handles the two strongest
    /// modes itself.
    /// </summary>
    public enum TargetSelectMode
    {
        NearToFar = 0,
        Random = 1,
        RandomIgnoreOldSelect = 2,
        FarToNear = 3,

        /// <summary>The centre of all targets of the same kind.</summary>
        CenterOfAll = 4,
        Strongest = 5,
        StrongestAndFar = 6,
    }

    public enum TargetSearchMode
    {
        FirstTime = 0,
        EveryTime = 1,

        /// <summary>The owner's target, while it fights.</summary>
        IfNoTarget = 2,

        /// <summary>Nothing but the owner's target.</summary>
        UseEnemyTarget = 3,
        FirstTimeForwardOnly = 4,
    }

    /// <summary>
    /// Bullet types have to stay within 10 to 13, since IsBullet tests that range; the other types
    /// start skills.
    /// </summary>
    public enum SpawnType
    {
        ParallelSkill_Target_CenterTrace = 0,
        MainSkill_Target_CenterTrace = 1,
        ParallelSkill_Target_NoTrace = 5,
        MainSkill_Target_NoTrace = 6,
        Bullet_TargetCenter = 10,
        Bullet_MyPosition = 11,
        Bullet_MyNode_NoTrace = 12,
        Bullet_MyNode_Trace = 13,
        ParallelSkill_MyPosition = 15,
        MainSkill_MyPosition = 16,
    }

    public enum SpawnDirection
    {
        None = 0,

        /// <summary>Towards its feet.</summary>
        Target = 1,
        TargetPoint = 2,
    }

    public enum SpawnScaleType
    {
        SkillScale = 0,
        None = 1,
    }

    protected override TargetOrder Order => OrderOf((int)targetSelectMode);

    protected override bool FindsCoins => useCoinSearch;

    protected override float FanScale => isNotCopySkillScale ? 1 : SkillScale;

    protected override float FanShift => targetFanRange;

    bool IsMain => spawnType is SpawnType.MainSkill_Target_CenterTrace or SpawnType.MainSkill_Target_NoTrace or SpawnType.MainSkill_MyPosition;

    bool IsAtTarget => spawnType is SpawnType.ParallelSkill_Target_CenterTrace or SpawnType.MainSkill_Target_CenterTrace
        or SpawnType.ParallelSkill_Target_NoTrace or SpawnType.MainSkill_Target_NoTrace or SpawnType.Bullet_TargetCenter;

    /// <summary>
    /// The NoTrace types begin at the target as well but aren't made to follow it.
    /// </summary>
    bool StaysWithTarget => spawnType is SpawnType.ParallelSkill_Target_CenterTrace or SpawnType.MainSkill_Target_CenterTrace;

    bool IsBullet => spawnType is >= SpawnType.Bullet_TargetCenter and <= SpawnType.Bullet_MyNode_Trace;

    /// <summary>
    /// Covers generateSkills and the miss; an override of GetGenerateSkills that returns other
    /// assets has to add their names itself.
    /// </summary>
    public override void GetAssetBundles(List<string> list)
    {
        list.AddRange(generateSkills.Select(band => band.generateSkillAssetName).Append(sukaSkillName));
    }

    public override void RunElement()
    {
        if (!IsLive)
            return;
        var id = FindOwnTarget(out var distance);
        // UseEnemyTarget doesn't search, EveryTime searches on each live run, and the other modes
        // until completeTargetSearch is set.
        if (id == 0 && targetSearchMode != TargetSearchMode.UseEnemyTarget
            && (targetSearchMode == TargetSearchMode.EveryTime || !completeTargetSearch))
            searchTarget();
        runningCount++;
        // The run is counted first: with a limit of 3, a count of 3 passes and 4 stops. A search
        // that found nothing sets 0, which is no limit, so later runs can still show the miss.
        if (spawnLimitCount > 0 && runningCount > spawnLimitCount)
            return;
        if (id == 0)
            id = choiceTarget(out distance);
        if (id == 0 && useSukaSkill)
        {
            generateSuka();
            return;
        }
        if (setTargetData)
            parentBattleController.Alive()?.SetEnemyTargetData(id);
        generateSkill(id, distance);
    }

    public override void Recycle()
    {
        base.Recycle();
        // Otherwise the number from the last use would still cap the runs when the next use goes
        // without a search, as with the owner's own target.
        spawnLimitCount = -1;
    }

    protected virtual QorSkillTriangleTargetRange[] GetGenerateSkills(int targetId) => generateSkills;

    /// <summary>
    /// The position is where the child was started, not necessarily the target's. The controller
    /// may be null, and overrides have to allow for that.
    /// </summary>
    protected virtual void SetSpawnSkillTargetData(QorSkill2 skill, int targetId, Vector3 objPosition, QorBattleController2? targetBattleController)
    {
        skill.SetSkillTargetId(targetId);
        skill.SetSkillTargetPosition(objPosition);
    }

    /// <summary>Position and rotation of a child at its target.</summary>
    protected virtual void CalcSpawnPositionAndRotation(QorBattleController2 tbc, ref Vector3 objPosition, ref Quaternion objRotation)
    {
        // A child at its target drops the element's rotation; spawnDirection may still turn it
        // afterwards. Where there is no centre, the target's own point steps in.
        objRotation = Quaternion.Identity;
        objPosition = targetSelectMode == TargetSelectMode.CenterOfAll ? CalcCenterOfAllTargetPosition(tbc)
            ?? tbc.GetTargetPoint() : tbc.GetTargetPoint();
    }

    protected override void searchTarget()
    {
        base.searchTarget();
        if (MaximumSpawnOfTargetHitCounts)
            spawnLimitCount = found.Count;
    }

    protected override bool IsInFan(Vector3 point, float radius, ref float distance)
    {
        var ahead = Transform.Forward;
        // With the element facing -Z and the apex at Z 5, forward only keeps a point at 3 (product
        // 2) and refuses one at 7 (product -2). With a negative targetFanRange, a unit of radius 1
        // whose centre is 0.5 behind the element still passes. The inherited test comes last, so
        // distance is left alone for points refused here.
        return (targetSearchMode != TargetSearchMode.FirstTimeForwardOnly || (point.Z - Apex.Z) * ahead.Z >= 0)
            && (targetFanRange >= 0 || Vector3.Dot(ahead, point - Transform.Position) + radius >= 0)
            && base.IsInFan(point, radius, ref distance);
    }

    protected override void Sort()
    {
        if (targetSelectMode is not (TargetSelectMode.Strongest or TargetSelectMode.StrongestAndFar))
        {
            base.Sort();
            return;
        }
        // Breaks ties in strength: at 3 and 5 from the apex, the squares 9 and 25 put the nearer
        // first for Strongest and the farther first for StrongestAndFar. Ids without a unit drop
        // out below.
        var side = targetSelectMode == TargetSelectMode.Strongest ? 1 : -1;
        var units = found.Ids.Select(UnitOf).OfType<QorBattleController2>().ToList();
        units.Sort((x, y) => QorSkillTargetSelector.CompareStrength(x, y) is not 0 and var rule ? rule
            : side * Vector3.DistanceSquared(x.GetTargetPoint(), Apex).CompareTo(Vector3.DistanceSquared(y.GetTargetPoint(), Apex)));
        found.Reorder(units);
    }

    /// <summary>The owner's present target; 0 when it doesn't count.</summary>
    int FindOwnTarget(out float distance)
    {
        distance = 0;
        if (targetSearchMode is not (TargetSearchMode.UseEnemyTarget or TargetSearchMode.IfNoTarget)
            || UnitOf(parentBattleController.Alive()?.GetEnemyTargetID() ?? 0) is not { } target)
        {
            return 0;
        }
        // A coin that isn't in battle counts just for UseEnemyTarget, and while the battle allows
        // coins; with IfNoTarget it makes way for the search.
        var counts = target.IsBattle() || (targetSearchMode == TargetSearchMode.UseEnemyTarget && useCoinSearch
            && target is QorCoinBattleController2 && QorBattleManager.Instance.Alive()?.CheckCoinSearch() == true);
        if (!counts)
            return 0;
        // Measured from the point targetFanRange ahead, not from the element: with a range of 2, a
        // target 10 straight ahead is at 8.
        distance = Vector3.Distance(target.GetTargetPoint(), Transform.Position + Transform.Forward * targetFanRange);
        return target.GetID();
    }

    void generateSkill(int id, float distance)
    {
        // Ranges of 3, 8 and 15 give the second entry for a distance of 5 or 8, and none for 20,
        // which ends in the miss. They have to rise, since a large one in front hides those after
        // it.
        var name = GetGenerateSkills(id).FirstOrDefault(band => distance <= band.range)?.generateSkillAssetName ?? "";
        var target = UnitOf(id);
        if (name == "" || (target == null && useSukaSkill))
        {
            generateSuka();
            return;
        }

        // Later steps overrule earlier ones: the element's place, then the target's or the node's.
        // spawnDirection comes last because it looks from the final position.
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        if (target != null && IsAtTarget)
            CalcSpawnPositionAndRotation(target, ref position, ref rotation);
        var node = FindNode();
        if (node != null)
            (position, rotation) = (node.Position, node.Rotation);
        if (target != null && spawnDirection != SpawnDirection.None)
        {
            var aim = spawnDirection == SpawnDirection.Target ? target.Transform.Position : target.GetTargetPoint();
            rotation = Maths.Look((aim with { X = 0 }) - position);
        }

        if (IsBullet)
            Shoot(name, position, rotation, id, node);
        else
            Cast(name, position, rotation, id, target);
    }

    void Cast(string name, Vector3 position, Quaternion rotation, int id, QorBattleController2? target)
    {
        if (StartSkill(name, position, rotation, 0, IsMain) is not { } child)
            return;
        if (StaysWithTarget && target != null)
            Follow(child, target);
        if (setSpawnTargetData && child.Get<QorSkill2>() is { } skill)
            SetSpawnSkillTargetData(skill, id, position, target);
    }

    void Shoot(string name, Vector3 position, Quaternion rotation, int id, Transform? node)
    {
        if (MakeUnit(name, position, rotation, throughWalls: false, copyAtkPower: true) is not { } unit)
            return;
        SetScale(unit, spawnScaleType == SpawnScaleType.None ? 1 : SkillScale);
        // Ties the shot to the node it came from, not to the target.
        if (spawnType == SpawnType.Bullet_MyNode_Trace && node != null)
            unit.Object.Get<QorObjectTracer2>()?.SetTraceTarget(node, null, LinkMode.RootTrace, null, false, 0, false);
        if (setSpawnTargetData)
            unit.SetEnemyTargetData(id);
    }

    Transform? FindNode()
    {
        // The index moves on just for node types and after the checks for a miss, so two names
        // give 0, 1, 0. Null, also for a lost owner or model, leaves the place found before.
        if (spawnType is not (SpawnType.Bullet_MyNode_NoTrace or SpawnType.Bullet_MyNode_Trace) || spawnNodeName.Length == 0)
            return null;
        spawnNodeIndex = (spawnNodeIndex + 1) % spawnNodeName.Length;
        return parentBattleController.Alive()?.myAvatar.Alive()?.GetNode(spawnNodeName[spawnNodeIndex]);
    }

    void generateSuka()
    {
        if (sukaSkillName != "")
            StartSkill(sukaSkillName, Transform.Position, Transform.Rotation, 0, isUseMainSukaSkill);
    }

    static Vector3? CalcCenterOfAllTargetPosition(QorBattleController2 target)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return null;
        switch (target.myUnitType)
        {
            case UnitType.Player:
                // The bounds are worked out anew before the centre is read, as units move between
                // spawns.
                battle.calcAllPlayerBoundingBox();
                return battle.allPlayerBounds.Center;
            case UnitType.Enemy:
                battle.calcAllEnemyBoundingBox();
                return battle.allEnemyBounds.Center;
            case UnitType.Coin:
                // Coins are averaged in the plane where X is 0: Z values of 2, 4 and 9 give 5.
                var coins = battle.coinUnits.Where(coin => coin != null).Select(coin => coin.Transform.Position with { X = 0 }).ToArray();
                return coins.Aggregate(Vector3.Zero, (sum, place) => sum + place) / coins.Length;
            default:
                return null;
        }
    }
}
