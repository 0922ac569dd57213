using Vantoria.Content.Packing;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The bundle of the world map: its isles, the sky behind them, the marks of stages, and the template that holds them.</summary>
internal static class MapArt
{
    const string Bundle = "P_StageIconBase";

    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddPainting();
        inputs.AddFiles("Screens", "IsleMap*.cs");
        inputs.AddFile("Kit.cs");
        inputs.AddFiles("../src/Game/Screens/StageMap", "*.cs");
        inputs.AddStoredForms();
    }, outputs =>
    {
        // Fonts lie in the bundle that every game has.
        var bundle = new BundleWriter(Bundle) { Provide = asset => asset is Font };
        PaintedAtlas.Add(bundle, "map_sky", MapIsle.PaintSky(), isOpaque: true);
        bundle.Add(IsleMap.Template(Bundle, Marks("map_marks"), [.. MapIsle.All.Select((isle, i) => TextureOf("map_" + (i + 1), isle.Paint()))]));
        outputs.Bundle(Bundle, bundle.ToBytes());
    });

    /// <summary>All that is small on the map.</summary>
    public static Atlas Marks(string name) => IconAtlas.Make(name, .5f, [.. StageMark.All().Select(mark => (mark.Name, mark.Picture, 0f)),
        ("sign", MapIsle.PaintSign(), 0), ("bridge", MapIsle.PaintBridge(), 0), ("cloud", MapIsle.PaintCloud(), 0), .. IsleLife.Paint()]);

    public static Texture TextureOf(string name, Canvas painting)
    {
        var texture = Texture.FromBytes(painting.ToPicture().ToPng())!;
        texture.Name = name;
        return texture;
    }
}
