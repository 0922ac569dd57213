/*
 * Collects everything a battle has dropped into one list per kind of display and counts the boxes.
 * The constructor does all the work through Sort: the enemies' drops come first, because they fill
 * platinums, jewels, ragBags and hasThief, on which the additional boxes depend. Slot games,
 * ancient boxes, additional boxes and experience follow, and thieves come near the end. Some steps
 * also write to the battle's record and report, so a run does more than fill the lists.
 */
namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>
/// Sorts the drops of a battle. It runs twice: after the victory, for the offer to increase them, and for the result. Both runs and the report to the
/// server agree, because random numbers follow the battle's seed.
/// </summary>
internal sealed class ResultDrops
{
    /// <summary>Thieves that an enemy has to lose before a box more is given, and before two are.</summary>
    const int ThievesForBox = 5, ThievesForTwoBoxes = 6;

    /// <summary>
    /// These follow the look of the box rather than its origin; rainbow also takes the kinds for
    /// which QueueOf has no list.
    /// </summary>
    public readonly List<ST_BATTLE_RESULT_ITEM_DATA> weapon = [], acce = [], prince = [], princeAcce = [], cheap = [],
        normal = [], rich = [], rainbow = [];

    /// <summary>Boxes as a reward for the battle; doubled ones are added.</summary>
    public int boxCount;

    readonly QorBattleManager? battle;
    readonly QorDynamicStatusManager run = QorDynamicStatusManager.Instance;
    readonly QorBattleData2 record;

    /// <summary>The second run, which records the given items for the report.</summary>
    readonly bool isResult;

    readonly int stageExp;
    readonly bool hasPlusOne;

    /// <summary>An additional box contains only items that have dropped in this battle.</summary>
    readonly bool isReplaced;

    /// <summary>
    /// Ids that enemies dropped in such boxes, duplicates included, so an item that dropped twice
    /// is twice as likely to be drawn as a replacement.
    /// </summary>
    readonly List<int> platinums = [], jewels = [], ragBags = [];
    bool hasThief;

    /// <summary>Separate random state, so that the battle's own sequence stays the same.</summary>
    RandState itemReplaceRandSeed;

    public ResultDrops(bool isResult)
    {
        this.isResult = isResult;
        battle = QorBattleManager.Instance;
        record = run.BattleData;
        stageExp = record.GetStageExpValue();
        hasPlusOne = CheckEnableBoxPlusOne();
        // Set before Sort, as checkDropItemId is given a list to compare with only when this
        // holds.
        isReplaced = hasPlusOne && BattleReport.IsByEnemy;
        Sort();
    }

    /// <summary>Where an enemy may escape, a box more is only given when none has.</summary>
    public static bool CheckEnableBoxPlusOne()
    {
        // Other battle types pass at once. In these two, empty places (enemyID 0) are ignored, and
        // missing wave data counts as no escape.
        var run = QorDynamicStatusManager.Instance;
        return run.SelectBattleType is not (BattleType.ChaseTreasureShip or BattleType.DamageTrial)
            // -1: hit points were not counted.
            || (run.BattleData.waveDatas ?? []).All(wave => wave.enemyPops.All(pop => pop.enemyID == 0 || pop.TotalHpForRecovery is 0 or -1));
    }

    /// <summary>True for dropped items; without a list all count as dropped.</summary>
    static bool checkDropItemId(List<int>? dropList, int checkId) => dropList == null || dropList.Contains(checkId);

    void Sort()
    {
        AddEnemyDrops();
        AddGamblerSlot();
        SetItemQueueForGamblerGirls();
        SetItemQueueForGekiChitose();
        SetItemQueueForGamblerEvo();
        AddAncientBoxes();
        // Has to come before AddPlusOnes, which draws from this state; without a battle the seed
        // is 0.
        CalcRandomSeed(battle.Alive()?.GetItemReplaceRandSeed() ?? 0);
        AddPlusOnes();
        if (record.summaryDropItemSystem is [_, var weapons, var dresses, var accessories, var goods, ..])
            AddExperience(weapons, dresses, accessories, goods);
        // Comes before AddThieves, so that the boxes added here can be doubled and drawn there as
        // well.
        if (!AddCarriedThieves())
            return;
        AddThieves();
        if (hasPlusOne)
            AddAll(record.extend_box_drops_ftbd, DropItemType.plusForcedThief);
        if (record.PlayerPrincessDreamCount > 0 || record.FriendPrincessDreamCount > 0)
            AddAll(record.rare_ten_dress_drop_id?.Where(id => id > 0), DropItemType.rare10DressDrop);
    }

