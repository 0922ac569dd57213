/*
 * Starts skills from a template object instead of a path, and holds Equip, which the path starts
 * use as well. The public methods build a SkillAttack and pass through ExecSkill, which
 * instantiates at this object's place, scales, equips and, for a main skill, registers. Unlike a
 * start by path, it neither applies the template's direction mode nor sets a target node or
 * position.
 */
namespace Vantoria.Game.Battle.Skills;

// Starts a template that the caller holds. Null when it could not be started.
public partial class QorSkillManager2
{
    public SceneObject? ExecMainSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            ExecSkill(skill, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecMainSkill(SceneObject? skill, float atk, AttributeType atkAttribute) => ExecSkill(skill, true, new(atk, atkAttribute));

    public SceneObject? ExecMainSkill(SceneObject? skill) => ExecSkill(skill, true, new());

    public SceneObject? ExecParallelSkill(SceneObject? skill) => ExecSkill(skill, false, new());

    SceneObject? ExecSkill(SceneObject? template, bool main, in SkillAttack attack) =>
        ExecSkill(template, main, Transform.Position, Transform.Rotation, attack);

    SceneObject? ExecSkill(SceneObject? template, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        if (template == null || onceFlag)
            return null;
        // Only a main skill needs a QorSkill2 on its template, and only it asks the running one to
        // give way.
        if (main && (template.Get<QorSkill2>() is not { } pattern || !GiveWayTo(pattern)))
            return null;

        var o = Instantiate(template, position, rotation);
        if (o == null)
        {
            Log.Warn("execSkill(). can not create.->" + template.Name);
            return null;
        }
        o.Transform.LocalScale = GetSkillScaleVector();
        // Reached by parallel templates without a QorSkill2: the object is returned placed and
        // scaled, but with no owner or power.
        if (o.Get<QorSkill2>() is not { } skill)
            return o;
        Equip(skill, attack);
        if (attack.Recovery)
            skill.SetRecovery();
        if (main)
            SetMainSkill(skill);
        return o;
    }

    /// <summary>
    /// Gives a new skill its owners, manager and attack values; both kinds of start call it before
    /// SetMainSkill.
    /// </summary>
    void Equip(QorSkill2 skill, in SkillAttack attack)
    {
        // A top id of 0 means none was given, and the manager's own is used. The owner id has no
        // such fallback and is passed on even when 0.
        skill.SetTopOwnerID(attack.TopId != 0 ? attack.TopId : topOwnerID);
        skill.SetOwnerID(attack.OwnerId);
        skill.SetSkillManager(this);
        skill.SetSkillAtkPower(attack.Power, attack.Attribute, attack.Part, attack.Weak, attack.WeakRate, attack.Critical, attack.HitRate);
        skill.hitTargetID = attack.TargetId;
        // With a uniqueID of 7, an attack of owner 7 without a moment takes that of the living
        // unit; one of owner 9, or one that brings its moment, keeps what it has, even null.
        if (attack.OwnerId == uniqueID && attack.Moment == null && GetBattleController() is { } unit)
            skill.BelongTo(unit.Moment, attack.Power, unit.sentIn != null);
        else
            skill.moment = attack.Moment;
    }
}
