namespace Vantoria.Content.Art.Scenery;

/// <summary>Upright rectangles that a battle's camera sees from the front.</summary>
internal sealed class QuadMesh
{
    readonly List<Vector3> places = [];
    readonly List<Vector2> uv = [];
    readonly List<int> corners = [], opaque = [];

    /// <param name="from">Lower left corner: along z, then up.</param>
    public void Add(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo) => Add(from, to, uvFrom, uvTo, corners);

    /// <summary>The same picture once more where nothing shines through it: only for those who draw that first.</summary>
    public void AddOpaque(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo) => Add(from, to, uvFrom, uvTo, opaque);

    void Add(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, List<int> corners)
    {
        var first = places.Count;
        places.AddRange([new(0, from.Y, from.X), new(0, to.Y, from.X), new(0, to.Y, to.X), new(0, from.Y, to.X)]);
        uv.AddRange([uvFrom, new(uvFrom.X, uvTo.Y), uvTo, new(uvTo.X, uvFrom.Y)]);
        corners.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }

    public Mesh ToMesh(string name)
    {
        var mesh = new Mesh
        {
            Name = name,
            Vertices = [.. places],
            Normals = [.. places.Select(_ => Vector3.UnitX)],
            Uv = [.. uv],
            Colors = [.. places.Select(_ => Color.White)],
            Triangles = [.. corners],
        };
        if (opaque.Count > 0)
            mesh.SetTriangles([.. opaque], 1);
        return mesh;
    }
}
