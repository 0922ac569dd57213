namespace Vantoria.Game.Screens.Collection;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class BookTitles
{
    /// <summary>Told by the list when it is done.</summary>
    public void SetMyData() => ListScene.CloseList();
}
