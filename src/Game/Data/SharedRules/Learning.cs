namespace Vantoria.Game.Data.SharedRules;

/// <summary>
/// Whoever plays learns together with what he and the princess wear: a thing that is full teaches nothing more. Until it is improved or changed, its
/// balls go into the jar of its kind.
/// </summary>
internal static class Learning
{
    /// <summary>Told after the first battle that taught nothing, and after each fifth from then on.</summary>
    const int Every = 5;

    static readonly NumberedColumns needed = new("expball_lv");

    /// <summary>Something owned that still learns, and what waits for it in the jar of its kind.</summary>
    /// <param name="Category">Page of the wardrobe on which it hangs.</param>
    internal readonly record struct Learner(int Item, int Category, int Waiting);

    /// <summary>What the party wears that plays now.</summary>
    static QorDeckInfo Worn => User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0));

    internal static bool IsOverNow => IsOver(Worn);

    internal static bool IsFull(QorInventoryInfo thing) =>
        Tables.GetIntFromLabel("itemdatas", thing.itemId, needed[thing.itemLevel]) is > 0 and var most && thing.itemExp >= most;

    /// <summary>Nothing of it learns, so neither does the player.</summary>
    internal static bool IsOver(QorDeckInfo deck) =>
        Array.TrueForAll(TeachersOf(deck), item => User.GetItemInfo(item) is not { } thing || IsFull(thing));

    /// <summary>The finest thing that would still teach him, of the kind for which the most is waiting; null without any.</summary>
    internal static Learner? Next()
    {
        Learner? best = null;
        var (waiting, rank) = (-1, -1);
        foreach (var thing in User.InventoryInfoDict.Values)
        {
            if (thing.itemNum < 1 || KindOf(thing.itemId) is not { } kind || IsFull(thing))
                continue;
            var (jar, stars) = (User.GetPoolEXP(kind), User.GetItemRank(thing.itemId));
            if (jar < waiting || jar == waiting && stars <= rank)
                continue;
            (waiting, rank) = (jar, stars);
            best = new(thing.itemId, PageOf(thing.itemId), jar);
        }
        return best;
    }

    /// <summary>After a won battle: whether it is time to say that it has taught nothing.</summary>
    internal static bool TellsNow()
    {
        if (!IsOverNow)
        {
            SlotMark.TaughtNothing.Value = 0;
            return false;
        }
        var battles = SlotMark.TaughtNothing.Value++;
        return battles % Every == 0 && QorOptionSettings.Instance.GetItemMasterNotice() && Next() != null;
    }

    static int[] TeachersOf(QorDeckInfo deck) => [deck.WeaponID, deck.AccesID, deck.DressID, deck.PrincessAccesID[0]];

    /// <summary>Number of the jar; null for whatever the player can't wear.</summary>
    static int? KindOf(int item) => User.GetItemCategory(item) switch
    {
        (int)ItemCategory.ACCSE => 1,
        var dress when Rules.CheckPrincessDressCategory(dress) => 2,
        var goods when Rules.CheckPrinncessAccseCategory(goods) => 3,
        var weapon when Rules.WeaponCategoryCheck(weapon) && !Rules.MemberTransmigrationCategoryCheck(weapon)
            && weapon != (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON && Rules.KnowsTrade(weapon) => 0,
        _ => null,
    };

    static int PageOf(int item) => KindOf(item) switch
    {
        2 => (int)ItemCategory.PRINCESS,
        3 => (int)ItemCategory.PRINCESS_ACCSE_HAND,
        _ => User.GetItemCategory(item),
    };
}
