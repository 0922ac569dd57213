/*
 * Reads the server's plan into the battle record, replacing the waves, missions and enemies of an
 * earlier one. SetPlan runs the steps in order: SetWaves comes first because SetEnemies fills the
 * waves it creates, and the state becomes Success only after the last step. The helpers report a
 * bad plan by throwing, and SetPlan's single catch turns that into ErrorServer. Members treat
 * absence differently: Needed ones stop the plan, draws keep their former value, and extra drops
 * are emptied.
 */
using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

// The server's plan of a battle, which is sent again when an interrupted battle is restored. Drops and draws are scrambled.
public partial class QorBattleData2
{
    // Stands for the results that an unreadable text held.
    const string UnreadableResults = "88888888";

    /// <summary>The gambler's slot has no result above it.</summary>
    const int LastSlotResult = 8;

    /// <summary>Fills the record from a plan. The exchange ends as a success, or as an error when the plan cannot be played.</summary>
    public void SetPlan(JsonTable? plan)
    {
        // The casts, list indexes and CopyTo calls in the steps below serve as format checks, so
        // they must stay inside this try.
        try
        {
            if (plan is null)
                throw new FormatException("there is none");
            SetWaves(plan);
            SetMissions(plan);
            SetEnemies(plan);
            SetDraws(plan);
            SetExtraDrops(plan);
            plan.Read("coin_buff", ref coinBuff);
            plan.Read("drop_buff", ref dropBuff);
            token = Needed<int>(plan, "token");
            IsBooked = plan.Int("won") > 0;
            plan.Read("otr_token", ref otr_token);
            Copy(plan, "ep", poolEXP);
            friendInfo ??= new();
            friendInfo.SetFriendData(QorDynamicStatusManager.Instance.SelectFriendData);
            state = DataState.Success;
        }
        catch (Exception e)
        {
            QorLogManager.Instance?.LogError("The battle's plan is malformed: " + e.Message);
            // Drops the half-filled waves, so that methods going through waveDatas find none.
            // Other fields set before the failure keep their new values.
            waveDatas = null;
            state = DataState.ErrorServer;
        }
    }

    /// <summary>
    /// A member of another type counts as missing, since the pattern has to match T exactly: a
    /// token sent as text fails just like an absent one.
    /// </summary>
    static T Needed<T>(JsonTable plan, string key) => plan.GetValueOrDefault(key) is T value ? value : throw new FormatException("no " + key);

    // A list longer than its place makes the plan malformed.
    static void Copy(JsonTable plan, string key, int[] to) => (plan.GetValueOrDefault(key) as JsonList)?.Ints().CopyTo(to);

    void SetWaves(JsonTable plan)
    {
        exWaveFlag = plan.Int("ex") > 0;
        // Cleared before AddWaveData is called for the new waves, so that those of an earlier plan
        // do not remain among them.
        waveDatas = null;
        var experience = Needed<JsonList>(plan, "stage_exp").Ints();
        if (experience.Count == 0)
            throw new FormatException("no waves");
        var prices = Needed<JsonList>(plan, "coin_price").Ints();
        var coins = Needed<JsonList>(plan, "coin_pops");
        // The length of stage_exp decides the number of waves. Prices and coin lists must be at
        // least as long, or the index throws and the plan is refused; surplus entries are ignored.
        for (var i = 0; i < experience.Count; i++)
        {
            var wave = AddWaveData();
            var waveCoins = ((JsonList)coins[i]!).Ints();
            wave.stageExpValue = experience[i];
            wave.stageCoinValue = prices[i];
            // Each entry of a wave's list is the number of a coin type, and only the amounts are
            // kept. Two entries of TypeA and one of TypeB give 2 and 1; SetStageCoin chooses the
            // places later.
            wave.stageCoinCountA = waveCoins.Count(coin => coin == (int)StageCoin.TypeA);
            wave.stageCoinCountB = waveCoins.Count(coin => coin == (int)StageCoin.TypeB);
            wave.stageTiaraNum = OfWave("tiara_count");
            wave.stageTiaraPrice = OfWave("tiara_price");
            wave.stagePayTicketNumber = OfWave("pay_ticket_num");

            // The whole list may be absent, which gives 0 for each wave, but a list that is
            // present must have an int for every wave.
            int OfWave(string key) => plan.GetValueOrDefault(key) is JsonList values ? (int)values[i]! : 0;
        }
    }

