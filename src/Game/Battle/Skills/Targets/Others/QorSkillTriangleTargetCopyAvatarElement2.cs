/*
 * Makes one copy of the owner per run, at a target that the inherited search has found. RunElement
 * searches if needed, counts the run, checks the limit and picks a target, either through
 * choiceTarget or through AverageIndex. generateCopyAvatar then makes the unit, gives it the
 * owner's looks and assigns its start skill from the selector. SetupElement has to run first,
 * since it stores the number of runs and prepares that selector.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Lets copies of its owner appear at the units ahead, each with a skill of its own.</summary>
public class QorSkillTriangleTargetCopyAvatarElement2 : FanElement
{
    public TargetSelectMode targetSelectMode;
    public TargetSearchMode targetSearchMode;

    public string generateCopyAvatarAssetName = "";

    /// <summary>No more copies than there are targets.</summary>
    public bool MaximumSpawnOfTargetHitCounts;

    public string[] copyAvatarSkillAssetNames = [];
    public SkillMode skillMode;

    /// <summary>-1 for any number.</summary>
    int spawnLimitCount = -1;

    /// <summary>Runs that the skill has for the targets, from its beginning.</summary>
    int targetRunCount;

    readonly QorIndexSelector skills = new();

    public enum TargetSelectMode
    {
        NearToFar = 0,
        Random = 1,
        RandomIgnoreOldSelect = 2,
        FarToNear = 3,

        /// <summary>Distributes the copies evenly, one target after another; the nearest ones get the remainder.</summary>
        NearToFarAverage = 4,
    }

    public enum TargetSearchMode
    {
        FirstTime = 0,
        EveryTime = 1,
    }

    public enum SkillMode
    {
        Loop = 0,
        Clamp = 1,
        Random = 2,
        RandomIgnoreOldSelect = 3,
    }

    protected override TargetOrder Order => OrderOf((int)targetSelectMode);

    public override void GetAssetBundles(List<string> list) =>
        list.AddRange(copyAvatarSkillAssetNames.Prepend(generateCopyAvatarAssetName));

    public override void SetupElement()
    {
        targetRunCount = runCount;
        // Cast by number, so the values of SkillMode have to stay in step with those of the
        // selector's mode.
        skills.selectMode = (QorIndexSelector.SelectMode)skillMode;
        skills.Init(copyAvatarSkillAssetNames.Length);
    }

    public override void RunElement()
    {
        if (!IsLive)
            return;
        if (targetSearchMode == TargetSearchMode.EveryTime || !completeTargetSearch)
            searchTarget();
        // Counted before the limit and AverageIndex use it, so the first run is 1. Runs that find
        // no target count as well.
        runningCount++;
        // A limit below 1 means none. With a limit of 2, the third run makes no copy.
        if (found.Count > 0 && (spawnLimitCount < 1 || runningCount <= spawnLimitCount))
            generateCopyAvatar(targetSelectMode == TargetSelectMode.NearToFarAverage ? found.Ids[AverageIndex()] : choiceTarget(out _));
    }

    public override void Recycle()
    {
        base.Recycle();
        spawnLimitCount = -1;
    }

    protected override void searchTarget()
    {
        base.searchTarget();
        // Set anew by each search, so with EveryTime the limit follows the current number of
        // targets.
        if (MaximumSpawnOfTargetHitCounts)
            spawnLimitCount = found.Count;
    }

    /// <summary>With 5 runs for 3 targets: 0, 0, 1, 1, 2.</summary>
    int AverageIndex()
    {
        if (targetRunCount < 1)
            return 0;
        // Runs beyond the planned number are treated as the last one, which keeps the index within
        // the targets.
        var run = Math.Min(runningCount, targetRunCount) - 1;
        var (share, more) = Math.DivRem(targetRunCount, found.Count);
        // Runs that go to targets with one extra copy. For 5 runs and 3 targets, share is 1, more
        // is 2 and this is 4: runs 0 to 3 give 0, 0, 1, 1, and run 4 gives 2 + 0 / 1 = 2. With
        // fewer runs than targets share is 0, but then each run is below this value, so nothing is
        // divided by 0.
        var greater = more * (share + 1);
        return run < greater ? run / (share + 1) : more + (run - greater) / share;
    }

    void generateCopyAvatar(int id)
    {
        if (generateCopyAvatarAssetName == "" || UnitOf(id) is not { } target || parentBattleController.Alive() is not { } owner)
            return;
        var facing = Maths.Look(owner.CheckRightDirection() ? Vector3.UnitZ : -Vector3.UnitZ);
        if (MakeUnit(generateCopyAvatarAssetName, target.GetTargetPoint(), facing, throughWalls: false, copyAtkPower: true) is not { } unit)
            return;
        SetScale(unit, SkillScale);
        unit.Transform.LocalScale = new(owner.Transform.LocalScale.X);
        if (unit is not QorCopyAvatarBattleController2 copy)
            return;
        copy.GetAvatar().Alive()?.CopyAvatar(owner.GetAvatar());
        copy.SetOriginalBattleController(owner);
        // The selector is asked only once a copy exists, so a failed attempt uses up no skill.
        if (copyAvatarSkillAssetNames.Length > 0)
            copy.SetStartSkillAssetName(copyAvatarSkillAssetNames[skills.ChoiceIndex()]);
    }
}
