/*
 * Refuses a hit marked as dark revenge before the base damage calculation runs, and passes every
 * other hit to it with its arguments unchanged.
 */
namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Bittern: No dark unit takes revenge on it.</summary>
public partial class QorBC323BattleController : SweetToothBattleController
{
    /// <summary>
    /// Only addDamageData decides the refusal; the amount of damage and blockBuffType play no part.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) => addDamageData.IsDarkRevenge
            ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
}
