using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Game.Battle.Stage.Gimmicks;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>
/// The lamps of the Lantern Burrow, and where the light of each falls. A lamp looks to where it would shine: whoever follows that knows what he will see
/// next. Whatever else shines there shows the Hush, too.
/// </summary>
internal static class HillLights
{
    /// <summary>Behind all figures, and before the landscape.</summary>
    const float Behind = -1.1f;

    /// <summary>From the middle of a lamp to the edge of its shade, and half as wide.</summary>
    const float Mouth = .34f, Narrow = .40f;

    /// <summary>Higher than an upright screen shows.</summary>
    const float Roof = 26;

    const int Rows = 8, Order = 31;

    /// <summary>From the ground, and from the middle of the sun, to where its light begins.</summary>
    const float HalfLantern = 2.4f, HalfSun = .7f;

    public const string Lamp = "Hill Lamp";

    const string Loaf = "Sugar Loaf";

    /// <param name="Falls">Middle of the ground that it lights.</param>
    /// <param name="Reach">Half of that ground's length.</param>
    public sealed record Light(float Z, float Y, float Falls, float Reach = 1.3f, bool Burns = false);

    static readonly Dictionary<(string Layout, int Wave), Light[]> all = new()
    {
        // It hangs right above it: one sees how it works.
        [("25-1", 1)] = [new(4.3f, 4.2f, 4.3f)],
        // The near one looks far away, and the far one back: their lights cross.
        [("25-1", 2)] = [new(1, 3.5f, 8.1f), new(6.6f, 4.9f, 4.3f, Burns: true)],
        // What is lit here, two at once, does not stay so for long.
        [("25-4", 1)] = [new(1, 3.5f, 5.25f, Burns: true)],
        [("25-4", 2)] = [new(1.2f, 3.3f, 8.1f), new(6.6f, 4.9f, 2.4f)],
        // One light for the sugar, and one for somebody who hides.
        [("25-5", 1)] = [new(1, 3.5f, 4.1f)],
        [("25-5", 2)] = [new(.8f, 3.3f, 8.1f), new(5.6f, 4.8f, 2.2f)],
        [("25-5", 3)] = [new(1, 3.5f, 3.3f), new(5.2f, 4.8f, .9f)],
        // Below the beam, or not at all.
        [("25-6", 1)] = [new(2.4f, 3.5f, 6.2f)],
        [("25-6", 2)] = [new(.8f, 3.2f, 4.3f)],
        [("25-6", 3)] = [new(1, 3.3f, 6.2f), new(4.6f, 4.4f, 2.6f, Burns: true)],
        [("25-7", 1)] = [new(1, 3.5f, 6.2f)],
        [("25-7", 2)] = [new(1, 3.4f, 2.2f), new(6, 4.8f, 4.4f, Burns: true)],
        [("25-7", 3)] = [new(.6f, 3.2f, 4.3f), new(4.6f, 5, 8.1f)],
        [("25-8", 1)] = [new(1, 3.5f, 6.2f, Burns: true)],
        // From both sides, as wide as she is.
        [("25-8", 2)] = [new(1, 3.5f, 6.2f, 2), new(8.3f, 5.1f, 6.2f, 2, Burns: true)],
        [("25-9", 1)] = [new(1, 3.5f, 8.1f), new(6.6f, 4.9f, 4.3f)],
        [("25-9", 2)] = [new(.8f, 3.3f, 6.2f, 2)],
    };

    /// <summary>What else stands there.</summary>
    static readonly Dictionary<(string Layout, int Wave), GimmickPlaces.Spot[]> beside = new()
    {
        // Each lantern shows who sits below it; with the last one all get sparks.
        [("25-2", 1)] = [Lantern(1, 4.3f), Lantern(2, 8.1f)],
        [("25-2", 2)] = [Lantern(1, 8.1f), Lantern(2, 2.6f)],
        [("25-2", 3)] = [Lantern(1, 2.2f), Lantern(2, 8.1f), Lantern(3, 4.3f)],
        [("25-3", 1)] = [new("Sun Spot", "shines", 5.3f)],
        [("25-3", 2)] = [new("Sun Spot", "shines", 5.3f)],
        [("25-3", 3)] = [new("Sun Spot", "shines", 5.3f)],
        [("25-5", 1)] = [new(Loaf, "stands", 4.1f)],
        [("25-5", 2)] = [new(Loaf, "stands", 2.2f)],
        [("25-5", 3)] = [new(Loaf, "stands", .9f)],
        [("25-6", 1)] = [new("Lamp Beam", "shines", 7.8f)],
        [("25-6", 2)] = [new("Night Watchman", "asleep", 8.6f)],
        [("25-6", 3)] = [new("Lamp Beam", "shines", 7.8f)],
        [("25-7", 2)] = [new(Loaf, "stands", 2.2f)],
    };

    static readonly Lazy<Material> beam = new(() => PlaceParts.MaterialOf(Paint(50, 100, (x, y) => (1 - x * x) * (1 - x * x) * (.80f - .38f * y)), "lamp beam")),
        pool = new(() => PlaceParts.MaterialOf(Paint(80, 40, (x, y) => Pow(Max(0, 1 - x * x - (2 * y - 1) * (2 * y - 1)), 1.2f) * .95f), "lamp pool"));

    public static IEnumerable<(string Layout, int Wave)> Waves => all.Keys.Union(beside.Keys);

