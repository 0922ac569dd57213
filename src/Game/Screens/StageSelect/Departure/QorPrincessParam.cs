namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>A line with the effect of one item of the party.</summary>
public class QorPrincessParam : Component
{
    public Label MainLabel;

    /// <summary>Few things have an effect of another kind besides.</summary>
    public Label SubLabel;

    /// <summary>Width that both effects share by their length; 0 where each has its own.</summary>
    public float Room;

    /// <summary>What is printed smaller than this share of its size takes two lines of that size instead, in places that have room for them.</summary>
    public float LeastShare;

    Vector3 fullSize;

    internal void Show(string main, string second, string other)
    {
        var none = Tables.GetText(4000052);
        MainLabel.Text = second == none ? main : main == none ? second : main + QorDataTableManager.Comma + second;
        SubLabel.Text = other == none ? "" : other;
        if (Room <= 0)
            return;
        if (fullSize == Vector3.Zero)
            fullSize = MainLabel.Transform.LocalScale;
        MainLabel.Transform.LocalScale = fullSize;
        const float gap = 10;
        var (first, last) = (WidthOf(MainLabel), WidthOf(SubLabel));
        // Both get as small as they must, and no label is left without a width: that would be any width.
        var share = Math.Min((Room - (last > 0 ? gap : 0)) / Math.Max(first + last, 1), 1);
        MainLabel.MaxLines = share < LeastShare ? 2 : 1;
        if (share < LeastShare)
        {
            MainLabel.Text += last > 0 ? QorDataTableManager.Comma + SubLabel.Text : "";
            (SubLabel.Text, MainLabel.LineWidth) = ("", (int)Room);
            MainLabel.Transform.LocalScale = fullSize * new Vector3(LeastShare, LeastShare, 1);
            return;
        }
        (MainLabel.LineWidth, SubLabel.LineWidth) = ((int)MathF.Ceiling(first * share) + 1, (int)MathF.Ceiling(last * share) + 1);
    }

    static float WidthOf(Label label)
    {
        label.LineWidth = 0;
        return label.RelativeSize.X * label.Transform.LocalScale.X;
    }
}
