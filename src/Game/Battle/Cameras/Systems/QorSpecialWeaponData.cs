namespace Vantoria.Game.Battle.Cameras.Systems;

/// <summary>What a unit can do with the weapon that is made for it.</summary>
public partial class QorSpecialWeaponData : Component;
