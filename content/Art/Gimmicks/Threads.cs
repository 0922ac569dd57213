using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>
/// What hangs over the fields of the Long Yarn, and on which threads. Each thread runs from a toggle over the eyes of needles to its load: to follow it
/// with one's eyes is the puzzle.
/// </summary>
internal static class Threads
{
    /// <summary>How high above its feet a thread is tied to one of the Hush, and to the puppet, which hangs lower.</summary>
    const float Knot = 2.05f, KnotOfPuppet = 4.65f;

    /// <summary>Behind all figures.</summary>
    const float Behind = -1.5f;

    const float Thick = .055f;

    /// <summary>From the middle of a button to the thread on it.</summary>
    const float Over = .29f;

    /// <param name="Toggle">Where its toggle hangs.</param>
    /// <param name="Eyes">Buttons on the way; the load hangs below the last one.</param>
    /// <param name="End">Height of its lower end.</param>
    /// <param name="Foe">Put point of the one that hangs there. Further threads of a puppet have none.</param>
    /// <param name="Holds">A gimmick that hangs there.</param>
    public sealed record Line(int Color, (float Z, float Y) Toggle, (float Z, float Y)[] Eyes, float End = Load, int Foe = 0, string Holds = "");

    const int Red = 0xE8405E, Gold = 0xF6BE4A, Blue = 0x3E8AC8, Mint = 0x5AB89A;

    const string Sock = "Wool Sock", Thimble = "Thimble", Purse = "Purse", Biscuits = "Biscuit Tin";

    /// <summary>Height at which a load is tied, and one of the Hush.</summary>
    const float Load = 4.85f, Hushed = 5.2f;

    /// <summary>Toggles in the way of a flat throw, of an arc and of a high one. Whoever aims at the middle one passes over the low one.</summary>
    static readonly (float Z, float Y) low = (-.8f, .9f), middle = (1, 3.7f), high = (2.9f, 4.4f);

    /// <summary>A sock's toggle below the way to the highest one: whoever has found the right thread isn't stopped by the wrong one.</summary>
    static readonly (float Z, float Y) belowWay = (1, 2), highest = (2.9f, 4.8f);

    /// <summary>Beside a greasy pole, whose prizes hang clear of the name of whoever is thrown.</summary>
    static readonly (float Z, float Y) behindPole = (2.9f, 4.9f), beyond = (4.4f, 4.2f);

