using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>Draws a list on the graphics card.</summary>
static unsafe partial class Painter
{
    const int TrianglesAtOnce = 3000;

    const uint ColourBuffer = 0x4000, DepthBuffers = 0x0500;

    static DrawList list = null!;
    static Lens lens;
    static float pixelHeight, outlineAlpha = 1;

    // The present state of the graphics card.
    static ShaderProgram? program;
    static Material? material;
    static ShaderPass? state;
    static bool isMirrored, lensIsManual;

    /// <summary>The last that was drawn, as long as the next may join it.</summary>
    static CustomRenderer? unfinished;

    /// <summary>Distance of the nearest thing that can hide others by its depth.</summary>
    static float nearest;

    static RenderTexture? aside;
    static int begun;

    /// <summary>Where the present camera draws.</summary>
    public static Port Port { get; private set; }

    /// <summary>The present camera draws into a texture.</summary>
    public static bool HasTarget { get; private set; }

    public static int Draws { get; private set; }

    public static int Triangles { get; private set; }

    /// <summary>Adds draw calls of renderers that bypass the draw list to the statistics.</summary>
    public static void Count(int draws, int triangles) => (Draws, Triangles) = (Draws + draws, Triangles + triangles);

    /// <param name="drawsCovered">Also what a cover hides.</param>
    public static void Paint(DrawList picture, bool drawsCovered = false)
    {
        Start(picture);
        Rlgl.DisableScissorTest();
        Wipe(Color.Black, colour: true);
        var isBlank = true;
        RenderTexture? target = null;
        var covered = drawsCovered ? 0 : FindCover(list.Shots);
        // Cameras without anything to draw after the last visible one would only clear the depth.
        var count = list.Shots.Length;
        while (count > 0 && list.Shots[count - 1] is { Target: null, Clear: ClearMode.Depth or ClearMode.Nothing } idle && idle.From == idle.To)
            count--;
        for (var i = 0; i < count; i++)
        {
            ref readonly var shot = ref list.Shots[i];
            if (!ReferenceEquals(target, shot.Target))
            {
                target?.Finish();
                if (shot.Target != null)
                    shot.Target.Enable();
                else
                    Window.Enable();
                target = shot.Target;
            }
            Paint(shot, isCovered: i < covered && shot.Target is null, hasBackdrop: isBlank && Window.DrawsInSoftware && shot.Target is null);
            isBlank &= shot.Target != null || shot.From == shot.To;
        }
        target?.Finish();
        Rest();
    }

    /// <summary>
    /// In a frame without a picture: uploads new objects behind a cover, because that may be gone before the next picture.
    /// </summary>
    public static void Prepare(DrawList picture)
    {
        var hasBegun = false;
        foreach (ref readonly var shot in picture.Shots[..FindCover(picture.Shots)])
        {
            if (shot.Target != null || !TakeNews(picture, shot))
                continue;
            if (!hasBegun)
                Start(picture);
            hasBegun = true;
            Paint(shot, isCovered: true);
        }
        if (hasBegun)
            Rest();
    }

    /// <summary>Whether anything needs an upload: each mesh once, a sheet of widgets after each change.</summary>
    static bool TakeNews(DrawList picture, in DrawList.Shot shot)
    {
        var hasNews = false;
        for (var i = shot.From; i < shot.To; i++)
        {
            ref readonly var item = ref picture[i];
            var version = VersionOf(item);
            hasNews |= version != 0 && version != item.Renderer.PreparedVersion;
            item.Renderer.PreparedVersion = version;
        }
        return hasNews;
    }

    /// <summary>0: there is nothing to draw yet, as with particles before their start.</summary>
    static int VersionOf(in DrawList.Piece item) =>
        item.Renderer is CustomRenderer custom ? custom.PictureVersion : item.Mesh is null && item.QuadCount == 0 ? 0 : 1;

    static void Start(DrawList picture)
    {
        list = picture;
        (Draws, Triangles, begun) = (0, 0, 0);
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        list.Quads.Upload();
        Forget();
        Window.Enable();
    }

    /// <summary>The last shot that covers all before it; 0 when all are visible.</summary>
    static int FindCover(ReadOnlySpan<DrawList.Shot> shots)
    {
        var place = shots.Length - 1;
        while (place > 0 && !(shots[place].Camera.IsCover && shots[place].Target is null))
            place--;
        return Math.Max(0, place);
    }

