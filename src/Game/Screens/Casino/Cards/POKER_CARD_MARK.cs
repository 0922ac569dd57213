/*
 * Numbers the suits; deck places and sprite names build on these values.
 */
namespace Vantoria.Game.Screens.Casino.Cards;

public enum POKER_CARD_MARK
{
    PCM_NONE = 0,
    PCM_CLUBS = 1,
    PCM_DIAMONDS = 2,
    PCM_HEARTS = 3,
    PCM_SPADES = 4,
    PCM_JOKER = 5,
}
