using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Puts gimmicks together as objects of a scene or template.</summary>
internal static class GimmickParts
{
    /// <summary>After the figures: glass lies over whoever stands in it.</summary>
    const int Glass = 2960;

    /// <summary>A sorting order after those of all painted sheets.</summary>
    const int BeforeSheets = 30;

    /// <summary>A gimmick on its place. Its class moves the nodes; content starts it in one of its moments.</summary>
    public static SceneObject Add(SceneObject parent, string name, string moment, float z, float y = 0)
    {
        var gimmick = Gimmicks.Make(name);
        var start = gimmick.Moments.Find(other => other.Name == moment) ?? throw new KeyNotFoundException($"{name} is never seen as {moment}");
        var o = parent.Child(name).At(0, y, z);
        var nodes = gimmick.Skeleton.BuildBelow(o.Child(Skeleton.Root).Turned(0, 90 - gimmick.Swing, 0));
        var mesh = gimmick.M.Build();
        ToyParts.AddSkin(o, mesh, nodes, mesh.Face.Length > 0 ? [ToyParts.Felt(), ToyParts.Face(FacePainter.Texture(start.Face!, "face"))] : [ToyParts.Felt()]);
        foreach (var sheer in gimmick.Sheers)
            AddSheer(nodes[sheer.Node], sheer, name);
        foreach (var change in start.Changes)
        {
            var node = nodes[change.Node].Transform;
            node.LocalPosition += change.Move;
            node.LocalRotation = Maths.Euler(change.Turn.X, change.Turn.Y, change.Turn.Z);
            node.LocalScale = new(change.Size);
        }
        return o;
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

    static Canvas Paint(Sheer sheer)
    {
        var canvas = new Canvas(sheer.Low.X * 100, sheer.Low.Y * 100, sheer.High.X * 100, sheer.High.Y * 100, 1);
        sheer.Paint(canvas);
        return canvas;
    }
}
