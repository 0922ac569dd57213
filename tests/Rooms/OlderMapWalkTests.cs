/*
 * Checks that the older map survives what is opened from it: rooms laid over it, stage
 * information, and battles that replace it. Each test makes its own game with the older screens
 * switched on and keeps the map it started with. After a room the same map must be back in the
 * phase it had, while after a battle a new map object is expected, which is why some waits compare
 * with the old one. The last test lets an OddPlayer make random moves from a fixed seed and tell
 * the story if something breaks.
 */
using Vantoria.Game.Screens.Achievements.Quests;

namespace Vantoria.Rooms.Tests;

public class OlderMapWalkTests
{
    [Fact]
    public void The_older_map_leads_into_a_battle_and_into_rooms_and_is_there_again_after_them()
    {
        using var game = new WalkedGame(hasDemo: true, hasOlderScreens: true);
        var map = game.EnterOlderMap();
        game.Tap("Quest");
        Leave<QorQuestScene>();
        game.Touch("TapMenuOpenButton");
        game.Run.Seconds(1);
        game.Tap("EquipUpGrade");
        Leave<QorEquipScene>();
        // The room was opened out of the menu, so the menu must still be open behind it. The next
        // touch of the same button closes it.
        Assert.Equal(STAGE_PHASE.MENU_OPEN, map.InFront);
        game.Touch("TapMenuOpenButton");
        game.Until(Eyes.IsOnMap);

        map.TapStageButton("Button101");
        game.Run.Seconds(1);
        Assert.Equal((STAGE_PHASE.RANK_LIST, 101), (map.InFront, QorDynamicStatusManager.Instance.SelectStageID));
        game.Touch("TapStageStartButton");
        game.Until(() => map.InFront == STAGE_PHASE.SELECT_BACKER);
        game.Touch("TapBase");
        game.Until(() => map.InFront == STAGE_PHASE.PARTY_INFO);
        // The party comes from its room to where it was.
        game.Touch("EquipClick");
        Leave<QorPartyScene>();
        // The party room was entered from the middle of the start of a stage, and the choice of
        // stage and backer must not be lost by it.
        Assert.Equal(STAGE_PHASE.PARTY_INFO, map.InFront);
        game.Touch("TapKickButton");
        game.ReachBattle();
        game.Until(() => Eyes.FindShot(out _, out _));
        // The runaway ship, to which the player may have gone on the newer map.
        QorUserStatusManager.Instance.SetSelectStageID((int)SpecialRaidStageID.VAL);
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        // The old map object is still held here, so the wait asks for a different one to be sure
        // that the scene has really been built anew.
        game.ReadNews(() => Eyes.IsOnMap() && WalkedGame.Shown != map);
        Assert.Empty(game.Run.Errors);

        void Leave<T>() where T : RoomScreen
        {
            var room = game.Enter<T>();
            game.ReadHelp();
            room.TapBack();
            // The room being gone is not enough: the scene manager must have finished and the map
            // must have left ADD_SCENE, or the next tap would come too early.
            game.Until(() => QorSceneManager.Instance is { AddScene: null, isCreate: false }
                && map.StagePhase != QorStageSelectVariable.PHASE.ADD_SCENE);
            game.Run.Seconds(1);
        }
    }

    [Fact]
    public void Stages_and_the_giants_on_them_are_told_of_before_the_battle()
    {
        // The day is fixed because the giants depend on it; Single below needs exactly one stage
        // with a giant.
        using var game = new WalkedGame(hasDemo: true, day: new(2026, 7, 11, 0, 0, 0, DateTimeKind.Utc), hasOlderScreens: true);
        var map = game.EnterOlderMap();
        var giant = Assert.Single(map.MVPBossStageID);
        Choose(giant);
        game.Touch("TapStageInfoButton");
        game.Until(() => map.MVPStageInfo.isShowMove);
        Assert.NotEmpty(map.MVPStageInfo.HpLeft.Text);
        game.Run.Seconds(1);
        // The information has to be closed before the level window behind it, and the result tells
        // that there was something to close.
        Assert.True(map.CloseStageInfo());
        game.Run.Seconds(1);
        map.TapCloseLevelBase();
        game.Until(Eyes.IsOnMap);

        // A stage with a giant or a treasure event is passed over, as the ordinary information is
        // wanted. If the giant is on 102, 103 is taken unless it has a treasure; First throws if
        // none of the three is left.
        Choose(new[] { 102, 103, 104 }.First(stage => stage != giant && !map.TreasureEventID.ContainsKey(stage)));
        game.Touch("TapStageInfoButton");
        game.Until(() => map.StageInfo.isShowMove);
        game.Run.Seconds(1);
        Assert.NotEmpty(map.StageInfo.StageInfo[1].MissionLabel[0].Text);
        // Turns to the second page, so that the level taken over below can be told from that of
        // the first.
        map.StageInfo.Pages.Show(map.StageInfo.StageInfo.Length, 1);
        game.Touch("TapStartButton");
        game.Until(() => map.InFront == STAGE_PHASE.SELECT_BACKER);
        Assert.Equal(map.StageInfo.StageInfo[1].StageLevel, QorDynamicStatusManager.Instance.SelectStageLV);
        Assert.Empty(game.Run.Errors);

        void Choose(int stage)
        {
            map.TapStageButton("Button" + stage);
            game.Run.Seconds(1);
        }
    }

    [Fact]
    public void The_next_stage_opens_before_the_eyes_of_whoever_has_won()
    {
        using var game = new WalkedGame(hasOlderScreens: true);
        // This player starts without the demo's progress and logs in by hand, as stage 102 must
        // still be closed for the test to mean anything.
        game.EnterLogin();
        game.Touch("Begin");
        game.ReadNews(Eyes.IsOnMap);
        var map = Assert.IsType<QorStageSelect>(WalkedGame.Shown);
        map.TapStageButton("Button101");
        game.Touch("TapStageStartButton");
        game.Touch("TapBase");
        game.Touch("TapKickButton");
        game.ReachBattle();
        // Runs repeatedly until the map is back. Away from the map it first tries a shot; if there
        // is none, it taps the next button, then the one that collects everything, and failing
        // both a corner of the screen.
        game.ReadNews(() =>
        {
            // Prizes are tapped away.
            if (WalkedGame.Shown is not QorStageSelect && !game.TryShoot())
                game.TouchAt(Taps.FindButton("TapNextButton", out var button) || Taps.FindButton("getAllAction", out button) ? button : new(5, 5));
            return Eyes.IsOnMap();
        });
        Assert.NotSame(map, WalkedGame.Shown);
        Assert.True(QorUserStatusManager.Instance.GetStageClearData(102)!.Open);
        // Stage 101 was played, so the selection has moved on to the one just opened.
        Assert.Equal(102, QorDynamicStatusManager.Instance.SelectStageID);
        Assert.Empty(game.Run.Errors);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    public void Whoever_wanders_over_the_older_map_finds_back_each_time(int seed)
    {
        using var game = new WalkedGame(hasDemo: true, hasOlderScreens: true);
        var player = new OddPlayer(game, seed);
        try
        {
            game.EnterOlderMap();
            // Going back after each 40 moves shows a dead end near the moves that caused it, and
            // not only after all 120.
            for (var round = 0; round < 3; round++)
            {
                player.Play(moves: 40);
                player.ReturnToMap();
            }
            Assert.Empty(player.Errors);
        }
        catch (Exception e)
        {
            // A failed check inside the block is caught too, so the moves that led there appear in
            // the message; the first exception is kept as the inner one.
            throw new InvalidOperationException($"{e.Message}\n{player.Story}", e);
        }
    }
}
