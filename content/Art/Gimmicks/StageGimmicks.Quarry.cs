namespace Vantoria.Content.Art.Gimmicks;

// Units of the Button Quarry.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Quarry => new()
    {
    };
}
