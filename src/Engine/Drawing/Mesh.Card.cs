/*
 * Keeps a mesh's packed vertices and indices, and their copy on the graphics card, in step with
 * the separate arrays that can be edited. The getters and Upload go through Pack, which does its
 * work only when the packed form is missing. Editing goes the other way: Unpack fills the separate
 * arrays, and Changed then drops the packed form and the card's copy. Enable must come before
 * DrawPart, because its upload fills the table that DrawPart reads.
 */
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

// The packed form, as files and the graphics card take it.
public sealed partial class Mesh
{
    static int lastVersion;

    MeshVertex[] vertices = [];
    ushort[][] parts = [];
    int influences = -1;
    bool? isWhite;

    uint vertexArray, vertexBuffer, cornerBuffer;
    /// <summary>
    /// Gpu.Generation at the upload: when it differs later, Enable uploads anew, and FreeCard
    /// passes it along with the names.
    /// </summary>
    int generation;
    (int From, int Count)[] cardParts = [];

    ~Mesh() => FreeCard();

    /// <summary>No two states of any meshes share a version.</summary>
    internal int Version { get; private set; } = Interlocked.Increment(ref lastVersion);

    /// <summary>The most bones that any corner follows: 0, 1, 2 or 4.</summary>
    internal int Influences
    {
        get
        {
            if (influences < 0)
                influences = BoneNames.Length == 0 ? 0 : Count();
            return influences;

            int Count()
            {
                Pack();
                // The heaviest weight lies lowest, so the highest byte in use gives the number of
                // bones: 200 and 55 make 0x37C8, above 0xFF, so 2. A third weight already gives 4.
                uint all = 0;
                foreach (ref readonly var v in vertices.AsSpan())
                    all |= v.Weights;
                return all > 0xFFFF ? 4 : all > 0xFF ? 2 : 1;
            }
        }
    }

    /// <summary>Its corners don't colour what is drawn on it.</summary>
    internal bool IsWhite
    {
        get
        {
            return isWhite ??= Find();

            bool Find()
            {
                Pack();
                // The painter measures the first three corners of a white mesh; TrueForAll alone
                // would also pass an empty one.
                return vertices.Length > 2 && Array.TrueForAll(vertices, v => v.Color == uint.MaxValue);
            }
        }
    }

    internal ReadOnlySpan<MeshVertex> Packed
    {
        get
        {
            Pack();
            return vertices;
        }
    }

    internal ushort[][] PackedParts
    {
        get
        {
            Pack();
            return parts;
        }
    }

    /// <summary>Makes it the mesh that is drawn; on the card from the first time on.</summary>
    internal void Enable()
    {
        if (vertexArray == 0 || generation != Gpu.Generation)
            Upload();
        Rlgl.EnableVertexArray(vertexArray);
    }

    /// <summary>Draws a part of the enabled mesh; gives the number of triangles.</summary>
    internal unsafe int DrawPart(int part)
    {
        // From and Count are in indices, not bytes; null means the index buffer of the enabled
        // vertex array.
        var (from, count) = cardParts[part];
        if (count > 0)
            Rlgl.DrawVertexArrayElements(from, count, null);
        return count / 3;
    }

    internal override void Free()
    {
        FreeCard();
        GC.SuppressFinalize(this);
    }

    void FreeCard()
    {
        Gpu.FreeVertexArray(generation, vertexArray);
        Gpu.FreeBuffer(generation, vertexBuffer);
        Gpu.FreeBuffer(generation, cornerBuffer);
        // Zeros make Enable upload again and keep a second call from freeing the same names.
        vertexArray = vertexBuffer = cornerBuffer = 0;
    }

    /// <summary>
    /// Unpack must have run before, or the mesh loses its content with the packed arrays.
    /// </summary>
    void Changed()
    {
        Version = Interlocked.Increment(ref lastVersion);
        (influences, isWhite) = (-1, null);
        (vertices, parts) = ([], []);
        FreeCard();
    }

