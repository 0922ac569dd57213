namespace Vantoria.Content.Art.Creatures;

// The Hush of the Lantern Burrow.
internal static partial class Hush
{
    static Dictionary<string, Kind> Burrow => new()
    {
    };
}