    /// <param name="hasBackdrop">Nothing is there yet, so that what lies farthest can be drawn first.</param>
    static void Paint(in DrawList.Shot shot, bool isCovered, bool hasBackdrop = false)
    {
        var (x, y, width, height) = shot.Target != null ? shot.Target.ToPixels(shot.Area) : Window.ToPixels(shot.Area);
        if (width <= 0 || height <= 0)
            return;
        Rlgl.Viewport(x, y, width, height);
        Rlgl.EnableScissorTest();
        // One pixel is enough for the card to get its textures and programs, so that nothing is new when the cover goes.
        Rlgl.Scissor(x, y, isCovered ? 1 : width, isCovered ? 1 : height);
        Port = new(x, y, width, height, isCovered ? 1 : width, isCovered ? 1 : height);
        HasTarget = shot.Target != null;
        nearest = FindNearest(shot);
        if (shot.Clear != ClearMode.Nothing)
            Wipe(shot.Background, shot.Clear != ClearMode.Depth, isOpaque: shot.Target is null);

        (lens, pixelHeight) = (shot.Lens, shot.Area.Height);
        Forget();
        var view = new View(shot.Camera, shot.Lens.ViewProjection, shot.Lens.Position);
        var ground = isCovered ? shot.From : FindGround(shot, view);
        outlineAlpha = !isCovered && shot.Target is null && FindOutlines(shot, x, y, width, height) ? 0 : 1;
        // Effects and texts lie over smooth outlines. A floor that fills the view is painted behind its figures after them.
        var smoothing = ground < shot.SolidTo ? shot.SolidTo : shot.To;
        var (backdrop, backdropEnd) = hasBackdrop && !isCovered ? DrawBackdrop(shot, view, ground) : default;
        for (var i = shot.From; i < shot.To;)
        {
            if (i >= backdrop && i < backdropEnd)
            {
                i = backdropEnd;
                continue;
            }
            if (i >= smoothing && outlineAlpha == 0)
            {
                EdgeSmoother.Smooth();
                Rlgl.Viewport(x, y, width, height);
                Forget();
                outlineAlpha = 1;
            }
            // The ground covers it, and may have been drawn already.
            if (i < ground && (i >= shot.SolidTo
                || list[i].Renderer is CustomRenderer && list[i].Renderer.GetType() == list[ground].Renderer.GetType()))
            {
                i++;
                continue;
            }
            i = DrawNext(i, i < backdrop ? backdrop : shot.To, view);
            if (Window.DrawsInSoftware && shot.Target is null && Triangles - begun > TrianglesAtOnce)
                Begin(x, y, width, height);
        }
        FinishCustom();
        if (outlineAlpha == 0)
            EdgeSmoother.Smooth();
        Rlgl.DisableScissorTest();
    }

    /// <summary>Draws a piece with all that go together with it; gives the place of the next one.</summary>
    static int DrawNext(int place, int to, in View view)
    {
        ref readonly var first = ref list[place];
        var end = place + 1;
        if (first.Renderer is CustomRenderer custom)
        {
            if (custom.GetType() != unfinished?.GetType())
                FinishCustom();
            DrawCustom(custom, view);
            unfinished = custom;
            return end;
        }
        FinishCustom();
        while (end < to && GoTogether(first, list[end]))
            end++;
        DrawRun(place, end);
        return end;
    }

    /// <summary>Whether nothing that the present camera draws can hide this place.</summary>
    public static bool IsInFront(Vector3 place) => lens.Distance(place) < nearest;

    static float FindNearest(in DrawList.Shot shot)
    {
        // The depths of earlier cameras remain.
        if (shot.Clear == ClearMode.Nothing || !Window.DrawsInSoftware)
            return float.NegativeInfinity;
        var distance = float.PositiveInfinity;
        for (var i = shot.From; i < shot.To; i++)
            if (i < shot.SolidTo || list[i].Figure != 0)
                distance = Math.Min(distance, shot.Lens.NearestDistance(list[i].Renderer.RestBounds));
        return distance;
    }

