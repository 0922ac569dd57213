/*
 * Walks between the isles, the ring of planets and the surface of a planet by touching the buttons
 * a player would use. The first test is one long journey in which each leg starts where the last
 * one ended, so its steps can't be reordered. Local functions touch a button and then wait until
 * loading is over and DrawMapType names the expected map. The other two tests cover a long pause
 * among the planets and the guided first trip there. Progress is changed directly in the player's
 * data, before the map is asked to show it.
 */
namespace Vantoria.Map.Tests;

/// <summary>From the isles to the ring of planets, down to the first of them, and back.</summary>
public sealed class PlanetWalkTests : IDisposable
{
    /// <summary>
    /// Planet numbers follow one another, so SecondPlanet - 1 is the first planet. LastStage and
    /// Guardian both give 2 when divided by 100,000, and so are among the stages that the first
    /// test sets back; there an OpenRank of 3 becomes 1 and 0 stays 0.
    /// </summary>
    const int SecondPlanet = 300102, LastStage = 201103, Guardian = 202900, FirstVisitor = 10001;

    readonly WalkedGame game = new(hasDemo: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Planets_hang_on_a_ring_and_tell_what_they_wait_for_and_the_first_can_be_entered()
    {
        game.EnterRichMap();
        // This record has beaten all guardians. Here they still sit on their planets.
        foreach (var stage in QorUserStatusManager.Instance.GetAllStageClearData()!.Values.Where(stage => stage.StageID / 100_000 == 2))
            (stage.Clear, stage.OpenRank) = (0, Math.Min(stage.OpenRank, 1));
        var map = Objects.First<QorStageSelectManager>()!;
        Leave("TapMoveWorldButton", DRAW_MAP_TYPE.UNIVERSE);
        var ring = map.PlanetIconController!;
        Assert.Equal(6, ring.Planets.Count);

        // A guardian waits on each before.
        foreach (var (place, told) in (ReadOnlySpan<(int, string)>)[(1, "女王のこだま"), (2, "落ち果実の巨人")])
        {
            Choose(place);
            game.Until(() => map.FrontierStageCloseNotifyPopup!.Object.Active);
            Assert.Contains(told, map.FrontierStageCloseNotifyPopup!.popupTextLabel.Text, StringComparison.Ordinal);
            game.Touch("TapCloseButton");
            // The map must be back in SELECT_STAGE before the next planet is tapped, or the tap
            // would come while the notice is still being closed.
            game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
            game.Run.Seconds(1);
        }
        // Two refusals must have left the player on the ring.
        Assert.Equal(DRAW_MAP_TYPE.UNIVERSE, map.DrawMapType);

        Choose(0);
        Arrive(DRAW_MAP_TYPE.P_AREA_SELECT);
        // The first landing brings a reward.
        game.Touch("TapCloseButton");
        // Then its stages open, and a card names them.
        game.Until(() => map.FrontierNewStageOpenNotifyPopup.Alive() is { Object.Active: true });
        game.Run.Seconds(1);
        Assert.Contains("べとべと階段\n古い食料庫\n巣穴から巣穴へ", map.FrontierNewStageOpenNotifyPopup!.popupTextLabel.Text, StringComparison.Ordinal);
        game.Touch("TapCloseButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        game.Run.Seconds(1);
        game.Touch("PlayEmotionTrigger");
        game.Run.Seconds(4);
        Assert.Contains(Eyes.Texts(), text => text.Contains("/300", StringComparison.Ordinal) || text.Contains("300", StringComparison.Ordinal));

        // Before the honey chamber is reached its distance is shown.
        QorUserStatusManager.Instance.GetStageClearData(LastStage)!.Clear = 0;
        // The record was changed behind the map's back, so the figure is set up again to take its
        // words from the new state.
        Objects.First<AlienUIManager>()!.InitAlienData(map.PlanetAreaSelectController!, null);
        game.Touch("PlayEmotionTrigger");
        game.Run.Seconds(4);
        Assert.Contains(Eyes.Texts(), text => text.Contains("道を開こう", StringComparison.Ordinal));

        Leave("TapMoveUniversButton", DRAW_MAP_TYPE.UNIVERSE);
        Leave("TapMoveWorldButton", DRAW_MAP_TYPE.WORLD_MAP);

        // The timetable leads there too: to a planet that is still locked no farther than to the ring.
        GoFromTimetable(SecondPlanet, DRAW_MAP_TYPE.UNIVERSE);
        // Places count from zero: the ring has turned to the second planet, though the map didn't
        // go down to it.
        Assert.Equal(1, ring.NowIndex);
        Leave("TapMoveWorldButton", DRAW_MAP_TYPE.WORLD_MAP);
        GoFromTimetable(SecondPlanet - 1, DRAW_MAP_TYPE.P_AREA_SELECT);

        // Whoever would rather stay than go to a stage on the isles has the map of the planet again, without the way back from the timetable.
        OpenTimetable();
        // The position is noted while the timetable is open. After the offer is declined, the
        // button must be farther left than that, which is how its leaving is recognised.
        var way = map.BackButtonTween!.Transform;
        var shown = way.LocalPosition;
        map.EventStageList!.TapEventStageIcon(FirstVisitor);
        game.Touch("TapCloseButton");
        game.Run.Seconds(1);
        Assert.Equal((DRAW_MAP_TYPE.P_AREA_SELECT, true), (map.DrawMapType, way.LocalPosition.X < shown.X));

        // After the guardian's defeat the next planet is unwrapped.
        foreach (var won in (ReadOnlySpan<int>)[LastStage, Guardian])
            QorUserStatusManager.Instance.GetStageClearData(won)?.OpenRank = 2;
        // These values make it look as if the guardian of planet 1 had just been beaten. They must
        // be set before the way back to the ring, because the unwrapping is played on arrival.
        var running = QorDynamicStatusManager.Instance;
        (running.FrontierOldSelectPlanetId, running.oldSelectBattleResult, running.SelectBattleType) =
            (1, QorDynamicStatusManager.BattleResult.Win, QorDynamicStatusManager.BattleType.FrontierOneTime);
        Leave("TapMoveUniversButton", DRAW_MAP_TYPE.UNIVERSE);
        // Arrive has already let a second pass, and the lock must still be there with no name
        // shown. Only when the effect is over do the lock go and the name appear.
        Assert.Equal((true, ""), (ring.Planets[1].lockStarObject.Active, ring.planetText.Text));
        game.Until(() => !map.PlanetWorldBossController!.isPlanetEffectWait);
        Assert.Equal((false, "下の果樹園"), (ring.Planets[1].lockStarObject.Active, ring.planetText.Text));
        Assert.Empty(game.Run.Errors);

        void OpenTimetable()
        {
            game.Touch("TapEventButton");
            game.Until(() => map.StagePhase == STAGE_PHASE.EVENT_STAGE_LIST);
            game.Run.Seconds(1);
        }

        // The world is where the trip should end, which for a locked planet is the ring and not
        // the planet itself.
        void GoFromTimetable(int planet, DRAW_MAP_TYPE world)
        {
            OpenTimetable();
            map.EventStageList!.TapEventStageIcon(planet);
            game.Touch("TapOKButton");
            Arrive(world);
        }

        // A planet that isn't in front needs two taps: with NowIndex 1 and place 2 the first turns
        // the ring and the second chooses. One already in front gets only the second.
        void Choose(int place)
        {
            if (ring.NowIndex != place)
                ring.Planets[place].TapPlanet();
            game.Until(() => ring.NowIndex == place);
            game.Run.Seconds(1);
            ring.Planets[place].TapPlanet();
        }

        // The second before Arrive gives the move time to begin, so that the wait doesn't look at
        // the state before it.
        void Leave(string button, DRAW_MAP_TYPE world)
        {
            game.Touch(button);
            game.Touch("TapOKButton");
            game.Run.Seconds(1);
            Arrive(world);
        }

        // DrawMapType alone isn't enough, since the map may still be loading when it has changed.
        void Arrive(DRAW_MAP_TYPE world)
        {
            game.Until(() => !map.sMenuController.resourceLoadWait && map.DrawMapType == world);
            game.Run.Seconds(1);
        }
    }

    [Fact]
    public void Visiting_isles_stay_in_their_places_after_a_pause_among_the_planets()
    {
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        Leave(DRAW_MAP_TYPE.UNIVERSE);
        game.Run.Pause(true);
        // Moving the start back by twice the limit makes a pause of no length count as too long:
        // with a limit of 10 it looks like 20.
        map.ResumeTime -= 2 * map.OverResumeTime;
        game.Run.Pause(false);
        // The frames let the map notice its return. Without them the wait below could be over
        // before the resuming has begun.
        game.Run.Frames(2);
        game.Until(() => !map.IsResume && !QorInputManager.Instance.AllStopInput);
        game.ReadNews();
        Leave(DRAW_MAP_TYPE.WORLD_MAP);

        var isles = map.StageIconBaseMoveManager;
        isles.ComeBackTo(-1);
        // As after a tap on its stage.
        isles.ClearMoveStageIcon();
        game.Run.Seconds(1);
        Assert.Equal(-1, isles.NowArea);

        // Here one button serves both directions, so only the expected world is passed.
        void Leave(DRAW_MAP_TYPE world)
        {
            game.Touch("TapMoveWorldButton");
            game.Touch("TapOKButton");
            game.Run.Seconds(1);
            game.Until(() => !map.sMenuController.resourceLoadWait && map.DrawMapType == world);
            game.Run.Seconds(1);
        }
    }

    [Fact]
    public void Whoever_may_go_beyond_the_isles_is_led_there_once()
    {
        game.EnterRichMap();
        var user = QorUserStatusManager.Instance;
        // Clears the one bit of this lesson and leaves the others: 1011 without bit 1 is 1001,
        // passed on as the hexadecimal text \"9\". The shift is done on a long, so that bits above
        // 31 keep their place.
        user.SetTutorialsListAll((user.GetTutorialsList() & ~(1L << (int)TutorialsType2.FinFrontierTutorial)).ToString("x"));
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.TUTORIAL_STORY });
        game.Touch("TapOKButton");
        game.Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        game.ReadHelp();

        game.Touch("TapMoveUniversButton");
        game.Until(() => WalkedGame.Shown is QorStoryScene { WaitLoadStory: false });
        // The condition also does the work: while the story runs, each check touches the corner to
        // move it on, until the ring is shown at step 2 of the lesson.
        game.Until(() =>
        {
            if (WalkedGame.Shown is QorStoryScene { isRelease: false })
                game.TouchAt(new(5, 5));
            return WalkedGame.Shown is QorStageSelectManager { DrawMapType: DRAW_MAP_TYPE.UNIVERSE, sTutorialManager.TutorialStep: 2 };
        });
        var map = Objects.First<QorStageSelectManager>()!;
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE && !map.sMenuController.resourceLoadWait);
        game.Run.Seconds(2);
        var finger = map.ArrowScript!.Transform;
        // The viewport runs from 0 to 1, so the finger has to be near the middle from left to
        // right and not in the upper part. It is measured by the camera that draws the finger's
        // own layer.
        Assert.True(Camera.Watching(finger.Object.Layer)!.WorldToViewport(finger.Position) is { X: > .4f and < .6f, Y: > .2f and < .6f });
        map.PlanetIconController!.Planets[0].TapPlanet();
        game.Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        game.ReadNews(() => !map.sTutorialManager.IsTutorial && game.IsMapFree);
        // The bit cleared at the start is set again, which is what keeps the player from being led
        // there twice.
        Assert.True(user.GetTutorialsList(TutorialsType2.FinFrontierTutorial));
        Assert.Empty(game.Run.Errors);
    }
}
