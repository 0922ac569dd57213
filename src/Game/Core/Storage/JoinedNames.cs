namespace Vantoria.Game.Core.Storage;

/// <summary>Names that are put together from the same parts turn after turn: each is one string.</summary>
static class JoinedNames
{
    [ThreadStatic] static Dictionary<(string, string), string>? known;

    public static string Of(string first, string second)
    {
        known ??= [];
        if (!known.TryGetValue((first, second), out var name))
            known.Add((first, second), name = first + second);
        return name;
    }
}
