namespace Vantoria.Game.Screens.Collection;

/// <summary>A part of the stitch book, behind a bookmark. It is made when that is first tapped, and kept.</summary>
public abstract class BookPage : Component
{
    internal BookRoom ListScene { get; private set; }

    public virtual void Init(BookRoom listScene) => ListScene = listScene;

    /// <summary>The bookmark was tapped again.</summary>
    public virtual void SetActiveScene() { }

    /// <summary>Closes what is open on the page; false when the book may close the page itself.</summary>
    internal virtual bool GoBack() => false;

    /// <summary>The page is out of sight: what it borrowed goes back.</summary>
    internal virtual void Leave() { }
}
