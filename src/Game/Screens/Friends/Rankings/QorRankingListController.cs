namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>All entries of a ranking: two on the podium, the others in the list, and the player himself always in sight.</summary>
public class QorRankingListController : Component
{
    const float InfoDepth = -1200;

    public PostRoom Room;
    public RowList Rows;
    public PodiumPlace[] Podium = [];

    /// <summary>The player's own place, below the list.</summary>
    public QorRankingSubViewChildListItem Own;

    /// <summary>In its place when the contest has ended without him.</summary>
    public SceneObject? WithoutHim;

    /// <summary>The ranking has no entries, or only those on the podium.</summary>
    public SceneObject EmptyMessageObj;

    /// <inheritdoc cref="EmptyMessageObj"/>
    public SceneObject? NobodyElse;

    /// <summary>Stands on the rug while the podium is empty.</summary>
    public SceneObject? Host;

    public Template CharaInfoPrefab;

    List<RankedPlayer> players = [];
    QorGeneralCharacterInfo? info;

    internal bool IsInfoOpen => info.Alive() != null;

    internal void Init()
    {
        var rows = QorRankingListItemPoolManager.Instance;
        Rows.Recycle = rows.RecycleRankingListItem;
        Rows.Make = place =>
        {
            if (rows.CreateRankingListItem().Alive()?.Get<QorRankingSubViewChildListItem>() is not { } row)
                return null;
            row.RankingListController = this;
            row.Show(players[place + Podium.Length]);
            return row;
        };
        Own.RankingListController = this;
        foreach (var place in Podium)
            place.Plate.RankingListController = this;
    }

    internal void StartCreateRankingList(List<RankedPlayer> list)
    {
        players = list;
        for (var i = 0; i < Podium.Length; i++)
            Podium[i].Show(players.ElementAtOrDefault(i));
        Host.Alive()?.SetActive(players.Count == 0);
        var rest = Math.Max(players.Count - Podium.Length, 0);
        Rows.Show(rest, fromTop: true);
        EmptyMessageObj.SetActive(players.Count == 0);
        NobodyElse.Alive()?.SetActive(players.Count > 0 && rest == 0);
        var own = players.Find(player => player.IsOwn);
        Own.Object.SetActive(own != null);
        WithoutHim.Alive()?.SetActive(own == null && players.Count > 0);
        if (own != null)
            Own.Show(own);
    }

    /// <summary>Gives everything back.</summary>
    internal void StopCreateRankigItem()
    {
        players = [];
        Rows.Clear();
        foreach (var place in Podium)
            place.Show(null);
        Host.Alive()?.SetActive(true);
    }

    internal void GoFriendStatusView(RankedPlayer player)
    {
        if (player.Code >= 0)
            Room.DrawFriendStatus($"{player.Code}");
    }

    internal void TapMemberJobIcon(int job)
    {
        if (Room.IsBusy || Instantiate(CharaInfoPrefab, Room.WindowBase!.Transform) is not { } made)
            return;
        info = made.At(0, 0, InfoDepth).Get<QorGeneralCharacterInfo>()!;
        (info.EndTarget, info.EndFunction) = (Object, nameof(EndPreview));
        info.SetRakingSceneFlg(true);
        info.SetCharaInfo(job, QorGeneralCharacterInfo.INFO_TYPE.DEFAULT);
    }

    /// <summary>Told by the panel when it has closed.</summary>
    public void EndPreview()
    {
        Destroy(info.Alive()?.Object);
        info = null;
    }
}
