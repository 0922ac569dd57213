using System.Runtime.InteropServices;
using Vantoria.Engine.Animation;

namespace Vantoria.Engine.Drawing;

/// <summary>The content of a picture: each camera's view and its visible objects, sorted. The lists are reused in each frame.</summary>
sealed class DrawList
{
    /// <summary>First render queue whose materials are transparent: these are sorted from back to front.</summary>
    public const int FirstTransparentQueue = 2500;

    /// <summary>Fading figures lie among effects and widgets by their distance, but hide their own inner sides.</summary>
    const int FadingQueue = 2900;

    const int TransparentQueue = 3000;

    readonly List<Shot> shots = [];
    Piece[] items = new Piece[256];
    UInt128[] keys = new UInt128[256];
    int[] order = new int[256];
    Vector4[] matrices = new Vector4[4096];
    int count, matrixCount, stamp;
    ulong signature;

    Shot shot;
    float distance;

    /// <summary>Hash of all draws: frames with equal signatures look the same.</summary>
    public ulong Signature => signature;

    public ReadOnlySpan<Shot> Shots => CollectionsMarshal.AsSpan(shots);

    public QuadList Quads { get; } = new();

    public ref readonly Piece this[int place] => ref items[order[place]];

    public ReadOnlySpan<Vector4> Matrices(in Piece item) => matrices.AsSpan(item.Matrices, item.MatrixCount);

    public void Begin()
    {
        shots.Clear();
        // A renderer that is gone would live on in the rest of the array.
        items.AsSpan(0, count).Clear();
        (count, matrixCount, signature) = (0, 0, (ulong)Shader.GlobalVersion);
        Quads.Clear();
    }

    /// <summary>Everything that is added until <see cref="EndShot"/> is seen by this camera.</summary>
    public void BeginShot(Camera camera)
    {
        shot = new Shot(camera, Lens.Of(camera), camera.Target.Alive(), camera.PixelRect, camera.Clear, camera.Background, 0, count, count, count);
        Mix(shot.Lens.ViewProjection);
        Mix(new Vector4(shot.Area.X, shot.Area.Y, shot.Area.Width, shot.Area.Height));
        Mix((camera.IsCover ? 1ul << 40 : 0) | (ulong)shot.Clear << 32 | MeshVertex.Pack(shot.Background));
        Mix(shot.Target is null ? 0ul : (ulong)shot.Target.GetHashCode());
        shot = shot with { Look = signature };
    }

    public void Collect(Renderer renderer)
    {
        distance = shot.Lens.Distance(renderer.Bounds.Center);
        renderer.Collect(this);
    }

    /// <summary>Adds a part of a mesh; skipped when the renderer has no material for it.</summary>
    public void Add(Renderer renderer, Material? material, Mesh mesh, int part)
    {
        if (material != null && TryAdd(renderer, material, part) is { } place)
            (items[place].Mesh, items[place].Part, items[place].Form) = (mesh, part, renderer.FormOf(mesh));
    }

    public void Add(QuadRenderer renderer, Material material) => TryAdd(renderer, material, 0);

    public void Add(CustomRenderer renderer)
    {
        var place = Make(renderer);
        keys[place] = Key(renderer, renderer.Queue, 0, false, 0, 0);
    }

    public void EndShot()
    {
        var from = shot.From;
        Array.Sort(keys, order, from, count - from);
        stamp++;
        var view = new View(shot.Camera, shot.Lens.ViewProjection, shot.Lens.Position);
        for (var i = from; i < count; i++)
        {
            var before = signature;
            signature = 0;
            ref var item = ref items[order[i]];
            Capture(ref item, view);
            item.Look = signature;
            signature = before;
            Mix(item.Look);
        }
        var solid = from;
        while (solid < count && keys[solid] >> 127 == 0)
            solid++;
        shots.Add(shot with { SolidTo = solid, To = count });
    }

    int? TryAdd(Renderer renderer, Material material, int part)
    {
        var shader = material.Shader;
        var variant = shader.Variants[0];
        if (shot.Camera.Replacement is { } replacement && replacement != null)
        {
            if (replacement.InPlaceOf(shader, shot.Camera.ReplacementTag, out var other) is not { } inPlace)
                return null;
            (shader, variant) = (inPlace, other!);
        }
        var place = Make(renderer);
        ref var item = ref items[place];
        (item.Material, item.Shader, item.Variant) = (material, shader, variant);
        var queue = material.Queue;
        if (queue == FadingQueue)
        {
            // Parts of a figure must be sorted together, or one would shine through the other. Objects without a clip player are grouped with their
            // neighbours.
            var figure = renderer.Object.GetAbove<ClipPlayer>()?.Transform ?? renderer.Transform.Parent ?? renderer.Transform;
            distance = shot.Lens.Distance(figure.Position);
            item.Figure = figure.Id;
        }
        keys[place] = Key(renderer, queue, material.Id, variant.Passes[0].Blend != Blend.None, item.Figure, part);
        return place;
    }