    /// <summary>Tells the smoother where outlines will be; false when there are none, or none to be smoothed.</summary>
    static bool FindOutlines(in DrawList.Shot shot, int x, int y, int width, int height)
    {
        if (!EdgeSmoother.IsOn)
            return false;
        var areAny = false;
        for (var i = shot.From; i < shot.SolidTo; i++)
        {
            if (list[i] is not { Mesh: not null, Variant.HasOutline: true, Renderer: var renderer })
                continue;
            if (!areAny)
                EdgeSmoother.Begin();
            areAny = true;
            EdgeSmoother.Expect(renderer.Bounds, shot.Lens.ViewProjection, x, y, width, height);
        }
        return areAny;
    }

    /// <summary>The last piece that fills the view, as the floor of a room does; the first of all when there is none.</summary>
    static int FindGround(in DrawList.Shot shot, in View view)
    {
        for (var i = shot.To - 1; i > shot.From; i--)
            if (list[i].Renderer is CustomRenderer custom && custom.Fills(view))
                return i;
        return shot.From;
    }

    /// <summary>Solid things of one shader, or the parts of one fading figure.</summary>
    static bool GoTogether(in DrawList.Piece a, in DrawList.Piece b) =>
        a.Figure != 0 ? a.Figure == b.Figure : b.Figure == 0 && ReferenceEquals(a.Variant, b.Variant) && a.Variant!.Passes[0].Blend == Blend.None;

    /// <summary>Draws pass by pass, so that the shader program changes rarely; passes that only fill the depth buffer come first.</summary>
    static void DrawRun(int from, int to)
    {
        DrawRun(from, to, hidden: true);
        DrawRun(from, to, hidden: false);
    }

    static void DrawRun(int from, int to, bool hidden)
    {
        // The first visible pass of a face follows that of its head, even when their numbers differ.
        for (int round = 0, drawn = 1; drawn > 0; round++)
        {
            drawn = 0;
            for (var i = from; i < to; i++)
            {
                ref readonly var item = ref list[i];
                var place = 0;
                foreach (var pass in item.Variant!.Passes)
                {
                    if (pass.Hidden != hidden || place++ != round)
                        continue;
                    Draw(item, pass);
                    drawn++;
                }
            }
        }
    }

    /// <param name="drawnAs">How it is laid over the picture; null: as the pass says.</param>
    static void Draw(in DrawList.Piece item, ShaderPass pass, ShaderPass? drawnAs = null)
    {
        var (shader, own) = (item.Shader!, item.Material!);
        if (pass.Detail && shader.IsPlain || pass.Needs != 0 && own.GetFloat(pass.Needs) == 0 || item.Mesh is null && item.QuadCount == 0)
            return;
        var isWhole = Window.DrawsInSoftware && IsWholePicture(item, pass);
        var wanted = shader.Programs.Get(pass, item.Form, shader.IsPlain, shader.HasWhitePicture && own.MainTexture == null, isWhole);
        if (!wanted.Works)
            return;
        var isNew = !ReferenceEquals(program, wanted);
        if (isNew)
        {
            program = wanted;
            wanted.Enable();
        }
        var isManual = own.GetKeyword(Lens.Manual);
        if (isNew || isManual || lensIsManual)
        {
            SetLens(isManual ? Lens.Of(own, pixelHeight) : lens);
            lensIsManual = isManual;
        }
        if (isNew || !ReferenceEquals(material, own))
        {
            material = own;
            own.Resolve(shader, out var values, out var textures);
            wanted.Set(shader.Properties, values, textures);
        }

        if (item.Mesh is { } mesh)
        {
            var matrices = list.Matrices(item);
            SetState(drawnAs ?? pass, IsMirrored(matrices));
            fixed (Vector4* m = matrices)
                Rlgl.SetUniform(wanted.Bones, m, (int)ShaderUniformDataType.Vec4, matrices.Length);
            mesh.Enable();
            Count(1, mesh.DrawPart(item.Part));
        }
        else
        {
            SetState(drawnAs ?? pass, false);
            Vector4* identity = stackalloc Vector4[] { Vector4.UnitX, Vector4.UnitY, Vector4.UnitZ };
            Rlgl.SetUniform(wanted.Bones, identity, (int)ShaderUniformDataType.Vec4, 3);
            Count(list.Quads.Draw(item.FirstQuad, item.QuadCount), item.QuadCount * 2);
        }
    }

