namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks that players know already: they come back harder, beside another one, or where they help against a boss.
internal static partial class GimmickPlaces
{
    static readonly Spot leftHook = new("Rope Hook", "", 1.15f, Id: "Left Hook"), rightHook = new("Rope Hook", "", 4.25f, Id: "Right Hook");

    static readonly Dictionary<(string Layout, int Wave), Spot[]> again = new()
    {
        // The gulls have carried something up, step by step. The way to the foes stays free.
        [("1-3", 3)] = [new("Crate", "whole", 5.6f, -.4f, 2.3f, "Lower Crate"), new("Crate", "whole", 8.2f, -.4f, 3.6f, "Upper Crate")],
        [("1-4", 1)] = [new("Crane Load", "hangs", 3.8f)],
        [("1-6", 3)] = [new("Crate", "whole", .4f, -.4f), new("Crane Load", "hangs", 5.2f)],
        [("1-7", 4)] = [new("Hushed Bell", "hangs", -.1f)],

        [("2-1", 2)] = [new("Lantern 1", "dark", .5f), new("Lantern 2", "dark", 4.9f)],
        // These lamps hop away.
        [("2-5", 3)] = [new("Lantern Fly 1", "dark", -.8f), new("Lantern Fly 2", "dark", 7), new("Lantern Fly 3", "dark", 2.5f)],
        [("2-6", 2)] = [new("Mushroom Ring", "stands", 3.3f)],
        // The boss puts out whatever shines.
        // Before the boss: knocked back, he would hide the numbers.
        [("2-7", 4)] = [new("Lantern 1", "dark", -.4f, 3), new("Lantern 2", "dark", 5, 3), new("Lantern 3", "dark", 7.2f, 3)],

        // No wind goes there: only a throw turns it.
        [("3-1", 3)] = [new("Weather Vane", "flame", -.1f)],
        [("3-3", 3)] = [new("Sleeping Crab", "asleep", .6f, -.4f)],
        [("3-4", 3)] = [new("Bell Beam", "hangs", 2.7f), leftHook, rightHook],
        // Wind is what the mill has been waiting for.
        [("3-5", 4)] = [new("Weather Vane", "flame", -.1f)],
        [("3-6", 3)] = [new("Sliding Crate", "slides", 2.6f), new("Lock Gate", "down", 6.5f)],
        [("3-7", 2)] = [new("Glass Jelly", "hangs", 7)],
        [("3-7", 4)] = [new("Sun Spot", "shines", 1.6f)],

        // Stairs of iron, which rise by turns.
        [("4-2", 1)] = [new("Lock Gate", "down", 6.1f, Id: "Lower Step"), new("Lock Gate", "down", 9, Id: "Upper Step")],
        [("4-2", 3)] = [new("Old Stone", "stands", 7.9f)],
        // It turns in the wind of the bellows.
        [("4-3", 3)] = [new("Weather Vane", "flame", -.1f)],
        [("4-4", 3)] = [new("Old Stone", "stands", 4.3f)],
        [("4-5", 3)] = [new("Hanging Kettle", "hangs", 3.8f)],
        [("4-6", 4)] = [new("Stamp Hammer", "up", 2.6f), new("Bell Jar", "open", 5.7f, 0)],
        [("4-7", 2)] = [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13)],
        [("4-7", 5)] = [new("Hushed Bell", "hangs", -.8f)],