    unsafe void Upload()
    {
        Pack();
        vertexArray = Rlgl.LoadVertexArray();
        // Must precede the buffers: the vertex array records the index buffer and the attributes
        // set while it is bound.
        Rlgl.EnableVertexArray(vertexArray);
        fixed (MeshVertex* v = vertices)
            vertexBuffer = Rlgl.LoadVertexBuffer(v, vertices.Length * MeshVertex.Bytes, false);
        (int Count, int Kind, bool Normal, int At)[] layout =
        [
            (3, Rlgl.FLOAT, false, 0), (3, Rlgl.FLOAT, false, 12), (2, Rlgl.FLOAT, false, 24),
            (4, Rlgl.UNSIGNED_BYTE, true, 32), (4, Rlgl.UNSIGNED_BYTE, false, 36), (4, Rlgl.UNSIGNED_BYTE, true, 40),
        ];
        // 3 + 3 + 2 floats put the colour at byte 32. Colours and weights reach the shader as 0 to
        // 1, bone numbers unscaled.
        for (uint i = 0; i < layout.Length; i++)
        {
            Rlgl.SetVertexAttribute(i, layout[i].Count, layout[i].Kind, layout[i].Normal, MeshVertex.Bytes, layout[i].At);
            Rlgl.EnableVertexAttribute(i);
        }

        ushort[] corners = [.. parts.SelectMany(p => p)];
        fixed (ushort* c = corners)
            cornerBuffer = Rlgl.LoadVertexBufferElement(c, corners.Length * sizeof(ushort), false);
        cardParts = new (int, int)[parts.Length];
        // Parts of 6 and 3 indices become (0, 6) and (6, 3).
        for (int i = 0, from = 0; i < parts.Length; from += parts[i++].Length)
            cardParts[i] = (from, parts[i].Length);
        generation = Gpu.Generation;
    }

    void Pack()
    {
        // PackAnew makes a part for each entry of triangles, so without parts it has yet to run.
        if (isUnpacked && parts.Length == 0 && triangles.Length > 0)
            PackAnew();
    }

    // Apart, because its lambdas would leave garbage even where nothing is packed.
    void PackAnew()
    {
        // Triangles with a corner outside count are dropped below, but their part stays, so part
        // numbers hold: with 4 vertices, 0 1 2 0 2 7 becomes 0 1 2. The cast to uint catches
        // negative corners too.
        var count = Math.Min(places.Length, MaximumVertices);
        if (count < places.Length)
            Log.Error($"The mesh {Name} has {places.Length} vertices: only {MaximumVertices} can be drawn");
        vertices = new MeshVertex[count];
        for (var i = 0; i < count; i++)
            vertices[i] = new MeshVertex
            {
                Place = places[i],
                Normal = i < normals.Length ? normals[i] : -Vector3.UnitZ,
                Uv = i < uv.Length ? uv[i] : default,
                Color = i < colors.Length ? MeshVertex.Pack(colors[i]) : uint.MaxValue,
                Bones = i < bones.Length ? bones[i] : 0,
                Weights = i < weights.Length ? weights[i] : 255,
            };
        // A corner that does not exist would read memory of others on the card.
        parts = [.. triangles.Select(t => t.Length % 3 == 0 && t.All(corner => (uint)corner < (uint)count)
            ? Array.ConvertAll(t, corner => (ushort)corner)
            : [.. t.Chunk(3).Where(c => c.Length == 3 && c.All(corner => (uint)corner < (uint)count))
                .SelectMany(c => c, (_, corner) => (ushort)corner)])];
    }

    void Unpack()
    {
        // A second run would overwrite edits with the packed state.
        if (isUnpacked)
            return;
        isUnpacked = true;
        places = Array.ConvertAll(vertices, v => v.Place);
        normals = Array.ConvertAll(vertices, v => v.Normal);
        uv = Array.ConvertAll(vertices, v => v.Uv);
        colors = Array.ConvertAll(vertices, v => MeshVertex.Unpack(v.Color));
        bones = Array.ConvertAll(vertices, v => v.Bones);
        weights = Array.ConvertAll(vertices, v => v.Weights);
        triangles = Array.ConvertAll(parts, p => Array.ConvertAll(p, corner => (int)corner));
    }
}
