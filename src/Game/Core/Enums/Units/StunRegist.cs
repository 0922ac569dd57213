/*
 * Numbers the ranks explicitly from 0, so an unset value reads as Zako.
 */
namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Enemy ranks for stun resistance.</summary>
public enum StunRegist
{
    Zako = 0,
    ZakoBoss = 1,
    ZakoRare = 2,
    Boss = 3,
    RareBoss = 4,
    MVPBoss = 5,
    ExBoss = 6,
    TreasureBox = 7,
    RaidBoss = 8,
}
