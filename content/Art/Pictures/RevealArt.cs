using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Backgrounds of a revealed item: rosettes of felt, and light.</summary>
internal static class RevealArt
{
    /// <summary>The name of its atlas.</summary>
    public const string Name = "RevealArt";

    /// <summary>Colours of the petals, of those in between, and of the disc, by the item's worth.</summary>
    static readonly (int Petal, int Between, int Disc)[] dyes =
        [(0xF0C8A0, 0xE08A5A, 0x5A8AC0), (0xDCE6F6, 0x8AB4E8, 0x4E6AB0), (0xFFC44E, 0xF0708A, 0x6E5AC4)];

    public static string[] Rosettes { get; } = [.. dyes.Select((_, i) => "rosette_" + i)];

    /// <summary>Light on its way over a star, picture by picture.</summary>
    public static string[] Flashes { get; } = [.. Enumerable.Range(1, 5).Select(i => $"img_rank8_star_flash_{i}")];

    public static PackStep Step => PackStep.Shipped(Name, ["Pictures/RevealArt", "Pictures/LoftArt", "Pictures/IconAtlas"], AddTo);

    public static void AddTo(BundleWriter bundle) => UiAssets.AddAtlas(bundle, Name, 1,
    [
        .. dyes.Select((dye, i) => (Rosettes[i], LoftArt.Rosette(dye.Petal, dye.Between, dye.Disc), 0f)),
        ("rays", LoftArt.Rays(), 0), ("halo", LoftArt.Halo(), 0), ("ring", LoftArt.Ring(), 0),
        .. Flashes.Select((name, i) => (name, Flash(i * 16 - 32f), 0f)),
    ]);

    static Canvas Flash(float x) => new Canvas(-31, -31, 31, 31, 2)
        .Fill(Shape.Star(0, 0, 20, 10.4f, 5, 2.4f) & Shape.Box(x, 0, 11, 90, 0, 24), 0xFFFFFF, .85f, 2);
}
