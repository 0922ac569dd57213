namespace Vantoria.Game.Battle.Results.Windows;

// The ranking of the stage, in which the player climbs while the coins are counted.
public partial class QorBattleClearGUI
{
    /// <summary>Rows of the list, empty ones included. Of those only the first is seen.</summary>
    const int ShownRows = 5;

    public SceneObject? battleRankerPrefab;
    public Transform? battleRankerTransform;

    /// <summary>The player's own rank, beside the list; shown when it is too low for the list.</summary>
    public QorBattleRankerGUI? playerRankerScr;

    public Grid? playerRankerUIGrid;

    /// <summary>Caption, list and the ground behind them; a short list stands in the middle of the room for both places.</summary>
    public Transform? RankingPart;

    /// <summary>The ground, as high as the list.</summary>
    public Sprite? RankingGround;

    /// <summary>Height of the ground behind a full list, and of the place for the player's own rank.</summary>
    public float FullGround, OwnPlace;

    /// <summary>Ranking, from the most coins down.</summary>
    internal List<QorBattleRankerGUI> rankers = [];

    /// <summary>The player's rank, from 1.</summary>
    internal int playerRank;

    /// <summary>The player's row in the list.</summary>
    internal QorBattleRankerGUI? playerRankingListScr;

    string playerName = "";

    /// <summary>Coins of the player that were seen last.</summary>
    long playerValue;

    void MakeRanking()
    {
        // A continued battle may be won once more.
        foreach (var row in rankers)
            Destroy(row.Alive()?.Object);
        rankers = [];
        playerName = User.getUserName();
        playerRankingListScr = null;
        playerRank = 0;

        foreach (var entry in Run.StageRanking?.Tables() ?? [])
        {
            // Some may have been spent since the map asked for the ranking, and the player may have another name.
            var isOwn = entry.Int("friend_cd") == User.GetFriendCode();
            AddRanker(entry.Int("rank"), isOwn ? playerName : entry.Text("user_name") ?? "",
                isOwn ? User.Gold : Convert.ToInt64(entry.GetValueOrDefault("value")), entry.Int("friend_cd"), false);
        }
        if (playerRankingListScr == null)
            AddRanker(rankers.Count + 1, playerName, 0, User.GetFriendCode(), false);
        var taken = rankers.Count;
        for (var place = taken; place < ShownRows; place++)
            AddRanker(place, "", 0, 0, true);
        foreach (var row in rankers.Skip(taken + 1))
            row.Object.SetActive(false);
        if (rankers.Count > 0)
            SetRankerPos();
        if (playerRank <= rankers.Count && playerRankingListScr.Alive() is { } climber)
            playerRank = rankers.IndexOf(climber) + 1;

        if (playerRankerScr.Alive() is not { } own)
            return;
        if (playerRank < 1)
            (playerRank, playerValue) = (rankers.Count + 1, 0);
        own.Init(playerRank, playerName, playerValue, true, false);
        // In one place only: the last row of the list would show a lower rank as its own.
        var isInList = playerRank <= rankers.Count;
        own.Object.SetActive(!isInList);
        playerRankingListScr.Alive()?.Object.SetActive(isInList);
        playerRankerUIGrid.Alive()?.Reposition();
        FitGround(isInList ? OwnPlace : 0);
    }

    /// <param name="below">Free room below the full list.</param>
    void FitGround(float below)
    {
        if (playerRankerUIGrid.Alive() is not { } list || RankingPart.Alive() is not { } part || RankingGround.Alive()?.Transform is not { } ground)
            return;
        var missing = Math.Max(ShownRows - rankers.Count(row => row.Object.ActiveSelf), 0) * list.CellHeight;
        ground.LocalScale = ground.LocalScale with { Y = FullGround - missing };
        ground.LocalPosition = ground.LocalPosition with { Y = (missing - FullGround) / 2 };
        part.LocalPosition = part.LocalPosition with { Y = -(missing + below) / 2 };
    }

    void AddRanker(int rank, string rname, long rcoin, int fdcode, bool empty)
    {
        if (Instantiate(battleRankerPrefab, battleRankerTransform) is not { } row)
            return;
        var isPlayer = !empty && fdcode == User.GetFriendCode();
        if (row.Get<QorBattleRankerGUI>() is { } ranker)
        {
            var behind = rankers.FindIndex(other => other.coinCount < rcoin);
            rankers.Insert(behind < 0 ? rankers.Count : behind, ranker);
            ranker.Init(rank, rname, rcoin, isPlayer, empty);
            if (isPlayer)
                playerRankingListScr = ranker;
            row.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        }
        if (isPlayer)
            (playerRank, playerValue) = (rank, rcoin);
        (row.Transform.LocalPosition, row.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
    }

    void SetRankerPos()
    {
        for (var i = 0; i < rankers.Count; i++)
            rankers[i].SetRank(i + 1);
        playerRankerUIGrid.Alive()?.Reposition();
    }

    /// <summary>Climbs one place in each frame, so that the player sees it.</summary>
    void ClimbRanking()
    {
        if (playerRankingListScr.Alive() is not { } own || playerRank <= 1 || playerRank > rankers.Count || own.GetDispCoinCount() == playerValue)
            return;
        playerValue = own.GetDispCoinCount();
        var place = playerRank - 1;
        if (rankers[place - 1].coinCount >= playerValue)
            return;
        (rankers[place - 1], rankers[place]) = (rankers[place], rankers[place - 1]);
        playerRank--;
        SetRankerPos();
    }

    void AddRankingCoins(long coins)
    {
        playerRankerScr.Alive()?.AddCoin1(coins);
        playerRankingListScr.Alive()?.AddCoin1(coins);
    }
}
