using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Shipped;

/// <summary>
/// The bundle that is shipped with the program and open from its start: screens that are needed before any download, and the engine scenes.
/// </summary>
internal static class BuiltInStep
{
    /// <summary>The build of the program takes everything below this folder of the out folder.</summary>
    const string File = "program/BuiltIn.bundle";

    /// <summary>Paintings in shipped bundles of their own, so that they are not painted anew with every change of the program.</summary>
    public static readonly string[] Beside =
    [
        TitleArt.Scene, TitleArt.UprightScene, TitleArt.Word, TitleArt.Banner, TitleArt.UprightBanner, LogoArt.SkyName, LogoArt.WordName,
        LogoArt.BellName, Backs.Sea, Backs.Quilt, Icons.Skills, HudArt.Name, RoomArt.Name, MapThings.Name,
        MedalArt.Name, RevealArt.Name, .. RoomLook.All.SelectMany(look => new[] { look.Lying, look.Upright }),
    ];

    public static PackStep Make(TableSet world, string contentFolder) => new("built-in",
        inputs =>
        {
            foreach (var table in Tables(world).Concat(BattleTest.Tables(world)))
                inputs.Add(table.ToCsv());
            // The bell of the logo hangs over one of its letters.
            inputs.AddFile(LogoArt.Font);
            inputs.AddFile("Texts/PhysicsLayers.txt");
            // Of the templates' own words.
            foreach (var file in Translation.Files)
                inputs.AddFile(file);
            inputs.AddFile("protocol.json");
            inputs.AddProjectOf(typeof(BuiltInStep));
            inputs.AddProjectOf(typeof(GameAssembly));
            inputs.AddProjectOf(typeof(Template));
        },
        outputs =>
        {
            var writer = new BundleWriter("BuiltIn") { Provide = asset => asset is Atlas or Texture && Beside.Contains(asset.Name)
                || LoftShapes.Holds(asset) || FirstAssets.Holds(asset) };
            writer.Add("PhysicsLayers", "text", System.IO.File.ReadAllBytes(Path.Combine(contentFolder, "Texts", "PhysicsLayers.txt")));
            var tableTemplates = Array.ConvertAll(Tables(world), table => TableBundles.Template(table.Schema.Name, table));
            foreach (var table in tableTemplates)
                writer.Add(table);
            EngineScenes.AddTo(writer, contentFolder, tableTemplates, world);
            writer.Add(OlderScreenList.Template());

            outputs.Write(File, writer.ToBytes());
        });

    static WorldTable[] Tables(TableSet world) => [.. world.All.Where(table => table.Schema.Bundle == TableSchema.BuiltIn)];
}
