using System.Globalization;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Named values of the interrupted battle. Missing ones read as 0, false or an empty text.</summary>
public partial class QorBattleResume
{
    /// <summary>Written as one text.</summary>
    // Large enough for a full stage: it would grow in the middle of the battle.
    internal JsonTable resumeHt = new(1000);

    internal bool Has(string key) => resumeHt.ContainsKey(key);

    public void SetInt(string key, int value) => resumeHt[key] = QorJsonDecoder.Boxed(value);

    public int GetInt(string key) => resumeHt.Int(key);

    public void SetLong(string key, long value) => resumeHt[key] = QorJsonDecoder.Boxed(value);

    public long GetLong(string key)
    {
        long value = 0;
        resumeHt.Read(key, ref value);
        return value;
    }

    /// <summary>Stored as text in the invariant culture, so that it can be read after a change of the device's language.</summary>
    public void SetFloat(string key, float value) => resumeHt[key] = value.ToString("G7", CultureInfo.InvariantCulture);

    public float GetFloat(string key) =>
        float.TryParse(resumeHt.Text(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public void SetString(string key, string? value) => resumeHt[key] = value ?? "";

    public string? GetString(string key) => resumeHt.Text(key);

    public void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public bool GetBool(string key) => GetInt(key) > 0;

    /// <param name="value">A whole or broken number, a bool, a text, or a value of an enum.</param>
    internal void SetValue(string key, object? value)
    {
        switch (value)
        {
            case int whole:
                SetInt(key, whole);
                break;
            case bool isSo:
                SetBool(key, isSo);
                break;
            case float broken:
                SetFloat(key, broken);
                break;
            case Enum one:
                SetInt(key, Convert.ToInt32(one, CultureInfo.InvariantCulture));
                break;
            default:
                SetString(key, (string?)value);
                break;
        }
    }

    internal object GetValue(string key, Type type) =>
        type == typeof(int) ? GetInt(key)
        : type == typeof(bool) ? GetBool(key)
        : type == typeof(float) ? GetFloat(key)
        : type.IsEnum ? Enum.ToObject(type, GetInt(key))
        : GetString(key) ?? "";

    static void ResumeIntArray(JsonTable table, string key, IReadOnlyCollection<int>? list) => table[key] = string.Join(',', list ?? []);

    static int[]? RecoveryIntArray(JsonTable table, string key) => table.Text(key) switch
    {
        null => null,
        "" => [],
        var text => Array.ConvertAll(text.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture)),
    };
}
