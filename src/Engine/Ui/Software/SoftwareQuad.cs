using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Software;

/// <summary>A quad on the screen, of one colour. Its values grow evenly from pixel to pixel.</summary>
unsafe struct SoftwareQuad
{
    /// <summary>Its pixels in the window, from the lower left; those at X1 and Y1 lie beyond it.</summary>
    public int X0, X1, Y0, Y1;

    /// <summary>Index of its picture among those that the painter has taken, and its own among the quads that came with that one.</summary>
    public int Picture, Place;

    /// <summary>A copy of the texture with four bytes a pixel, or a page of letters with one.</summary>
    public byte* Source;

    public int Width, Height;

    /// <summary>Place in the source of the first pixel's middle, and the way to the next one at the right and above.</summary>
    public Vector2 From, StepX, StepY;

    /// <summary>As <see cref="WidgetVertex.Clip"/>.</summary>
    public Vector4 Clip, ClipX, ClipY;

    /// <summary>How far a pixel of a tilted quad lies within its four sides.</summary>
    public Vector4 Inside, InsideX, InsideY;

    public Color32 Color;

    /// <summary>Its sides are not level, or its picture is turned within it: a row on the screen is not one of the picture's.</summary>
    public bool IsTilted;

    public bool IsLetter, IsClipped, Additive;

    /// <inheritdoc cref="WidgetVertex.Outline"/>
    public float Outline;

    public readonly PixelArea Area => new(X0, Y0, X1, Y1);

    public readonly bool IsEmpty => X0 >= X1 || Y0 >= Y1;

    /// <summary>Takes its picture's pixels: of a texture, the copy that suits the size on the screen.</summary>
    public void Take(Texture? texture, GlyphPage? page)
    {
        IsLetter = page != null;
        if (page != null)
            (Width, Height) = (GlyphPage.Side, GlyphPage.Side);
        Source = page != null ? page.Pixels : texture!.InMemory.Take(StepX, StepY, out Width, out Height);
        var size = new Vector2(Width, Height);
        (From, StepX, StepY) = (From * size - new Vector2(0.5f), StepX * size, StepY * size);
    }
}
