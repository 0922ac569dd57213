/*
 * Builds the battle plan from the tables of the stage. DebugBattlePlanning initialises the battle
 * data and then calls setBattleData, which adds a wave for each row of the stage; each wave draws
 * its coins and fills its places with enemies, and each enemy gets its drops at once. Draws share
 * one pattern: a random number is compared with a growing sum of chances, and the first entry
 * whose sum exceeds it wins. All drops end as a single number that holds both kind and item.
 */
namespace Vantoria.Game.Battle.Trials;

// Draws enemies, coins and drops, as the server does it for a real battle.
public partial class QorBattleTest2
{
    // Kinds of boxes, by which the table of a stage is numbered.
    const int WoodBox = 1, SilverBox = 2, GoldBox = 3;

    const int TiaraPrice = 1000, MostDraws = 100;

    /// <summary>
    /// QorBattleTest3 overrides this to make the waves of one battle type free.
    /// </summary>
    protected virtual int PayTicketsOf(int row) => Tables.GetIntFromLabel("stagelvs", row, "pay_ticket_num");

    public virtual void setBattleData()
    {
        // Rows are numbered stage * 100 + wave, so stage 101 reads 10101, 10102 and so on. The
        // first missing number ends the battle, so a gap hides all waves behind it.
        var battle = Run.BattleData;
        // The extra wave stands behind the last one and comes only if it is asked for.
        for (int wave = 1,
            row = StageId * 100 + 1; Tables.ContainsId("stagelvs", row)
                && (exWaveTest || Tables.GetIntFromLabel("stagelvs", row, "extra") == 0); wave++, row++)
            AddWave(battle, wave, row);
        if (battle.GetWaveCount() == 0)
            Log.Warn("ステージデータが読み込めません！");
        if (exWaveTest)
            battle.exWaveFlag = true;
        battle.state = QorBattleData2.DataState.Success;
    }

    void AddWave(QorBattleData2 battle, int number, int row)
    {
        var wave = battle.AddWaveData();
        (wave.stageExpValue, wave.stageCoinValue) = (Int("stage_exp"), Int("stage_coin_price"));
        int small = Int("coin_small_prob"), big = Int("coin_big_prob"), all = small + big + Int("coin_none_prob");
        for (var i = Int("stage_coin_num"); i > 0; i--)
        {
            var drawn = Rand.Range(0, all);
            if (drawn < small || drawn >= big)
                wave.stageCoinCountA++;
            else
                wave.stageCoinCountB++;
        }
        (wave.stageTiaraPrice, wave.stageTiaraNum, wave.stagePayTicketNumber) = (TiaraPrice, Int("stage_tiara_num"), PayTicketsOf(row));
        // Missions belong to the whole battle, so they are read from the row of the first wave
        // alone.
        if (number == 1)
        {
            battle.missions = [Int("mission_01"), Int("mission_02"), Int("mission_03")];
            battle.missionValues = [Int("mission_value_01"), Int("mission_value_02"), Int("mission_value_03")];
        }
        for (var pop = 1; pop <= QorBattleData2.MAX_WAVE_POP; pop++)
        {
            // All that can be hunted are planned for the same place.
            var hunted = Run.subjugationData.IsSubjugation() ? Run.subjugationData.GetPopIdToSubjugationEnamyID(pop) : onlyEnemyId;
            // In a hunt, a place without a hunted enemy is skipped. Otherwise each place is filled
            // from its own row: stage 101, wave 2, place 3 reads row 1010203.
            if (hunted > 0 || !Run.subjugationData.IsSubjugation())
                FillPop(wave.enemyPops[pop - 1], StageId * 10000 + number * 100 + pop, hunted);
            // Stops at the first place that really got an enemy; a place whose row is missing
            // passes the turn to the next.
            if (onlyEnemyId > 0 && wave.enemyPops[pop - 1].enemyID > 0)
                break;
        }

        int Int(string column) => Tables.GetIntFromLabel("stagelvs", row, column);
    }

    /// <param name="only">Takes the place of the planned ones; 0 leaves them.</param>
    void FillPop(EnemyPopInfo2 pop, int row, int only)
    {
        const string table = "enemypops";
        if (!Tables.ContainsId(table, row))
            return;
        var chances = Tables.GetIntFromLabel(table, row, "prob_total_val");
        var drawn = Rand.Range(0, chances);
        // A fixed share replaces the random number: 0.75 of 100 chances gives 75.
        if (drawnShare >= 0)
            drawn = (int)(drawnShare * chances);
        for (int i = 1, sum = 0; i <= 10; i++)
        {
            // With chances of 60 and 40, a drawn 75 passes the first sum of 60 and takes the
            // second enemy at 100.
            sum += Tables.GetIntFromLabel(table, row, $"prob_{i:D2}");
            if (drawn >= sum)
                continue;
            // The replacement stands only where the draw hits an entry; past the last sum the
            // place gets no enemy from here.
            pop.enemyID = only > 0 ? only : Tables.GetIntFromLabel(table, row, $"enemy_id_{i:D2}");
            break;
        }
        // An enemy without a row of drops still fights, but gets no drops here.
        if (!Tables.ContainsId("enemydrops", pop.enemyID))
            return;

        pop.hpDropCount = Tables.GetIntFromLabel("enemydrops", pop.enemyID, "hp_drop_count");
        pop.deadDropCount = Tables.GetIntFromLabel("enemydrops", pop.enemyID, "dead_drop_count");
        // Drops for lost HP come first, then those for death: with counts 2 and 3, places 0 and 1
        // are of the first sort and 2 to 4 of the second.
        for (var i = 0; i < pop.hpDropCount + pop.deadDropCount && i < QorBattleData2.LIMIT_NORMAL_POP_INDEX; i++)
            pop.dropinfo[i] = i < pop.hpDropCount ? choiseHpDrop(pop.enemyID) : choiseDeadDrop(pop.enemyID);
        // These places are filled whatever the two counts are, with items from the stage's table
        // of gold boxes.
        foreach (var slot in QorBattleData2.INDEX_THIEF_BOX)
            pop.dropinfo[slot] = Drop(DropItemType.ThiefBox, choiseDropBox(GoldBox));
    }