    void AddEnemyDrops()
    {
        foreach (var wave in record.waveDatas ?? [])
        {
            for (var enemy = 0; enemy < wave.enemyPops.Length; enemy++)
                AddDropsOf(wave.enemyPops[enemy], enemy);
        }
        if (battle.Alive()?.Report is not { } report)
            return;
        // Tells the report which additional boxes apply; this has to wait until all waves have
        // filled the lists.
        report.Platinum.AreGiven = hasPlusOne && platinums.Count > 0;
        (report.Jewels.AreGiven, report.RagBags.AreGiven) = (jewels.Count > 0, ragBags.Count > 0);
    }

    void AddDropsOf(EnemyPopInfo2 pop, int enemy)
    {
        for (var i = 0; i < pop.getinfo.Length; i++)
        {
            // Zero marks a drop that was not collected.
            if (pop.getinfo[i] == 0)
                continue;
            // One number in dropinfo holds both kind and id. An id of 0 stands for experience, and
            // the stage's value takes its place.
            QorDynamicStatusManager.DivideDropItemKindAndId(pop.dropinfo[i], out var kind, out var id);
            if (id == 0)
                id = stageExp;
            // Counted even if QueueOf has no list for the kind, in which case the box isn't
            // displayed.
            if (IsBox(kind))
                boxCount++;
            if (kind == DropItemType.ThiefBox)
                hasThief = true;
            SeenOf(kind)?.Add(id);
            // The first two values tell which enemy of its wave and which of its drops this was;
            // boxes from other sources have 0 for both.
            QueueOf(kind)?.Add(new(enemy, i, id, kind));
        }
    }

    void AddGamblerSlot()
    {
        if (record.IndexGamblerSlot <= 0
            || record.summaryGamblerSlot is not [var golds, var moreGolds, var weapons, var dresses, var accessories, var goods, ..])
            return;
        // The first list gives just its gold boxes. From the second, every kind is taken, but
        // shown as a gold box.
        AddGolds(record.gamblerDropInfo, golds, onlyGold: true);
        AddGolds(record.gamblerDropInfoEX, moreGolds, onlyGold: false);
        AddExperience(weapons, dresses, accessories, goods);
    }

    void AddGolds(int[]? values, int count, bool onlyGold)
    {
        if (values == null)
            return;
        for (var i = 0; i < count && values.Length > 0; i++)
        {
            // The values repeat when there are fewer than count: 5 boxes from 3 values take the
            // indexes 0, 1, 2, 0, 1.
            QorDynamicStatusManager.DivideDropItemKindAndId(values[i % values.Length], out var kind, out var id);
            if (!onlyGold || kind == DropItemType.GoldBox)
                rich.Add(new(0, 0, id, DropItemType.GoldBox));
        }
        // The full count is added, including boxes that the filter left out.
        boxCount += count;
    }

    void SetItemQueueForGamblerGirls()
    {
        if (record.GamblerGirlsSlotData is not { LotResultIndex: > 0 } slot)
            return;
        // Drops of other kinds are counted by AddBox, but not displayed.
        foreach (var drop in slot.GetAllDropItemDatas())
            AddBox(drop.Type is DropItemType.WoodBox or DropItemType.SilverBox or DropItemType.PlatinumBox, drop.Type, drop.ItemId);
    }

    void SetItemQueueForGekiChitose()
    {
        if (record.GekiChitoseRouletteData is not { } roulette || !roulette.IsPlayRoulette())
            return;
        foreach (var drop in roulette.GetAllDropItemDatas())
            AddBox(drop.Type is DropItemType.GoldBox or DropItemType.PlatinumBox, drop.Type, drop.ItemId);
    }

    void SetItemQueueForGamblerEvo()
    {
        if (record.EvolvedGamblerSlotData is not { } cards)
            return;
        // Has to happen before the lists below are read, since it may change the items in them.
        if (cards.IsUse() && record.exWaveSelectResult == 1 && battle.Alive()?.resultWin == true)
            cards.ChangeExItem();
        AddAll(Items(cards.dropGoldBox), DropItemType.evoRich);
        AddAll(Items(cards.dropPlatinumBox), DropItemType.evoPlatinum);
        AddAll(Items(cards.dropJewelBox), DropItemType.evoJewel);
        AddAll(Items(cards.dropRagBag), DropItemType.evoragBag);
        // The third number applies to all four kinds of experience alike.
        if (cards.playCardsGui is [_, _, var balls, ..])
            AddExperience(balls, balls, balls, balls);

        static IEnumerable<int>? Items(List<QorEvolvedGamblerSlotData.CardBox>? boxes) =>
            boxes?.Where(box => box.itemId > 0).Select(box => box.itemId);
    }

