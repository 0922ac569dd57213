using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>What stands, hangs and is weighed on the fields of the Button Quarry. One sees what a thing weighs by the spring on which it hangs.</summary>
internal static class Weights
{
    /// <param name="Needs">What the scales ask for; 0 where none stand.</param>
    /// <param name="Things">What hangs on springs.</param>
    /// <param name="Steps">Height of the terrace below each put point, in steps.</param>
    sealed record Field(int Needs, (string Name, (float Z, float Y) At)[] Things, params (int Point, int Steps)[] Steps)
    {
        public GimmickPlaces.Spot[] Beside { get; init; } = [];
    }

    /// <summary>Here weights are felt: what comes down or rides over somebody in each turn, in kicks.</summary>
    const float Heavy = .3f;

    /// <summary>Middle of the scales: the far pan is at the third put point.</summary>
    const float ScalesZ = 3.7f;

    const string Pillow = "Feather Pillow", Cork = "Cork", Crate = "Button Crate", Lead = "Lead Button", Flour = "Flour Bag";

    /// <summary>
    /// In the way of a flat throw and of a high one; where an arc over the first comes down; above the near pan, and behind it; and where no name plate
    /// hides a short spring.
    /// </summary>
    static readonly (float Z, float Y) low = (-1.6f, 1.9f), high = (-.4f, 3.9f), arc = (.1f, 3.4f), over = (1.2f, 3.5f), behind = (2.6f, 3.1f),
        plain = (.1f, 4.4f);

    static readonly Dictionary<(string Layout, int Wave), Field> all = new()
    {
        // The larger one is nearer. The smaller one has the longer spring.
        [("24-1", 1)] = new(3, [(Pillow, low), (Lead, arc)]),
        [("24-1", 2)] = new(3, [(Crate, low), (Lead, over), (Pillow, high)]),
        // Who stands beneath the hammer is dented; who sits before it is sent there by a light hand.
        [("24-2", 1)] = new(0, [], (1, 1)) { Beside = [Hammer(5.4f)] },
        [("24-2", 2)] = new(0, [], (1, 2)) { Beside = [Hammer(6.7f)] },
        [("24-2", 3)] = new(0, [], (1, 1)) { Beside = [Hammer(5.2f), Hammer(8.1f, "Far Hammer")] },
        // Nothing may be left over.
        [("24-3", 1)] = new(2, [(Lead, low), (Crate, arc)]),
        [("24-3", 2)] = new(4, [(Crate, low), (Lead, over), (Cork, plain)]),
        // One alone is never enough.
        [("24-4", 1)] = new(3, [(Crate, low), (Pillow, high), (Cork, behind)]),
        [("24-4", 2)] = new(4, [(Cork, low), (Crate, over), (Crate, behind)]),
        // The train comes after each throw. Up there nobody has to fear it.
        [("24-5", 1)] = new(0, [], (1, 1)) { Beside = Train },
        [("24-5", 2)] = new(1, [(Flour, arc), (Pillow, low)]),
        [("24-5", 3)] = new(0, [], (1, 2)) { Beside = Train },
        // The knock goes on through all who stand behind.
        [("24-6", 1)] = new(0, [], (1, 1)),
        [("24-6", 2)] = new(1, [(Flour, over), (Cork, low)]),
        [("24-6", 3)] = new(0, [], (6, 2)),
        [("24-7", 1)] = new(0, [], (6, 1)) { Beside = [Box(.6f)] },
        [("24-7", 2)] = new(3, [(Lead, arc), (Flour, low)]),
        [("24-7", 3)] = new(0, [], (6, 2)) { Beside = [Box(.4f)] },
        // Something came off here. It comes back in the next stage.
        [("24-8", 1)] = new(0, [], (6, 1)) { Beside = [HolesAt(0)] },
        // It weighs as much as all the rest, and more than it should.
        [("24-8", 2)] = new(4, [(Crate, low), (Lead, over), (Cork, plain), (Crate, behind)]),
        [("24-9", 1)] = new(0, [], (1, 1)) { Beside = [Hammer(5.4f)] },
        [("24-9", 2)] = new(0, []) { Beside = [HolesAt(PlaceRules.EnemyAt(1) + Gimmicks.HoleApart)] },
    };

    static GimmickPlaces.Spot[] Train =>
        [new("Track", "lies", -11.1f), new("Track", "lies", -2.1f), new("Track", "lies", 6.9f), new("Ore Train", "waits", 13, Kicks: Heavy)];

    static GimmickPlaces.Spot Hammer(float z, string? id = null) => new("Stamp Hammer", "up", z, Id: id, Kicks: Heavy);

    static GimmickPlaces.Spot HolesAt(float z) => new("Four Holes", "gape", z, -2.2f);

    static GimmickPlaces.Spot Box(float z) => new("Money Box", "shut", z, -.4f);

    public static IEnumerable<(string Layout, int Wave)> Waves => all.Keys;

    public static IEnumerable<GimmickPlaces.Spot> Spots(string layout, int wave)
    {
        var field = all[(layout, wave)];
        if (field.Needs > 0)
            yield return new("Great Scales", "waits", ScalesZ);
        foreach (var (i, (name, at)) in field.Things.Index())
            yield return new(name, "hangs", at.Z, 0, at.Y, $"{name} {i + 1}");
        foreach (var (point, steps) in field.Steps)
            yield return new(steps switch { 1 => "Low Terrace", 2 => "Terrace", _ => "High Terrace" }, "lies", PlaceRules.EnemyAt(point), -.2f, Id: $"Terrace {point}");
        foreach (var spot in field.Beside)
            yield return spot;
    }

    /// <summary>Whoever stands on a terrace.</summary>
    public static (int Point, float Y)[] Raised(string layout, int wave) =>
        [.. all[(layout, wave)].Steps.Select(step => (step.Point, step.Steps * Gimmicks.TerraceStep))];

    /// <summary>Tells the things where they will be weighed, and the scales for how much.</summary>
    /// <param name="costs">A weight too much costs a feat of the stage.</param>
    public static void Join(string layout, int wave, List<SceneObject> units, bool costs)
    {
        // Whoever stands on a terrace sees it pass below.
        if (all.TryGetValue((layout, wave), out var field) && field.Steps.Length > 0)
            foreach (var unit in units)
                unit.Get<QorCoasterGimmick>()?.m_InitializeSkillName = GimmickSkills.Of("RidesBelow");
        if (units.Select(unit => unit.Get<GreatScales>()).FirstOrDefault(unit => unit != null) is not { } scales)
            return;
        (scales.needs, scales.tooMuchSkillName) = (all[(layout, wave)].Needs, costs ? GimmickSkills.Of("TooMuch") : "");
        foreach (var unit in units)
            unit.Get<SprungWeight>()?.scales = scales;
    }
}
