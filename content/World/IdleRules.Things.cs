/*
 * Judges single items and a few special rules. FindItems lets ItemCheck work out what players can
 * come to own, starting from the given items, and reports what stays out of reach or has no use.
 * FindKinds tests four rules directly against the tables and units, and passes the unused ones to
 * the excuses in kinds.
 */
namespace Vantoria.Content.World;

// Items that nobody gets, and things with a rule of their own.
internal static partial class IdleRules
{
    /// <summary>
    /// These texts are both the names shown and the keys that tie a rule in FindKinds to its
    /// excuse, so both sides use the constants. FinerWeapon has no excuse.
    /// </summary>
    const string LevelCoins = "prizes of coins that grow with the player's level", FavouriteFood = "food for one pet alone",
        MoreBreath = "more breath for the Medal House",
        FinerWeapon = "a companion's finer weapon at a higher level";

    static readonly Excuses<string> kinds = new()
    {
        { "counted in ten thousands; purses and chests hold a few hundred", LevelCoins },
        { "a pet with food of its own takes no other, and all are to grow by the same biscuits", FavouriteFood },
        { "the till restores it", MoreBreath },
    };

    /// <summary>What everybody has from the beginning, and what the server gives by itself.</summary>
    static readonly int[] given = [980001, 2500001, Recipes.FirstSoup, Items.MemberCoin, Items.TitleScroll, Items.IronHammer, .. Units.FirstParty];

    internal static IEnumerable<Problem> FindItems(TableSet tables)
    {
        // The constructor already follows all sources to their end. Useless looks only at items
        // that can be had, so no item is reported on both counts.
        var check = new ItemCheck(tables, given);
        return
        [
            .. check.Unreachable.Select(item => Fault(item, "nobody can get it")),
            .. check.Useless.Select(item => Fault(item, "one can do nothing with it but sell it")),
        ];

        static Problem Fault(int item, string what) => new("Items", $"{item}", OpenGaps.Field, what);
    }

    /// <summary>Things with a rule of their own that no column or class tells of.</summary>
    static IEnumerable<Problem> FindKinds(TableSet tables)
    {
        // A category without items yields an empty group, not an error, so the Any below is simply
        // false.
        var things = tables["itemdatas"].Rows.ToLookup(row => (ItemCategory)row["category"].Int);
        // Only the first and the last row are compared for a companion's weapon, so the order of
        // the rows matters.
        var levels = tables["levelups"].Rows.ToArray();
        (string Rule, bool IsUsed)[] rules =
        [
            (LevelCoins, things.Contains(ItemCategory.SlotLevelGold)),
            (FavouriteFood, things[ItemCategory.SUPPORTER_UPGRADE_STONE].Any(food => food["power_lv0"].Int != 0)),
            (MoreBreath, things.Contains(ItemCategory.CASINO_CP_LIMIT_UP)),
            (FinerWeapon, Units.All.Any(unit => $"npc_weapon_{unit.Job}" is var carried && levels[0][carried].Int != levels[^1][carried].Int)),
        ];
        return kinds.Judge("Rules of single things", rules.Where(rule => !rule.IsUsed).Select(rule => rule.Rule), "there is none");
    }
}
