namespace Vantoria.Server.Players;

/// <summary>An enemy of a wave with its planned drops.</summary>
internal sealed class Foe
{
    /// <summary>Counted from 0, while the put points of a stage count from 1.</summary>
    public int Place { get; set; }
    public int Enemy { get; set; }
    public int HpDrops { get; set; }
    public int DeathDrops { get; set; }
    public int[] Drops { get; set; } = [];

    public const int MostFurther = 2;

    /// <summary>For a thief who comes back from it a fifth and a sixth time.</summary>
    public int[] Further { get; set; } = [];

    /// <summary>Adds a drop. After the ordinary ones there may be others that only a thief takes.</summary>
    public void Leave(int drop)
    {
        var slot = HpDrops + DeathDrops;
        if (slot >= Actions.BattlePlans.OrdinaryDrops)
            return;
        if (slot == Drops.Length)
            Drops = [.. Drops, drop];
        else
            Drops[slot] = drop;
        DeathDrops++;
    }

    /// <summary>Hit points left and the like after an earlier battle; empty for a fresh enemy.</summary>
    public long[] Wounds { get; set; } = [];
}
