using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Ui;

/// <summary>Describes an item, one value in each line. Some lines may be empty.</summary>
internal static class ThingFacts
{
    const int AttackText = 2095600, LearnedText = 2095601, WorthText = 2095602, SkillText = 2095605, HealthText = 2095606, MakesText = 2095607,
        OfAllAttackText = 2095609, OfAllHealthText = 2095610, LeaderText = 2095620, FoundText = 2095621, CookedText = 2095622, RungText = 2095623,
        UsesText = 2095625, CarrierText = 2095677, ForShowText = 2095811,
        InStageText = 2095682, WeaponText = 2005236, FoodText = 2095626, AllWornText = 2095627, FreeText = 2095628, SearchText = 2095629;

    const int KicksText = 4000260, TalentText = 2017028, GrownText = 2017128;

    const string DressLooks = "mst_expower_itemdatas";

    static readonly NumberedColumns secondPowerAtLevel = new("power2_lv");
    static readonly NumberedColumns accessoryPowerAtLevel = new("pow_param_lv"), experienceAtLevel = new("expball_lv"), greatResult = new("rid2_"),
        ingredient = new("mid_"), toll = new("item_id_");

    /// <summary>Whole sentences are broken as long as there is room for their lines: in a single one they would shrink until nobody could read them.</summary>
    /// <param name="label">One of those that show a line each.</param>
    public static IEnumerable<string> InLines(IReadOnlyCollection<string> facts, Label label, int most)
    {
        const float littleSmaller = 1.15f;
        var (font, room, spare) = (label.Font.Alive() ?? Font.BuiltIn, label.LineWidth / label.Transform.LocalScale.X, most - facts.Count);
        foreach (var fact in facts)
        {
            string[] lines = [fact];
            if (font.PrintedSize(fact).X is var whole && whole > room * littleSmaller)
            {
                var width = room;
                // Longer lines are printed smaller: no more so than the sentence needs.
                while ((lines = font.WrapPhrases(fact, width, int.MaxValue, colorCodes: true).Split('\n')).Length - 1 > spare && width < whole)
                    width *= littleSmaller;
            }
            spare -= lines.Length - 1;
            foreach (var line in lines)
                yield return line;
        }
    }

    /// <summary>
    /// The job of a companion, or the companion whom a weapon is made for. Empty for coins and tickets, whose names say it already.
    /// </summary>
    public static string KindOf(int id)
    {
        var category = User.GetItemCategory(id);
        if (category == (int)CHARA)
            return Rules.GetJobCategoryText(id);
        if ((ItemCategory)category is GoldTicket or ContinueTicket or SlotLevelGold or FriendTicket or PremiumTicket or SlotGold
            or NAVIGATING_TICKET or SLOT_REDRAW_TICKET)
            return "";
        if ((ItemCategory)category == COLLABO_CHARA_ONLY_WEAPON)
            return OnlyFor(CarrierOf(id));
        return Rules.WeaponCategoryCheck(category) ? Rules.GetJobCategoryText(User.GetJobFromWeaponID(id)) : Rules.GetCategoryText(0, category, id);
    }

    /// <summary>A weapon that nobody but this companion can carry.</summary>
    public static string OnlyFor(int companion) => Text(CarrierText, Tables.GetItemNameFromID(companion));

    /// <summary>The trade that carries a weapon; that of guests is its only owner. 0 for other things.</summary>
    public static int CarrierOf(int id)
    {
        const string ofGuests = "mst_special_skill_datas";
        var category = User.GetItemCategory(id);
        if ((ItemCategory)category != COLLABO_CHARA_ONLY_WEAPON)
            return Rules.WeaponCategoryCheck(category) ? User.GetJobFromWeaponID(id) : 0;
        return Tables.ContainsIntData(ofGuests, "item_weapon_id", id) is >= 0 and var row
            ? Tables.GetTableData(ofGuests)!.GetIntFromIndex(row, "job_id") : 0;
    }