    public static IEnumerable<GimmickPlaces.Spot> Spots(string layout, int wave) =>
    [
        .. all.GetValueOrDefault((layout, wave), []).Select((light, i) => new GimmickPlaces.Spot(Lamp, light.Burns ? "lit" : "dark", light.Z, 0, light.Y, $"{Lamp} {i + 1}")),
        .. beside.GetValueOrDefault((layout, wave), []),
    ];

    static GimmickPlaces.Spot Lantern(int number, float z) => new($"Lantern {number}", "dark", z);

    /// <summary>Hangs the lamps up, turns them to where they shine, and lays the light of all that shines there on the ground.</summary>
    public static void Add(SceneObject wave, string layout, int number, List<SceneObject> units)
    {
        if (!Waves.Contains((layout, number)))
            return;
        var where = $"{layout} {number}";
        foreach (var (i, light) in all.GetValueOrDefault((layout, number), []).Index())
        {
            var unit = units.Find(unit => unit.Name == $"{Lamp} {i + 1}")!;
            unit.Transform.Find("Body/Look")!.Object.Turned(-float.RadiansToDegrees(Atan2(light.Falls - light.Z, light.Y)), 0, 0);
            var cord = new Model(null, 60);
            cord.Yarn(0xE2C08A).Cone(V(0, .3f, 0), V(0, Roof - light.Y, 0), .04f, .04f);
            var rope = wave.Child($"Cord {i + 1}").At(-.2f, light.Y, light.Z);
            rope.With<MeshHolder>(holder => holder.SharedMesh = cord.Build().ToMesh($"cord {i + 1}, {where}"));
            rope.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
            var lamp = unit.Get<HillLamp>()!;
            (lamp.isOnStart, lamp.light) = (light.Burns, Shine(wave.Child($"Light {i + 1}").At(0, 0, light.Falls), where, new(light.Z - light.Falls, light.Y), light.Reach));
            lamp.light.Object.SetActive(light.Burns);
        }
        foreach (var unit in units)
        {
            if (unit.Get<QorOrderedObjectNumbersGimmickBattleController>().Alive()?.remains.Alive() is { } lit)
                Shine(lit.Child("Light " + unit.Name), where, new(0, HalfLantern), 1.3f);
            if (unit.Get<QorAreaTapAndMoveGimmick>() is not { } day)
                continue;
            day.isInOrder = true;
            foreach (var sun in day.areaObjectList)
            {
                // It comes through the window, and stays for a turn.
                sun.Get<QorAreaTapAndMoveGimmickCollider>()!.isRotateEnable = false;
                var high = sun.Transform.LocalPosition.Y;
                Shine(sun.Child("Light " + sun.Name).At(0, -high), where, new(0, high - HalfSun), 2);
            }
        }
        foreach (var unit in units)
            if (unit.Get<SugarLoaf>() is { } loaf)
                loaf.lights = wave.GetAllBelow<LitPlace>(inactive: true);
    }

    /// <summary>Light that falls to the ground at the place of its object.</summary>
    /// <param name="from">Where it comes from, seen from there.</param>
    static LitPlace Shine(SceneObject shine, string where, Vector2 from, float reach)
    {
        var way = Vector2.Normalize(-from);
        Vector2 across = new Vector2(-way.Y, way.X) * Narrow, mouth = from + way * Mouth;
        List<Vector3> places = [];
        List<Vector2> uv = [];
        List<int> corners = [];
        for (var row = 0; row <= Rows; row++)
        {
            // As the lamp hangs, its left is not always that of the ground.
            var t = row / (float)Rows;
            Vector2 a = Maths.Lerp(mouth - across, new(reach * MathF.Sign(-across.X), 0), t), b = Maths.Lerp(mouth + across, new(reach * MathF.Sign(across.X), 0), t);
            places.AddRange([new(0, a.Y, a.X), new(0, b.Y, b.X)]);
            uv.AddRange([new(0, 1 - t), new(1, 1 - t)]);
            if (row < Rows)
                corners.AddRange([row * 2, row * 2 + 1, row * 2 + 3, row * 2, row * 2 + 3, row * 2 + 2]);
        }
        var mesh = new Mesh
        {
            Name = $"{shine.Name}, {where}", Vertices = [.. places], Normals = [.. places.Select(_ => Vector3.UnitX)], Uv = [.. uv],
            Colors = [.. places.Select(_ => Color.White)], Triangles = [.. corners],
        };
        Show(shine.Child("Beam").At(Behind, 0), mesh, beam.Value);
        var ground = new QuadMesh();
        ground.Add(new(-reach * 1.15f, -.30f), new(reach * 1.15f, .34f), default, Vector2.One);
        Show(shine.Child("Pool").At(Behind + .1f, 0), ground.ToMesh($"{shine.Name} pool, {where}"), pool.Value);
        return shine.With<LitPlace>(place => place.reach = reach).Get<LitPlace>()!;
    }

    static void Show(SceneObject o, Mesh mesh, Material material)
    {
        o.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        o.With<MeshRenderer>(renderer => (renderer.SharedMaterials, renderer.SortingOrder) = ([material], Order));
    }

    /// <param name="strength">From -1 to 1 across, and from 0 at the top to 1.</param>
    static Canvas Paint(float wide, float high, Func<float, float, float> strength)
    {
        var canvas = new Canvas(-wide / 2, 0, wide / 2, high, 1);
        return canvas.Fill(Shape.Box(0, high / 2, wide + 4, high + 4), (at, _) => Canvas.Rgb(0xFFDC8C, strength(at.X / wide * 2, 1 - at.Y / high)));
    }
}
