namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>A card of the table's deck: ace to king are 1 to 13, the jokers 1 to 5.</summary>
internal readonly record struct QorCasinoPokerCardData(POKER_CARD_MARK CardMark, int Number)
{
    /// <summary>Four suits and five jokers.</summary>
    public const int DeckSize = 4 * Kings + Jokers;

    const int Kings = 13, Jokers = 5;

    public bool IsJoker => CardMark == POKER_CARD_MARK.PCM_JOKER;

    /// <param name="place">In the unmixed deck, from 0 on; the jokers lie at the end.</param>
    public static QorCasinoPokerCardData Of(int place) => new(POKER_CARD_MARK.PCM_CLUBS + place / Kings, place % Kings + 1);
}
