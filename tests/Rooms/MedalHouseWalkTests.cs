/*
 * Plays the slot machine and the card table of the casino through the real screens and checks
 * medals, gold, tickets and stamina against what was there before. Open starts a screen from the
 * map without waiting, and Enter then waits for it and returns it. Rest is the common end of a
 * spin, when the slot takes bets again and the scene is idle, and Ask turns a server call with a
 * callback into a step that waits. The tests read the running state through Player, Casino and
 * Slot, which look up the current object at each use and so stay valid after a restart.
 */
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Rooms.Tests;

/// <summary>Through the rooms of the medal house, as a player goes, and out of them in the middle of a game.</summary>
public sealed class MedalHouseWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    static QorCasinoInfo Casino => QorDynamicStatusManager.Instance.casinoInfo;

    static QorCasinoSlotData Slot => Casino.casinoSlotData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Medals_are_found_bought_and_played_for()
    {
        game.EnterRichMap();
        game.Touch("TapEventButton");
        game.Run.Seconds(2);
        game.Tap("Tab2");
        game.Run.Seconds(1);
        Objects.All<QorEventStageIcon>().First(row => row.StageID == (int)CasinoGameType.Slot).TapEvenstStageIcon();
        // The first visit brings some.
        game.Touch("TapCloseButton");
        Enter<QorCasinoEntrance>();
        Assert.Equal(100, Player.CasinoMedal);

        game.Tap("Reels");
        var reels = Enter<QorCasinoSlotScene>();
        Play(reels, spins: 10);
        // The same button starts and stops automatic play. Stamina has to drop below 100, or the
        // recovery bought in BuyAll would have nothing to restore.
        game.Tap("Auto");
        game.Until(() => Casino.stamina <= 75);
        game.Tap("Auto");
        // The last automatic spin may still be turning when the button is tapped, so the purchases
        // wait for its end.
        Rest();
        BuyAll(reels);

        reels.TapBack();
        game.Run.Seconds(1);
        game.Tap("ToCards");
        var table = Enter<QorCasinoPokerScene>();
        for (var hand = 0; hand < 20; hand++)
        {
            // Three turns of two taps are given to each of the twenty hands. The second tap
            // follows without a wait, so it meets a table that may still be busy with the first.
            foreach (var _ in (int[])[1, 2, 3])
            {
                game.Until(() => !table.IsBusy);
                table.TapMainButton();
                table.TapMainButton();
            }
        }
        game.Until(() => !table.IsBusy);
        table.TapBack();
        game.Run.Seconds(1);
        game.Tap("ToMap");
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Whoever_lacks_tickets_at_the_till_is_sent_for_some_and_comes_back_to_it()
    {
        game.EnterRichMap();
        Open(SCENE.CASINO_ENTRANCE);
        var hall = Enter<QorCasinoEntrance>();
        hall.CasinoPurchase.TapCasinoPurchaseButton();
        // The tickets are taken away after the till has opened, so the lack shows up only when the
        // limit is to be raised.
        Player.ChargedTicketNum = 0;
        game.Touch("TapMedalChangeLimitUpButton");
        game.Touch("TapYes");
        var shop = Enter<QorShopMainScene>();
        Assert.True(shop.Things.Shown.Count > 3);
        shop.TapBack();
        // Coming back means that the till is open again, not just that the entrance is shown.
        game.Until(() => Objects.First<QorCasinoEntrance>() is { CasinoPurchase.isShowMove: true });
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>Client and server have the same medals.</summary>
    [Fact]
    public void A_game_that_ends_in_the_middle_costs_and_brings_no_medal()
    {
        // A fixed seed gives the same waiting times in each run, so a failing round can be
        // repeated.
        var chance = new RandState(28);
        game.EnterRichMap();
        for (var end = 0; end < 6; end++)
        {
            Open(SCENE.CASINO_SLOT);
            var reels = Enter<QorCasinoSlotScene>();
            // Medals are bought once; later rounds go on with what is left.
            if (end == 0)
                BuyMedals();
            game.Tap("Auto");
            game.Run.Seconds(chance.Range(1f, 25f));
            // A drawn result is booked, whether it was seen or not. Remaining free spins are played, or given up.
            var isTurning = Slot.slotState is >= SLOT_STATE.SS_SPIN_REEL and < SLOT_STATE.SS_RESULT;
            // These values are read before the restart, because afterwards the slot no longer
            // shows where the game was broken off. Even rounds take the game up again, odd ones
            // give it up.
            var (goesOn, isFree) = (end % 2 == 0, Slot.IsFreeGame());
            // The stake has already left the player's medals while the reels turn, but the win is
            // not yet in them. With 390 medals, a drawn win of 20 and a beaten enemy worth 50, 460
            // are expected; outside the turning states it stays at 390.
            var medals = Player.CasinoMedal + (isTurning ? Slot.addMedal + (Slot.isEnemyDead ? Slot.enemyCompleteRewardMedal : 0) : 0);
            // Only a kept game brings up the question after login, so this decides whether there
            // is a button to touch.
            var wasKept = Casino.CheckData(Player.SelectSlot);
            game.Restart();
            game.EnterLogin();
            game.Tap("Button3");
            if (wasKept)
                game.Touch(goesOn ? "TapYes" : "TapNo");
            // A resumed game leads straight into the slot scene, otherwise the map appears; either
            // ends the reading of news.
            game.ReadNews(() => Eyes.IsOnMap() || Objects.First<QorCasinoSlotScene>() is { SceneMove: false });
            if (Objects.First<QorCasinoSlotScene>() is { } resumed)
            {
                // Remaining free spins run by themselves until the slot takes bets again; going
                // back earlier would break them off.
                Rest();
                resumed.TapBack();
                game.Run.Seconds(1);
                game.Tap("ToMap");
                game.Until(Eyes.IsOnMap);
            }
            // The server is asked first, so that the comparison covers its count as well.
            Ask(done => QorNetWorkAPI.Instance.CasinoInfo((int)CasinoGameType.Slot, done));
            // Free spins that were played on bring wins that could not be known before the
            // restart, so that one case is not compared. The round number in the tuple tells which
            // end failed.
            if (!isFree || !goesOn)
                Assert.Equal((end, medals), (end, Player.CasinoMedal));
        }
    }

    [Fact]
    public void The_reels_play_their_own_tune_whatever_Oriane_wears()
    {
        const int silverHandbell = 2050002;
        game.EnterRichMap();
        // The worn item's tune is started first and given time to play, so the check at the end
        // shows that the slot scene has replaced it.
        QorSpecialItemBGMManager.Instance.StartScpecialItemBGM("P_BGM_MapSelect", true, [silverHandbell]);
        game.Run.Seconds(3);
        Open(SCENE.CASINO_SLOT);
        Enter<QorCasinoSlotScene>();
        game.Run.Seconds(5);
        var sounds = QorSoundManager2.Instance;
        Assert.Contains("Casino", sounds.getAudioSource(sounds.MainBgmID)!.Clip!.Name);
    }

    [Fact]
    public void The_night_bell_is_lit_before_the_free_spins_are_drawn()
    {
        game.EnterRichMap();
        Open(SCENE.CASINO_SLOT);
        var drum = Enter<QorCasinoSlotScene>().slotPlayer.arySlotReel[1];
        BuyMedals();
        Casino.betMedal = 1;
        // Only the show is looked at: the server has planned other spins.
        game.Tap("Lever");
        // The planted result has to wait until the spin is in SS_IDLE, and it must be in place
        // before the reels stop, as the show is built from it.
        game.Until(() => Slot.slotState == SLOT_STATE.SS_IDLE);
        (Slot.isFreeGameStart, Slot.freeGameCount, Slot.isEnemyDead) = (true, 8, false);
        // Looks for the first stop whose following position on strip 1 carries the symbol, and
        // stores that position: if stop 11 is found, position 12 has the symbol and 12 is written.
        // First throws if none of the 60 stops fits.
        Slot.reelStopIndex[1] = 1 + Enumerable.Range(0, 60).First(stop => ReelStrips.Load().At(1, stop + 1, 0) == SLOT_SYMBOL.SS_INTO_SYMBOL);
        game.Until(() => Slot.slotState == SLOT_STATE.SS_FREE_GAME_LOT);
        game.Run.Seconds(.5f);
        // The symbol must be framed while its drum stands still, half a second into the drawing of
        // the free spins.
        Assert.Equal((SLOT_SYMBOL.SS_INTO_SYMBOL, true, false), (drum.At(0).SlotSymbol, drum.At(0).Frame.Enabled, drum.IsAnimation));
    }

    void Play(QorCasinoSlotScene reels, int spins)
    {
        for (var spin = 0; spin < spins; spin++)
        {
            var before = Player.CasinoMedal;
            game.Tap("Lever");
            // Without this check a lever that does nothing would go unnoticed, since Rest would be
            // satisfied at once by the old state.
            Assert.True(reels.IsBusy);
            Rest();
            // From 100 medals with a bet of 1 and a win of 5, 104 must remain; a lost spin adds 0
            // and leaves 99.
            Assert.Equal(before - Casino.betMedal + Slot.addMedal, Player.CasinoMedal);
        }
    }

    /// <summary>Each of the four things.</summary>
    void BuyAll(QorCasinoSlotScene reels)
    {
        // The limit is only a placeholder here. It is read after the medals are bought, so that
        // the 500 are measured from that point.
        var (gold, tickets, bet, limit) = (Player.Gold, Player.getTicket(true), Casino.maxBet, 0);
        reels.TapCasinoPurchaseButton();
        game.Touch("TapBuyMedalButton");
        game.Touch("TapOKButton");
        game.Touch("TapOK");
        limit = Casino.MedalExChangeNow;
        foreach (var thing in (string[])["TapStaminaRecoveryButton", "TapMedalChangeLimitUpButton", "TapBetLimitUpButton"])
        {
            game.Touch(thing);
            // Of two quick clicks, the second buys nothing yet.
            Objects.First<QorDialogYesNO>()!.TapYes();
            // If the quick first and second tap both counted, the sums below would show more than
            // three tickets spent on the three things.
            game.Touch("TapYes");
            game.Touch("TapOK");
        }
        Assert.Equal((gold - 100, tickets - 3, bet + 50, limit + 500, 100),
            (Player.Gold, Player.getTicket(true), Casino.maxBet, Casino.MedalExChangeNow, Casino.stamina));
        reels.CasinoPurchase.TapBackButton();
        game.Run.Seconds(1);
    }

    /// <summary>
    /// Goes past the till and sends the purchase directly. The caller states the gold that remains,
    /// so 1,000,000 becomes 960,000; the player needs at least 40,000.
    /// </summary>
    void BuyMedals() =>
        Ask(done => QorNetWorkAPI.Instance.CasinoPurchase((int)CasinoGameType.Slot, 1, 400, 40_000, Player.Gold - 40_000, -1, -1, done));

    void Ask(Action<NetWorkCallBack> send)
    {
        // The content of the reply is ignored, so a refusal also ends the wait; callers have to
        // check the outcome themselves.
        var isDone = false;
        send(_ => isDone = true);
        game.Until(() => isDone);
    }

    void Rest() => game.Until(() => Slot.slotState == SLOT_STATE.SS_BET && Objects.First<QorCasinoSlotScene>() is { IsBusy: false });

    void Open(SCENE scene)
    {
        var map = Objects.First<QorStageSelectManager>()!;
        // The map must be ready for a choice before another scene is laid over it. The routine is
        // only started here, and the caller waits with Enter.
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        game.Run.Seconds(1);
        map.sController.StartRoutine(map.sController.ChangeAddingScene(scene));
    }

    T Enter<T>() where T : RoomScreen => game.Enter<T>();
}
