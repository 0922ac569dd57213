namespace Vantoria.Game.Core.Enums;

/// <summary>The constant power of penetrating damage.</summary>
public enum PenetrationPower
{
    Val = 20000,
}
