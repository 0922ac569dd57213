/*
 * Lists finished contests and hands the tapped one to the ranking scene through
 * Run.LimitRankingDataID. Init must come before UpdateRankingHistoryScene, since it reads the
 * contests and tells Rows how to make a row from an index into them.
 */
namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>The limited rankings that are over.</summary>
public class QorRankingHistoryList : Component
{
    public QorRankingScene2 RankingScene2;
    public RowList Rows;

    /// <summary>Which one was shown before; it is again when this list is left.</summary>
    internal int OldLimitRankingID;

    Contest[] past = [];

    internal void Init()
    {
        var rows = QorRankingListItemPoolManager.Instance;
        Rows.Recycle = rows.RecycleRankingHistoryObject;
        Rows.Make = place =>
        {
            if (rows.CreateRankingHistoryObject().Alive()?.Get<QorRankingHistoryObject>() is not { } row)
                return null;
            row.UpdateRankingHistoryButton(this, past[place]);
            return row;
        };
        past = [.. Contest.Past];
    }

    internal void UpdateRankingHistoryScene() => Rows.Show(past.Length);

    internal void TapRankingHistoryButton(Contest contest)
    {
        // The scene's Open checks this too, but only after the ID and FromToRankingHistory would
        // have changed.
        if (RankingScene2.IsBusy)
            return;
        Run.LimitRankingDataID = contest.Id;
        RankingScene2.TapRankingHistoryButton();
    }
}
