namespace Vantoria.Game.Screens.StagePopups;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorMenuPanelController
{
    public MENU_STATE GetMenuState() => MenuState;
}
