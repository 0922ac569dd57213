namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Has mastered the weapon that is made for it: with it, giants find their match, and no dark unit takes revenge.</summary>
public abstract partial class MasterPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Its bonus against giants is active.</summary>
    protected virtual bool FacesGiants => IsEquippedSpecialWeapon();

    protected virtual bool FearsNoRevenge => IsEquippedSpecialWeapon();

    public override GiantKillingSystem? GetGiantKillingSystem() => FacesGiants ? base.GetGiantKillingSystem() : null;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        addDamageData.IsDarkRevenge && FearsNoRevenge
            ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
}
