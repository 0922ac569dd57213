using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>What is seen when a bell is rung: the loft at night, its bells, and the parcels that fall out of them.</summary>
internal static class PullArt
{
    public const string Name = "PullArt", Room = "pull_room";

    /// <summary>Shipped with the program, whose screens refer to it.</summary>
    public static PackStep Step => new(Name, inputs =>
    {
        foreach (var file in (ReadOnlySpan<string>)["Pictures/PullArt", "Pictures/LoftArt", "Pictures/IconAtlas", "Toys/Parcels"])
            inputs.AddFile($"Art/{file}.cs");
        inputs.AddFiles("Art/Modelling", "*.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        var bundle = new BundleWriter(Name);
        AddTo(bundle);
        outputs.Write($"program/{Name}.bundle", bundle.ToBytes());
    });

    /// <summary>For the writers of other bundles: these assets stay out.</summary>
    public static bool Holds(EngineObject asset) => asset.Name is Name or Room || asset is Mesh && Parcels.Shapes.ContainsKey(asset.Name);

    public static void AddTo(BundleWriter bundle)
    {
        PaintedAtlas.Add(bundle, Room, LoftArt.Loft(1), isOpaque: true);
        var (picture, sprites) = IconAtlas.Lay(1, [("halo", LoftArt.Halo(), 0), ("ring", LoftArt.Ring(), 0), ("rays", LoftArt.Rays(), 0)]);
        UiAssets.AddAtlas(bundle, Name, picture, 1, sprites);
        foreach (var (name, shape) in Parcels.Shapes)
            bundle.Add(shape().ToMesh(name));
    }
}
