/*
 * Checks what the battle makes of the reports it gets: hits, healing, blocks and falls from units,
 * and buttons from the windows. Most tests call a Notify or NortifyMenuButton method and then read
 * the wave data, the score or the manager's state. The constructor sets a plan first, because the
 * wave data comes from it. Unit makes fighters that are in no list of the manager, so a test adds
 * them itself where the lists matter.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Tests.Data;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>Reports of units and windows, and their effect on the battle's state.</summary>
public sealed class ReportTests : IDisposable
{
    readonly BattleRun run = new();

    public ReportTests() => run.Battle.SetPlan(run.Plan());

    public void Dispose() => run.Dispose();

    [Fact]
    public void Hits_are_counted_for_the_side_that_takes_them()
    {
        // Round hit points for the wave make the sums below easy to follow.
        var wave = run.Battle.GetWaveData(0)!;
        (wave.totalHp, wave.nowHp) = (1000, 1000);
        var enemy = Unit<QorEnemyBattleController2>(UnitType.Enemy);
        // The first entry of enemyPops belongs to the enemy with popID 1, so the ids count from 1
        // and the entries from 0.
        enemy.popID = 1;
        var player = Unit<QorPlayerBattleController2>(UnitType.Player);

        // A report of death without damage does not mark the enemy as dead in the wave.
        Hit(enemy, 0, 0, dead: true);
        Assert.False(wave.enemyPops[0].deadFlg);
        Hit(enemy, 300, 200, dead: false);
        // The wave loses the real damage, 1000 - 200 = 800, while the 300 that was dealt goes into
        // a sum of its own.
        Assert.Equal((800, 300, 200), (wave.nowHp, wave.totalDamage, wave.totalTureDamage));
        run.Manager.NotifyRecovery(enemy, 50, 50, default, null);
        // Healing goes back into the wave: 800 + 50 = 850, which the last blow then takes in full.
        Assert.Equal(850, wave.nowHp);
        Hit(enemy, 900, 850, dead: true);
        Assert.True(wave.enemyPops[0].deadFlg);

        Hit(player, 70, 60, dead: false);
        // A hit on a player leaves the enemies' hit points alone, and here too the real 60 is
        // counted and not the 70.
        Assert.Equal((0, 60), (wave.nowHp, wave.totalPlayerTureDamage));
    }

    [Fact]
    public void Only_the_blow_that_wins_is_seen_slowly()
    {
        var (first, last) = (Unit<QorEnemyBattleController2>(UnitType.Enemy), Unit<QorEnemyBattleController2>(UnitType.Enemy));
        run.Manager.enemyUnits.AddRange([first, last]);
        // Only in the last wave can a blow win the battle.
        run.Manager.nowWaveIndex = run.Battle.GetWaveCountNotEx() - 1;
        run.Manager.pace = run.Manager.Object.With<BattlePace>();
        // There is one look for each weight, in the order of the enum. All stop for a moment, but
        // only BattleWon has a slow part.
        run.Manager.blowShow = run.Manager.Object.With<BlowShow>(show => show.looks =
            [.. Enum.GetValues<BlowShow.Weight>()
                .Select(weight => new BlowShow.Look { stop = .01f, slow = weight == BlowShow.Weight.BattleWon ? .4f : 0 })]);

        // The other enemy still lives, so this blow wins nothing and time runs on at its full
        // pace.
        Strike(first);
        run.Rules.Run.Frames(10);
        Assert.Equal(1, Time.Scale);
        // Marked as dead only now, so that the next blow is the one that leaves no enemy alive.
        first.SetNowMode(CharaMode.Dead);

        Strike(last);
        run.Rules.Run.Frames(10);
        // After 10 frames the short stop is over and the slow pace of .4 is at work; 100 frames
        // later it has ended by itself.
        Assert.InRange(Time.Scale, 0.1f, 0.5f);
        run.Rules.Run.Frames(100);
        Assert.Equal(1, Time.Scale);

        // Reports the hit before it shows the blow, as one call counts it and the other makes it
        // seen.
        void Strike(QorEnemyBattleController2 enemy)
        {
            Hit(enemy, 1, 1, dead: true);
            run.Manager.ShowBlow(enemy, 1, default, dead: true);
        }
    }

    /// <summary>Where units don't revive by themselves, the turn waits for the heart that a fallen unit leaves.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 3)]
    public void A_fallen_unit_holds_the_turn_for_its_heart(int rules, float time)
    {
        run.Rules.Table("stagedatas", "id suddenly_tecnical_flg", $"101 {rules}");
        // Reads the flags for stage 101, so the table must be written before.
        run.Manager.BattleRules.Attributes.InitializeSet(101, 1);
        Hit(Unit<QorPlayerBattleController2>(UnitType.Player), 1, 1, dead: true);
        // With flag 4 the turn can end 3 seconds from now at the earliest. Without it Earliest may
        // lie in the past, which Max turns into 0.
        Assert.Equal(time, MathF.Max(run.Manager.TurnEnd.Earliest - Time.Now, 0), 0.01);
        run.Rules.Run.Seconds(1);
    }

    [Fact]
    public void Drops_fly_one_after_the_other()
    {
        // The templates are found by the number of their DropItemType, so the array needs a place
        // for each type that is thrown. Only the wooden box has one here.
        var boxes = new SceneObject?[20];
        boxes[(int)DropItemType.WoodBox] = Author.Template("Box", o => o.With<RigidBody>(body => body.IsKinematic = true));
        run.Manager.dropItemPrefabs = boxes;
        // Thrown boxes become children of this node, so its Count tells how many have flown so
        // far.
        var node = run.Manager.Field.Node = new SceneObject("Objects").Transform;
        run.Rules.Run.Make<QorObjectPoolManager>();
        var items = Enumerable.Range(0, 10).Select(_ => new QorDropItem(DropItemType.WoodBox, default, 0, false)).ToList();
        run.Manager.StartRoutine(run.Manager.Drops.Throw(items, null, true));
        run.Rules.Run.Frames(1);
        Assert.Equal(0, node.Count);
        run.Rules.Run.Seconds(0.25f);
        // Some but not all are out after a quarter of a second; a loop that threw all ten at once
        // would fail here.
        Assert.InRange(node.Count, 2, 5);
        run.Rules.Run.Seconds(1);
        Assert.Equal(10, node.Count);
        Assert.InRange(run.Manager.Drops.way, -1, 1);
    }

    [Fact]
    public void A_score_attack_notes_how_it_was_fought()
    {
        run.Manager.nowStageLv = 15;
        var score = run.Battle.ultimateInfo;
        var player = Unit<QorPlayerBattleController2>(UnitType.Player);
        // A block counts as avoided and leaves the stage without damage. The hit of 1 below is
        // enough to end that.
        run.Manager.NotifyBlock(player, default);
        Assert.Equal((1, true), (score.mAvoidCount, score.IsNoDamageStageClear));
        Hit(player, 1, 1, dead: false);
        Assert.False(score.IsNoDamageStageClear);

        run.Manager.ScoreAttackInitializeTapSkillParallelKillCount();
        run.Manager.ScoreAttackIncrementTapSkillParallelKillCount();
        // Two kills, each followed by its own Judge, must not add up to a parallel kill, so Judge
        // has to close the count.
        run.Manager.ScoreAttackJudgeTapSkillParallelKill();
        run.Manager.ScoreAttackIncrementTapSkillParallelKillCount();
        run.Manager.ScoreAttackJudgeTapSkillParallelKill();
        Assert.False(score.IsTapSkillParallelKill);
        // Two kills between one Initialize and one Judge are what counts as parallel.
        run.Manager.ScoreAttackInitializeTapSkillParallelKillCount();
        run.Manager.ScoreAttackIncrementTapSkillParallelKillCount();
        run.Manager.ScoreAttackIncrementTapSkillParallelKillCount();
        run.Manager.ScoreAttackJudgeTapSkillParallelKill();
        Assert.True(score.IsTapSkillParallelKill);
    }

    [Fact]
    public void A_treasure_ship_is_won_when_all_is_taken()
    {
        // No enemy is there, so the battle counts as won, but the ship still holds its coins and
        // is not empty.
        Assert.True(run.Manager.CheckWin());
        Assert.False(run.Manager.Goal.IsShipEmpty);
        // Takes everything: crowns up to the sum of both kinds of coins, and all tiaras.
        var wave = run.Battle.GetWaveData(0)!;
        (wave.totalCrownCount, wave.totalTiaraCount) = (wave.stageCoinCountA + wave.stageCoinCountB, wave.stageTiaraNum);
        Assert.True(run.Manager.Goal.IsShipEmpty);
        // An enemy on board keeps the ship from being empty even when all is taken.
        run.Manager.enemyUnits.Add(Unit<QorEnemyBattleController2>(UnitType.Enemy));
        Assert.False(run.Manager.Goal.IsShipEmpty);
    }

    [Fact]
    public void Who_is_found_by_a_gimmick_is_safe_until_somebody_comes()
    {
        var (found, other) = (Unit<QorPlayerBattleController2>(UnitType.Player), Unit<QorPlayerBattleController2>(UnitType.Player));
        var gimmick = Unit<QorGimmickBattleController2>(UnitType.Gimmick);
        // As long as nobody has been found, not even the gimmick is kept from doing damage.
        Assert.False(run.Manager.IsInvalidatedDamageByAutoNPC(gimmick));
        Assert.True(run.Manager.NotifySearchUnitByGimmick(found, "Guard"));
        // A unit that is already found can't be reported again, not even under another name.
        Assert.False(run.Manager.NotifySearchUnitByGimmick(found, "Another"));
        // The found unit and the gimmick are covered, while the other player can still be hurt.
        Assert.Equal([true, false, true], new QorBattleController2[] { found, other, gimmick }.Select(run.Manager.IsInvalidatedDamageByAutoNPC));

        var wave = run.Rules.Run.Make<GuardedStage>();
        run.Manager.Field.Waves = wave;
        // The routine calls CreateAutoNPC of the stage for the unit that was found, and it waits
        // for the guard to finish.
        var coming = run.Manager.StartRoutine(run.Manager.CheckAndInterruptAutoNPCs(true))!;
        run.Rules.Run.Frames(5);
        Assert.True(run.Manager.IsRunningAutoNPC());
        Assert.True(run.Manager.IsInvalidatedDamageByAutoNPC(found));
        // Gone before it has finished: the battle goes on all the same.
        Objects.Destroy(wave.Guard!.Object);
        run.Rules.Run.Until(() => coming.Done);
        // Once the routine is done, the cover is gone and gimmicks may search again.
        Assert.Equal((false, true), (run.Manager.IsInvalidatedDamageByAutoNPC(found), run.Manager.EnabledSearchGimmick));
    }

    /// <summary>
    /// Of 3 tickets, 1 goes for the wave and 1 to continue, so 1 is left. With 1 held, 1 - 1 - 1
    /// would be below zero, and the held number comes back as it is.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 1, 1)]
    [InlineData(1, 1, 1, 1)]     // more were used than there are: nothing is taken
    public void Continue_tickets_that_are_left(int held, int forWaves, int toContinue, int left)
    {
        var tickets = run.Manager.Tickets;
        // The bet alone is not yet spent; PayWave turns it into tickets used.
        tickets.BetOnWave(BattleTickets.Payment.ContinueTickets, forWaves);
        tickets.PayWave();
        for (var i = 0; i < toContinue; i++)
            tickets.ContinueBattle(BattleTickets.Payment.ContinueTickets);
        run.Rules.User.ContinueTicketNum = held;
        Assert.Equal(left, run.Manager.GetUseContinueTicketNum());
    }

    [Fact]
    public void Windows_of_skills_close_the_choice()
    {
        var manager = run.Manager;
        // The choice has to be open first, or the windows would have nothing to close and open
        // again.
        manager.Choice.Open();
        foreach (var (open, close) in (ReadOnlySpan<(BattleMenu, BattleMenu)>)
            [(BattleMenu.PrincessSkillWindowOpen, BattleMenu.PrincessSkillWindowClose),
                (BattleMenu.NpcSkillWindowOpen, BattleMenu.NpcSkillWindowClose)])
        {
            manager.NortifyMenuButton(open, 0);
            Assert.Equal((false, true), (manager.Choice.IsOpen, manager.princessSkillWindowFlag || manager.npcSkillWindowFlag));
            manager.NortifyMenuButton(close, 0);
            Assert.Equal((true, false), (manager.Choice.IsOpen, manager.princessSkillWindowFlag || manager.npcSkillWindowFlag));
        }

        manager.NortifyMenuButton(BattleMenu.Pause, 0);
        // After the battle the menu is disabled.
        manager.NortifyMenuButton(BattleMenu.MenuResume, 0);
        Assert.True(manager.IsPauseMenuOpen());
        // In the manager's first state MenuResume left the menu open; in Lose the same button
        // closes it.
        manager.battleState = QorBattleManager.BattleState.Lose;
        manager.NortifyMenuButton(BattleMenu.MenuResume, 0);
        Assert.False(manager.IsPauseMenuOpen());
    }

    [Theory]
    [InlineData(BattleMenu.MenuWorld, false)]
    [InlineData(BattleMenu.MenuWorld, true)]
    [InlineData(BattleMenu.MenuRetry, true)]
    public void A_victory_under_the_open_menu_is_not_thrown_away(BattleMenu answer, bool isRecorded)
    {
        var manager = run.Manager;
        // The last wave has no enemies in it, so the battle is already won, whether or not the
        // state says so yet.
        manager.nowWaveIndex = run.Battle.GetWaveCountNotEx() - 1;
        manager.NortifyMenuButton(BattleMenu.Pause, 0);
        var state = isRecorded ? QorBattleManager.BattleState.Win : QorBattleManager.BattleState.Battle;
        manager.battleState = state;
        manager.NortifyMenuButton(answer, 0);
        // The answer closes the menu but changes nothing else: the state stays as it was, so the
        // win can still be recorded.
        Assert.Equal((false, state), (manager.IsPauseMenuOpen(), manager.battleState));
    }

    [Theory]
    [InlineData(BattleType.TreasureShip, false)]
    [InlineData(BattleType.DamageTrial, false)]
    [InlineData(BattleType.NormalBattle, true)]
    public void Where_only_the_result_counts_it_outlasts_the_party(BattleType type, bool isGivenUp)
    {
        var manager = run.Manager;
        Run.SelectBattleType = type;
        // One enemy is left, so nothing is won, and the party below is emptied, so there is nobody
        // to go on.
        manager.enemyUnits.Add(run.Rules.Run.Make<QorEnemyBattleController2>());
        manager.playerUnits.Clear();
        manager.NortifyMenuButton(BattleMenu.Pause, 0);
        manager.battleState = QorBattleManager.BattleState.Battle;
        manager.NortifyMenuButton(BattleMenu.MenuWorld, 0);
        // Leaving ends a normal battle, whose state becomes None. In the other two types the
        // battle goes on to its result.
        Assert.Equal(isGivenUp, manager.battleState == QorBattleManager.BattleState.None);
    }

    [Fact]
    public void Camera_particles_and_stops_last_as_long_as_asked()
    {
        var manager = run.Manager;
        manager.DisallowPlayCameraParticle(2);
        run.Rules.Run.Seconds(1.9f);
        Assert.False(manager.IsAllowPlayCameraParticle());
        run.Rules.Run.Seconds(0.2f);
        Assert.True(manager.IsAllowPlayCameraParticle());

        manager.StartSceneStop(1);
        run.Rules.Run.Seconds(0.5f);
        // Asked for at 0.5 seconds, this longer stop does not extend the one at work: at 1.1
        // seconds the first has run out and time goes on.
        manager.StartSceneStop(10);
        run.Rules.Run.Seconds(0.6f);
        Assert.False(manager.IsSceneStop());
    }

    [Fact]
    public void Debuffs_of_one_effect_hide_each_other()
    {
        var both = new List<QorBuff2> { Buff(BuffType.DefenceDownOneTurn), Buff(BuffType.PursuitZeroDefence), Buff(BuffType.AttackDown) };
        // DefenceDown gets the stronger PursuitZeroDefence, although DefenceDownOneTurn stands
        // before it in the list.
        Assert.Equal(BuffType.PursuitZeroDefence, run.Manager.CheckOverlapBuffTYpe(BuffType.DefenceDown, both)?.buffType);
        // Asked for itself, a type gives another of its group. AttackDown, the only one of its
        // kind in the list, gives null.
        Assert.Equal(BuffType.DefenceDownOneTurn, run.Manager.CheckOverlapBuffTYpe(BuffType.PursuitZeroDefence, both)?.buffType);
        Assert.Null(run.Manager.CheckOverlapBuffTYpe(BuffType.AttackDown, both));
        Assert.Null(run.Manager.CheckOverlapBuffTYpe(BuffType.Poison, both));

        static QorBuff2 Buff(BuffType type) => new() { buffType = type };
    }

    /// <summary>
    /// Damage is the number dealt and real what the unit truly lost. Nobody is named as the
    /// attacker.
    /// </summary>
    void Hit(QorBattleController2 unit, float damage, long real, bool dead) =>
        run.Manager.NotifyDamage(null, unit, damage, 0, real, default, dead, null, QorBattleDamageGUI.AnimeType.None, false);

    /// <summary>
    /// There is no ground or stage here, so the check for units that have left it is switched off.
    /// </summary>
    T Unit<T>(UnitType type) where T : QorBattleController2
    {
        var unit = run.Rules.Run.Make<T>(unit => unit.disableOutCheck = true);
        (unit.myUnitType, unit.nowMode) = (type, CharaMode.Standby);
        return unit;
    }

    /// <summary>
    /// Keeps the guard it makes, so that the test can destroy it while the routine still waits for
    /// it.
    /// </summary>
    sealed class GuardedStage : QorWaveStage
    {
        public QorAutoNPCController? Guard { get; private set; }

        public override QorAutoNPCController? CreateAutoNPC(KeyValuePair<QorBattleController2, string> notice, float positionZ) =>
            Guard = new SceneObject(notice.Value).Add<QorAutoNPCController>();
    }
}
