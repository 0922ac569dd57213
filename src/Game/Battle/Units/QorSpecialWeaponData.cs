namespace Vantoria.Game.Battle.Units;

/// <summary>What a unit can do with the weapon that is made for it.</summary>
public partial class QorSpecialWeaponData : Component
{
    public virtual bool IsEquippedSpecialWeapon(QorPlayerBattleController2? unit) => unit != null && IsMadeFor(unit, unit.GetEquipWeaponItemId());

    protected static bool IsMadeFor(QorPlayerBattleController2 unit, int weapon) =>
        QorBattleManager.Instance.Alive()?.GetSpecialSkillData(unit.charaJob) is { } special && special.ItemWeaponId == weapon;
}
