/*
 * Ranks the hands a judged set of cards can make; each value indexes the payout table and offsets
 * the result texts.
 */
namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>Hands in ascending order of their payout.</summary>
public enum POKER_RESULT
{
    PR_NO_PAIR = 0,
    PR_ONE_PAIR = 1,
    PR_TWO_PAIR = 2,
    PR_THREE_OF_A_KIND = 3,
    PR_STRAIGHT = 4,
    PR_FLUSH = 5,
    PR_FULL_HOUSE = 6,
    PR_FOUR_OF_A_KIND = 7,
    PR_STRAIGHT_FLUSH = 8,
    PR_ROYAL_STRAIGHT_FLUSH = 9,
    PR_FIVE_OF_A_KIND = 10,
}
