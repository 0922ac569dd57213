/*
 * Runs the lessons of the battle tutorial step by step, without a whole battle around them. The
 * constructor sets area 1, stage 2 and rank 6, against which the start conditions of a lesson are
 * checked. Load writes a lesson into the table stagetutorialdata and has it read. After that a
 * start method such as startTutorialWaveStart begins it, and the tests move it on by changing the
 * mode of the shooter or by letting frames pass.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Battle.Units;
using static Vantoria.Game.Battle.Manager.QorBattleManager;

namespace Vantoria.Game.Tests.Battle.Manager;

public sealed class BattleTutorialTests : IDisposable
{
    const string Columns = "id tutorial_id save_id save_flg start_type start_area start_stage start_wave start_rank_min start_rank_max";

    readonly UnitRun run = new();

    public BattleTutorialTests()
    {
        run.Rules.Run.Make<QorPopUpManager>();
        (run.Battle.nowAreaNo, run.Battle.nowStageNo, run.Battle.nowStageLv) = (1, 2, 6);
        run.Rules.User.SetFriendCode(123456);
        run.Battle.Tutorial.LoadClientTutorialData();
    }

    QorBattleManager Battle => run.Battle;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_new_player_is_led_to_the_shot_once()
    {
        // The guide's arguments are hundredths: 50 and 70 become the aim vector (0, 0.5, 0.7)
        // checked below.
        Load("PullInfo 50 70", "ShotWait", "Wait 100");
        Battle.changeBattleState(BattleState.None);
        Battle.Tutorial.startTutorialWaveStart();
        // During the first step the player may pull, but neither use the roulette nor tap, so
        // nothing can lead away from the lesson.
        Assert.Equal((false, true, false),
            (Battle.CheckTutorialRouletOperatoin(), Battle.CheckTutorialPlayerPullOperation(), Battle.CheckTutorialPlayerTapOperation()));

        var unit = Battle.Field.Shooter = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        Expect(CharaMode.Set, TutorialPhaseType.PullInfo);
        Assert.Equal(new Vector3(0, 0.5f, 0.7f), unit.GetAimVector());
        Expect(CharaMode.Pull, TutorialPhaseType.ShotWait);
        // Hardly pulled: the guide may not show the hit yet.
        Assert.InRange(unit.GetAimVector().Length(), 0, 0.5f);
        // Letting go without a shot takes the lesson back a step, so the explanation returns until
        // a shot is really made.
        Expect(CharaMode.Set, TutorialPhaseType.PullInfo);
        Expect(CharaMode.Pull, TutorialPhaseType.ShotWait);
        Expect(CharaMode.Shot, TutorialPhaseType.Wait);
        // The last step waits 100, which is over within 0.2 seconds, and the lesson ends with it.
        run.Rules.Run.Seconds(0.2f);
        Assert.False(Battle.CheckTutorial());

        // The device knows it from now on.
        Assert.True(Battle.GetClientTutorialData(1031));
        // This clears what is in memory but not what is stored: loading brings 1031 back, and the
        // lesson with this save id does not begin a second time.
        Battle.ResetClientTutorialData();
        Assert.False(Battle.GetClientTutorialData(1031));
        Battle.Tutorial.LoadClientTutorialData();
        Battle.Tutorial.startTutorialWaveStart();
        Assert.False(Battle.CheckTutorial());

        void Expect(CharaMode mode, TutorialPhaseType step)
        {
            unit.nowMode = mode;
            run.Rules.Run.Frames(2);
            // If the lesson has ended there is no current data, and the comparison with null fails
            // instead of throwing.
            Assert.Equal(step, Battle.Tutorial.nowTutorialData?.GetNowPhaseType(Battle.Tutorial.tutorialPhase));
        }
    }

    /// <summary>Nobody could be pulled any more.</summary>
    [Fact]
    public void A_flight_that_is_stopped_on_its_way_ends_the_lesson_about_taps()
    {
        var enemy = run.Unit();
        enemy.Transform.Position = new(0, 0, 10);
        Battle.enemyUnits.Add(enemy);
        var unit = Battle.Field.Shooter = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        unit.nowMode = CharaMode.Shot;
        Load("TapInfo 1002", "TapWait");
        Battle.Tutorial.startTutorialWaveStart();
        run.Rules.Run.Frames(2);
        Assert.True(Battle.CheckTutorialTapPhase());
        // The flight turns into a skill before any tap. The step that waits for the tap could then
        // never be fulfilled, so the whole lesson has to end.
        unit.nowMode = CharaMode.HitSkill;
        run.Rules.Run.Frames(2);
        Assert.False(Battle.CheckTutorial());
    }

    /// <summary>It would never come, and the battle would wait for it.</summary>
    [Fact]
    public void A_page_is_not_asked_for_while_another_one_is_open()
    {
        var pages = QorPopUpManager.Instance.TutorialsManager = run.Rules.Run.Make<QorTutorialsManager>();
        // As long as another page is drawn, the lesson must hold its step and not skip it. It ends
        // only after that page is closed.
        pages.isDrawTutorial = true;
        Load("Info 1003");
        Battle.Tutorial.startTutorialWaveStart();
        run.Rules.Run.Frames(2);
        Assert.True(Battle.CheckTutorial());
        pages.isDrawTutorial = false;
        run.Rules.Run.Frames(3);
        Assert.False(Battle.CheckTutorial());
    }

    /// <summary>
    /// The row asks for wave 2 and ranks 6 to 10. Rank 6 still belongs to it, while wave 1 and rank
    /// 11 do not.
    /// </summary>
    [Theory]
    [InlineData(1, 6, false)]
    [InlineData(2, 6, true)]
    [InlineData(2, 11, false)]
    public void It_begins_in_its_wave_and_at_its_ranks(int wave, int rank, bool begins)
    {
        run.Rules.Table("stagetutorialdata", Columns + " phase1_comm phase2_comm", "1 7 1005 1 0 1 2 2 6 10 'WaveWait 'None");
        Battle.InitTutorialData();
        (Battle.nowWaveIndex, Battle.nowStageLv) = (wave - 1, rank);
        Battle.Tutorial.startTutorialWaveStart();
        Assert.Equal(begins, Battle.CheckTutorialType(7));
        Assert.Equal(begins, Battle.Tutorial.startTutorialPreShot());
        run.Rules.Run.Frames(1);
        // Where it began, the coming shot ends the step WaveWait and the next frame finds the
        // lesson over. Where it did not, nothing may have started meanwhile.
        Assert.False(Battle.CheckTutorial());
    }

    [Fact]
    public void The_call_of_a_companion_is_explained_when_it_is_possible()
    {
        // The start type is 2, unlike the 0 of the other lessons here. The start of a wave must
        // pass it over, and StartSkillReady begins it.
        run.Rules.Table("stagetutorialdata", Columns + " phase1_comm phase2_comm", "1 7 1031 1 2 1 0 0 0 10 'WaveWait 'None");
        Battle.InitTutorialData();
        Battle.Tutorial.startTutorialWaveStart();
        Assert.False(Battle.CheckTutorial());
        Battle.Tutorial.StartSkillReady();
        Assert.True(Battle.CheckTutorialType(7));
    }

    [Fact]
    public void The_first_lost_battle_goes_on_for_nothing()
    {
        // The offer depends on the player's progress: nothing before the first tutorial is
        // finished, once after it, and nothing more when BattleLose is noted.
        Assert.False(Battle.Tutorial.startTutorialLose());
        run.Rules.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        Assert.True(Battle.Tutorial.startTutorialLose());
        run.Rules.Run.Seconds(1.1f);
        Assert.Equal((true, false), (Battle.Defeat.IsContinueFree, Battle.CheckTutorial()));

        run.Rules.User.SetTutorialsList(TutorialsType2.BattleLose);
        Assert.False(Battle.Tutorial.startTutorialLose());
    }

    void Load(params string[] steps)
    {
        // The zeros for area, stage, wave and ranks set no condition, so the lesson begins
        // wherever the constructor has placed the battle.
        var (columns, cells) = (Columns, "1 7 1031 1 0 0 0 0 0 0");
        for (var i = 1; i <= steps.Length; i++)
        {
            // The first word of a step is its command and the rest are its numbers. "Wait 100" as
            // the third step adds the columns phase3_comm and data3_1 with the cells 'Wait and
            // 100.
            var parts = steps[i - 1].Split(' ');
            columns += $" phase{i}_comm";
            cells += $" '{parts[0]}";
            for (var value = 1; value < parts.Length; value++)
                (columns, cells) = ($"{columns} data{i}_{value}", $"{cells} {parts[value]}");
        }
        run.Rules.Table("stagetutorialdata", columns, cells);
        Battle.InitTutorialData();
        Battle.Tutorial.LoadClientTutorialData();
    }
}
