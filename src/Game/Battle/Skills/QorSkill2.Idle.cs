/*
 * Hands out the skill's attack values, ids, interval and scene objects unchanged; only
 * SetMessageObject writes, and it chooses who hears of hits through NotifyHit.
 */
namespace Vantoria.Game.Battle.Skills;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSkill2
{
    public float GetSkillAtkPower() => atkPower;

    public AttributeType GetSkillAtkAttribute() => atkAttributeType;

    public PartsType GetSkillDamageTarget() => atkTarget;

    public bool GetSkillDamageWeak() => atkWeak;

    public float GetSkillDamageWeakRitu() => atkWeakRitu;

    public int GetSkillCriticalPower() => atkCriticalPower;

    public int GetSkillHitRitu() => atkHitRitu;

    /// <summary>
    /// RePooled clears this, so a reused skill needs it set again; with null, NotifyHit does
    /// nothing.
    /// </summary>
    public void SetMessageObject(SceneObject? obj) => sendMessageObject = obj;

    public SceneObject myObject => Object;

    public Transform myTransform => Transform;

    public int GetID() => uniqueID;

    public int GetTopOwnerID() => topOwnerID;

    public float GetIntervalTime() => intervalTime;
}
