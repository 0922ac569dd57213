/*
 * Sums the weights of the result rows, in total and per symbol, then writes each symbol's share as
 * a percentage beside its payout. Digit n of a result belongs to index n - 1 of both label arrays.
 */
namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>All payouts of the reels with their chances, and the guest's gift.</summary>
public class QorCasinoSlotDialogOdds : RoomWindow
{
    const string Chances = "mst_casino_slot_prob";

    /// <summary>Payout and chance of each symbol, beginning with the night bell.</summary>
    public Label[] Odds = [], Probabilities = [];

    public Label Guest, Reward;

    static QorCasinoSlotData Slot => Run.casinoInfo.casinoSlotData;

    internal void Show()
    {
        if (!Open())
            return;
        var results = Tables.GetTableData(Chances)!;
        var (all, found, spins) = (0, new int[Odds.Length], (Fewest: int.MaxValue, Most: 0));
        for (var row = 0; row < results.dataCount; row++)
        {
            var free = results.GetIntFromIndex(row, "free_spins");
            // On some days they begin twice as often.
            var weight = results.GetIntFromIndex(row, "weight") * (free > 0 && Run.HasLuckyReels ? 2 : 1);
            // Takes the doubled weight, so the other chances shrink: free 10 and other 90 become
            // 20 and 90 of 110, or 18.18 % and 81.82 %.
            all += weight;
            // A row counts once per symbol: 117 adds its weight to 1 and 7, so percentages can
            // exceed 100 together. Digits beyond the labels count only in the total.
            foreach (var digit in (results.GetStringFromIndex(row, "result") ?? "").Distinct())
                if (digit - '1' < found.Length)
                    found[digit - '1'] += weight;
            if (free > 0)
                spins = (Math.Min(spins.Fewest, free), Math.Max(spins.Most, free));
        }
        for (var i = 0; i < Odds.Length; i++)
        {
            Odds[i].Text = i == 0 ? $"{spins.Fewest}–{spins.Most}" : $"×{Tables.GetIntFromLabel("mst_casino_slot_odds", i + 1, "odds")}";
            Probabilities[i].Text = $"{100f * found[i] / all:0.00} %";
        }
        Guest.Text = Tables.GetText(Tables.GetIntFromLabel("mst_casino_enemy_model", Slot.enemyId, "name"));
        Reward.Text = $"+{Slot.enemyCompleteRewardMedal:N0}";
    }
}
