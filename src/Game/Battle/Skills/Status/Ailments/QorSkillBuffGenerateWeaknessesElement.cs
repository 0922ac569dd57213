/*
 * Puts the ForceWeakness effect on the unit that carries the skill, with weakRate and the skills
 * to start at each occasion. RunElement leaves the decision to CanTake, which derived classes
 * narrow by chance or by shield.
 */
namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Gives a weak point to a unit that has none.</summary>
public class QorSkillBuffGenerateWeaknessesElement : QorSkillBaseElement2
{
    /// <summary>Skills that the effect starts on the unit.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "",
        buffTurnEndSkillName = "";

    public float weakRate;

    /// <summary>Kinds of enemies that never get one.</summary>
    public List<int> ignoreWeakPointPopEnemyIds = [8040, 8041, 8042, 8043, 8540, 8541, 108040, 108041, 108042, 108043, 167040, 167042, 622040,
        622041, 622043, 622044];

    /// <summary>
    /// All six names are added, empty ones too.
    /// </summary>
    public override void GetAssetBundles(List<string> list) => list.AddRange(
        [buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName]);

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit || !CanTake(unit))
            return;
        // Without an owner the effect is booked under the number 0.
        unit.SetSkillBuff(BuffType.ForceWeakness, QorBuff2.RestTurnTypes.Default, 1, weakRate, 0, buffIdleSkillName, buffInvalidSkillName,
            buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName, GetTopOwnerBattleController()?.GetID() ?? 0,
            AttributeType.None, NewAttributeType.None);
    }

    /// <summary>
    /// Exemption, the ignored kinds, the unit's state and its shield are asked of the target, but
    /// IsVoid of the skill's owner. The ignored kinds concern enemies only; another unit is never
    /// compared with the list.
    /// </summary>
    protected virtual bool CanTake(QorBattleController2 unit) => !QorSkillBuffElement2.IsExempt(unit)
        && !(unit is QorEnemyBattleController2 enemy && ignoreWeakPointPopEnemyIds.Contains(enemy.popEnemyID))
        && unit.IsRunning() && !HasAliveWeakPoint(unit) && unit.CheckAddBuff(BuffType.ForceWeakness) && HasRightShield(unit)
        && !QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController());

    /// <summary>A shield around the unit covers all of it.</summary>
    protected virtual bool HasRightShield(QorBattleController2 unit) => unit.GetBuff(BuffType.BehemothShield) == null;

    /// <summary>
    /// Goes by the length of the array alone: one entry is enough to refuse the effect. A unit
    /// without avatar or body counts as having no weak point.
    /// </summary>
    static bool HasAliveWeakPoint(QorBattleController2 unit) => unit.myAvatar.Alive()?.GetAvatarBody()?.myWeakPoints is { Length: > 0 };
}
