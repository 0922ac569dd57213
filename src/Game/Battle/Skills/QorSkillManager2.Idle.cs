/*
 * Offers further ways to start a skill, which differ in where the template comes from and in how
 * much of the attack the caller states. Each start method only packs its arguments into a
 * SkillAttack and passes them on: to ExecPoolSkill or ExecSkill, which hand back the started
 * object or null, or to StartAssetSkill, which loads first and returns nothing. The flag beside
 * the skill is true for the unit's main skill and false for one that runs beside it. The rest
 * gives access to the manager's own object and transform.
 */
namespace Vantoria.Game.Battle.Skills;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSkillManager2
{
    /// <summary>
    /// The caller chooses the place; the overloads without pos and rot leave it to the method they
    /// call.
    /// </summary>
    public SceneObject? ExecMainAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk,
        AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecPoolSkill(skillpath, true, pos, rot,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    /// <summary>The skill has the size of the unit's model.</summary>
    public SceneObject? ExecMainAssetPoolSkill_ModelScale(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute,
        int critical, int hitRitu, int targetID,
        Transform? targetNode, Vector3 targetPos) =>
        ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID), targetNode, targetPos, modelScale: true);

    /// <summary>
    /// StartAssetSkill does not look at recovery itself; the value only travels inside the attack
    /// until ExecSkill gets it.
    /// </summary>
    public void ExecMainAssetSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, PartsType damageTarget,
        bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        StartAssetSkill(skillpath, true,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    /// <summary>
    /// States only strength and attribute; the IDs, critical and hitRitu are left to the
    /// constructor of SkillAttack.
    /// </summary>
    public void ExecMainAssetSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        StartAssetSkill(skillpath, true, new(atk, atkAttribute));

    /// <summary>
    /// As this runs with false, it is not meant to take the main skill's place.
    /// </summary>
    public void ExecParallelAssetSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, PartsType damageTarget,
        bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        StartAssetSkill(skillpath, false,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    public void ExecParallelAssetSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        StartAssetSkill(skillpath, false, new(atk, atkAttribute));

    /// <summary>
    /// The arguments go on by position, and several neighbours are plain ints. Swapping critical
    /// and hitRitu would still compile, so keep the order equal to that of the constructor.
    /// </summary>
    public SceneObject? ExecMainSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, PartsType damageTarget,
        bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecSkill(skill, true,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    public SceneObject? ExecParallelSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, PartsType damageTarget,
        bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecSkill(skill, false,
            new(topid, ownerid, atk, atkAttribute, damageTarget, weakDamage, weakRitu, critical, hitRitu, targetID, recovery));

    /// <summary>
    /// Without damageTarget, the weak values and recovery, this picks the shorter constructor of
    /// SkillAttack.
    /// </summary>
    public SceneObject? ExecParallelSkill(int topid, int ownerid, SceneObject? skill, float atk, AttributeType atkAttribute, int critical,
        int hitRitu, int targetID) =>
            ExecSkill(skill, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelSkill(SceneObject? skill, float atk, AttributeType atkAttribute) =>
        ExecSkill(skill, false, new(atk, atkAttribute));

    /// <summary>
    /// Gives the same object as GetObject, just as myTransform and GetTransform give the same
    /// transform.
    /// </summary>
    public SceneObject myObject => Object;

    public Transform myTransform => Transform;

    public Transform GetTransform() => Transform;

    public SceneObject GetObject() => Object;
}
