/*
 * Turns a number into a row of painted pieces and writes their quads into the widget's vertex
 * lists. DrawNumber has SignsOf break the number into sign indices, adds the start of the colour
 * family, finds the pieces in digits and lets Pen set them from left to right. A word goes to Pen
 * as one centred piece. OnFill has to set isShort and tongue and fill digits before DrawNumber
 * runs.
 */
using System.Globalization;

namespace Vantoria.Game.Battle.Hud.Numbers;

// Numbers are put together from painted digits.
public partial class QorBattleDamageGUI
{
    /// <summary>
    /// Indices into signNames, whose length is Signs; the digits table uses that as its stride, so
    /// they change together.
    /// </summary>
    const int Comma = 10, Plus = 11, FirstUnit = 12, Signs = 15;

    static readonly string[] families = ["givdam", "sufdam", "recovery", "gold"];
    static readonly string[] signNames = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "comma", "plus", "man", "oku", "chou"];

    /// <summary>Units of short numbers, from the largest on.</summary>
    static readonly long[] easternUnits = [1_000_000_000_000, 100_000_000, 10_000], westernUnits = [1_000_000_000, 1_000_000, 10_000];

    static int FamilyOf(DamageType type) => type switch
    {
        DamageType.EnemyDamage => 0,
        DamageType.Recovery => 2,
        DamageType.Coin => 3,
        _ => 1,
    };

    /// <summary>The signs of a number from left to right, as places in <see cref="signNames"/>.</summary>
    internal static ReadOnlySpan<byte> SignsOf(long number, bool gains, bool isShort, bool thousands, Span<byte> into)
    {
        var unit = -1;
        if (isShort)
        {
            var units = thousands ? westernUnits : easternUnits;
            var place = 0;
            while (place < units.Length && number < units[place])
                place++;
            if (place < units.Length)
            {
                // Units run from the largest down, their signs from the smallest up. Eastern
                // 123,456,789 stops at place 1, is cut to 1 and gets sign 13; below 10,000 no unit
                // is set.
                unit = 2 - place;
                // Thousands are counted from ten thousand on.
                number /= thousands && place == 2 ? 1000 : units[place];
            }
        }
        Span<char> text = stackalloc char[32];
        // The invariant culture guarantees the comma that the loop looks for. Negative numbers
        // must not come here, as a minus has no sign. At most 19 digits, 6 commas, a plus and a
        // unit fill 27 of the caller's 32 bytes.
        number.TryFormat(text, out var length, "#,0", CultureInfo.InvariantCulture);
        var count = 0;
        if (gains)
            into[count++] = Plus;
        foreach (var letter in text[..length])
            into[count++] = letter == ',' ? (byte)Comma : (byte)(letter - '0');
        if (unit >= 0)
            into[count++] = (byte)(FirstUnit + unit);
        return into[..count];
    }

    Piece PieceOf(string name) =>
        atlas.Alive()?.GetSprite(name) is { } sprite ? new(atlas!.ToUv(sprite.Outer), sprite.Outer.Width / sprite.Outer.Height) : default;

    Piece WordOf(string word)
    {
        // A name without a sprite is kept too, with zero width, so it is looked up only once.
        if (!words.TryGetValue(word, out var piece))
            words[word] = piece = PieceOf(word);
        return piece;
    }

    Piece[] FindDigits()
    {
        var found = new Piece[families.Length * Signs];
        // Family 2 and sign 11 lie at 2 * 15 + 11 = 41. Only unit signs depend on the language.
        for (var i = 0; i < found.Length; i++)
            found[i] = PieceOf($"img_number_{families[i / Signs]}_{signNames[i % Signs]}{(i % Signs >= FirstUnit ? "_" + tongue.Code : "")}");
        return found;
    }

    void DrawNumber(in Pen pen, in Floating floating, long number)
    {
        Span<byte> signs = stackalloc byte[32];
        var text = SignsOf(number, floating.Type is DamageType.Recovery or DamageType.Coin, isShort, tongue.Units == CountingUnits.Thousands, signs);
        // Golden hits borrow the coin digits, from 45 on, but get no plus, since SignsOf sees
        // their real type.
        var first = FamilyOf(IsGolden(floating) ? DamageType.Coin : floating.Type) * Signs;
        // Heavy blows are golden, too.
        var coin = floating.Type == DamageType.Coin ? WordOf("coin") : default;
        // The last sign overlaps no next one, so one Overlap is added back: three signs of 0.7
        // take 0.13 + 3 * 0.57 = 1.84.
        var width = Overlap + coin.Width;
        foreach (var sign in text)
            width += digits![first + sign].Width - Overlap;
        var x = -width / 2;
        pen.Draw(coin, x);
        x += coin.Width;
        foreach (var sign in text)
        {
            var piece = digits![first + sign];
            pen.Draw(piece, x);
            x += piece.Width - Overlap;
        }
    }

    static bool IsShort => QorOptionSettings.Instance.Alive()?.GetOptionBattleDamageSimple() == true;

    /// <summary>Draws turned pieces around a point.</summary>
    readonly struct Pen(Look look, float tilt, Color color, List<Vector3> verts, List<Vector2> uvs, List<Color32> cols)
    {
        readonly Vector2 right = look.Scale * new Vector2(MathF.Cos(tilt), MathF.Sin(tilt));
        readonly Color32 color = color;

        public void Draw(Piece piece) => Draw(piece, -piece.Width / 2);

        /// <param name="x">Left edge, in multiples of the height.</param>
        public void Draw(Piece piece, float x)
        {
            if (piece.Width == 0)
                return;
            // The baseline turned by a quarter and halved: at scale 40 without tilt, right is (40,
            // 0) and up (0, 20).
            var up = new Vector2(-right.Y, right.X) / 2;
            Vector2 from = look.Place + right * x, to = from + right * piece.Width;
            Add(to + up, piece.Uv.XMax, piece.Uv.YMax);
            Add(to - up, piece.Uv.XMax, piece.Uv.Y);
            Add(from - up, piece.Uv.X, piece.Uv.Y);
            Add(from + up, piece.Uv.X, piece.Uv.YMax);
        }

        void Add(Vector2 corner, float u, float v)
        {
            verts.Add(new(corner, 0));
            uvs.Add(new(u, v));
            cols.Add(color);
        }
    }
}
