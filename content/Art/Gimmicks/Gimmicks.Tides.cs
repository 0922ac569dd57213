namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Tide Marble.
internal static partial class Gimmicks
{
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Tides => new()
    {
    };
}