        // On isles that come and go each one has to do with the name of its stage.
        [("1-34", 3)] = [new("Bell Beam", "hangs", 2.7f), leftHook, rightHook],
        [("1-35", 1)] = [new("Crate", "whole", .4f, -.4f)],
        [("1-48", 2)] = [new("Crane Load", "hangs", 5.2f)],
        [("1-36", 1)] = [new("Money Box", "shut", .6f, -.4f)],
        [("2-32", 2)] = [new("Hanging Kettle", "hangs", 3.8f)],
        [("2-35", 1)] = [new("Sliding Crate", "slides", 2.6f)],
        [("2-36", 1)] = [new("Greasy Pole", "waits", 7.4f)],
        [("2-36", 2)] = [new("Bell Jar", "open", 3.8f, 0)],
        [("2-36", 3)] = [new("Mushroom Ring", "stands", 3.3f)],
        [("2-37", 2)] = [new("Weather Vane", "flame", -.1f)],
        [("2-39", 1)] = [new("Crate", "whole", .4f, -.4f)],
        [("2-40", 2)] = [new("Coat Rack", "hangs", 4.3f)],
        [("3-31", 2)] = [new("Painted Wall", "", .5f)],
        [("3-32", 2)] = [new("Sleeping Crab", "asleep", .6f, -.4f)],
        [("3-33", 1)] = [new("Coat Rack", "hangs", 6.4f)],
        [("3-34", 1)] = [new("Crate", "whole", .4f, -.4f)],
        // Quilts can't stand bells.
        [("3-34", 3)] = [new("Hushed Bell", "hangs", -.1f)],
        [("3-35", 2)] = [new("Stamp Hammer", "up", 3.8f)],
        [("3-36", 1)] = [new("Sliding Crate", "slides", 2.6f)],
        [("3-37", 2)] = [new("Old Stone", "stands", 8.4f)],
        [("3-39", 1)] = [new("Glass Jelly", "hangs", 7)],
        // Warmth, for somebody who lives on ice.
        [("3-39", 3)] = [new("Lantern 1", "dark", -.4f), new("Lantern 2", "dark", 2.4f), new("Lantern 3", "dark", 7.2f)],
        [("3-43", 3)] = [new("Old Stone", "stands", 8.4f)],
        [("3-41", 2)] = [new("Sun Spot", "shines", 1.6f)],
        [("3-42", 1)] = [new("Money Box", "shut", .6f, -.4f)],
        [("4-31", 1)] = [new("Coat Rack", "hangs", 6.4f)],
        [("4-31", 2)] = [new("Hushed Bell", "hangs", -.1f)],
        [("4-32", 1)] = [new("Pot Rack", "hangs", 4.6f)],
        [("4-32", 2)] = [new("Night Watchman", "asleep", 8.6f)],
        [("4-33", 1)] = [new("Lamp Beam", "shines", 7.8f)],
        // In the second one all fly over the rails.
        [("4-34", 1)] = [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13)],
    };

    /// <summary>What certain foes bring along to a stage.</summary>
    static readonly Dictionary<(string Layout, int Wave), Spot[]> brought = new()
    {
        [("1-54", 1)] = [new("Crane Load", "hangs", 3.8f), new("Money Box", "shut", 8.8f, -.4f)],
        [("2-54", 2)] = [new("Painted Wall", "", .5f)],
        [("3-55", 3)] = [new("Weather Vane", "flame", -.1f)],
        // The smith, the flute teacher, the otter, the hedger, the ropemaker, the ferryman and the crane.
        [("4-51", 3)] = [new("Stamp Hammer", "up", 4.3f)],
        [("4-52", 1)] = [new("Pot Rack", "hangs", 4.6f)],
        [("4-52", 2)] = [new("Night Watchman", "asleep", 8.6f)],
        [("4-53", 2)] = [new("Sliding Crate", "slides", 2.6f)],
        [("4-54", 2)] = [new("Mushroom Ring", "stands", 3.3f)],
        [("4-55", 2)] = [new("Bell Beam", "hangs", 2.7f), leftHook, rightHook],
        [("4-56", 3)] = [new("Lock Gate", "down", 6.5f), new("Crate", "whole", .4f, -.4f)],
        [("4-57", 4)] = [new("Crane Load", "hangs", 3.8f)],
        [("4-82", 3)] = [new("Sliding Crate", "slides", 2.6f)],
    };

    /// <summary>In place of those of the first ranks.</summary>
    static readonly Dictionary<(string Layout, int Wave), Spot[]> fromSix = new()
    {
        [("2-2", 1)] = [new("Mushroom Ring", "stands", 3.3f), new("Weather Vane", "flame", -1.2f)],
        [("2-4", 1)] = [new("Lantern Fly 1", "dark", -.8f), new("Lantern Fly 2", "dark", 7), new("Lantern Fly 3", "dark", 2.5f)],
        // The bell on its beam has woken somebody.
        [("2-5", 1)] = [new("Bell Beam", "hangs", 2.7f), leftHook, rightHook, new("Night Watchman", "asleep", 8.6f)],
        [("2-6", 2)] = [new("Mushroom Ring", "stands", 3.3f), new("Lamp Beam", "shines", 7.8f)],
        [("3-2", 1)] = [new("Lock Gate", "down", 6.5f), new("Crate", "whole", .4f, -.4f)],
        // Somewhere below the gate the sun comes through.
        [("3-3", 2)] = [new("Lock Gate", "down", 6.5f), new("Sun Spot", "shines", 1.6f)],
        // Among the bottles hangs one that isn't one, over somebody's savings.
        [("3-4", 1)] = [new("Money Box", "shut", 0, -.4f), new("Glass Jelly", "hangs", 7)],
        [("3-5", 1)] = [new("Old Stone", "stands", 6.7f), new("Sleeping Crab", "asleep", .1f, -.4f)],
        [("4-1", 1)] = [new("Pot Rack", "hangs", 3.4f), new("Old Stone", "stands", 8.3f)],
        [("4-2", 3)] = [new("Hanging Kettle", "hangs", 3.8f), new("Old Stone", "stands", 8.4f)],
        // Whoever jumps off the rails is hung up.
        [("4-3", 1)] = [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13),
            new("Coat Rack", "hangs", 7.4f)],
        [("4-4", 1)] = [new("Bell Jar", "open", 3.8f, 0), new("Weather Vane", "flame", -1.2f)],
        [("4-5", 1)] = [new("Stamp Hammer", "up", 2.4f, Id: "Near Hammer"), new("Stamp Hammer", "up", 6.2f, Id: "Far Hammer")],
    };
}
