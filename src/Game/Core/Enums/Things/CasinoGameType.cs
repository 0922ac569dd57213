namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Casino game, numbered like stage ids; Other is the only negative value of all shared enumerations.</summary>
public enum CasinoGameType
{
    Other = -1,
    WorldMap = 99999,
    Slot = 14000,
    Poker = 14001,
    Exchange = 14099,
}
