namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>A limited ranking that is over.</summary>
public class QorRankingHistoryObject : Component
{
    const int PlaceText = 2003011;

    public Label Title, Days;

    /// <summary>The player's own place, if he took part.</summary>
    public Label Place;

    QorRankingHistoryList list;
    Contest contest;

    internal void UpdateRankingHistoryButton(QorRankingHistoryList owner, Contest shown)
    {
        (list, contest) = (owner, shown);
        (Title.Text, Days.Text) = (shown.Name, shown.Days());
        Place.Text = shown.OwnPlace > 0 ? Tables.GetText(PlaceText).Replace("%d", $"{shown.OwnPlace}") : "";
    }

    public void TapRankingHistoryButton() => list.TapRankingHistoryButton(contest);
}