    /// <summary>No thread runs over the button of another one, nor behind the counter of coins: who follows it would lose it there.</summary>
    static readonly Dictionary<(string Layout, int Wave), Line[]> all = new()
    {
        // Nothing crosses: one sees how it works.
        [("23-1", 1)] =
        [
            new(Gold, low, [(-.8f, 4.6f), (4.3f, 5.6f)], Holds: Sock),
            new(Red, middle, [(1, 6.25f), (8.1f, 6.25f)], Hushed, Foe: 4),
        ],
        // The threads change places on the way.
        [("23-1", 2)] =
        [
            new(Blue, low, [(-.8f, 4.6f), (6.2f, 6.15f)], Hushed, Foe: 3),
            new(Red, middle, [(1, 6.25f), (4, 5.6f)], Holds: Sock),
        ],
        // Both hold something: one thimble for each.
        [("23-2", 2)] =
        [
            new(Gold, low, [(-.8f, 4.6f), (4.3f, 5.6f)], Holds: Thimble),
            new(Blue, middle, [(1, 6.25f), (8.1f, 6.25f)], Holds: Thimble),
        ],
        // The crate goes to and fro before the toggles.
        [("23-3", 1)] = [new(Red, (4.2f, 3.3f), [(4.2f, 6.25f), (8.1f, 6.25f)], Hushed, Foe: 4), new(Gold, (-1.2f, 1.5f), [(-1.2f, 5.2f), (6, 5.6f)], Holds: Sock)],
        [("23-3", 2)] =
        [
            new(Blue, (3.9f, 3.3f), [(3.9f, 6.25f), (6.2f, 5.6f)], Holds: Sock),
            new(Red, (-1.2f, 1.5f), [(-1.2f, 4.6f), (8.1f, 6.25f)], Hushed, Foe: 4),
        ],
        // One colour: only the eye can follow it.
        [("23-4", 1)] =
        [
            new(Mint, low, [(-.8f, 4.6f), (8.1f, 6.25f)], Hushed, Foe: 4),
            new(Mint, belowWay, [(1, 5.6f), (6.2f, 5.2f)], Holds: Sock),
            new(Mint, highest, [(2.9f, 6.25f), (4.3f, 6.25f)], Hushed, Foe: 2),
        ],
        // It falls on two others.
        [("23-4", 2)] =
        [
            new(Gold, low, [(-.8f, 4), (4, 5.2f)], Holds: Purse),
            new(Gold, belowWay, [(1, 6.1f), (7.8f, 6.1f)], Holds: Sock),
            new(Gold, highest, [(2.9f, 5.6f), (6.2f, 5.6f)], Hushed, Foe: 3),
        ],
        // Below the coats stands nobody for long.
        [("23-5", 1)] = [new(Gold, low, [(-.8f, 5.2f), (6.2f, 6.25f)], Holds: Thimble)],
        [("23-5", 2)] =
        [
            new(Blue, low, [(-.8f, 4.6f), (6.2f, 5.6f)], Holds: Biscuits),
            new(Blue, middle, [(1, 5.6f), (8.1f, 6.25f)], Holds: Thimble),
        ],
        [("23-5", 3)] =
        [
            new(Red, low, [(-.8f, 4.6f), (8.1f, 6.25f)], Holds: Thimble),
            new(Red, middle, [(1, 6.25f), (6.2f, 5.6f)], Hushed, Foe: 3),
        ],
        // The climber stands before them, and pays whoever takes the trouble.
        [("23-6", 1)] =
        [
            new(Red, beyond, [(beyond.Z, 5.6f), (8.1f, 6.25f)], Hushed, Foe: 4),
            new(Gold, behindPole, [(behindPole.Z, 6.25f), (6.2f, 5.6f)], Holds: Sock),
        ],
        [("23-6", 2)] =
        [
            new(Blue, (1, 4.9f), [(1, 5.6f), (8.1f, 6.25f)], Hushed, Foe: 4),
            new(Blue, high, [(2.9f, 5.6f), (5.2f, 5.6f)], Holds: Biscuits),
        ],
        [("23-6", 3)] =
        [
            new(Mint, behindPole, [(behindPole.Z, 6.25f), (6.2f, 5.6f)], Hushed, Foe: 3),
            new(Mint, beyond, [(beyond.Z, 5.6f), (8.1f, 6.25f)], Hushed, Foe: 4),
        ],
        // What falls here is worth something.
        [("23-7", 1)] = [new(Gold, low, [(-.8f, 4.6f), (3.4f, 5.6f)], Holds: Sock), new(Red, middle, [(1, 5.9f), (7.2f, 5.6f)], Holds: Purse)],
        [("23-7", 2)] =
        [
            new(Blue, low, [(-.8f, 4.6f), (7.2f, 6.25f)], Holds: Purse),
            new(Red, middle, [(1, 6.25f), (5.2f, 5.6f)], Holds: Biscuits),
        ],
        [("23-7", 3)] =
        [
            new(Gold, low, [(-.8f, 4.2f), (5.5f, 5.2f)], Holds: Purse),
            new(Gold, middle, [(1, 5.6f), (7.2f, 6.25f)], Holds: Purse),
            new(Gold, high, [(2.9f, 5.6f), (4, 5.6f)], Holds: Sock),
        ],
        [("23-8", 1)] = [new(Red, middle, [(1, 5.9f), (6.2f, 5.6f)], Hushed, Foe: 3), new(Gold, low, [(-.8f, 4.6f), (3.6f, 5.6f)], Holds: Sock)],
        // Three strings hold the puppet.
        [("23-8", 2)] =
        [
            new(Red, low, [(-.8f, 4.6f), (4.2f, 5.2f)], 4.45f),
            new(Gold, middle, [(1, 6.25f), (6.2f, 6.25f)], 5.65f, Foe: 3),
            new(Blue, high, [(2.9f, 5.8f), (7.5f, 5.4f)], 4.45f),
        ],
        // Room for its loops.
        [("23-9", 2)] = [],
        [("23-9", 1)] =
        [
            new(Red, low, [(-.8f, 4), (4.3f, 5.4f)], Hushed, Foe: 2),
            new(Red, high, [(2.9f, 5.7f), (6.2f, 5.6f)], Holds: Thimble),
        ],
    };

    /// <summary>What else stands there.</summary>
    static readonly Dictionary<(string Layout, int Wave), GimmickPlaces.Spot[]> beside = new()
    {
        // Two threads hold one bell.
        [("23-2", 1)] = Bell(4.3f),
        [("23-2", 3)] = Bell(4.3f),
        [("23-3", 1)] = [new("Sliding Crate", "slides", .9f)],
        [("23-3", 2)] = [new("Sliding Crate", "slides", .9f)],
        [("23-5", 1)] = [new("Coat Rack", "hangs", 3.4f)],
        [("23-5", 3)] = [new("Coat Rack", "hangs", 3.4f)],
        [("23-6", 1)] = [new("Greasy Pole", "waits", 1)],
        [("23-6", 3)] = [new("Greasy Pole", "waits", 1)],
    };

