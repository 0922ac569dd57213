using static Vantoria.Game.Core.Enums.ItemCategory;

namespace Vantoria.Game.Ui;

/// <summary>What there is to tell about a thing, one value in each line. Some lines may be empty.</summary>
internal static class ThingFacts
{
    const int AttackText = 2095600, LearnedText = 2095601, WorthText = 2095602, SkillText = 2095605, HealthText = 2095606, MakesText = 2095607;

    const int GreatSuccessText = 2008538;

    static readonly NumberedColumns powerAtLevel = new("power_lv"), experienceAtLevel = new("expball_lv");

    /// <summary>Of a weapon, whose it is.</summary>
    public static string KindOf(int id)
    {
        var category = Value(id, "category");
        return Rules.WeaponCategoryCheck(category) ? Rules.GetJobCategoryText(User.GetJobFromWeaponID(id)) : Rules.GetCategoryText(0, category, id);
    }

    /// <param name="owned">The player's own, with its level; null for how everybody gets it.</param>
    public static IEnumerable<string> Of(int id, QorInventoryInfo? owned)
    {
        var (category, level) = (Value(id, "category"), owned?.itemLevel ?? 0);
        var power = Value(id, powerAtLevel[level]);
        if (Rules.WeaponCategoryCheck(category))
            return [Text(AttackText, power), Learned(id, owned), Text(SkillText, Rules.GetSkillName(User.GetJobFromWeaponID(id), id))];
        if (Rules.CheckPrincessDressCategory(category) || Rules.CheckPrinncessAccseCategory(category))
            return [.. Effects("mst_princess_datas", id, power), Learned(id, owned)];
        if (Rules.UpgradeCategoryCheck(category))
            return [Text(WorthText, Value(id, "refining_value"))];
        if (Rules.MixedSucssesUpItemCategoryCheck(category))
            return [Text(GreatSuccessText, Value(id, "power_lv0") / 100)];
        if (Rules.RecipeCategoryCheck(category))
            return [Text(MakesText, Tables.GetItemNameFromID(Tables.GetIntFromLabel("mst_item_unions", id, "rid")))];
        return (ItemCategory)category switch
        {
            ACCSE => [.. Effects("mst_accessory_datas", id, power), Learned(id, owned)],
            SUPPORTER or EVOLUTION_SUPPORTER => Pet(id, Math.Max(level, 1)),
            SUPPORTER_UPGRADE_STONE => [Text(WorthText, Value(id, "refining_value"))],
            _ => [],
        };
    }

    static int Value(int item, string column) => Tables.GetIntFromLabel("itemdatas", item, column);

    static string Text(int id, object value) => Tables.GetText(id).Replace("%d", value.ToString());

    static string Learned(int id, QorInventoryInfo? owned) =>
        owned == null ? "" : Text(LearnedText, $"{owned.itemExp}/{Value(id, experienceAtLevel[owned.itemLevel])}");

    static IEnumerable<string> Effects(string table, int id, int power) =>
    [
        power > 0 ? Text(Tables.GetIntFromLabel(table, id, "param_text"), power) : "",
        Text(Tables.GetIntFromLabel(table, id, "sub_param_text"), Tables.GetIntFromLabel(table, id, "sub_pow_param")),
    ];

    static IEnumerable<string> Pet(int id, int level) =>
    [
        Text(AttackText, Rules.GetSupporterPlusParam(id, level, true, true)), Text(HealthText, Rules.GetSupporterPlusParam(id, level, false, true)),
        Text(SkillText, Rules.GetSupporterSkillNameWithSkillLevel(id, level)),
    ];
}
