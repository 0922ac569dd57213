namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>A line that tells what a thing of the party gives.</summary>
public class QorPrincessParam : Component
{
    public Label MainLabel;

    /// <summary>Few things have a second effect, or one of another kind: the line is then left to the first.</summary>
    public Label MainLabel2, SubLabel;

    internal void Show(string main, string second, string other)
    {
        var none = Tables.GetText(4000052);
        MainLabel.Text = main;
        MainLabel2.Text = second == none ? "" : second;
        SubLabel.Text = other == none ? "" : other;
    }
}
