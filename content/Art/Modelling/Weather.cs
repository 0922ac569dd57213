using static System.MathF;

namespace Vantoria.Content.Art.Modelling;

/// <summary>A stain on the cloth of a whole figure; skin stays clean.</summary>
internal sealed record Weather(string Name, int Color, Func<MeshVertex, float> Share)
{
    /// <summary>Surfaces that face up are almost white.</summary>
    public static readonly Weather Bleached = new("bleached", 0xFFF8E4, corner => .46f + .26f * corner.Normal.Y);

    /// <summary>Soot in irregular patches.</summary>
    public static readonly Weather Sooty = new("sooty", 0x38344A, corner =>
        .56f + .2f * Sin(7 * corner.Place.X + 1) * Sin(6 * corner.Place.Y) * Sin(8 * corner.Place.Z + 2) - .08f * corner.Normal.Y);

    public MeshVertex On(MeshVertex corner)
    {
        var isSkin = corner.Uv.Y > 0;
        if (isSkin)
            return corner;
        var share = Share(corner);
        return corner with { Color = Part(0, Color >> 16) | Part(8, Color >> 8) | Part(16, Color) | corner.Color & 0xFF000000 };

        uint Part(int bits, int to) => (uint)Maths.Lerp(corner.Color >> bits & 255, to & 255, share) << bits;
    }
}
