namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of hunts: the enemies, their strength by level, and the rewards.</summary>
internal static class HuntRows
{
    /// <summary>All hunts share the first board.</summary>
    const int Board = 100_000;

    const int SheetTexts = 1_650_000_000, PrizeTexts = 1_650_001_000, BoostTexts = 1_650_002_000, PackTexts = 1_650_003_000;

    const int Candidates = 10, BandsOfStage = 1000, PrizesOfStage = 100, LastLevel = 999;

    /// <summary>Signs for more of something, as the game numbers them.</summary>
    const int MoreHealth = 2, MoreAttack = 6, MoreDefence = 7;

    const int OfPercent = 100;

    /// <summary>The levels with rows in the tables; the game interpolates between them.</summary>
    static readonly int[] known = [1, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 999];

    /// <summary>
    /// From a level on: percent of the player's level for the weakest and for the middle one of the three, and percent of the foe's level that a
    /// defeat costs.
    /// </summary>
    static readonly (int From, int Weak, int Middle, int Lost)[] bands =
    [
        (Hunts.FirstLevel, 80, 100, 10), (50, 82, 100, 10), (100, 85, 100, 8), (200, 88, 100, 6), (400, 90, 100, 5),
    ];

    public static void Write(TableSet tables, TextBook texts)
    {
        texts.Add(BoostTexts, (" pt", "pt"), "HuntRows.cs");
        foreach (var (i, foe) in Hunts.Wanted.Index())
        {
            texts.Add(SheetTexts + i, Words.Around(("{0}, level %d", "{0} レベル%d"), foe.Name), SourceOf(foe.Name));
            if (foe.With.Length > 0)
                texts.Add(PackTexts + i, foe.Name, SourceOf(foe.Name));
        }
        foreach (var foe in Hunts.Wanted.SelectMany(foe => foe.With.Prepend(foe)).DistinctBy(foe => foe.Who))
            WriteStrength(foe, tables["mst_lvchange_enemyprs"].Add(foe.Who.Id, SourceOf(foe.Who.Name)));
        foreach (var (i, (gimmick, kicks)) in Hunts.Things.Index())
            WriteThing(kicks, tables["mst_lvchange_gimmickprs"].Add(i + 1, $"Hunts.cs, {gimmick}"));
        foreach (var (i, hunt) in Hunts.All.Index())
        {
            var source = SourceOf(hunt.Stage.Name);
            // Its clock never runs.
            StageRows.Write(hunt.Stage, null, tables, texts)["stage_clear_time"] = false;
            var visit = tables["events"].Add(hunt.Stage.Id, source);
            (visit["event_type"], visit["group_type"]) = ((int)EventStageType.Seasonal, Board + i + 1);
            WriteFoes(hunt, tables, source);
            WriteBands(hunt, tables["mst_subjugation_enemylvs"], source);
            WritePrizes(hunt, tables["mst_rewards"], texts, source);
            WriteBoost(tables["mst_friend_boost"].Add(hunt.Stage.Id, source));
        }
    }

    static string SourceOf(Words name) => $"Hunts.cs, {name.En}";

    /// <summary>
    /// The player's choice is not known yet when the battle is planned: what the first leaves is that of the stage's boss, what those behind it leave is
    /// that of anybody.
    /// </summary>
    static void WriteFoes(HuntDef hunt, TableSet tables, string source)
    {
        foreach (var place in Hunts.Behind)
        {
            var planned = tables["enemypops"].Add(hunt.Stage.Id * 10000 + 100 + place, source);
            (planned["enemy_id_01"], planned["prob_01"], planned["prob_total_val"]) = (Enemies.Muff.Id, 1, 1);
        }
        for (var i = 0; i < hunt.Foes.Length; i++)
        {
            var foe = hunt.Foes[i];
            var number = Array.IndexOf([.. Hunts.Wanted], foe);
            var sheet = tables["mst_subjugation_enemys"].Add(hunt.Stage.Id * Candidates + i, source);
            sheet.Fill("enemyid_{0}", 1, foe.Places.Select(one => one.Foe.Who.Id));
            sheet.Fill("enemypos_{0}", 1, foe.Places.Select(one => one.Place));
            (sheet["enemyicon"], sheet["attribute"]) = (number + 1, (int)foe.Who.Attribute);
            (sheet["enemyname_text_id"], sheet["enemydata_text_id"]) =
                (foe.With.Length > 0 ? PackTexts + number : EnemyRows.NameTexts + foe.Who.Id, SheetTexts + number);
            (int Sign, float Share)[] strengths = [(MoreHealth, foe.Health), (MoreAttack, foe.Attack), (MoreDefence, foe.Defence)];
            sheet.Fill("ability_{0}", 1, strengths.Where(strength => strength.Share > 1).Select(strength => strength.Sign));
        }
    }

