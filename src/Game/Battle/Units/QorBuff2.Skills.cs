/*
 * Declares the calls for the skills of an effect: one picks the skill by BuffSkillType and returns
 * a scene object, the others deal with the idle skill. Stopping and clearing take no skill
 * manager, unlike the rest.
 */
namespace Vantoria.Game.Battle.Units;

// What an effect plays.
public partial class QorBuff2
{
    /// <summary>Null when there is nothing to play.</summary>
    public SceneObject? ExecBuffSkill(QorSkillManager2? sm, BuffSkillType skillType, bool main) => throw new NotImplementedException();

    public void GoIdleSkill(QorSkillManager2? sm) => throw new NotImplementedException();

    public void GoIdleDeadSkill(QorSkillManager2? sm) => throw new NotImplementedException();

    public void StopIdleSkill() => throw new NotImplementedException();

    public void ClearIdleSkill() => throw new NotImplementedException();

    public void ReStartIdleSkill(QorSkillManager2? sm) => throw new NotImplementedException();
}
