using Vantoria.Content.Art.Scenery;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Where gimmicks stand, counted from the middle of their wave. Each is met alone, with room to miss.</summary>
internal static partial class GimmickPlaces
{
    /// <param name="Near">Above 0 before the figures, below 0 behind them.</param>
    /// <param name="Up">On something that it stands on.</param>
    /// <param name="Id">Where a wave has several of a kind: battles that were broken off find them again by their names.</param>
    /// <param name="Kicks">What its blow is worth there; 0 for as much as elsewhere.</param>
    public readonly record struct Spot(string Gimmick, string Moment, float Z, float Near = -1.4f, float Up = 0, string? Id = null, float Kicks = 0);

    /// <summary>Height of the board on which a lever stands: one reaches it in an arc.</summary>
    public const float LeverBoard = 2.9f;

    static readonly Dictionary<(string Layout, int Wave), Spot[]> all = new()
    {
        [("1-5", 1)] = [new("Crate", "whole", .4f, -.4f)],
        [("1-6", 1)] = [new("Sleeping Crab", "asleep", .6f, -.4f)],
        [("2-2", 1)] = [new("Mushroom Ring", "stands", 3.3f)],
        [("2-3", 1)] = [new("Weather Vane", "flame", -.1f)],
        // Above their heads: a flat shot hits them, a high one the lanterns.
        [("2-4", 1)] = [new("Lantern 1", "dark", .5f), new("Lantern 2", "dark", 4.9f), new("Lantern 3", "dark", 2.7f)],
        [("2-5", 1)] = [new("Bell Beam", "hangs", 2.7f), new("Rope Hook", "", 1.15f, Id: "Left Hook"), new("Rope Hook", "", 4.25f, Id: "Right Hook")],
        // So far behind the enemies that no blow pushes them past him, where nobody could reach them; but whoever aims sees him.
        [("2-6", 1)] = [new("Night Watchman", "asleep", 8.6f)],
        // A flat shot passes below its light.
        [("2-6", 3)] = [new("Lamp Beam", "shines", 7.8f)],
        [("2-7", 1)] = [new("Painted Wall", "", .5f)],
        [("3-2", 1)] = [new("Sliding Crate", "slides", 2.6f)],
        [("3-3", 2)] = [new("Lock Gate", "down", 6.5f)],
        [("3-4", 1)] = [new("Glass Jelly", "hangs", 7)],
        [("3-5", 1)] = [new("Old Stone", "stands", 6.7f)],
        [("3-6", 1)] = [new("Sun Spot", "shines", 1.6f)],
        [("4-1", 1)] = [new("Hanging Kettle", "hangs", 3.8f)],
        [("4-3", 1)] = [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13)],
        [("4-4", 1)] = [new("Bell Jar", "open", 3.8f, 0)],
        [("4-5", 1)] = [new("Stamp Hammer", "up", 3.8f)],
        [("4-6", 1)] = [new("Coat Rack", "hangs", 5.5f)],
        [("4-6", 2)] = [new("Pot Rack", "hangs", 4.6f)],
    };

    /// <summary>On the isles that come and go.</summary>
    static readonly Dictionary<(string Layout, int Wave), Spot[]> visiting = new()
    {
        [("2-34", 1)] = [new("Lantern Fly 1", "dark", -.8f), new("Lantern Fly 2", "dark", 7), new("Lantern Fly 3", "dark", 2.5f)],
        // Two, for players without a throw to spare.
        [("2-34", 3)] = [new("Lantern Fly 1", "dark", -1.4f), new("Lantern Fly 2", "dark", 2.6f)],
        [("4-33", 2)] = [new("Coat Rack", "hangs", 3.9f)],
        // The hunted enemy stands half below it, and would hide it: some are as wide as a house.
        [("4-41", 1)] = [new("Hanging Kettle", "hangs", 3.5f, 1.3f)],
        [("1-31", 1)] = [new("Greasy Pole", "waits", 7.4f)],
        [("1-31", 2)] = [new("Greasy Pole", "waits", 7.4f)],
        [("1-31", 3)] = [new("Greasy Pole", "waits", .6f)],
    };

    /// <param name="later">From rank 6 on, where some stages have others.</param>
    public static Spot[] Of(string layout, int wave, bool later = false) => (later ? new[] { fromSix, all, again, brought, visiting } : [all, again, brought, visiting])
        .Concat(Planets.All.Select(planet => planet.Stands))
        .Select(places => places.GetValueOrDefault((layout, wave))).FirstOrDefault(spots => spots != null)
            // What nobody has moved is where it always is.
            ?? (OtherPlaces.UsualOf(layout) is { } usual ? Of(usual, wave, later) : []);
}
