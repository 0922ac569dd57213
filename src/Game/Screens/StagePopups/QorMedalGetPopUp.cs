namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Greets the player on the first visit to the casino, and leads in.</summary>
public class QorMedalGetPopUp : MapNotice
{
    public Label Title, Text;

    public override void GoBack(TapBackButtonType type) => Close(() => Map.LeaveFor("Casino"));
}
