using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// The bonus of clothes, pets and members for each coin of a battle. The formula is the same as in the client, whose result page must show the
/// server's number.
/// </summary>
internal sealed class CoinBonus(World world)
{
    const int Coins = 2, SecondCoins = 6;

    /// <summary>The bonus is worth its number for coins up to this price, and grows with that of others.</summary>
    const int PlainCoin = 80;

    /// <param name="price">Of a coin of the stage.</param>
    public int Of(Team party, int price)
    {
        long sum = party.Effect(Coins, SecondCoins)
            + party.Fighters.Sum(fighter => world["mst_extra_coin_buff"][fighter.Job * 100 + fighter.Copies].Int($"skill_lv{fighter.SkillLevel}"))
            + OfWeapon(party.Own) + (party.Helper is { } helper ? OfWeapon(helper) : 0);
        return (int)(sum * Math.Max(price, PlainCoin) / PlainCoin);
    }

    int OfWeapon(Profile fighter) => world["mst_extra_coin_buff_item"][fighter.Weapon.Item].Int($"skill_lv{fighter.SkillLevel}");
}
