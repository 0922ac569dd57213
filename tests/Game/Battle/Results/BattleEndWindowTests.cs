/*
 * Plays battles in a ShownBattle and walks through the windows at their end, or at a pause, by
 * touching buttons by name. A plan passed to the constructor sets up stage, record and tickets.
 * Until waits for a state before the next touch, so the order of touches is the order in which the
 * windows must open. Outcomes are read from the states the battle went through, the windows'
 * counters and the user's tickets, while IsReached tells whether a button can still be touched.
 */
using Vantoria.Content.Screens;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Tests.Battle.Manager;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>The windows at a battle's end, each reached through the battle and left with its own buttons.</summary>
public sealed class BattleEndWindowTests
{
    /// <summary>
    /// From 3000 to 4000 new gifts are reached; from 4000 to 4500 there are none, and the score
    /// window leads straight to Result.
    /// </summary>
    [Theory]
    [InlineData(3000, 4000, true)]
    [InlineData(4000, 4500, false)]    // all gifts up to here were given before
    public void A_score_is_told_after_the_win_and_new_gifts_after_the_score(int before, int now, bool hasGifts)
    {
        using var run = new ShownBattle(plan: battle => battle.State.SelectStageLV = battle.State.ScoreBattleRank);
        run.Win();
        run.Battle.Until(State.WinGUI);
        run.Touch("TapNextButton");
        run.Battle.Until(State.ScoreGUI);
        // The scores are written only once ScoreGUI is reached; the touch that follows weighs them
        // and opens either the gift window or the result.
        var score = run.Battle.Record.ultimateInfo;
        (score.HishScore, score.TotalScore) = (before, now);
        run.Touch("TapNextButton");
        if (hasGifts)
        {
            run.Run.Until(() => run.Manager.battleMvpBounusGUI_H!.isShow);
            Assert.False(run.Manager.battleScoreGUI!.isShow);
            run.Touch("TapNextButton");
        }
        run.Run.Until(() => run.Battle.States.Contains(State.Result));
    }

    [Fact]
    public void Gifts_light_up_as_a_score_grows()
    {
        using var run = new ShownBattle();
        var gifts = Objects.Instantiate(Author.Template("Gifts", o => ScoreWindows.Bonuses(o, upright: false))).Get<QorBattleMvpBounusGUI>()!;
        // The count starts at 3000 and has a second to add 1000, so the display stops at 4000 with
        // the second star, index 1, lit.
        gifts.Init(3000, 1000);
        gifts.Show(1000);
        run.Run.Seconds(1);
        Assert.Equal((2, 4000L, MissionText.LitStar),
            (gifts.nowGetIndex, gifts.scoreScr.GetDispNumber(), gifts.starScrs[1].starSprite[0]!.SpriteName));
    }

    /// <summary>
    /// The damage is 12345 in each case. Against a best of 0 it becomes the new best; an equal best
    /// is not beaten, and 50000 stays as it is.
    /// </summary>
    [Theory]
    [InlineData(0, 12345, true)]
    [InlineData(12345, 12345, false)]
    [InlineData(50000, 50000, false)]
    public void A_damage_trial_ends_with_its_damage(long best, long shown, bool isNewBest)
    {
        using var run = new ShownBattle(plan: battle => (battle.State.SelectBattleType, battle.State.DamageTrialMaxDmage) =
            (BattleType.DamageTrial, best));
        run.Win();
        run.Battle.Record.waveDatas![0].totalDamage = 12345;
        run.Battle.Until(State.WinGUI);
        run.Touch("TapNextButton");
        run.Battle.Until(State.DamageTrialGUI);
        var window = run.Manager.battleDamageTrialGUI!;
        run.Run.Until(() => window.nextButtonPermitFlag);
        Assert.Equal((12345L, shown, isNewBest),
            (window.nowDamageAnim.GetDispNumber(), window.highDamageAnim.GetDispNumber(), window.overHighDamageTween!.Object.Active));
        Assert.False(ShownBattle.IsReached("TapPauseButton"));
        run.Touch("TapNextButton");
        run.Run.Until(() => run.Battle.States.Contains(State.Result));
    }

    [Theory]
    [InlineData("TapOkButton", State.Battle)]
    [InlineData("TapCancelButton", State.WinGUI)]
    public void Who_waits_behind_the_last_wave_is_shown_first(string answer, State next)
    {
        // The flag on the record puts SelectExWave between the win and WinGUI: OK leads back into
        // battle, cancel on to the win.
        using var run = new ShownBattle(waves: 2, battle => battle.Record.exWaveFlag = true);
        run.Win();
        run.Battle.Until(State.SelectExWave);
        run.Touch("TapNextButton");
        run.Touch(answer);
        run.Battle.Until(next);
        run.Run.Seconds(1);
        Assert.False(ShownBattle.IsReached(answer));
    }