    void AddAncientBoxes()
    {
        if (record.ancient_box_drops_abd is not { } boxes || record.ancient_box_drops_abd_get is not { } taken)
            return;
        for (var i = 0; i < boxes.Length && i < taken.Length; i++)
        {
            // An entry has exactly three values, the last two being item and number. An entry {x,
            // 40, 3} that was taken gives item 40 three times.
            if (taken[i] > 0 && boxes[i] is [_, var item, var count] && count > 0)
                AddAll(Enumerable.Repeat(item, count), record.GetAncientBoxIconDropItemType(boxes[i]));
        }
    }

    void CalcRandomSeed(int seed) => itemReplaceRandSeed = new RandState(seed);

    int GetItemReplaceRange(int min, int max) => itemReplaceRandSeed.Range(min, max);

    void AddPlusOnes()
    {
        if (!hasPlusOne)
            return;
        var withExtraWave = record.CheckSelectExWave();
        // The three kinds draw from one random state, so their order decides which items are
        // drawn. Platinum boxes also need a party that grants them.
        if (platinums.Count > 0 && battle.Alive() is { } party && party.CheckPlatinumBoxPlusOneInBattleParty())
            AddPlusOne(withExtraWave ? record.extend_box_drops1 : record.extend_box_drops0, platinums, party.Report.Platinum.Replaced,
                DropItemType.plusplatinum);
        if (jewels.Count > 0)
            AddPlusOne(withExtraWave ? record.extend_box_drops_ejbd_1 : record.extend_box_drops_ejbd_0, jewels,
                battle.Alive()?.Report.Jewels.Replaced, DropItemType.plusJewel);
        if (ragBags.Count > 0)
            AddPlusOne(withExtraWave ? record.extend_box_drops_ebbd_1 : record.extend_box_drops_ebbd_0, ragBags,
                battle.Alive()?.Report.RagBags.Replaced, DropItemType.plusRagBag);
    }

    void AddPlusOne(int[]? items, List<int> seen, Dictionary<int, int>? replaced, DropItemType kind)
    {
        // Entries of an earlier run are removed, so that the report knows just the replacements
        // made now.
        replaced?.Clear();
        for (var i = 0; i < items?.Length; i++)
        {
            var id = items[i];
            // Without isReplaced the planned items stay as they are. Otherwise planned items 7 and
            // 9 with 7 as the only drop give 7 and 7, and replaced holds 7 under index 1.
            if (!checkDropItemId(isReplaced ? seen : null, id))
            {
                // The callers make sure that seen isn't empty.
                id = seen[GetItemReplaceRange(0, seen.Count)];
                replaced?[i] = id;
            }
            AddBox(true, kind, id);
        }
    }

    /// <summary>Boxes for enemies that have lost many thieves.</summary>
    /// <returns>False when such boxes were planned but no thief was lost: then no further boxes are given.</returns>
    bool AddCarriedThieves()
    {
        if (record.extend_box_drops_mtb_0 == null)
            return true;
        if (battle.Alive()?.Report.carried is { } carried)
        {
            // CopyTo needs room for all values; the array for the report is renewed with it, so
            // that both keep the same length.
            if (carried.Length != record.extend_box_drops_mtb_0.Length)
                (record.extend_box_drops_mtb_0, record.extend_box_drops_mtb_send_0) = (new int[carried.Length], new int[carried.Length]);
            carried.CopyTo(record.extend_box_drops_mtb_0, 0);
        }
        if (record.GetWaveCount() < 1)
            return true;
        if (record.CreateThiefGets() is not { } thieves)
            return false;

        // Numbers the enemies through all waves, leaving out empty places, and is the index into
        // the planned items. It advances for enemies that give no box, too.
        var place = 0;
        for (var wave = 0; wave < thieves.Count; wave++)
        {
            for (var enemy = 0; enemy < thieves[wave].Count; enemy++)
            {
                if (record.waveDatas![wave].enemyPops[enemy].enemyID == 0)
                    continue;
                if (thieves[wave][enemy] >= ThievesForBox)
                    AddCarriedThief(record.extend_box_drops_mtb_0, record.extend_box_drops_mtb_send_0, place);
                // An enemy that lost 6 thieves passes both checks and gives two boxes, one from
                // each list; with 5 it gives one.
                if (thieves[wave][enemy] >= ThievesForTwoBoxes)
                    AddCarriedThief(record.extend_box_drops_mtb_1, record.extend_box_drops_mtb_send_1, place);
                place++;
            }
        }
        return true;
    }

    void AddCarriedThief(int[]? items, int[]? told, int place)
    {
        // The negated comparison also covers a missing list, for which place < null is false.
        if (!(place < items?.Length))
            return;
        AddBox(true, DropItemType.ThiefBox, items[place]);
        // The report hears just of boxes that were really given; other places keep the value they
        // had.
        if (isResult && place < told?.Length)
            told[place] = items[place];
    }

