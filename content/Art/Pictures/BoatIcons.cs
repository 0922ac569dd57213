/*
 * Paints an icon for each place of the timetable and packs them into one atlas: the step names its
 * sources, then Paint sets an isle's painting into a boat's hull and NameOf turns the place's
 * number into the sprite's name.
 */
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Each place of the harbour's timetable, as small as a boat can carry it.</summary>
internal static class BoatIcons
{
    public const string Name = "P_EventStageIconAtlas";

    const float Width = 92, Height = 76;

    /// <summary>
    /// Map isles are numbered from one, so the first becomes icon_00001. Area counts from one as
    /// well, hence the minus one where a stage borrows its area's picture.
    /// </summary>
    public static PackStep Step => new(Name, inputs =>
    {
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddFiles("World", "*Stages.cs");
        inputs.AddFiles("World/Beyond", "*.cs");
        inputs.AddFile("World/Hunts.cs");
        inputs.AddFile("World/Ships.cs");
        inputs.AddFile("World/Tables/ReelRows.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs => outputs.Bundle(IconAtlas.Make(Name, .5f,
    [
        .. MapIsle.All.Select((isle, i) => (NameOf(i + 1), Paint(isle, 100), 0f)),
        .. Planets.Open.Select(planet => (NameOf(planet.Spot.Id), Paint(planet.Isle(), 100), 0f)),
        .. Stages.EventIsles.Append(ReelRows.House).Select(isle => (NameOf(isle.Id), Paint(EventIsle.Of(isle.Id), 176), 0f)),
        .. Stages.Events.Where(visitor => visitor.Isle != null && visitor.Isle != visitor.Stage)
            .Select(visitor => (NameOf(visitor.Stage.Id), Paint(EventIsle.Of(visitor.Isle!.Id), 176), 0f)),
        // These have no isle of their own.
        .. Hunts.All.Select(hunt => hunt.Stage).Append(Stages.Of(Ships.Runaway))
            .Select(stage => (NameOf(stage.Id), Paint(MapIsle.All[stage.Area - 1], 100), 0f)),
    ])));

    /// <summary>
    /// Pads to five digits but cuts nothing: 7 gives icon_00007, 160001 gives icon_160001.
    /// </summary>
    static string NameOf(int place) => $"icon_{place:D5}";

    /// <param name="width">Of the whole painting; a visitor fills only the middle of it.</param>
    static Canvas Paint(MapIsle isle, float width)
    {
        var c = new Canvas(-Width / 2, -Height / 2, Width / 2, Height / 2, 2) { Grain = .8f };
        var hull = Shape.Polygon(6, new(-40, -14), new(40, -14), new(27, -32), new(-27, -32));
        // The isle's box reaches from y -16 to 40, two units below the hull's upper edge at -14,
        // so the hull painted afterwards hides the seam. Of a painting 176 wide only the middle 92
        // fit the canvas.
        c.Shadow(hull, 0, -2, 5, .3f).Lay(isle.Paint(), 0, 2, width, width * MapIsle.Height / MapIsle.Width, Shape.Box(0, 12, Width, 56));
        return c.Fill(hull.Grown(2), Canvas.Ink).Wood(hull, 0xB8703E, 3).Brass(Shape.Box(0, -17, 76, 4, 2));
    }
}
