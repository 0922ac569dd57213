namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>A companion from the Frost Fair, who skates above the ground. Reflected damage is reduced.</summary>
public partial class QorFatePlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>An item; 0 for none.</summary>
    public int mySpecialWeapon;

    /// <summary>The companion always fights as if the special weapon were in hand.</summary>
    public bool equipSpecialWeapon;

    public bool cutReflectDamage;

    /// <summary>Percent.</summary>
    public float cutRate;

    public override bool IsEquippingSpecialWeapon() => HoldsOwnWeapon(mySpecialWeapon, equipSpecialWeapon);

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        base.execDamage(cutReflectDamage && addDamageData.ReflectDamage ? alldamage * (1 - cutRate / 100) : alldamage,
            attributeDamage, damageBuffBreak,
            blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
}
