/*
 * Lets one ShotsInPassing object serve both attack and defence. Strike returns its ShootAll
 * routine, and execDamage asks it about each hit before the normal damage path.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Saffron: Four pinches, each at another nose; and one for an attacker.</summary>
public class QorBC561GirlsPlayerBattleController : ChainedSkills
{
    readonly ShotsInPassing pinches = new();

    /// <summary>
    /// When Answers returns true, base.execDamage is never called, so the hit ends as a refusal
    /// marked BattleController.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        pinches.Answers(addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    protected override IEnumerator Strike(int index) => pinches.ShootAll(index, IsVadiroTapSkill());
}
