using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

/// <summary>One way through the battle resume snapshot. The same list of keys writes the values and reads them back.</summary>
internal sealed record SnapshotPass(JsonTable Table, bool Writes, string Prefix = "")
{
    enum Absence
    {
        Clears,
        Keeps,
        Damages,
    }

    Absence IfAbsent { get; init; }

    /// <summary>For keys that an older snapshot may lack: the value stays.</summary>
    public SnapshotPass Optional => this with { IfAbsent = Absence.Keeps };

    /// <summary>For keys that every snapshot has.</summary>
    public SnapshotPass Required => this with { IfAbsent = Absence.Damages };

    public SnapshotPass Below(string prefix) => this with { Prefix = Prefix + prefix };

    public bool Has(string key) => Table.ContainsKey(Prefix + key);

    public void Int(string key, ref int value) => Exchange(key, ref value, v => v, v => (int)v!);

    public void Long(string key, ref long value) => Exchange(key, ref value, v => v, v => v is int i ? i : (long)v!);

    public void Flag(string key, ref bool value) => Exchange(key, ref value, v => v ? 1 : 0, v => (int)v! > 0);

    public void Text(string key, ref string? value) => Exchange(key, ref value, v => v ?? "", v => v is "" ? null : (string?)v);

    /// <summary>As text: JSON gives a whole float back as an int.</summary>
    public void Float(string key, ref float value) =>
        Exchange(key, ref value, v => v.ToString(CultureInfo.InvariantCulture), v => float.Parse((string)v!, CultureInfo.InvariantCulture));

    public void Enum<T>(string key, ref T value) where T : struct, Enum =>
        Exchange(key, ref value, v => Convert.ToInt32(v), v => System.Enum.IsDefined(typeof(T), v!) ? (T)v! : throw Damaged(key));

    /// <summary>As text, for an array that always has its length.</summary>
    public void Counters(string key, ref int[] value)
    {
        var read = value;
        Ints(key, ref read, value.Length);
        value = read ?? new int[value.Length];
    }

    /// <summary>As text. With a length, an array of any other is damaged, and an empty text stands for none.</summary>
    public void Ints(string key, ref int[]? value, int length = 0)
    {
        Exchange(key, ref value, v => string.Join(',', v ?? []), v =>
        {
            var text = (string)v!;
            if (text == "")
                return length > 0 ? null : [];
            var numbers = Array.ConvertAll(text.Split(','), piece => int.Parse(piece, CultureInfo.InvariantCulture));
            return length == 0 || numbers.Length == length ? numbers : throw Damaged(key);
        });
    }

    /// <summary>Written only when it is known, that is not negative; an unknown one stays.</summary>
    public long Known(string key, long value)
    {
        if (!Writes || value >= 0)
            Optional.Long(key, ref value);
        return value;
    }

    public List<int>? Known(string key, List<int>? value)
    {
        if (!Writes || value is not null)
            Optional.Exchange(key, ref value, v => ToJson(v!), v => ((JsonList)v!).Ints());
        return value;
    }

    static JsonList ToJson(List<int> numbers) => [.. numbers];

    FormatException Damaged(string key) => new($"The snapshot's {Prefix}{key} is damaged.");

    void Exchange<T>(string key, ref T value, Func<T, object> write, Func<object?, T> read)
    {
        var name = Prefix + key;
        if (Writes)
            Table[name] = write(value);
        else if (Table.TryGetValue(name, out var stored))
            value = read(stored);
        else if (IfAbsent == Absence.Damages)
            throw Damaged(key);
        else if (IfAbsent == Absence.Clears)
            value = default!;
    }
}
