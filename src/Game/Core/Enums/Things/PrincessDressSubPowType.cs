namespace Vantoria.Game.Core.Enums.Things;

/// <summary>
/// Secondary power of a princess dress: more experience balls of one pool, or EX_BOSS_UP; the battle result shows the experience
/// bonus per pool.
/// </summary>
public enum PrincessDressSubPowType
{
    NONE = 0,
    WEAPON_EXP_BALL_UP = 1,
    ACCSE_EXP_BALL_UP = 2,
    DRESS_EXP_BALL_UP = 3,
    GOODS_EXP_BALL_UP = 4,
    EX_BOSS_UP = 11,
}
