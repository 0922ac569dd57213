namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Named constants of the special upgrade stones. Nothing uses it yet.</summary>
public enum SpecialUpgradeStone
{
    zero = 100,
    one = 199,
}
