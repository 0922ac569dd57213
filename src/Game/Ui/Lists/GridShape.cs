namespace Vantoria.Game.Ui.Lists;

/// <summary>How the icons of a grid stand while the screen lies, or while it is upright.</summary>
/// <param name="Columns">Side by side.</param>
/// <param name="Rows">Kept at a time, of which one lies above the window.</param>
/// <param name="First">Middle of the first icon while the list is at its top.</param>
/// <param name="Pitch">From one icon to the next: to the right, and down.</param>
public readonly record struct GridShape(int Columns, int Rows, Vector3 First, Vector2 Pitch, float Scale = 1)
{
    public Vector3 PlaceOf(int slot) => First + new Vector3(slot % Columns * Pitch.X, -(slot / Columns) * Pitch.Y, 0);

    /// <summary>Rows that so many slots fill.</summary>
    public int RowsOf(int slots) => (slots + Columns - 1) / Columns;
}
