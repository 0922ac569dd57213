using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>
/// What the world map is put together from: "map_sky", an isle for each area ("map_1" and on), and the marks of stages. Each is an atlas of
/// one sprite of the same name.
/// </summary>
internal static class MapArt
{
    const string Bundle = "P_MapArt";

    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddFile("Art/Canvas.cs");
        inputs.AddFile("Art/Shape.cs");
        inputs.AddStoredForms();
    }, outputs =>
    {
        var bundle = new BundleWriter(Bundle);
        PaintedAtlas.Add(bundle, "map_sky", MapIsle.PaintSky(), isOpaque: true);
        for (var area = 1; area <= MapIsle.All.Length; area++)
            PaintedAtlas.Add(bundle, "map_" + area, MapIsle.All[area - 1].Paint(), isOpaque: false);
        foreach (var (name, picture) in StageMark.All())
            PaintedAtlas.Add(bundle, name, picture, isOpaque: false);
        using var bytes = new MemoryStream();
        bundle.Write(bytes);
        outputs.Bundle(Bundle, bytes.ToArray());
    });
}
