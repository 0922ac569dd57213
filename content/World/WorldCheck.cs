/*
 * Reads the finished tables, the texts and the definitions held in code, and gathers what
 * contradicts itself as Problem entries. Run passes one list through the private checks, which
 * append to it; CheckPlaces yields its findings instead, and Run adds them. The checks of
 * references and languages go by the schema, while the others rely on the columns and key layout
 * of particular tables, so a renamed column or a new way of numbering must be followed here. Run
 * belongs after the last write to the tables, since rows added later would go unchecked.
 */
using System.Text.RegularExpressions;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Knacks;

namespace Vantoria.Content.World;

/// <summary>Checks the data: names of things that do not exist, chances without entries, texts that lose a number in one language.</summary>
internal static partial class WorldCheck
{
    /// <summary>
    /// The point is the last two digits of an enemypops key, so CheckWaves reports 0 and 11 to 99.
    /// </summary>
    const int PutPoints = 10;
    /// <summary>
    /// Key of a row in text_startup_data, not of an item. CheckTolls reads its Japanese text as a
    /// list of item categories.
    /// </summary>
    const int RareMaterials = 800000955;
    /// <summary>
    /// RecipePapers is a category in itemdatas. Ingredients and TollItems say how many numbered
    /// columns are read, counted from 1; HighestLevel is an excluded bound, because levels are
    /// counted from 0.
    /// </summary>
    const int RecipePapers = 101, Ingredients = 12, TollItems = 4, HighestLevel = 5;

    public static IEnumerable<Problem> Run(TableSet tables, TextBook texts)
    {
        var problems = new List<Problem>();
        foreach (var table in tables.All)
        {
            CheckReferences(table, tables, texts, problems);
            // A table without this column has no pair of languages to compare. The position must
            // be above 0, so the column is not looked for in the first place of the schema.
            if (table.Schema.PositionOf("mText_JPN") > 0)
                CheckLanguages(table, problems);
        }

        // The patterns become column names with the number padded: enemy_id_01 to enemy_id_10
        // here, group_001 to group_100 for stagedrops. The count must match the columns of the
        // table, or weights would be missing from the sum.
        CheckChances(tables["enemypops"], "prob_total_val", "enemy_id_{0:D2}", "prob_{0:D2}", 10, problems);
        CheckChances(tables["stagedrops"], "prob_sum", "group_{0:D3}", "prob_{0:D3}", 100, problems);
        CheckChances(tables["dropgroups"], "prob_sum", "item_{0:D3}", "prob_{0:D3}", 100, problems);
        CheckWaves(tables, problems);
        // Stages are taken from their definitions in code, not from the tables. CheckPlaces is
        // lazy: it does its work while AddRange walks over it.
        problems.AddRange(CheckPlaces(Stages.Everywhere));
        CheckDraws(tables, problems);
        CheckPrizes(tables, problems);
        CheckRecipes(tables, problems);
        CheckTolls(tables, problems);
        CheckUpgrades(tables, problems);
        CheckPartyEffects(texts, problems);
        CheckThieves(problems);
        CheckNames(problems);
        ReelCheck.Run(tables, problems);
        return problems;
    }

    /// <summary>All bonuses of a party are announced when the battle begins.</summary>
    static void CheckPartyEffects(TextBook texts, List<Problem> problems)
    {
        // An effect whose text id is 0 or less is passed over; a positive id must be found in the
        // texts.
        foreach (var effect in Enum.GetValues<QorNpcBuff.Types>())
            if (QorNpcBuff.GetGuiTextId(effect) is > 0 and var text && !texts.Has(text))
                problems.Add(new Problem("Texts/texts.csv", $"{text}", "en", $"the party effect {effect} has no words"));
    }

    /// <summary>What falls from a foe is planned by the server, also what a thief pulls out of it.</summary>
    static void CheckThieves(List<Problem> problems)
    {
        foreach (var unit in Units.All)
            if (unit.Knacks.Contains(Marks.Steals) && !Server.Tables.Kinds.IsThief(unit.Job))
                problems.Add(new Problem("World/Families", $"{unit.Job}", "Knacks", $"the server plans nothing for {unit.Name.En} to steal"));
    }

