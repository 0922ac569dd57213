using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of areas and stages, for the client and for the server's plans.</summary>
internal static class StageRows
{
    public const int NameTexts = 700000000, FirstBlowTexts = 901500000;
    const int ReasonTexts = 730000000, RoomTexts = 731000000, FarewellTexts = 732000000, FirstWinTexts = 733000000, AgainTexts = 735000000;

    /// <summary>The first id is the heading; then the texts of each area and of each stage follow.</summary>
    const int TechnicalTexts = 740000000, UltimateTexts = 760000000;

    const int GiftText = 1600000201;

    /// <summary>Names of all rewards of stages.</summary>
    public const int CheerText = GiftText + 1;

    /// <summary>With the prize of the last stage, after which no other opens.</summary>
    const int OnwardText = CheerText + 1;

    /// <summary>Factor for the coins of a stage with a single wave, which gives as much as a whole stage.</summary>
    const int CoinsOfOneWave = 4;

    /// <summary>Factor for those of the planets: each is ten levels harder than the last, and a party would fall behind its player.</summary>
    const int CoinsBeyond = 2;

    /// <summary>Percent of the battles that offer the extra wave.</summary>
    const int ExtraChance = 25;

    /// <summary>Millionths of a wave with a boss, from which on a hit makes its gauge flinch the most.</summary>
    const int FullHit = 150_000;

    public static void Write(TableSet tables, TextBook texts)
    {
        texts.Add(GiftText, ("The isle says thank you!", "島のみんなからのお礼です！"), "StageRows.cs");
        texts.Add(CheerText, ("Well earned!", "おみごと！ごほうびです！"), "StageRows.cs");
        texts.Add(OnwardText, ("Every bell answers! Try the higher ranks now, and tap the planet on the map to fly beyond the isles.",
            "鐘がぜんぶこたえました！次は高いランクへ。地図の惑星をタップすれば、島々の向こうへも飛べます。"), "StageRows.cs");

        foreach (var area in Stages.Areas)
        {
            texts.Add(NameTexts + area.Id, area.Name, $"Stages.cs, {area.Name.En}");
            texts.Add(TechnicalTexts + area.Id,
                Words.Around(("Ranks 6 to 10 of {0} are open! Attributes count there, and whoever falls stays down.",
                    "{0}でランク6から10に挑めます！属性がものを言い、倒れた仲間は戻りません。"), area.Name),
                $"Stages.cs, {area.Name.En}");
            WriteArea(area, tables, $"Stages.cs, {area.Name.En}");
        }
        WriteTaken(tables);

        StageDef? previous = null;
        foreach (var stage in Stages.All)
        {
            Write(stage, previous, tables, texts);
            previous = stage;
        }
        foreach (var (place, visitor) in Stages.Events.Index())
            WriteVisitor(visitor, place, tables, texts);
    }

    /// <summary>A stage that comes and goes, with the event that brings it.</summary>
    /// <param name="place">Its place among all of them, from 0.</param>
    static void WriteVisitor(EventDef visitor, int place, TableSet tables, TextBook texts)
    {
        var stage = visitor.Stage;
        var source = SourceOf(stage);
        var played = Write(stage, null, tables, texts);
        played["event_sort"] = place + 1;
        if (visitor.Isle is { } isle)
            WriteIsle(isle, place + 1, tables, texts);
        if ((visitor.Price?.For ?? visitor.Toll?.Why ?? visitor.Rule) is { } reason)
        {
            texts.Add(ReasonTexts + stage.Id, reason, source);
            played["event_stage_text"] = ReasonTexts + stage.Id;
        }
        if (visitor.Price is { } price)
            played.Fill("need_coin_rank{0}", 1, Enumerable.Range(1, Stages.TopRankOf(stage)).Select(rank => price.Coins * rank));
        if (visitor.Again is { } again)
        {
            texts.Add(AgainTexts + stage.Id, again, source);
            played["event_stage_text_second"] = AgainTexts + stage.Id;
        }
        played["member_limit"] = (int)(visitor.IsLow ? StageLimitType.BAN_KAKUSEI
            : visitor.IsForIsleFolk ? StageLimitType.NORMAL_ONLY : StageLimitType.NONE);
        played.Fill("kanban_item_id{0}", 1, visitor.Board);
        if (visitor.Farewell is { } farewell)
        {
            var title = FarewellTexts + 2 * place;
            texts.Add(title, farewell.Title, source);
            texts.Add(title + 1, farewell.Text, source);
            played["event_stage_result_title"] = title;
        }

        var row = tables["events"].Add(stage.Id, source);
        (row["event_type"], row["from_hour"], row["hours"]) = ((int)visitor.Type, visitor.FromHour, visitor.Hours);
        (row["days"], row["month"], row["every"]) = (visitor.Days.Sum(day => 1 << (int)day), visitor.Month, visitor.Every);
        (row["discount"], row["coin_price"]) = (visitor.Discount, visitor.Fee);
        (row["play_num"], row["play_time"], row["group_type"]) = (visitor.Plays, visitor.Sand, visitor.Group);
        VisitorRows.Write(visitor, played, tables, texts, source);
    }

