using System.Runtime.InteropServices;
using Raylib_cs;
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui.Software;

namespace Vantoria.Engine.Ui;

/// <summary>
/// Where a processor draws, keeps widgets that have stood still for a while in a layer, which costs it half as much as one of them. All others are
/// drawn over it in each picture, and so are those that lie on them.
/// </summary>
sealed unsafe class KeptWidgets
{
    /// <summary>Pictures for which a quad has to look the same before it is kept: to draw it into the layer costs as much as to draw it.</summary>
    const int Rest = 12;

    /// <summary>Pixels for which a layer is worth its memory.</summary>
    const int LeastArea = 100_000;

    /// <summary>Quads that may go at once from between two others, and the later one is still recognised.</summary>
    const int Search = 512;

    const int LeastTile = 16;

    /// <summary>To draw into one more part of the layer takes as long as so many pixels.</summary>
    const int PartTime = 4096;

    const string Pixel = """
        #version 330
        uniform sampler2D uPicture;
        in vec2 at;
        out vec4 oColor;
        void main() { oColor = texture(uPicture, at); }
        """;

    readonly WindowTiles kept = new(LeastTile), others = new(LeastTile);
    readonly List<PixelArea> otherAreas = [];

    /// <summary>Parts of the layer that have to be drawn anew.</summary>
    readonly List<PixelArea> stale = [];

    // Those of the present picture and of the last one, from back to front.
    ulong[] looks = [], lastLooks = [];
    Quad[] quads = [], lastQuads = [];
    int count, lastCount;

    uint program, corners, frame, picture;
    int partsPlace, generation, width, height, drawnFrame;

    /// <summary>
    /// Draws quads that nothing else can hide; false when they are too small, not the first in this frame, or about to be kept with the backdrop.
    /// </summary>
    /// <param name="all">What <paramref name="runs"/> shows of them in the window.</param>
    public bool TryDraw(ReadOnlySpan<SoftwareQuad> all, ReadOnlySpan<DrawnWidgets.Run> runs, ReadOnlySpan<WidgetVertex> vertices,
        WidgetBuffers buffers, in Matrix4x4 view, in Port port)
    {
        var size = 0;
        foreach (ref readonly var quad in all)
            size += quad.Area.Size;
        if (size < LeastArea || drawnFrame == Time.FrameCount || StillLayer.IsOpen)
            return false;
        drawnFrame = Time.FrameCount;
        Prepare();
        Recognise(all, runs, vertices, LookHash.Mix(LookHash.Mix(0, view), port));
        // Thin bars leave most of their tiles empty, and to lay the layer over those costs more than they do.
        if (Choose() < kept.Size / 2)
            return false;
        if (stale.Count > 0)
            Renew(runs, buffers, view, port);
        DrawLayer(port);
        buffers.Begin(view);
        Draw(runs, buffers, areKept: false, new(0, 0, width, height));
        buffers.End();
        return true;
    }

    /// <summary>Finds out since when each quad has looked as it does.</summary>
    void Recognise(ReadOnlySpan<SoftwareQuad> all, ReadOnlySpan<DrawnWidgets.Run> runs, ReadOnlySpan<WidgetVertex> vertices, ulong viewLook)
    {
        (looks, quads, lastLooks, lastQuads, lastCount, count) = (lastLooks, lastQuads, looks, quads, count, 0);
        if (quads.Length < all.Length)
            (looks, quads) = (new ulong[all.Length * 2], new Quad[all.Length * 2]);
        var next = 0;
        foreach (ref readonly var one in all)
        {
            ref readonly var run = ref runs[one.Picture];
            var quad = new Quad { Run = one.Picture, Place = run.FirstQuad + one.Place, Area = one.Area };
            // The driver gives the number of a lost texture to a new one.
            var look = LookHash.Mix(LookHash.Mix(viewLook, run.Card), (ulong)(run.Texture?.Id ?? 0));
            look = LookHash.Mix(look, MemoryMarshal.Cast<WidgetVertex, ulong>(vertices.Slice(quad.Place * 4, 4)));
            if (lastLooks.AsSpan(next, Math.Min(Search, lastCount - next)).IndexOf(look) is >= 0 and var gone)
            {
                Lose(next, next += gone);
                (quad.Age, quad.IsKept) = (lastQuads[next].Age + 1, lastQuads[next].IsKept);
                next++;
            }
            (looks[count], quads[count++]) = (look, quad);
        }
        Lose(next, lastCount);
    }

