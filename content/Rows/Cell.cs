using System.Globalization;

namespace Vantoria.Content.Rows;

/// <summary>One value of a row. An unset cell stays open for another source of the same row.</summary>
internal readonly record struct Cell(string? Text, double Number = 0)
{
    public bool IsSet => Text != null;

    public int Int => (int)Number;

    public static implicit operator Cell(int value) => new(value.ToString(CultureInfo.InvariantCulture), value);

    public static implicit operator Cell(float value) => new(value.ToString("0.0######", CultureInfo.InvariantCulture), value);

    public static implicit operator Cell(bool value) => value ? 1 : 0;

    public static implicit operator Cell(string value) => new(value);

    /// <summary>False when the text is no value of that type.</summary>
    public static bool TryParse(string text, ColumnType type, out Cell cell)
    {
        switch (type)
        {
            case ColumnType.Int:
                var whole = int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number);
                cell = number;
                return whole;
            case ColumnType.Float:
                var real = float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value);
                cell = value;
                return real;
            default:
                cell = text;
                return true;
        }
    }
}
