namespace Vantoria.Content.Art.Creatures;

// The Hush of the Button Quarry.
internal static partial class Hush
{
    static Dictionary<string, Kind> Quarry => new()
    {
    };
}
