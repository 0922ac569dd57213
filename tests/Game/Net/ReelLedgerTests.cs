/*
 * Spins seeded casino reels against a test server and compares the medals around each report. The
 * constructor enters the game and stores a rich player, then the test loops through planning,
 * local spins and reporting. Each request of the loop passes through Ask, which may first cut the
 * connection. All cuts draw on one random state, so an added or moved request changes which later
 * ones are hit.
 */
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Game.Tests.Net;

/// <summary>Plays the reels through the game's own requests, some of which get lost. After each report both sides have the same medals.</summary>
public sealed class ReelLedgerTests : IDisposable
{
    const int Spins = 1500, Bet = 100;

    readonly NetRun run = new() { World = FullWorld.Folder };
    RandState chance = new(28);

    public ReelLedgerTests()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        run.Enter();
        // Rested for years to come.
        run.Stored("test-1", player => (player.Wallet.Medals, player.Casino) =
            (100_000_000, new() { BetLimit = 500, Stamina = 10 * Spins, StaminaAt = Clock.Utc.AddYears(9) }));
        Assert.Equal(ErrorCode.s_OK, run.Ask(told => run.Network.CasinoInfo((int)CasinoGameType.Slot, told)));
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Both_sides_agree_whatever_gets_lost()
    {
        var casino = run.State.casinoInfo;
        var slot = casino.casinoSlotData;
        var reels = new ReelGame { HasReported = true };
        (casino.betMedal, casino.GemeType) = (Bet, CasinoGameType.Slot);
        slot.UpdateDefeatInfo();
        var guests = new HashSet<int>();
        // Only the inner loop raises the count, so free games count too and the total may pass
        // 1500.
        for (var spin = 0; spin < Spins;)
        {
            Ask(QorCasinoNetwork.Plan);
            reels.PlannedAt = run.Rules.GetOffsetNowClientTime();
            guests.Add(slot.enemyId);
            do
            {
                Assert.True(reels.Decide());
                spin++;
                slot.slotState = SLOT_STATE.SS_RESULT;
                slot.PostCalcResult(isAbort: false);
            }
            while (slot.IsFreeGame() || !reels.IsReportDue);
            // Taken before the report, while they still come from the client's own reckoning.
            var (medals, hp) = (run.User.CasinoMedal, (slot.enemyId, slot.enemyHp));
            Ask(QorCasinoNetwork.Report);
            // The spin stands on both sides only to show up in the failure message.
            Assert.Equal((spin, medals), (spin, run.User.CasinoMedal));
            // A beaten enemy is replaced by another one.
            Assert.True(hp == (slot.enemyId, slot.enemyHp) || hp.enemyId != slot.enemyId, $"{spin}: {hp} became {slot.enemyId} {slot.enemyHp}");
            slot.UpdateDefeatInfo();
        }
        Assert.Equal(4, guests.Count);
    }

    void Ask(Action<NetWorkCallBack> send)
    {
        // Whatever the second draw gives, the request must still end with OK.
        if (chance.Range(0, 40) == 0)
            run.Cut(arrives: chance.Range(0, 2) == 0);
        Assert.Equal(ErrorCode.s_OK, run.Ask(send));
    }
}
