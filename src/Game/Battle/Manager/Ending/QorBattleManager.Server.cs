/*
 * Builds the report of a won battle, sends it and books the server's reply. SendBattleResult turns
 * the drops in the battle record into short strings and passes them to the network call together
 * with FinBattleResult as callback. The two share the record's state, which goes from Result to
 * Success or ErrorServer, and the ticket counts noted before sending. On success TakeResult writes
 * money, items and growth to User, and only then are the stage data, the boss notice and the
 * frontier result dealt with.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Reports a won battle.
public partial class QorBattleManager
{
    /// <summary>Reports the battle. When the routine ends, the record tells whether the server has taken the report.</summary>
    public IEnumerator SendBattleResult()
    {
        var battle = BattleRecord;
        // Must be set before the request goes out, because FinBattleResult overwrites it with
        // Success or ErrorServer. The wait below is given the same state.
        battle.state = QorBattleData2.DataState.Result;
        // FinBattleResult only raises these flags, so what an earlier report left in them has to
        // be cleared here.
        Run.GetBattleFreeTicket = Run.GetBattleRedTicket = Run.ReGetStartGameData = false;
        (friendTicketCount, redTicketCount) = (User.getTicket(false), User.getTicket(true));

        bool isEx = battle.CheckSelectExWave(), isTreasure = IsTreasureBattle();
        // Without a count the server books all that the beaten waves held, also what an enemy has walked off with.
        var (gets, directs) = isTreasure || battle.IsSpecialTreasureStage() || battle.HasLostDrops(clearWaveCount)
            ? (battle.GetDropGetsList(), battle.GetDirectDropCount()) : (null, null);
        // Platinum boxes need a second condition, a party that passes the plus-one check; the
        // other two kinds depend on their flag alone.
        var (platinum, platinumEx) = Boxes(GetPlatinumBox && CheckPlatinumBoxPlusOneInBattleParty(),
            isEx ? battle.extend_box_drops1 : battle.extend_box_drops0, ReplacePlatinumPlusOneDict);
        var (jewel, jewelEx) = Boxes(GetJewelBox, isEx ? battle.extend_box_drops_ejbd_1 : battle.extend_box_drops_ejbd_0, ReplaceJewelPlusOneDict);
        var (rag, ragEx) = Boxes(GetRagBag, isEx ? battle.extend_box_drops_ebbd_1 : battle.extend_box_drops_ebbd_0, ReplaceRagBagPlusOneDict);

        QorNetWorkAPI.Instance.BattleResult(Tickets, battleRetryCount, battleShotCount, clearWaveCount, gets, directs,
        [
            ("ebd", platinum), ("ebdex", platinumEx), ("ejbd", jewel), ("ejbdex", jewelEx), ("ebbd", rag), ("ebbdex", ragEx),
            ("ftbd", Comma(battle.extend_box_drops_ftbd)), ("mtn", DropIncrease(battle)), ("mtb", TreasureBoxes(battle)),
            ("ptb", Comma(battle.extend_box_drops_plusone_tb)), ("abd", AncientBoxes(battle)),
            ("rtddi", Comma(battle.rare_ten_dress_drop_id)), ("defeated_enemy_ids", Bracket(battle.defeated_enemy_ids)),
        ], FinBattleResult);
        // The request is answered through the callback, so the routine has to wait here before the
        // stored battle may be ended.
        yield return WaitForServer(QorBattleData2.DataState.Result);
        EndStoredBattle();

        // Contents of the boxes, and the same including the boxes whose contents were replaced.
        (string Plain, string Replaced) Boxes(bool areSent, int[]? drops, Dictionary<int, int> replaced)
        {
            // Empty strings are sent for boxes that were not won, so the keys in the report stay
            // the same.
            if (!areSent || drops is null)
                return ("", "");
            // The dictionary's keys are positions in the list, not drop numbers. Drops 5, 6, 7
            // with the replacement 1 to 9 give "5,6,7" and "5,9,7". The second string stays empty
            // outside treasure battles or when nothing was replaced.
            return (Comma(drops), isTreasure && replaced.Count > 0 ? Comma(drops.Select((drop, i) => replaced.GetValueOrDefault(i, drop))) : "");
        }
    }

    /// <summary>Whether the drops of each enemy are reported separately.</summary>
    internal static bool IsTreasureBattle() => Run.SelectBattleType is BattleType.TreasureShip or BattleType.ExTreasureShip
        or BattleType.ChaseTreasureShip
        or BattleType.DamageTrial or BattleType.TowerCollapse
        || Run.SelectBattleType == BattleType.CheckerBasters && QorGenericFunction.Instance.CheckEvasionCheckerBastersStage(Run.SelectStageID);

    /// <summary>
    /// A null list gives an empty string, as does an empty one.
    /// </summary>
    static string Comma(IEnumerable<int>? values) => string.Join(',', values ?? []);

    /// <summary>Formats the values without zeros; empty when there is no list.</summary>
    static string Bracket(int[]? values) => values is null ? "" : $"[{Comma(values.Where(value => value != 0))}]";

    /// <summary>
    /// Ticket and rate as a pair, such as "3,20"; empty when no increase is in use or its ticket
    /// data is missing.
    /// </summary>
    static string DropIncrease(QorBattleData2 battle) =>
        battle.dropIncreaseData.isUse() && battle.dropIncreaseData.GetUseTicketData() is { } used ? $"{used.useTicket},{used.rate}" : "";

    /// <summary>
    /// A list of one or two lists. The values 3, 0, 4 and a second list with 5 give "[[3,4],[5]]";
    /// without the second it is "[[3,4]]".
    /// </summary>
    static string TreasureBoxes(QorBattleData2 battle)
    {
        if (battle.extend_box_drops_mtb_0 is null || battle.extend_box_drops_mtb_send_0 is null)
            return "";
        // The second list counts only when both of its arrays exist, the same condition as for the
        // first.
        var hasSecond = battle.extend_box_drops_mtb_1 is not null && battle.extend_box_drops_mtb_send_1 is not null;
        return $"[{Bracket(battle.extend_box_drops_mtb_send_0)}{(hasSecond ? "," + Bracket(battle.extend_box_drops_mtb_send_1) : "")}]";
    }

    /// <summary>
    /// Only entries of exactly three numbers are sent. From 1, 2, 3 and 4, 5 comes "[[1,2,3]]"; the
    /// shorter entry is dropped.
    /// </summary>
    static string AncientBoxes(QorBattleData2 battle) => battle.ancient_box_drops_abd is not { } drops ? ""
        : $"[{string.Join(',', drops.Where(drop => drop.Length == 3).Select(drop => $"[{Comma(drop)}]"))}]";

    void FinBattleResult(ErrorCode eCode)
    {
        // The attack value is read before TakeResult, which may store a higher one.
        // KeepFrontierResult needs the value with which the battle was fought.
        var (battle, foughtWith) = (BattleRecord, User.GetAtk());
        // The order matters: TakeResult changes the player's data, so it runs only after the error
        // code and the presence of a reply have been checked.
        if (eCode != ErrorCode.s_OK || battle.BattleResultHash is not { } result || !TakeResult(result))
        {
            // A refused report, a missing reply and a malformed one end alike here, and the start
            // data is marked to be fetched again.
            battle.state = QorBattleData2.DataState.ErrorServer;
            Run.ReGetStartGameData = true;
            return;
        }
        if (User.getTicket(false) > friendTicketCount)
            Run.GetBattleFreeTicket = true;
        if (User.getTicket(true) > redTicketCount)
            Run.GetBattleRedTicket = true;
        if (Run.SelectBattleType != BattleType.NormalBattle)
            QorGenericFunction.Instance.SetEventStageStatusStrforBattleResult(result.List("stage_data"));
        else
            QorGenericFunction.Instance.CheckStageOpen();
        CancelBossNotice();
        KeepFrontierResult(foughtWith);
        // Set last, so that whoever sees Success finds the rest of the reply already booked.
        battle.state = QorBattleData2.DataState.Success;
    }

    /// <summary>The player's new state; false when the reply is malformed.</summary>
    static bool TakeResult(JsonTable result)
    {
        try
        {
            // Read into locals first: a reply without "coin" throws before the player's gold or
            // medals are touched.
            long gold = User.Gold, medals = User.CasinoMedal;
            if (!result.Read("coin", ref gold))
                throw new FormatException("no coin");
            // Medals are optional. The local starts with the present amount, and the outcome of
            // the read is not checked.
            result.Read("ml", ref medals);
            (User.Gold, User.CasinoMedal) = (gold, medals);
            QorNetWorkDataSave.SaveWallet(result, "friend_point", "charged_ticket", "cticket", "gticket", "nticket");
            foreach (var member in result.List("chara_data")?.Tables() ?? [])
            {
                // A member's table can hold both growth and items. Items that belong to no member
                // stand in the reply itself and are taken after the loop.
                TakeGrowth(member);
                TakeItems(member);
            }
            TakeItems(result);
            return true;
        }
        catch (Exception e)
        {
            QorLogManager.Instance?.LogError("The battle's result is malformed: " + e.Message);
            return false;
        }
    }

    static void TakeItems(JsonTable from)
    {
        // A missing list means no items. The level falls back to -1 when the entry has none.
        foreach (var item in from.List("item")?.Tables() ?? [])
            User.SaveItemData(item.Int("item_id"), item.Int("item_level", -1), item.Int("item_num"));
    }

    /// <summary>
    /// Takes the new levels of the player's character and equipment. Each has a table of its own; some servers write its members beside its name.
    /// </summary>
    static void TakeGrowth(JsonTable grown)
    {
        if (grown.ContainsKey("chara"))
        {
            // Both {"chara": {"chara_level": 5}} and {"chara": 1, "chara_level": 5} give level 5:
            // when the value is no table, the surrounding one is read.
            var character = grown["chara"] as JsonTable ?? grown;
            User.SaveLevel(character.Int("chara_level"));
            User.SaveExp(character.Int("chara_exp"));
            User.SaveAtk(character.Int("chara_atk"));
            User.SaveHp(character.Int("chara_hp"));
        }
        foreach (var (kind, id) in (ReadOnlySpan<(string, string)>)
            [("weapon", "weapon_item_id"), ("acce", "acce_item_id"), ("princess", "hime_item_id"), ("hacce", "hacce_item_id")])
        {
            // Equipment that the reply does not mention keeps its stored values.
            if (!grown.TryGetValue(kind, out var own))
                continue;
            var worn = own as JsonTable ?? grown;
            User.SaveItemData(worn.Int(id), itemexp: worn.Int("expball_count"), masterflg: worn.Int("master_flg"));
        }
    }

    /// <summary>The device need not remind the player of a boss that is beaten.</summary>
    static void CancelBossNotice()
    {
        // Places with enemy number 0 are passed over, and a single enemy with other remaining HP
        // than 0 or -1 keeps the notice. Without waves nothing stands against cancelling.
        if (Run.GuerrillaBossNotificationStageID.Contains(Run.SelectStageID)
            && (BattleRecord.waveDatas ?? []).SelectMany(wave => wave.enemyPops).All(pop => pop.enemyID == 0 || pop.TotalHpForRecovery is 0 or -1))
        {
            User.CancelNotifications(EventStageNoticeType.GuerrillaBoss);
        }
    }
}
