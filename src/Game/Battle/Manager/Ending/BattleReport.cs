using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Tells the server how a battle ended, and takes what it answers. What only the report needs is kept here until then.</summary>
internal sealed class BattleReport(QorBattleManager battle)
{
    public readonly AddedBoxes Platinum = new(), Jewels = new(), RagBags = new();

    /// <summary>How often the player has begun this battle anew.</summary>
    internal int retries;

    /// <summary>Seed with which the result screen replaces drops; stored, so that a battle that is taken up gives the same items.</summary>
    internal int seed;

    /// <summary>The player's tickets before the result was reported.</summary>
    internal int freeTickets, redTickets;

    /// <summary>What enemies with many thieves carry, as it was planned.</summary>
    internal int[] carried = [];

    /// <summary>The drops of each enemy are reported separately.</summary>
    public static bool IsByEnemy => Run.SelectBattleType is BattleType.TreasureShip or BattleType.ExTreasureShip or BattleType.ChaseTreasureShip
        or BattleType.DamageTrial or BattleType.TowerCollapse
        || Run.SelectBattleType == BattleType.CheckerBasters && QorGenericFunction.Instance.CheckEvasionCheckerBastersStage(Run.SelectStageID);

    public void Begin()
    {
        seed = Rand.Range(1, int.MaxValue);
        carried = [.. Run.BattleData.extend_box_drops_mtb_0 ?? []];
    }

    /// <summary>Reports a victory. When the routine ends, the record tells whether the server has taken the report.</summary>
    public IEnumerator SendResult()
    {
        var record = Run.BattleData;
        record.state = QorBattleData2.DataState.Result;
        Run.GetBattleFreeTicket = Run.GetBattleRedTicket = Run.ReGetStartGameData = false;
        (freeTickets, redTickets) = (User.getTicket(false), User.getTicket(true));

        var isEx = record.CheckSelectExWave();
        // Without a count the server books all that the beaten waves held, also what an enemy has walked off with.
        var (gets, directs) = IsByEnemy || record.IsSpecialTreasureStage() || record.HasLostDrops(battle.clearWaveCount)
            ? (record.GetDropGetsList(), record.GetDirectDropCount()) : (null, null);
        var (platinum, platinumEx) = battle.CheckPlatinumBoxPlusOneInBattleParty()
            ? Platinum.Told(isEx ? record.extend_box_drops1 : record.extend_box_drops0) : ("", "");
        var (jewel, jewelEx) = Jewels.Told(isEx ? record.extend_box_drops_ejbd_1 : record.extend_box_drops_ejbd_0);
        var (rag, ragEx) = RagBags.Told(isEx ? record.extend_box_drops_ebbd_1 : record.extend_box_drops_ebbd_0);

        QorNetWorkAPI.Instance.BattleResult(battle.Tickets, retries, battle.battleShotCount, battle.clearWaveCount, gets, directs,
        [
            ("ebd", platinum), ("ebdex", platinumEx), ("ejbd", jewel), ("ejbdex", jewelEx), ("ebbd", rag), ("ebbdex", ragEx),
            ("ftbd", Comma(record.extend_box_drops_ftbd)), ("mtn", DropIncrease(record)), ("mtb", TreasureBoxes(record)),
            ("ptb", Comma(record.extend_box_drops_plusone_tb)), ("abd", AncientBoxes(record)),
            ("rtddi", Comma(record.rare_ten_dress_drop_id)), ("defeated_enemy_ids", Bracket(record.defeated_enemy_ids)),
        ], TakeAnswer);
        yield return WaitWhile(QorBattleData2.DataState.Result);
        BattleKeeper.End();
    }

    /// <summary>The running battle is given up.</summary>
    public IEnumerator SendAbort() => SendAbort(new()
    {
        Token = Run.BattleData.token,
        OtrToken = Run.BattleData.otr_token,
        BattleRetryCount = retries,
        NowWaveIndex = battle.nowWaveIndex,
        UsePremiumTicketNum = battle.Tickets.RedToContinue,
        UserContinueTicketNum = battle.Tickets.ContinueTicketsToContinue,
        UsePayWaveTicket = battle.Tickets.WavePayment,
        UseNavigatingTicket = battle.Tickets.AimingGuide,
        UseTiaraTicketBetNum = battle.Tickets.Bet,
        SelectBattleType = Run.SelectBattleType,
    });

    public static IEnumerator SendAbort(BattleAbortData abort)
    {
        Run.BattleData.state = QorBattleData2.DataState.Result;
        Run.ReGetStartGameData = false;
        QorNetWorkAPI.Instance.BattleAbort(abort, end =>
        {
            // The battle ends without waiting for this report. If it fails, the player's state is requested again.
            if (end != ErrorCode.s_OK)
                Run.ReGetStartGameData = true;
            Run.BattleData.state = QorBattleData2.DataState.Success;
        });
        yield return WaitWhile(QorBattleData2.DataState.Result);
        BattleKeeper.End();
    }

    /// <summary>Waits for the server's answer.</summary>
    public static IEnumerator WaitWhile(QorBattleData2.DataState running)
    {
        while (Run.BattleData.state == running)
            yield return null;
    }

