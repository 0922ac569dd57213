using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

/// <summary>Reads or writes the battle snapshot. One list of keys serves both directions.</summary>
internal readonly record struct SnapshotPass(JsonTable Table, bool Writes, string Prefix = "")
{
    enum Absence
    {
        Clears,
        Keeps,
        Damages,
    }

    Absence IfAbsent { get; init; }

    /// <summary>Treats the next keys as optional: if an older snapshot lacks one, the value stays.</summary>
    public SnapshotPass Optional => this with { IfAbsent = Absence.Keeps };

    /// <summary>Treats the next keys as required: a snapshot without one is damaged.</summary>
    public SnapshotPass Required => this with { IfAbsent = Absence.Damages };

    public SnapshotPass Below(string prefix) => this with { Prefix = JoinedNames.Of(Prefix, prefix) };

    public bool Has(string key) => Table.ContainsKey(NameOf(key));

    public void Int(string key, ref int value)
    {
        if (Writes)
            Write(key, QorJsonDecoder.Boxed(value));
        else if (Finds(key, ref value, out var stored))
            value = (int)stored!;
    }

    public void Long(string key, ref long value)
    {
        if (Writes)
            Write(key, QorJsonDecoder.Boxed(value));
        else if (Finds(key, ref value, out var stored))
            value = stored is int i ? i : (long)stored!;
    }

    public void Flag(string key, ref bool value)
    {
        if (Writes)
            Write(key, QorJsonDecoder.Boxed(value ? 1 : 0));
        else if (Finds(key, ref value, out var stored))
            value = (int)stored! > 0;
    }

    public void Text(string key, ref string? value)
    {
        if (Writes)
            Write(key, value ?? "");
        else if (Finds(key, ref value, out var stored))
            value = stored is "" ? null : (string?)stored;
    }

    /// <summary>Stores a float as text, since JSON would return a whole one as an int.</summary>
    public void Float(string key, ref float value)
    {
        if (Writes)
            Write(key, value.ToString(CultureInfo.InvariantCulture));
        else if (Finds(key, ref value, out var stored))
            value = float.Parse((string)stored!, CultureInfo.InvariantCulture);
    }

    public void Enum<T>(string key, ref T value) where T : struct, Enum
    {
        if (Writes)
            Write(key, QorJsonDecoder.Boxed(Convert.ToInt32(value)));
        else if (Finds(key, ref value, out var stored))
            value = System.Enum.IsDefined(typeof(T), stored!) ? (T)stored! : throw Damaged(key);
    }

    /// <summary>Stores an array of fixed length as text.</summary>
    public void Counters(string key, ref int[] value)
    {
        var read = value;
        Ints(key, ref read, value.Length);
        value = read ?? new int[value.Length];
    }

    /// <summary>Exchanges an array, stored as text. With a length, an array of any other is damaged, and an empty text stands for none.</summary>
    public void Ints(string key, ref int[]? value, int length = 0)
    {
        if (Writes)
            Write(key, string.Join(',', value ?? []));
        else if (Finds(key, ref value, out var stored))
        {
            value = (string)stored! switch
            {
                "" => length > 0 ? null : [],
                var text => Array.ConvertAll(text.Split(','), piece => int.Parse(piece, CultureInfo.InvariantCulture)),
            };
            if (length > 0 && value != null && value.Length != length)
                throw Damaged(key);
        }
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
        if (!Writes)
            return Optional.Finds(key, ref value, out var stored) ? ((JsonList)stored!).Ints() : value;
        if (value is not null)
            Write(key, ToJson(value));
        return value;
    }

    static JsonList ToJson(List<int> numbers) => [.. numbers];

    string NameOf(string key) => JoinedNames.Of(Prefix, key);

    FormatException Damaged(string key) => new($"The snapshot's {Prefix}{key} is damaged.");

    void Write(string key, object value) => Table[NameOf(key)] = value;

    bool Finds<T>(string key, ref T value, out object? stored)
    {
        if (Table.TryGetValue(NameOf(key), out stored))
            return true;
        if (IfAbsent == Absence.Damages)
            throw Damaged(key);
        if (IfAbsent == Absence.Clears)
            value = default!;
        return false;
    }
}