    int Make(Renderer renderer)
    {
        if (count == items.Length)
        {
            Array.Resize(ref items, count * 2);
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref order, count * 2);
        }
        items[count] = new Piece { Renderer = renderer };
        order[count] = count;
        return count++;
    }

    UInt128 Key(Renderer renderer, int queue, int material, bool isBlended, int figure, int part)
    {
        var near = BitConverter.SingleToUInt32Bits(distance);
        near = (near & 0x80000000) != 0 ? ~near : near | 0x80000000;
        var band = (uint)Math.Clamp(queue, 0, 4095);
        var sorting = (uint)(Math.Clamp(renderer.SortingOrder, -0x80000, 0x7FFFF) + 0x80000);
        var last = new Bits().Add((uint)renderer.Serial & 0x1FFFFFF, 25).Add((uint)part & 0x3F, 6);
        if (queue >= FirstTransparentQueue)
            return new Bits().Add(1, 1).Add(sorting, 20).Add(queue == FadingQueue ? TransparentQueue : band, 12).Add(~near, 32).Add(band, 12)
                .Add((uint)figure & 0xFFFFF, 20).Add(last);
        // Painted sheets among the solid things cover each other.
        return new Bits().Add(0, 1).Add(band, 12).Add(sorting, 20).Add(isBlended ? ~near : (uint)material, 32)
            .Add(isBlended ? (uint)material : near, 32).Add(last);
    }

    /// <summary>Stores the values for drawing after the cameras' steps have moved their objects.</summary>
    void Capture(ref Piece item, in View view)
    {
        var renderer = item.Renderer;
        Mix((ulong)renderer.Serial);
        if (item.Material is { } material)
            Mix((ulong)material.Version << 32 | (uint)item.Shader!.Programs.GetHashCode());
        if (item.Mesh is { } mesh)
        {
            if (renderer.MatrixStamp != stamp)
            {
                if (matrixCount + Mesh.MaximumBones * 3 > matrices.Length)
                    Array.Resize(ref matrices, matrices.Length * 2);
                (renderer.MatrixStamp, renderer.FirstMatrix) = (stamp, matrixCount);
                renderer.MatrixCount = renderer.WriteMatrices(mesh, matrices.AsSpan(matrixCount));
                matrixCount += renderer.MatrixCount;
            }
            Mix(MemoryMarshal.Cast<Vector4, ulong>(matrices.AsSpan(renderer.FirstMatrix, renderer.MatrixCount)));
            (item.Matrices, item.MatrixCount) = (renderer.FirstMatrix, renderer.MatrixCount);
            Mix((ulong)mesh.Version << 8 | (uint)item.Part);
        }
        else if (renderer is QuadRenderer quads)
        {
            item.FirstQuad = Quads.Count;
            quads.Fill(Quads, view);
            item.QuadCount = Quads.Count - item.FirstQuad;
            Mix(MemoryMarshal.Cast<QuadCorner, ulong>(Quads.Corners[(item.FirstQuad * 4)..]));
        }
        else if (renderer is CustomRenderer custom)
        {
            var version = custom.PictureVersion;
            Mix(version < 0 ? (ulong)Time.FrameCount << 32 | uint.MaxValue : (ulong)version);
        }
    }

    void Mix(ulong value) => signature = LookHash.Mix(signature, value);

    void Mix(ReadOnlySpan<ulong> values) => signature = LookHash.Mix(signature, values);

    void Mix<T>(T value) where T : unmanaged => signature = LookHash.Mix(signature, value);

    /// <summary>A number put together from the most important part down.</summary>
    readonly struct Bits
    {
        readonly UInt128 value;

        Bits(UInt128 value) => this.value = value;

        public Bits Add(uint part, int length) => new(value << length | part);

        public UInt128 Add(Bits last) => value << 31 | last.value;
    }

    /// <summary>One part of a renderer.</summary>
    public struct Piece
    {
        public Renderer Renderer;
        public Material? Material;
        public Shader? Shader;
        public ShaderVariant? Variant;
        public Mesh? Mesh;
        public int Part, Form, Matrices, MatrixCount, FirstQuad, QuadCount;

        /// <summary>Hash of all that it shows.</summary>
        public ulong Look;

        /// <summary>Groups the parts of a fading figure; 0 for all others.</summary>
        public int Figure;
    }

    /// <summary>A camera's part of the picture; what is transparent begins at <see cref="SolidTo"/>.</summary>
    /// <param name="Look">Hash of the view and of all that was drawn before.</param>
    public readonly record struct Shot(
        Camera Camera, Lens Lens, RenderTexture? Target, Rect Area, ClearMode Clear, Color Background, ulong Look, int From, int SolidTo, int To);
}
