namespace Vantoria.Game.Core.Storage;

/// <summary>A decoded JSON object. Its values are int, long, float, bool, string, JsonTable, JsonList or null.</summary>
public class JsonTable : Dictionary<string, object?>
{
    public JsonTable() { }

    public JsonTable(int capacity)
        : base(capacity) { }

    /// <summary>A copy; tables and lists inside stay the same.</summary>
    public JsonTable(JsonTable source)
        : base(source) { }

    // An absent member changes nothing and gives false; one of another kind throws: the reply is malformed.
    public bool Read(string key, ref int to) => Take(key, v => (int)v!, ref to);

    public bool Read(string key, ref long to) => Take(key, v => v is int i ? i : (long)v!, ref to);

    public bool Read(string key, ref string? to) => Take(key, v => (string?)v, ref to);

    public bool Read(string key, ref JsonTable? to) => Take(key, v => (JsonTable?)v, ref to);

    public bool Read(string key, ref JsonList? to) => Take(key, v => (JsonList?)v, ref to);

    public bool Read(string key, ref List<int> to) => Take(key, v => ((JsonList?)v)?.Ints() ?? [], ref to);

    public int Int(string key, int missing = 0) => TryGetValue(key, out var v) ? (int)v! : missing;

    /// <summary>Any number: a stored 3.0 comes back as the int 3.</summary>
    public float Float(string key, float missing = 0) => TryGetValue(key, out var v) ? Convert.ToSingle(v) : missing;

    public string? Text(string key) => (string?)this.GetValueOrDefault(key);

    public JsonTable? Table(string key) => (JsonTable?)this.GetValueOrDefault(key);

    public JsonList? List(string key) => (JsonList?)this.GetValueOrDefault(key);

    bool Take<T>(string key, Func<object?, T> cast, ref T to)
    {
        if (!TryGetValue(key, out var v))
            return false;
        to = cast(v);
        return true;
    }
}

/// <summary>A decoded JSON array.</summary>
public class JsonList : List<object?>
{
    public List<int> Ints() => ConvertAll(v => (int)v!);

    public IEnumerable<JsonTable> Tables() => this.Cast<JsonTable>();
}
