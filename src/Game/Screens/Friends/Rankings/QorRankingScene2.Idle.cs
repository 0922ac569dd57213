namespace Vantoria.Game.Screens.Friends.Rankings;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorRankingScene2
{
    /// <summary>The player was away.</summary>
    public void NotifyFinishResumeUpdate() => isOutdated = wasHeld;
}
