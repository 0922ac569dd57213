namespace Vantoria.Game.Screens.StageSelect.Menu;

/// <summary>The buttons of ships that are there on some days only. Whichever are shown stand side by side.</summary>
public class ShipRow : Component
{
    /// <summary>In their order. Each is laid out as if all were there, with its button as its only child.</summary>
    public QorScreenRotationStretch[] Ships = [];

    /// <summary>On a lying screen the note about a recipe hangs before them, once the player can cook.</summary>
    public float NoteWidth;

    /// <summary>From the left edge of a lying screen to the first of the row, and what the jetty on the right takes.</summary>
    public float Left, Jetty;

    /// <summary>Between ships above the row, and their height over it.</summary>
    const float Pitch = 69, Above = 80;

    (Vector3 Lying, Vector3 Upright)[]? berths;

    internal void CloseUp()
    {
        berths ??= [.. Ships.Select(ship => (ship.positionH, ship.positionV))];
        var gap = User.GetTutorialsList(TutorialsType2.ItemMixed) ? default : new Vector3(NoteWidth, 0, 0);
        // On short screens the last ones would lie behind the jetty: they stand above the row.
        var end = ScreenMeasures.DesignHeight * Math.Max(Screen.Width, Screen.Height) / Math.Min(Screen.Width, Screen.Height) - Left - Jetty;
        var (place, above) = (0, 0);
        foreach (var ship in Ships)
        {
            var isShown = ship.Transform[0].Object.ActiveSelf;
            var lying = berths[place].Lying - gap;
            if (lying.X > end)
            {
                lying = new(end - above * Pitch, Above, lying.Z);
                above += isShown ? 1 : 0;
            }
            (ship.positionH, ship.positionV) = (lying, berths[place].Upright);
            ship.ChangeScreenRotationStretch();
            if (isShown)
                place++;
        }
    }
}
