/*
 * The first run that isn't held back searches the battle's unit lists by the skill's layer mask
 * and prepares both selectors; later runs draw on the same targets. A run then takes a target, a
 * node name and an asset name, and generateType sends them to spawnAssetObject or
 * generateSkillAsset. Targets are kept as ids, so a unit may be gone by the time its turn comes.
 * FoundTargets holds their order and the current turn.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>
/// Finds the units in an area that is fixed to its node when it first runs. In each run it makes a unit at a node of the owner's model, or
/// starts a skill at the owner or at the next target.
/// </summary>
public class QorSkillAreaTargetNodeGenerateElement2 : SpawningElement
{
    /// <summary>In place of a node's name: the middle of the owner's model.</summary>
    const string ModelMiddle = "root";

    public SearchAreaType searchAreaType;

    /// <summary>Centre of the search, in the element's own space.</summary>
    public Vector3 searchAreaCenter;

    /// <summary>Edges of a box; X is the radius of a sphere.</summary>
    public Vector3 searchAreaSize;

    /// <summary>
    /// Things are searched only if the skill's layer mask has them as well.
    /// </summary>
    public bool searchGimmick = true;
    public TargetSelectMode targetSelectMode;

    /// <summary>Limits the runs to the number of targets.</summary>
    public bool limmitOfTargetHitCounts;

    public string[] spawnNodeNames = [];
    public QorIndexSelector nodeSelector = new();
    public string[] generateAssetNames = [];
    public QorIndexSelector generateSelector = new();
    public GenerateType generateType;

    /// <summary>A started skill can hit only its target.</summary>
    public bool targetOnlySkillHit;

    public bool copyAtkPower = true;
    public bool throughWallWithoutBullet;
    /// <summary>
    /// When false, a run goes on with target id 0: a unit is made without a target, while a skill
    /// needs assetNameNoTarget to start.
    /// </summary>
    public bool stopIfTargetNotFound = true;

    /// <summary>Runs in which something happens; any number below 1.</summary>
    public int spawnLimitCount = -1;

    /// <summary>Skill for the owner when no target was found.</summary>
    public string assetNameNoTarget = "";

    bool completeTargetSearch;
    int runningCount;

    readonly FoundTargets targets = new();

    public enum SearchAreaType
    {
        Sphere = 0,
        Box = 1,
    }

    public enum TargetSelectMode
    {
        NearToFar = 0,
        FarToNear = 1,
        Random1 = 2,

        /// <summary>Random without repetition: each target once before any comes again.</summary>
        Random2 = 3,
    }

    public enum GenerateType
    {
        Spawn = 0,
        MainSkillToMyself = 1,
        MainSkillToTarget = 2,
        ParallelSkillToMyself = 3,
        ParallelSkillToTarget = 4,
    }

    public override void GetAssetBundles(List<string> list)
    {
        list.AddRange(generateAssetNames);
        list.Add(assetNameNoTarget);
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;
        if (!completeTargetSearch)
        {
            searchTarget();
            // Set even if the search ended early for want of an owner or a battle, so it isn't
            // tried again.
            completeTargetSearch = true;
            nodeSelector.Init(spawnNodeNames.Length);
            generateSelector.Init(generateAssetNames.Length);
        }
        runningCount++;
        // The search has to come first, since it may set spawnLimitCount and fills the targets
        // tested here.
        if ((spawnLimitCount >= 1 && runningCount > spawnLimitCount) || (targets.Count == 0 && stopIfTargetNotFound))
            return;

        var target = targets.Count == 0 ? 0 : targetSelectMode == TargetSelectMode.Random1 ? targets.Any(out _)
            : targets.Next(out _, shuffleLaps: targetSelectMode == TargetSelectMode.Random2);
        // The node selector moves on in skill modes too, where the node isn't used. An index
        // outside the names gives null, not an exception.
        var node = spawnNodeNames.ElementAtOrDefault(nodeSelector.ChoiceIndex());
        var asset = generateAssetNames.ElementAtOrDefault(generateSelector.ChoiceIndex());
        if (generateType == GenerateType.Spawn)
            spawnAssetObject(target, node, asset);
        else
            generateSkillAsset(target, asset);
    }

    void searchTarget()
    {
        runningCount = 0;
        targets.Clear();
        if (parentBattleController.Alive() is not { } owner || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        // Distances are taken from the owner's target point, not from the area's centre, so near
        // and far mean near to and far from the owner.
        var (mask, from) = (parentSkill!.hitLayerMask, owner.GetTargetPoint());
        if (Layers.Has(mask, (int)Layer.Enemy))
            Search(battle.enemyUnits, from);
        if (Layers.Has(mask, (int)Layer.Player))
        {
            Search(battle.playerUnits, from);
            Search(battle.supporterUnits, from);
        }
        if (searchGimmick && Layers.Has(mask, (int)Layer.Gimmick))
            Search(battle.gimmickUnits, from);
        targets.LeaveThings(parentSkill.IsOfTap);
        // Coins come in only when nothing else was found. This stands before the limit is taken,
        // so that they count towards it.
        if (targets.Count == 0 && Layers.Has(mask, (int)Layer.Enemy) && battle.CheckCoinSearch())
            Search(battle.coinUnits, from);

        if (limmitOfTargetHitCounts)
            spawnLimitCount = targets.Count;
        // Random1 needs no order, as Any draws anew in each run. Random2 is shuffled here for the
        // first lap, and Next shuffles the later ones.
        if (targetSelectMode == TargetSelectMode.Random2)
            targets.Shuffle();
        else if (targetSelectMode != TargetSelectMode.Random1)
            targets.SortByDistance(targetSelectMode == TargetSelectMode.FarToNear);
    }

    void Search(List<QorBattleController2> units, Vector3 from)
    {
        // The edges grow with the element's world scale; the middle is a world height, to compare
        // with the units' points.
        var (size, middle) = (searchAreaSize * Transform.WorldScale, Transform.ToWorld(searchAreaCenter).Y);
        foreach (var unit in units)
        {
            if (!UnitSearch.CanBeTarget(unit) || !unit.IsSkillSearchTarget() || unit.CheckFeature(UnitFeature.HideFromSearch))
                continue;
            unit.GetTargetPointAndRadius(out var point, out var radius);
            // For a tap, a unit below the middle is tested as if level with it: with the middle at
            // 2, a point at 0.5 is raised to 2, while one at 3 stays. Otherwise the height is
            // unchanged.
            var level = point with { Y = middle + FoundTargets.HeightTo(point.Y - middle, parentSkill!.IsOfTap) };
            if (searchAreaType == SearchAreaType.Sphere
                ? QorPhysics.TestSphereSphereYZ(Transform, searchAreaCenter, size.X, level, radius)
                : QorPhysics.TestBoxSphereYZ(Transform, searchAreaCenter, size, level, radius))
            {
                // Uses the real point, not the raised one, so the order by distance isn't affected
                // by the tap rule.
                targets.Add(unit.GetID(), Vector3.Distance(point, from));
            }
        }
    }

    void spawnAssetObject(int targetId, string? spawnNode, string? assetPath)
    {
        if (FindTemplate(assetPath) is not { } template)
            return;
        // The element's own place serves when the owner has no model or the model has no such
        // node.
        var node = Transform;
        if (parentBattleController.Alive()?.myAvatar.Alive() is { } model)
            node = spawnNode == ModelMiddle ? model.GetTargetTransform() : model.GetNode(spawnNode) ?? node;
        // X is set to 0 to keep the unit in the YZ plane in which the search tests. The rotation
        // is the element's, not the node's.
        if (Create(template, node.Position with { X = 0 }, Transform.Rotation)?.Get<QorBattleController2>() is not { } unit)
            return;
        Join(unit);
        if (parentSkillManagerScr.Alive() is { } manager)
            TakeSide(unit, manager, throughWallWithoutBullet);
        SetScale(unit, SkillScale);
        TakeStrength(unit, parentBattleController.Alive(), copyAtkPower);
        unit.SetEnemyTargetID(targetId);
    }

    void generateSkillAsset(int tarId, string? assetPath)
    {
        var target = QorSkillPoolManager.Instance.GetBattleController(tarId);
        // The substitute goes on although target is null. In the other case a missing unit ends
        // the run, even if other targets remain.
        if (targets.Count == 0 && assetNameNoTarget != "")
            assetPath = assetNameNoTarget;
        else if (target == null)
            return;
        if (string.IsNullOrEmpty(assetPath) || parentSkillManagerScr.Alive() == null || parentBattleController.Alive() is not { } owner)
            return;

        // With the substitute skill there is no target, so the owner is the place even in the
        // modes that start at the target.
        var place = generateType is GenerateType.MainSkillToTarget or GenerateType.ParallelSkillToTarget ? target.Alive() ?? owner : owner;
        // Changes the owner's own enemy target, before the skill starts; with the substitute it
        // becomes 0.
        owner.SetEnemyTargetID(tarId);
        var isMain = generateType is GenerateType.MainSkillToMyself or GenerateType.MainSkillToTarget;
        var skill = StartSkill(assetPath, place.GetTargetPoint(), Quaternion.Identity, targetOnlySkillHit ? tarId : 0, isMain);
        // Only a parallel skill goes along with its target; a main skill started there isn't made
        // to follow.
        if (generateType == GenerateType.ParallelSkillToTarget)
            Follow(skill, place);
    }
}
