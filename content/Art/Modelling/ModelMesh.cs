namespace Vantoria.Content.Art.Modelling;

/// <summary>A finished model: corners with their bones, the triangles of its solids and those of its face.</summary>
internal sealed record ModelMesh(MeshVertex[] Vertices, ushort[] Solids, ushort[] Face, string[] Bones, Matrix4x4[] Binding)
{
    /// <summary>Part 0 is the solids, part 1 the face, if there is one.</summary>
    public Mesh ToMesh(string name)
    {
        var mesh = Mesh.Build(Vertices, Face.Length > 0 ? [Solids, Face] : [Solids], Bones, Binding);
        mesh.Name = name;
        return mesh;
    }
}
