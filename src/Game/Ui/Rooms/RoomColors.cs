namespace Vantoria.Game.Ui.Rooms;

/// <summary>Colours of numbers by their meaning, on the paper of all rooms.</summary>
internal static class RoomColors
{
    public static readonly Color Better = new(0x3E / 255f, 0x9A / 255f, 0x3A / 255f), Worse = new(0xD8 / 255f, 0x3A / 255f, 0x3A / 255f);

    /// <summary>Words of a greyed button.</summary>
    public static readonly Color Quiet = new(0x6E / 255f, 0x62 / 255f, 0x84 / 255f);
}
