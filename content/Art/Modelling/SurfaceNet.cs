namespace Vantoria.Content.Art.Modelling;

/// <summary>Triangles of a solid: one corner in each cell of a grid that the surface crosses, moved onto the surface.</summary>
internal sealed class SurfaceNet
{
    /// <summary>Cells along one side of a block that is skipped as a whole when the surface is far.</summary>
    const int Block = 4;

    const float MostCells = 220_000;

    readonly Solid solid;
    readonly Vector3 low, high;
    readonly float cell;
    readonly int nx, ny, nz;
    readonly float[] field;

    /// <param name="coarseness">Above 1 for larger cells.</param>
    public SurfaceNet(Solid solid, float coarseness = 1)
    {
        this.solid = solid;
        (low, high) = (new(1e9f), new(-1e9f));
        float thin = 1;
        foreach (var body in solid.Bodies)
        {
            if (body.IsCut)
                continue;
            var (reach, thinnest) = body.Measure();
            var end = body.Kind == BodyKind.Cone ? body.B : body.A;
            low = Vector3.Min(low, Vector3.Min(body.A, end) - reach);
            high = Vector3.Max(high, Vector3.Max(body.A, end) + reach);
            thin = Math.Min(thin, thinnest);
        }
        // The cell follows the thinnest body; long thin things still get a small grid.
        var size = high - low;
        cell = coarseness * Math.Max(Math.Clamp(thin * .62f, .018f, .055f), MathF.Cbrt(size.X * size.Y * size.Z / MostCells));
        low -= new Vector3(cell * 2);
        high += new Vector3(cell * 2);
        (nx, ny, nz) = ((int)((high.X - low.X) / cell) + 2, (int)((high.Y - low.Y) / cell) + 2, (int)((high.Z - low.Z) / cell) + 2);
        field = new float[nx * ny * nz];
        Measure();
    }

    /// <summary>Inside, by at least so much.</summary>
    public bool Holds(Vector3 p, float deep) =>
        p.X > low.X && p.Y > low.Y && p.Z > low.Z && p.X < high.X && p.Y < high.Y && p.Z < high.Z && solid.Distance(p) < -deep;

    public void Triangulate(List<Vector3> places, List<int> corners) => Join(PlaceCorners(places), corners);

    /// <returns>The corner in each cell; -1 where there is none.</returns>
    int[] PlaceCorners(List<Vector3> places)
    {
        var cornerOf = new int[field.Length];
        Array.Fill(cornerOf, -1);
        for (var z = 0; z < nz - 1; z++)
            for (var y = 0; y < ny - 1; y++)
                for (var x = 0; x < nx - 1; x++)
                {
                    if (!Crossing(x, y, z, out var middle))
                        continue;
                    var place = low + (new Vector3(x, y, z) + middle) * cell;
                    place -= solid.Normal(place) * solid.Distance(place) * .9f;
                    cornerOf[At(x, y, z)] = places.Count;
                    places.Add(place);
                }
        return cornerOf;
    }

    /// <summary>Wherever the surface crosses an edge of the grid, the corners of the four cells around it make two triangles.</summary>
    void Join(int[] cornerOf, List<int> corners)
    {
        for (var z = 1; z < nz - 1; z++)
            for (var y = 1; y < ny - 1; y++)
                for (var x = 1; x < nx - 1; x++)
                {
                    var inside = field[At(x, y, z)] < 0;
                    if (inside != field[At(x + 1, y, z)] < 0)
                        Quad(!inside, At(x, y - 1, z - 1), At(x, y, z - 1), At(x, y, z), At(x, y - 1, z));
                    if (inside != field[At(x, y + 1, z)] < 0)
                        Quad(!inside, At(x - 1, y, z - 1), At(x - 1, y, z), At(x, y, z), At(x, y, z - 1));
                    if (inside != field[At(x, y, z + 1)] < 0)
                        Quad(!inside, At(x - 1, y - 1, z), At(x, y - 1, z), At(x, y, z), At(x - 1, y, z));
                }

        void Quad(bool inside, int a, int b, int c, int d)
        {
            (a, b, c, d) = (cornerOf[a], cornerOf[b], cornerOf[c], cornerOf[d]);
            if (a < 0 || b < 0 || c < 0 || d < 0)
                return;
            if (inside)
                (b, d) = (d, b);
            corners.AddRange([a, b, c, a, c, d]);
        }
    }

    int At(int x, int y, int z) => (z * ny + y) * nx + x;

    void Measure()
    {
        // Distances to squeezed balls are only near the truth, so a block is skipped when it is twice as far as it would have to be.
        var far = Block * cell * 1.75f;
        for (var z0 = 0; z0 < nz; z0 += Block)
            for (var y0 = 0; y0 < ny; y0 += Block)
                for (var x0 = 0; x0 < nx; x0 += Block)
                {
                    var middle = solid.Distance(low + (new Vector3(x0, y0, z0) + new Vector3((Block - 1) / 2f)) * cell);
                    var skipped = MathF.Abs(middle) > far;
                    for (var z = z0; z < Math.Min(z0 + Block, nz); z++)
                        for (var y = y0; y < Math.Min(y0 + Block, ny); y++)
                            for (var x = x0; x < Math.Min(x0 + Block, nx); x++)
                                field[At(x, y, z)] = skipped ? middle : solid.Distance(low + new Vector3(x, y, z) * cell);
                }
    }

    /// <summary>The mean of the places where the surface cuts the cell's edges, in parts of the cell.</summary>
    bool Crossing(int x, int y, int z, out Vector3 middle)
    {
        Span<float> values = stackalloc float[8];
        var inside = 0;
        for (var i = 0; i < 8; i++)
        {
            values[i] = field[At(x + (i & 1), y + (i >> 1 & 1), z + (i >> 2))];
            inside += values[i] < 0 ? 1 : 0;
        }
        middle = default;
        if (inside is 0 or 8)
            return false;
        var crossings = 0;
        for (var i = 0; i < 8; i++)
            for (var axis = 0; axis < 3; axis++)
            {
                var j = i | 1 << axis;
                if (j == i || values[i] < 0 == values[j] < 0)
                    continue;
                Vector3 from = new(i & 1, i >> 1 & 1, i >> 2), to = new(j & 1, j >> 1 & 1, j >> 2);
                middle += Maths.Lerp(from, to, values[i] / (values[i] - values[j]));
                crossings++;
            }
        middle /= crossings;
        return true;
    }
}