    static string Comma(IEnumerable<int>? values) => string.Join(',', values ?? []);

    /// <summary>Formats the values without zeros; empty when there is no list.</summary>
    static string Bracket(int[]? values) => values is null ? "" : $"[{Comma(values.Where(value => value != 0))}]";

    static string DropIncrease(QorBattleData2 record) =>
        record.dropIncreaseData.isUse() && record.dropIncreaseData.GetUseTicketData() is { } used ? $"{used.useTicket},{used.rate}" : "";

    static string TreasureBoxes(QorBattleData2 record)
    {
        if (record.extend_box_drops_mtb_0 is null || record.extend_box_drops_mtb_send_0 is null)
            return "";
        var hasSecond = record.extend_box_drops_mtb_1 is not null && record.extend_box_drops_mtb_send_1 is not null;
        return $"[{Bracket(record.extend_box_drops_mtb_send_0)}{(hasSecond ? "," + Bracket(record.extend_box_drops_mtb_send_1) : "")}]";
    }

    static string AncientBoxes(QorBattleData2 record) => record.ancient_box_drops_abd is not { } drops ? ""
        : $"[{string.Join(',', drops.Where(drop => drop.Length == 3).Select(drop => $"[{Comma(drop)}]"))}]";

    void TakeAnswer(ErrorCode end)
    {
        var (record, foughtWith) = (Run.BattleData, User.GetAtk());
        if (end != ErrorCode.s_OK || record.BattleResultHash is not { } result || !TakeResult(result))
        {
            record.state = QorBattleData2.DataState.ErrorServer;
            Run.ReGetStartGameData = true;
            // The map praises only a victory that counts.
            Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
            QorBattleManager.KeepHuntResult();
            return;
        }
        if (User.getTicket(false) > freeTickets)
            Run.GetBattleFreeTicket = true;
        if (User.getTicket(true) > redTickets)
            Run.GetBattleRedTicket = true;
        if (Run.SelectBattleType != BattleType.NormalBattle)
            QorGenericFunction.Instance.SetEventStageStatusStrforBattleResult(result.List("stage_data"));
        else
            QorGenericFunction.Instance.CheckStageOpen();
        CancelBossNotice();
        battle.Frontier.KeepResult(foughtWith);
        QorBattleManager.KeepHuntResult();
        record.state = QorBattleData2.DataState.Success;
    }

    /// <summary>The player's new state; false when the reply is malformed.</summary>
    static bool TakeResult(JsonTable result)
    {
        try
        {
            long gold = User.Gold, medals = User.CasinoMedal;
            if (!result.Read("coin", ref gold))
                throw new FormatException("no coin");
            result.Read("ml", ref medals);
            (User.Gold, User.CasinoMedal) = (gold, medals);
            QorNetWorkDataSave.SaveWallet(result, "friend_point", "charged_ticket", "cticket", "gticket", "nticket");
            foreach (var member in result.List("chara_data")?.Tables() ?? [])
            {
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
            var character = grown["chara"] as JsonTable ?? grown;
            User.SaveLevel(character.Int("chara_level"));
            User.SaveExp(character.Int("chara_exp"));
            User.SaveAtk(character.Int("chara_atk"));
            User.SaveHp(character.Int("chara_hp"));
        }
        foreach (var (kind, id) in (ReadOnlySpan<(string, string)>)
            [("weapon", "weapon_item_id"), ("acce", "acce_item_id"), ("princess", "hime_item_id"), ("hacce", "hacce_item_id")])
        {
            if (!grown.TryGetValue(kind, out var own))
                continue;
            var worn = own as JsonTable ?? grown;
            User.SaveItemData(worn.Int(id), itemexp: worn.Int("expball_count"), masterflg: worn.Int("master_flg"));
        }
    }

    /// <summary>The device need not remind the player of a boss that is beaten.</summary>
    static void CancelBossNotice()
    {
        if (Run.GuerrillaBossNotificationStageID.Contains(Run.SelectStageID)
            && (Run.BattleData.waveDatas ?? []).SelectMany(wave => wave.enemyPops).All(pop => pop.enemyID == 0 || pop.TotalHpForRecovery is 0 or -1))
        {
            User.CancelNotifications(EventStageNoticeType.GuerrillaBoss);
        }
    }

    /// <summary>Boxes of one kind that members of the party add to those that were found.</summary>
    internal sealed class AddedBoxes
    {
        /// <summary>What is given in place of the planned item, by the number of the box.</summary>
        public readonly Dictionary<int, int> Replaced = [];

        /// <summary>Set when the drops are sorted: something was found that there can be more of.</summary>
        public bool AreGiven { get; set; }

        /// <summary>What they hold, as planned and as it was replaced.</summary>
        public (string Plain, string Replaced) Told(int[]? drops) => !AreGiven || drops is null ? ("", "")
            : (Comma(drops), IsByEnemy && Replaced.Count > 0 ? Comma(drops.Select((drop, i) => Replaced.GetValueOrDefault(i, drop))) : "");
    }
}