    /// <summary>
    /// Without a graphics card other threads fill the pixels, but begin only when the picture is complete or another one is turned to. So
    /// we turn aside for a moment, and they work while the rest is still being prepared.
    /// </summary>
    static void Begin(int x, int y, int width, int height)
    {
        begun = Triangles;
        aside = aside.Alive() ?? new RenderTexture(1, 1);
        aside.Enable();
        Rlgl.Viewport(0, 0, 1, 1);
        Rlgl.DisableScissorTest();
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableFramebuffer();
        Rlgl.EnableScissorTest();
        Rlgl.Viewport(x, y, width, height);
    }

    static void FinishCustom()
    {
        if (unfinished is not { } last)
            return;
        unfinished = null;
        DrawCustom(last, null);
    }

    /// <param name="view">Null: only what it still has to draw.</param>
    static void DrawCustom(CustomRenderer custom, View? view)
    {
        Rlgl.DisableShader();
        Rlgl.DisableVertexArray();
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.DisableBackfaceCulling();
        Rlgl.ActiveTextureSlot(0);
        try
        {
            if (view is { } seen)
                custom.Draw(seen);
            else
                custom.DrawPending();
        }
        catch (Exception e)
        {
            Host.Report(e);
        }
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Forget();
    }

    static void SetLens(in Lens seen)
    {
        var p = program!;
        Rlgl.SetUniformMatrix(p.View, Matrix4x4.Transpose(seen.ViewProjection));
        var (eye, sun, right, pixel, outline) = (seen.Eye, seen.Sun, seen.Right, seen.Pixel, outlineAlpha);
        Rlgl.SetUniform(p.Eye, &eye, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(p.Sun, &sun, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(p.Right, &right, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(p.Pixel, &pixel, (int)ShaderUniformDataType.Float, 1);
        Rlgl.SetUniform(p.Outline, &outline, (int)ShaderUniformDataType.Float, 1);
    }

    static void SetState(ShaderPass pass, bool mirrored)
    {
        if (ReferenceEquals(state, pass) && isMirrored == mirrored)
            return;
        (state, isMirrored) = (pass, mirrored);
        if (pass.Cull == Cull.None)
            Rlgl.DisableBackfaceCulling();
        else
        {
            Rlgl.EnableBackfaceCulling();
            // Faces run clockwise here and the other way round for the card: its front is the back.
            Rlgl.SetCullFace(pass.Cull == Cull.Back != mirrored ? 0 : 1);
        }
        if (pass.Depth == DepthUse.Off)
            Rlgl.DisableDepthTest();
        else
            Rlgl.EnableDepthTest();
        if (pass.Depth == DepthUse.Write)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
        if (pass.Blend == Blend.None && !pass.Hidden)
            Rlgl.DisableColorBlend();
        else
            Rlgl.EnableColorBlend();
        Rlgl.ColorMask(!pass.Hidden, !pass.Hidden, !pass.Hidden, !pass.Hidden);
    }

    static bool IsMirrored(ReadOnlySpan<Vector4> m) =>
        Vector3.Dot(Vector3.Cross(m[0].AsVector3(), m[1].AsVector3()), m[2].AsVector3()) < 0;

    /// <summary>The card always clears colour and depth together, so the colour is locked when it is to stay.</summary>
    static void Wipe(Color c, bool colour, bool isOpaque = true)
    {
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(colour, colour, colour, colour);
        var packed = MeshVertex.Pack(new Color(c.R * c.A, c.G * c.A, c.B * c.A, isOpaque ? 1 : c.A));
        Rlgl.ClearColor((byte)packed, (byte)(packed >> 8), (byte)(packed >> 16), (byte)(packed >> 24));
        if (Window.DrawsInSoftware && OperatingSystem.IsLinux())
            glClear(colour ? ColourBuffer | DepthBuffers : DepthBuffers);
        else
            Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
        state = null;
    }

    /// <summary>
    /// Nobody uses the stencil, but it shares its memory with the depth: a processor clears both in a third of the time that one of them takes.
    /// </summary>
    [LibraryImport("libGL.so.1")]
    private static partial void glClear(uint buffers);

    static void Forget() => (program, material, state, lensIsManual) = (null, null, null, false);

    /// <summary>Restores the graphics state that the window library expects for its own drawing.</summary>
    static void Rest()
    {
        Window.Enable();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.SetCullFace(1);
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Forget();
    }
}
