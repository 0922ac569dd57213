namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The constant power of penetrating damage.</summary>
public enum PenetrationPower
{
    Val = 20000,
}
