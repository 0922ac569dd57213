using System.Collections;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>Holds the master tables, from which every screen and battle reads its values and texts.</summary>
public partial class QorDataTableManager : Component
{
    /// <summary>Text sizes are stored in hundredths.</summary>
    const float SizeKeisuu = 100;

    const int TablesPerFrame = 10;

    /// <summary>Whether tables are loaded from their bundle.</summary>
    public bool IsAssetBundleLoading;

    /// <summary>Tables wait for the first <see cref="LoadAllTable"/>.</summary>
    public bool noAwakeLoading;

    /// <summary>The first range that holds a text id wins.</summary>
    public TextDataEntry[] textDataEntryArray = [];

    /// <summary>Carries the table of texts that are needed before any bundle is loaded.</summary>
    public SceneObject? PatchErrorData;

    /// <summary>Loading has not begun; loading has ended.</summary>
    internal bool NonLoading = true, FinAllLoad;

    /// <summary>Number of loaded tables of <see cref="DataTablePrefabs"/>.</summary>
    internal int LoadedCount;

    internal SpecialSkills SpecialSkills { get; } = new();

    static QorDataTableManager? instance;

    readonly Dictionary<string, QorTableData> tables = [];

    public static QorDataTableManager Instance => Objects.Only(ref instance);

    protected override void CreationStep()
    {
        if (PatchErrorData != null && PatchErrorData.Get<QorTableData>() is { } texts)
            Register(PatchErrorData.Name, texts);
        if (!noAwakeLoading)
            LoadAllTable();
    }

    /// <summary>Loads all tables. Only the first call has an effect.</summary>
    public void LoadAllTable()
    {
        if (!NonLoading)
            return;
        NonLoading = false;
        StartRoutine(loadTable());
    }

    /// <summary>Ends as soon as every table can be read.</summary>
    public IEnumerator WaitAllLoading()
    {
        while (!FinAllLoad)
            yield return Wait.FrameEnd;
    }

    public void RemoveAllTable() => tables.Clear();

    /// <summary>Adds a table from a JSON text, for test scenes.</summary>
    public void LoadTextTable(string _name, string _key, TextAsset _text)
    {
        if (_text.Text == "")
            return;
        var table = Object.Child(_name).With<QorTableData>();
        table.EncodeJsonText(_key, _text.Text);
        Register(_name, table);
    }

    /// <summary>Whether a bundle holds a master table.</summary>
    public bool CheckDataTablePrefab(string fname) => Array.IndexOf(DataTablePrefabs, fname) >= 0;

    public QorTableData? GetTableData(string _name) => tables.GetValueOrDefault(_name);

    public bool ContainsKey(string _name, string _label) => tables.TryGetValue(_name, out var table) && table.ContainsKey(_label);

    public bool ContainsId(string _name, int _id) => tables.TryGetValue(_name, out var table) && table.ContainsId(_id);

    /// <summary>The first row that holds the value, or -1.</summary>
    public int ContainsIntData(string _name, string _label, int _data) =>
        tables.TryGetValue(_name, out var table) ? table.ContainsIntData(_label, _data) : -1;

    /// <summary>0 for a missing table, row or column.</summary>
    public int GetIntFromLabel(string _name, int _id, string _label) =>
        tables.TryGetValue(_name, out var table) ? table.GetIntFromId(_id, _label) : 0;

    /// <inheritdoc cref="GetIntFromLabel"/>
    public float GetFloatFromLabel(string _name, int _id, string _label) =>
        tables.TryGetValue(_name, out var table) ? table.GetFloatFromId(_id, _label) : 0;

    /// <summary>Null for a missing table, row or column.</summary>
    public string? GetStringFromLabel(string _name, int _id, string _label) =>
        tables.TryGetValue(_name, out var table) ? table.GetStringFromId(_id, _label) : null;

    internal void Register(string name, QorTableData table)
    {
        table.Init();
        tables[name] = table;
    }

    IEnumerator loadTable()
    {
        if (!IsAssetBundleLoading)
        {
            Log.Warn("DataTableが利用できなくなったので、パッチの利用をお願いします。DataTableManagerのIsAssetBundleLoadingにチェックをいれてください。");
            FinAllLoad = true;
            yield break;
        }

        var patches = QorPatchManager.Instance;
        for (var i = 0; i < DataTablePrefabs.Length; i++)
        {
            patches.LoadAssetBundleObject(Object, DataTablePrefabs[i], false);
            // One a frame would be seconds for the player, all at once a picture that stands still.
            if (i % TablesPerFrame == 0)
                yield return Wait.FrameEnd;
        }

        List<string> missing = [.. DataTablePrefabs];
        while (missing.Count > 0)
        {
            LoadedCount += missing.RemoveAll(name => patches.IsDoneAssetBundleObject(name) && Take(name));
            yield return Wait.FrameEnd;
        }
        patches.ReleaseAssetBundleObject(Object);
        FinAllLoad = true;

        // A bundle that failed must not keep the player waiting for ever: without its table the look-ups give their fallbacks.
        bool Take(string name)
        {
            if (patches.GetAssetBundleObject(Object, name) is SceneObject template && template.Get<QorTableData>() is { } table)
                Register(table.tableName, table);
            else
                Log.Error($"Bundle {name} gives no table");
            return true;
        }
    }
}
