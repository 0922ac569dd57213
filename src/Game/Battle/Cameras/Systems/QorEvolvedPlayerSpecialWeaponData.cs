namespace Vantoria.Game.Battle.Cameras.Systems;

/// <summary>The special weapon of an evolved unit.</summary>
public partial class QorEvolvedPlayerSpecialWeaponData : QorSpecialWeaponData
{
    /// <summary>Weapon of a model that stands alone; 0 for that of the unit's owner.</summary>
    internal int m_EmptyAvatarWeaponId;
}
