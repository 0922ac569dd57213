namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorTitleList
{
    /// <summary>Told by the list; this screen shows nothing else of the player.</summary>
    public void SetMyData() { }
}