    public static IEnumerable<(string Layout, int Wave)> Waves => all.Keys.Union(beside.Keys);

    public static Line[] Of(string layout, int wave) => all.GetValueOrDefault((layout, wave)) ?? [];

    /// <summary>Toggles, loads and all else, as things that stand in a wave.</summary>
    public static IEnumerable<GimmickPlaces.Spot> Spots(string layout, int wave)
    {
        foreach (var (i, line) in Of(layout, wave).Index())
        {
            yield return new("Toggle", "holds", line.Toggle.Z, 0, line.Toggle.Y, ToggleId(i));
            if (line.Holds != "")
                yield return new(line.Holds, "hangs", line.Eyes[^1].Z, -.6f, Id: LoadId(line, i));
        }
        foreach (var spot in beside.GetValueOrDefault((layout, wave)) ?? [])
            yield return spot;
    }

    static GimmickPlaces.Spot[] Bell(float z) =>
        [new("Bell Beam", "hangs", z), new("Rope Hook", "", z - 1.55f, Id: "Left Hook"), new("Rope Hook", "", z + 1.55f, Id: "Right Hook")];

    static string ToggleId(int number) => $"Toggle {number + 1}";

    static string LoadId(Line line, int number) => $"{line.Holds} {number + 1}";

    /// <summary>The put points of those who hang.</summary>
    public static (int Point, float Y)[] Hung(string layout, int wave) =>
        [.. Of(layout, wave).Where(line => line.Foe > 0).Select(line => (line.Foe, line.End - (line.End > Hushed ? KnotOfPuppet : Knot)))];

    /// <summary>Draws the threads, and ties both ends.</summary>
    /// <param name="costs">What falls in vain costs a feat of the stage.</param>
    public static void Add(SceneObject wave, string layout, int number, List<SceneObject> units, bool costs)
    {
        var lines = Of(layout, number);
        if (lines.Length == 0)
            return;
        var sky = wave.Child("Buttons");
        foreach (var (z, y) in lines.SelectMany(line => line.Eyes).Distinct())
            Show(sky.Child($"Button {z} {y}"), m => Button(m, z, y), 500);
        foreach (var (i, line) in lines.Index())
        {
            var toggle = units.Find(unit => unit.Name == ToggleId(i))!.Get<ThreadToggle>()!;
            var last = line.Eyes[^1];
            var thread = wave.Child($"Thread {i + 1}");
            Show(thread.Child("Way"), m => m.Yarn(line.Color)
                .Strand(Thick, Thick, [V(0, line.Toggle.Y + .26f, line.Toggle.Z), .. line.Eyes.Select(eye => V(Behind, eye.Y + Over, eye.Z))]), 700);
            var hanging = thread.Child($"Hanging {i + 1}").At(Behind, last.Y + Over, last.Z);
            var down = line.End - last.Y - Over;
            Show(hanging.Child("Length"), m => m.Yarn(line.Color).Cone(V(0, 0, 0), V(-Behind * .6f, down, 0), Thick, Thick), 120);
            (toggle.thread, toggle.hanging, toggle.end) = (thread, hanging.Transform, hanging.Child("End").At(0, down).Transform);
            toggle.holds = units.Find(unit => unit.Name == LoadId(line, i))?.Get<QorGimmickBattleController2>();
            if (costs && line.Holds == Sock)
                toggle.holds!.deadSkillName = GimmickSkills.Of("SockCosts");
        }

        void Show(SceneObject o, Action<Model> make, int triangles)
        {
            var model = new Model(null, triangles);
            make(model);
            var name = $"{o.Transform.Parent!.Object.Name} {o.Name}, {layout} {number}";
            o.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh(name));
            o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        }
    }

    /// <summary>Sewn onto the sky; the thread lies over it.</summary>
    static void Button(Model m, float z, float y)
    {
        var (at, flat) = (V(Behind - .12f, y, z), Turned(0, 0, 90));
        m.Felt(0xFFF1D6).Skirt(at, .05f, .25f, .25f, .03f, flat);
        m.Wood(0xC8844A).Ring(at + V(.04f, 0, 0), .25f, .055f, flat);
        foreach (var (dz, dy) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            m.Felt(0x5A3A4A).Ball(at + V(.07f, dy * .075f, dz * .075f), V(.03f, .035f, .035f));
    }
}
