namespace Vantoria.Game.Ui.Lists;

/// <summary>How the things of a list stand, in one way to hold the device.</summary>
public record GridShape
{
    /// <summary>Side by side.</summary>
    public int Columns = 1;

    /// <summary>Number of rows that exist at a time; one of them lies above the window.</summary>
    public int Rows;

    /// <summary>Middle of the first thing while the list is at its top.</summary>
    public Vector3 First;

    /// <summary>Distance between cells: to the right, and down.</summary>
    public Vector2 Pitch;

    public float Scale = 1;

    public Vector3 PlaceOf(int slot) => First + new Vector3(slot % Columns * Pitch.X, -(slot / Columns) * Pitch.Y, 0);
}
