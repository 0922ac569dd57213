/*
 * Numbers missions from 1000, so a field left at 0 names none of them.
 */
namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Kinds of stage missions.</summary>
public enum Mission
{
    StageClear = 1000,
    ShotCount = 1001,
    GetCoin = 1002,
    NoDead = 1003,
    ClearTime = 1004,
    LowDamageClear = 1005,
}