    int choiseHpDrop(int eid) => ChooseDrop(eid, "");

    int choiseDeadDrop(int eid) => ChooseDrop(eid, "_death");

    /// <param name="when">Selects the columns of an enemy's drops.</param>
    int ChooseDrop(int eid, string when)
    {
        // For a death at rank 2 this is "_death_rank2". The total and the boxes have columns for
        // each rank, while the empty share, experience and coins use the columns without one.
        var ofRank = $"{when}_rank{testStageRank}";
        var total = Int("prob_total_val" + ofRank);
        if (total <= 0)
            return 0;
        // The empty share lies at the bottom of the range: with 50 for empty and 30 for weapon
        // experience, a drawn 60 gives weapon experience.
        int drawn = Rand.Range(0, total), sum = Int("empty" + when);
        if (drawn < sum)
            return 0;
        foreach (var (column, drop) in (ReadOnlySpan<(string, DropItemType)>)
            [("weapon_exp", DropItemType.ExpWeapon), ("acce_exp", DropItemType.ExpAcce), ("hime_exp", DropItemType.ExpPrincess),
                ("coin", DropItemType.Coin)])
        {
            sum += Int(column + when);
            // Experience and coins carry no item, so their number is the bare base of the kind.
            if (drawn < sum)
                return Drop(drop, 0);
        }
        foreach (var (column, kind, drop) in (ReadOnlySpan<(string, int, DropItemType)>)
            [("wood_box", WoodBox, DropItemType.WoodBox), ("silver_box", SilverBox, DropItemType.SilverBox),
                ("gold_box", GoldBox, DropItemType.GoldBox)])
        {
            sum += Int(column + ofRank);
            // The next better box takes the place of an empty one.
            if (drawn < sum && choiseDropBox(kind) is > 0 and var item)
                return Drop(drop, item);
        }
        return 0;

        int Int(string column) => Tables.GetIntFromLabel("enemydrops", eid, column);
    }

    /// <summary>
    /// Draws twice: the box of the stage gives a group, and the group gives the item. Silver boxes
    /// of stage 101 read row 10102; 0 means that no item was found.
    /// </summary>
    int choiseDropBox(int boxtype) => Draw("stagedrops", StageId * 100 + boxtype, "group") is > 0 and var group ? choiseDropGroup(group) : 0;

    int choiseDropGroup(int groupid) => Draw("dropgroups", groupid, "item");

    /// <summary>The first empty place ends the list.</summary>
    static int Draw(string table, int row, string column)
    {
        if (!Tables.ContainsId(table, row))
            return 0;
        var drawn = Rand.Range(0, Tables.GetIntFromLabel(table, row, "prob_sum"));
        for (int i = 1, sum = 0; i <= MostDraws && drawn > 0; i++)
        {
            var found = Tables.GetIntFromLabel(table, row, $"{column}_{i:D3}");
            // Entries must be numbered without gaps, since those behind an empty one are not
            // reached.
            if (found < 1)
                return 0;
            sum += Tables.GetIntFromLabel(table, row, $"prob_{i:D3}");
            if (drawn < sum)
                return found;
        }
        return 0;
    }

    /// <summary>Long items need the longer step.</summary>
    static int Drop(DropItemType kind, int item) =>
        DropBase(kind) * (item >= DropBase(DropItemType.ExpWeapon) && kind != DropItemType.ThiefBox ? 10 : 1) + item;

    /// <summary>
    /// Steps of a million leave six digits for the item: a wooden box with item 10000 is 5010000.
    /// Item 2500000 would run into the next kinds, so Drop multiplies the base by ten and gives
    /// 52500000. The thief's box has room enough in its own base and keeps it.
    /// </summary>
    static int DropBase(DropItemType kind) => kind switch
    {
        DropItemType.ExpWeapon => 1000000,
        DropItemType.ExpAcce => 2000000,
        DropItemType.ExpPrincess => 3000000,
        DropItemType.Coin => 4000000,
        DropItemType.WoodBox => 5000000,
        DropItemType.SilverBox => 6000000,
        DropItemType.GoldBox => 7000000,
        _ => 100000000,
    };
}
