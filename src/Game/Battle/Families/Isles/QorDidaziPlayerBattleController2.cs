/*
 * Puts a GuardLine before the base handling of damage and buffs, so that Door has the first word
 * on each hit and alone decides which buffs are let in.
 */
namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Gorse: Shuts the door at every blow: units behind him are guarded. His damage is not reflected.</summary>
public partial class QorDidaziPlayerBattleController2 : QorPlayerBattleController2
{
    public GuardLine Door = new();

    /// <summary>
    /// A result from Meet is final and the base never sees the hit; only null lets it through as
    /// ordinary damage.
    /// </summary>
    public override QorDamageData AddDamage(QorAddDamageData addDamageData) => Door.Meet(this, addDamageData) ?? base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        Door.Meet(this, addDamageData) ?? base.AddPercentDamage(addDamageData);

    public override bool CheckAddBuff(BuffType bufftype) => Door.LetsIn(this, bufftype);

    /// <summary>
    /// No damage skill is named while the flag is set.
    /// </summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Door.kamojoDefenseFlag ? null : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition) => goSkill(Door.guardBuffDamageSkillName, false, false);
}
