namespace Vantoria.Content.Art.Creatures;

// The Hush of the Tide Marble.
internal static partial class Hush
{
    static Dictionary<string, Kind> Tides => new()
    {
    };
}
