namespace Vantoria.Game.Screens.Collection;

/// <summary>The page of the player's titles. The one that is ticked at the end is worn.</summary>
public partial class BookTitles : BookPage
{
    public QorProfileHornor Hornor;

    public override void Init(BookRoom listScene)
    {
        base.Init(listScene);
        Hornor.endCallObject = Object;
    }

    public override void SetActiveScene() => Hornor.InitStartTitleName();

    /// <summary>The server hears of a change first.</summary>
    internal override bool GoBack()
    {
        Hornor.TapBackButton();
        return true;
    }
}