    /// <summary>An isle that opens a list stands where the first of its stages would.</summary>
    static void WriteIsle(StageDef isle, int sort, TableSet tables, TextBook texts)
    {
        if (tables["stagedatas"].Find(isle.Id) is { } stage)
        {
            // Of several stages of a kind, the one with a model has the isle.
            if (isle.Waves.Length > 0)
                stage["event_stage_model_name"] = EventIsle.Weathercock;
            return;
        }
        texts.Add(NameTexts + isle.Id, isle.Name, SourceOf(isle));
        var row = tables["stagedatas"].Add(isle.Id, SourceOf(isle));
        (row["stage_name_id"], row["event_sort"], row["event_stage_model_name"], row["story_before"], row["story_after"]) =
            (NameTexts + isle.Id, sort, "none", "none", "none");
        foreach (var room in Stages.Rooms.Where(room => room.Isle == isle))
        {
            var number = tables["stagecompositedispdata"].Rows.Count() + 1;
            texts.Add(RoomTexts + number, room.Name, SourceOf(isle));
            var line = tables["stagecompositedispdata"].Add(number, SourceOf(isle));
            (line["parent_stage_id"], line["group_id"], line["text_id"]) = (isle.Id, number, RoomTexts + number);
            line["child_stage_id"] = string.Join('$', room.Stages);
        }
    }

    static string SourceOf(StageDef stage) => $"Stages.cs, {stage.Name.En}";

    /// <returns>The row in the table of stages.</returns>
    public static Row Write(StageDef stage, StageDef? previous, TableSet tables, TextBook texts)
    {
        var source = SourceOf(stage);
        var area = Stages.AreaOf(stage);
        texts.Add(NameTexts + stage.Id, stage.Name, source);
        if (stage.FirstBlow is { } first)
            texts.Add(FirstBlowTexts + stage.Id, first.Told, source);
        if (Stages.TopRankOf(stage) > 10)
            texts.Add(UltimateTexts + stage.Id, Words.Around(("Ranks 11 to 15 of “{0}” are open!", "「{0}」でランク11から15に挑めます！"), stage.Name), source);
        var row = tables["stagedatas"].Add(stage.Id, source);
        WriteStage(stage, area, previous, row);
        WriteRewards(stage, area, tables, texts, source);
        WriteDrops(stage, area, tables, source);
        WriteWaves(stage, tables, source);
        if (stage.Extra != null)
            Promise(stage, tables, "ex_battle");
        return row;
    }

    /// <summary>A kite over the isle tells of it, and a row of signs above each five ranks.</summary>
    public static void Promise(StageDef stage, TableSet tables, string bonus)
    {
        var kites = tables["worldmap_event_buff_datas"];
        for (var band = 1; band <= Stages.TopRankOf(stage) / 5; band++)
        {
            var row = kites.Find(stage.Id * 100 + band) ?? kites.Add(stage.Id * 100 + band, SourceOf(stage));
            (row["holding"], row[bonus]) = (true, true);
        }
    }

    static void WriteArea(AreaDef area, TableSet tables, string source)
    {
        var row = tables["areadata"].Add(area.Id, source);
        row["stage_num"] = Stages.All.Count(stage => stage.Area == area.Id);
        row["open_technical"] = area.TopRank > 5;
        row["open_ultimate"] = area.TopRank > 10;
        WriteBoxes(area, tables, source);
    }

