using Raylib_cs;
using Vantoria.Engine.Ui.Software;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>A picture on the graphics card; coordinates count from its lower left.</summary>
public class Texture : EngineObject
{
    static Texture? white;

    readonly byte[]? file;
    readonly Func<byte[]?>? paint;
    Lazy<byte[]?>? decoding;
    uint card;
    int generation;
    WrapMode2D cardWrap;
    bool cardSmooth, cardLarge;
    float cardBias;
    SoftwarePicture? inMemory;
    bool isStale;

    internal Texture(int width, int height, Func<byte[]?> paint, string name = "")
    {
        (Width, Height, Name) = (width, height, name);
        this.paint = paint;
    }

    internal Texture(int width, int height, byte[] file)
    {
        (Width, Height) = (width, height);
        this.file = file;
    }

    private protected Texture(int width, int height) => (Width, Height) = (width, height);

    ~Texture() => Gpu.FreeTexture(generation, card);

    public static Texture White => white.Alive() ?? (white = new Texture(1, 1, () => [255, 255, 255, 255], "white"));

    public int Width { get; }

    public int Height { get; }

    public WrapMode2D Wrap { get; set; } = WrapMode2D.Clamp;

    public bool Smooth { get; set; } = true;

    /// <summary>Steps by which a picture drawn smaller is taken sharper (below 0) or softer than it would be.</summary>
    public float MipmapBias { get; set; }

    /// <summary>Only ever shown so large that none of its smaller copies is needed.</summary>
    internal bool IsLarge { get; set; }

    /// <summary>Id of the texture on the graphics card, uploaded at first use; 0 without a window.</summary>
    internal virtual uint Card
    {
        get
        {
            if (card == 0 || generation != Gpu.Generation)
            {
                if (!Gpu.IsOpen || this == null)
                    return 0;
                Upload();
            }
            if (cardWrap != Wrap || cardSmooth != Smooth || cardLarge != IsLarge || cardBias != MipmapBias)
                SetParameters(card);
            return card;
        }
    }

    /// <summary>For drawing without the driver.</summary>
    internal SoftwarePicture InMemory => inMemory ??= new(this);

    internal bool IsOnCard => card != 0 && generation == Gpu.Generation;

    internal bool IsBeingDecoded => decoding is { IsValueCreated: false };

    /// <summary>The pixels are decoded and wait for their upload.</summary>
    internal bool IsDecoded => decoding is { IsValueCreated: true };

    /// <summary>JPEG files are; of others it is not known.</summary>
    internal bool IsOpaque => file is [0xFF, 0xD8, ..];

    /// <summary>The PNG or JPEG file that it came from.</summary>
    internal byte[]? File => file;

    /// <summary>Makes a texture from a PNG or JPEG file, decoded when needed; null when it is neither.</summary>
    public static Texture? FromBytes(byte[] file) =>
        PictureFile.TrySize(file, out var width, out var height) ? new Texture(width, height, file) : null;

    /// <summary>The texture's pixels, the first row on top; null when the file is damaged.</summary>
    internal byte[]? Pixels() => file == null ? paint?.Invoke() : PictureFile.Decode(file);

    /// <summary>Starts decoding on another thread, as the texture will soon be drawn.</summary>
    /// <param name="isSoon">If not, while nobody waits.</param>
    internal void Expect(bool isSoon = true)
    {
        if (file != null && card == 0 && Gpu.IsOpen)
            DecodingQueue.Add(decoding ??= new(() => CardPicture.Read(file, Width, Height)), isSoon);
    }

    /// <summary>Lets go of pixels that nobody has needed since the call before this one; they can be had again.</summary>
    internal void Tidy()
    {
        var waits = IsDecoded;
        if (waits && isStale)
            decoding = null;
        isStale = waits && !isStale;
        inMemory?.Tidy();
    }

    internal override void Complete() => _ = decoding?.Value;

    internal override void Free()
    {
        Gpu.FreeTexture(generation, card);
        card = 0;
        (decoding, inMemory) = (null, null);
        GC.SuppressFinalize(this);
    }

    private protected void SetParameters(uint id)
    {
        var edge = Wrap == WrapMode2D.Repeat ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, edge);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, edge);
        // The nearest of the smaller pictures: sharper than a mixture of two, and half the work without a graphics card.
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER,
            !Smooth ? Rlgl.TEXTURE_FILTER_NEAREST : IsLarge ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST);
        // In hundredths.
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIPMAP_BIAS_RATIO, (int)MathF.Round(MipmapBias * 100));
        (cardWrap, cardSmooth, cardLarge, cardBias) = (Wrap, Smooth, IsLarge, MipmapBias);
    }

    unsafe void Upload()
    {
        int width = Width, height = Height;
        var pixels = file == null ? CardPicture.Make(paint?.Invoke(), width, height)
            : decoding == null ? CardPicture.Read(file, width, height) : decoding.Value;
        decoding = null;
        if (pixels == null)
        {
            Log.Error($"The picture {Name} is damaged: a grey one stands in for it");
            (pixels, width, height) = ([128, 128, 128, 255], 1, 1);
        }
        fixed (byte* p = pixels)
            card = Window.DrawsInSoftware && OperatingSystem.IsLinux()
                ? SoftwareTexture.Load(p, width, height, CardPicture.Copies(width, height))
                : Rlgl.LoadTexture(p, width, height, PixelFormat.UncompressedR8G8B8A8, CardPicture.Copies(width, height));
        generation = Gpu.Generation;
        SetParameters(card);
    }
}

/// <summary>Content of a texture beyond its edges.</summary>
public enum WrapMode2D
{
    Clamp,
    Repeat,
}
