namespace Vantoria.Game.Data.Player;

/// <summary>
/// What a room has given to the player and not shown yet. The device keeps what he owned before: when the program ends in the middle, the map reveals
/// the rest at the next start.
/// </summary>
internal static class Unseen
{
    /// <summary>Before a request that brings things.</summary>
    public static void Expect()
    {
        SlotMark.OwnedBefore.Values = [.. User.InventoryInfoDict.Values.SelectMany(thing => (int[])[thing.itemId, thing.itemNum])];
        // Together with the request: one may follow at once.
        Preferences.Save();
    }

    /// <summary>The thing is revealed now.</summary>
    public static void Show(int item)
    {
        if (Before is not { Count: > 0 } owned)
            return;
        owned[item] = User.GetItemNumInfo(item);
        SlotMark.OwnedBefore.Values = [.. owned.SelectMany(thing => (int[])[thing.Key, thing.Value])];
    }

    /// <summary>The room has shown everything, or the server has refused it.</summary>
    public static void Forget() => SlotMark.OwnedBefore.Delete();

    /// <summary>What he has more of than he has seen; after a login. What has come since then, as the gift of a feat, is on a card of its own.</summary>
    public static List<(int Item, bool IsNew)> Find()
    {
        if (Before is not { Count: > 0 } owned)
            return [];
        var onCards = Run.Untold.GiftsOnCards().ToLookup(gift => gift.Item, gift => gift.Count);
        return [.. User.InventoryInfoDict.Values.Where(thing => thing.itemNum - onCards[thing.itemId].Sum() > owned.GetValueOrDefault(thing.itemId))
            .Select(thing => (thing.itemId, !owned.ContainsKey(thing.itemId)))];
    }

    static Dictionary<int, int> Before => SlotMark.OwnedBefore.Values.Chunk(2).ToDictionary(thing => thing[0], thing => thing[1]);
}