    /// <summary>Whoever is renamed would lose what these lists give him, and nothing would tell.</summary>
    static void CheckNames(List<Problem> problems)
    {
        // Companions and tools are known by their English names, and the comparison is exact: a
        // different capital letter already makes a name unknown.
        HashSet<string> known = [.. Units.All.Select(unit => unit.Name.En), .. OtherTools.All.Select(tool => tool.Plays.Name.En)];
        foreach (var (list, names) in ((string, IEnumerable<string>)[])[(nameof(CompanionKnacks), CompanionKnacks.Names),
            (nameof(SkillWeights), SkillWeights.Names), (nameof(OwnWeapons), OwnWeapons.Names)])
        {
            // Except also drops repetitions, so an unknown name that stands twice in one list is
            // reported once for that list.
            foreach (var name in names.Except(known))
                problems.Add(new Problem(list, name, "name", "no companion and no tool is called so"));
        }
    }

    /// <summary>
    /// The schema decides what is looked up: Refers holds either "text", for an id in the text
    /// book, or the name of the table whose keys the column uses. A new reference column is thus
    /// covered as soon as the schema names its target.
    /// </summary>
    static void CheckReferences(WorldTable table, TableSet tables, TextBook texts, List<Problem> problems)
    {
        for (var i = 0; i < table.Schema.Columns.Count; i++)
        {
            var column = table.Schema.Columns[i];
            // These three kinds have no table to look in; without this line "asset" and "layout"
            // would be taken for table names below.
            if (column.Refers is "" or "asset" or "layout")
                continue;

            foreach (var row in table.Rows)
            {
                // 0 names nothing, and negative ids say "the player's own" or "none".
                var id = row[i].Int;
                if (id > 0 && !(column.Refers == "text" ? texts.Has(id) : tables[column.Refers].Has(id)))
                    problems.Add(new Problem(row.Source, $"{table.Schema.Name} {row.Key}", column.Name, $"there is no {column.Refers} {id}"));
            }
        }
    }

    static void CheckLanguages(WorldTable table, List<Problem> problems)
    {
        foreach (var row in table.Rows)
        {
            var place = $"{table.Schema.Name} {row.Key}";
            // A missing text counts as an empty one, so the comparisons below need no case for
            // null.
            var (ja, en) = (row["mText_JPN"].Text ?? "", row["mText_ENG"].Text ?? "");
            if (!HasSamePlaceholders(ja, en))
                problems.Add(new Problem(row.Source, place, "mText_ENG", $"placeholders differ from the Japanese text: '{en}', '{ja}'"));
            // True when exactly one of the two is empty; two empty texts are accepted.
            if (ja.Length == 0 != (en.Length == 0))
                problems.Add(new Problem(row.Source, place, "mText_ENG", "one language is empty"));
            // The client reads numbers in Japanese and texts in the player's language.
            if (table.Schema.Name == "text_startup_data" && int.TryParse(ja, out _) && ja != en)
                problems.Add(new Problem(row.Source, place, "mText_ENG", "a value must be the same in all languages"));
        }
    }

    /// <summary>Whether two languages have the same numbers, names and colours in a text.</summary>
    public static bool HasSamePlaceholders(string text, string other)
    {
        // Most texts have none.
        if (!text.AsSpan().ContainsAny("%{[\n") && !other.AsSpan().ContainsAny("%{[\n"))
            return true;
        // "%d0k" is a number and a nought for thousands, unless both languages number their placeholders.
        var bare = BarePlaceholder().IsMatch(text) || BarePlaceholder().IsMatch(other);
        // Both lists are sorted, so word order may differ between languages, but the number of
        // repetitions must agree. For "%d0k" against "%dk" the second has a bare placeholder, so
        // both are cut to "%d" and match. For "%s1 %s2" against "%s2 %s1" none is bare, the digits
        // stay, and the sorted lists match too.
        return Placeholders(text, bare).SequenceEqual(Placeholders(other, bare));
    }

