namespace Vantoria.Game.Ui.Rooms;

/// <summary>How far a dressed figure reaches to the left and to the right of its feet, for a size of 1.</summary>
internal readonly record struct FigureReach(float Left, float Right)
{
    public float Width => Right - Left;

    /// <param name="withTools">Also what it holds: until it has found its pose, that may point anywhere.</param>
    public static FigureReach Of(QorAvatar toy, bool withTools)
    {
        float feet = toy.Transform.Position.X, left = feet, right = feet;
        foreach (var part in toy.GetAllBelow<Renderer>())
        {
            // Some carry a rope that is seen only while they throw it.
            if (withTools && part is MeshRenderer { Enabled: true })
                (left, right) = (Math.Min(left, part.Bounds.Min.X), Math.Max(right, part.Bounds.Max.X));
            else if (part is SkinnedMeshRenderer { SharedMesh: { } mesh })
            {
                // A table in front of a figure that is turned a little reaches to one side, too.
                var (box, middle) = (mesh.Bounds, part.Transform.ToWorld(mesh.Bounds.Center).X);
                var half = Aside(box.Extents with { Y = 0, Z = 0 }) + Aside(box.Extents with { X = 0, Y = 0 });
                (left, right) = (Math.Min(left, middle - half), Math.Max(right, middle + half));

                float Aside(Vector3 way) => Math.Abs(part.Transform.ToWorld(box.Center + way).X - middle);
            }
        }
        var size = toy.Transform.WorldScale.X;
        return new((left - feet) / size, (right - feet) / size);
    }
}
