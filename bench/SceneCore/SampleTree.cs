/*
 * Builds the template that the copying and reading benchmarks share. Template lays out the nodes,
 * and Fill gives each one, the root included, a SampleMover and a SampleStats. A change to the
 * tree or to the fields of these two changes what both benchmarks measure.
 */
namespace Vantoria.Bench.SceneCore;

/// <summary>A tree as large as a unit with its effects: 100 objects, each with two components of 14 settings.</summary>
static class SampleTree
{
    public const int Objects = 100;

    public static Template Template() => Author.Template("SampleTree", root =>
    {
        var parent = root;
        // Starts at 1 because the root is the hundredth object. Each tenth node becomes the next
        // parent: Node1 to Node10 hang below the root, Node11 to Node20 below Node10, and so on.
        for (var i = 1; i < Objects; i++)
        {
            var child = Fill(parent.Child("Node" + i).At(0, i));
            if (i % 10 == 0)
                parent = child;
        }
        Fill(root);
    });

    static SceneObject Fill(SceneObject o)
    {
        // The mover refers to its own object's transform and the stats to the mover, so the
        // template also holds references within itself.
        var mover = o.With<SampleMover>(m => m.Goal = o.Transform);
        o.With<SampleStats>(s => s.Mover = mover);
        return o;
    }
}

public sealed class SampleMover : Component
{
    public float Speed = 3, Acceleration = 1, Delay, Height = 2, Width = 1;
    public Vector3 Offset, Way = Vector3.UnitZ;
    public Quaternion Turn = Quaternion.Identity;
    public Color Tint = Color.White;
    public bool Loops = true, Follows;
    public int Rounds = 4;
    public Transform? Goal;
    public float[] Heights = [1, 2, 3];
}

public sealed class SampleStats : Component
{
    public int HitPoints = 100, Attack = 10, Defence = 5, Level = 1, Cost = 3;
    public float Rate = 0.5f, Critical = 0.1f;
    public string Title = "Sample", Note = "";
    public bool Boss, Flies;
    public SampleMover? Mover;
    public int[] Skills = [1, 2, 3, 4];
    public Vector3 Scale = Vector3.One;
}
