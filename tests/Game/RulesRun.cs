using System.Globalization;
using System.Text;

namespace Vantoria.Game.Tests;

/// <summary>A run with the shared rules and the objects that they need, on tables of a few rows.</summary>
sealed class RulesRun : IDisposable
{
    readonly SortedDictionary<int, string> texts = [];

    public RulesRun(HostOptions? options = null)
    {
        Run = new HeadlessRun(options);
        Run.Make<QorCryptPlayerPrefs>();
        Run.Make<QorOptionSettings>();
        Tables = Run.Make<QorDataTableManager>(tables =>
        {
            tables.noAwakeLoading = true;
            tables.textDataEntryArray = [new() { textTableName = "texts", andOverId = 0, andUnderId = int.MaxValue }];
        });
        User = Run.Make<QorUserStatusManager>();
        State = Run.Make<QorDynamicStatusManager>();
        Scenes = Run.Make<QorSceneManager>();
        Rules = Run.Make<QorGenericFunction>(rules => rules.SEC_KEY = "KEY");
        User.SelectSlot = 0;
    }

    public HeadlessRun Run { get; }

    public QorDataTableManager Tables { get; }

    public QorUserStatusManager User { get; }

    public QorDynamicStatusManager State { get; }

    public QorSceneManager Scenes { get; }

    public QorGenericFunction Rules { get; }

    public void Dispose() => Run.Dispose();

    /// <summary>Cells are separated by blanks; the first column is the key. A column whose first cell begins with ' holds texts.</summary>
    public void Table(string name, string columns, params string[] rows)
    {
        var names = columns.Split(' ');
        var json = rows.Select(row => $"{{{string.Join(',', row.Split(' ').Select((cell, i) => $"\"{names[i]}\":{Cell(cell)}"))}}}");
        Tables.LoadTextTable(name, names[0], new TextAsset(Encoding.UTF8.GetBytes($"[{string.Join(',', json)}]")));
    }

    /// <summary>A text, also one that holds a tuning value.</summary>
    public void Text(int id, string text)
    {
        texts[id] = text;
        var json = texts.Select(entry => $"{{\"id\":{entry.Key},\"mText_JPN\":\"{entry.Value}\"}}");
        foreach (var name in (string[])["texts", "text_startup_data"])
            Tables.LoadTextTable(name, "id", new TextAsset(Encoding.UTF8.GetBytes($"[{string.Join(',', json)}]")));
    }

    public void Own(int item, int count = 1, int level = 0, int master = 0) =>
        User.SetItemInfo(item, new QorInventoryInfo(item, level, count, 0, master, 0));

    static string Cell(string cell) => decimal.TryParse(cell, CultureInfo.InvariantCulture, out _) ? cell : $"\"{cell.TrimStart('\'')}\"";
}
