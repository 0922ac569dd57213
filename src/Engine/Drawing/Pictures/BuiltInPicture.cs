/*
 * Builds a few small textures in code and hands out their Card values by name. Card asks the table
 * of made textures first and calls Make only for a new name, so later requests reuse the stored
 * texture; an unknown name is stored with the white one. Fibres and Disc compute pixels for the
 * larger pictures, while Plain needs just one.
 */
using Raylib_cs;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>The small pictures that shaders name for textures that a material leaves out.</summary>
static class BuiltInPicture
{
    /// <summary>
    /// Must stay a power of two, because Fibres wraps coordinates with a mask of Side - 1.
    /// </summary>
    const int Side = 256;

    static readonly Dictionary<string, Texture> made = [];

    public static uint Card(string name)
    {
        if (!made.TryGetValue(name, out var texture))
            made[name] = texture = Make(name);
        return texture.Card;
    }

    static Texture Make(string name) => name switch
    {
        "fibres" => new Texture(Side, Side, Fibres, "fibres") { Wrap = WrapMode2D.Repeat },
        "disc" => new Texture(Side, Side, Disc, "disc"),
        "grey" => Plain(128, 255),
        "black" => Plain(0, 255),
        "clear" => Plain(255, 0),
        _ => Texture.White,
    };

    static Texture Plain(byte level, byte alpha) => new(1, 1, () => [level, level, level, alpha], "plain");

    static byte[] Disc()
    {
        var pixels = new byte[Side * Side * 4];
        for (var i = 0; i < Side * Side; i++)
        {
            // Distance from the middle, 1 at the border. Alpha is full up to 23/24 of it, then
            // falls to 0 within about 5 pixels for a smooth edge.
            var far = new Vector2(i % Side - (Side - 1) / 2f, i / Side - (Side - 1) / 2f).Length() / (Side / 2f);
            pixels.AsSpan(i * 4, 4).Fill(255);
            pixels[i * 4 + 3] = (byte)(Math.Clamp((1 - far) * 24, 0, 1) * 255);
        }
        return pixels;
    }

    /// <summary>Short hairs in all directions, which meet at the borders: the grain of felt.</summary>
    static byte[] Fibres()
    {
        const int hairs = 5200, shortest = 8, longest = 26;
        var tile = new float[Side * Side];
        var random = new Random(7);
        for (var i = 0; i < hairs; i++)
        {
            var at = new Vector2(random.NextSingle(), random.NextSingle()) * Side;
            float way = random.NextSingle() * 2 * MathF.PI, bend = (random.NextSingle() - 0.5f) * 0.25f, strength = random.Next(2) * 2 - 1;
            for (int k = 0, length = random.Next(shortest, longest); k < length; k++)
            {
                // The mask wraps negative coordinates too: -3 becomes 253. The sine fades each
                // hair in and out.
                tile[((int)at.Y & Side - 1) * Side + ((int)at.X & Side - 1)] += strength * MathF.Sin((k + 0.5f) / length * MathF.PI);
                at += new Vector2(MathF.Cos(way), MathF.Sin(way));
                way += bend;
            }
        }

        var soft = new float[Side * Side];
        double squares = 0;
        for (var i = 0; i < soft.Length; i++)
        {
            for (var j = 0; j < 9; j++)
            {
                int x = i + j % 3 - 1 & Side - 1, y = i / Side + j / 3 - 1 & Side - 1;
                soft[i] += tile[y * Side + x] * (j % 3 == 1 ? 2 : 1) * (j / 3 == 1 ? 2 : 1) / 16f;
            }
            squares += soft[i] * soft[i];
        }
        // Values beyond 2.5 times the root mean square are cut off; 0 becomes grey 127, the
        // extremes 7 and 247.
        var spread = 2.5f * (float)Math.Sqrt(squares / soft.Length);
        var pixels = new byte[Side * Side * 4];
        for (var i = 0; i < soft.Length; i++)
        {
            pixels.AsSpan(i * 4, 3).Fill((byte)(127.5f + 120 * Math.Clamp(soft[i] / spread, -1, 1)));
            pixels[i * 4 + 3] = 255;
        }
        return pixels;
    }
}
