using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Things that the dream of a finest dress leaves among the treasures.</summary>
internal static class DreamGifts
{
    /// <summary>As many as the window with the dress has places for.</summary>
    const int Most = 4;

    /// <param name="dresses">Of the player's princess and of the helper's: the first one that dreams counts.</param>
    public static int[] Plan(World world, params int[] dresses)
    {
        var dreams = world["mst_princess_dress10_datas"];
        return dresses.FirstOrDefault(dreams.Has) is > 0 and var dress
            ? [.. Enumerable.Range(1, Most).SelectMany(i => Enumerable.Repeat(dreams[dress].Int($"drop_item_id{i}"), dreams[dress].Int($"drop_item_num{i}")))
                .Where(item => item > 0).Take(Most)]
            : [];
    }

    /// <summary>The report names all that were planned, or none. They are given when one of the princesses has dreamt.</summary>
    public static int[] Taken(Request request, Battle battle)
    {
        var named = request.ScrambledInts("rtddi").FindAll(item => item != 0);
        if (named.Count > 0 && !named.SequenceEqual(battle.DreamGifts))
            throw new Refused(Code.Items);
        var hasDreamt = Array.Exists(["prtdc", "hrtdc"], count => request.Has(count) && request.ScrambledAmount(count) > 0);
        return hasDreamt && named.Count > 0 ? battle.DreamGifts : [];
    }
}
