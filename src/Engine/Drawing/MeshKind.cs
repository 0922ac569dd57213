using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing;

/// <summary>
/// Little-endian: numbers of vertices, parts and bones, of corners in each part; vertices; corners; bone names; binding matrices; bounds.
/// </summary>
sealed class MeshKind() : AssetKind<Mesh>("mesh", ".mesh")
{
    const int MostParts = 64;

    protected override Mesh Read(AssetSource from) => Read(from.Data);

    protected override void Write(Mesh asset, AssetTarget to) => to.Data = Write(asset);

    /// <summary>A small grey box.</summary>
    protected override Mesh Neutral()
    {
        var vertices = new MeshVertex[24];
        var corners = new ushort[36];
        ReadOnlySpan<int> quad = [0, 1, 2, 0, 2, 3];
        for (var side = 0; side < 6; side++)
        {
            var normal = default(Vector3);
            normal[side % 3] = side < 3 ? 1 : -1;
            Vector3 u = new(normal.Y, normal.Z, normal.X), v = Vector3.Cross(normal, u);
            for (var i = 0; i < 4; i++)
                vertices[side * 4 + i] = new MeshVertex
                {
                    Place = (normal + u * (i is 0 or 1 ? -1 : 1) + v * (i is 0 or 3 ? -1 : 1)) / 4,
                    Normal = normal,
                    Color = 0xFF808080,
                    Weights = 255,
                };
            for (var i = 0; i < 6; i++)
                corners[side * 6 + i] = (ushort)(side * 4 + quad[i]);
        }
        return Mesh.Build(vertices, [corners], [], []);
    }

    internal static Mesh Read(byte[] data)
    {
        using var file = new BinaryReader(new MemoryStream(data));
        int vertexCount = Count(Mesh.MaximumVertices), partCount = Count(MostParts), boneCount = Count(Mesh.MaximumBones);
        var parts = new ushort[partCount][];
        var sizes = new int[partCount];
        for (var i = 0; i < partCount; i++)
            sizes[i] = Count(data.Length / sizeof(ushort));
        // The file must hold what it claims before memory is taken for it.
        if ((long)vertexCount * MeshVertex.Bytes + sizes.Sum(s => (long)s * sizeof(ushort)) > data.Length)
            throw new InvalidDataException("The mesh is cut off");

        var vertices = new MeshVertex[vertexCount];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(vertices.AsSpan()));
        for (var i = 0; i < partCount; i++)
            file.BaseStream.ReadExactly(MemoryMarshal.AsBytes((parts[i] = new ushort[sizes[i]]).AsSpan()));
        var names = new string[boneCount];
        for (var i = 0; i < boneCount; i++)
            names[i] = file.ReadString();
        var binding = new Matrix4x4[boneCount];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(binding.AsSpan()));
        var bounds = new Vector3[2];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(bounds.AsSpan()));

        foreach (ref readonly var v in vertices.AsSpan())
            for (var i = 0; i < 4 && boneCount > 0; i++)
                if ((v.Weights >> 8 * i & 255) > 0 && (v.Bones >> 8 * i & 255) >= boneCount)
                    throw new InvalidDataException("The mesh follows a bone that it does not have");
        var mesh = Mesh.Build(vertices, parts, names, binding);
        mesh.Bounds = new Bounds(bounds[0], bounds[1]);
        return mesh;

        int Count(int most)
        {
            var n = file.ReadInt32();
            return n >= 0 && n <= most ? n : throw new InvalidDataException($"{n} where there may be {most}");
        }
    }

    internal static byte[] Write(Mesh mesh)
    {
        using var data = new MemoryStream();
        using var file = new BinaryWriter(data);
        file.Write(mesh.Packed.Length);
        file.Write(mesh.PackedParts.Length);
        file.Write(mesh.BoneNames.Length);
        foreach (var part in mesh.PackedParts)
            file.Write(part.Length);
        file.Write(MemoryMarshal.AsBytes(mesh.Packed));
        foreach (var part in mesh.PackedParts)
            file.Write(MemoryMarshal.AsBytes(part.AsSpan()));
        foreach (var name in mesh.BoneNames)
            file.Write(name);
        file.Write(MemoryMarshal.AsBytes(mesh.Binding.AsSpan()));
        file.Write(MemoryMarshal.AsBytes<Vector3>([mesh.Bounds.Center, mesh.Bounds.Extents]));
        file.Flush();
        return data.ToArray();
    }
}
