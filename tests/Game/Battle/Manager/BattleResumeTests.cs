/*
 * Brings a small battle of two waves to a chosen point, keeps its snapshot as JSON text, and
 * checks what a second battle makes of it. Where a battle is broken off and taken up, the first
 * run is disposed before the second is made, so what the player had done must come out of the
 * text. Make builds the runs, local helpers such as WithPrice prepare both alike, and Resume fills
 * the new QorBattleResume before StartBattle reads it. Other tests look at the snapshot table
 * itself, at a damaged one, or at the kick counter.
 */
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Units;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>The program ends in the middle of a battle and is started again.</summary>
public sealed class BattleResumeTests
{
    /// <summary>
    /// The first value is the state at the break, the second the one the new battle has to reach.
    /// Enter and SelectExWave lead back to Battle, while NextWave, Lose and Win are entered again
    /// as they were.
    /// </summary>
    [Theory]
    [InlineData(State.Battle, State.Battle)]
    [InlineData(State.Enter, State.Battle)]
    [InlineData(State.NextWave, State.NextWave)]
    [InlineData(State.Lose, State.Lose)]
    [InlineData(State.Win, State.Win)]
    [InlineData(State.SelectExWave, State.Battle)]
    public void A_battle_is_taken_up_as_it_was(State killed, State reached)
    {
        string stored;
        using (var run = Make())
        {
            run.Start();
            run.Until(State.Battle);
            var battle = run.Manager;
            battle.battleTurn = 3;
            (run.User.ContinueTicketNum, run.User.Gold) = (1, 555);
            // Two red tickets and one continue ticket are just enough for the three payments that
            // follow. What was paid has to be found again in the second run.
            run.User.saveTicket(true, 2);
            foreach (var payment in (ReadOnlySpan<BattleTickets.Payment>)
                [BattleTickets.Payment.RedTickets, BattleTickets.Payment.RedTickets, BattleTickets.Payment.ContinueTickets])
            {
                battle.Tickets.ContinueBattle(payment);
            }
            // The half is rounded down to a whole number, so that it can be compared exactly after
            // its way through the snapshot.
            var (hero, enemy) = ((QorPlayerBattleController2)battle.playerUnits[0], battle.enemyUnits[0]);
            (hero.hpPower, hero.nowMode) = (MathF.Floor(hero.GetMaxHp() / 2), CharaMode.Shot);
            hero.SetSkillBuff(BuffType.AttackUp, QorBuff2.RestTurnTypes.Default, 2, 1.5f, 1, null, null, null, null, null, null, 0,
                AttributeType.None, NewAttributeType.None);
            hero.Transform.Position = new(0, 3, 9);
            // Less than one hit point, but still alive. Taken over as 0 it would be a dead enemy,
            // so the check below expects it to come back with 1.
            enemy.hpPower = 0.5f;
            battle.playerUnits[1].SetDeadMode();
            // The count belongs to the plan of the wave and not to a unit, so it shows that the
            // record is restored as well as the units.
            run.Record.waveDatas![0].enemyPops[0].getThiefCount = 2;
            // The coroutines of the state so far are stopped before another state is written in
            // directly. ResumeSnapshot then records the battle as if it had ended in the state
            // under test.
            battle.stopAllBattleStateCoroutine();
            battle.battleState = killed;
            battle.ResumeSnapshot(false, true);
            // Turning the table into text makes its values pass through JSON, as they must when
            // nothing in memory outlives the program. It has to happen before the run and its
            // QorBattleResume are gone.
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
            battle.battleState = State.None;
        }

        using var next = Make();
        (next.User.ContinueTicketNum, next.User.Gold) = (5, 1);
        // The second player holds other amounts than the first on purpose: 9 red tickets, 5
        // continue tickets and 1 gold. Equal amounts could not show whether a value was restored,
        // charged or left alone.
        next.User.saveTicket(true, 9);
        Resume(next, stored);
        next.Until(reached);

        var again = next.Manager;
        // The payments of the first run are charged to what the second player holds: 9 - 2 = 7 red
        // tickets and 5 - 1 = 4 continue tickets. Gold is different, for it is replaced by the 555
        // of the snapshot.
        Assert.Equal((7, 4, 555L), (next.User.getTicket(true), next.User.ContinueTicketNum, next.User.Gold));
        Assert.Equal(2, next.Record.waveDatas![0].enemyPops[0].getThiefCount);
        var back = (QorPlayerBattleController2)again.playerUnits[0];
        Assert.Equal(("player", MathF.Floor(back.GetMaxHp() / 2)), (back.Name, back.hpPower));
        // Single also fails if the buff is put on twice, which the value alone would not reveal.
        Assert.Equal(1.5f, Assert.Single(back.buffStatus, buff => buff.buffType == BuffType.AttackUp).buffValue);
        Assert.Equal(CharaMode.Dead, again.playerUnits[1].nowMode);
        Assert.Equal((1, 1), (again.enemyUnits[0].hpPower, again.enemyUnits.Count));
        // By the time the state is reached, taking up must be over, also for Lose and Win, where
        // no further turn follows.
        Assert.False(QorBattleResume.Instance.IsResumeProcess());
        if (killed == State.NextWave)
        {
            // A break between waves has to lead into the second wave. Its index is 1, and the turn
            // starts again at 1 instead of keeping the 3 of the wave before.
            next.Until(State.Battle);
            Assert.Equal((1, 1), (again.nowWaveIndex, again.battleTurn));
        }
    }

