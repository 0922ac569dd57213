namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>A limited ranking that is over.</summary>
public class QorRankingHistoryObject : Component
{
    public Label Title, Days;

    QorRankingHistoryList list;
    Contest contest;

    internal void UpdateRankingHistoryButton(QorRankingHistoryList owner, Contest shown)
    {
        (list, contest) = (owner, shown);
        (Title.Text, Days.Text) = (shown.Name, shown.Days());
    }

    public void TapRankingHistoryButton() => list.TapRankingHistoryButton(contest);
}
