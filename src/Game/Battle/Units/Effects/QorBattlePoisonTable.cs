/*
 * Turns an attack's strength into added poison, and an amount of poison into damage, by rows that
 * CreateTable copies from two data tables. Until that has succeeded, the lookups find no rows and
 * give 0, or level 1. Damage takes two steps: GetPoisonLevel makes a level of the amount, and
 * GetPoisonValueFromLevel picks the value by level, resistance class and type.
 */
namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>The amount of poison that an attack adds, and the damage of an amount.</summary>
public class QorBattlePoisonTable
{
    const int EffectNumbers = 10;

    internal PoisonAdd[] poisonAddTable = [];
    internal PoisonValue[] poisonValueTable = [];

    bool initComplete;

    public enum PoisonType
    {
        NormalPoison = 0,
        DeadlyPoison = 1,
        Clean = 2,
        HighDeadlyPoison = 3,
    }

    public void CreateTable()
    {
        if (initComplete)
            return;

        var tables = QorDataTableManager.Instance;
        // Both tables are needed before anything is built. If one is missing, initComplete stays
        // false and a later call tries again.
        if (tables.GetTableData("poisonadd") is not { } adds || tables.GetTableData("poisonvalue") is not { } values)
            return;

        poisonAddTable = new PoisonAdd[adds.dataCount];
        for (var row = 0; row < poisonAddTable.Length; row++)
        {
            poisonAddTable[row] = new()
            {
                atkLow = adds.GetIntFromIndex(row, "atk_low"),
                atkHi = adds.GetIntFromIndex(row, "atk_hi"),
                poisonAdd = adds.GetIntFromIndex(row, "poison_add"),
                poisonAddDeadly = adds.GetIntFromIndex(row, "poison_add_D"),
                poisonAddHighDeadly = adds.GetIntFromIndex(row, "poison_add_HD"),
            };
        }

        poisonValueTable = new PoisonValue[values.dataCount];
        for (var row = 0; row < poisonValueTable.Length; row++)
        {
            poisonValueTable[row] = new()
            {
                low = values.GetIntFromIndex(row, "low"),
                hi = values.GetIntFromIndex(row, "hi"),
                resistValues = Effects(values, row, ""),
                resistValuesDeadly = Effects(values, row, "_D"),
                resistValuesClean = Effects(values, row, "_C"),
                resistValuesHighDeadly = Effects(values, row, "_HD"),
            };
        }
        initComplete = true;
    }

    public int GetPoisonAdd(int atk, PoisonType poisonType) => GetPoisonAdd((float)atk, poisonType);

    /// <summary>An attack stronger than the table adds as much as its strongest one.</summary>
    public int GetPoisonAdd(float atk, PoisonType poisonType)
    {
        // Rows end with whole numbers, and what lies between two of them would not poison at all.
        atk = MathF.Floor(atk);
        // The first row that fits wins, both ends included. Clean has no column here, so
        // PoisonAdd.Of gives 0 for it.
        foreach (var band in poisonAddTable)
        {
            if (band.atkLow <= atk && atk <= band.atkHi)
                return band.Of(poisonType);
        }
        // The last row has to be the strongest. If it ends at 999, an attack of 1500 gets its
        // amount, while one below the first row gets 0.
        return poisonAddTable is [.., var last] && atk >= last.atkHi ? last.Of(poisonType) : 0;
    }

    /// <summary>The poison level, from 1 on.</summary>
    public int GetPoisonLevel(int koukaValue)
    {
        // The level is the row's index plus one, so an amount in the third row gives 3.
        // GetPoisonValueFromLevel takes the one off again.
        for (var row = 0; row < poisonValueTable.Length; row++)
        {
            if (poisonValueTable[row].low <= koukaValue && koukaValue <= poisonValueTable[row].hi)
                return row + 1;
        }
        return 1;
    }

    /// <param name="koukaNo">The unit's class of resistance.</param>
    public int GetPoisonValueFromLevel(int poisonLevel, int koukaNo, PoisonType poisonType)
    {
        // Keeps both indexes in range: Effects makes arrays of EffectNumbers entries, so classes
        // run from 0 to 9.
        if (poisonLevel < 1 || poisonValueTable.Length == 0 || koukaNo is < 0 or >= EffectNumbers)
            return 0;

        // Levels past the table use its last row: with 5 rows, level 8 becomes 5 and reads index
        // 4.
        var row = poisonValueTable[GetMaxPoisonLevel(poisonLevel) - 1];
        return poisonType switch
        {
            PoisonType.NormalPoison => row.resistValues[koukaNo],
            PoisonType.DeadlyPoison => row.resistValuesDeadly[koukaNo],
            PoisonType.Clean => row.resistValuesClean[koukaNo],
            PoisonType.HighDeadlyPoison => row.resistValuesHighDeadly[koukaNo],
            _ => 0,
        };
    }

    int GetMaxPoisonLevel(int poisonLevel) => Math.Min(poisonLevel, poisonValueTable.Length);

    /// <summary>
    /// The plain columns decide how many classes are read, whatever the kind. With value0 to value3
    /// present, entries 4 to 9 stay 0, as does an entry whose column for this kind is missing.
    /// </summary>
    static int[] Effects(QorTableData table, int row, string kind)
    {
        var values = new int[EffectNumbers];
        for (var i = 0; i < values.Length && table.ContainsKey("value" + i); i++)
        {
            if (table.ContainsKey($"value{i}{kind}"))
                values[i] = table.GetIntFromIndex(row, $"value{i}{kind}");
        }
        return values;
    }
}
