/*
 * Times the equipment screen of a player who owns 2,000 added weapons. EquipmentList holds the
 * common setup: it opens the loft, extends the item table, gives the weapons to the user and
 * waits. The derived classes each measure one thing on it: opening the list, scrolling it, or a
 * loft where nothing happens. The first two open the list themselves with DrawEquipChange.
 */
using System.Text;
using Vantoria.Content.Preview;
using Vantoria.Game.Screens.Equipment.Hub;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Bench;

/// <summary>The dressing loft of a player with 2,000 weapons for his own job.</summary>
abstract class EquipmentList(string what, double mark) : Benchmark(what, mark)
{
    protected const int Weapons = 2000;

    const int First = 10_100, Trade = 1;

    /// <summary>
    /// Only these columns are written when the table is built anew, so one that is missing here is
    /// missing from all rows, the old ones too. The last entry adds twelve names, power_lv0 and
    /// expball_lv0 up to level 5.
    /// </summary>
    static readonly string[] columns =
    [
        "item_id", "category", "rank", "sort", "icon", "text", "clearance", "refining_value",
        .. Enumerable.Range(0, 6).SelectMany(level => new[] { "power_lv" + level, "expball_lv" + level }),
    ];

    readonly Matrix4x4[] plain = new Matrix4x4[50_000];
    BattleGround ground = null!;

    protected QorItemEquipUpgrade Loft { get; private set; } = null!;

    /// <summary>
    /// Takes for granted that a list is open, so use it only after DrawEquipChange.
    /// </summary>
    protected IconGrid Grid => Loft.EquipChange!.Pages.Front!;

    public override void Prepare()
    {
        PrepareWindow();
        ground = new(PackedWorld.Folder, 1, window: true, isPlayed: true);
        Loft = LoftPictures.Open(ground, isPoor: true);
        AddWeapons();
        App.TargetFrameRate = 100_000;
        Wait(seconds: 2);
    }

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End() => ground.Dispose();

    protected static void Wait(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
            Host.StepFrame();
    }

    /// <summary>The world has not so many, so the table gets more rows like the first one.</summary>
    static void AddWeapons()
    {
        var tables = QorDataTableManager.Instance;
        var items = tables.GetTableData("itemdatas")!;
        // Both queries are lazy: the old table is read while string.Join builds the text, which is
        // still before LoadTextTable runs.
        var rows = Enumerable.Range(0, items.GetDataCount()).Select(row => Row(column => items.GetIntFromIndex(row, column)));
        // Copies item 10001 except for three columns: weapon 7 gets the id 10,107, rank 2 and sort
        // 7.
        var more = Enumerable.Range(0, Weapons).Select(i => Row(column => column switch
        {
            "item_id" => First + i,
            "rank" => i % 5,
            "sort" => i,
            _ => items.GetIntFromId(10001, column),
        }));
        tables.LoadTextTable("itemdatas", "item_id", new TextAsset(Encoding.UTF8.GetBytes($"[{string.Join(',', rows.Concat(more))}]")));
        // Runs over the same ids as the new rows, so each weapon given has its row. The remainders
        // vary the values: weapon 10,100 gets 2 and 3.
        for (var id = First; id < First + Weapons; id++)
            QorUserStatusManager.Instance.SetItemInfo(id, new(id, id % 6, 1 + id % 99, 0, 0, 0));

        // Writes a JSON object by hand. That works without escaping because the values are whole
        // numbers.
        static string Row(Func<string, int> value) => $"{{{string.Join(',', columns.Select(column => $"\"{column}\":{value(column)}"))}}}";
    }
}

sealed class OpenedEquipment() : EquipmentList("Party: 2,000 weapons open in the list of equipment", mark: 50)
{
    public override void Round()
    {
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        Host.StepFrame();
    }

    public override void TidyUp()
    {
        // A list without entries would open quickly and give a false time, so it ends the
        // benchmark instead.
        if (Loft.EquipChange!.Pages.Front?.Shown.Count is not > 0)
            throw new InvalidOperationException("the list is empty");
        Loft.TapSecondBackButton();
        // Lets the closing of the list pass before the next opening is measured.
        Wait(seconds: 1);
    }
}

sealed class ScrolledEquipment() : EquipmentList("Party: the list scrolls while a figure stands beside it", mark: 16)
{
    const float HalfRow = 46;

    /// <summary>
    /// Place on a round trip of twice Grid.Way. It is kept between rounds and goes on from where
    /// the warm-up in Prepare stopped.
    /// </summary>
    float along;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        Wait(seconds: 1);
        // The texts of small numbers are made when they are first needed, and kept.
        for (var way = 0f; way < 4 * Grid.Way; way += HalfRow)
            Round();
    }

    public override void Round()
    {
        // Down to the end and up again.
        along = (along + HalfRow) % (2 * Grid.Way);
        // Folds the second half of the trip back: with a Way of 1,000, an along of 1,200 gives
        // 800, on the way up.
        Grid.Scrolled = along < Grid.Way ? along : 2 * Grid.Way - along;
        Host.StepFrame();
    }
}

sealed class StillLoft() : EquipmentList("Party: a still dressing loft", mark: 8)
{
    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        // Comes on top of the two seconds that the base class has waited.
        Wait(Settled);
    }

    public override void Round() => Host.StepFrame();
}
