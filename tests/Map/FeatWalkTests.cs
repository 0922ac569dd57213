/*
 * Follows feats through the three places where a player meets them: the wall in their own room,
 * the list over the map, and the window that tells of those just done. Each test gets a fresh rich
 * game from the field and enters the map itself. Touches, direct calls and back events are mixed,
 * with a second of play between many of them so that a window can settle. The second test is one
 * long walk in which each part needs the map as the part before left it.
 */
namespace Vantoria.Map.Tests;

/// <summary>Feats on the wall, over the map, and as they are paid out.</summary>
public sealed class FeatWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Behind_each_flag_hang_feats_which_tell_what_they_are_worth()
    {
        game.EnterRichMap();
        var wall = game.OpenRoom<QorAchievementListBase>("AchiveMentItem");
        foreach (var flag in wall.TopMenu)
        {
            // Also closes the round before: the list was told to go back as its last step and
            // needs time before another flag is tapped.
            game.Run.Seconds(1);
            wall.TapTopMenuListContents(flag.Object);
            game.Run.Seconds(1);
            Assert.Equal(flag.AchievementType, wall.SelectType);
            // Touches a feat by its handler's name, so a flag without any feat would fail here.
            game.Touch("OnClickListContents");
            Assert.True(wall.achievementWindow.detailWindow.isEnable);
            // First the window, then the list.
            game.Run.Seconds(1);
            wall.inputBackButtonEvent();
            game.Run.Seconds(1);
            wall.inputBackButtonEvent();
        }
        game.Run.Seconds(1);
        // The third level of going back: the detail and the list are closed by now, and this one
        // leaves the room.
        wall.inputBackButtonEvent();
        game.Until(() => Objects.First<QorAchievementListBase>() == null);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Over_the_map_one_sees_where_tickets_can_still_be_earned_and_all_that_was_just_done()
    {
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        game.Touch("GotoTicketGuidePopUp");
        game.Run.Seconds(1);
        map.AchievementWithStageList!.TapDialogTab(map.AchievementWithStageList.dialogTabArray.Tabs[1]);
        game.Run.Seconds(1);
        // The last ranks are left to play for, and the list leads there.
        var goal = map.AchievementWithStageList.Feats.Rows.Shown.Values.Cast<QorAchievementListContents>().First(row => !row.myData.isCleared).myData;
        // Calls what the list does when a feat is followed, so the row need not be touched.
        map.AchievementWithStageList.Feats.Leave!(goal);
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Assert.Equal(goal.stageID, map.SelectStageID);
        game.Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        // First the list, as it was left, then the map.
        game.Until(() => map.StagePhase == STAGE_PHASE.TICKET_GUIDE_POPUP);
        game.Run.Seconds(1);
        // The feat that was followed must still be listed, which shows that the list came back on
        // the same tab.
        Assert.Contains(map.AchievementWithStageList.Feats.Listed, one => one.stageID == goal.stageID);
        map.sMenuController.inputBackButtonEvent();
        game.Until(Eyes.IsOnMap);

        // Visiting stages pay tickets, too, and one for coins is opened on the way.
        const int coinStage = 10018;
        game.Touch("GotoTicketGuidePopUp");
        game.Run.Seconds(1);
        map.AchievementWithStageList.TapDialogTab(map.AchievementWithStageList.dialogTabArray.Tabs[1]);
        game.Run.Seconds(1);
        // Longer than the time that the coins will bring.
        var told = map.WorldMapInitStartTime;
        // Makes the map's start lie 61 minutes further back. The old value is kept and put back
        // once the stage is open.
        map.WorldMapInitStartTime -= TimeSpan.FromMinutes(61);
        // Single also demands that exactly one listed feat belongs to this stage.
        map.AchievementWithStageList.Feats.Leave!(map.AchievementWithStageList.Feats.Listed.Single(one => one.stageID == coinStage));
        game.Until(() => map.StagePhase == STAGE_PHASE.PURCHASE_STAGE_POPUP);
        game.Touch("TapOKButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Assert.Equal(coinStage, map.SelectStageID);
        map.WorldMapInitStartTime = told;
        game.Run.Seconds(1);
        // The first step back closes the ranks and returns to the list, the second leaves the list
        // for the map.
        map.sMenuController.inputBackButtonEvent();
        game.Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.ReadNews();

        // Three feats are entered as not yet told instead of being earned, so the number of rows
        // below is known.
        foreach (var feat in (int[])[1001, 51051, 6001])
            QorDynamicStatusManager.Instance.Untold.AddFeat(feat);
        // The feats are handed over first and the check that shows waiting windows comes after, or
        // it would have nothing to show.
        map.sDecision.SetClearAchievement();
        map.sController.CheckEffectCount();
        game.Run.Seconds(1);
        // All three must stand in one window, so a single touch is enough to close it.
        Assert.Equal(3, map.AchievementClearPopUp!.SkipList.Shown.Count);
        game.Touch("TapCloseButton");
        game.Until(Eyes.IsOnMap);
        // With the window closed, no task may be left that would open another one later.
        Assert.Empty(map.GetTask()!);
        Assert.Empty(game.Run.Errors);
    }
}
