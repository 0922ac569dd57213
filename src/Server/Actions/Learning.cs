using System.Text.Json.Nodes;
using Vantoria.Server.Players;

namespace Vantoria.Server.Actions;

/// <summary>Adds the experience of a battle to the player and the worn items.</summary>
internal sealed class Learning(Realm realm)
{
    /// <summary>Limit of a pool. Experience above it is paid in coins, so many for each point.</summary>
    const int FullPool = 999_999, CoinsForExperience = 10;

    /// <summary>
    /// Balls fill the worn items first, then the pool of their kind; the pool fills items with room left, and the rest becomes coins. The player gets
    /// the same experience as the items. The result screen calculates it in the same way.
    /// </summary>
    /// <param name="ball">Experience of one ball.</param>
    /// <param name="rates">Bonus for each pool in percent.</param>
    public JsonObject Learn(Player player, List<(int Kind, int Item)> drops, int ball, int[] rates)
    {
        var deck = player.Deck;
        var record = new JsonObject();
        var learned = 0;
        (string Name, string Id, int Item, int Kind)[] worn =
        [
            ("weapon", "weapon_item_id", deck.Weapon, BattlePlans.WeaponExperience),
            ("acce", "acce_item_id", deck.Accessory, BattlePlans.AccessoryExperience),
            ("princess", "hime_item_id", deck.Dress, BattlePlans.DressExperience),
            ("hacce", "hacce_item_id", deck.DressAccessories[0], BattlePlans.DressAccessoryExperience),
        ];
        foreach (var ((name, id, item, kind), pool) in worn.Select((place, i) => (place, i)))
        {
            var most = Math.Max(player.Pool[pool], FullPool);
            player.Pool[pool] += Raised(ball * drops.Count(drop => drop.Kind == kind), rates[pool]);
            if (player.Things.TryGetValue(item, out var thing))
            {
                var taken = Experience.Give(realm.World, item, thing, player.Pool[pool]);
                player.Pool[pool] -= taken;
                learned += taken;
                record[name] = new JsonObject { [id] = item, ["expball_count"] = thing.Experience, ["master_flg"] = thing.Mastered ? 1 : 0 };
            }
            var rest = Math.Max(player.Pool[pool] - most, 0);
            player.Pool[pool] -= rest;
            player.Wallet.Coins += (long)rest * CoinsForExperience;
        }
        Experience.Teach(realm.World, player, learned);

        var (attack, hp) = realm.Status.Of(player);
        record["chara"] = new JsonObject
        {
            ["chara_level"] = player.Level,
            ["chara_exp"] = player.Experience,
            ["chara_atk"] = attack,
            ["chara_hp"] = hp,
        };
        return record;
    }

    /// <summary>The client rounds up, too.</summary>
    static int Raised(int experience, int percent) => (int)(((long)experience * percent + 99) / 100);
}
