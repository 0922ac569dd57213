namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class SelectStagingServer
{
    public void OnClickCancelButton() => Close();
}