    /// <param name="owned">The player's own item with its level; null for the item as everybody gets it.</param>
    /// <param name="hasGauge">The screen shows the experience in a gauge, so no line is needed.</param>
    public static IEnumerable<string> Of(int id, QorInventoryInfo? owned, bool hasGauge = false)
    {
        var (category, level, learned) = (User.GetItemCategory(id), owned?.itemLevel ?? 0, hasGauge ? "" : Learned(id, owned));
        var power = User.GetItemPower(id, level);
        if (CarrierOf(id) is > 0 and var carrier)
            return [Text(AttackText, power), learned, SkillWith(id, carrier), Leader(id)];
        if (Rules.CheckPrincessDressCategory(category) || Rules.CheckPrinncessAccseCategory(category))
            return [.. Effects("mst_princess_datas", id, power), SecondEffect(id, level), learned, Order(id, level), Dream(id), Leader(id), Helps(id)];
        if (Rules.UpgradeCategoryCheck(category))
            return [Text(WorthText, Value(id, "refining_value")), Suits(category), (ItemCategory)category == MAGIC_EVENT_STONE ? Tables.GetText(FreeText) : ""];
        if (Rules.RecipeCategoryCheck(category))
            return [Text(MakesText, Tables.GetItemNameFromID(Tables.GetIntFromLabel("mst_item_unions", id, "rid")))];
        if (Rules.UltimateMaterialCategoryCheck(category))
            return [Text(UsesText, string.Join(QorDataTableManager.Comma, UsesOf(id)))];
        return (ItemCategory)category switch
        {
            CHARA => Companion(id),
            ACCSE =>
                [
                    .. Effects("mst_accessory_datas", id, Tables.GetIntFromLabel("mst_accessory_datas", id, accessoryPowerAtLevel[level])),
                    // Whoever wears it has this beside what the party gets.
                    Text(HealthText, power), learned,
                ],
            SUPPORTER or EVOLUTION_SUPPORTER => [.. Pet(id, Math.Max(level, 1)), owned == null || hasGauge ? "" : Eaten(id, owned)],
            SUPPORTER_UPGRADE_STONE => [Text(FoodText, Value(id, "refining_value"))],
            SEARCH_ASSISTANCE_ITEM or SEARCH_MAP when Tables.GetTableData("mst_search_items") is { } aids =>
                [Text(SearchText, Rules.CreateParamaterText(aids, id))],
            _ => [Tables.GetText(Run.MemberPlusOneExplanatoryTextID + id)],
        };
    }

    /// <summary>What is told in place of that about the princess's second goods: only her first ones help.</summary>
    public static IEnumerable<string> ForShow => [Tables.GetText(ForShowText)];

    /// <summary>Lists the sources of an item: stages that give it, or its recipe, or a bell. Empty if there is none.</summary>
    /// <param name="isAtBell">Whoever stands before a bell that brings it is not sent to another one.</param>
    public static IEnumerable<string> Origin(int id, bool isAtBell = false)
    {
        const int stagesInLine = 2;
        var comma = QorDataTableManager.Comma;
        // Without a comma at its end a line would make one name of two.
        var stages = string.Join($"{comma.TrimEnd()}\n", new QorMixedRouteTextData().getMixedItemRouteTextAll(id).textid.Distinct()
            .Select(Tables.GetText).Chunk(stagesInLine).Select(names => string.Join(comma, names)));
        if (stages != "")
            return Text(FoundText, stages).Split('\n');
        if (RecipeFor(id) is > 0 and var recipe)
            return [Text(CookedText, Tables.GetItemNameFromID(recipe))];
        return !isAtBell && Value(id, "bell") is > 0 and var bell ? [Text(RungText, Tables.GetText(bell))] : [];
    }

    /// <summary>Recipes that need the material, and stages that take it at their entrance.</summary>
    static IEnumerable<string> UsesOf(int material)
    {
        return [.. Using("mst_item_unions", "union_id", ingredient, QorGenericFunction.MaterialsOfRecipe).Select(Tables.GetItemNameFromID),
            .. Using("mst_stage_event_use_material", "stage_id", toll, QorGenericFunction.MaterialsOfToll).Select(Rules.StageName)];

        IEnumerable<int> Using(string table, string key, NumberedColumns needs, int most) => Tables.GetTableData(table) is not { } rows ? []
            : Enumerable.Range(0, rows.GetDataCount())
                .Where(row => Enumerable.Range(1, most).Any(n => rows.GetIntFromIndex(row, needs[n]) == material))
                .Select(row => rows.GetIntFromIndex(row, key));
    }

