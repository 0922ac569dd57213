/*
 * Picks the count, power and level of the effect from a list by level, overwriting the inherited
 * settings during Init, before the base class's frame step passes them to the unit.
 */
namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>The effect is stronger with the stage's rank or the unit's skill level.</summary>
public class QorLevelBuffAttacher : QorBuffAttacher
{
    public LevelType levelType;

    /// <summary>Settings by level, from level 1 up.</summary>
    public LevelSetting[] levelSettings = [];

    public enum LevelType
    {
        SkillLevel = 0,
        StageRank = 1,
    }

    protected override void Init()
    {
        // Has to come first, because TargetBC is null until the base class has looked up the unit.
        base.Init();
        var level = (levelType, TargetBC) switch
        {
            (_, null) => 1,
            (LevelType.StageRank, _) => QorBattleManager.Instance.Alive()?.nowStageLv ?? 1,
            (LevelType.SkillLevel, QorRankUpEnemyBattleController enemy) => enemy.skillLevel,
            _ => 1,
        };
        // Level 1 reads entry 0. A level outside the list leaves the inherited settings as
        // configured.
        if (level >= 1 && level <= levelSettings.Length)
        {
            var setting = levelSettings[level - 1];
            (buffCount, buffPower, buffLevel) = (setting.buffCount, setting.buffPower, setting.buffLevel);
        }
    }

    public class LevelSetting
    {
        public int buffCount;
        public float buffPower;
        public int buffLevel;
    }
}
