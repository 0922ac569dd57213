using System.Globalization;
using Vantoria.Game.Screens.Friends.Rankings;
using static Vantoria.Game.Screens.Friends.Letters.QorInfoList;

namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>A letter as the server has told it.</summary>
internal readonly record struct PostedLetter(JsonTable News)
{
    const int WardensText = 300000012;

    /// <summary>The larger the newer.</summary>
    public int Id => News.Int("news_id");

    public INFO_TYPE Type => (INFO_TYPE)News.Int("news_type");

    public int Seconds => Rules.ConvertTimeString(News.Text("news_time") ?? "");

    public string Time => Written(Tables.GetText(Contest.DayPattern) + " HH:mm");

    public string Day => Written(Tables.GetText(Contest.DayPattern));

    public string Name => News.Text("news_name") ?? "";

    public string Message => News.Text("news_message") ?? "";

    public int Item => News.Int("news_item");

    /// <summary>The thing that came with it; letters about quests name only the quest. 0 for none.</summary>
    public int Gift => Type switch
    {
        INFO_TYPE.GIFT_PLAYER or INFO_TYPE.GIFT_GM or INFO_TYPE.EVENT_IMAGE => Item,
        INFO_TYPE.ACHIEVEMENT => Tables.GetIntFromLabel("mst_quests", Item, "gift_item_id"),
        _ => 0,
    };

    /// <summary>The item that a gift has replaced; 0 for none.</summary>
    public int ItemBefore => Math.Max(News.Int("news_item_prev"), 0);

    public int Text => News.Int("news_text");

    /// <summary>Null for letters that no player has written.</summary>
    public JsonTable? Friend => News.GetValueOrDefault("news_friend") as JsonTable;

    public string FriendCode => Friend is { } friend ? $"{friend.Int("friend_cd")}" : "";

    /// <summary>The sender has deleted his account.</summary>
    public bool IsFromNobody => News.GetValueOrDefault("news_friend") is JsonList;

    public bool IsOfFriend => User.GetFriendData(FriendCode) != null;

    /// <summary>Gifts and notices without a sender come from the wardens.</summary>
    public string Sender => Type is INFO_TYPE.GIFT_GM or INFO_TYPE.EVENT_TEXT ? Tables.GetText(WardensText) : Name;

    public string Title => Tables.GetText(News.Int("news_title")).Replace("%s", Sender, StringComparison.OrdinalIgnoreCase)
        .Replace("%n", "", StringComparison.OrdinalIgnoreCase);

    /// <summary>What it is about. Letters about quests all have the same title, and an accepted request asks for nothing any more.</summary>
    public string Subject => Type == INFO_TYPE.ACHIEVEMENT ? OfQuest("mQuestInfoTxtID") : Type == INFO_TYPE.FRIEND && IsOfFriend ? Wish : Title;

    /// <summary>Text of a friend request, and the one for a request that was accepted meanwhile.</summary>
    public string Wish => Tables.GetText(Text + (IsOfFriend ? 1 : 0)).Put("%s", Name);

    /// <summary>A text of the quest that was completed.</summary>
    public string OfQuest(string column) => Tables.GetText(Tables.GetIntFromLabel("mst_quests", Item, column)).Replace("\n", "");

    /// <summary>
    /// By the player's clock; the server may be in another zone. The few seconds in which a reply travels are no difference between zones.
    /// </summary>
    string Written(string format) => Seconds < 0 ? ""
        : DateTime.UnixEpoch.AddSeconds(Seconds).AddMinutes(-Math.Round(Rules.ServerTime.Ahead / 60.0)).ToString(format, CultureInfo.InvariantCulture);
}
