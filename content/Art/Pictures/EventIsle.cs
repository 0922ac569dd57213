/*
 * Describes the event isles and packs them into one bundle. Step declares its inputs, then goes
 * through the event stages, gets the isle of each from Of, paints it, and adds it with its texture
 * and the shared marks. The weathercock and the house follow, and the bytes are written last. Of
 * searches the tables of this class; Meadow and Pond furnish the two isles defined here, with Kite
 * as a helper of Meadow.
 */
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The small isles of events, each with a single stage, in a bundle of their own: they change more often than the map.</summary>
internal static partial class EventIsle
{
    const string Bundle = "P_EventStage";

    /// <summary>A weathercock over the isle whose stages change with the day.</summary>
    public const string Weathercock = Bundle + ":Weathercock";

    /// <summary>By stage. The way leads from the landing to the stage.</summary>
    static readonly Dictionary<int, MapIsle> isles = new()
    {
        [10001] = new(Shape.Oval(-60, -20, 250, 140).Melt(Shape.Oval(110, 10, 190, 130), 60),
            (0xF7E0AE, 0xC8E67A, 0x86C45C, 0x9A6A50), [new(-190, -70), new(-100, -30), new(60, -30)],
            new((150, 96, 22), Smoke: [(-132, 104)], Flags: [(-40, -128), (196, -52), (-236, 10)]), Meadow),
        [10002] = new(Shape.Oval(-40, -30, 260, 130).Melt(Shape.Oval(90, 30, 200, 120), 60),
            (0xC8D8A0, 0x6FA88A, 0x3E6E72, 0x4A4658), [new(-190, -80), new(-110, -50), new(60, -40)],
            new((-150, 60, 20), Smoke: [], Flags: [],
                Lights: [(-90, 40), (-20, 96), (60, 70), (130, 96), (180, 10), (-200, -10), (10, -120), (120, -90)],
                Glints: [(20, 44), (90, 36)]), Pond),
    };

    /// <summary>
    /// The first lambda names what goes into the bundle, the second builds it. The pattern for
    /// Art/Pictures takes in the sources of the furnishings and palettes as well as FewColors.
    /// </summary>
    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddPainting();
        inputs.AddFiles("Screens", "IsleMap*.cs");
        inputs.AddFile("Kit.cs");
        inputs.AddFiles("World", "*Stages.cs");
        inputs.AddFile("World/Tables/ReelRows.cs");
        inputs.AddFiles("../src/Game/Screens/StageMap", "*.cs");
        inputs.AddStoredForms();
    }, outputs =>
    {
        // Fonts lie in the bundle that every game has.
        var bundle = new BundleWriter(Bundle) { Provide = asset => asset is Font };
        // Made once and handed to every isle and to the weathercock, so they share one set.
        var marks = MapArt.Marks("event_marks");
        foreach (var stage in Stages.EventIsles)
        {
            var isle = Of(stage.Id);
            // The texture name carries the stage id, which keeps the names of different stages
            // apart. The last argument is true for the stage of the first entry in Stages.Events,
            // so that list must not be empty.
            bundle.Add(IsleMap.Event(stage, isle, MapArt.TextureOf("event_" + stage.Id, isle.Paint()), marks, stage == Stages.Events[0].Stage));
        }
        bundle.Add(IsleMap.Weathercock(marks));
        bundle.Add(IsleMap.Event(ReelRows.House, house, MapArt.TextureOf("event_" + ReelRows.House.Id, house.Paint()), marks,
            isGuide: false, isHouse: true));
        outputs.Bundle(Bundle, bundle.ToBytes());
    });

    /// <summary>
    /// The first match wins: the house, then isles, weekly and guests. The last lookup is a plain
    /// indexer without a fallback, so a stage found nowhere else has to be in kinds. For example,
    /// 10004 misses in isles and is found in weekly.
    /// </summary>
    public static MapIsle Of(int stage) => stage == ReelRows.House.Id ? house : isles.GetValueOrDefault(stage)
        ?? weekly.GetValueOrDefault(stage) ?? guests.GetValueOrDefault(stage) ?? kinds[stage];

    static void Meadow(Canvas c, Shape land)
    {
        foreach (var (x, y, size, roof) in (ReadOnlySpan<(float, float, float, int)>)[(-150, 46, .8f, 0xD8586A), (-90, 66, .6f, 0x3E9E93)])
            c.House(x, y, size, 0xFFF0D2, roof);
        c.Bushes(-120, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(210, 40, .6f), (236, 20, .5f), (20, 84, .56f)])
            c.Tree(x, y, size, 0x7FC05A, 0x9A6238);
        foreach (var (x, y, color, size) in (ReadOnlySpan<(float, float, int, float)>)[(-236, 176, 0xE8607E, 1), (168, 206, 0x3E9AC8, .8f),
            (262, 158, 0xF2A23A, .7f)])
            Kite(c, x, y, color, size);
    }

    /// <summary>High over its string.</summary>
    static void Kite(Canvas c, float x, float y, int color, float size)
    {
        // The string starts 2 * size inside the lower corner, so it stays attached at any size.
        // Its other two points are not scaled: a smaller kite keeps a string that ends 34 left of
        // and 104 below its centre.
        c.Fill(Shape.Path(1.2f, 1.2f, new(x, y - 34 * size), new(x - 14, y - 70), new(x - 34, y - 104)), 0xFFFFFF, .8f)
            .Wool(Shape.Polygon(3, new(x, y + 36 * size), new(x + 26 * size, y + 4 * size), new(x, y - 36 * size),
                new(x - 26 * size, y + 4 * size)), color, 4, 3, 1.6f)
            .Fill(Shape.Line(x, y + 32 * size, x, y - 32 * size, 1.4f, 1.4f), 0xFFF3DC);
    }

    static void Pond(Canvas c, Shape land)
    {
        var water = Shape.Oval(50, 40, 120, 34);
        c.Fade(water, 0x9AD8E0, 0x2E6E8E).Fill(water.Outline(1.6f), 0xFFFFFF, .6f);
        // Painted after the water but before trees and lanterns, so the shine lies on the pond and
        // behind them.
        c.Glow(50, 30, 260, 130, 0xFFE08A, .3f, 1.4f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-180, 30, .66f), (-110, 76, .6f), (190, 50, .62f), (230, 10, .5f)])
            c.Tree(x, y, size, 0x4E8A7A, 0x5A3E4E);
        c.Lantern(-60, 70, .5f);
        c.Lantern(150, -30, .42f, 0xFF9A5A);
        c.Bushes(-130, 0x3E7A66, 0x6FA88A, [0xFFF0B0, 0xFFFFFF], land);
    }
}