    /// <summary>
    /// Cutting to two characters drops the digit after the letter. Placeholders in braces or
    /// brackets, and line breaks, are compared whole.
    /// </summary>
    static IEnumerable<string> Placeholders(string text, bool bare) =>
        Placeholder().Matches(text).Select(match => bare && match.Value[0] == '%' ? match.Value[..2] : match.Value).Order(StringComparer.Ordinal);

    /// <summary>
    /// The weights of a row must add up to the total written in its sum column. With weights 30 and
    /// 50 and a sum of 100, the row is reported as "is 100, the weights sum to 80".
    /// </summary>
    static void CheckChances(WorldTable table, string sum, string thing, string weight, int most, List<Problem> problems)
    {
        foreach (var row in table.Rows)
        {
            var total = 0;
            for (var i = 1; i <= most; i++)
            {
                // A walk over the row stops at the first empty place: entries behind it would be ignored.
                var isEmpty = row[string.Format(thing, i)].Int < 1;
                var chance = row[string.Format(weight, i)].Int;
                // In enemypops a weight may stand without an enemy, so such a place is accepted
                // there; in the other tables it is a fault.
                if (isEmpty && chance > 0 && table.Schema.Name != "enemypops")
                    problems.Add(new Problem(row.Source, $"{table.Schema.Name} {row.Key}", string.Format(weight, i), "a weight without an item"));
                // The weight counts whether or not its place is empty, so in enemypops the weight
                // of a place without an enemy belongs to prob_total_val.
                total += chance;
            }
            // A total of 0 is a fault even if the sum column also says 0, because nothing could
            // then be chosen.
            if (total == 0 || total != row[sum].Int)
                problems.Add(new Problem(row.Source, $"{table.Schema.Name} {row.Key}", sum, $"is {row[sum].Int}, the weights sum to {total}"));
        }
    }

    /// <summary>A place that several stages use is built for the first of them.</summary>
    public static IEnumerable<Problem> CheckPlaces(IEnumerable<StageDef> stages)
    {
        // The first stage of a group, in the order given, is the owner, and the rest are compared
        // with it. Reordering the stages can therefore change what is reported. A place with a
        // single stage yields nothing.
        foreach (var (stage, owner) in stages.GroupBy(stage => stage.Place)
            .SelectMany(sharing => sharing.Skip(1).Select(stage => (stage, sharing.First()))))
        {
            if (stage.Ally != null || Stages.TiarasOf(stage, 1) > 0)
                yield return new("Stages.cs", stage.Name.En, "Place", $"its tiaras or ally need a place of its own, not that of {owner.Name.En}");
            // An owner with 3 waves and no extra has 3 fields; a stage with 3 waves and an extra
            // needs 4, so wave 4 is reported. Only the first missing field is named.
            if (FieldsOf(stage) > FieldsOf(owner))
                yield return new("Stages.cs", stage.Name.En, "Place", $"wave {FieldsOf(owner) + 1} has no field there: it was built for {owner.Name.En}");
        }

        // The extra takes one more field after the waves.
        static int FieldsOf(StageDef stage) => stage.Waves.Length + (stage.Extra == null ? 0 : 1);
    }

    /// <summary>
    /// Keys are nested by hundreds: wave 3 of stage 12 is 1203 in stagelvs, and 120304 in enemypops
    /// is its put point 4. A wave number of 100 or more would run into the keys of the next stage.
    /// </summary>
    static void CheckWaves(TableSet tables, List<Problem> problems)
    {
        // Holds the wave keys that have at least one row of enemies. It must be filled completely
        // before the stages are looked at below.
        var manned = new HashSet<int>();
        foreach (var pop in tables["enemypops"].Rows)
        {
            var point = pop.Key % 100;
            if (point is < 1 or > PutPoints)
                problems.Add(new Problem(pop.Source, $"enemypops {pop.Key}", "enemypop_id", $"put point {point} is outside 1 to {PutPoints}"));
            if (!tables["stagelvs"].Has(pop.Key / 100))
                problems.Add(new Problem(pop.Source, $"enemypops {pop.Key}", "enemypop_id", "its wave has no row in stagelvs"));
            manned.Add(pop.Key / 100);
        }

        foreach (var stage in tables["stagedatas"].Rows)
        {
            // Waves are counted from 1 without gaps up to max_wave; a stage with max_wave 0 is not
            // examined.
            for (var wave = 1; wave <= stage["max_wave"].Int; wave++)
            {
                if (!tables["stagelvs"].Has(stage.Key * 100 + wave) || !manned.Contains(stage.Key * 100 + wave))
                    problems.Add(new Problem(stage.Source, $"stagedatas {stage.Key}", "max_wave",
                        $"wave {wave} has no enemies or no row in stagelvs"));
            }
        }
    }