    static int RecipeFor(int id)
    {
        if (Tables.GetTableData("mst_item_unions") is not { } recipes)
            return 0;
        for (var row = 0; row < recipes.GetDataCount(); row++)
        {
            if (recipes.GetIntFromIndex(row, "rid") == id)
                return recipes.GetIntFromIndex(row, "union_id");
            for (var n = 1; n <= QorGenericFunction.GreatResultsOfRecipe; n++)
                if (recipes.GetIntFromIndex(row, greatResult[n]) == id)
                    return recipes.GetIntFromIndex(row, "union_id");
        }
        return 0;
    }

    static int Value(int item, string column) => Tables.GetIntFromLabel("itemdatas", item, column);

    static string Text(int id, object value) => Tables.GetText(id).Put("%d", $"{value:#,0}");

    public static string Learned(int id, QorInventoryInfo? owned) =>
        owned == null ? "" : Text(LearnedText, $"{owned.itemExp:N0}/{Value(id, experienceAtLevel[owned.itemLevel]):N0}");

    /// <summary>What a pet has eaten for its next level.</summary>
    static string Eaten(int pet, QorInventoryInfo owned) =>
        Text(LearnedText, owned.itemLevel >= Rules.GetSupporterMaxLevel(User.GetItemRank(pet)) ? Tables.GetText(GrownText)
            : $"{owned.itemGage:N0}/{Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet, owned.itemLevel), "exp"):N0}");

    static IEnumerable<string> Effects(string table, int id, int power) =>
    [
        power > 0 ? Effect(table, id, "param_text", power) : "",
        Effect(table, id, "sub_param_text", Tables.GetIntFromLabel(table, id, "sub_pow_param")),
    ];

    static string Effect(string table, int id, string column, int value) =>
        EffectText.With(Tables.GetText(Tables.GetIntFromLabel(table, id, column)), value);

    /// <summary>What the trade does with the weapon; empty for other things.</summary>
    public static string SkillWith(int weapon) => CarrierOf(weapon) is > 0 and var carrier ? SkillWith(weapon, carrier) : "";

    static string SkillWith(int weapon, int carrier) => Text(SkillText, Rules.GetSkillName(carrier, weapon));

    /// <summary>Description of the weapon's leader skill, which works on the whole party.</summary>
    public static string Leader(int id) => Rules.GetLeaderSkillInfoID(id) == 0 ? "" : Text(LeaderText, Rules.GetLeaderSkillNameText(id));

    /// <summary>Only dresses of high rarity have a second effect.</summary>
    static string SecondEffect(int dress, int level) =>
        Tables.GetIntFromLabel(DressLooks, dress, secondPowerAtLevel[level]) is > 0 and var power
            ? Effect(DressLooks, dress, "param2_text", power) : "";

    public static string Dream(int dress) => Rules.HasDream(dress) ? Text(SkillText, Rules.GetPrincessDreamName(dress)) : "";

    /// <summary>The first line that a window explains in words; empty for things without one.</summary>
    public static string Explained(int id) => ((string[])[Dream(id), Order(id), Leader(id), Helps(id)]).FirstOrDefault(words => words != "") ?? "";

    /// <summary>All that lines such as these only name. Several together stand below the name of the thing.</summary>
    /// <param name="level">-1 for that of the player's own.</param>
    public static (string Title, string Words) InWords(int id, int level)
    {
        List<(string Title, string Words, int Line)> told = [];
        if (Rules.HasOrder(id))
            told.Add((Rules.GetPrincessSkillName(id), Tables.GetText(new QorPrincessDressSkillData(id).SkillExplainId), SkillText));
        if (Rules.GetLeaderSkillInfoID(id) > 0)
            told.Add((Rules.GetLeaderSkillNameText(id), Rules.GetLeaderSkillInfoText(id, level), LeaderText));
        told.AddRange(HelpsIn(id).Select(help => (help.Stage, help.Words, InStageText)));
        return told is [var only] ? (only.Title, only.Words)
            : (Tables.GetItemNameFromID(id), string.Join('\n', told.Select(one => Text(one.Line, one.Words).Put("%s", one.Title))));
    }

