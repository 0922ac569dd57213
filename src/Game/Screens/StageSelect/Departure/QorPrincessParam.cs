namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>A line that tells what a thing of the party gives.</summary>
public class QorPrincessParam : Component
{
    public Label MainLabel;

    /// <summary>Few things have an effect of another kind besides.</summary>
    public Label SubLabel;

    internal void Show(string main, string second, string other)
    {
        var none = Tables.GetText(4000052);
        MainLabel.Text = second == none ? main : $"{main}, {second}";
        SubLabel.Text = other == none ? "" : other;
    }
}
