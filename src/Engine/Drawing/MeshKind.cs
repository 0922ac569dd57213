/*
 * Turns meshes into compact bytes and back, and supplies a box as the neutral mesh. Write rounds
 * positions, normals and texture coordinates to steps, then stores the vertices as columns of
 * differences with their bytes regrouped; Read undoes this in the same order. Both depend on
 * StepsOf and the layout of MeshVertex, so a change to either alters the format, and the data
 * holds no version number to tell. Read throws on counts, sizes or bone numbers out of range
 * before it builds the mesh.
 */
using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing;

/// <summary>
/// Little-endian: numbers of vertices, parts and bones, of indices in each part; the grid of the positions; vertices column by column; indices; bone
/// names; binding matrices; bounds. Rounding to the visible precision and this order halve the compressed size.
/// </summary>
sealed class MeshKind() : AssetKind<Mesh>("mesh", ".mesh")
{
    const int MostParts = 64;

    /// <summary>Numbers of four bytes in a vertex.</summary>
    const int Columns = MeshVertex.Bytes / sizeof(int);

    /// <summary>Steps of the grid to which corners are rounded, as powers of 2: in a unit, and in the greatest distance of a small mesh.</summary>
    const int StepsInUnit = 12, StepsInMesh = 13;

    protected override Mesh Read(AssetSource from) => Read(from.Data);

    protected override void Write(Mesh asset, AssetTarget to) => to.Data = Write(asset);

    /// <summary>A small grey box.</summary>
    protected override Mesh Neutral()
    {
        // Each side has four corners of its own, because its normal differs: 6 * 4 vertices, 6 * 2
        // triangles.
        var vertices = new MeshVertex[24];
        var corners = new ushort[36];
        ReadOnlySpan<int> quad = [0, 1, 2, 0, 2, 3];
        for (var side = 0; side < 6; side++)
        {
            var normal = default(Vector3);
            normal[side % 3] = side < 3 ? 1 : -1;
            // On each side the cross product of u and v is the normal again, so all six wind the
            // same way.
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
        // Only a first bound; the check below adds up all sizes, at four bytes per index, because
        // the file keeps them widened.
        for (var i = 0; i < partCount; i++)
            sizes[i] = Count(data.Length / sizeof(ushort));
        var steps = StepsOf(file.ReadInt32());
        // Checks the sizes against the file before allocating memory for them.
        if (((long)vertexCount * Columns + sizes.Sum(s => (long)s)) * sizeof(int) > data.Length)
            throw new InvalidDataException("The mesh is cut off");

        var vertices = new MeshVertex[vertexCount];
        // A view of the vertices' own memory, so writing numbers fills them. Vertex 2, column 3 is
        // number 2 * 11 + 3 = 25, its Normal.X.
        var numbers = MemoryMarshal.Cast<MeshVertex, int>(vertices.AsSpan());
        for (var column = 0; column < Columns; column++)
        {
            var values = ReadColumn(file, vertexCount);
            for (var i = 0; i < vertexCount; i++)
                numbers[i * Columns + column] = column < steps.Length ? BitConverter.SingleToInt32Bits(values[i] * steps[column]) : values[i];
        }
        for (var i = 0; i < partCount; i++)
            parts[i] = Array.ConvertAll(ReadColumn(file, sizes[i]), corner => (ushort)corner);
        var names = new string[boneCount];
        for (var i = 0; i < boneCount; i++)
            names[i] = file.ReadString();
        var binding = new Matrix4x4[boneCount];
        // BinaryReader does not read ahead, so its stream stands just behind the last name.
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(binding.AsSpan()));
        var bounds = new Vector3[2];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(bounds.AsSpan()));