    void SetMissions(JsonTable plan)
    {
        // New arrays, so a shorter list leaves zeros behind it instead of values of an earlier
        // plan. A list longer than MissionMax throws in CopyTo.
        missions = new int[MissionMax];
        missionValues = new int[MissionMax];
        Needed<JsonList>(plan, "missions").Ints().CopyTo(missions);
        Needed<JsonList>(plan, "mission_values").Ints().CopyTo(missionValues);
    }

    void SetEnemies(JsonTable plan)
    {
        var waves = (plan.GetValueOrDefault("enemy_popinfos") ?? plan.GetValueOrDefault("pr_enemy_popinfos")) as JsonList ?? [];
        // pop_id is the index in the wave's enemyPops, not an enemy's ID. Entries without it are
        // skipped, while one out of range, or a list for a wave that does not exist, makes the
        // plan malformed.
        for (var i = 0; i < waves.Count; i++)
            foreach (var enemy in ((JsonList)waves[i]!).OfType<JsonTable>().Where(enemy => enemy.ContainsKey("pop_id")))
                waveDatas![i].enemyPops[enemy.Int("pop_id")].SetEnemyPopInfo(enemy);
        TakeHunted(waveDatas![0].enemyPops);
        // Counted after TakeHunted, since that can put an enemy in a place that was empty. The
        // array has one slot for each place with an enemy, over all waves.
        defeated_enemy_ids = new int[waveDatas!.Sum(wave => wave.enemyPops.Count(pop => pop.enemyID != 0))];
    }

    /// <summary>All that can be hunted are planned. The chosen one comes to the first place, and leaves what was planned there.</summary>
    static void TakeHunted(EnemyPopInfo2[] pops)
    {
        // Places count from 1 and the array from 0: if place 2 yields 501, pops[1].enemyID becomes
        // 501. Only the ID is replaced, so the drops planned for that place stay. A result of 0 or
        // less keeps the planned enemy.
        if (Run.Hunt.IsOn)
            for (var place = 1; place <= pops.Length; place++)
                if (Run.subjugationData.GetPopIdToSubjugationEnamyID(place) is > 0 and var hunted)
                    pops[place - 1].enemyID = hunted;
    }

    // Results of the gambling units.
    void SetDraws(JsonTable plan)
    {
        if (plan.TryGetValue("lm", out var results))
            resultGamblerSlot = SlotResults(results as JsonList ?? []);
        if (plan.TryGetValue("glm", out results))
            GamblerGirlsSlotData.SetLotResults(results as JsonList);

        // One text can serve several units: each taker gets the same scrambled text and reads it
        // in its own way.
        Give("li", text => gamblerDropInfo = ScrambledText.Numbers(text), GekiChitoseRouletteData.SetDropGoldBoxItemDatas);
        Give("liex", text => gamblerDropInfoEX = ScrambledText.Numbers(text), GekiChitoseRouletteData.SetDropGoldBoxExItemDatas);
        Give("gtcv", text => gamblerGoldenTimeValue = ScrambledText.Number(text, gamblerGoldenTimeValue));

        Give("kgb", EvolvedGamblerSlotData.SetNomalWaveBlackBox);
        Give("kgbex", EvolvedGamblerSlotData.SetExWaveBlackBox);
        Give("kgp", EvolvedGamblerSlotData.SetNomalPlatinumCards);
        Give("kgpex", EvolvedGamblerSlotData.SetExPlatinumCards);
        Give("kgg", EvolvedGamblerSlotData.SetNomalGoldCards);
        Give("kggex", EvolvedGamblerSlotData.SetExGoldCards);

        Give("ggtcv", GamblerGirlsSlotData.SetCrownValue);
        Give("glmpf", GamblerGirlsSlotData.SetLotResultPlatinumBoxFlag);
        Give("glip", GamblerGirlsSlotData.SetDropPlatinumBoxItemDatas, GekiChitoseRouletteData.SetDropPlatinumBoxItemDatas);
        Give("glis", GamblerGirlsSlotData.SetDropRedBoxItemDatas);
        Give("gliw", GamblerGirlsSlotData.SetDropWoodBoxItemDatas);
        Give("glipex", GamblerGirlsSlotData.SetDropPlatinumBoxExItemDatas, GekiChitoseRouletteData.SetDropPlatinumBoxExItemDatas);

        void Give(string key, params ReadOnlySpan<Action<string?>> takers)
        {
            // An absent key calls no taker, so the unit keeps what it had.
            if (plan.ContainsKey(key))
                foreach (var take in takers)
                    take(plan.Text(key));
        }
    }