    /// <summary>
    /// Each case spoils one entry: a wave index beyond the two waves of the plan, text where a
    /// number belongs, or a list whose second part is no number.
    /// </summary>
    [Theory]
    [InlineData("wave_index", 9)]
    [InlineData("battleTurn", "x")]
    [InlineData("player_hp", "x")]
    [InlineData("mtbResumeLists", "1,x")]
    public void A_damaged_snapshot_goes_and_the_player_is_told(string key, object value)
    {
        using var run = Make();
        // The message needs a dialog with its text and title labels, and a pop-up manager that
        // knows the dialog manager. Without them there would be nothing to open, and the wait for
        // isDialog could not end.
        var dialogs = run.Run.Make<QorDialogManager>(manager => manager.OK = Author.Template("OK", o =>
            o.With<QorDialogOK>(dialog => (dialog.Text, dialog.Title) = (o.Child("Text").With<Label>(), o.Child("Title").With<Label>()))));
        run.Run.Make<QorPopUpManager>(popUps => popUps.DialogManager = dialogs);
        run.Start();
        run.Until(State.Battle);
        run.Manager.ResumeSnapshot(false, true);
        // The snapshot must be there first, otherwise the same check at the end would say nothing
        // about its removal.
        Assert.True(QorBattleResume.Instance.CheckData(0));
        run.Manager.DestroyBattle();
        run.Run.Frames(2);

        // The table is changed after the old battle has been destroyed and before the new one
        // reads it, so just this one entry is wrong.
        QorBattleResume.Instance.resumeHt[key] = value;
        run.Manager.StartBattle(SmallBattle.StageId, 1, 0, true);
        run.Run.Until(() => dialogs.isDialog);
        Assert.False(QorBattleResume.Instance.CheckData(0));
        // Telling the player is not enough: the battle must not have gone on with half of its
        // data.
        Assert.Equal(State.None, run.Manager.battleState);
    }

    [Fact]
    public void The_wave_after_a_break_finds_its_enemies_as_tired_as_any_other()
    {
        string stored;
        using (var run = WithDress())
        {
            run.Start();
            run.Until(State.Battle);
            run.Manager.enemyUnits[0].SetDeadMode();
            // The test takes no snapshot by hand here. It waits until the battle has written its
            // own on the way into the second wave, after the only enemy of the first one died.
            run.Run.Until(() => QorBattleResume.Instance.GetResumeMode() == (int)QorBattleResume.ResumeMode.BattleWaveEnter);
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }
        using var next = WithDress();
        Resume(next, stored);
        // The wait goes on until the player may choose, since the index alone changes before it is
        // certain that the clothes have had their effect. The enemy then has half of 120, which is
        // 60.
        next.Run.Until(() => next.Manager.nowWaveIndex == 1 && next.Manager.Choice.IsOpen);
        Assert.Equal(60, next.Manager.enemyUnits[0].hpPower);

        // It takes half of their hit points.
        static SmallBattle WithDress()
        {
            var run = Make();
            run.Rules.Table("mst_princess_datas", "id pow_type sub_pow_type sub_pow_param", "40 16 0 0");
            run.Rules.Table("itemdatas", "id rank power_lv2", "40 1 5000");
            run.Rules.Own(40, level: 2);
            run.User.CharaInfo!.princessItemId = 40;
            // Enemies get their 120 hit points when Enter is announced, before the clothes take
            // their share. The handler is added in both runs, so the second wave after the break
            // starts from the same number.
            run.Manager.OnChangedBattleState.Add(state =>
            {
                if (state == State.Enter)
                    run.Manager.enemyUnits[0].SetStatus(1, 120, 1, 1, 0, 0, 0);
            });
            return run;
        }
    }

