namespace Vantoria.Game.Core.Enums.Units;

/// <summary>State change shown on a unit's HP gauge; each All value is 100 plus its single counterpart.</summary>
public enum ChangeStateType
{
    None = 0,
    AttackUp = 1,
    DefUp = 2,
    ToStrong = 3,
    ToWeak = 4,
    AttackUpAll = 101,
    DefUpAll = 102,
    ToStrongAll = 103,
    ToWeakAll = 104,
}
