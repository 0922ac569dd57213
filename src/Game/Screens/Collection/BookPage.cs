namespace Vantoria.Game.Screens.Collection;

/// <summary>A part of the stitch book, behind a bookmark. It is made when that is first tapped, and kept.</summary>
public abstract class BookPage : Component
{
    internal BookRoom ListScene { get; private set; }

    public virtual void Init(BookRoom listScene) => ListScene = listScene;

    /// <summary>The bookmark was tapped again.</summary>
    public virtual void SetActiveScene() { }

    /// <summary>Closes a window on the page; false when there is none.</summary>
    internal virtual bool GoBack() => false;

    /// <summary>Called when the book is put away, to release the page's resources.</summary>
    internal virtual void Leave() { }
}