    public static void WriteBoxes(AreaDef area, TableSet tables, string source)
    {
        foreach (var (box, items) in Boxes(area))
            WriteGroup(GroupOf(area, box), items, tables, source);
    }

    /// <summary>A kind of box that only this stage has.</summary>
    public static void WriteBox(StageDef stage, DropItemType box, (int Item, int Weight)[] items, TableSet tables, string source)
    {
        var group = stage.Id * 100 + (int)box;
        WriteGroup(group, items, tables, source);
        WriteDrop(stage.Id, box, group, tables, source);
        for (var band = 1; tables["world_map_drop_item_list"].Find(stage.Id * 100 + band) is { } list; band++)
        {
            var place = 1;
            while (list[$"item_id_{place}"].Int != 0)
                place++;
            list.Fill("item_id_{0}", place, items.Select(item => item.Item));
            list.Fill("box_type_{0}", place, items.Select(_ => (int)box));
        }
    }

    /// <summary>For all stages that have no such box; nothing drops it by itself.</summary>
    public static void WriteCommonBox(DropItemType box, (int Item, int Weight)[] items, TableSet tables, string source)
    {
        WriteGroup((int)box, items, tables, source);
        WriteDrop(0, box, (int)box, tables, source);
    }

    static void WriteGroup(int id, (int Item, int Weight)[] items, TableSet tables, string source)
    {
        var group = tables["dropgroups"].Add(id, source);
        group["prob_sum"] = items.Sum(item => item.Weight);
        group.Fill("item_{0:D3}", 1, items.Select(item => item.Item));
        group.Fill("prob_{0:D3}", 1, items.Select(item => item.Weight));
    }

    static void WriteDrop(int stage, DropItemType box, int group, TableSet tables, string source)
    {
        var row = tables["stagedrops"].Add(stage * 100 + box - DropItemType.WoodBox + 1, source);
        (row["prob_sum"], row["group_001"], row["prob_001"]) = (100, group, 100);
    }

    static void WriteStage(StageDef stage, AreaDef area, StageDef? previous, Row row)
    {
        row["stage_prefab1"] = stage.Layout;
        row["stage_name_id"] = NameTexts + stage.Id;
        row["max_wave"] = stage.Waves.Length;
        row["stage_type_id"] = KindOf(stage);
        // Tells players at which level to come.
        row["stage_boss_id"] = (stage.Boss ?? stage.Enemies.MaxBy(enemy => enemy.Level1))?.Id ?? 0;
        Told("story_before", isAfter: false);
        Told("story_after", isAfter: true);
        row["clear_stage_id"] = previous?.Id ?? 0;
        var ranks = Stages.TopRankOf(stage);
        row["open_flg_rank6"] = ranks > 5;
        row["open_flg_rank11"] = ranks > 10;
        row["open_rank6_text"] = ranks > 5 ? TechnicalTexts + area.Id : 0;
        row["open_rank11_text"] = ranks > 10 ? UltimateTexts + stage.Id : 0;
        row["event_stage_model_name"] = "none";
        // Friends compare how fast they were. In a trial of strength everybody flies, however long it takes.
        row["stage_clear_time"] = stage.Boss != null && !IsTrial(stage);
        if (stage.Boss != null)
            (row["total_hp_gauge_type"], row["total_hp_gauge_value"]) = ((int)QorBattleStageGUI.TotalHpGaugeTypes.ReactionRatioValue, FullHit);
        if (stage.Extra != null)
        {
            row["ex_prob"] = ExtraChance;
            row.Fill("ex_boss_item_id{0}", 1, stage.Guarded);
        }

        void Told(string column, bool isAfter)
        {
            var story = Array.Find(StoryDef.All, story => story.Stage == stage.Id && story.IsAfter == isAfter);
            (row[column], row[column + "_title_id"]) = (story?.Name ?? "none", story?.Title ?? 0);
        }
    }

