using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Lends hammers: iron ones anew each day, and more of them on the last day of a month, which is his own.</summary>
internal sealed class Smith(Realm realm)
{
    const int IronHammersOfDay = 3;
    const int MostForGold = 30, MostForIron = 3, MostMaterials = 5000;

    /// <summary>Row in the table of his days that stands for the last day of a month.</summary>
    const int LastOfMonth = 1;

    /// <summary>The form differs from action to action.</summary>
    public JsonObject Hammers(Player player, bool asNumber = false)
    {
        var gold = player.CountOf(Kinds.GoldHammer);
        var (free, more) = (FreeToday(player), Math.Max(Today(player).Int("hammer_count") - player.Day.IronHammersUsed, 0));
        return new()
        {
            ["ghmn"] = asNumber ? gold : gold.ToString(CultureInfo.InvariantCulture),
            ["ihmn"] = $"{free - more + player.CountOf(Kinds.IronHammer)},{more}",
            ["ihmrt"] = Records.Digits(Days.Next(realm.LocalTime(player))),
            ["evinf"] = Today(player).Exists ? LastOfMonth : 0,
        };
    }

    /// <summary>Uses the hammer once, for so many items and materials.</summary>
    public void Lend(Player player, bool isGold, int things, int materials)
    {
        var today = Today(player);
        if (things > (isGold ? MostForGold : Math.Max(MostForIron, today.Int("item_select_count")))
            || materials > Math.Max(MostMaterials, today.Int("material_max_count")))
            throw new Refused(Code.TooManyForHammer);
        var item = isGold ? Kinds.GoldHammer : Kinds.IronHammer;
        if (!isGold && FreeToday(player) > 0)
            player.Day.IronHammersUsed++;
        else if (player.CountOf(item) > 0)
            player.Things[item].Count--;
        else
            throw new Refused(Code.NoHammer);
    }

    int FreeToday(Player player) => IronHammersOfDay + Today(player).Int("hammer_count") - player.Day.IronHammersUsed;

    Row Today(Player player) => Days.Next(realm.LocalTime(player)).Day == 1 ? realm.World["mst_blacksmith_event"][LastOfMonth] : default;
}
