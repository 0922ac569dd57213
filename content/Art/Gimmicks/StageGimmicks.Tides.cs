namespace Vantoria.Content.Art.Gimmicks;

// Units of the Tide Marble.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Tides => new()
    {
    };
}
