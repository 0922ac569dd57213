namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Where gimmicks stand, counted from the middle of their wave. Each is met alone, with room to miss.</summary>
internal static class GimmickPlaces
{
    /// <param name="Near">Above 0 before the figures, below 0 behind them.</param>
    public readonly record struct Spot(string Gimmick, string Moment, float Z, float Near = -1.4f);

    static readonly Dictionary<(string Layout, int Wave), Spot[]> all = new()
    {
        [("2-3", 1)] = [new("Weather Vane", "flame", -.1f)],
        // Above their heads: a flat shot hits them, a high one the lanterns.
        [("2-4", 1)] = [new("Lantern 1", "dark", .5f), new("Lantern 2", "dark", 4.9f), new("Lantern 3", "dark", 2.7f)],
        [("2-5", 1)] = [new("Bell Beam", "hangs", 2.7f)],
        [("2-6", 1)] = [new("Night Watchman", "asleep", 6.7f)],
        [("3-3", 2)] = [new("Lock Gate", "down", 6.5f)],
        [("4-1", 1)] = [new("Hanging Kettle", "hangs", 3.8f)],
        [("4-3", 1)] = [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13)],
        [("4-4", 1)] = [new("Bell Jar", "open", 3.8f, 0)],
        [("4-5", 1)] = [new("Stamp Hammer", "up", 3.8f)],
    };

    public static Spot[] Of(string layout, int wave) => all.GetValueOrDefault((layout, wave)) ?? [];
}
