/*
 * Measures a unit, takes the parameter set for its size and hands the set's distances to
 * SpawnAround, which places the child. Without size selection or a matching set, the run goes to
 * the base class and its own fields. The two overridden properties feed the inherited code: one
 * turns the finished child, the other names the target of a bullet.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Chooses its children and their distance by the size of the unit in the middle.</summary>
public class QorSkillVectorSpawnElement2 : QorSkillVectorSpawnElement
{
    public ParameterSelectMode parameterSelectMode;

    /// <summary>Parameters by model size, from small to large.</summary>
    public List<SpawnPosParameter> spawnPosParameters = [];

    /// <summary>Sizes above which the next set holds, in place of the usual three.</summary>
    public float[] customModelSizes = [];

    public BulletCopyTargetMode bulletCopyTargetMode;

    /// <summary>Degrees by which the child turns on.</summary>
    public float adjustAngle;

    public enum ParameterSelectMode
    {
        None = 0,
        ModelSizeSML = 1,
    }

    /// <summary>Unit from which a shot's target is copied.</summary>
    public enum BulletCopyTargetMode
    {
        Skill = 0,
        ParentCharacter = 1,
    }

    /// <summary>
    /// Applied about the X axis after the child has been placed, so it changes where the child
    /// faces but not where it stands.
    /// </summary>
    protected override float ExtraTurn => adjustAngle;

    protected override int ShotTarget => GetBulletTargetId();

    public override void GetAssetBundles(List<string> list)
    {
        // Names of all sets are added, as the set is picked only during a run.
        base.GetAssetBundles(list);
        foreach (var set in spawnPosParameters)
            list.AddRange(set.spawnAssetNames);
    }

    public override void RunElement()
    {
        if (parameterSelectMode != ParameterSelectMode.ModelSizeSML || ChooseSet() is not { } set)
        {
            base.RunElement();
            return;
        }
        // An empty set ends the run here; it doesn't fall back to the base list.
        if (!IsLive || set.spawnAssetNames.Length == 0)
            return;
        spawnIndex = NextIndex(spawnMode, spawnIndex, set.spawnAssetNames.Length);
        SpawnAround(set.spawnAssetNames[spawnIndex], set.minVectorLength, set.maxVectorLength, set.addTargetRadius, set.rotationRandomAngle);
    }

    /// <summary>
    /// Without a unit the size is 0, which picks the first set. An index past the end picks the
    /// last set when there are custom sizes, otherwise null, and the base run takes over.
    /// </summary>
    SpawnPosParameter? ChooseSet()
    {
        var size = 0;
        if (UnitOf(GetModelSizeCheckTargetId()) is { } unit)
            size = customModelSizes.Length == 0 ? unit.GetModelSizeType() : CountBelow(unit.GetAvatar()?.GetModelSize() ?? 1);
        return size < spawnPosParameters.Count ? spawnPosParameters[size]
            : customModelSizes.Length > 0 && spawnPosParameters.Count > 0 ? spawnPosParameters[^1] : null;
    }

    /// <summary>
    /// A size equal to a limit stays in the lower set: with limits 1 and 2, size 2 gives index 1
    /// and size 2.5 gives index 2. The order of the limits doesn't matter.
    /// </summary>
    int CountBelow(float modelSize)
    {
        var count = 0;
        foreach (var limit in customModelSizes)
            count += limit < modelSize ? 1 : 0;
        return count;
    }

    /// <summary>
    /// Follows the unit in the middle; for the remaining centres the top owner is measured.
    /// </summary>
    int GetModelSizeCheckTargetId() => spawnBasePosition switch
    {
        SpawnBasePosition.SkillTargetPosition or SpawnBasePosition.SkillTargetPositionIsBattle => parentSkill!.skillTargetId,
        SpawnBasePosition.ParentCharacterTargetPosition => parentBattleController.Alive()?.GetEnemyTargetID() ?? 0,
        _ => parentBattleController.Alive()?.GetTopOwnerID() ?? 0,
    };

    int GetBulletTargetId() => bulletCopyTargetMode == BulletCopyTargetMode.Skill
        ? parentSkill!.skillTargetId : parentBattleController.Alive()?.GetEnemyTargetID() ?? 0;

    /// <summary>Parameters for units of one size.</summary>
    public record SpawnPosParameter
    {
        public float minVectorLength = 5, maxVectorLength = 15;
        public bool addTargetRadius = true;
        public float rotationRandomAngle;
        public string[] spawnAssetNames = [];
    }
}