    void AddThieves()
    {
        // Set by enemies' drops alone: boxes from AddCarriedThieves don't bring doubles by
        // themselves.
        if (!hasThief)
            return;
        if (battle.Alive()?.CheckThiefBoxDoubleInBattleParty() == true)
        {
            // FindAll makes a list of its own, so rainbow can grow during the loop. The doubles go
            // in directly and leave boxCount unchanged.
            foreach (var thief in rainbow.FindAll(drop => drop.dropItemtype == DropItemType.ThiefBox && drop.itemID != 0))
                rainbow.Add(new(0, 0, thief.itemID, DropItemType.doubleThief));
        }
        // The first run writes the drawn items into the record and the second reads them, so a new
        // draw can't make the two differ.
        if (!isResult)
            record.extend_box_drops_plusone_tb = DrawThieves(battle.Alive()?.CountThiefBoxPlusOneInBattleParty() ?? 0);
        foreach (var id in record.extend_box_drops_plusone_tb ?? [])
            rainbow.Add(new(0, 0, id, DropItemType.doubleThief));
    }

    /// <summary>Drawn once, when the battle is won; the result and the report take them from the record.</summary>
    int[]? DrawThieves(int count)
    {
        // Doubles are already in rainbow and count as well: two thieves that were doubled make a
        // pool of four. It holds at least the thief that set hasThief.
        var pool = rainbow.FindAll(drop => drop.dropItemtype is DropItemType.ThiefBox or DropItemType.doubleThief);
        return count < 1 ? record.extend_box_drops_plusone_tb : [.. Enumerable.Range(0, count).Select(_ => pool[Rand.Range(0, pool.Count)].itemID)];
    }

    void AddAll(IEnumerable<int>? items, DropItemType kind)
    {
        foreach (var id in items ?? [])
            AddBox(true, kind, id);
    }

    /// <param name="isShown">Hidden boxes count, but are not displayed.</param>
    void AddBox(bool isShown, DropItemType kind, int id)
    {
        boxCount++;
        // A kind without a list of its own, such as plusForcedThief, falls into rainbow instead of
        // being lost.
        if (isShown)
            (QueueOf(kind) ?? rainbow).Add(new(0, 0, id, kind));
    }

    /// <summary>
    /// Adds one entry per ball, each worth stageExp, and leaves boxCount alone because these aren't
    /// boxes. Repeat throws on a negative number.
    /// </summary>
    void AddExperience(int weapons, int dresses, int accessories, int goods)
    {
        weapon.AddRange(Enumerable.Repeat(new ST_BATTLE_RESULT_ITEM_DATA(0, 0, stageExp, DropItemType.ExpWeapon), weapons));
        prince.AddRange(Enumerable.Repeat(new ST_BATTLE_RESULT_ITEM_DATA(0, 0, stageExp, DropItemType.ExpPrincess), dresses));
        acce.AddRange(Enumerable.Repeat(new ST_BATTLE_RESULT_ITEM_DATA(0, 0, stageExp, DropItemType.ExpAcce), accessories));
        princeAcce.AddRange(Enumerable.Repeat(new ST_BATTLE_RESULT_ITEM_DATA(0, 0, stageExp, DropItemType.ExpPrincessAcce), goods));
    }

    /// <summary>
    /// Depends on the numeric order of DropItemType: a kind added between these two counts as a box
    /// unless it is excluded here.
    /// </summary>
    static bool IsBox(DropItemType kind) =>
        kind is (>= DropItemType.WoodBox and <= DropItemType.AncientBoxEgg02) and not (DropItemType.ExpPrincessAcce or DropItemType.rare10DressDrop);

    List<int>? SeenOf(DropItemType kind) => kind switch
    {
        DropItemType.PlatinumBox => platinums,
        DropItemType.JewelBox => jewels,
        DropItemType.RagBag => ragBags,
        _ => null,
    };

    /// <summary>
    /// The range for rainbow depends on the order of DropItemType too. AddDropsOf doesn't display a
    /// kind that gives null here, whereas AddBox puts it into rainbow.
    /// </summary>
    List<ST_BATTLE_RESULT_ITEM_DATA>? QueueOf(DropItemType kind) => kind switch
    {
        DropItemType.ExpWeapon => weapon,
        DropItemType.ExpAcce => acce,
        DropItemType.ExpPrincess => prince,
        DropItemType.ExpPrincessAcce => princeAcce,
        DropItemType.WoodBox => cheap,
        DropItemType.SilverBox => normal,
        DropItemType.GoldBox or DropItemType.evoRich => rich,
        >= DropItemType.RainbowBox and <= DropItemType.PlatinumBox => rainbow,
        _ => null,
    };
}
