namespace Vantoria.Game.Battle.Skills;

// Starts a template that the caller holds. Null when it could not be started.
public partial class QorSkillManager2
{
    public SceneObject? ExecMainSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecSkill(skill, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID) { Part = damageTarget, Weak = weakDamage, WeakRate = weakRitu, Recovery = recovery });

    public SceneObject? ExecMainSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecSkill(skill, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecMainSkill(SceneObject? skill, float atk, AttributeType atkAttribute) => ExecSkill(skill, true, new(atk, atkAttribute));

    public SceneObject? ExecMainSkill(SceneObject? skill) => ExecSkill(skill, true, new());

    public SceneObject? ExecParallelSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecSkill(skill, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID) { Part = damageTarget, Weak = weakDamage, WeakRate = weakRitu, Recovery = recovery });

    public SceneObject? ExecParallelSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecSkill(skill, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelSkill(SceneObject? skill, float atk, AttributeType atkAttribute) => ExecSkill(skill, false, new(atk, atkAttribute));

    public SceneObject? ExecParallelSkill(SceneObject? skill) => ExecSkill(skill, false, new());

    SceneObject? ExecSkill(SceneObject? template, bool main, in SkillAttack attack) => throw new NotImplementedException();
}