    static void WriteRewards(StageDef stage, AreaDef area, TableSet tables, TextBook texts, string source)
    {
        if (ThanksAt(stage) is { Length: > 0 } gifts)
        {
            var first = tables["mst_rewards"].Add(stage.Id, source);
            first["mStageID1"] = stage.Id;
            first["mflg"] = true;
            first["sort"] = stage.Id;
            first.Fill("item_id_{0}", 1, gifts);
            first.Fill("item_num_{0}", 1, gifts.Select(_ => 1));
            texts.Add(FirstWinTexts + stage.Id, Words.Around(("First win: {0}", "はじめての勝利「{0}」"), stage.Name), source);
            first["mDetailTxtID"] = first["mQuestInfoTxtID"] = FirstWinTexts + stage.Id;
            first["mAchievementText"] = stage == Stages.All[^1] ? OnwardText : GiftText;
        }

        if (!HasMissions(stage))
            return;
        var perfect = tables["perfectclearbonus"].Add(stage.Id, source);
        for (var rank = 1; rank <= Stages.TopRankOf(stage); rank++)
            perfect[$"clearbonus_rank{rank}"] = rank switch
            {
                1 or 5 or 10 => Items.RedTicket,
                3 => Items.Stone,
                4 or 13 => Items.CoinChest,
                6 => Items.RedrawTicket,
                8 => Items.BellStone,
                9 => Items.ContinueTicket,
                12 => Items.LuckyClover,
                14 => Items.LuckyStar,
                15 => Items.GoldTicket,
                _ => Items.WhiteTicket,
            };
        perfect["ticket_sort"] = stage.Id;
    }

    /// <summary>
    /// An isle thanks at some of its stages, for those before as well: after the others the map has room for something new to learn.
    /// </summary>
    static int[] ThanksAt(StageDef stage)
    {
        ReadOnlySpan<int> thanked = [2, 5, 7];
        if (!Stages.All.Contains(stage))
            return Feats.PaysFirstWin(stage) ? [] : [stage.Gift];
        var place = thanked.IndexOf(stage.Number);
        if (place < 0)
            return [];
        var before = place == 0 ? 0 : thanked[place - 1];
        return [.. Stages.All.Where(one => one.Area == stage.Area && one.Number > before && one.Number <= stage.Number).Select(one => one.Gift)];
    }

    static void WriteDrops(StageDef stage, AreaDef area, TableSet tables, string source)
    {
        var boxes = Boxes(area).ToArray();
        foreach (var (box, _) in boxes)
            WriteDrop(stage.Id, box, GroupOf(area, box), tables, source);

        var drops = boxes.SelectMany(box => box.Items.Select(item => (item.Item, box.Box))).ToArray();
        for (var band = 1; band <= Stages.TopRankOf(stage) / 5; band++)
        {
            var list = tables["world_map_drop_item_list"].Add(stage.Id * 100 + band, source);
            list["dflg"] = true;
            list.Fill("item_id_{0}", 1, drops.Select(drop => drop.Item));
            list.Fill("box_type_{0}", 1, drops.Select(drop => (int)drop.Box));
        }
    }

    static void WriteWaves(StageDef stage, TableSet tables, string source)
    {
        var waves = stage.Extra == null ? stage.Waves : [.. stage.Waves, stage.Extra];
        var level = stage.PaysAs ?? stage.Level;
        var (own, asked) = OwnMission(stage);
        for (var wave = 1; wave <= waves.Length; wave++)
        {
            var row = tables["stagelvs"].Add(stage.Id * 100 + wave, source);
            row["stage_exp"] = BallOf(stage, level);
            row["stage_coin_price"] = Balance.CoinAt(level) * (stage.Waves.Length == 1 ? CoinsOfOneWave : 1)
                * (Planets.Of(stage.Area) != null ? CoinsBeyond : 1);
            row["rank_percent"] = Balance.PercentPerRank(level);
            row["stage_coin_num"] = PlaceRules.Coins;
            row["coin_small_prob"] = 70;
            row["coin_big_prob"] = 10;
            if (HasMissions(stage))
            {
                row.Fill("mission_{0:D2}", 1, [(int)Mission.StageClear, (int)Mission.ShotCount, (int)own]);
                row.Fill("mission_value_{0:D2}", 1, [0, stage.Kicks, asked]);
            }

            row["extra"] = wave > stage.Waves.Length;

            for (var point = 1; point <= waves[wave - 1].Length; point++)
            {
                if (waves[wave - 1][point - 1] is not { } pop)
                    continue;
                var who = tables["enemypops"].Add(stage.Id * 10000 + wave * 100 + point, source);
                who["prob_total_val"] = pop.Choices.Sum(choice => choice.Weight);
                who.Fill("enemy_id_{0:D2}", 1, pop.Choices.Select(choice => choice.Enemy.Id));
                who.Fill("prob_{0:D2}", 1, pop.Choices.Select(choice => choice.Weight));
            }
        }
    }