    // Each text is a hexadecimal number, each digit of its decimal form a result.
    static int[] SlotResults(JsonList texts)
    {
        var digits = new StringBuilder();
        foreach (var text in texts)
            if (long.TryParse(ScrambledText.Plain(text as string), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var number))
            {
                // The text 3039 is 12345 in decimal and adds the results 1, 2, 3, 4 and 5. Leading
                // zeros cannot be carried this way.
                digits.Append(CultureInfo.InvariantCulture, $"{number}");
            }
            else
            {
                QorLogManager.Instance?.LogError($"Slot results cannot be read: {text}");
                // Fills in eight results and goes on, so one bad text does not refuse the whole
                // plan.
                digits.Append(UnreadableResults);
            }
        // A 9 is lowered to 8, and a character that is no digit, such as the minus of a negative
        // number, becomes 8 too.
        return [.. digits.ToString().Select(digit => char.IsAsciiDigit(digit) ? Math.Min(digit - '0', LastSlotResult) : LastSlotResult)];
    }

    // Lists of an earlier plan must not stay, so a missing member empties its list.
    void SetExtraDrops(JsonTable plan)
    {
        extend_box_drops0 = Numbers("ebd0");
        extend_box_drops1 = Numbers("ebd1");
        extend_box_drops_ejbd_0 = Numbers("ejbd0");
        extend_box_drops_ejbd_1 = Numbers("ejbd1");
        extend_box_drops_ebbd_0 = Numbers("ebbd0");
        extend_box_drops_ebbd_1 = Numbers("ebbd1");
        extend_box_drops_ftbd = Numbers("ftbd");
        extend_box_drops_plusone_tb = null;

        var found = List("mtb");
        (extend_box_drops_mtb_0, extend_box_drops_mtb_send_0) = Items(0);
        (extend_box_drops_mtb_1, extend_box_drops_mtb_send_1) = Items(1);

        var boxes = List("abd");
        // Reorders each box to enemy, item, count, the order in which GetAncientBoxDrop and
        // GetDropItemCount read it: "7,2,31" becomes [31, 7, 2]. A malformed box becomes three
        // zeros rather than being left out, so indexes still match the array below.
        ancient_box_drops_abd = boxes?.Select(box => AncientBox(box as string)).ToArray();
        // Runs parallel to the boxes and starts at 0; GetAncientBoxDrop sets 1 for a taken box.
        ancient_box_drops_abd_get = boxes is null ? null : new int[boxes.Count];

        var dresses = ScrambledText.Plain(plan.Text("rtddi"));
        // A piece that is no number becomes 0 and keeps its place, so "12,x,7" gives 12, 0, 7.
        // GetDropItemCount counts only IDs above 0.
        rare_ten_dress_drop_id = dresses == "" ? null : [.. dresses.Split(',').Select(piece => int.TryParse(piece, out var id) ? id : 0)];

        dropIncreaseData.ParseData(List("mtnb"));

        JsonList? List(string key) => plan.GetValueOrDefault(key) as JsonList;

        int[]? Numbers(string key) => plan.ContainsKey(key) ? ScrambledText.Numbers(plan.Text(key)) : null;

        (int[]? Found, int[]? ToSend) Items(int i)
        {
            // The plan may hold fewer than two lists; a missing one gives null for both arrays.
            if (i >= found?.Count || found is null)
                return (null, null);
            var items = Array.ConvertAll(ScrambledText.Numbers(found[i] as string), value =>
            {
                QorDynamicStatusManager.DivideDropItemKindAndId(value, out _, out var item);
                return item;
            });
            // The second array has a zero for each item, so the same index serves both.
            return (items, new int[items.Length]);
        }
    }

    // Sent as drop item, count and enemy.
    static int[] AncientBox(string? text) =>
        ScrambledText.Plain(text).Split(',') is [var first, var second, var third]
        && int.TryParse(first, out var item) && int.TryParse(second, out var count) && int.TryParse(third, out var enemy)
            ? [enemy, item, count]
            : [0, 0, 0];
}