    /// <summary>Empty without a leader skill.</summary>
    public static string LeaderInWords(int id, int level) =>
        Rules.GetLeaderSkillInfoID(id) > 0 ? Text(LeaderText, Rules.GetLeaderSkillInfoText(id, level)) : "";

    /// <summary>Stages on which a dress does something that it does nowhere else.</summary>
    static string Helps(int dress) =>
        string.Join(QorDataTableManager.Comma, HelpsIn(dress).Select(help => help.Stage)) is { Length: > 0 } stages ? Text(UsesText, stages) : "";

    static IEnumerable<(string Stage, string Words)> HelpsIn(int dress) => Tables.GetTableData("mst_special_stage_dress") is not { } table ? []
        : Enumerable.Range(0, table.GetDataCount())
            .Where(row => table.GetIntFromIndex(row, "d_id") == dress && table.GetIntFromIndex(row, "enable_flg") == 1
                && table.GetIntFromIndex(row, "type") != (int)QorSpecialStageDressBuff.Types.TipsExtraWave)
            .Select(row => (Rules.StageName(table.GetIntFromIndex(row, "s_id")),
                EffectText.With(Tables.GetText(table.GetIntFromIndex(row, "txt_id")), table.GetIntFromIndex(row, "val"))));

    /// <summary>The things that a material improves.</summary>
    static string Suits(int material)
    {
        var kind = material - (int)MAGIC_STONE;
        return Text(UsesText, (ItemCategory)material is MAGIC_STONE or MAGIC_EVENT_STONE ? Tables.GetText(AllWornText) : Rules.WeaponCategoryCheck(kind)
            ? Tables.GetText(WeaponText) + QorDataTableManager.InBrackets(Rules.GetJobCategoryText(kind)) : Rules.GetCategoryText(0, kind, 0));
    }

    /// <summary>The princess's order in battle, and the number of kicks that it needs.</summary>
    static string Order(int dress, int level) => Rules.HasOrder(dress) && Rules.GetPrincessSkillNeedKickCount(dress, level) is var kicks
        ? Order(dress) + QorDataTableManager.InBrackets(Text(KicksText, kicks)) : "";

    static string Order(int dress) => Rules.HasOrder(dress) ? Text(SkillText, Rules.GetPrincessSkillName(dress)) : "";

    /// <summary>Facts about a companion in his initial state.</summary>
    static IEnumerable<string> Companion(int job)
    {
        User.GetCharacterBaseStatus(job, 1, out var attack, out _, out var health, true, false, 1);
        return [Text(OfAllAttackText, attack), Text(OfAllHealthText, health),
            Text(SkillText, Rules.GetSkillName(job, Rules.GetNPCDefaultWeapon(job, 1)))];
    }

    static IEnumerable<string> Pet(int id, int level) =>
        [.. Strength(id, level), Text(SkillText, PetSkill(id, level)), Text(TalentText, Rules.GetSupporterType(id))];

    /// <summary>It tells how far the skill has come: by its level, or by how much it raises.</summary>
    static string PetSkill(int id, int level) =>
        Rules.GetSupporterSkillNameWithSkillLevel(id, level, needLV: true)
            + (Rules.GetSupporterSkillEffect(id, level) is not "" and var effect ? $" {effect}" : "");

    /// <summary>Tells whom the skill of a pet helps, and when. Empty for other things.</summary>
    public static IEnumerable<string> PetInWords(int pet, int level)
    {
        const int most = 3;
        var first = Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet, Math.Max(level, 1)), "skill_text_id");
        return first == 0 ? [] : Enumerable.Range(first + 1, most).Select(Tables.GetText).Where(words => words is not ("" or "-"));
    }

    /// <summary>A pet's bonus for the player.</summary>
    public static IEnumerable<string> Strength(int pet, int level) =>
        [
            Text(AttackText, Rules.GetSupporterPlusParam(pet, level, true, true)),
            Text(HealthText, Rules.GetSupporterPlusParam(pet, level, false, true)),
        ];
}
