/*
 * Builds a fixed battle out of meshes, node lists and pictures that lie in a zip inside the test
 * assembly. The constructor places camera, sheets, props, figures and creatures, then hangs trails
 * on the first figure and lays shadows, which need the figures to exist. Depth runs along x
 * towards the camera, and z runs to the right. Pose sets turns, places and sizes from the time
 * alone, so times may be asked for in any order. Dispose closes only the archive; the scene
 * objects stay.
 */
using System.Globalization;
using System.IO.Compression;
using System.Text;

namespace Vantoria.Engine.Tests.Drawing;

/// <summary>A battle as players see it: figures of 2,500 triangles, enemies, scenery, a trail. The benchmark draws it too.</summary>
sealed class BattleScene : IDisposable
{
    /// <summary>
    /// The archive is asked for this many different figures; higher numbers start over, so figure 9
    /// takes the files of figure 1.
    /// </summary>
    const int Looks = 8;

    /// <summary>
    /// One row for each creature, so more than four cannot be asked for: MakeCreature would read
    /// past the end.
    /// </summary>
    static readonly (float Z, float Y, float Scale)[] enemies = [(3.1f, 0, 1.05f), (4.95f, 2.55f, 1.05f), (5.35f, 0, 1), (7.85f, 0, 1.1f)];

    /// <summary>
    /// The position in this table also picks the mesh, prop00 to prop06.
    /// </summary>
    static readonly (float X, float Z, float Turn, float Scale)[] props =
        [
            (-8, -9.3f, 20, 1.25f), (-8, 9.4f, 20, 1.25f), (-8, -2.2f, 20, 0.72f), (-6, -7.75f, 0, 0.5f), (-6, 1.75f, 0, 0.42f),
            (-6, 6.35f, 0, 0.5f), (-1.2f, 4.95f, 0, 1),
        ];

    readonly ZipArchive files = new(typeof(BattleScene).Assembly.GetManifestResourceStream("BattleScene.zip")!);
    readonly SceneObject[] figures, creatures;

    /// <summary>
    /// Needs at least one figure, since the trails hang on the first; a scene without enemies
    /// works.
    /// </summary>
    public BattleScene(int figureCount = Looks, int enemyCount = 4)
    {
        (figures, creatures) = (new SceneObject[figureCount], new SceneObject[enemyCount]);
        Camera = new SceneObject("Battle camera").Turned(0, 270, 0).At(40, 3.6f).With<Camera>();
        (Camera.Orthographic, Camera.Size, Camera.Far, Camera.IsMain) = (true, 4.6f, 120, true);

        for (var i = 0; i < 13; i++)
            Show(new SceneObject("Sheet").At(-30 + i * 0.5f, i == 0 ? 0 : -0.02f), $"sheet{i:00}", Made("Paper/Layer"));
        for (var i = 0; i < props.Length; i++)
        {
            var (x, z, turn, scale) = props[i];
            Show(new SceneObject("Prop").At(x, 0, z).Turned(0, turn, 0).Scaled(scale, scale, scale), $"prop{i:00}", Made("Toon/Stage"));
        }
        for (var i = 0; i < figures.Length; i++)
            figures[i] = MakeFigure(i);
        for (var i = 0; i < creatures.Length; i++)
            creatures[i] = MakeCreature(i);

        AddTrail(1, new Color(1, 0.8f, 0.3f, 0.7f), new Color(1, 0.45f, 0.2f, 0));
        AddTrail(0.45f, new Color(1, 0.97f, 0.8f, 0.9f), new Color(1, 0.97f, 0.8f, 0));
        // Comes before Pose, so the first figure's shadow lies where MakeFigure put it, at z -8.6,
        // and not where the flight begins, at -4.6.
        AddShadows();
        Pose(0);
    }

    public Camera Camera { get; }

    public IReadOnlyList<SceneObject> Figures => figures;

    public static Material Made(string shader) => new(Shader.Find(shader)!);

