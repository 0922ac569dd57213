namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Special wave presentation of a stage.</summary>
public enum BattleWaveType
{
    Normal = 0,
    Lupin = 1,
    LadyleeTangleroad = 2,
    HatsuneMiku = 3,
    NoBgAlphaFade = 4,
    TenMillion = 5,
}
