namespace Vantoria.Content.Art.Modelling;

/// <summary>A finished model: vertices with their bones, the triangles of its solids and those of its face.</summary>
internal sealed record ModelMesh(MeshVertex[] Vertices, ushort[] Solids, ushort[] Face, string[] Bones, Matrix4x4[] Binding)
{
    /// <summary>Part 0 is the solids, part 1 the face, if there is one.</summary>
    public Mesh ToMesh(string name)
    {
        var mesh = Mesh.Build(Vertices, Face.Length > 0 ? [Solids, Face] : [Solids], Bones, Binding);
        mesh.Name = name;
        return mesh;
    }

    /// <summary>Together with a stiff thing, which hangs on the first bone.</summary>
    public ModelMesh With(ModelMesh thing, Matrix4x4 place) => this with
    {
        Vertices = [.. Vertices, .. thing.Vertices.Select(corner => corner with
        {
            Place = Vector3.Transform(corner.Place, place),
            Normal = Maths.Normal(Vector3.TransformNormal(corner.Normal, place)),
            Bones = 0,
            Weights = 255,
        })],
        Solids = [.. Solids, .. thing.Solids.Select(corner => (ushort)(corner + Vertices.Length))],
    };

    /// <summary>Merges the mesh with another one on the same skeleton.</summary>
    public ModelMesh And(ModelMesh other)
    {
        string[] bones = [.. Bones.Union(other.Bones)];
        return this with
        {
            Vertices =
            [
                .. Vertices,
                .. other.Vertices.Select(corner => corner with { Bones = Renamed(corner.Bones & 255) | Renamed(corner.Bones >> 8 & 255) << 8 }),
            ],
            Solids = [.. Solids, .. other.Solids.Select(corner => (ushort)(corner + Vertices.Length))],
            Bones = bones,
            Binding = Array.ConvertAll(bones,
                bone => Bones.Contains(bone) ? Binding[Array.IndexOf(Bones, bone)] : other.Binding[Array.IndexOf(other.Bones, bone)]),
        };

        uint Renamed(uint bone) => (uint)Array.IndexOf(bones, other.Bones[bone]);
    }

    /// <summary>Each piece about the bone on which it hangs.</summary>
    public ModelMesh Larger(float size, Skeleton skeleton) => this with
    {
        Vertices = Array.ConvertAll(Vertices, corner =>
        {
            var middle = skeleton[Bones[corner.Bones & 255]];
            return corner with { Place = middle + (corner.Place - middle) * size };
        }),
    };

    public ModelMesh Moved(Vector3 way) => this with { Vertices = Array.ConvertAll(Vertices, corner => corner with { Place = corner.Place + way }) };

    /// <summary>About its upright axis, in degrees.</summary>
    public ModelMesh Turned(float angle) => Turned(_ => angle);

    /// <summary>Folds its left and right half backwards, each by so many degrees.</summary>
    public ModelMesh SweptBack(float angle) => Turned(place => place.X < 0 ? -angle : angle);

    ModelMesh Turned(Func<Vector3, float> angle) => this with
    {
        Vertices = Array.ConvertAll(Vertices, corner =>
        {
            var turn = Maths.Euler(0, angle(corner.Place), 0);
            return corner with { Place = Vector3.Transform(corner.Place, turn), Normal = Vector3.Transform(corner.Normal, turn) };
        }),
    };

    /// <summary>In the mesh itself: the game gives materials the colour of their unit.</summary>
    public ModelMesh Dyed(Color color) => color == Color.White ? this : this with
    {
        Vertices = Array.ConvertAll(Vertices,
        corner => corner with { Color = Times(corner.Color, color) })
    };

    /// <summary>One of its colours exchanged for brass: the largest, and wood only where there is nothing else.</summary>
    public ModelMesh InBrass()
    {
        const uint brass = 0xFF3EBEF6;
        const float wood = (int)Stuff.Wood / 3f, metal = (int)Stuff.Metal / 3f;
        var dull = Vertices.Where(corner => corner.Color != brass).CountBy(corner => (corner.Color, IsWood: corner.Uv.X == wood))
            .OrderBy(count => count.Key.IsWood).ThenByDescending(count => count.Value).Select(count => count.Key.Color).FirstOrDefault();
        return this with
        {
            Vertices = Array.ConvertAll(Vertices,
                corner => corner.Color == dull ? corner with { Color = brass, Uv = corner.Uv with { X = metal } } : corner),
        };
    }

    /// <summary>Fades the colours as if the cloth had been washed too often.</summary>
    public ModelMesh InGrey()
    {
        const float left = .16f;
        return this with { Vertices = Array.ConvertAll(Vertices, corner => corner with { Color = Faded(corner.Color) }) };

        static uint Faded(uint packed)
        {
            float r = packed & 255, g = packed >> 8 & 255, b = packed >> 16 & 255;
            var light = 52 + .62f * (.3f * r + .59f * g + .11f * b);
            return (uint)Maths.Lerp(light, r, left) | (uint)Maths.Lerp(light, g, left) << 8
                | (uint)Maths.Lerp(light * 1.07f, b, left) << 16 | packed & 0xFF000000;
        }
    }

    static uint Times(uint packed, Color color) =>
        (uint)((packed & 255) * color.R) | (uint)((packed >> 8 & 255) * color.G) << 8
            | (uint)((packed >> 16 & 255) * color.B) << 16 | packed & 0xFF000000;
}
