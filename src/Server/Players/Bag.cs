using System.Text.Json.Nodes;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Players;

/// <summary>Gives and takes things, members, coins and tickets.</summary>
internal sealed class Bag(World world)
{
    /// <summary>Coin prizes grow with the player: by one part for every so many levels.</summary>
    public const int LevelsForMoreCoins = 10;

    const int LeastLevelOfCoins = 20;

    /// <summary>Largest number of items from one battle, draw or purchase.</summary>
    const int MostAtOnce = 1_000_000;

    /// <summary>Gives an item, also when it is a ticket or a member, and returns its record. A member owned too often becomes a coin.</summary>
    public JsonObject Give(Player player, int item, int count = 1, int level = 0)
    {
        if (count is < 0 or > MostAtOnce)
            throw new Refused(Code.Items);
        var category = world.CategoryOf(item);
        var wallet = player.Wallet;
        switch (category)
        {
            case Kinds.GoldTicket: wallet.Gold += count; break;
            case Kinds.ContinueTicket: wallet.Continue += count; break;
            case Kinds.FriendTicket: wallet.White += count; break;
            case Kinds.RedTicket: wallet.Red += count; break;
            case Kinds.NavigationTicket: wallet.Navigation += count; break;
            case Kinds.CoinPrize:
                wallet.Coins += (long)world.Items[item].Int("clearance") * count
                    * ((Math.Max(player.Level, LeastLevelOfCoins) + LevelsForMoreCoins - 1) / LevelsForMoreCoins);
                break;
            // The client counts them at once, and never keeps them as things.
            case Kinds.Coins: wallet.Coins += (long)world.Items[item].Int("clearance") * count; break;
            default:
                if (category == Kinds.Member && player.CountOf(item) >= Player.MostCopiesOfMember)
                    return Give(player, Kinds.MemberCoin, count);
                var leastLevel = category == Kinds.Member || Kinds.IsPet(category) ? 1 : 0;
                if (!player.Things.TryGetValue(item, out var thing))
                    player.Things[item] = thing = new Thing { Level = Math.Max(level, leastLevel) };
                thing.Count += count;
                return Records.Item(player, item);
        }
        return Records.Item(item, new Thing { Count = count });
    }

    /// <summary>Removes items that the player spends. The last copy of equipment can't be removed.</summary>
    public void Take(Player player, int item, int count)
    {
        var stays = world.MayGoWhole(item) || !CanBeWorn(item) ? 0 : 1;
        if (count < 1 || player.CountOf(item) - stays < count)
            throw new Refused(Code.Items);
        player.Things[item].Count -= count;
    }

    /// <summary>Takes coins after comparing the client's price and remainder.</summary>
    public static void Pay(Player player, long price, long named, long after)
    {
        if (named != price || player.Wallet.Coins < price || after != player.Wallet.Coins - price)
            throw new Refused(Code.Coins);
        player.Wallet.Coins -= price;
    }

    public static void PayRed(Player player, long tickets, Code refusal = Code.Tickets)
    {
        if (tickets < 0 || player.Wallet.Red < tickets)
            throw new Refused(refusal);
        player.Wallet.Red -= (int)tickets;
    }

    bool CanBeWorn(int item)
    {
        var category = world.CategoryOf(item);
        return category is Kinds.Member or Kinds.Accessory || Kinds.IsDress(category) || Kinds.IsPrincessAccessory(category)
            || Kinds.IsPet(category) || world.IsWeapon(item);
    }
}
