/*
 * Plays battles turn by turn through a TurnRun and checks who acts, when, and what is counted.
 * FillStage puts two throwable units in front, with Third kept on the run, and adds enemies, a
 * gimmick, a pet, a supporter and a summon. After Begin, Shoot throws a unit and EndTurn lets the
 * others act; Choose, Pull and Input.Release split a throw into its steps where a test has to step
 * in between. Results are read from the names the run has collected and from the counters on
 * run.Battle. ShowHints has to come before the throws whose lines are read, since it builds the
 * table and the label they appear in.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Manager;

public sealed class TurnTests : IDisposable
{
    TurnRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void All_sides_act_in_their_order()
    {
        var (first, second) = FillStage();
        run.Begin();

        run.Shoot(first);
        run.EndTurn();
        // The thrown unit and those on the stage only get ready.
        Assert.Equal("pet, supporter, summon of first", run.Names());

        // Emptied so that Names lists the second turn alone.
        run.Told.Clear();
        run.Shoot(second);
        run.EndTurn();
        // The first unit acts now that it is no longer the one thrown. The early enemy was added
        // with 1 and the late one with 3, so that number decides and not the place in the list.
        // Two shots bring the turn from 1 to 3.
        Assert.Equal("pet, supporter, first, summon of first, early enemy, late enemy, gimmick", run.Names());
        Assert.Equal((3, 2), (run.Battle.battleTurn, run.Battle.battleShotCount));
    }

    /// <summary>The thrown one has all the time he needs.</summary>
    [Fact]
    public void Time_goes_faster_while_friends_act_by_themselves()
    {
        run.Battle.pace = run.Battle.Object.With<BattlePace>();
        var (first, second) = FillStage();
        run.Begin();
        // In the first turn only pet, supporter and summon act, and neither part of it is sped up.
        Assert.Equal((1, 1), PacesOf(first));
        var (flight, after) = PacesOf(second);
        Assert.Equal(1, flight);
        Assert.InRange(after, 1.1f, 1.6f);
        run.Choose(run.Third);
        Assert.Equal(1, Time.Scale);

        (float Flight, float After) PacesOf(TurnRun.Fighter thrown)
        {
            // Both maxima start at 1, so this shows a speeding up but not a slowing down. The turn
            // is noted before the shot, because the wait below ends when the battle has passed it.
            var (flight, after, turn) = (1f, 1f, run.Battle.battleTurn);
            run.Shoot(thrown);
            // The condition doubles as a probe: whenever it is asked, it sorts the current time
            // scale by whether the unit is in flight, and only then answers.
            run.Run.Until(() =>
            {
                if (thrown.nowMode == CharaMode.Shot)
                    flight = MathF.Max(flight, Time.Scale);
                else
                    after = MathF.Max(after, Time.Scale);
                return run.Battle.battleTurn > turn;
            });
            return (flight, after);
        }
    }

    [Fact]
    public void The_clock_stands_still_while_the_battle_waits_for_the_pause_menu_but_not_while_somebody_acts_under_it()
    {
        var (first, _) = FillStage();
        var clock = run.Run.Make<QorBattleStageCrearTimeGUI>();
        run.Begin();
        run.Run.Seconds(1);
        clock.StartMeasurement();
        // Nobody has been thrown yet, so 5 seconds under the menu must count exactly 0.
        Assert.Equal((0, true), UnderMenu(5));

        run.Shoot(first);
        // The menu is open for 60 seconds, but fewer than 30 may count: the clock runs while units
        // still act and stops once the battle waits for the next throw.
        var (turn, goesOn) = UnderMenu(60);
        Assert.True(turn is > 0.5f and < 30 && goesOn);

        // What it counts while the menu is open, and whether it goes on afterwards.
        (float Counted, bool GoesOn) UnderMenu(float seconds)
        {
            var before = clock.GetTimeCount();
            run.Battle.NortifyMenuButton(BattleMenu.Pause, 0);
            run.Run.Seconds(seconds);
            // Taken before the menu closes, so the half second that follows shows only in GoesOn.
            var counted = clock.GetTimeCount() - before;
            run.Battle.NortifyMenuButton(BattleMenu.MenuResume, 0);
            run.Run.Seconds(0.5f);
            return (counted, clock.GetTimeCount() > before + counted);
        }
    }

    [Fact]
    public void Each_kick_tells_what_is_special_about_another_unit_and_the_most_urgent_first()
    {
        var told = ShowHints();
        var (first, second) = FillStage();
        // The numbers are ids in the table of ShowHints: 1 is the gimmick, 2 the enemy, 3 the
        // supporter. Both enemies share text 2, yet it takes up one throw only, as the third throw
        // already tells the supporter's.
        run.Battle.enemyUnits.ForEach(enemy => enemy!.hintText = 2);
        run.Battle.gimmickUnits[0]!.hintText = 1;
        run.Battle.supporterUnits[0]!.hintText = 3;
        run.Begin();
        run.Shoot(first);
        Assert.Equal("gimmick", told.Text);
        run.EndTurn();
        run.Shoot(second);
        Assert.Equal("enemy", told.Text);
        run.EndTurn();
        run.Shoot(run.Third);
        Assert.Equal("supporter", told.Text);
    }

    [Fact]
    public void While_the_wave_is_announced_one_can_aim_and_lines_wait()
    {
        var told = ShowHints();
        var (first, _) = FillStage();
        run.Battle.enemyUnits.ForEach(enemy => enemy!.hintText = 2);
        var sign = run.Run.Make<QorWaveLabelGUI>();
        run.Battle.battleSystemGUI = run.Run.Make<QorBattleSystemGUI>(system => system.waveGUI = sign);
        run.Run.Frames(1);
        sign.isViewing = true;
        run.Begin();
        run.Choose(first);
        run.Pull(first);
        // The pull is accepted although the sign is showing; the line alone is held back.
        Assert.Equal((CharaMode.Pull, ""), (first.nowMode, told.Text));
        // Once the sign is gone, the line must come by itself, while the unit is still pulled and
        // not yet let go.
        sign.isViewing = false;
        run.Run.Frames(2);
        Assert.Equal("enemy", told.Text);
    }

    [Fact]
    public void Whoever_strikes_in_vain_is_told_again_but_not_whoever_cracks_a_shell()
    {
        var told = ShowHints();
        var (first, second) = FillStage();
        run.Battle.enemyUnits.ForEach(enemy => enemy!.hintText = 2);
        run.Begin();
        run.Shoot(first);
        // The throw has just told the enemies' text. Emptying the label makes sure that a later
        // "enemy" has been told anew.
        told.Text = "";
        Strike<QorClashEnemyBattleController>();
        run.EndTurn();
        run.Shoot(second);
        // The text was told at the first throw, and the blow on this kind of enemy does not bring
        // it back. The blow on the other kind, in the next turn, does.
        Assert.Equal("", told.Text);
        Strike<QorHitSkillOnlyEnemyBattleController>();
        run.EndTurn();
        run.Shoot(run.Third);
        Assert.Equal("enemy", told.Text);

        void Strike<T>() where T : QorEnemyBattleController2
        {
            var foe = run.Run.Make<T>(unit => (unit.myUnitType, unit.hintText) = (UnitType.Enemy, 2));
            foe.SetStatus(1, 1000, 100, 0, 0, 0, 0, 0);
            foe.nowMode = CharaMode.Standby;
            QorAddDamageData blow = new(first, 100, AttributeType.None, PartsType.Body, default, false, 1, null, Chance.Sure, false, false, false,
                AttackFeature.None, false, 0);
            foe.execDamage(100, 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None, blow, 0);
            // Neither kind loses any of its 1000 to the blow of 100, so lost health cannot be what
            // tells the two cases apart.
            Assert.Equal(1000, foe.hpPower);
        }
    }

    [Fact]
    public void Effects_wait_for_the_enemies_first_attack_but_fuses_burn()
    {
        var (first, _) = FillStage();
        // Both begin with 2 turns left and differ only in type, so a difference at the end comes
        // from the type.
        QorBuff2 stun = new() { buffType = BuffType.Stun, restTurn = 2 }, fuse = new() { buffType = BuffType.Explosion, restTurn = 2 };
        run.Battle.enemyUnits[0]!.buffStatus.AddRange([stun, fuse]);
        run.Begin();
        run.Shoot(first);
        run.EndTurn();
        Assert.False(stun.CheckEndTurn() || fuse.CheckEndTurn());
        // The enemies do not act in the first turn, so the stun keeps its 2, while the fuse goes
        // from 2 to 1.
        Assert.Equal((2, 1), (stun.restTurn, fuse.restTurn));
    }

    [Fact]
    public void A_head_start_for_the_whole_line_is_that_of_the_next_throw()
    {
        var (first, second) = FillStage();
        first.Give(BuffType.PowerStarter);
        second.Give(BuffType.PowerStarter);
        run.Begin();
        run.Shoot(first);
        run.Run.Until(() => first.nowMode == CharaMode.Shot);
        // Both were given the buff, but in flight only the thrown unit still has it. When the turn
        // ends, it has lost it as well.
        Assert.Equal((true, false), (IsLed(first), IsLed(second)));
        run.EndTurn();
        Assert.False(IsLed(first));

        static bool IsLed(QorBattleController2 unit) => unit.GetBuff(BuffType.PowerStarter) != null;
    }

    [Fact]
    public void The_same_seed_gives_the_same_turns()
    {
        var (once, again, other) = (Play(7), Play(7), Play(8));
        Assert.Equal(once, again);
        // Without this, a record that did not depend on the seed at all would pass the check
        // above.
        Assert.NotEqual(once, other);

        string Play(int seed)
        {
            // The old run is disposed of before the next one is made, so two runs do not overlap.
            // Dispose of the class then takes care of the last one.
            run.Dispose();
            run = new();
            // Seeded before the stage is filled and the battle begins, so that chance used in
            // either comes from this seed.
            QorBattleManager.SeedBattle(seed);
            var (first, second) = FillStage();
            run.Begin();
            foreach (var fighter in (TurnRun.Fighter[])[first, second])
            {
                run.Shoot(fighter);
                run.EndTurn();
            }
            return string.Join('\n', run.Told);
        }
    }

    [Fact]
    public void The_shot_answers_the_finger_in_the_same_frame()
    {
        var princess = run.Battle.princessUnit!;
        var fighter = run.Player("first");
        run.Add("enemy", run.Battle.enemyUnits);
        run.Begin();
        run.Choose(fighter);

        run.Pull(fighter);
        Assert.Equal((CharaMode.Pull, CharaMode.Pull), (fighter.nowMode, princess.nowMode));
        Assert.Equal(-5, princess.targetPosition.Z - princess.playerPosition.Z, 0.1);

        Input.Release();
        // A single frame is all that the release gets; with a longer wait a late answer would go
        // unnoticed.
        run.Run.Frames(1);
        Assert.Equal((CharaMode.ShotWait, CharaMode.ShotWait), (fighter.nowMode, princess.nowMode));

        // Two waits are needed: she is still in ShotWait here, so waiting only for her to leave
        // Shot would be over at once.
        run.Run.Until(() => princess.nowMode == CharaMode.Shot);
        run.Run.Until(() => princess.nowMode != CharaMode.Shot);
        Assert.Equal(CharaMode.Shot, fighter.nowMode);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_pull_that_is_taken_back_costs_no_turn(float left)
    {
        var (first, second) = FillStage();
        run.Begin();
        run.Choose(first);
        run.Pull(first);
        Assert.False(run.Battle.Choice.IsOpen);
        // The finger goes back to 1 or 0 in front of the shot position before it lets go, which
        // takes the pull back instead of throwing.
        Input.MoveTo(run.OnScreen(first.GetShotPosition() - new Vector3(0, 0, left)));
        Input.Release();
        run.Run.Frames(2);
        // The choice is open again, the unit is back in Set, and no shot has been counted.
        Assert.Equal((true, CharaMode.Set, 0), (run.Battle.Choice.IsOpen, first.nowMode, run.Battle.shotCount));

        run.Shoot(second);
        Assert.Equal((CharaMode.RouletteWait, second), (first.nowMode, run.Battle.nowShotPlayer));
        run.EndTurn();
        // Only the throw of the second unit counts: one shot, and the turn goes from 1 to 2.
        Assert.Equal((2, 1), (run.Battle.battleTurn, run.Battle.shotCount));
    }

    /// <summary>
    /// The first four and the last are phases that the body handles by name. The others are names
    /// of units, looked up in run.All and destroyed while they act.
    /// </summary>
    [Theory]
    [InlineData("chosen")]
    [InlineData("pulled")]
    [InlineData("let go")]
    [InlineData("in flight")]
    [InlineData("pet")]
    [InlineData("supporter")]
    [InlineData("first")]
    [InlineData("summon of first")]
    [InlineData("early enemy")]
    [InlineData("gimmick")]
    [InlineData("standing up")]
    public void A_unit_that_is_destroyed_never_holds_the_turn(string moment)
    {
        var (first, second) = FillStage();
        run.Begin();
        run.Shoot(first);
        // One whole turn is played first, because enemies, gimmick and the first unit act only
        // from the second turn on.
        run.EndTurn();
        run.Told.Clear();

        run.Choose(second);
        if (moment == "chosen")
        {
            Objects.Destroy(second.Object);
            run.Run.Frames(2);
            // The third unit takes the place of the destroyed one, so the steps below go on with a
            // living unit.
            run.Choose(second = run.Third);
        }
        run.Pull(second);
        if (moment == "pulled")
            Objects.Destroy(second.Object);
        Input.Release();
        run.Run.Frames(1);
        if (moment == "let go")
            Objects.Destroy(second.Object);
        run.Run.Frames(2);
        // The variable is not set to null here; a destroyed unit compares equal to null. If it was
        // lost before its flight, the third is thrown within the same turn.
        if (second == null)
            run.Shoot(second = run.Third);
        run.Run.Until(() => second.nowMode == CharaMode.Shot);
        if (moment == "in flight")
            Objects.Destroy(second.Object);
        if (moment == "standing up")
        {
            first.nowMode = CharaMode.Resurrection;
            run.Run.Until(() => run.Names().EndsWith("gimmick", StringComparison.Ordinal));
            // The gimmick is the last to act, yet after 4 more seconds the turn is still 2: the
            // battle waits for the unit that is getting up until that one is destroyed.
            run.Run.Seconds(4);
            Assert.Equal(2, run.Battle.battleTurn);
            Objects.Destroy(first.Object);
        }
        if (run.All.Find(unit => unit.Object.Name == moment) is { } acting)
        {
            // A skill that would never end.
            ((TurnRun.IActor)acting).Acting.SkillTime = 1000;
            // Its name comes last once its own action has begun, so it is destroyed in the middle
            // of the endless skill.
            run.Run.Until(() => run.Names().EndsWith(moment, StringComparison.Ordinal));
            Objects.Destroy(acting.Object);
        }

        run.EndTurn();
        Assert.Equal(3, run.Battle.battleTurn);
        run.Run.Until(() => run.Battle.Choice.IsOpen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_falls_before_its_shot_leaves_the_turn_to_another(bool isPulled)
    {
        var (first, second) = FillStage();
        run.Begin();
        run.Choose(first);
        if (isPulled)
            run.Pull(first);
        first.SetDeadMode();
        Input.Release();
        run.Run.Frames(3);

        run.Shoot(second);
        run.EndTurn();

        // The fallen unit costs neither a shot nor a turn, whether it was pulled or only chosen.
        Assert.Equal((CharaMode.Dead, 2, 1), (first.nowMode, run.Battle.battleTurn, run.Battle.shotCount));
    }

    /// <summary>Turns pass only with shots: without one, all would sleep for ever.</summary>
    [Fact]
    public void When_all_rest_the_one_who_is_nearly_done_gets_up()
    {
        var (_, second) = FillStage();
        var rule = run.Battle.BattleRules.Rest;
        rule.IsForbidShotBattle = true;
        foreach (var sleeper in run.Battle.playerUnits.OfType<TurnRun.Fighter>())
        {
            // One rule object serves all the sleepers, so its count is set anew before each call:
            // 3 for the second unit, 4 for the others. That makes the second the nearest to
            // waking, and it can be thrown at once.
            rule.ForbidShotCount = sleeper == second ? 3 : 4;
            sleeper.AddForbidShotBuff(rule);
        }
        run.Begin();

        run.Shoot(second);
        run.EndTurn();

        Assert.Equal((2, 1), (run.Battle.battleTurn, run.Battle.shotCount));
    }

    [Fact]
    public void Who_never_reports_an_end_holds_the_battle_once_and_is_named()
    {
        var (first, second) = FillStage();
        run.Begin();
        run.Shoot(first);
        run.EndTurn();
        foreach (var unit in run.All.Where(unit => unit != second))
            ((TurnRun.IActor)unit).Acting.SkillTime = 100000;
        List<string> late = [];
        Log.Written += Keep;
        try
        {
            run.Shoot(second);
            run.Run.Until(() => run.Battle.battleTurn == 3, 1000);
            // They are named in their order of acting. The gimmick, which comes last in the second
            // turn, is not among them.
            Assert.Equal("pet, supporter, first, summon of first, early enemy, late enemy", string.Join(", ", late));

            var began = Time.Now;
            run.Shoot(run.Third);
            run.EndTurn();
            // The endless skill times still stand, yet the next turn is through within 30 seconds
            // and adds no name to the six.
            Assert.InRange(Time.Now - began, 0, 30);
            Assert.Equal(6, late.Count);
        }
        finally
        {
            // The event is static: a handler left on it would go on collecting messages from later
            // tests.
            Log.Written -= Keep;
        }

        // Keeps the text before " (". Messages of whatever kind count, and one without that mark
        // would throw here, as IndexOf gives -1.
        void Keep(string text, string trace, LogKind kind) => late.Add(text[..text.IndexOf(" (", StringComparison.Ordinal)]);
    }

    [Fact]
    public void Waiting_makes_no_garbage()
    {
        var (first, _) = FillStage();
        run.Begin();
        run.Choose(first);
        Assert.Equal(0, Garbage());

        run.Shoot(first);
        ((TurnRun.IActor)run.All.First(unit => unit.Object.Name == "pet")).Acting.SkillTime = 5;
        run.Run.Until(() => run.Names() == "pet");
        Assert.Equal(0, Garbage());

        long Garbage()
        {
            // These frames let allocations that happen only once pass before the count begins.
            run.Run.Frames(20);
            // Counts this thread alone, so it covers work that the frames do here and not work
            // done on others.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++)
            {
                // Sets the unit as the open roulette does.
                run.Battle.setPlayerID(first.GetID());
                run.Run.Frames(1);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void A_unit_that_the_princess_calls_is_shot_within_the_turn()
    {
        var (first, second) = FillStage();
        run.Begin();
        run.Run.Until(() => run.Battle.Choice.IsOpen);
        var called = run.Player("called");
        // The called unit must not stand in the line, so it is taken out again before the princess
        // orders it.
        run.Battle.playerUnits.Remove(called);
        run.Battle.princessUnit!.m_UsingPrincessOrder = QorPrincessBattleController2.PrincessType.Player;
        run.Battle.SetPrincessOrderUnit(called);
        Assert.False(run.Battle.Choice.IsOpen);

        run.Pull(called);
        Input.Release();
        run.Run.Until(() => run.Battle.Choice.IsOpen);
        // Her unit counts as a shot but not as a battle shot, and the turn stays at 1. The
        // ordinary throw below raises all three: turn 2, shots 2, battle shots 1.
        Assert.Equal((1, 1, 0, true), (run.Battle.battleTurn, run.Battle.shotCount, run.Battle.battleShotCount, run.Battle.LastPrincessOrder));
        Assert.Equal(QorPrincessBattleController2.PrincessType.None, run.Battle.princessUnit.UsingPrincessOrder());

        run.Shoot(first);
        run.EndTurn();
        Assert.Equal((2, 2, 1), (run.Battle.battleTurn, run.Battle.shotCount, run.Battle.battleShotCount));
        run.Shoot(second);
    }

    [Theory]
    [InlineData(BattleType.NormalBattle, QorBattleManager.BattleState.Lose, 0)]
    [InlineData(BattleType.TreasureShip, QorBattleManager.BattleState.Win, 1)]
    [InlineData(BattleType.DamageTrial, QorBattleManager.BattleState.Win, 1)]
    public void Without_anybody_to_shoot_the_battle_ends(BattleType type, QorBattleManager.BattleState end, int cleared)
    {
        QorDynamicStatusManager.Instance.SelectBattleType = type;
        // The only player unit: once it is thrown, nobody is left for the next throw.
        var fighter = run.Player("first");
        run.Add("enemy", run.Battle.enemyUnits);
        run.Begin();
        run.Shoot(fighter);
        // No next throw can come, so this wait and the next may fail with an exception. Both are
        // dropped on purpose, and the state compared at the end decides.
        Record.Exception(run.EndTurn);
        Record.Exception(() => run.Run.Until(() => run.Battle.battleState != QorBattleManager.BattleState.Battle));
        Assert.Equal((end, cleared), (run.Battle.battleState, run.Battle.clearWaveCount));
    }

    Label ShowHints()
    {
        // Ids 1 to 9 lead to the table "hints", whose rows follow below.
        run.Rules.Tables.textDataEntryArray = [new() { textTableName = "hints", andOverId = 1, andUnderId = 9 }];
        run.Rules.Table("hints", "id mText_JPN", "1 gimmick", "2 enemy", "3 supporter");
        var told = run.Run.Make<Label>();
        // The label serves both as the object that is shown and as the text in it, so a test reads
        // Text from what is returned.
        run.Battle.battleStageGUI = run.Run.Make<QorBattleStageGUI>(strip => (strip.exMessageObject, strip.exMessageLabel) = (told.Object, told));
        return told;
    }

    (TurnRun.Fighter First, TurnRun.Fighter Second) FillStage()
    {
        var (first, second) = (run.Player("first"), run.Player("second"));
        run.Third = run.Player("third");
        run.Player("fourth");
        // The late enemy goes in first, so the order of the list is the reverse of the order of
        // acting, and enemyUnits[0] is the late one.
        run.Add("late enemy", run.Battle.enemyUnits, 3);
        run.Add("early enemy", run.Battle.enemyUnits, 1);
        run.Add("gimmick", run.Battle.gimmickUnits);
        run.Add("pet", run.Battle.petUnits);
        run.Add("supporter", run.Battle.supporterUnits);
        run.Summon("summon of first", 0, UnitType.Player);
        return (first, second);
    }
}
