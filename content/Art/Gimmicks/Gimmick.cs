using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>
/// Change of a part in one state: an offset to the right, up and towards the camera, a rotation in degrees, and a scale. Size 0 hides the part.
/// </summary>
internal readonly record struct Change(string Node, Vector3 Move = default, Vector3 Turn = default, float Size = 1);

/// <summary>Light and glass, which one sees through: a painted sheet on a node.</summary>
/// <param name="Shape">In hundredths of a unit to the right and up of the node.</param>
/// <param name="Low">Of the sheet, in units, as <paramref name="High"/>.</param>
internal sealed record Sheer(string Node, Func<Shape> Shape, int Color, float Strength, float Softness, Vector2 Low,
    Vector2 High, bool InFront = false)
{
    /// <summary>It ends softly on its left, in so many hundredths.</summary>
    public float Fades { get; init; }

    /// <summary>So many hundredths from its edge it has lost most of its strength: one sees how far it reaches, and all that is in it.</summary>
    public float Rim { get; init; }

    /// <summary>Red stitches from each place to the next, where it catches.</summary>
    public (Vector2 From, Vector2 To)[] Seams { get; init; } = [];

    public void Paint(Canvas canvas, float right = 0, float up = 0)
    {
        var left = Low.X * 100 + right;
        canvas.Fill(Shape().Moved(right, up),
            (at, far) => Canvas.Rgb(Color, Strength * (Fades > 0 ? Canvas.Smooth(0, Fades, at.X - left) : 1)
                * (Rim > 0 ? Maths.Lerp(.2f, 1, Canvas.Smooth(-Rim, 0, far)) : 1)), Softness);
        foreach (var (from, to) in Seams)
        {
            var count = (int)((to - from).Length() / 26);
            for (var i = 0; i < count; i++)
            {
                Vector2 a = Maths.Lerp(from, to, (i + .2f) / count), b = Maths.Lerp(from, to, (i + .75f) / count);
                var shown = Fades > 0 ? Canvas.Smooth(0, Fades, a.X + right - left) : 1;
                canvas.Fill(Art.Shape.Line(a.X + right, a.Y + up, b.X + right, b.Y + up, 4.2f, 4.2f), Gimmick.Warning, shown * .9f, 1);
            }
        }
    }
}

/// <summary>The look of a gimmick in one state.</summary>
internal sealed record Moment(string Name, FaceLook? Face, Change[] Changes);

/// <summary>
/// Something of a stage with a will of its own while it is being made: parts on nodes, and the moments that it is seen in. Places are given as
/// the player sees them: right, up, near.
/// </summary>
internal sealed class Gimmick(int triangles)
{
    public const int Brass = 0xFFC23A, Plum = 0x4A2F4A, Cream = 0xFFF1D6, Warning = 0xE8283A;

    public Skeleton Skeleton { get; } = new();

    public Model M => model ??= new(Skeleton, triangles);

    public List<Moment> Moments { get; } = [];

    public List<Sheer> Sheers { get; } = [];

    /// <summary>Degrees by which its left side comes nearer, so that one sees how deep it is. Long things have none.</summary>
    public float Swing { get; set; } = 16;

    readonly List<(string Name, string Parent, Vector3 Place)> nodes = [];
    Model? model;

    public static Vector3 P(float right, float up, float near = 0) => new(-right, up, near);

    /// <summary>Clockwise, as the player sees it.</summary>
    public static Quaternion Lean(float degrees) => Turned(0, 0, degrees);

    /// <summary>Parts turn around this place.</summary>
    public Gimmick Node(string name, Vector3 place, string parent = Skeleton.Root)
    {
        nodes.Add((name, parent, place - Skeleton[parent]));
        Skeleton.Add(parent, name, nodes[^1].Place);
        return this;
    }

    public Gimmick Moment(string name, params Change[] changes) => Moment(name, null, changes);

    public Gimmick Moment(string name, FaceLook? face, params Change[] changes)
    {
        Moments.Add(new(name, face, changes));
        return this;
    }

    /// <summary>"Hit me": a polished boss with a rim, the same on everything that wants to be hit.</summary>
    public void HitMe(string node, Vector3 at, float size = .2f)
    {
        M.At(node).Metal(0xD08A2A).Skirt(at, size * .28f, size * 1.42f, size * 1.30f, size * .12f, Turned(90, 0, 0));
        M.Metal(Brass).Ball(at + V(0, 0, size * .22f), V(size, size, size * .62f));
    }

    /// <summary>"Careful": red stitches over a pale hem, the same on everything that hurts or shuts.</summary>
    public void Careful(string node, Vector3 from, Vector3 to, float width = .11f)
    {
        M.At(node).Felt(Cream).Cone(from, to, width, width);
        var way = to - from;
        var count = Math.Max(2, (int)MathF.Round(way.Length() / (width * 3.1f)));
        var across = Maths.Normal(Vector3.Cross(way, Vector3.UnitZ)) * width * .85f;
        for (var i = 0; i < count; i++)
        {
            var at = from + way * ((i + .5f) / count) + V(0, 0, width * .80f);
            var slant = way / count * .22f;
            M.Yarn(Warning).Cone(at - across - slant, at + across + slant, width * .42f, width * .42f);
        }
    }

    /// <summary>Matrix of each node in a state.</summary>
    public Dictionary<string, Matrix4x4> Pose(Moment moment)
    {
        var posed = new Dictionary<string, Matrix4x4> { [Skeleton.Root] = Matrix4x4.Identity };
        foreach (var (name, parent, place) in nodes)
        {
            var own = Matrix4x4.CreateTranslation(place);
            foreach (var change in moment.Changes)
                if (change.Node == name)
                    own = Matrix4x4.CreateScale(change.Size)
                        * Matrix4x4.CreateFromQuaternion(Maths.Euler(change.Turn.X, change.Turn.Y, change.Turn.Z))
                        * Matrix4x4.CreateTranslation(place + change.Move);
            posed.Add(name, own * posed[parent]);
        }
        return posed;
    }
}
