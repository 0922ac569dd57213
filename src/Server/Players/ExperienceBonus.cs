using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// How much more the balls of experience of a battle are worth, by the client's own formula: whoever saw a level rise on the result page
/// has to find it on the map.
/// </summary>
internal sealed class ExperienceBonus(World world)
{
    const int Usual = 100;

    /// <summary>Levels between which a player counts as a beginner, and what that adds.</summary>
    const int FirstBeginnerLevel = 4, BeginnerRate = 800002080, BeyondBeginners = 800002081;

    const int MostCopies = Player.MostCopiesOfMember - 1;

    /// <summary>By the order of the pools, which is also that of the second effects of a dress.</summary>
    static readonly string[] rates = ["w_exp_rate", "a_exp_rate", "d_exp_rate", "p_exp_rate"];

    /// <summary>Percent for each pool.</summary>
    /// <param name="own">The player as others see him.</param>
    public int[] Of(Player player, BattleKind type, Profile own, Profile? helper)
    {
        var dress = world["mst_princess_datas"][own.Dress.Item];
        var beginner = IsBeginner(player, type) ? world.Setting(BeginnerRate) : 0;
        return [.. rates.Select((rate, pool) =>
        {
            var sum = beginner + own.Party.Append(own.Job).Sum(job => OfJob(job, CopiesOf(player, job), rate));
            if (dress.Int("sub_pow_type") == pool + 1)
                sum += dress.Int("sub_pow_param");
            if (helper != null)
                sum += OfJob(helper.Job, 0, rate);
            return sum < 1 ? Usual : sum;
        })];
    }

    bool IsBeginner(Player player, BattleKind type) =>
        type is 0 or BattleKind.TreasureShip or BattleKind.RunawayShip && player.Level >= FirstBeginnerLevel && player.Level < world.Setting(BeyondBeginners);

    int OfJob(int job, int copies, string rate) => world["mst_extra_exp_buff"][job * 100 + copies].Int(rate) is > Usual and var percent ? percent : 0;

    static int CopiesOf(Player player, int job) => player.Things.TryGetValue(job, out var member) ? Math.Clamp(member.Count - 1, 0, MostCopies) : 1;
}
