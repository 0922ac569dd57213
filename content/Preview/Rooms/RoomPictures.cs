/*
 * Lists the templates of all room pictures and holds the helpers that furnish them. All joins
 * single rooms, whole groups and one inhabited room for each look. Make is the common path: it
 * adds a panel, opens the room in it, lets the caller's action fill it and finally adds an
 * OpenedWindow.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

/// <summary>Rooms of the Bellhouse, furnished and with guests.</summary>
internal static partial class RoomPictures
{
    public static IEnumerable<Template> All() =>
        [Bells("RoomBells", tickets: 64), Bells("RoomBellsPoor", tickets: 3), Dressing("RoomDressing"), Bunks(), Forge("RoomForge"),
            .. PatientBells(), .. Forging(), Forge("RoomForgeEmpty", isEmpty: true), Forge("RoomForgeCount", isCounting: true), Letters(),
            .. RoomLook.All.Select(Waiting)];

    /// <summary>
    /// The action runs inside the template's own callback, after the room is open, so it can rely
    /// on both the room and the panel.
    /// </summary>
    static Template Make(string name, RoomLook look, Action<Room, Panel> fill) => Author.Template(name, o =>
    {
        var screen = o.With<Panel>();
        fill(Room.Open(o, look, screen, ""), screen);
        // Bars show how much there is to scroll.
        o.With<OpenedWindow>();
    });

    /// <summary>A room as it slides in, with its inhabitants.</summary>
    static Template Waiting(RoomLook look) => Make("Room_" + look.Name, look, (room, _) => room.Stage.Stands(Hosts[look], 0, 4, 140, 122));

    /// <summary>
    /// Each look in RoomLook.All needs an entry here, since Waiting reads by index and a missing
    /// key throws.
    /// </summary>
    static readonly Dictionary<RoomLook, string> Hosts = new()
    {
        [RoomLook.BunkRoom] = "Tam", [RoomLook.DressingLoft] = "Kite Dress", [RoomLook.ForgeShed] = "Flint",
        [RoomLook.KettleKitchen] = "Sorrel", [RoomLook.Nest] = "Felt Fox", [RoomLook.BellLoft] = "Wren", [RoomLook.MedalHouse] = "Copper",
        [RoomLook.PostHatch] = "Quill", [RoomLook.SamplerWall] = "Brisa", [RoomLook.StitchBook] = "Yarrow",
    };

    /// <summary>
    /// The separators come from the current culture: 1200 becomes "1,200" in English.
    /// </summary>
    static void Shows(this Label counter, int count) => counter.Text = $"{count:N0}";

    /// <summary>An icon as lists have it.</summary>
    static SceneObject Icon(this SceneObject o, int id, float x, float y, float size, string level = "", string mark = "",
        bool isChosen = false, float grey = 0)
    {
        // The parts are laid out for an icon of 96 units and scaled together, so a size of 48
        // halves everything, and the offsets below stay in units of the full icon.
        var icon = o.Child("Icon" + id).At(x, y).Scaled(size / 96, size / 96);
        if (isChosen)
            icon.Bit("chosen", 0, 0, 100, 100, 1);
        icon.Owned(id, 0, 0, 96);
        if (grey > 0)
            icon.Bit("grey", 0, 0, 100, 100, 5).Alpha = grey;
        // Texts of more than three characters get the smaller print: "123" is set at 25, "1,234"
        // at 21.
        if (level != "")
            icon.Text("Level", level, 46, 27, level.Length > 3 ? 21 : 25, Ink.Number, pivot: Pivot.Right).Depth = 6;
        if (mark != "")
            icon.Bit(mark, -36, 36, 32, 32, 6);
        return icon;
    }
}
