namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>A line with the effect of one item of the party.</summary>
public class QorPrincessParam : Component
{
    public Label MainLabel;

    /// <summary>Few things have an effect of another kind besides.</summary>
    public Label SubLabel;

    internal void Show(string main, string second, string other)
    {
        var none = Tables.GetText(4000052);
        MainLabel.Text = second == none ? main : main + QorDataTableManager.Comma + second;
        SubLabel.Text = other == none ? "" : other;
    }
}