    [Fact]
    public void A_wave_of_tiaras_is_played_for_a_bet()
    {
        using var run = new ShownBattle(waves: 2, battle =>
        {
            battle.State.SelectBattleType = BattleType.ExTreasureShip;
            // Index 1 is the second wave, the one on offer: one ticket for each step of the bet,
            // out of the 5 the user holds.
            var wave = battle.Record.waveDatas![1];
            (wave.stagePayTicketNumber, wave.stageTiaraNum, wave.stageTiaraPrice) = (1, 10, 50);
            battle.User.saveTicket(true, 5);
        });
        run.Win();
        run.Battle.Until(State.SelectPayWave);
        run.Touch("TapRedTicketChallenge");
        run.Touch("TapPlusButton");
        run.Touch("TapBackButton");
        run.Touch("TapRedTicketChallenge");
        run.Touch("TapPlusButton");
        run.Touch("TapPlusButton");
        run.Touch("TapChallengeButton");
        run.Touch("TapNo");
        run.Touch("TapChallengeButton");
        run.Touch("TapYes");
        run.Battle.Until(State.Battle);
        // Going back dropped the first raise, so 1 and two raises make a bet of 3, which leaves 2
        // of 5 tickets. Had that raise been kept, it would be 4 and 1.
        Assert.Equal((2, 3, 1), (run.User.getTicket(true), run.Manager.Tickets.Bet, run.Manager.nowWaveIndex));
    }

    [Fact]
    public void Tickets_raise_what_was_won()
    {
        using var run = new ShownBattle(plan: battle =>
        {
            battle.Record.waveDatas![0].stageExpValue = 10;
            battle.Record.dropIncreaseData = new() { settingDatas = [new() { useTicket = 1, rate = 2 }, new() { useTicket = 2, rate = 3 }] };
            battle.User.saveTicket(true, 2);
        });
        run.Manager.battleClearGUI!.UpdateExp(DropItemType.ExpWeapon, 4);
        run.Win();
        run.Battle.Until(State.WinGUI);
        run.Touch("TapDropIncereaseButton");
        // The page goes without a choice.
        run.Touch("TapBackButton");
        run.Touch("TapDropIncereaseButton");
        run.Touch("TapArrowButtonR");
        run.Touch("TapArrowButtonR");
        run.Touch("TapNextButton");
        run.Touch("TapCancelButton");
        run.Touch("TapNextButton");
        // Spent elsewhere meanwhile.
        run.User.saveTicket(true, 1);
        // Two tickets are chosen but one is left, so the touch brings up a notice, closed with
        // TapOK, and the raise does not happen.
        run.Touch("TapOKButton");
        run.Touch("TapOK");
        run.User.saveTicket(true, 2);
        run.Touch("TapBackButton");
        run.Touch("TapDropIncereaseButton");
        run.Touch("TapArrowButtonR");
        run.Touch("TapNextButton");
        run.Touch("TapOKButton");
        run.Run.Until(() => run.Manager.battleClearGUI.EndDropIncreaseFlag);
        // One of the two tickets is spent at rate 2: 4 balls count as 8, each worth stageExp.
        Assert.Equal((1, 8L * run.Manager.battleClearGUI.stageExp), (run.User.getTicket(true), run.Manager.battleClearGUI.WeaponGUI.GetNowNumber()));
        // The end flag can come before the page has closed, so the button is checked only after
        // this second wait.
        run.Run.Until(() => !run.Manager.battleClearGUI.DropIncreaseOpenFlag);
        Assert.False(ShownBattle.IsReached("TapDropIncereaseButton"));
        run.Touch("TapNextButton");
        run.Run.Until(() => run.Battle.States.Contains(State.Result));
    }

    [Fact]
    public void A_pause_explains_the_game_and_goes_on()
    {
        using var run = new ShownBattle();
        // Made before the first touch, so that it is there to answer when leaving sends
        // battle_abort.
        var server = new ToldServer(run.Run);
        run.Touch("TapPauseButton");
        run.Touch("TapHelpButton");
        run.Touch("TapTicket");
        run.Touch("TapOKButton");
        run.Touch("TapHelpBackButton");
        run.Touch("TapResumeButton");
        run.Touch("TapPauseButton");
        // A slip beside the other buttons throws nothing away.
        run.Touch("TapWorldButton");
        run.Touch("TapNo");
        run.Touch("TapRetryButton");
        run.Touch("TapNo");
        Assert.True(run.Manager.IsPauseMenuOpen());
        run.Touch("TapWorldButton");
        run.Touch("TapYes");
        server.Answer("battle_abort");
    }

    [Fact]
    public void Without_a_ticket_a_lost_battle_does_not_go_on()
    {
        using var run = new ShownBattle();
        foreach (var unit in run.Manager.playerUnits)
            unit.SetDeadMode();
        // The running state coroutines are stopped first; otherwise they could move the battle on
        // from the state set by hand.
        run.Manager.stopAllBattleStateCoroutine();
        run.Manager.changeBattleState(State.Lose);
        run.Touch("TapContinueButton");
        // The button that would pay with a ticket is out of reach, so the path goes through
        // TapContinueOkButton and its notice back to the defeat.
        Assert.False(ShownBattle.IsReached("TapOkButton"));
        run.Touch("TapContinueOkButton");
        run.Touch("TapOK");
        run.Touch("TapCancelButton");
        run.Touch("TapWorldButton");
        run.Battle.Until(State.LoseToWorld);
    }
}
