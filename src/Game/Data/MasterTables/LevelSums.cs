namespace Vantoria.Game.Data.MasterTables;

/// <summary>Each job's attack, defence and hit points by level: sums over the rows of the level table, calculated once.</summary>
internal sealed class LevelSums(QorTableData levels)
{
    readonly int steps = levels.key2index.Keys.DefaultIfEmpty(-1).Max() + 1;
    readonly Dictionary<int, (int Atk, int Def, int Hp)[]> jobs = [];

    /// <summary>The player's own character with a weapon of a transmigrated job grows by columns of its own.</summary>
    public const int Transmigrated = -1;

    public (int Atk, int Def, int Hp) this[int job, int level]
    {
        get
        {
            if (!jobs.TryGetValue(job, out var sums))
                jobs[job] = sums = job == Transmigrated
                    ? AddUp("t_add_atk", "t_add_def", "t_add_hp")
                    : AddUp("add_atk_" + job, "add_def_" + job, "add_hp_" + job);
            return sums[Math.Clamp(level, 0, steps)];
        }
    }

    (int Atk, int Def, int Hp)[] AddUp(string atk, string def, string hp)
    {
        var sums = new (int Atk, int Def, int Hp)[steps + 1];
        for (var step = 0; step < steps; step++)
        {
            var (a, d, h) = sums[step];
            sums[step + 1] = (a + levels.GetIntFromId(step, atk), d + levels.GetIntFromId(step, def), h + levels.GetIntFromId(step, hp));
        }
        return sums;
    }
}