    static void CheckDraws(TableSet tables, List<Problem> problems)
    {
        // Line-ups that have at least one item, whatever its weight: one whose items all weigh 0
        // is not called empty, but each of its items is reported.
        var filled = new HashSet<int>();
        foreach (var item in tables["draw_items"].Rows)
        {
            filled.Add(item["slot_id"].Int);
            if (item["weight"].Int < 1)
                problems.Add(new Problem(item.Source, $"draw_items {item.Key}", "weight", "the item can never be drawn"));
        }
        foreach (var draw in tables["draws"].Rows)
        {
            if (!filled.Contains(draw.Key))
                problems.Add(new Problem(draw.Source, $"draws {draw.Key}", "slot_id", "its line-up is empty"));
        }
    }

    /// <summary>
    /// After an exchange of medals the game counts its things and gold tickets anew, after one of points all tickets; but never coins.
    /// </summary>
    static void CheckPrizes(TableSet tables, List<Problem> problems)
    {
        const int medals = 1;
        foreach (var prize in tables["prizes"].Rows)
        {
            // The category is null when the item does not exist, and the test below then finds no
            // fault.
            var category = (ItemCategory?)tables["itemdatas"].Find(prize["item_id"].Int)?["category"].Int;
            // SlotLevelGold is refused in any shop, the four kinds of tickets only in the one for
            // medals: && binds tighter than ||.
            if (category is ItemCategory.SlotLevelGold || prize["shop"].Int == medals
                && category is ItemCategory.ContinueTicket or ItemCategory.FriendTicket or ItemCategory.PremiumTicket
                    or ItemCategory.NAVIGATING_TICKET)
                problems.Add(new Problem(prize.Source, $"prizes {prize.Key}", "item_id", "the list does not show that the player owns it"));
            if (prize["price"].Int < 1)
                problems.Add(new Problem(prize.Source, $"prizes {prize.Key}", "price", "the price must be at least 1"));
        }
        CheckHoneyPrizes(tables, problems);
    }

    /// <summary>Each planet takes its own honeys, and something there asks for all of them: no kind of stage can be left out.</summary>
    static void CheckHoneyPrizes(TableSet tables, List<Problem> problems)
    {
        const string table = "mst_frontier_item_unions";
        foreach (var planet in Planets.Open)
        {
            int[] honeys = [.. planet.Honeys.Items.Select(honey => honey.Id)];
            var mostKinds = 0;
            foreach (var prize in tables[table].Rows.Where(row => row["planet_id"].Int == planet.Id))
            {
                // One pair more than the planet has honeys is read, so a surplus one is noticed:
                // with 3 honeys, four filled places must hold a repeated or foreign one. Reading
                // ends at the first place with 0.
                var price = Enumerable.Range(1, honeys.Length + 1).Select(i => (Honey: prize[$"mid_{i}"].Int, Amount: prize[$"mnum_{i}"].Int))
                    .TakeWhile(part => part.Honey != 0).ToArray();
                // Refuses a prize without a price, a honey named twice, one from elsewhere, and an
                // amount below 1.
                if (price.Length == 0 || price.DistinctBy(part => part.Honey).Count() < price.Length
                    || price.Any(part => !honeys.Contains(part.Honey) || part.Amount < 1))
                    problems.Add(new Problem(prize.Source, $"{table} {prize.Key}", "mid_1", "the honeys of its planet, and nothing else, pay for it"));
                mostKinds = Math.Max(mostKinds, price.Length);
            }
            // A planet without any prize has mostKinds 0 and is reported here as well, provided it
            // has honeys.
            if (mostKinds < honeys.Length)
                problems.Add(new Problem($"Tables/{table}.csv", $"planet {planet.Id}", "mid_3", "nothing there asks for all of its honeys"));
        }
    }

