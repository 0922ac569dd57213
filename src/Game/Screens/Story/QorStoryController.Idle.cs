namespace Vantoria.Game.Screens.Story;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStoryController
{
    /// <summary>Told by the story.</summary>
    public void GotoBattleScene() => WatchEnd = true;
}
