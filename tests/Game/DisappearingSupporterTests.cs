
/*
 * Starts a search with a supporter and checks what the player still owns and has in the deck.
 * Whether the supporter can vanish is decided by a flag in a table, and losing the last one must
 * also clear the deck.
 */
namespace Vantoria.Game.Tests;

public class DisappearingSupporterTests
{
    const int Bird = 2500001, Dog = 2500002;

    [Theory]
    [InlineData(Bird, 2, 1, Bird)]
    [InlineData(Bird, 1, 0, 0)]    // the last one leaves the decks too
    [InlineData(Dog, 1, 1, Dog)]    // comes back from the search
    public void A_supporter_sent_searching_may_not_come_back(int supporter, int owned, int left, int inDeck)
    {
        using var run = new RulesRun();
        run.Run.Make<QorSecurityManager>();
        run.Run.Make<QorNetWorkManager>();
        // The server's answer never comes in time, so the checks see only what the call itself
        // changed.
        WebRequest.Answer = _ => new() { Frames = int.MaxValue };
        // The table's id is the supporter's number followed by a two-digit level, so 03 matches
        // the level 3 given below.
        run.Table("supporter_data", "id disappear_flg", $"{Bird}03 1", $"{Dog}03 0");
        run.Own(supporter, owned, level: 3);
        run.User.SetDeckInfo([new() { SupporterID = supporter }, new()]);

        QorDisappearSupporterUtl.ExecFinSearchStart(supporter, run.Run.Make<QorSearchSelectList>());

        Assert.Equal(left, run.User.GetItemNumInfo(supporter));
        Assert.Equal(inDeck, run.User.GetDeckInfo(0).SupporterID);
        Assert.False(QorDisappearSupporterUtl.IsDeckDisapperSupporterCountZero());
    }
}
