namespace Vantoria.Game.Screens.StageSelect.Menu;

/// <summary>The buttons of ships that are there on some days only. Whichever are shown stand side by side.</summary>
public class ShipRow : Component
{
    /// <summary>In their order. Each is laid out as if all were there, with its button as its only child.</summary>
    public QorScreenRotationStretch[] Ships = [];

    /// <summary>On a lying screen the note about a recipe hangs before them, once the player can cook.</summary>
    public float NoteWidth;

    (Vector3 Lying, Vector3 Upright)[]? berths;

    internal void CloseUp()
    {
        berths ??= [.. Ships.Select(ship => (ship.positionH, ship.positionV))];
        var gap = User.GetTutorialsList(TutorialsType2.ItemMixed) ? default : new Vector3(NoteWidth, 0, 0);
        var place = 0;
        foreach (var ship in Ships)
        {
            (ship.positionH, ship.positionV) = (berths[place].Lying - gap, berths[place].Upright);
            ship.ChangeScreenRotationStretch();
            if (ship.Transform[0].Object.ActiveSelf)
                place++;
        }
    }
}
