using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// How much more the balls of experience of a battle are worth, by the client's own formula: a level that rose on the result page
/// has to be the same on the map.
/// </summary>
internal sealed class ExperienceBonus(World world)
{
    const int Usual = 100;

    /// <summary>Lowest level of a beginner, and the start-up texts with the bonus and the level at which it ends.</summary>
    const int FirstBeginnerLevel = 4, BeginnerRate = 800002080, BeyondBeginners = 800002081;

    /// <summary>In the order of the pools, which is also that of the second effects of equipment.</summary>
    static readonly string[] rates = ["w_exp_rate", "a_exp_rate", "d_exp_rate", "p_exp_rate"];

    /// <summary>Percent for each pool.</summary>
    public int[] Of(Player player, BattleKind type, Team party)
    {
        var (clothes, own) = (world["mst_princess_datas"], party.Own);
        Row[] worn = [clothes[own.Dress.Item], clothes[own.DressAccessory1.Item], world["mst_accessory_datas"][own.Accessory.Item]];
        var beginner = IsBeginner(player, type) ? world.Setting(BeginnerRate) : 0;
        return [.. rates.Select((rate, pool) =>
        {
            var sum = beginner + party.Fighters.Sum(fighter => OfJob(fighter.Job, fighter.Copies, rate))
                + worn.Where(thing => thing.Int("sub_pow_type") == pool + 1).Sum(thing => thing.Int("sub_pow_param"));
            return sum < 1 ? Usual : sum;
        })];
    }

    bool IsBeginner(Player player, BattleKind type) =>
        type is 0 or BattleKind.TreasureShip or BattleKind.RunawayShip && player.Level >= FirstBeginnerLevel
            && player.Level < world.Setting(BeyondBeginners);

    int OfJob(int job, int copies, string rate) => world["mst_extra_exp_buff"][job * 100 + copies].Int(rate) is > Usual and var percent ? percent : 0;
}