    /// <summary>All figures breathe, the first one flies over the others.</summary>
    public void Pose(float t)
    {
        for (var i = 0; i < figures.Length; i++)
            if (i == 0)
            {
                // u runs from 0 to 1 while t grows by 1.4, then starts again. At t = 0.7 it is
                // 0.5: the figure is at the top of its arc, at y 3.6 and z -1.
                var u = t % 1.4f / 1.4f;
                Pose(figures[i], t, strikes: true);
                figures[i].At(0.5f, 0.3f + MathF.Sin(u * MathF.PI) * 3.3f, -4.6f + u * 7.2f);
            }
            else
                Pose(figures[i], t + i * 0.31f, strikes: false);
        for (var i = 0; i < creatures.Length; i++)
        {
            // The size comes from the table and not from the present scale, so the swelling does
            // not add up. Height shrinks by 7 percent while width and depth grow by 5.
            float swell = MathF.Sin((t * 1.2f + i * 0.2f) * 2 * MathF.PI), size = enemies[i].Scale;
            creatures[i].Scaled(size * (1 + 0.05f * swell), size * (1 - 0.07f * swell), size * (1 + 0.05f * swell));
        }
    }

    /// <summary>A shower of sparks from the first enemy, 250 at a time. They differ by their number in the scene, so they come first.</summary>
    public static void AddSparks()
    {
        var sparks = new SceneObject("Sparks").At(1.5f, 1.2f, 3).With<ParticleSystem>();
        (sparks.Maximum, sparks.Rate, sparks.StartLifetime, sparks.StartSpeed) = (250, 250, 1, MinMax.Between(1, 5));
        (sparks.Shape, sparks.Radius, sparks.StartSize, sparks.GravityModifier) = (EmitShape.Circle, 0.1f, MinMax.Between(0.15f, 0.6f), 0.2f);
        (sparks.StartColor, sparks.StartColor2) = (new Color(1, 0.9f, 0.5f, 0.5f), new Color(1, 0.55f, 0.25f, 0.5f));
        var material = Made("Effect/Add");
        material.MainTexture = Disc(softness: 1).ToTexture();
        sparks.Get<ParticleRenderer>()!.SharedMaterial = material;
        (sparks.Duration, sparks.Prewarm) = (1, true);
        sparks.Stop(clear: true);
        sparks.Play();
    }

    public void Dispose() => files.Dispose();

    void AddTrail(float width, Color start, Color end)
    {
        var trail = figures[0].Child("Trail").At(0, 0.8f).With<TrailRenderer>();
        (trail.StartWidth, trail.EndWidth, trail.Time, trail.MinimumDistance) = (width, 0, 0.45f, 0.2f);
        (trail.StartColor, trail.EndColor) = (start, end);
        trail.SharedMaterial = Made("Effect/Blend");
    }

