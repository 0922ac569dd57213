namespace Vantoria.Game.Data.BattleRecord;

/// <summary>Reads members of a battle plan that the server scrambles, so that drops can't be read from the traffic.</summary>
internal static class ScrambledText
{
    /// <summary>Empty for a missing text and for one that the server did not scramble.</summary>
    public static string Plain(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        try
        {
            return QorGenericFunction.Instance.DecriptAndRemoveKey(text);
        }
        catch (FormatException)
        {
            return "";
        }
    }

    public static int Number(string? text, int otherwise) => int.TryParse(Plain(text), out var number) ? number : otherwise;

    /// <summary>One entry for each piece between commas. Numbers move up to the place of pieces that are none.</summary>
    public static int[] Numbers(string? text)
    {
        var plain = Plain(text);
        if (plain == "")
            return [];

        var pieces = plain.Split(',');
        var numbers = new int[pieces.Length];
        var count = 0;
        foreach (var piece in pieces)
            if (int.TryParse(piece, out var number))
                numbers[count++] = number;
        return numbers;
    }

    /// <summary>A list of drop values. Pieces that are none are left out.</summary>
    public static IEnumerable<(DropItemType Type, int Item)> Drops(string? text)
    {
        foreach (var piece in Plain(text).Split(','))
            if (int.TryParse(piece, out var value))
            {
                QorDynamicStatusManager.DivideDropItemKindAndId(value, out var type, out var item);
                yield return (type, item);
            }
    }
}
