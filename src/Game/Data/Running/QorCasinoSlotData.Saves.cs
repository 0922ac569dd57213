/*
 * Puts the slot machine's fields into the table that the casino's save fills, under keys beginning
 * with slot_, and reads them back from it. Lists and arrays travel as comma-separated text, flags
 * as 0 or 1. Load mirrors Save key by key, so a field added to one needs its counterpart in the
 * other. The fields enemyLv, maxDefeatCount and toldBet are not stored, and Load leaves them
 * alone.
 */
namespace Vantoria.Game.Data.Running;

// Writes and reads the slot machine's part of the stored casino game.
public partial class QorCasinoSlotData
{
    public void Save(JsonTable table)
    {
        (table["slot_bn"], table["slot_sr"]) = (GetBetNumberString(), string.Join(',', listSlotResult));
        (table["slot_ss"], table["slot_fgc"]) = ((int)slotState, freeGameCount);
        (table["slot_fglc"], table["slot_srsi"]) = (string.Join(',', freeGameLimitCount), string.Join(',', reelStopIndex));
        (table["slot_dei"], table["slot_ei"], table["slot_eh"], table["slot_emh"]) = (defeatEventId, enemyId, enemyHp, enemyMaxHp);
        (table["slot_etd"], table["slot_edc"], table["slot_eadc"]) = (enemyTotalDamage, enemyDefeatCount, enemyAddDefeatCount);
        (table["slot_ecrm"], table["slot_ead"]) = (enemyCompleteRewardMedal, enemyAddDamage);
        (table["slot_str_result"], table["slot_add_medal"]) = (strResult, addMedal);
        (table["slot_enemy_dead"], table["slot_free_game_start"], table["slot_ssm"]) =
            (Flag(isEnemyDead), Flag(isFreeGameStart), Flag(isSendStaminaMax));

        static int Flag(bool value) => value ? 1 : 0;
    }

    public void Load(JsonTable table)
    {
        listBetNumber = [.. Numbers(table.Text("slot_bn"))];
        // Needed because SetSlotResultString ignores empty text: without it, an empty stored plan
        // would leave the previous results in place.
        listSlotResult = [];
        SetSlotResultString(table.Text("slot_sr") ?? "");
        (slotState, freeGameCount) = ((SLOT_STATE)table.Int("slot_ss"), table.Int("slot_fgc"));
        Fill(freeGameLimitCount, table.Text("slot_fglc"));
        Fill(reelStopIndex, table.Text("slot_srsi"));
        (defeatEventId, enemyId, enemyHp, enemyMaxHp) = (table.Int("slot_dei"), table.Int("slot_ei"), table.Int("slot_eh"), table.Int("slot_emh"));
        (enemyTotalDamage, enemyDefeatCount, enemyAddDefeatCount) = (table.Int("slot_etd"), table.Int("slot_edc"), table.Int("slot_eadc"));
        (enemyCompleteRewardMedal, enemyAddDamage) = (table.Int("slot_ecrm"), table.Int("slot_ead"));
        (strResult, addMedal) = (table.Text("slot_str_result") ?? "", table.Int("slot_add_medal"));
        (isEnemyDead, isFreeGameStart, isSendStaminaMax) =
            (table.Int("slot_enemy_dead") == 1, table.Int("slot_free_game_start") == 1, table.Int("slot_ssm") == 1);
        // Not part of the stored game, so a resumed one starts with it off.
        isAutoPlay = false;
    }

    /// <summary>
    /// Overwrites the array in place, as far as both reach: "5" read into [1, 3] gives [5, 3], and
    /// surplus numbers are dropped.
    /// </summary>
    static void Fill(int[] places, string? text)
    {
        int[] numbers = [.. Numbers(text)];
        numbers.AsSpan(0, Math.Min(numbers.Length, places.Length)).CopyTo(places);
    }

    /// <summary>
    /// An unreadable part becomes 0 so that later numbers keep their places: "4,x,6" gives 4, 0, 6.
    /// Empty text gives no numbers, where splitting it would give a single 0.
    /// </summary>
    static IEnumerable<int> Numbers(string? text) =>
        string.IsNullOrEmpty(text) ? [] : text.Split(',').Select(part => int.TryParse(part, out var number) ? number : 0);
}
