namespace Vantoria.Game.Screens.Title;

/// <summary>The pages that explain the game, as a list.</summary>
public class QorOtherHowToPlay : QorOtherBase
{
    /// <summary>The same list for a screen that is held the other way.</summary>
    public QorOtherHowToPlay? OtherHowToPlay;

    /// <summary>0 while no page is open.</summary>
    internal int InfoType;

    public new void Active(bool sw) { }
}
