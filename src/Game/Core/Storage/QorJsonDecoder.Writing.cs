/*
 * Writes a value as JSON text into the builder that jsonEncode supplies. serializeValue picks the
 * form by the value's type, and tables and lists call it again for their members. The result false
 * means that a value has no JSON form here; it passes straight up through the callers, and
 * jsonEncode then returns null instead of the half-written text.
 */
using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Core.Storage;

public static partial class QorJsonDecoder
{
    /// <summary>
    /// Only the starting size of the builder that jsonEncode keeps for each thread; longer texts
    /// make it grow.
    /// </summary>
    const int BUILDER_CAPACITY = 2000;

    static bool serializeValue(object? value, StringBuilder builder)
    {
        // The order matters for a type that is both a dictionary and a list: it is written as a
        // table. Arrays arrive as IList, and a char becomes a string of one letter.
        switch (value)
        {
            case null:
                builder.Append("null");
                return true;
            case string text:
                serializeString(text, builder);
                return true;
            case char letter:
                serializeString(letter.ToString(), builder);
                return true;
            case IDictionary table:
                return serializeObject(table, builder);
            case IList list:
                return serializeArray(list, builder);
            case bool flag:
                builder.Append(flag ? "true" : "false");
                return true;
            default:
                return serializeNumber(value, builder);
        }
    }

    static bool serializeObject(IDictionary table, StringBuilder builder)
    {
        builder.Append('{');
        var first = true;
        // Enumerated as IDictionary, the table would box each entry.
        if (table is JsonTable own)
        {
            foreach (var (key, value) in own)
                if (!AddMember(key, value, ref first, builder))
                    return false;
        }
        else
        {
            // Keys of other kinds are written as their text, so the number 5 becomes "5" and is
            // read back as a string.
            foreach (DictionaryEntry member in table)
                if (!AddMember(member.Key.ToString()!, member.Value, ref first, builder))
                    return false;
        }
        builder.Append('}');
        return true;
    }

    static bool AddMember(string key, object? value, ref bool first, StringBuilder builder)
    {
        // The enumeration gives no position, so the flag, shared by reference with the loop, keeps
        // the separator away from the first member.
        if (!first)
            builder.Append(", ");
        first = false;
        serializeString(key, builder);
        builder.Append(':');
        return serializeValue(value, builder);
    }

    static bool serializeArray(IList list, StringBuilder builder)
    {
        builder.Append('[');
        for (var i = 0; i < list.Count; i++)
        {
            if (i > 0)
                builder.Append(", ");
            if (!serializeValue(list[i], builder))
                return false;
        }
        builder.Append(']');
        return true;
    }

    static void serializeString(string text, StringBuilder builder)
    {
        builder.Append('"');
        foreach (var letter in text)
        {
            // Null means that the letter is written as it is. The escapes chosen here are ones
            // that AppendEscaped turns back into the same letter.
            var escaped = letter switch
            {
                '"' => "\\\"",
                '\\' => "\\\\",
                '\b' => "\\b",
                '\f' => "\\f",
                '\n' => "\\n",
                '\r' => "\\r",
                '\t' => "\\t",
                _ => null,
            };
            if (escaped != null)
                builder.Append(escaped);
            else
                builder.Append(letter);
        }
        builder.Append('"');
    }

    // Writes only formats that the reader restores exactly: whole numbers with all digits, and a point in each number with an exponent, because a
    // number without a point is read as a whole number.
    static bool serializeNumber(object value, StringBuilder builder)
    {
        switch (value)
        {
            case sbyte or byte or short or ushort or int or uint or long or ulong:
                // The invariant culture keeps the minus sign in the form that the reader accepts.
                builder.Append(CultureInfo.InvariantCulture, $"{value}");
                return true;
            case float or double:
                var real = Convert.ToDouble(value);
                // JSON has no infinity or NaN, so these become 0.
                var text = double.IsFinite(real) ? real.ToString("G15", CultureInfo.InvariantCulture) : "0";
                // 1E+20 becomes 1.0E+20, while 2.5E-07 already has its point and stays.
                builder.Append(text.Contains('E') && !text.Contains('.') ? text.Replace("E", ".0E") : text);
                return true;
            default:
                // A decimal or an enum ends here, and one such value makes the whole encoding
                // null.
                return false;
        }
    }
}
