/*
 * Takes the gift bell through its whole life in one test: nothing to tell, news, waiting behind
 * the button, and over. The steps build on each other, so their order matters.
 */
using Vantoria.Game.Screens.StageSelect;
using Vantoria.Game.Screens.StageSelect.Phases;

namespace Vantoria.Game.Tests.Screens;

public sealed class GiftBellTests : IDisposable
{
    readonly MapRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_gift_is_announced_once_and_waits_behind_the_button_until_it_is_rung()
    {
        run.Rules.Text(800002030, "1");
        Assert.Equal((false, false), (GiftBell.IsNews, GiftBell.IsWaiting));
        run.Rules.State.MaxMissionNum = 15;
        run.Rules.Table("areadata", "id stage_num open_technical open_ultimate", "1 1 0 0", "2 1 0 0");
        run.Rules.Table("stagedatas", "stagedata_id", "101", "201");
        run.Rules.User.CreateStageClearData();
        // Opening 201, the stage of the second area, is the last step before the bell has news.
        run.Rules.User.GetStageClearData(201)!.Open = true;
        Assert.Equal((true, false), (GiftBell.IsNews, GiftBell.IsWaiting));

        GiftBell.Invite();
        Assert.Equal((false, true), (GiftBell.IsNews, GiftBell.IsWaiting));
        run.Map.sMenuController.TapSlotButton();
        Assert.Equal(QorSlotScene2Paramater.SLOT_TYPE.ENJOY, run.Rules.State.SlotType);

        // Entering the slot does not end the waiting here; the achievement being recorded does.
        run.Rules.User.SetClearAchievementList(run.Rules.Rules.GetEnjoySlotAchienvementID());
        Assert.Equal((false, false), (GiftBell.IsNews, GiftBell.IsWaiting));
    }
}
