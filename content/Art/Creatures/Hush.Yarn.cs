namespace Vantoria.Content.Art.Creatures;

// The Hush of the Long Yarn.
internal static partial class Hush
{
    static Dictionary<string, Kind> Yarn => new()
    {
    };
}
