namespace Vantoria.Content.Sound;

/// <summary>One sound, under its name in the game.</summary>
/// <param name="Source">The file of this folder in which it is written, or a pattern for several.</param>
/// <param name="Loops">The sound repeats, like all music.</param>
internal sealed record Sounding(string Name, string Source, bool Loops, Func<float[]> Render)
{
    public AudioClip ToClip()
    {
        var clip = AudioClip.FromBytes(QoaFile.Pack(Render(), Mixing.Rate, out _))!;
        clip.Name = Name;
        return clip;
    }
}

/// <summary>Everything that can be heard in the game.</summary>
internal static class Repertoire
{
    /// <summary>Average loudness of music; hits lie above it.</summary>
    const float Background = -18;

    /// <summary>The pieces by the files in which they stand.</summary>
    public static readonly (string Source, Func<Score> Write)[] Pieces =
    [
        (nameof(Title), Title.Write),
        (nameof(MapQuay), MapQuay.Write),
        (nameof(MapOrchard), MapOrchard.Write),
        (nameof(MapLocks), MapLocks.Write),
        (nameof(MapKiln), MapKiln.Write),
        .. Battle.OfIsles.Select(write => (nameof(Battle), write)),
        (nameof(LongYarn), LongYarn.Write),
        (nameof(Quarry), Quarry.Write),
        (nameof(TideSong), TideSong.Write),
        (nameof(HoneyRound), HoneyRound.Write),
        (nameof(Windfalls), Windfalls.Write),
        (nameof(Lamplight), Lamplight.Write),
        (nameof(Boss), Boss.Write),
        (nameof(Echo), Echo.Write),
        (nameof(Result), Result.Write),
        (nameof(Shop), Shop.Write),
    ];

    /// <summary>Places that borrow their music.</summary>
    static readonly (string Name, string Source, Func<Score> Write)[] borrowed =
    [
        ("P_Galaxy_Area", nameof(MapLocks), MapLocks.Write),
        ("P_FrontierBgm_Area", nameof(MapOrchard), MapOrchard.Write),
        ("P_Casino", nameof(Shop), Shop.Write),
        ("P_BGM_Matinee", nameof(Title), Title.Write),
    ];

    /// <summary>The isles' own pieces, in the order in which one travels. One after another they sound on the map and in all rooms.</summary>
    static readonly Func<Score>[] journey = [MapQuay.Write, MapOrchard.Write, MapLocks.Write, MapKiln.Write];

    public static IEnumerable<Sounding> All() =>
    [
        .. Pieces.Where(piece => piece.Source != nameof(MapQuay)).Select(piece => Music(piece.Write().Name, piece.Source, piece.Write)),
        new("P_BGM_MapSelect", "Pieces/Map*.cs", true, () => Band.PlayRound([.. journey.Select(write => write())], Background)),
        .. borrowed.Select(piece => Music(piece.Name, piece.Source, piece.Write)),
        .. Fanfares.All().Select(fanfare => new Sounding(fanfare.Name, "Effects/Fanfares.cs", false, fanfare.Make)),
        .. Effects(nameof(Buttons), Buttons.All()),
        .. Effects(nameof(Throwing), Throwing.All()),
        .. Effects(nameof(Hits), Hits.All()),
        .. Effects(nameof(BlowEnds), BlowEnds.All()),
        .. Effects(nameof(Treasure), Treasure.All()),
        .. Effects(nameof(MedalHouse), MedalHouse.All()),
        .. Effects(nameof(BellRopes), BellRopes.All()),
        .. Effects(nameof(Shows), Shows.All()),
        .. Effects(nameof(Voices), Voices.All()),
    ];

    public static AudioClip Clip(string name) => All().First(sounding => sounding.Name == name).ToClip();

    static Sounding Music(string name, string source, Func<Score> write) =>
        new(name, $"Pieces/{source}.cs", true, () => Band.Play(write(), Background));

    static IEnumerable<Sounding> Effects(string source, IEnumerable<Effect> effects) =>
        effects.Select(effect => new Sounding(effect.Name, $"Effects/{source}.cs", effect.Loops, effect.Render));
}
