/*
 * Checks how far a companion can be trained, what that costs, and how unsent training steps are
 * merged into one bill. The price tests set up table, player and discount in a RulesRun before
 * asking TrainingPrice; the bill test needs only TrainingBill objects.
 */
using Vantoria.Game.Screens.Party.Members;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Price and limits of training, and the steps that are not sent yet.</summary>
public sealed class TrainingTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(3, 10_000, 65, "65 PlayerLevel 500")]
    // Exactly the price of two levels.
    [InlineData(3, 200, 65, "62 Coins 200")]
    [InlineData(3, 99, 65, "60 Coins 0")]
    [InlineData(3, 10_000, 90, "66 Highest 600")]
    // Numbered above the evolved jobs, and none of them.
    [InlineData((int)Job.RedRidingHood, 200, 65, "62 Coins 200")]
    public void A_companion_climbs_as_far_as_coins_player_and_table_allow(int job, long gold, int playerLevel, string expected)
    {
        // Rows exist for levels 59 to 66, so 66 is the highest reachable. Ordinary jobs pay the
        // 100 of npc_gold per level, hence 200 coins lead from 60 to 62.
        world.Table("levelups", "id npc_gold t_npc_gold", [.. Enumerable.Range(59, 8).Select(level => $"{level} 100 200")]);
        // A companion may be five levels above the player, so playerLevel in the data is really
        // the companion's limit.
        world.User.CharaInfo!.charaLevel = playerLevel - 5;
        var member = new Trainee(new() { JobID = job, ID = job, LV = 60 });

        var (level, why) = TrainingPrice.Reach(member, gold);
        Assert.Equal(expected, $"{level} {why} {TrainingPrice.Between(member, 60, level)}");
    }

    /// <summary>
    /// 30 percent off 999 leaves 699.3, which is charged as 700.
    /// </summary>
    [Theory]
    [InlineData(1000, 700)]
    [InlineData(999, 700)]
    public void Discounts_are_rounded_in_the_players_disfavour_as_the_server_does_it(long price, long reduced)
    {
        world.State.MemberUpGradeCostOff = new(null, 30);
        Assert.Equal(reduced, TrainingPrice.GetNeedCoin(3, price));
    }

    [Fact]
    public void What_the_server_did_not_take_goes_out_again_with_what_came_later()
    {
        var bill = new TrainingBill();
        bill.AddLevels(3, 2, 500);
        bill.SetWeapon(3, 30002);
        var later = new TrainingBill();
        later.AddLevels(5, 1, 70);
        later.AddLevels(3, 1, 300);
        later.SetWeapon(3, 0);
        // Levels and gold add up, 2 + 1 for companion 3 and 500 + 70 + 300 in all, while the later
        // weapon 0 replaces 30002.
        bill.Add(later);

        Assert.Equal("3 5 | 3 1 | 3 | 0 | 870", string.Join(" | ", string.Join(' ', bill.PostNPCID), string.Join(' ', bill.PostNPCLV),
            string.Join(' ', bill.PostWeaponNPC), string.Join(' ', bill.PostWeaponID), bill.TotalNeedGold));
    }
}
