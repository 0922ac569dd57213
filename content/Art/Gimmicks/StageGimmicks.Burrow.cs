namespace Vantoria.Content.Art.Gimmicks;

// Units of the Lantern Burrow.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Burrow => new()
    {
    };
}