    void Lose(int from, int to)
    {
        for (var i = from; i < to; i++)
            if (lastQuads[i].IsKept)
                Expire(lastQuads[i].Area);
    }

    /// <summary>Decides which are kept, and returns how many pixels they have.</summary>
    int Choose()
    {
        var size = 0;
        kept.Begin(width, height);
        others.Begin(width, height);
        otherAreas.Clear();
        foreach (ref var quad in quads.AsSpan(0, count))
        {
            var keep = (quad.IsKept || quad.Age >= Rest) && !(others.Meets(quad.Area) && LiesOnOther(quad.Area));
            if (keep != quad.IsKept)
                Expire(quad.Area);
            // What moves below it may soon do so again.
            if (quad.IsKept && !keep)
                quad.Age = 0;
            quad.IsKept = keep;
            if (keep)
            {
                kept.Mark(quad.Area);
                size += quad.Area.Size;
                continue;
            }
            others.Mark(quad.Area);
            otherAreas.Add(quad.Area);
        }
        return size;
    }

    bool LiesOnOther(in PixelArea area)
    {
        foreach (ref readonly var other in CollectionsMarshal.AsSpan(otherAreas))
            if (other.Meets(area))
                return true;
        return false;
    }

    void Expire(PixelArea area)
    {
        for (var i = 0; i < stale.Count; i++)
        {
            var both = stale[i].With(area);
            if (both.Size > stale[i].Size + area.Size + PartTime)
                continue;
            stale.RemoveAt(i);
            area = both;
            i = -1;
        }
        stale.Add(area);
    }

    void Renew(ReadOnlySpan<DrawnWidgets.Run> runs, WidgetBuffers buffers, in Matrix4x4 view, in Port port)
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(port.X, port.Y, port.Width, port.Height);
        Rlgl.ClearColor(0, 0, 0, 0);
        buffers.Begin(view);
        foreach (ref readonly var area in CollectionsMarshal.AsSpan(stale))
        {
            Rlgl.Scissor(area.Left, area.Low, area.Right - area.Left, area.High - area.Low);
            Rlgl.ClearScreenBuffers();
            Draw(runs, buffers, areKept: true, area);
        }
        buffers.End();
        stale.Clear();
        Window.Enable();
        Rlgl.Scissor(port.X, port.Y, port.SeenWidth, port.SeenHeight);
    }

    void DrawLayer(in Port port)
    {
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        Rlgl.EnableShader(program);
        Rlgl.EnableVertexArray(corners);
        kept.Draw(partsPlace);
        Rlgl.DisableVertexArray();
        Rlgl.EnableDepthTest();
        Rlgl.Viewport(port.X, port.Y, port.Width, port.Height);
    }

    /// <summary>Draws those that are kept or the others, as far as they lie in an area.</summary>
    void Draw(ReadOnlySpan<DrawnWidgets.Run> runs, WidgetBuffers buffers, bool areKept, in PixelArea area)
    {
        for (int from = 0, to; from < count; from = to)
        {
            ref readonly var first = ref quads[from];
            for (to = from; to < count && quads[to].IsKept == areKept && quads[to].Area.Meets(area)
                && quads[to].Run == first.Run && quads[to].Place - first.Place == to - from;)
                to++;
            if (to == from)
                to++;
            else
                buffers.Draw(runs[first.Run].Card, runs[first.Run].Page != null, first.Place, to - from);
        }
    }

    void Prepare()
    {
        var (w, h) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (generation == Gpu.Generation && (width, height) == (w, h))
            return;
        if (generation == Gpu.Generation)
        {
            Rlgl.UnloadFramebuffer(frame);
            Rlgl.UnloadTexture(picture);
        }
        else
        {
            (program, partsPlace) = WindowTiles.Load(Pixel);
            corners = Rlgl.LoadVertexArray();
        }
        (generation, width, height) = (Gpu.Generation, w, h);
        frame = Rlgl.LoadFramebuffer();
        picture = Rlgl.LoadTexture(null, w, h, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(frame, picture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        count = 0;
        // What the driver gives may have anything in it.
        stale.Add(new(0, 0, w, h));
    }

    struct Quad
    {
        public PixelArea Area;

        /// <summary>The run that shows it, and its place among all quads.</summary>
        public int Run, Place;

        /// <summary>Pictures since it looked otherwise.</summary>
        public int Age;

        public bool IsKept;
    }
}
