using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// The bonus of clothes, pets and members for each coin of a battle. The formula is the same as in the client, whose result page must show the
/// server's number.
/// </summary>
internal sealed class CoinBonus(World world)
{
    const int Coins = 2, SecondCoins = 6;

    public int Of(Team party) => party.Effect(Coins, SecondCoins)
        + party.Fighters.Sum(fighter => world["mst_extra_coin_buff"][fighter.Job * 100 + fighter.Copies].Int($"skill_lv{fighter.SkillLevel}"))
        + OfWeapon(party.Own) + (party.Helper is { } helper ? OfWeapon(helper) : 0);

    int OfWeapon(Profile fighter) => world["mst_extra_coin_buff_item"][fighter.Weapon.Item].Int($"skill_lv{fighter.SkillLevel}");
}
