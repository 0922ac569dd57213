namespace Vantoria.Game.Battle.Units;

/// <summary>The effect is stronger with the stage's rank or the unit's skill level.</summary>
public class QorLevelBuffAttacher : QorBuffAttacher
{
    public LevelType levelType;

    /// <summary>From level 1 up.</summary>
    public LevelSetting[] levelSettings = [];

    public enum LevelType
    {
        SkillLevel = 0,
        StageRank = 1,
    }

    protected override void Init() => throw new NotImplementedException();

    public class LevelSetting
    {
        public int buffCount;
        public float buffPower;
        public int buffLevel;
    }
}
