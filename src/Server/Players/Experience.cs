using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>How worn things learn: experience fills their level, and a full level is mastered until the next one begins.</summary>
internal static class Experience
{
    public const int HighestLevel = 5;

    /// <summary>Returns how much the thing took.</summary>
    public static int Give(World world, int item, Thing thing, int amount)
    {
        var full = world.Items[item].Int($"expball_lv{thing.Level}");
        var taken = Math.Clamp(full - thing.Experience, 0, amount);
        thing.Experience += taken;
        thing.Mastered |= full > 0 && thing.Experience >= full;
        return taken;
    }

    /// <summary>Adds experience to the player; called with the experience of the items. The highest level takes any amount.</summary>
    public static void Teach(World world, Player player, int amount)
    {
        player.Experience += amount;
        while (world.Levels[player.Level].Int("exp_ball_0") is > 0 and var needed && player.Experience >= needed)
        {
            player.Experience -= needed;
            player.Level++;
        }
    }

    /// <summary>Takes back levels that the world doesn't have, as earlier ones gave them. The experience stays.</summary>
    public static void KeepWithin(World world, Player player)
    {
        while (player.Level > 1 && !world.Levels.Has(player.Level))
            player.Level--;
    }

    public static void RaiseLevel(Thing thing)
    {
        thing.Level++;
        thing.Experience = 0;
        thing.Mastered = false;
    }
}
