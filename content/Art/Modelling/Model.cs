using System.Collections.Concurrent;
using static System.MathF;

namespace Vantoria.Content.Art.Modelling;

/// <summary>Collects the solids of one model and turns them into one mesh with a given number of triangles.</summary>
/// <param name="skeleton">Null for a rigid object.</param>
internal sealed class Model(Skeleton? skeleton, int triangles)
{
    /// <summary>Grid of the sheet with the painted face.</summary>
    const int FaceColumns = 8, FaceRows = 6;

    static readonly ConcurrentDictionary<string, Lazy<ModelMesh>> built = [];

    readonly List<Solid> solids = [];
    readonly List<string> bones = [];
    string? space;
    string hook = "";
    (Solid On, Vector3 Middle, float Width, float Height)? face;

    /// <summary>Null for a new one.</summary>
    public Weather? Weather { get; set; }

    /// <summary>Later solids hang on this bone unless they name their own.</summary>
    public Model At(string bone)
    {
        Hang();
        (hook, space) = (bone, null);
        return this;
    }

    /// <summary>Later solids are modelled around this bone's own place.</summary>
    public Model In(string bone)
    {
        Hang();
        (hook, space) = (bone, bone);
        return this;
    }

    public Solid Felt(int color) => Add(color, Stuff.Felt);

    public Solid Yarn(int color) => Add(color, Stuff.Yarn);

    public Solid Wood(int color) => Add(color, Stuff.Wood);

    public Solid Metal(int color) => Add(color, Stuff.Metal);

    /// <summary>The solid on whose front the face is painted; width and height are angles around its middle.</summary>
    public void Face(Solid on, Vector3 middle, float width, float height) => face = (on, middle, width, height);

    /// <summary>Everything that the mesh follows from.</summary>
    public string Describe()
    {
        Hang();
        var text = new StringBuilder().Append(triangles).Append(Weather?.Name);
        foreach (var solid in solids)
            solid.Describe(text.Append('|'));
        skeleton?.Describe(text);
        return text.Append(face?.Middle).Append(face?.Width).Append(face?.Height).ToString();
    }

    /// <summary>Most figures are asked for three times: for the game, for their icon and for pictures of a crowd.</summary>
    /// <param name="isDraft">Coarse and with all that is hidden: enough for an outline, in less than half the time.</param>
    public ModelMesh Build(bool isDraft = false) =>
        isDraft ? Make(isDraft) : built.GetOrAdd(Describe(), _ => new(() => Make(isDraft))).Value;

    ModelMesh Make(bool isDraft)
    {
        Hang();
        var vertices = new List<MeshVertex>();
        var faceCorners = face == null ? [] : AddFace(vertices);
        var nets = solids.ConvertAll(solid => new SurfaceNet(solid, isDraft ? 1.5f : 1));
        List<Vector3> places = [];
        List<int> corners = [], owner = [];
        for (var i = 0; i < nets.Count; i++)
        {
            nets[i].Triangulate(places, corners);
            while (owner.Count < places.Count)
                owner.Add(i);
        }
        if (!isDraft)
        {
            corners = DropBuried(nets, places, corners, owner);
            Simplifier.Run(places, corners, triangles - faceCorners.Length / 3);
        }

        var at = new int[places.Count];
        Array.Fill(at, -1);
        var solidCorners = new ushort[corners.Count];
        for (var i = 0; i < corners.Count; i++)
        {
            var corner = corners[i];
            if (at[corner] < 0)
            {
                at[corner] = vertices.Count;
                var made = solids[owner[corner]].Corner(places[corner], solids[owner[corner]].Normal(places[corner]), BoneNumber);
                vertices.Add(Weather?.On(made) ?? made);
            }
            solidCorners[i] = (ushort)at[corner];
        }
        if (skeleton == null)
            return new([.. vertices], solidCorners, faceCorners, [], []);
        var binding = bones.ConvertAll(bone => solids.Exists(s => s.Space == bone) ? Matrix4x4.Identity : skeleton.Binding(bone));
        return new([.. vertices], solidCorners, faceCorners, [.. bones], [.. binding]);
    }

    Solid Add(int color, Stuff stuff)
    {
        Hang();
        var solid = new Solid(color, stuff) { Space = space };
        solids.Add(solid);
        return solid;
    }

    void Hang()
    {
        if (solids.Count > 0 && !solids[^1].IsHung)
            solids[^1].On(hook);
    }

    int BoneNumber(string name)
    {
        var i = bones.IndexOf(name);
        if (i >= 0)
            return i;
        bones.Add(name);
        return bones.Count - 1;
    }

    /// <summary>Removes solids that lie inside another one which moves with them.</summary>
    List<int> DropBuried(List<SurfaceNet> nets, List<Vector3> places, List<int> corners, List<int> owner)
    {
        const float deep = .025f;
        var groups = solids.ConvertAll(solid => solid.Group);
        var buried = new bool[places.Count];
        for (var i = 0; i < places.Count; i++)
            for (var other = 0; other < nets.Count && !buried[i]; other++)
                buried[i] = other != owner[i] && groups[other] == groups[owner[i]] && nets[other].Holds(places[i], deep);

        var seen = new List<int>(corners.Count);
        for (var t = 0; t < corners.Count; t += 3)
            if (!buried[corners[t]] || !buried[corners[t + 1]] || !buried[corners[t + 2]])
                seen.AddRange([corners[t], corners[t + 1], corners[t + 2]]);
        return seen;
    }

    /// <summary>A bent sheet a little above the front of its solid, which loses some of its shape when triangles are joined.</summary>
    ushort[] AddFace(List<MeshVertex> vertices)
    {
        var (on, middle, width, height) = face!.Value;
        for (var row = 0; row <= FaceRows; row++)
            for (var column = 0; column <= FaceColumns; column++)
            {
                float u = column / (float)FaceColumns, v = row / (float)FaceRows, side = (u - .5f) * width, up = (v - .5f) * height;
                var way = new Vector3(Sin(side) * Cos(up), Sin(up), Cos(side) * Cos(up));
                float reach = 3;
                for (var step = 0; step < 40; step++)
                    reach -= on.Distance(middle + way * reach) * .9f;
                var place = middle + way * reach;
                var normal = on.Normal(place);
                vertices.Add(on.Corner(place + normal * (place - middle)
                    .Length() * .04f, normal, BoneNumber) with
                { Uv = new(1 - u, v), Color = uint.MaxValue });
            }

        var corners = new List<ushort>();
        for (var row = 0; row < FaceRows; row++)
            for (var column = 0; column < FaceColumns; column++)
            {
                const int next = FaceColumns + 1;
                var a = row * next + column;
                foreach (var corner in (ReadOnlySpan<int>)[a, a + 1, a + next + 1, a, a + next + 1, a + next])
                    corners.Add((ushort)corner);
            }
        return [.. corners];
    }
}