    /// <summary>
    /// Planets pay honey for other things, and only those are told before a battle there. Ships, hunts and the trial of strength tell of none: a prize
    /// for all of them could never be won.
    /// </summary>
    static bool HasMissions(StageDef stage) => !Planets.All.Any(planet => planet.Area.Id == stage.Area)
        && !Array.Exists(Ships.All, ship => ship.Stage == stage) && !Array.Exists(Hunts.All, hunt => hunt.Stage == stage)
        && !IsTrial(stage);

    static bool IsTrial(StageDef stage) => Array.Exists(Stages.Events, visitor => visitor.Stage == stage && visitor.Type == EventStageType.DamageTrial);

    /// <summary>
    /// Beside a win with few kicks each stage asks for something else. Higher ranks open only when it is done, so it must be possible for all
    /// players.
    /// </summary>
    static (Mission, int) OwnMission(StageDef stage)
    {
        // A kick takes some six with all that follows, and people look before they pull.
        const int secondsPerKick = 15, lostPerWave = 13, step = 5;
        // At the fifth rank somebody of a lent party nearly always falls.
        var own = stage.Asks ?? (Stages.HasLentParty(stage) ? Mission.GetCoin
            : !Stages.All.Contains(stage) ? Mission.NoDead
            // The game measures the time only there.
            : stage.Boss != null ? Mission.ClearTime
            : (stage.Number % 3) switch { 2 => Mission.GetCoin, 0 => Mission.LowDamageClear, _ => Mission.NoDead });
        return (own, own switch
        {
            Mission.ClearTime => stage.Kicks * secondsPerKick,
            // Of those that lie in each wave one is met by chance.
            Mission.GetCoin => stage.Waves.Length,
            Mission.LowDamageClear => (stage.Waves.Length * lostPerWave + step - 1) / step * step,
            _ => 1,
        });
    }

    /// <summary>Worth of one ball of experience, independent of the number that the stage's enemies leave.</summary>
    static int BallOf(StageDef stage, int level) =>
        (int)MathF.Ceiling(Balance.LearnedAt(level) / stage.Waves.SelectMany(wave => wave).OfType<Pop>()
            .Sum(pop => pop.Choices.Sum(choice => choice.Weight * EnemyRows.BallsOf(choice.Enemy)) / pop.Choices.Sum(choice => choice.Weight)));

    static IEnumerable<(DropItemType Box, (int Item, int Weight)[] Items)> Boxes(AreaDef area)
    {
        return [Filled(DropItemType.WoodBox, area.WoodBox), Filled(DropItemType.SilverBox, area.SilverBox), Filled(DropItemType.GoldBox, area.GoldBox)];

        (DropItemType, (int, int)[]) Filled(DropItemType box, (int, int)[] known) => (box, [.. known, .. IsleFinds.In(box, area.Id)]);
    }

    /// <summary>Pages of the stitch book with what can be taken back from thieves: they carry off nothing but golden boxes.</summary>
    static void WriteTaken(TableSet tables)
    {
        const int accessories = 1, dresses = 2, materials = 3, recipes = 4;
        var id = 0;
        foreach (var item in Stages.Areas.SelectMany(area => area.GoldBox).Select(found => found.Item).Distinct())
        {
            var page = (ItemCategory)(item / 10000) switch
            {
                ItemCategory.ACCSE => accessories,
                ItemCategory.PRINCESS => dresses,
                ItemCategory.MAGIC_JOB_STONE_MIN => recipes,
                >= ItemCategory.MAGIC_STONE and <= ItemCategory.MAGIC_JOB_STONE_MAX => materials,
                _ => 0,
            };
            if (page == 0)
                continue;
            var row = tables["mst_thief_itemdata"].Add(++id, "Stages.cs");
            row["category"] = page;
            row["item_id"] = item;
        }
    }

    static int GroupOf(AreaDef area, DropItemType box) => area.Id * 10 + (int)box;

    /// <summary>For the score: few strong enemies, many at once, or a long way.</summary>
    static int KindOf(StageDef stage) => stage.Waves.Length > 3 ? 3 : stage.Waves.Max(wave => wave.Length) > 2 ? 2 : 1;
}
