namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Coins and tiaras placed on a wave; the Get values mark a taken coin or tiara.</summary>
public enum StageCoin
{
    None = 0,
    TypeA = 1,
    TypeB = 2,
    GetA = 10,
    GetB = 11,
    Tiara = 20,
    GetTiara = 21,
}
