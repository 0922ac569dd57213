using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

public sealed class BattleEndTests
{
    [Fact]
    public void A_battle_of_three_waves_is_won_and_taken_down()
    {
        using var run = new SmallBattle(waves: 3);
        var battle = run.Manager;
        run.Start();
        for (var wave = 0; wave < 3; wave++)
        {
            run.Until(State.Battle);
            Assert.Equal((wave, 1), (battle.nowWaveIndex, battle.battleTurn));
            Assert.Equal(wave * 60, battle.princessUnit!.Transform.Position.Z, 5f);
            Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
            Assert.Single(battle.enemyUnits).SetDeadMode();
            run.Run.Frames(2);
        }
        run.Until(State.WinGUI);
        Assert.Equal([State.Init, State.Enter, State.Battle, State.NextWave, State.Enter, State.Battle, State.NextWave, State.Enter, State.Battle,
            State.Win, State.WinGUI],
            run.States);
        Assert.Equal((true, QorDynamicStatusManager.BattleResult.Win, 3), (battle.resultWin, run.State.SelectBattleResult, battle.clearWaveCount));

        var field = battle.battleObjectsNode!;
        battle.DestroyBattle();
        run.Run.Frames(2);
        Assert.Equal((State.None, 0, 0), (battle.battleState, field.Count, battle.playerUnits.Count + battle.enemyUnits.Count));
        Assert.Null(battle.nowWaveScr);
        Assert.DoesNotContain(run.Run.Errors, error => !error.Contains("P_Common") && !error.Contains("P_Winsound"));

        // The party was only parked: the next battle has it again.
        run.Record.ResetData();
        run.Start();
        run.Until(State.Battle);
        Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_would_get_up_at_the_end_of_the_turn_is_not_left_behind_with_the_wave(bool getsUp)
    {
        using var run = new SmallBattle(waves: 2);
        run.Start();
        run.Until(State.Battle);
        // Where attributes count, the fallen stay behind.
        run.Manager.BattleRules.Rank = BattleRankType.Technical;
        var member = run.Manager.playerUnits[1];
        if (getsUp)
            member.Give(BuffType.Resurrection);
        member.hpPower = 0;
        member.SetDeadMode();
        run.Manager.enemyUnits[0].SetDeadMode();
        run.Run.Frames(2);
        run.Until(State.Battle);
        Assert.Equal(getsUp, member.IsRunning());
    }

    [Fact]
    public void Guests_of_the_stage_join_in_the_victory()
    {
        using var run = new SmallBattle();
        run.Start();
        run.Until(State.Battle);
        run.Manager.nowWaveScr!.victoryGuestSupporters =
        [
            new() { guestAssetName = "P_Wolf", position = new(0, 0, 4), scale = 2, popDelayTime = 0.5f }, new(),
        ];
        run.Manager.enemyUnits[0].SetDeadMode();
        run.Until(State.WinGUI);
        run.Run.Until(() => run.Manager.victoryGuestUnits.Count > 0, 5);
        var guest = Assert.Single(run.Manager.victoryGuestUnits);
        Assert.Equal(("win_supporter_0", 2), (guest.Name, guest.GetAvatar()!.GetScale()));
        // The princess stood at -2.
        Assert.Equal(2, guest.Transform.Position.Z, 0.5f);

        run.Manager.DestroyBattle();
        run.Run.Frames(2);
        Assert.True(guest == null);
    }

    [Fact]
    public void Whoever_fell_before_the_victory_is_seen_in_it()
    {
        using var run = new SmallBattle();
        run.Start();
        run.Until(State.Battle);
        var fallen = run.Manager.playerUnits[1];
        var thread = new SceneObject("Thread").With<TrailRenderer>();
        fallen.myRenderers = [thread];
        // As the skill of its fall does.
        fallen.SetDisplay(false, true);
        fallen.SetDeadMode();
        run.Manager.enemyUnits[0].SetDeadMode();
        run.Until(State.WinGUI);
        Assert.Equal((CharaMode.Win, fallen.Object.Layer), (fallen.nowMode, thread.Object.Layer));
    }

    [Theory]
    [InlineData(false, 1, CharaMode.RouletteWait)]
    [InlineData(true, 0, CharaMode.DeadOut)]    // on some stages units are not revived
    public void The_next_wave_finds_the_party_as_it_left_the_last_one(bool isFinal, float hp, CharaMode mode)
    {
        using var run = new SmallBattle(waves: 2);
        UnitRun.Effects(run.Rules, (BuffType.AttackUp, "continue_wave 1"), (BuffType.Poison, "continue_wave 1"));
        var battle = run.Manager;
        run.Start();
        run.Until(State.Battle);
        if (isFinal)
            battle.BattleRules.Attributes.m_BattleType = QorForcedAttributeBattleData.BattleTypes.NotResurrection;
        var (hero, member) = ((QorPlayerBattleController2)battle.playerUnits[0], (QorPlayerBattleController2)battle.playerUnits[1]);
        // What trails behind it in flight is hidden with it.
        var thread = new SceneObject("Thread").With<TrailRenderer>();
        hero.myRenderers = [thread];
        hero.SetDisplay(false, true);
        hero.SetDeadMode();
        member.hpPower = 0.3f;
        foreach (var type in (BuffType[])[BuffType.AttackUp, BuffType.Poison])
            member.buffStatus.Add(new() { buffType = type, restTurn = 9 });
        member.GroupTurnEndAllSkillBuff();
        battle.enemyUnits[0].SetDeadMode();
        run.Until(State.Enter);

        Assert.Equal((hp, mode, !isFinal), (hero.hpPower, hero.nowMode, hero.Object.Active));
        Assert.Equal(hero.Object.Layer, thread.Object.Layer);
        var kept = Assert.Single(member.buffStatus);
        Assert.Equal((1, BuffType.AttackUp, 8), (member.hpPower, kept.buffType, kept.restTurn));
        Assert.Equal(battle.nowStageScr!.playerComaAreaObject!.Transform.Position, member.GetShotPosition());
        // The remaining units close ranks.
        Assert.Equal(60 - 2 - 3 - (isFinal ? 0 : 1.7f), member.GetShotWaitPosition().Z, 3);
    }

    [Theory]
    [InlineData(BattleMenu.ExBossOk, 3)]
    [InlineData(BattleMenu.ExBossCancel, 2)]
    public void The_extra_wave_is_fought_when_the_player_wants_it(BattleMenu answer, int beaten)
    {
        using var run = new SmallBattle(waves: 3);
        var battle = run.Manager;
        run.Record.exWaveFlag = true;
        run.Start();
        for (var wave = 0; wave < 2; wave++)
        {
            run.Until(State.Battle);
            battle.enemyUnits[0].SetDeadMode();
            run.Run.Frames(2);
        }
        // The battle is won already.
        run.Until(State.Win);
        run.Until(State.SelectExWave);
        Assert.Equal(2, battle.nowWaveIndex);
        Assert.Single(battle.enemyUnits);
        battle.NortifyMenuButton(answer, 0);
        run.Run.Frames(1);
        if (answer == BattleMenu.ExBossOk)
        {
            Assert.Equal((State.Battle, false), (battle.battleState, battle.resultWin));
            battle.enemyUnits[0].SetDeadMode();
        }
        run.Until(State.WinGUI);
        Assert.Equal((true, beaten), (battle.resultWin, battle.clearWaveCount));
    }

    [Fact]
    public void Whoever_goes_on_against_the_extra_boss_keeps_the_time_and_the_kicks_with_which_the_stage_was_won()
    {
        using var run = new SmallBattle(waves: 2);
        var (battle, clock) = (run.Manager, run.Run.Make<QorBattleStageCrearTimeGUI>());
        run.Record.exWaveFlag = true;
        run.Start();
        run.Until(State.Battle);
        battle.drawStageClearTimeFlag = true;
        clock.StartMeasurement();
        run.Run.Seconds(1);
        Continue();
        battle.enemyUnits[0].SetDeadMode();
        run.Until(State.SelectExWave);
        var time = clock.GetTimeCount();
        battle.NortifyMenuButton(BattleMenu.ExBossOk, 0);
        run.Run.Frames(1);

        Continue();
        run.Run.Seconds(1);
        Assert.True(time > 0);
        Assert.Equal((time, 2 * 2), (clock.GetTimeCount(), battle.Victory.Windows.MostKicks));

        void Continue()
        {
            Lose(run);
            run.User.saveTicket(true, 1);
            battle.NortifyMenuButton(BattleMenu.ContinueOk, 0);
            run.Run.Frames(1);
            run.Until(State.Battle);
        }
    }

    [Fact]
    public void A_lost_battle_is_continued_then_tried_again_from_its_beginning()
    {
        using var run = new SmallBattle();
        var server = new ToldServer(run.Run);
        var (battle, plan) = (run.Manager, run.Record.waveDatas);
        run.Start();
        run.Until(State.Battle);
        var enemy = battle.enemyUnits[0];
        enemy.hpPower = 7;
        Lose(run);
        Assert.Equal(QorDynamicStatusManager.BattleResult.Lose, run.State.SelectBattleResult);

        // Nothing is paid without a ticket.
        run.User.saveTicket(true, 1);
        Press(BattleMenu.ContinueOk);
        Assert.Equal((0, 1, 1), (run.User.getTicket(true), battle.Tickets.RedToContinue, battle.totalContinueCount));
        Assert.All(battle.playerUnits, unit => Assert.True(unit.IsRunning() && ((QorPlayerBattleController2)unit).powerUpSweets));
        Assert.Equal((enemy, 7), (battle.enemyUnits[0], enemy.hpPower));

        Lose(run);
        (run.User.NavigatingTicketNum, run.State.UseNavigationTicket) = (1, true);
        battle.Tickets.PayAimingGuide();
        battle.NortifyMenuButton(BattleMenu.OverRetry, 0);
        // The battle goes on even when the server did not hear of its end.
        var guide = 1;
        var given = server.Answer("battle_abort", ErrorCode.e_SessionError, () => guide = battle.Tickets.AimingGuide);
        // The next try takes the ticket for the aiming line.
        Assert.Equal((1, 0), (given.Int("retry"), guide));
        Assert.True(run.State.ReGetStartGameData);
        server.Answer("battleplanning", reply: () => run.Record.BattlePlanningHash = SmallBattle.Plan());
        run.Until(State.Battle);
        Assert.Equal((0, 0, 0, 1), (battle.Report.retries, battle.totalContinueCount, battle.nowWaveIndex, battle.battleTurn));
        Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
        Assert.NotEqual(enemy, Assert.Single(battle.enemyUnits));

        void Press(BattleMenu button)
        {
            battle.NortifyMenuButton(button, 0);
            run.Run.Frames(1);
            run.Until(State.Battle);
        }
    }

    static void Lose(SmallBattle run)
    {
        foreach (var unit in run.Manager.playerUnits)
            unit.SetDeadMode();
        run.Manager.stopAllBattleStateCoroutine();
        run.Manager.changeBattleState(State.Lose);
        run.Run.Seconds(5);
    }
}
