/*
 * Turns a bundle path and attack values into a running skill object. The public methods pack their
 * values into a SkillAttack, choose between main and parallel, and end in the ExecPoolSkill that
 * takes a position. That one looks up the template, lets Turn settle the rotation, takes an object
 * from the pool and equips it. A main skill must first get past GiveWayTo and is handed to
 * SetMainSkill last; a parallel one skips both. Turn also acts on the owner, so a start can change
 * the unit as well as the skill.
 */
namespace Vantoria.Game.Battle.Skills;

// Start a skill whose bundle is already loaded, without waiting. Null when it could not be started.
public partial class QorSkillManager2
{
    public SceneObject? ExecMainAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk,
        AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
            ExecPoolSkill(skillpath, true, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecMainAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    /// <summary>
    /// The node wins: targetPos reaches the skill only when targetNode is null.
    /// </summary>
    public SceneObject? ExecMainAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID,
        Transform? targetNode, Vector3 targetPos) =>
        ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID), targetNode, targetPos);

    /// <summary>
    /// Without a place of its own the skill begins at the position and rotation of this object.
    /// </summary>
    public SceneObject? ExecMainAssetPoolSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        ExecPoolSkill(skillpath, true, new(atk, atkAttribute));

    public SceneObject? ExecMainAssetPoolSkill(string? skillpath) => ExecPoolSkill(skillpath, true, new());

    /// <summary>
    /// Passes on the struck part, the weak point values and the recovery flag; with recovery true,
    /// ExecPoolSkill calls SetRecovery on the new skill.
    /// </summary>
    public SceneObject? ExecParallelAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk,
        AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecPoolSkill(skillpath, false, pos, rot,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    public SceneObject? ExecParallelAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk,
        AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
            ExecPoolSkill(skillpath, false, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            ExecPoolSkill(skillpath, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        ExecPoolSkill(skillpath, false, new(atk, atkAttribute));

    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath) => ExecPoolSkill(skillpath, false, new());

    /// <summary>Uses the attack power of the manager's unit; also returns the skill's duration and links the unit.</summary>
    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath, out float skillEndTime, out float skillIntervalTime)
    {
        // Set first, so that a start that fails reports 0 seconds for both.
        skillEndTime = skillIntervalTime = 0;
        // The owner id is the unit's own. Where it equals uniqueID and the attack carries no
        // moment, Equip ties the skill to the unit through BelongTo. The closing 0 is the target
        // id.
        if (GetBattleController() is not { } unit || ExecPoolSkill(skillpath, false, new(unit.GetTopOwnerID(), unit.GetID(), unit.GetAtkPower(),
            unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0)) is not { } o)
        {
            return null;
        }
        // Can't be null here, because ExecPoolSkill refuses a template without a QorSkill2.
        var skill = o.Get<QorSkill2>()!;
        (skillEndTime, skillIntervalTime) = (Math.Max(skill.endTime, 0), Math.Max(skill.intervalTime, 0));
        return o;
    }

    /// <summary>Starts an effect on a screen; it has no targets.</summary>
    public SceneObject? ExecGUISkill(string? skillpath, Vector3 pos, Quaternion rot) =>
        ExecPoolSkill(skillpath, false, pos, rot, new(0, 0, 0, AttributeType.None, 0, 0, 0));

    /// <summary>Starts an effect at a node; it follows the node when it traces.</summary>
    public SceneObject? ExecGUISkill(string? skillpath, Transform? linkNode, bool trace)
    {
        // The node's place and rotation are read once, for the start; later movement reaches the
        // effect only through the tracer below.
        if (linkNode == null || ExecGUISkill(skillpath, linkNode.Position, linkNode.Rotation) is not { } o)
            return null;
        // An effect without a tracer is still returned and stays where it began.
        o.Get<QorObjectTracer2>()?.SetTraceTarget(linkNode, null, trace, false, 0, false);
        return o;
    }

    SceneObject? ExecPoolSkill(string? path, bool main, in SkillAttack attack, Transform? targetNode = null, Vector3 targetPosition = default,
        bool modelScale = false) =>
        ExecPoolSkill(path, main, Transform.Position, Transform.Rotation, attack, targetNode, targetPosition, modelScale);

    /// <summary>
    /// Each start by path passes through here. The template is examined before anything is created,
    /// since its settings decide the rotation and whether a main skill may begin.
    /// </summary>
    SceneObject? ExecPoolSkill(string? path, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack, Transform? targetNode = null,
        Vector3 targetPosition = default, bool modelScale = false)
    {
        // These exits lie before the try, so a path that yielded no asset is not released either.
        if (onceFlag || string.IsNullOrEmpty(path) || QorPatchManager.Instance is not { } patches
            || patches.GetAssetBundleObject(null, path) is not { } asset)
        {
            return null;
        }
        // From here on the asset is held under the path, and the finally gives it back on every
        // way out: refusal, failed creation, exception or success.
        try
        {
            if (asset is not SceneObject template || template.Get<QorSkill2>() is not { } pattern)
                return null;
            // Has to come before CreatePooled, which receives the changed rotation.
            Turn(pattern, ref rotation);
            // Asked before creation, so a refused main skill takes no object from the pool.
            // Parallel skills don't ask.
            if (main && !GiveWayTo(pattern))
                return null;
            if (QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, template, position, rotation) is not { } o)
                return null;

            // The skill itself keeps its template from now on.
            patches.GetAssetBundleObject(o, path);
            var skill = o.Get<QorSkill2>()!;
            // Both scales are uniform: a skillScaleSize of 1.5 gives (1.5, 1.5, 1.5), while the
            // model's scale takes the Z of this object for all three axes.
            o.Transform.LocalScale = modelScale ? GetModelScaleVector() : GetSkillScaleVector();
            Equip(skill, attack);
            // Without a node the position is set even if the caller named none; it is then the
            // default (0, 0, 0).
            if (targetNode != null)
                skill.SetSkillTargetNode(targetNode);
            else
                skill.SetSkillTargetPosition(targetPosition);
            if (attack.Recovery)
                skill.SetRecovery();
            // Comes last, so that the skill has its owner, power and target before it becomes the
            // main one.
            if (main)
                SetMainSkill(skill);
            return o;
        }
        finally
        {
            patches.releaseAssetBundleObject(path);
        }
    }

    // Skills of the side view begin along the stage, and their owner with them.
    void Turn(QorSkill2 pattern, ref Quaternion rotation)
    {
        // May be null, for something that shows skills without being a unit; then just the skill
        // is turned.
        var unit = GetBattleController();
        if (pattern.horizonCharacterStart)
        {
            // This flag goes before skillDirectionMode, which is not looked at when it is set.
            rotation = Facing(Transform);
            unit.Alive()?.FixedLeftRightDirection();
            return;
        }
        // A mode without a case here keeps the rotation that the caller gave.
        switch (pattern.skillDirectionMode)
        {
            case QorSkill2.SkillDirectionMode.HorizonLR:
                // Follows the whole unit that this one is a part of, or this object without one,
                // and turns nobody.
                rotation = Facing(GetTopBattleController()?.Transform ?? Transform);
                break;
            case QorSkill2.SkillDirectionMode.SkillLR_OwnerLR:
                rotation = Facing(Transform);
                unit.Alive()?.FixedLeftRightTransform();
                break;
            case QorSkill2.SkillDirectionMode.SkillL_OwnerL:
                rotation = left;
                unit.Alive()?.FixedLeftTransform();
                break;
            case QorSkill2.SkillDirectionMode.SkillR_OwnerR:
                rotation = Quaternion.Identity;
                unit.Alive()?.FixedRightTransform();
                break;
        }
    }

    /// <summary>
    /// Half a turn about the Y axis: y = sin 90° = 1 and w = cos 90° = 0, so forward +Z becomes -Z.
    /// </summary>
    static readonly Quaternion left = new(0, 1, 0, 0);

    /// <summary>
    /// Only the sign of Z counts: a forward of (0.9, 0, -0.1) gives left, and a Z of exactly 0
    /// gives the identity.
    /// </summary>
    static Quaternion Facing(Transform node) => node.Forward.Z >= 0 ? Quaternion.Identity : left;
}
