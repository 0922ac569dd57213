namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Lantern Burrow.
internal static partial class Gimmicks
{
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Burrow => new()
    {
    };
}
