namespace Vantoria.Content.Art;

/// <summary>Large letters of font files as shapes for the painter; the first that has a letter gives it.</summary>
internal sealed class Letters(params byte[][] fontFiles)
{
    /// <summary>Pixels of a letter's square, and how far beyond the letter distances are known.</summary>
    const int Detail = 200, Reach = 40;

    readonly Face[] faces = Array.ConvertAll(fontFiles, Face.Of);
    readonly GlyphField field = new();

    /// <summary>Width of a text in multiples of the font size.</summary>
    public float Width(string text) => text.Sum(letter => Glyph(letter).Advance);

    /// <summary>The shape of a letter, with the lower left corner of its square at this position.</summary>
    public Shape Shape(char letter, float x, float y, float size)
    {
        if (!field.Measure(Glyph(letter), Detail, Reach))
            throw new ArgumentException($"There is nothing to see of '{letter}'");
        int width = field.Width, height = field.Height;
        var distances = new float[width * height];
        for (var row = 0; row < height; row++)
            for (var column = 0; column < width; column++)
                distances[row * width + column] = field.Distance(column, row);

        var unit = size / Detail;
        float left = x + field.Box.X * size, top = y + size - field.Box.Y * size;
        return new(p =>
        {
            float u = Math.Clamp((p.X - left) / unit - 0.5f, 0, width - 1.001f), v = Math.Clamp((top - p.Y) / unit - 0.5f, 0, height - 1.001f);
            int column = (int)u, row = (int)v, at = row * width + column;
            var above = Maths.LerpFree(distances[at], distances[at + 1], u - column);
            return Maths.LerpFree(above, Maths.LerpFree(distances[at + width], distances[at + width + 1], u - column), v - row) * unit;
        }, left, top - height * unit, left + width * unit, top);
    }

    Glyph Glyph(char letter) =>
        faces.Select(face => face.Find(letter)).FirstOrDefault(glyph => glyph != null) ?? throw new ArgumentException($"The font has no '{letter}'");
}
