using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>The quads of a picture, all in one array, which goes to the card at once.</summary>
sealed unsafe class QuadList
{
    /// <summary>Quads that 16-bit vertex indices can address.</summary>
    const int PageQuads = 16384;

    readonly List<(uint Array, uint Buffer)> pages = [];
    QuadCorner[] corners = new QuadCorner[4096];
    int generation;

    /// <summary>Number of quads.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<QuadCorner> Corners => corners.AsSpan(0, Count * 4);

    public void Clear() => Count = 0;

    /// <summary>The four corners of a new quad, to be set in a row around it.</summary>
    public Span<QuadCorner> Add()
    {
        if ((Count + 1) * 4 > corners.Length)
            Array.Resize(ref corners, corners.Length * 2);
        return corners.AsSpan(Count++ * 4, 4);
    }

    /// <summary>Adds a quad with the whole texture; corners clockwise from the lower left.</summary>
    public void Add(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color)
    {
        var packed = MeshVertex.Pack(color);
        var quad = Add();
        quad[0] = new QuadCorner(a, new Vector2(0, 0), packed);
        quad[1] = new QuadCorner(b, new Vector2(0, 1), packed);
        quad[2] = new QuadCorner(c, new Vector2(1, 1), packed);
        quad[3] = new QuadCorner(d, new Vector2(1, 0), packed);
    }

    public void Upload()
    {
        if (generation != Gpu.Generation)
        {
            pages.Clear();
            generation = Gpu.Generation;
        }
        fixed (QuadCorner* p = corners)
            for (int from = 0, page = 0; from < Count; from += PageQuads, page++)
            {
                if (page == pages.Count)
                    pages.Add(MakePage());
                Rlgl.UpdateVertexBuffer(pages[page].Buffer, p + from * 4, Math.Min(PageQuads, Count - from) * 4 * sizeof(QuadCorner), 0);
            }
    }

    /// <summary>Gives the number of calls that it took.</summary>
    public int Draw(int from, int count)
    {
        var calls = 0;
        while (count > 0)
        {
            int page = from / PageQuads, first = from % PageQuads, here = Math.Min(count, PageQuads - first);
            Rlgl.EnableVertexArray(pages[page].Array);
            Rlgl.DrawVertexArrayElements(first * 6, here * 6, null);
            from += here;
            count -= here;
            calls++;
        }
        return calls;
    }

    static (uint, uint) MakePage()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var buffer = Rlgl.LoadVertexBuffer(null, PageQuads * 4 * sizeof(QuadCorner), true);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(QuadCorner), 0);
        Rlgl.SetVertexAttribute(2, 2, Rlgl.FLOAT, false, sizeof(QuadCorner), 12);
        Rlgl.SetVertexAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(QuadCorner), 20);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.EnableVertexAttribute(2);
        Rlgl.EnableVertexAttribute(3);

        var order = new ushort[PageQuads * 6];
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < order.Length; i++)
            order[i] = (ushort)(i / 6 * 4 + triangles[i % 6]);
        fixed (ushort* p = order)
            Rlgl.LoadVertexBufferElement(p, order.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        return (array, buffer);
    }
}

/// <summary>A corner of a quad in the world; the colour as in <see cref="MeshVertex.Color"/>.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
record struct QuadCorner(Vector3 Place, Vector2 Uv, uint Color);
