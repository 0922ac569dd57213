namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Bit flags of an attack.</summary>
[Flags]
public enum AttackFeature
{
    None = 0,
    InstantDeath = 1,
    InvalidCounterAttackSkill = 2,
    InvalidSuperOnmyouji = 4,
    InvalidClashGauge = 8,
}
