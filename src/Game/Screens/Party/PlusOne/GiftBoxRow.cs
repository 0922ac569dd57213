namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>A kind of gift box, and how many of it there are.</summary>
public class GiftBoxRow : Component
{
    const int Range = 2022007;

    public IconPlace Icon;
    public Label ItemName, Words, Count;

    Action tapped;

    public void TapRow() => tapped();

    internal void Show(GiftBox box, Action tapped)
    {
        this.tapped = tapped;
        Icon.Show(box.Id);
        ItemName.Text = Tables.GetItemNameFromID(box.Id);
        Words.Text = Tables.GetText(Range).Replace("%p0", $"{box.CapMin}").Replace("%p1", $"{box.CapMax}");
        Count.Text = $"×{box.Num}";
    }
}
