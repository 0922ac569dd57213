namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Finds the units around it when it first runs, and starts a skill at the next of them in each run.</summary>
public class QorSkillAreaTargetElement2 : SpawningElement
{
    public AreaMode areaMode;

    /// <summary>Radius, or half the side of a square.</summary>
    public float areaLength = 10;

    public TargetSelectMode targetSelectMode;

    /// <summary>Coins when there is no enemy.</summary>
    public bool useCoinSearch = true;

    /// <summary>Also the player means no thing by a tap beside it: the owner is seen to strike at an enemy.</summary>
    public bool prefersEnemies;

    public string[] generateSkillAssetNames = [];
    public SkillGenerateMode skillGenerateMode;

    /// <summary>Limits the runs to the number of targets.</summary>
    public bool limmitOfTargetHitCounts;

    /// <summary>The area grows with the skill.</summary>
    public bool powerUpScale = true;

    /// <summary>Runs in which something happens; any number below 1.</summary>
    public int spawnLimitCount = -1;

    /// <summary>Also members of the party who have not been thrown yet.</summary>
    public bool reachesWaiting;

    /// <summary>Nothing for its owner. Whoever waits gets it only when nobody else is on the field.</summary>
    public bool isForOthers;

    bool completeTargetSearch;
    int runningCount;

    /// <summary>The owner's target when the skill began. It may fall before this looks about.</summary>
    int aim;

    readonly FoundTargets targets = new();
    readonly QorIndexSelector assets = new();

    public enum AreaMode
    {
        Sphere = 0,
        Box = 1,

        /// <summary>The owner's enemy alone, wherever it is.</summary>
        MyTarget = 2,
    }

    public enum TargetSelectMode
    {
        NearToFar = 0,
        FarToNear = 1,
        Random1 = 2,

        /// <summary>Random without repetition: each target once before any comes again.</summary>
        Random2 = 3,
    }

    public enum SkillGenerateMode
    {
        Loop = 0,
        Clamp = 1,
        Random1 = 2,
        Random2 = 3,
    }

    public override void GetAssetBundles(List<string> list) => list.AddRange(generateSkillAssetNames);

    public override void SetupElement()
    {
        base.SetupElement();
        aim = parentBattleController.Alive()?.GetEnemyTargetID() ?? 0;
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;
        if (!completeTargetSearch)
            searchTarget();
        runningCount++;
        if ((spawnLimitCount < 1 || runningCount <= spawnLimitCount) && targets.Count > 0)
        {
            generateSkill(OrNext(targetSelectMode == TargetSelectMode.Random1 ? targets.Any(out _)
                : targets.Next(out _, shuffleLaps: targetSelectMode == TargetSelectMode.Random2)));
        }
    }

    protected virtual void generateSkill(int targetId)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(targetId) is not { } target || choiceSkill() is not { Length: > 0 } name)
            return;
        Follow(StartSkill(name, target.GetTargetPoint(), Quaternion.Identity, targetId), target);
    }

    protected string choiceSkill() => generateSkillAssetNames.ElementAtOrDefault(assets.ChoiceIndex()) ?? "";

    void searchTarget()
    {
        (completeTargetSearch, runningCount) = (true, 0);
        targets.Clear();
        assets.selectMode = (QorIndexSelector.SelectMode)skillGenerateMode;
        assets.Init(generateSkillAssetNames.Length);
        if (parentSkillManagerScr.Alive() == null || QorBattleManager.Instance.Alive() is not { } battle)
            return;

        if (areaMode == AreaMode.MyTarget)
        {
            if (parentBattleController.Alive() is { } owner)
                targets.Add(owner.GetEnemyTargetID(), 1);
        }
        else
        {
            var mask = parentSkill!.hitLayerMask;
            var enemies = Layers.Has(mask, (int)Layer.Enemy);
            if (enemies)
                Search(battle.enemyUnits);
            if (Layers.Has(mask, (int)Layer.Player))
            {
                Search(battle.playerUnits, reachesWaiting);
                if (isForOthers && targets.Count == 0)
                    Search(battle.playerUnits, areWaiting: true);
            }
            if (Layers.Has(mask, (int)Layer.Gimmick))
                Search(battle.gimmickUnits);
            targets.LeaveThings(parentSkill.IsOfTap && !prefersEnemies);
            if (targets.Count == 0 && enemies && parentBattleController.Alive()?.NextAfter(aim) is { } next)
                targets.Add(next.GetID(), 0);
            if (targets.Count == 0 && enemies && useCoinSearch && battle.CheckCoinSearch())
                Search(battle.coinUnits);
        }

        if (limmitOfTargetHitCounts)
            spawnLimitCount = targets.Count;
        if (targetSelectMode is TargetSelectMode.NearToFar or TargetSelectMode.FarToNear)
            targets.SortByDistance(targetSelectMode == TargetSelectMode.FarToNear);
        else
            targets.Shuffle();
    }

    void Search(List<QorBattleController2> units, bool areWaiting = false)
    {
        var reach = areaLength * (powerUpScale ? SkillScale : 1);
        var isOfTap = parentSkill!.IsOfTap;
        foreach (var unit in units)
        {
            if (unit == null || !unit.IsActive() || !(unit is QorCoinBattleController2 coin ? !coin.isHit
                : unit.IsBattle() || areWaiting && unit.nowMode.IsInLine()) || !unit.IsSkillSearchTarget()
                || isForOthers && unit == parentBattleController)
                continue;
            unit.GetTargetPointAndRadius(out var point, out var radius);
            var way = (point - Transform.Position) with { X = 0 };
            var height = FoundTargets.HeightTo(way.Y, isOfTap);
            var far = areaMode == AreaMode.Sphere ? MathF.Sqrt(height * height + way.Z * way.Z) : Math.Max(Math.Abs(height), Math.Abs(way.Z));
            if (far - radius <= reach)
                targets.Add(unit.GetID(), way.Length());
        }
    }
}
