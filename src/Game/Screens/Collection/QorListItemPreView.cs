using static Vantoria.Game.Core.Enums.ItemCategory;

namespace Vantoria.Game.Screens.Collection;

/// <summary>One thing of the book: a weapon in the hands of who carries it, a dress on the warden, all others by themselves.</summary>
public class QorListItemPreView : PocketSheet
{
    const int AttackText = 2095600, LearnedText = 2095601, WorthText = 2095602, OwnedText = 2095603, MissingText = 2095604, SkillText = 2095605,
        HealthText = 2095606, MakesText = 2095607;

    const int GreatSuccessText = 2008538;

    static readonly NumberedColumns powerAtLevel = new("power_lv"), experienceAtLevel = new("expball_lv");

    public void SettingItemPreview(QorCollectionObjectInfo thing)
    {
        var id = thing.dataId;
        var category = Value(id, "category");
        var level = thing.dataObject?.itemLevel ?? 0;
        OfferSkill(0);
        List<string> lines = [.. Facts(id, category, level, thing.dataObject)];
        lines.Add(thing.dataObject is { } owned ? owned.itemNum > 1 ? Text(OwnedText, owned.itemNum) : "" : Text(MissingText));
        Open(id, level, Tables.GetItemNameFromID(id), Kind(id, category), lines);
        if (thing.dataObject == null)
            Darken();
    }

    static int Value(int item, string column) => Tables.GetIntFromLabel("itemdatas", item, column);

    static string Kind(int id, int category) => (ItemCategory)category is SUPPORTER_UPGRADE_STONE or SUPPORTER_EVOLUTION_MATERIAL
        ? Rules.GetCategoryText(0, category, id)
        : Rules.WeaponCategoryCheck(category) ? Rules.GetJobCategoryText(User.GetJobFromWeaponID(id))
        : Rules.GetCategoryText(0, category, id);

    IEnumerable<string> Facts(int id, int category, int level, QorInventoryInfo? owned)
    {
        var power = Value(id, powerAtLevel[level]);
        if (Rules.WeaponCategoryCheck(category))
            return [Text(AttackText, power), Learned(id, level, owned), Carry(id, category)];
        if (Rules.CheckPrincessDressCategory(category))
        {
            Book.Figure.ShowPrincess(id, 0);
            return [.. Effects("mst_princess_datas", id, power), Learned(id, level, owned)];
        }
        if (Rules.CheckPrinncessAccseCategory(category))
        {
            Book.Figure.ShowPrincess(User.GetPrincessItemId(), id);
            return [.. Effects("mst_princess_datas", id, power), Learned(id, level, owned)];
        }
        if (Rules.UpgradeCategoryCheck(category))
            return [Text(WorthText, Value(id, "refining_value"))];
        if (Rules.MixedSucssesUpItemCategoryCheck(category))
            return [Text(GreatSuccessText, Value(id, "power_lv0") / 100)];
        if (Rules.RecipeCategoryCheck(category))
            return [Text(MakesText, Tables.GetItemNameFromID(Tables.GetIntFromLabel("mst_item_unions", id, "rid")))];
        return (ItemCategory)category switch
        {
            ACCSE => [.. Effects("mst_accessory_datas", id, power), Learned(id, level, owned)],
            SUPPORTER or EVOLUTION_SUPPORTER => Pet(id, Math.Max(level, 1)),
            SUPPORTER_UPGRADE_STONE => [Text(WorthText, Value(id, "refining_value"))],
            _ => [],
        };
    }

    static string Learned(int id, int level, QorInventoryInfo? owned) =>
        owned == null ? "" : Text(LearnedText, $"{owned.itemExp}/{Value(id, experienceAtLevel[level])}");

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

    /// <summary>Whoever can carry the weapon takes it.</summary>
    string Carry(int weapon, int category)
    {
        var job = User.GetJobFromWeaponID(weapon);
        var isMember = Run.CharacterIDList.Contains(job);
        if (isMember)
            Book.Figure.ShowMember(job, weapon);
        else
            Book.Figure.ShowPlayer(job, weapon);
        var level = isMember ? User.GetItemInfo(job) == null ? 1 : Rules.GetNPCSkillLevel(job) : User.GetSkillLevel(job - 1);
        OfferSkill(job, Math.Max(level, 1), isMember, weapon);
        return Text(SkillText, Rules.GetSkillName(job, weapon));
    }
}
