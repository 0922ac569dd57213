namespace Vantoria.Content.Art.Gimmicks;

// Units of the Long Yarn.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Yarn => new()
    {
    };
}
