/*
 * Checks how a poker hand of five cards is judged, from no pair to five of a kind, with up to five
 * jokers. Each case is a line of short card codes, which the test turns into card data, hands to
 * JudgeHand and compares with the expected rank.
 */
using Vantoria.Game.Screens.Casino.Cards;
using static Vantoria.Game.Screens.Casino.Cards.POKER_RESULT;

namespace Vantoria.Game.Tests.Screens;

/// <summary>
/// The place of the first letter in "cdhs*" is added to PCM_CLUBS, so the marks must follow one
/// another in that order, jokers last. Jokers take whatever serves best: "c4 d8 h6" with two of
/// them becomes 4 to 8, and "h2 h5 h9" with two is a flush, which beats three of a kind.
/// </summary>
public class PokerHandTests
{
    /// <param name="cards">Suits are c, d, h and s; jokers are marked with a star.</param>
    [Theory]
    [InlineData("c1 d5 h9 s11 c13", PR_NO_PAIR)]
    [InlineData("c1 d1 h9 s11 c13", PR_ONE_PAIR)]
    [InlineData("c1 d5 h9 s11 *1", PR_ONE_PAIR)]
    [InlineData("c1 d1 h9 s9 c13", PR_TWO_PAIR)]
    [InlineData("c1 d1 h9 s11 *2", PR_THREE_OF_A_KIND)]
    [InlineData("c2 d5 h9 *1 *2", PR_THREE_OF_A_KIND)]
    [InlineData("c1 d2 h3 s4 c5", PR_STRAIGHT)]
    [InlineData("c10 d11 h12 s13 c1", PR_STRAIGHT)]
    // A run ends at the ace.
    [InlineData("c12 d13 h1 s2 c3", PR_NO_PAIR)]
    [InlineData("c4 d8 h6 *1 *5", PR_STRAIGHT)]
    [InlineData("h1 h5 h9 h11 h13", PR_FLUSH)]
    [InlineData("h2 h5 h9 *1 *2", PR_FLUSH)]
    [InlineData("c1 d1 h9 s9 c9", PR_FULL_HOUSE)]
    [InlineData("c1 d1 h9 s9 *3", PR_FULL_HOUSE)]
    [InlineData("c1 d1 h1 s1 c9", PR_FOUR_OF_A_KIND)]
    [InlineData("c9 d3 *1 *2 *3", PR_FOUR_OF_A_KIND)]
    [InlineData("s5 s6 s7 s8 s9", PR_STRAIGHT_FLUSH)]
    [InlineData("s1 s2 s3 *1 *2", PR_STRAIGHT_FLUSH)]
    [InlineData("d10 d11 d12 d13 d1", PR_ROYAL_STRAIGHT_FLUSH)]
    [InlineData("d1 d12 *1 *2 *4", PR_ROYAL_STRAIGHT_FLUSH)]
    [InlineData("c7 d7 h7 s7 *1", PR_FIVE_OF_A_KIND)]
    [InlineData("c7 *1 *2 *3 *4", PR_FIVE_OF_A_KIND)]
    [InlineData("*1 *2 *3 *4 *5", PR_FIVE_OF_A_KIND)]
    public void A_hand_is_worth_the_best_that_its_jokers_can_make_of_it(string cards, POKER_RESULT worth) =>
        Assert.Equal(worth, PokerHand.JudgeHand([.. cards.Split(' ').Select(card =>
            new QorCasinoPokerCardData(POKER_CARD_MARK.PCM_CLUBS + "cdhs*".IndexOf(card[0]), int.Parse(card[1..])))]));
}
