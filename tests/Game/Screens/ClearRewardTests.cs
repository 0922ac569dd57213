/*
 * Checks how rewards and achievements from server replies are gathered in State.Untold until the
 * game can announce them. The constructor gives each item, reward and achievement a row with a
 * sort value, and rows with mflg 0 that must not appear. Tests hand replies in as JSON text and
 * then look at two things: the order of the announcements, and which items are shown as new with
 * which of them.
 */
namespace Vantoria.Game.Tests.Screens;

public sealed class ClearRewardTests : IDisposable
{
    const int Member = 5;
    const int Dress = 980001;
    const int Ticket = 9000;

    readonly RulesRun run = new();

    public ClearRewardTests()
    {
        // The category decides how an item is treated: copies of a member are counted, a dress is
        // new once, and a ticket closes the list of a reward's items.
        run.Table("itemdatas", "item_id category", $"{Member} 0", $"{Dress} 98", $"{Ticket} 96");
        run.Table("mst_rewards", "reward_id mflg sort item_id_1 item_id_2 item_id_3",
            $"1 1 9 {Dress} {Ticket} {Member}", $"2 1 1 {Member} 0 0", $"3 1 9 {Dress} 0 0", "4 0 0 0 0 0");
        run.Table("mst_achievements", "id mflg sort next mIconImageID item_id_1 item_id_2",
            $"11 1 2 12 - {Member} 0", $"12 1 1 0 - {Member} 0", $"13 1 3 0 icon {Dress} 0", $"14 0 0 0 - {Dress} 0", $"10004890 1 4 0 - {Dress} 0");
    }

    QorDynamicStatusManager State => run.State;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Rewards_of_a_battle_are_announced_in_order_and_kept()
    {
        State.BattleData.BattleResultHash = Reply("""
            {"crl":[3,1,2,3,4],"crl_item":[
                {"item_id":5,"item_level":1,"item_num":2,"item_exp":0,"master_flg":0,"item_gage":0},
                {"item_id":77,"item_level":1,"item_num":2,"item_exp":0,"master_flg":0,"item_gage":0}]}
            """);
        State.Untold.TakeRewards(State.BattleData.BattleResultHash);

        // Ordered by sort and then by ID: 2 has sort 1, while 1 and 3 share sort 9. The repeated 3
        // is taken once, and 4 is left out for its mflg of 0.
        Assert.Equal([2, 1, 3], State.Untold.Rewards.Select(reward => reward.RewardID));
        // Item 77 has no row in the item table, so the player does not get it.
        Assert.Equal((2, 0), (run.User.GetItemNumInfo(Member), run.User.GetItemNumInfo(77)));
        // The dress is new once, in the reward that came first; a ticket ends the list of items.
        Assert.Equal([2, 3], State.Untold.NewFromRewards.Keys.Order());

        // The map may have had no room for them yet.
        State.BattleData.BattleResultHash = null;
        // A missing reply adds nothing and leaves the three waiting rewards alone.
        State.Untold.TakeRewards(State.BattleData.BattleResultHash);
        Assert.Equal(3, State.Untold.Rewards.Count);
    }

    [Fact]
    public void A_member_is_shown_until_its_copies_are_complete()
    {
        run.Own(Member, count: 11);
        // Both achievements give the same member. 12 has the lower sort and is announced first, so
        // it shows copy 11, and 11 is left with nothing to show except Plus10.
        State.Untold.TakeFeats(Reply("""{"cal":[11,12]}"""));

        // The one that sorts first brings the last copy that counts.
        var shown = Assert.Single(State.Untold.NewFromFeats[12]);
        Assert.Equal((false, 11), (shown.newFlg, shown.getMemberNum));
        Assert.Empty(State.Untold.NewFromFeats[11]);
        Assert.Equal([(12, false), (11, true)], State.Untold.Feats.Select(achievement => (achievement.AcievementID, achievement.Plus10)));
        Assert.True(run.User.GetClearAchievementList(11));
    }

    [Fact]
    public void Some_achievements_are_not_announced()
    {
        var reply = Reply("""{"cal":[13,14,10004890]}""");
        State.Untold.TakeFeats(reply);
        // 14 is dropped for its mflg of 0, and 10004890 is held back until the tutorial is
        // finished.
        Assert.Equal([13], State.Untold.Feats.Select(achievement => achievement.AcievementID));
        Assert.Empty(State.Untold.NewFromFeats);    // it has a picture of its own

        run.User.SetTutorialsList((int)TutorialsType2.FinishTutorial);
        State.Untold.TakeFeats(reply);
        // The same reply is taken a second time, yet 13 is not announced twice.
        Assert.Equal([13, 10004890], State.Untold.Feats.Select(achievement => achievement.AcievementID));
    }

    /// <summary>The answer that told of one was lost with the game.</summary>
    [Fact]
    public void A_missed_achievement_is_announced_later()
    {
        Take("11");
        // The first list the game sees is only a starting point; otherwise a player with many old
        // achievements would be told of them all again.
        Assert.Empty(State.Untold.Feats);
        Take("11,13");
        Take("11,13");
        Assert.Equal([13], State.Untold.Feats.Select(achievement => achievement.AcievementID));

        void Take(string reached)
        {
            var all = Reply($$"""{"cal":[{{reached}}]}""").List("cal")!;
            // The comparison must come before the list is stored as the player's own, because
            // afterwards 13 would no longer stand out as missing.
            State.Untold.TakeMissedFeats(all);
            run.User.SetClearAchievementList(all);
        }
    }

    [Fact]
    public void What_the_game_has_not_told_before_its_end_waits_for_the_next_start()
    {
        State.Untold.TakeRewards(Reply("""{"crl":[2]}"""));
        State.Untold.TakeFeats(Reply("""{"cal":[11]}"""));
        // What waits must outlive the clearing of all state, and the next reply has to join it and
        // not replace it: 11 comes from before, 13 from after.
        State.ClearAllData();

        // Before the map asks for them.
        State.Untold.TakeFeats(Reply("""{"cal":[13]}"""));

        Assert.Equal([11, 13], State.Untold.Feats.Select(feat => feat.AcievementID).Order());
        Assert.Equal([2], State.Untold.Rewards.Select(reward => reward.RewardID));
    }

    static JsonTable Reply(string text) => (JsonTable)QorJsonDecoder.JsonDecode(text)!;
}
