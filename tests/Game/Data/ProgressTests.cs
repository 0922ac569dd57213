/*
 * Checks what a player's progress object makes of server replies and of values kept on the device:
 * stage results, marks on help pages, finished tutorials and the lists of followers. Each test
 * gets its own PlayerRun, fills the tables it needs, enters a slot where the slot matters and
 * reads the result back through the player.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class ProgressTests : IDisposable
{
    readonly PlayerRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Stages_keep_what_a_reply_does_not_tell()
    {
        run.Table("stagedatas", """[{"stagedata_id":1203}]""");
        var player = run.Enter(0);
        var stage = player.GetStageClearData(1203)!;
        player.AddStageClearData(1203, 1, 0, 0);
        // An argument of -1 stands for a value the reply does not tell, so Clear stays 1 from the
        // call before while the open rank becomes 2 and the high score 5000.
        player.SetStageClearData(1203, -1, 2, -1, -1, 5000);
        player.SetStagemissionClearData(1203, [[1, 1, 1], [0, 1, 0]]);
        // Stage 9999 is not in the table; the call must neither throw nor touch stage 1203.
        player.SetNeedCoin(9999, 5);

        Assert.Equal((1, 2, 100, 5000, true), (stage.Clear, stage.OpenRank, stage.RatioCoin, stage.HighScore, stage.Open));
        // 4 * 100 / 15 is 26.67 and is cut to 26.
        Assert.Equal((15, 26), (stage.Mission.Count, stage.ClearPercent));      // 4 of the 15 missions of its 5 ranks
    }

    [Fact]
    public void A_help_page_is_marked_until_its_newest_mark_is_read()
    {
        run.Table("helpdata", """[{"id":7, "exclamation_num":0}, {"id":12, "exclamation_num":3}]""");
        var player = run.Enter(0);
        // The last read mark, 2, is behind the table's 3, so page 12 is marked. Page 7 has the
        // number 0 and nothing to read.
        Preferences.SetInt("excl12_0", 2);
        Assert.Equal((true, false, true), (player.CheckExclamationMark(12), player.CheckExclamationMark(7), player.CheckExclamationMarkALL()));
        player.SetExclamationMarkID(12);
        Assert.Equal((false, false), (player.CheckExclamationMark(12), player.CheckExclamationMarkALL()));

        // Another player has not read it.
        Assert.True(run.Enter(1).CheckExclamationMark(12));
    }

    /// <summary>
    /// The text is a hexadecimal bit mask: 1F sets bits 0 to 4, so tutorial 4 is finished and 5 is
    /// not. Bit 63 needs all 64 bits. Null clears tutorial 2, which was set locally before, whereas
    /// an unreadable text leaves it set.
    /// </summary>
    [Theory]
    [InlineData("1F", 4, true)]
    [InlineData("1F", 5, false)]
    [InlineData("8000000000000000", 63, true)]
    [InlineData("0", 14, true)]         // tickets need no tutorial any more
    [InlineData(null, 2, false)]
    [InlineData("no number", 2, true)]
    public void The_server_tells_which_tutorials_are_finished(string? sent, int tutorial, bool finished)
    {
        run.Player.SetTutorialsList(2);
        run.Player.SetTutorialsListAll(sent);
        Assert.Equal(finished, run.Player.GetTutorialsList(tutorial));
    }

    [Fact]
    public void Shuffled_followers_stay_themselves()
    {
        List<string> People(string kind) => [.. Enumerable.Range(0, 50).Select(person => kind + person)];
        var player = run.Enter(0);
        player.SetOtherTwitterData(People("id"), People("name"), People("screen"));

        // Fifty entries make it practically impossible that a shuffle returns the old order by
        // chance. The three lists must be shuffled alike, or an id would show another person's
        // name.
        Assert.NotEqual(People("id"), player.GetOtherTwitterID());
        Assert.Equal(player.GetOtherTwitterID().Select(id => id.Replace("id", "screen")), player.GetOtherTwitterScreenName());
        Assert.Equal(player.GetOtherTwitterID().Select(id => id.Replace("id", "name")), player.GetOtherTwitterName());
    }
}
