using static Vantoria.Game.Screens.Casino.Cards.POKER_RESULT;

namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>Five cards and their deck. A card that was drawn once in a game doesn't come again.</summary>
internal sealed class PokerHand
{
    public const int Size = 5;

    const int Ace = 1, HighAce = 14;

    readonly List<QorCasinoPokerCardData> drawn = [];

    /// <summary>Jokers that were kept from the previous game.</summary>
    readonly List<QorCasinoPokerCardData> kept = [];

    public QorCasinoPokerCardData[] Cards { get; } = new QorCasinoPokerCardData[Size];

    /// <summary>A joker that was drawn in this game and kept brings another one.</summary>
    public bool BringsBonus => Cards.Any(card => card.IsJoker && !kept.Contains(card));

    /// <param name="isBonus">The jokers stay.</param>
    public void Begin(bool isBonus)
    {
        drawn.Clear();
        kept.Clear();
        for (var i = 0; i < Size; i++)
            if (isBonus && Cards[i].IsJoker)
                kept.Add(Cards[i]);
            else
                Cards[i] = default;
        drawn.AddRange(kept);
    }

    public void Draw(int place)
    {
        do
            Cards[place] = QorCasinoPokerCardData.Of(Rand.Aside.Range(0, QorCasinoPokerCardData.DeckSize));
        while (drawn.Contains(Cards[place]));
        drawn.Add(Cards[place]);
    }

    public POKER_RESULT JudgeHand() => JudgeHand(Cards);

    /// <summary>Jokers replace the missing cards.</summary>
    public static POKER_RESULT JudgeHand(IReadOnlyList<QorCasinoPokerCardData> cards)
    {
        QorCasinoPokerCardData[] plain = [.. cards.Where(card => !card.IsJoker)];
        var jokers = cards.Count - plain.Length;
        int[] alike = [.. plain.CountBy(card => card.Number).Select(kind => kind.Value).OrderDescending()];
        var most = alike.FirstOrDefault() + jokers;
        if (most >= Size)
            return PR_FIVE_OF_A_KIND;

        var isFlush = plain.DistinctBy(card => card.CardMark).Count() == 1;
        var isRoyal = IsRun(plain, HighAce) && plain.Any(card => card.Number == Ace);
        var isRun = isRoyal || IsRun(plain, Ace);
        if (isRun && isFlush)
            return isRoyal ? PR_ROYAL_STRAIGHT_FLUSH : PR_STRAIGHT_FLUSH;
        return (most, alike) switch
        {
            (4, _) => PR_FOUR_OF_A_KIND,
            (3, [_, 2]) => PR_FULL_HOUSE,
            _ when isFlush => PR_FLUSH,
            _ when isRun => PR_STRAIGHT,
            (3, _) => PR_THREE_OF_A_KIND,
            (2, [2, 2, ..]) => PR_TWO_PAIR,
            (2, _) => PR_ONE_PAIR,
            _ => PR_NO_PAIR,
        };
    }

    /// <summary>No two alike, and no farther apart than five cards in a row.</summary>
    static bool IsRun(QorCasinoPokerCardData[] cards, int ace)
    {
        int[] numbers = [.. cards.Select(card => card.Number == Ace ? ace : card.Number).Distinct()];
        return numbers.Length == cards.Length && numbers.Max() - numbers.Min() < Size;
    }
}
