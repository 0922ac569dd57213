namespace Vantoria.Game.Net;

// News, the login bonus, banners, tips and small gifts.
public partial class QorNetWorkDataSave
{
    internal void SaveUserPopup(JsonTable reply)
    {
        if (reply.GetValueOrDefault("popup_data") is not JsonTable popup)
            return;
        popup.Read("news_message", ref Run.AdminMessage);
        // The server tells each help and the gift of the day once. The answer may have been lost with the game, and other windows and lessons may come
        // first on this visit of the map: so the device remembers what the player has seen.
        if (SlotMark.ToldHelps.ValueOr(-1) < 0)
            SlotMark.ToldHelps.Value = Run.TotalFriendRequstCount - popup.Int("friend_point_diff");
        Run.FriendRequstCount = Math.Max(Run.TotalFriendRequstCount - SlotMark.ToldHelps.Value, 0);
        popup.Read("info_count", ref Run.NewNewsCount);
        Run.Calendar.Take(popup);
        SaveWallet(popup, "coin", "cticket", "charged_ticket", "friend_point", "gticket", "nticket");
        if (popup.Table("item") is { } item)
            Rules.SetGetItemInfo(item);
    }

    internal void SaveAdminPopup(JsonTable reply)
    {
        if (reply.ContainsKey("popup_data"))
            Run.AdminMessage = ((JsonTable)reply["popup_data"]!).Text("news_message");
    }

    internal void SaveNewsList(JsonTable reply)
    {
        if (reply.ContainsKey("news_info"))
            AddNews(reply.List("news_info"));
        SaveWallet(reply, "cticket", "charged_ticket", "friend_point", "gticket", "nticket");
        if (reply.List("item") is { } items)
        {
            Run.GetInfoNewItemList.Clear();
            Run.GetInfoNewFlagItemList.Clear();
            foreach (var item in items.Tables())
                Rules.SetGetItemInfoForGetNewsList(item);
        }
        reply.Read("min_friend_req_news_id", ref User.OldNewsID);
        SaveWallet(reply, "coin", "ml");
        UpgradeResultDataForHammer.SaveHammerInfo(reply);
    }

    internal void SaveGetBanner(JsonTable reply) => reply.Read("banner", ref Run.BannerData);

    internal void SaveTicker(JsonTable reply) => reply.Read("ticker", ref Run.TickerData);

    internal void SaveTips(JsonTable reply) => reply.Read("tips", ref Run.TipsData);

    internal void SaveSNSPopUp(JsonTable reply) => SaveWallet(reply, "charged_ticket", "friend_point", "cticket");

    internal void StageReViewWrote(JsonTable reply) => SaveWallet(reply, "charged_ticket", "friend_point");

    internal void SaveUrlSchemePresent(JsonTable reply)
    {
        reply.Read("present_state", ref Run.UrlSchemePresentStat);
        reply.Read("collab_id", ref Run.UrlSchemePresentCollabId);
    }

    internal void SaveCharacterMovie(JsonTable reply)
    {
        if (reply.GetValueOrDefault("character_movie") is JsonList movies)
            Run.CharacterMovieList = movies;
    }

    /// <summary>The news come in pages, the newest first.</summary>
    static void AddNews(JsonList? page)
    {
        if (Run.FirstGetNewsList)
            Run.InfoList = page;
        else if (page != null)
            (Run.InfoList ??= []).AddRange(page);
        Run.FirstGetNewsList = false;
    }
}
