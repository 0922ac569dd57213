/*
 * Keeps the unit's skill level and starts its skills by occasion, such as a tap, a hit, a step or
 * a stage win. The tap skill is picked by index, which the overload without an argument works out
 * from the stored level.
 */
namespace Vantoria.Game.Battle.Units;

// Which skill the unit starts when.
public partial class QorPlayerBattleController2
{
    public virtual void SetSkillLevel(int level) => skillLevel = level;

    public int GetSkillLevel() => skillLevel;

    public virtual void GoTapSkill(int index) => throw new NotImplementedException();

    public virtual string GetTapSKillName(int index) => throw new NotImplementedException();

    /// <summary>
    /// Levels count from 1 and indexes from 0, so level 3 starts index 2. Set a level of at least 1
    /// first, since 0 would pass -1.
    /// </summary>
    public virtual void GoTapSkill() => GoTapSkill(skillLevel - 1);

    public virtual void GoHitSkill() => throw new NotImplementedException();

    public virtual void GoForwardStepSkill() => throw new NotImplementedException();

    public virtual void GoBackStepSkill() => throw new NotImplementedException();

    public virtual void GoRunningSkill() => throw new NotImplementedException();

    public virtual void GoShotSkill() => throw new NotImplementedException();

    public virtual void GoIdleSkill() => throw new NotImplementedException();

    /// <summary>Toward a target that is too far for the next skill, or away from one too near.</summary>
    public virtual void GoStepSkill() => throw new NotImplementedException();

    public virtual void GoStageWinSkill() => throw new NotImplementedException();

    public void GoTransformSkill() => throw new NotImplementedException();
}
