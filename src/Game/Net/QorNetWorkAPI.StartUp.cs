/*
 * Builds the requests for the start data, the world map and stages, news, popups, tips, tickets
 * and the server time, and fetches banners and ticker. Most go through Ask with a function that
 * builds their members. GetBanner, GetTicker and Knock call StartConnectGetBanner on Instance
 * instead, with an empty table and a newly generated password. GetTips, GetBanner and GetTicker
 * share the flag isGetBanner and set it before they start their request. Knock uses the banner
 * request only for its code: s_OK gives true, any other code false.
 */
namespace Vantoria.Game.Net;

// Requests at the start of the stage select, and notices.
public partial class QorNetWorkAPI
{
    /// <summary>
    /// Sends the same request name and members as ReGetStartGameData, plus fdn, the number of
    /// favorite dresses. The ConnectType is what tells the two replies apart.
    /// </summary>
    public void GetStartGameData(NetWorkCallBack _cb) => AskStartData(ConnectType.GetStartGameData, _cb, () =>
    {
        var members = StartData();
        // Adding to the table is harmless to the other caller, because StartData creates a new one
        // at each call.
        members["fdn"] = User.FavoriteDressIDList.Count;
        return members;
    });

    /// <summary>Requests the start data again while the game runs.</summary>
    public void ReGetStartGameData(NetWorkCallBack _cb) => AskStartData(ConnectType.ReGetStartGameData, _cb, StartData);

    /// <summary>
    /// The enums are cast to int here and in the methods below because TextOf knows only int, long,
    /// float and string; an uncast enum would go out as an empty text.
    /// </summary>
    public void WorldMap(NetWorkCallBack _cb) => Ask("world_map", ConnectType.WorldMap, _cb, () => new()
    {
        ["news_id"] = User.LastNewsID,
        ["lang_type"] = (int)User.getLaungage(),
        ["rt"] = (int)QorSceneManager.Instance.ScreenAcpect,
    });

    public void GetStageInfo(NetWorkCallBack _cb) => Ask("getstageinfo", ConnectType.GetStageInfo, _cb);

    public void GetStageDetail(int _area, int _stage, int _type, NetWorkCallBack _cb) =>
        Ask("getstagedetail", ConnectType.GetStageDetail, _cb, () => new()
        {
            ["area"] = _area,
            ["stage"] = _stage,
            ["stage_type"] = _type,
        });

    /// <summary>Requests all news the first time, then only newer ones.</summary>
    public void GetNewsList(NetWorkCallBack _cb) =>
        Ask("getnewslist", ConnectType.GetNewsList, _cb, () => new() { ["news_id"] = Run.FirstGetNewsList ? 0 : User.LastNewsID });

    /// <summary>
    /// Unlike GetNewsList, it sends LastNewsID even the first time.
    /// </summary>
    public void GetUserPopup(NetWorkCallBack _cb) => Ask("user_popup", ConnectType.UserPopup, _cb, () => new()
    {
        ["news_id"] = User.LastNewsID,
        ["lang_type"] = (int)User.getLaungage(),
    });

    public void GetAdminPopup(NetWorkCallBack _cb) =>
        Ask("admin_popup", ConnectType.AdminPopup, _cb, () => new() { ["lang_type"] = (int)User.getLaungage() });

    public void GetTips(NetWorkCallBack _cb)
    {
        // Cleared before the request starts, since an earlier GetBanner may have left it true.
        isGetBanner = false;
        Ask("tips", ConnectType.Tips, _cb);
    }

    public void GetCharacterMoive(NetWorkCallBack _cb) => Ask("character_movie", ConnectType.CharacterMovie, _cb);

    /// <param name="_hash">Hash of the client's schedule.</param>
    public void GetEventStageLocalNotification(string _hash, NetWorkCallBack _cb) =>
        Ask("get_event_stage_push", ConnectType.GetEventStageLocalNotification, _cb, () => new() { ["esph"] = _hash });

    public void GetTicketData(NetWorkCallBack _cb, int agetype) => Ask("getticketdata", ConnectType.GetTicketData, _cb, () => new()
    {
        ["country_type"] = (int)User.getLaungage(),
        ["platform_type"] = (int)User.TerminalType,
        ["friend_cd"] = User.GetFriendCode(),
        ["age_type"] = agetype,
    });

    /// <summary>
    /// The client's local time goes out as fourteen digits from year to second, with hours from 00
    /// to 23 and neither separators nor time zone. It is read when the members are built, not when
    /// the method is called.
    /// </summary>
    public void GetServertime(NetWorkCallBack _cb) =>
        Ask("get_server_time", ConnectType.GetServerTime, _cb, () => new() { ["nct"] = Clock.Local.ToString("yyyyMMddHHmmss") });

    /// <summary>The title's banners, beside the queue: no failure disturbs the player.</summary>
    public void GetBanner(NetWorkCallBack _cb)
    {
        // Must precede the start of the connection, so that the flag is already true for code that
        // runs during it. It stays true until GetTips or GetTicker clears it.
        isGetBanner = true;
        Instance.StartConnectGetBanner([], "banner", _cb, false, ConnectType.GetBanner, Instance.GeneratePassword());
    }

    /// <summary>The running text of the stage select, beside the queue.</summary>
    public void GetTicker(NetWorkCallBack _cb)
    {
        isGetBanner = false;
        Instance.StartConnectGetBanner([], "ticker", _cb, false, ConnectType.Ticker, Instance.GeneratePassword());
    }

    /// <summary>Whether the server is there; no failure disturbs the player.</summary>
    public void Knock(Action<bool> heard) => Instance.StartConnectGetBanner([], "banner", code => heard(code == ErrorCode.s_OK), true,
        ConnectType.GetBanner, Instance.GeneratePassword());

    /// <summary>
    /// Keeps the request name and the logging the same for the first and the repeated request;
    /// callers differ only in type and members. The log lines are skipped if there is no log
    /// manager.
    /// </summary>
    void AskStartData(ConnectType type, NetWorkCallBack callback, Func<JsonTable> members)
    {
        Ask("getstartgamedata", type, callback, members);
        QorLogManager.Instance?.Log($"country_type->{User.getLaungage()}");
        QorLogManager.Instance?.Log($"platform_type->{User.TerminalType}");
    }

    /// <summary>
    /// Members common to both start requests. The counts ending in _V belong to the port_ keys and
    /// those ending in _H to the land_ keys; keep these pairs together when adding a banner.
    /// </summary>
    static JsonTable StartData() => new()
    {
        ["country_type"] = (int)User.getLaungage(),
        ["platform_type"] = (int)User.TerminalType,
        ["more_count"] = User.TapMoreNum,
        ["sns_invit_count"] = User.SNSInviteNum,
        ["port_battle_banner"] = BracketList(User.TapBattleBannerNum_V),
        ["land_battle_banner"] = BracketList(User.TapBattleBannerNum_H),
        ["port_title_banner"] = BracketList(User.TapTitleBannerNum_V),
        ["land_title_banner"] = BracketList(User.TapTitleBannerNum_H),
    };
}
