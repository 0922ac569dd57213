/*
 * Keeps the results in three separate number blocks, from 1, 501 and 1001; 0 is no result.
 */
namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Results of the gambler units' slot and roulette skills.</summary>
public enum GamblerSlotType
{
    ROYAL_BOX = 1,
    PRINCESS_MIRACLE = 2,
    WEPON_FEVER = 3,
    DRESS_FEVER = 4,
    ACCESORY_FEVER = 5,
    GOODS_FEVER = 6,
    GOLDEN_TIME = 7,
    OH_MY_GOD = 8,
    /// <summary>
    /// Only some names here are 500 above their namesake: GOLDEN_TIME 7 gives 507, but 501 is
    /// G_PLATINUM_BOX while 1 is ROYAL_BOX.
    /// </summary>
    G_PLATINUM_BOX = 501,
    G_PRINCESS_MIRACLE = 502,
    G_NONE_503 = 503,
    G_RED_BOX = 504,
    G_WOOD_BOX = 505,
    G_NONE_506 = 506,
    G_GOLDEN_TIME = 507,
    G_OH_MY_GOD = 508,
    GEKI_C_JACK_POT = 1001,
    GEKI_C_FANTASTIC = 1002,
    GEKI_C_LUCKY = 1003,
    GEKI_C_MISS = 1004,
    EVO_G_JEWEL = 1005,
    EVO_G_RAGBAG = 1006,
}
