namespace Vantoria.Game.Screens.Shop;

/// <summary>Shows what the player has just taken from a shelf, and how much of it is owned now.</summary>
public class PrizeThanks : RoomWindow
{
    const int NameText = 2021215;

    public IconPlace Icon;
    public Label ItemName, Facts;

    internal void Show(Prize prize, int count)
    {
        Icon.Show(prize.Item);
        (ItemName.Text, Facts.Text) = (Tables.GetText(NameText, [Tables.GetItemNameFromID(prize.Item), $"{count:N0}"]), prize.Facts);
        Open();
    }
}
