namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Button Quarry.
internal static partial class Gimmicks
{
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Quarry => new()
    {
    };
}