    static void WriteBands(HuntDef hunt, WorldTable table, string source)
    {
        for (var i = 0; i < bands.Length; i++)
        {
            var (from, weak, middle, lost) = bands[i];
            var row = table.Add(hunt.Stage.Id * BandsOfStage + i + 1, source);
            (row["minlv"], row["maxlv"], row["lose"]) = (from, i + 1 < bands.Length ? bands[i + 1].From - 1 : LastLevel, lost * OfPercent);
            row.Fill("down_{0}", 1, [weak * OfPercent, middle * OfPercent, (100 + hunt.Rise) / 2 * OfPercent]);
            row.Fill("up_{0}", 1, [95 * OfPercent, 110 * OfPercent, hunt.Rise * OfPercent]);
        }
    }

    static void WritePrizes(HuntDef hunt, WorldTable table, TextBook texts, string source)
    {
        foreach (var (i, (level, item, count)) in hunt.Prizes.Index())
        {
            var id = hunt.Stage.Id * PrizesOfStage + i + 1;
            var text = PrizeTexts + level;
            if (!texts.Has(text))
                texts.Add(text, Words.Around(("Beat somebody of level {0}", "レベル{0}の相手に勝つ"), ($"{level}", $"{level}")), source);
            var row = table.Add(id, source);
            (row["mStageID1"], row["mflg"], row["hunt_level"]) = (hunt.Stage.Id, true, level);
            // The next one is at the top.
            row["sort"] = LastLevel - level;
            (row["item_id_1"], row["item_num_1"]) = (item, count);
            (row["mDetailTxtID"], row["mQuestInfoTxtID"], row["mAchievementText"]) = (text, text, StageRows.CheerText);
        }
    }

    /// <summary>Attack and health of the whole party, for friends who have played lately.</summary>
    static void WriteBoost(Row row)
    {
        (row["type"], row["text_id"]) = ((int)FriendBoostType.AtkAndHp, BoostTexts);
        (row["10min"], row["60min"], row["180min"], row["over"]) = (10, 8, 5, 1);
        row.Fill("pt_{0}", 1, [10, 30, 60, 100, 150]);
        row.Fill("up_{0}", 1, [105, 110, 115, 120, 130]);
    }

    static void WriteStrength(FoeDef foe, Row row)
    {
        foreach (var level in known)
        {
            var (health, attack, defence) = StrengthAt(level);
            (row[$"hp_lv_{level}"], row[$"atk_lv_{level}"], row[$"def_lv_{level}"]) =
                ((int)(health * foe.Health), (int)(attack * foe.Attack), (int)(defence * foe.Defence));
        }
    }

    /// <summary>One kick brings it down.</summary>
    static void WriteThing(float kicks, Row row)
    {
        // Whoever flies into it strikes it only once, and that has to bring it down: it is worth little more than one kick.
        const float oneBlow = .45f;
        foreach (var level in known)
        {
            var (health, _, defence) = StrengthAt(level);
            var kick = health / KicksAt(level);
            (row[$"hp_lv_{level}"], row[$"atk_lv_{level}"], row[$"def_lv_{level}"]) = ((int)(kick * oneBlow), (int)(kick * kicks + defence), 0);
        }
    }

    /// <summary>That a foe bears from a party of its strength: growing with the player's progress.</summary>
    static float KicksAt(int level) => 3.4f + .02f * MathF.Min(Hunts.PartyFor(level), 60);

    /// <summary>As bosses are for a party of that strength; but they stand longer.</summary>
    static (float Health, float Attack, float Defence) StrengthAt(int level)
    {
        const float hits = 6;
        var party = Hunts.PartyFor(level);
        var defence = Math.Max(1.9f * party - 5, 2);
        return ((Balance.AttackAt((int)party) - defence) * hits * KicksAt(level), 35 + 4.9f * party, defence);
    }
}