    /// <summary>Soft discs on the ground, which fade below a flying unit.</summary>
    void AddShadows()
    {
        var material = Made("Effect/Blend");
        material.MainTexture = Disc(softness: 0.2f).ToTexture();
        material.Color = new Color(0, 0, 0, 0.35f);
        material.Queue = 2400;
        // Stands upright in the plane of y and z, towards the camera, with its corners clockwise
        // as a front needs. Its low height makes the disc look flat on the ground.
        var mesh = new Mesh
        {
            Vertices = [new(0, -0.16f, -1), new(0, 0.12f, -1), new(0, 0.12f, 1), new(0, -0.16f, 1)],
            Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        foreach (var (at, y, size) in figures.Select(f => (f.Transform.Position.Z, 0f, 0.6f))
            .Concat(enemies.Take(creatures.Length).Select(e => (e.Z, e.Y, e.Scale * 0.9f))))
        {
            // At x -1.6 it lies behind the eight default figures, of which the last stands at
            // -1.4.
            var shadow = new SceneObject("Shadow").At(-1.6f, y, at).Scaled(1, 1, size);
            shadow.With<MeshHolder>().SharedMesh = mesh;
            shadow.With<MeshRenderer>().SharedMaterial = material;
        }
    }

    static Picture Disc(float softness)
    {
        const int side = 64;
        var disc = new Picture(side, side);
        disc.Rgba.AsSpan().Fill(255);
        for (var i = 0; i < side * side; i++)
        {
            // far is 0 in the middle and 1 at the rim. With a softness of 0.2 the disc is full up
            // to 0.8; at 0.9 the level is 0.5 and alpha 0.25 * 255, cut to 63.
            float far = new Vector2(i % side - 31.5f, i / side - 31.5f).Length() / 31.5f, level = Math.Clamp((1 - far) / softness, 0, 1);
            disc.Rgba[i * 4 + 3] = (byte)(level * level * 255);
        }
        return disc;
    }

    static void Pose(SceneObject figure, float t, bool strikes)
    {
        float Wave(float shift = 0) => MathF.Sin((t + shift) * 2 * MathF.PI);
        // Sets the whole rotation, so an angle left out becomes 0 and nothing remains of an
        // earlier pose. A figure without the node fails here.
        void Turn(string node, float x, float y = 0, float z = 0) => figure.Transform.FindBelow(node)!.LocalEuler = new Vector3(x, y, z);

        Turn("Spine", 3 * Wave());
        Turn("Head", -2 * Wave(0.1f), 0, 3 * Wave(0.2f));
        Turn("Cape", strikes ? 45 + 10 * Wave() : 6 + 5 * Wave(0.2f));
        Turn("ArmL", strikes ? 40 * Wave() : 0, 0, strikes ? 10 : 12 + 4 * Wave());
        Turn("ArmR", strikes ? -110 : -8, 0, strikes ? -14 : -2 - 4 * Wave());
        Turn("ForeR", strikes ? -20 : -12, 0, strikes ? 0 : 12);
        Turn("LegL", strikes ? 45 * Wave() : 0);
        Turn("LegR", strikes ? -45 * Wave() : 0);
        Turn("Hips", strikes ? 14 : 0);
    }

    SceneObject MakeFigure(int number)
    {
        var figure = Make("figure", number % Looks).At(-0.2f * number, 0, -8.6f + number * 1.42f).Scaled(1.05f, 1.05f, 1.05f);
        figure.With<ClipPlayer>();
        figure.Transform.FindBelow("Turn")!.Object.Turned(0, 38, 0);
        Show(figure.Transform.FindBelow("Grip")!.Object, $"tool{number % Looks}", Made("Toon/Figure"));
        return figure;
    }

    SceneObject MakeCreature(int number)
    {
        var (z, y, _) = enemies[number];
        var creature = Make("creature", number).At(0, y, z).Turned(0, 180, 0);
        creature.Transform.FindBelow("Turn")!.Object.Turned(0, -38, 0);
        return creature;
    }

    /// <summary>Nodes, a skin that is bound to them, and a painted face.</summary>
    SceneObject Make(string kind, int number)
    {
        var name = $"{kind}{number}";
        var made = new SceneObject(name);
        // Comes before the loop, because the lines name their parents and may name this one.
        made.Child("Turn");
        foreach (var node in Encoding.UTF8.GetString(Read(name + ".nodes")).Split('\n'))
        {
            // A line holds name, parent and three coordinates, and a parent must come before its
            // children. An empty line, also at the end, would fail at words[1].
            var words = node.Split(' ');
            float Number(int word) => float.Parse(words[word], CultureInfo.InvariantCulture);
            made.Transform.FindBelow(words[1])!.Object.Child(words[0]).At(Number(2), Number(3), Number(4));
        }

        var face = Made("Toon/Face");
        face.MainTexture = Texture.FromBytes(Read(name + ".png"));
        var renderer = made.Child("Skin").With<SkinnedMeshRenderer>();
        renderer.SharedMesh = MeshKind.Read(Read(name + ".mesh"));
        // Needs the nodes from above. The order follows BoneNames, as the corners refer to bones
        // by number.
        renderer.Bones = [.. renderer.SharedMesh.BoneNames.Select(made.Transform.FindBelow)];
        renderer.LocalBounds = new Bounds(new Vector3(0, 1.2f, 0), new Vector3(1.5f));
        renderer.SharedMaterials = [Made("Toon/Figure"), face];
        return made;
    }

    void Show(SceneObject o, string mesh, Material material)
    {
        o.With<MeshHolder>().SharedMesh = MeshKind.Read(Read(mesh + ".mesh"));
        o.With<MeshRenderer>().SharedMaterial = material;
    }

    /// <summary>
    /// Copies the whole entry out, unpacked. A name that the archive lacks ends in a
    /// NullReferenceException.
    /// </summary>
    byte[] Read(string name)
    {
        using var file = files.GetEntry(name)!.Open();
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }
}
