/*
 * Plays the result screen from its first ball to the request that reports the battle. Most tests
 * prepare a ResultRun, drop things, open the screen and then compare gauges, boxes and received
 * requests after some time has passed. Tests about touches use WithKnownThings, whose boxes open
 * without a reveal that would swallow the tap. Two tests call static calculations instead: the
 * story after a stage and the worth of balls.
 */
using Vantoria.Game.Battle.Results;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>The screen after a battle, as it is shipped.</summary>
public sealed class ResultScreenTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Everything_that_was_won_arrives_and_is_reported(bool isHurried)
    {
        // Ten balls of 10 offer 100 to the weapon, which takes 90, and three offer 30 to the
        // accessory. The wooden boxes hold 110 to 116; the jewel starts at 130, so that no item
        // comes twice.
        using var run = new ResultRun();
        run.Drop(DropItemType.ExpWeapon, 10);
        run.Drop(DropItemType.ExpAcce, 3);
        run.Drop(DropItemType.WoodBox, 7);
        run.Drop(DropItemType.JewelBox, 1, first: 130);
        run.Open();
        run.TakeEverything(isHurried);

        // 90 fit into the weapon, the rest went into the pool; all 120 counted for the player, who needs 50 for a level.
        Assert.Equal((90, 10, 30), (run.Page.weaponController!.nowDispCount, run.Record.poolEXP[0], run.Page.acceController!.nowDispCount));
        Assert.Equal((1, 13, 143 + 5), (run.Page.expController!.CharaLevelUpCount, run.Page.expController.nowDispLevel, run.Page.playerPower));
        Assert.Equal(8, run.Scene.resultTreasureListController!.GetItemCount());
        Assert.Contains("battleresult", run.Calls[0].Address);
        // After the report the screen leaves for the stage selection. No template is given for
        // that here, so the error is the proof that it tried to.
        run.Run.Seconds(2);
        Assert.Contains("The screen STAGE_SELECT has no template.", run.Run.Errors);
    }

    [Fact]
    public void Who_drags_the_list_of_treasures_is_not_led_on()
    {
        using var run = WithKnownThings();
        run.OpenAllBoxes();
        // The finger moves 200 units between pressing and releasing, which makes this a drag. A
        // second later nothing may have been sent.
        Input.Press(new(300, 200));
        run.Run.Frames(2);
        Input.MoveTo(new(300, 400));
        run.Run.Frames(2);
        Input.Release();
        run.Run.Seconds(1);
        Assert.Empty(run.Calls);

        // A plain touch at the same stage does lead on, which shows that the drag was what held
        // the screen back and not something still running.
        run.Touch();
        run.Run.Seconds(2);
        Assert.NotEmpty(run.Calls);
    }

    [Fact]
    public void A_touch_while_the_boxes_slide_in_opens_them_all()
    {
        using var run = WithKnownThings();
        run.Page.getAllAction();
        // The touch has to come right after the boxes began to arrive, and it replaces the call of
        // Treasures.getAllAction. OpenAllBoxes cannot be used here, since it waits until they are
        // open.
        run.Run.Until(() => QorBattleResultManager.Instance.isMovedTreasure);
        run.Touch();
        run.Run.Seconds(0.6f);
        Assert.True(run.Treasures.isNextAction);
    }

    [Fact]
    public void The_tap_that_opens_the_last_box_leaves_time_to_look_at_it()
    {
        using var run = WithKnownThings(boxes: 1);
        run.Page.getAllAction();
        // With a single box, the tap that opens it is also the last one needed. It must not count
        // a second time as the tap that leads on, so two seconds later the screen is ready to go
        // on but has sent nothing.
        run.Run.Until(() => run.Treasures.listView!.Active);
        run.Touch();
        run.Run.Seconds(2);
        Assert.Equal((true, 0), (run.Treasures.isNextAction, run.Calls.Count));
    }

    [Fact]
    public void At_the_highest_level_the_gauge_takes_no_longer_than_below()
    {
        using var run = new ResultRun();
        (run.User.CharaInfo!.charaLevel, run.User.CharaInfo.charaExp) = (ResultRun.TopLevel, 31_900);
        // Nine balls are worth 90 and just fit into the weapon, so none goes to the pool. The row
        // of this level needs 0 experience, and the gauge must be full and without figures instead
        // of running. How long it may take is limited only by the wait in TakeEverything.
        run.Drop(DropItemType.ExpWeapon, 9);
        run.Open();
        run.TakeEverything(isHurried: false);
        var gauge = run.Page.expController!;
        Assert.Equal((0, 1, false, ""), (gauge.CharaLevelUpCount, gauge.expSlider!.Value, gauge.expLabel!.Object.Active, gauge.expMaxLabel!.Text));
    }

    /// <summary>Taking all boxes at once is optional.</summary>
    [Fact]
    public void Balls_taken_by_hand_strengthen_the_player_as_well()
    {
        using var run = new ResultRun();
        // Eight balls are worth 80, more than the 50 that are missing for the next level. Pressing
        // one gauge has to bring the level-up too, not just Page.getAllAction.
        run.Drop(DropItemType.ExpWeapon, 8);
        run.Open();
        run.Page.weaponController!.pressAction();
        var levelUp = run.Scene.cuntInController!.levelUpController!;
        run.Run.Until(() => levelUp.enableTap);
        Assert.StartsWith("143 ⇒ 148", levelUp.attackLabel.Text);
    }

    [Theory]
    [InlineData(102, 1, "Tale")]
    [InlineData(102, 3, "none")]
    [InlineData(78701, 6, "P_K_NazonoUchusen_T2")]
    [InlineData(103, 1, "none")]
    public void Some_stages_end_with_a_story(int stage, int rank, string story)
    {
        // StoryAfter is static, but it reads the table that the run fills, and so the run must be
        // alive. Stage 102 has a row there and tells its story after rank 1, not after rank 3.
        // Stage 78701 has none and still gets a story, while 103 gets none.
        using var run = new ResultRun();
        Assert.Equal(story, QorBattleResultScene.StoryAfter(stage, rank));
    }

    /// <summary>Balls show their own experience; bonuses are spread evenly, and the last ball takes the remainder.</summary>
    [Theory]
    [InlineData(new[] { 10, 20, 30 }, 1, 120, new[] { 24, 24, 24 })]
    [InlineData(new[] { 7, 7, 7 }, 1, 150, new[] { 10, 10, 12 })]
    [InlineData(new[] { 10, 20, 30 }, 2, 100, new[] { 40, 40, 40 })]
    public void Balls_share_what_they_are_worth(int[] balls, int rate, int percent, int[] worth) =>
        Assert.Equal(worth, QorResultIconController.Shares([.. balls], rate, percent));

    /// <summary>The screen is never shown empty.</summary>
    [Fact]
    public void A_battle_without_any_drop_is_only_reported()
    {
        using var run = new ResultRun();
        run.Open();
        // No touch is given: with nothing to show, the report has to go out by itself.
        run.Run.Until(() => run.Calls.Count > 0);
        Assert.False(run.Scene.FadeOutResult);
    }

    /// <summary>Seven boxes without anything new, whose reveal would have to be tapped away.</summary>
    static ResultRun WithKnownThings(int boxes = 7)
    {
        // The items 110 to 116 are entered before the screen opens, so that none of them counts as
        // new. More than seven boxes would reach 117, which is unknown. Whoever calls this owns
        // the run and has to dispose of it.
        var run = new ResultRun();
        foreach (var known in Enumerable.Range(ResultRun.FirstItem, 7))
            run.User.SetItemInfo(known, new(known, 1, 1, 0, 0, 0));
        run.Drop(DropItemType.WoodBox, boxes);
        run.Open();
        return run;
    }
}
