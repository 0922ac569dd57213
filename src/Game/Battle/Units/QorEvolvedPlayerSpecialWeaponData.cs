namespace Vantoria.Game.Battle.Units;

/// <summary>The special weapon of an evolved unit.</summary>
public partial class QorEvolvedPlayerSpecialWeaponData : QorSpecialWeaponData
{
    /// <summary>Weapon of a model that stands alone; 0 for that of the unit's owner.</summary>
    internal int m_EmptyAvatarWeaponId;

    public override bool IsEquippedSpecialWeapon(QorPlayerBattleController2? unit) => unit != null && IsMadeFor(unit, WeaponOf(unit));

    /// <summary>0 for a unit whose job has no such weapon.</summary>
    public int GetEquippedSpecialWeaponId(QorPlayerBattleController2? unit) =>
        unit != null && QorBattleManager.Instance.Alive()?.GetSpecialSkillData(unit.charaJob) is not null ? WeaponOf(unit) : 0;

    int WeaponOf(QorPlayerBattleController2 unit) => m_EmptyAvatarWeaponId > 0 ? m_EmptyAvatarWeaponId : unit.GetEquipWeaponItemId();
}
