using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// What clothes and members add to each coin of a battle, by the client's own formula: its result page shows what the server books.
/// </summary>
internal sealed class CoinBonus(World world)
{
    /// <summary>The same effect has another number among the second ones.</summary>
    const int Coins = 2, SecondCoins = 6;

    /// <summary>From this rank on the player's dresses have two main effects; those of helpers have them at any rank.</summary>
    const int StrongRank = 8;

    const int MostCopies = Player.MostCopiesOfMember - 1;

    /// <param name="own">The player as others see him.</param>
    public int Of(Player player, Profile own, Profile? helper)
    {
        var sum = OfClothes(own.Dress) + OfClothes(own.DressAccessory1) + OfAccessory(own.Accessory);
        sum += new[] { own.Dress, own.DressAccessory1, own.Accessory }.Sum(OfSecondEffect);
        if (world.RankOf(own.Dress.Item) >= StrongRank)
            sum += OfStrongDress(own.Dress);
        sum += own.Party.Append(own.Job).Sum(job => OfMember(player, job));
        // Second effects stay with the helper's own battles.
        if (helper != null)
            sum += OfClothes(helper.Dress) + OfStrongDress(helper.Dress) + OfAccessory(helper.Accessory) + OfJob(helper.Job, 0, helper.SkillLevel);
        return sum;
    }

    int OfClothes(Worn worn) => world["mst_princess_datas"][worn.Item].Int("pow_type") == Coins ? world.PowerOf(worn.Item, worn.Level) : 0;

    int OfStrongDress(Worn dress) => OfMainEffect("mst_expower_itemdatas", dress, "pow2_type", "power2_lv");

    int OfAccessory(Worn accessory) => OfMainEffect("mst_accessory_datas", accessory, "pow_type", "pow_param_lv");

    int OfMainEffect(string table, Worn worn, string type, string power) =>
        world[table][worn.Item] is var row && row.Int(type) == Coins ? row.Int($"{power}{worn.Level}") : 0;

    int OfSecondEffect(Worn worn) =>
        world["mst_princess_datas"][worn.Item] is var row && row.Int("sub_pow_type") == SecondCoins ? row.Int("sub_pow_param") : 0;

    int OfMember(Player player, int job) => player.Things.TryGetValue(job, out var member)
        ? OfJob(job, Math.Clamp(member.Count - 1, 0, MostCopies), world.Levels[member.Level].Int("npc_skilllv"))
        : OfJob(job, 1, 1);

    int OfJob(int job, int copies, int skillLevel) => world["mst_extra_coin_buff"][job * 100 + copies].Int($"skill_lv{skillLevel}");
}
