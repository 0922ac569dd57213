/*
 * Lets Paint decide which hits are held, and weakens those before the base class deals with them.
 */
namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Wall is of cardboard; now and then it really holds.</summary>
public class QorBC322BattleController : CastMember
{
    public ChanceShield Paint = new();

    /// <summary>
    /// A held hit isn't dropped: the base class still runs, but with 1 damage and 0 attribute
    /// damage, so 500 becomes 1.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        Paint.Holds(this, alldamage, blockBuffType, allowReflect, addDamageData.TopAssailantBc.Alive())
            ? base.execDamage(1, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    /// <summary>
    /// While Paint shows, the empty name takes the place of the base class's damage skill.
    /// </summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Paint.Shows(this) ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
}
