/*
 * Tells two states apart; a field never set reads as NONE.
 */
namespace Vantoria.Game.Core.Enums;

/// <summary>Unused.</summary>
public enum OPEN_STATE
{
    NONE = 0,
    CLEAR = 1,
}
