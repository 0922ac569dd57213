using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Puts gimmicks together as objects of a scene or template.</summary>
internal static class GimmickParts
{
    /// <summary>After the figures: glass is drawn over the units inside.</summary>
    const int Glass = 2960;

    /// <summary>A sorting order after those of all painted layers.</summary>
    const int BeforeSheets = 30;

    /// <summary>A gimmick on its place. Its class moves the nodes; content starts it in one of its moments.</summary>
    public static SceneObject Add(SceneObject parent, string name, string moment, float z, float y = 0, string? id = null)
    {
        var gimmick = Gimmicks.Make(name);
        var start = gimmick.Moments.Find(other => other.Name == moment) ?? throw new KeyNotFoundException($"{name} is never seen as {moment}");
        var o = parent.Child(id ?? name).At(0, y, z);
        AddLook(o, o.Name, gimmick, start, null);
        return o;
    }

    /// <summary>With a clip for each of its moments, into which it can glide.</summary>
    /// <param name="player">An object above it that plays the clips; null where it only stands there.</param>
    public static Dictionary<string, SceneObject> AddLook(SceneObject o, string name, Gimmick gimmick, Moment start, SceneObject? player)
    {
        var nodes = gimmick.Skeleton.BuildBelow(o.Child(Skeleton.Root).Turned(0, 90 - gimmick.Swing, 0));
        var mesh = gimmick.M.Build();
        var skin = ToyParts.AddSkin(o, mesh, nodes,
            mesh.Face.Length > 0 ? [ToyParts.Felt(), FaceOf($"{name} {start.Name}", start.Face!)] : [ToyParts.Felt()]);
        skin.SharedMesh!.Name = name;
        foreach (var sheer in gimmick.Sheers)
            AddSheer(nodes[sheer.Node], sheer, name);
        if (player != null)
        {
            var clips = gimmick.Moments.ConvertAll(moment => ClipOf(ClipName(name, moment.Name), moment, nodes, o.Name + "/" + Skeleton.Root))
                .ToArray();
            player.With<ClipPlayer>(own => (own.Clips, own.Default) = (clips, clips[gimmick.Moments.IndexOf(start)]));
        }
        foreach (var change in start.Changes)
        {
            var node = nodes[change.Node].Transform;
            node.LocalPosition += change.Move;
            node.LocalRotation = Maths.Euler(change.Turn.X, change.Turn.Y, change.Turn.Z);
            node.LocalScale = new(change.Size);
        }
        return nodes;
    }

    static Material FaceOf(string name, FaceLook look)
    {
        var face = ToyParts.Face(FacePainter.Texture(look, name));
        face.Name = name;
        return face;
    }

    /// <summary>The same for all of a kind, for any number.</summary>
    static string ClipName(string gimmick, string moment) => gimmick.TrimEnd('1', '2', '3', ' ') + " " + moment;

    /// <summary>Animates all nodes in each clip, so that it reverts the changes of the one before.</summary>
    static Clip ClipOf(string clip, Moment moment, Dictionary<string, SceneObject> nodes, string root)
    {
        const float glide = .3f;
        var tracks = new List<Track>();
        foreach (var (name, node) in nodes)
        {
            if (name == Skeleton.Root)
                continue;
            var change = moment.Changes.FirstOrDefault(change => change.Node == name, new(name));
            Add("position", node.Transform.LocalPosition + change.Move);
            Add("euler", change.Turn);
            Add("scale", new(change.Size));

            void Add(string target, Vector3 value) =>
                tracks.Add(new()
                {
                    Path = PathOf(name),
                    Target = target,
                    Curves = [Curve.Constant(value.X), Curve.Constant(value.Y), Curve.Constant(value.Z)],
                });
        }
        return new() { Name = clip, Length = glide, Wrap = WrapMode.ClampForever, Tracks = [.. tracks] };

        string PathOf(string name) =>
            name == Skeleton.Root ? root : PathOf(nodes.First(other => other.Value == nodes[name].Transform.Parent!.Object).Key) + "/" + name;
    }

    static void AddSheer(SceneObject node, Sheer sheer, string name)
    {
        var quads = new QuadMesh();
        quads.Add(sheer.Low, sheer.High, default, Vector2.One);
        var sheet = node.Child("Sheer").At(0, 0, sheer.InFront ? 1 : -.5f).Turned(0, -90, 0);
        sheet.With<MeshHolder>(holder => holder.SharedMesh = quads.ToMesh(name + " sheer"));
        sheet.With<MeshRenderer>(renderer =>
            (renderer.SharedMaterials, renderer.SortingOrder) = ([PlaceParts.MaterialOf(Paint(sheer),
                name + " sheer", sheer.InFront ? Glass : -1)], BeforeSheets));
    }

    /// <summary>Something flat, as large as it is painted.</summary>
    /// <param name="near">Above 0 before the figures, below 0 behind them.</param>
    public static SceneObject AddPainting(SceneObject parent, string name, float near, Canvas canvas)
    {
        var size = new Vector2(canvas.Width, canvas.Height) / canvas.Density;
        var low = new Vector2(canvas.Left, canvas.Top - size.Y) / Landscape.Points;
        var quads = new QuadMesh();
        quads.Add(low, low + size / Landscape.Points, default, Vector2.One);
        var o = parent.Child(name).At(near, 0);
        o.With<MeshHolder>(holder => holder.SharedMesh = quads.ToMesh(name));
        o.With<MeshRenderer>(renderer => (renderer.SharedMaterials, renderer.SortingOrder) = ([PlaceParts.MaterialOf(canvas, name)], BeforeSheets));
        return o;
    }

    static Canvas Paint(Sheer sheer)
    {
        var canvas = new Canvas(sheer.Low.X * 100, sheer.Low.Y * 100, sheer.High.X * 100, sheer.High.Y * 100, 1);
        sheer.Paint(canvas);
        return canvas;
    }
}