        // Bytes with weight 0 may hold any number. Meshes without bones are left out, because
        // packing by default gives their corners weight 255 on bone 0.
        foreach (ref readonly var v in vertices.AsSpan())
            for (var i = 0; i < 4 && boneCount > 0; i++)
                if ((v.Weights >> 8 * i & 255) > 0 && (v.Bones >> 8 * i & 255) >= boneCount)
                    throw new InvalidDataException("The mesh follows a bone that it does not have");
        var mesh = Mesh.Build(vertices, parts, names, binding);
        // Set after Build, so that the stored bounds are the ones that stay.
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
        var farthest = 0f;
        foreach (ref readonly var v in mesh.Packed)
            farthest = MathF.Max(farthest, MathF.Max(MathF.Abs(v.Place.X), MathF.Max(MathF.Abs(v.Place.Y), MathF.Abs(v.Place.Z))));
        // A farthest coordinate of 0.5 gives -1 - 13 = -14, steps of 1/16384; 100 gives 7 - 13 =
        // -6, so -12 is taken. Log2 of 0 would be minus infinity, hence the test.
        var grid = farthest > 0 ? Math.Min(-StepsInUnit, (int)MathF.Ceiling(MathF.Log2(farthest)) - StepsInMesh) : -StepsInUnit;
        file.Write(grid);

        var steps = StepsOf(grid);
        var numbers = MemoryMarshal.Cast<MeshVertex, int>(mesh.Packed);
        var values = new int[mesh.Packed.Length];
        for (var column = 0; column < Columns; column++)
        {
            for (var i = 0; i < values.Length; i++)
            {
                // Floats become whole numbers of steps: 1 in a normal becomes 127. Colours, bones
                // and weights stay exact.
                var number = numbers[i * Columns + column];
                values[i] = column < steps.Length ? (int)MathF.Round(BitConverter.Int32BitsToSingle(number) / steps[column]) : number;
            }
            WriteColumn(file, values);
        }
        foreach (var part in mesh.PackedParts)
            WriteColumn(file, Array.ConvertAll(part, corner => (int)corner));
        foreach (var name in mesh.BoneNames)
            file.Write(name);
        // Read expects one matrix for each bone name, so Binding must be as long as BoneNames.
        file.Write(MemoryMarshal.AsBytes(mesh.Binding.AsSpan()));
        file.Write(MemoryMarshal.AsBytes<Vector3>([mesh.Bounds.Center, mesh.Bounds.Extents]));
        file.Flush();
        return data.ToArray();
    }

    /// <summary>Grid steps of the first columns: positions, normals and texture coordinates. The other columns are whole numbers.</summary>
    static float[] StepsOf(int grid)
    {
        float place = MathF.ScaleB(1, grid), normal = 1 / 127f, uv = 1 / 32768f;
        return [place, place, place, normal, normal, normal, uv, uv];
    }

    // From row to row little changes: the differences are small, and with their lowest bytes first the rest is 0.

    static int[] ReadColumn(BinaryReader file, int count)
    {
        var bytes = file.ReadBytes(count * sizeof(int));
        var values = new int[count];
        for (int i = 0, value = 0; i < count; i++)
        {
            var change = bytes[i] | bytes[count + i] << 8 | bytes[2 * count + i] << 16 | bytes[3 * count + i] << 24;
            // Even numbers stand for differences from 0 up, odd ones for negative: 5 gives 2 ^ -1
            // = -3.
            values[i] = value += change >>> 1 ^ -(change & 1);
        }
        return values;
    }

    static void WriteColumn(BinaryWriter file, int[] values)
    {
        var bytes = new byte[values.Length * sizeof(int)];
        for (int i = 0, last = 0; i < values.Length; last = values[i++])
        {
            // The first row is counted from 0. A difference that overflows wraps, and the sum in
            // ReadColumn wraps back.
            var change = values[i] - last;
            // Puts the sign in the lowest bit, so small negative differences get zero upper bytes
            // too: 10, 12, 9 differ by 10, 2, -3, which become 20, 4, 5 and are written as these
            // three bytes and nine zeros.
            change = change << 1 ^ change >> 31;
            for (var place = 0; place < sizeof(int); place++)
                bytes[place * values.Length + i] = (byte)(change >> 8 * place);
        }
        file.Write(bytes);
    }
}
