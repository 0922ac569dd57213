namespace Vantoria.Game.Screens.StageSelect.Menu;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectMenuController
{
    public void TapTicketGuideButton() => TapEventButton();

    public void TapTicketButton(SceneObject control) => TapMenuButton("Ticket");
}
