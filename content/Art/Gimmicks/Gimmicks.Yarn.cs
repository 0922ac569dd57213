namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Long Yarn.
internal static partial class Gimmicks
{
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Yarn => new()
    {
    };
}
