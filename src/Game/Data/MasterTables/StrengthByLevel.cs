namespace Vantoria.Game.Data.MasterTables;

/// <summary>A table of strengths at some levels. Between them strength grows evenly.</summary>
internal static class StrengthByLevel
{
    static readonly int[] levels = [1, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 999];

    /// <summary>1 without the table, and for a level above its last.</summary>
    /// <param name="column">Followed by the level.</param>
    public static int Get(string tableName, string key, int id, int level, string column)
    {
        var table = QorDataTableManager.Instance.GetTableData(tableName);
        var upper = Array.FindIndex(levels, known => known >= level);
        if (table == null || !table.ContainsKey(key) || upper < 0)
            return 1;
        if (upper == 0 || levels[upper] == level)
            return At(upper);

        return Between(level, At(upper), At(upper - 1), levels[upper], levels[upper - 1]);

        int At(int i) => table.GetIntFromId(id, column + levels[i]);
    }

    public static int Between(int level, int upperStrength, int lowerStrength, int upper, int lower)
    {
        var step = (float)(upperStrength - lowerStrength) / (upper - lower);
        return lowerStrength + (int)(step * (level - lower));
    }
}
