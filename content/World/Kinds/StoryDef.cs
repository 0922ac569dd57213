namespace Vantoria.Content.World.Kinds;

/// <summary>A story on the way through the isles, shown before a stage is first entered or after it is first won.</summary>
/// <param name="Title">Text id of its name in the collection; the pages follow.</param>
/// <param name="Stage">0 when only the stitch book tells it.</param>
internal sealed record StoryDef(string Name, int Title, int Stage, bool IsAfter = false)
{
    public static readonly StoryDef
        Opening = new("P_Story_Opening", 2095200, 101), FirstBell = new("P_Story_FirstBell", 2095220, 107, IsAfter: true),
        Lamps = new("P_Story_Lamps", 2095230, 201), Lanterns = new("P_Story_Lanterns", 2095240, 207, IsAfter: true),
        Locks = new("P_Story_Locks", 2095250, 301), Drowned = new("P_Story_Drowned", 2095260, 307, IsAfter: true),
        Kiln = new("P_Story_Kiln", 2095270, 401), Thunder = new("P_Story_Thunder", 2095280, 405),
        LastBell = new("P_Story_LastBell", 2095290, 407, IsAfter: true),
        // Told when the way to the planets is taken for the first time, and not again on this stage.
        Moon = new("P_S1_1", 2095300, 201101),
        // Listed in the table of further stories.
        DuskGuest = new("P_Story_DuskGuest", 2095305, 0);

    public static StoryDef[] All => [.. Planets.All.SelectMany(planet => planet.Stories).Select(story => story.About), Opening, FirstBell, Lamps, Lanterns, Locks, Drowned, Kiln, Thunder, LastBell, Moon, DuskGuest];
}