    [Fact]
    public void The_extra_wave_goes_on_with_all_kicks_of_the_battle()
    {
        using var run = Make();
        var strip = run.Run.Make<QorBattleStageGUI>();
        run.Record.exWaveFlag = true;
        (run.Record.waveDatas![0].totalShotCount, run.Record.waveDatas[1].totalShotCount) = (3, 2);
        // The strip has to show the kicks of both waves together, 3 + 2 = 5, and not just the 2 of
        // wave 1.
        new TakenUpCounters(strip, run.Record).Show(wave: 1);
        Assert.Equal(5, strip.nowKickCount);
    }

    /// <summary>What still flies when a turn begins lands in it, and its snapshot is taken already.</summary>
    [Fact]
    public void What_comes_late_is_kept_too()
    {
        using var run = Make();
        run.Start();
        run.Until(State.Battle);
        // An open choice means that the turn has begun, so the recovery that follows comes after
        // the snapshot of this turn.
        run.Run.Until(() => run.Manager.Choice.IsOpen);
        var hero = run.Manager.playerUnits[0];
        hero.hpPower = 1;
        hero.HpRecoveryValue(0, 1, default, null);
        run.Run.Seconds(1);
        // One hit point and one recovered make 2. The test never calls ResumeSnapshot, so the
        // battle itself must have brought the entry up to date.
        Assert.Equal(2, QorBattleResume.Instance.GetLong("player_hp"));
    }

