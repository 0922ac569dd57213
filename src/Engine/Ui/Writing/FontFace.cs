namespace Vantoria.Engine.Ui.Writing;

/// <summary>A face as a font uses it. Only what every text needs is read at once, others with the first character that they may have.</summary>
sealed class FontFace
{
    public const int Rarest = 2;

    readonly Lazy<Face?> face;

    public FontFace(Func<Face?> read, FontScript? script, int rarity)
    {
        (face, Script, Rarity) = (new(read), script, rarity);
        if (script == null && rarity == 0)
            _ = Face;
    }

    /// <summary>Null when it is missing or damaged.</summary>
    public Face? Face => face.Value;

    /// <summary>Script whose characters it has, in the forms of that script; null: characters of any.</summary>
    public FontScript? Script { get; }

    /// <summary>Up to <see cref="Rarest"/>: it is only asked for what no face with a lower one has.</summary>
    public int Rarity { get; }

    public Glyph? Find(int character) => MayHave(character) ? Face?.Find(character) : null;

    bool MayHave(int character) => Script switch
    {
        null => true,
        FontScript.Korean => character is >= 0x3130 and <= 0x318F or >= 0xAC00 and <= 0xD7A3,
        _ => character is >= 0x3400 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0x20000,
    };
}
