namespace Vantoria.Game.Ui;

/// <summary>The small button that opens a page of help.</summary>
public partial class QorHelpButton : Component
{
    public int HelpID;

    /// <summary>Called when the button is tapped, and when the help closes.</summary>
    internal TutorialCallBack? tcb, ccb;
}