    [Fact]
    public void What_lay_on_the_stage_lies_there_again()
    {
        string stored;
        using (var run = WithThings())
        {
            run.Start();
            run.Until(State.Battle);
            var battle = run.Manager;
            battle.SpawnStageItem(new(0, 2, 5), StageItem.HeartItem, "P_Things:Item");
            // This heart counts as taken already. It must not return, which is why exactly one
            // item, the one at 5, is expected later.
            battle.SpawnStageItem(new(0, 2, 7), StageItem.HeartItem, "P_Things:Item")!.Get<QorItemBattleController2>()!.isHit = true;
            battle.Drops.PutHeart(new(0, 1, 3), true, "P_Things:Heart");
            run.Run.Seconds(1);
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }
        using var next = WithThings();
        Resume(next, stored);
        next.Until(State.Battle);
        Assert.Equal(5, Assert.Single(next.Manager.itemUnits).Transform.Position.Z, 3);
        Assert.Equal(1, QorBattleResume.Instance.GetInt("DeadDropCount"));
        // The dropped heart is not among itemUnits, where Single has just found the other one, so
        // it is looked for among all objects.
        Assert.Equal(3, Objects.All<QorItemBattleController2>().Single(item => item.IsDeadDropItem()).Transform.Position.Z, 3);

        static SmallBattle WithThings()
        {
            var run = Make();
            run.Assets.Pack("P_Things", Thing("Item", StageItem.HeartItem), Thing("Heart", StageItem.DeadHeartItem));
            // Both runs load these bundles beforehand, because the second one has to make the
            // things anew from their paths.
            run.Manager.AddPreLoadAssetBundle(["P_Things:Item", "P_Things:Heart"]);
            return run;
        }

        static Template Thing(string name, StageItem type) => Author.Template(name, o => o.With<QorItemBattleController2>(item =>
        {
            item.itemType = type;
            item.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = item);
        }));
    }

    [Fact]
    public void A_member_in_its_other_form_and_a_helper_are_there_again()
    {
        string stored;
        using (var run = WithHelper())
        {
            run.Start();
            run.Until(State.Battle);
            ((QorPlayerBattleController2)run.Manager.playerUnits[1]).StartTransform(false, null, 0);
            Assert.Equal("npc_24T", run.Manager.playerUnits[1].Name);
            // Turn counts of 3 here and 2 for the helper differ from each other, so a mix-up of
            // the two units would show.
            run.Manager.playerUnits[1].battleTurn = 3;
            var helper = run.Manager.SpawnStageSummon(new(0, 2, 6), "P_Helpers:Helper")!;
            (helper.atkPower, helper.battleTurn) = (12, 2);
            run.Run.Frames(2);
            run.Manager.ResumeSnapshot(false, true);
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }
        using var next = WithHelper();
        Resume(next, stored);
        next.Until(State.Battle);
        var battle = next.Manager;
        Assert.Equal(["player", "npc_24T"], battle.playerUnits.Select(unit => unit.Name));
        Assert.Equal((3, true), (battle.playerUnits[1].battleTurn, battle.playerUnits[1].Object.Active));
        // Both forms have an avatar of their own. The first one must be hidden, or the member
        // would stand on the stage twice.
        Assert.False(next.Assets.Avatars.GetAvatar("npc_24", false)!.Object.Active);
        var back = Assert.Single(battle.summonUnits);
        Assert.Equal((12, 2, 6), (back.atkPower, back.battleTurn, MathF.Round(back.Transform.Position.Z)));

        static SmallBattle WithHelper()
        {
            var run = Make();
            run.MakeChangeling();
            run.Assets.Pack("P_Helpers",
                Author.Template("Helper", o => o.With<QorSummonBattleController2>(helper => (helper.myAssetPath, helper.mySkillManager) =
                    ("P_Helpers:Helper", o.With<QorSkillManager2>(skills => skills.myBattleController = helper)))));
            run.Manager.AddPreLoadAssetBundle(["P_Helpers:Helper"]);
            return run;
        }
    }

    /// <summary>
    /// The price is 2, and the player has 5 red and 4 continue tickets. PayExOk leaves 5 - 2 = 3
    /// red ones, PayExContinueOk leaves 4 - 2 = 2 of the others, and PayExCancel takes nothing and
    /// ends in WinGUI.
    /// </summary>
    [Theory]
    [InlineData(BattleMenu.PayExOk, State.Battle, 3, 4)]
    [InlineData(BattleMenu.PayExContinueOk, State.Battle, 5, 2)]
    [InlineData(BattleMenu.PayExCancel, State.WinGUI, 5, 4)]
    public void A_wave_that_costs_tickets_asks_again_after_a_break(BattleMenu answer, State next, int charged, int others)
    {
        string stored;
        using (var run = WithPrice())
        {
            run.Start();
            run.Until(State.Battle);
            run.Manager.enemyUnits[0].SetDeadMode();
            run.Until(State.SelectPayWave);
            run.Run.Frames(2);
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }
        using var again = WithPrice();
        Resume(again, stored);
        again.Until(State.SelectPayWave);
        again.Run.Frames(2);
        var battle = again.Manager;
        // While the question is open, the battle stands at the second wave already, although
        // nothing has been paid for it.
        Assert.Equal((1, 1), (battle.nowWaveIndex, battle.enemyUnits.Count));
        battle.battleExShipBonusGUI = again.Run.Make<QorBattleExShipBonusGUI>(window => (window.Enabled, window.useTicketNum) = (false, 2));
        battle.NortifyMenuButton(answer, 0);
        again.Until(next);
        Assert.Equal((charged, others), (again.User.getTicket(true), again.User.ContinueTicketNum));
        // A paid wave must also be playable to its end. With it two waves are cleared; after a
        // refusal the battle is still won, but with one.
        if (next == State.Battle)
        {
            battle.enemyUnits[0].SetDeadMode();
            again.Until(State.WinGUI);
        }
        Assert.Equal((true, next == State.Battle ? 2 : 1), (battle.resultWin, battle.clearWaveCount));

        static SmallBattle WithPrice()
        {
            var run = Make();
            run.Record.waveDatas![1].stagePayTicketNumber = 2;
            run.User.saveTicket(true, 5);
            run.User.ContinueTicketNum = 4;
            return run;
        }
    }

    [Fact]
    public void Whoever_has_declined_the_extra_boss_is_not_asked_again()
    {
        string stored;
        using (var run = WithExtraBoss())
        {
            run.Start();
            run.Until(State.Battle);
            run.Manager.enemyUnits[0].SetDeadMode();
            run.Until(State.SelectExWave);
            run.Manager.NortifyMenuButton(BattleMenu.ExBossCancel, 0);
            // No frame runs between the refusal and this line, so the refusal has to be in the
            // table as soon as the button has been handled.
            stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }
        using var again = WithExtraBoss();
        var isAsked = false;
        // The handler is added before the battle is taken up, so that no state escapes it. The
        // flag stays set once the question has appeared, even if other states follow.
        again.Manager.OnChangedBattleState.Add(state => isAsked |= state == State.SelectExWave);
        Resume(again, stored);
        again.Until(State.WinGUI);
        Assert.Equal((false, true, 1), (isAsked, again.Manager.resultWin, again.Manager.clearWaveCount));

        static SmallBattle WithExtraBoss()
        {
            var run = Make();
            run.Record.exWaveFlag = true;
            return run;
        }
    }

    static void Resume(SmallBattle run, string stored)
    {
        // QorBattleResume.Instance must already belong to the new run, so Make comes before this.
        // The table is set before StartBattle, whose last argument makes it take the battle up.
        QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(stored)!;
        run.Manager.StartBattle(SmallBattle.StageId, 1, 0, true);
    }

    static SmallBattle Make()
    {
        var run = new SmallBattle(waves: 2);
        // The plan is set before the start because some tests change waveDatas before there is a
        // battle.
        run.Record.SetPlan(SmallBattle.Plan(waves: 2));
        run.Run.Make<QorBattleResume>();
        // Without the finished tutorial a paused program keeps no battle, as the tests of the
        // battle screen show.
        run.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        return run;
    }
}
