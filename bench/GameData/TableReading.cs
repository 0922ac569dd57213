/*
 * Reads one column of the big table 100,000 times by table name, id and column name, against the
 * same number of lookups in a dictionary. Both sides walk through the same ids and add to the same
 * sum.
 */
namespace Vantoria.Bench.GameData;

/// <summary>Every screen and every unit asks the tables, some of them in each frame.</summary>
sealed class TableReading() : RunBenchmark("100,000 values by table, id and column", 5)
{
    const int Times = 100_000;

    readonly Dictionary<int, int> plain = [];
    QorDataTableManager store = null!;
    int sum;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        store = Run.Make<QorDataTableManager>(s => (s.PatchErrorData, s.noAwakeLoading) = (BigTable.Template(), true));
        for (var row = 0; row < BigTable.Rows; row++)
            plain[10000 + row * 3] = row;
    }

    public override void Round()
    {
        // Only the first 5,000 rows are asked for, each 20 times: i = 5001 gives id 10003.
        for (var i = 0; i < Times; i++)
            sum += store.GetIntFromLabel("P_big", 10000 + i % 5000 * 3, "power_lv7");
    }

    public override void PlainRound()
    {
        for (var i = 0; i < Times; i++)
            sum += plain[10000 + i % 5000 * 3];
    }
}
