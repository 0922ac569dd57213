/*
 * Filters each hit through one shield object and takes revivals from the level-based lives.
 * execDamage asks the shield how much damage to pass on, and getDamageSkillName asks it whether to
 * suppress the reaction. Mode changes switch the out check.
 */
namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Darn: Ignores some hits entirely, and revives when he is defeated.</summary>
public class QorLingYaoPlayerBattleController : QorHagarenBattleController
{
    public ChanceShield Patch = new();
    public LivesByLevel Lives = new();

    public override QorReviveController GetReviveController() => Lives.ReviveController;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Behind his shield he can't be pushed over the edge.
        if (nowMode.IsStriking() != oldmode.IsStriking())
            disableOutCheck = nowMode.IsStriking();
    }

    /// <summary>
    /// A held hit still runs through the base method, as 1 damage with no attribute part, so the
    /// caller gets its result from the same path as for a full hit.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        Patch.Holds(this, alldamage, blockBuffType, allowReflect, addDamageData.TopAssailantBc.Alive())
            ? base.execDamage(1, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    /// <summary>
    /// While the shield shows, the name is empty, not null, and the base lookup is skipped.
    /// </summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Patch.Shows(this) ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
}