    /// <summary>With a recipe the player can cook it, given time.</summary>
    static void CheckRecipes(TableSet tables, List<Problem> problems)
    {
        // A recipe paper and its recipe share one key: the item id of the paper is looked up
        // directly in mst_item_unions.
        foreach (var paper in tables["itemdatas"].Rows.Where(row => row["category"].Int == RecipePapers && !tables["mst_item_unions"].Has(row.Key)))
            problems.Add(new Problem(paper.Source, $"itemdatas {paper.Key}", "category", "a recipe without a row in mst_item_unions"));
        foreach (var recipe in tables["mst_item_unions"].Rows)
        {
            if (recipe["rid"].Int < 1)
                Add("rid", "it makes nothing");
            if (recipe["need_coin"].Int < 1)
                Add("need_coin", "the kitchen takes a recipe without a price for a broken one");
            if (recipe["mid_1"].Int < 1)
                Add("mid_1", "it is made of nothing");
            for (var i = 1; i <= Ingredients; i++)
            {
                // Both must be above 0 or neither: a count of 2 beside an ingredient of 0 is
                // reported, an unused pair is not.
                if (recipe[$"mid_{i}"].Int > 0 != recipe[$"mnum_{i}"].Int > 0)
                    Add($"mnum_{i}", "an ingredient and its count belong together");
            }
            // Odds of 0 also demand a product for the great success; only negative odds go without
            // one.
            if (recipe["odds"].Int >= 0 && recipe["rid2_1"].Int < 1)
                Add("odds", "a great success that makes nothing");

            void Add(string field, string fault) => problems.Add(new Problem(recipe.Source, $"mst_item_unions {recipe.Key}", field, fault));
        }
    }

    /// <summary>The window that names the toll of a stage lets nobody in for anything but rare materials.</summary>
    static void CheckTolls(TableSet tables, List<Problem> problems)
    {
        var rare = NumbersInText.Listed(tables["text_startup_data"].Find(RareMaterials)?["mText_JPN"].Text);
        foreach (var toll in tables["mst_stage_event_use_material"].Rows)
        {
            for (var i = 1; i <= TollItems; i++)
            {
                // Places with 0 or less are unused. An item that does not exist gets category 0,
                // and so is reported unless the list holds 0.
                if (toll[$"item_id_{i}"].Int is > 0 and var item && !rare.Contains(tables["itemdatas"].Find(item)?["category"].Int ?? 0))
                    problems.Add(new Problem(toll.Source, $"mst_stage_event_use_material {toll.Key}", $"item_id_{i}", "nobody could enter for it"));
            }
        }
    }

    static void CheckUpgrades(TableSet tables, List<Problem> problems)
    {
        foreach (var thing in tables["itemmasters"].Rows)
        {
            // Levels 0 to 4 each need what leads to the next one, ten columns in all; the highest
            // level has no next and is not looked at.
            for (var level = 0; level < HighestLevel; level++)
            {
                foreach (var column in (string[])[$"gage_lv{level}", $"price_lv{level}"])
                {
                    if (thing[column].Int < 1)
                        problems.Add(new Problem(thing.Source, $"itemmasters {thing.Key}", column,
                            "the next level could not be reached, or not be paid"));
                }
            }
        }
    }

    /// <summary>
    /// Each alternative begins with a character that the quick test in HasSamePlaceholders looks
    /// for. A new kind with another first character must be added there too, or texts that hold
    /// nothing else would pass unread.
    /// </summary>
    [GeneratedRegex(@"%[dspcn]\d?|\{\d+\}|\[-\]|\[[0-9A-Fa-f]{6}\]|\n")]
    private static partial Regex Placeholder();

    /// <summary>
    /// Finds %d, %s or %p without a digit behind it, the sign that a text does not number its
    /// placeholders.
    /// </summary>
    [GeneratedRegex(@"%[dsp](?!\d)")]
    private static partial Regex BarePlaceholder();
}
