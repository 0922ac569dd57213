/*
 * Tests the letter box, the receipts for gifts, the width of a message and the list of read marks.
 * The box test fills the shared InfoList and then changes the player's marks step by step. The
 * same box is asked again each time, so its answers have to follow those marks and not a copy
 * taken at the start.
 */
using static Vantoria.Game.Screens.Friends.Letters.QorInfoList;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Which letters are seen, which are new, and how much goes on a sheet.</summary>
public sealed class LetterTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Letters_lie_behind_their_tabs_until_they_are_thrown_away()
    {
        QorDynamicStatusManager.Instance.InfoList =
        [
            Letter(1, INFO_TYPE.FRIEND), Letter(2, INFO_TYPE.FRIEND), Letter(3, INFO_TYPE.GIFT_PLAYER), Letter(4, INFO_TYPE.GIFT_GM),
            Letter(5, INFO_TYPE.MESSAGE_PLAYER),
            Letter(6, INFO_TYPE.MESSAGE_PLAYER, isGone: true), Letter(7, INFO_TYPE.EVENT_TEXT), Letter(8, INFO_TYPE.ACHIEVEMENT),
        ];
        // The server has forgotten the first request.
        world.User.SetOldNewsID(2);
        // The letter about the quest names only the quest.
        world.Table("mst_quests", "id gift_item_id", "9 55");
        var box = new LetterBox();
        Assert.Equal("8 7 5 4 3 2", On(SORT_TYPE.NEW));
        Assert.Equal(("2", "7 5", "4 3", "8"), (On(SORT_TYPE.FRIEND), On(SORT_TYPE.MESSAGE), On(SORT_TYPE.GIFT), On(SORT_TYPE.ACHIEVEMENT)));
        // The first number is the sum over the tabs; friends, messages, gifts and achievements
        // follow.
        Assert.Equal([6, 1, 2, 2, 1], box.CountNew());
        // All three letters carry item 9, but for the achievement that is a quest's id, which the
        // table turns into its gift 55.
        Assert.Equal([(8, 55), (4, 9), (3, 9)], box.WithGifts().Select(letter => (letter.Id, letter.Gift)));

        world.User.SetReadInfoID(5);
        world.User.SetDeleateInfoID(3);
        // With -1 not even request 2 is left. Letter 5, now read, leaves the NEW tab but stays
        // under its own, while the thrown away letter 3 is gone from both.
        world.User.SetOldNewsID(-1);
        Assert.Equal(("8 7 4", "7 5", "4", ""), (On(SORT_TYPE.NEW), On(SORT_TYPE.MESSAGE), On(SORT_TYPE.GIFT), On(SORT_TYPE.FRIEND)));
        Assert.Equal([3, 0, 1, 1, 1], box.CountNew());

        Assert.True(box.NoteNewest());
        // The first call stored 8 as the newest id, so the second finds nothing newer.
        Assert.False(box.NoteNewest());
        Assert.Equal(8, world.User.GetLastNewsID());

        string On(SORT_TYPE tab) => string.Join(' ', box.On(tab).Select(letter => letter.Id));
    }

    [Fact]
    public void Receipts_count_the_same_things_of_a_day()
    {
        (int Item, int Day)[] things = [(9, 6), (9, 5), (8, 5), (9, 5)];
        List<PostedLetter> gifts = [.. things.Select((gift,
            i) => new PostedLetter(new()
            {
                ["news_id"] = i,
                ["news_type"] = 1,
                ["news_item"] = gift.Item,
                ["news_time"] = $"2026-03-{gift.Day:D2} 10:00:00",
            }))];
        var days = ReceiptList.Write(gifts).Split('・');
        Assert.Equal([" ×2", " ×1"], days[1].Split('\n')[1..3]);
        Assert.Equal([" ×1"], days[2].Split('\n')[1..2]);
    }

    /// <summary>
    /// The line break counts as 1, and an accented letter as 2. The bell takes two UTF-16 units,
    /// each counted as wide, which makes 4.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("Hello\n", 6)]
    [InlineData("鐘é", 4)]
    [InlineData("🔔", 4)]
    public void Wide_letters_take_twice_the_room(string text, int length) => Assert.Equal(length, QorPopupSendMessage.LengthOf(text));

    [Fact]
    public void Full_marks_drop_the_oldest()
    {
        world.User.SetReadInfoID(Enumerable.Range(1, 10_000));
        world.User.SetReadInfoID([9_999, 10_001, 10_002]);
        // 9,999 is already marked and adds nothing. The two new ids make 10,002, so 1 and 2 drop
        // out and 3 becomes the first.
        Assert.Equal((10_000, 3), (world.User.GetReadInfoID().Count, world.User.GetReadInfoID()[0]));
    }

    static JsonTable Letter(int id, INFO_TYPE type, bool isGone = false)
    {
        // The day is made from the id behind a fixed zero, so ids have to be from 1 to 9; a higher
        // id also means a later letter.
        var letter = new JsonTable { ["news_id"] = id, ["news_type"] = (int)type, ["news_item"] = 9, ["news_time"] = $"2026-07-0{id} 12:00:00" };
        if (isGone)
            letter["news_friend"] = new JsonList();
        else if (type is not (INFO_TYPE.GIFT_GM or INFO_TYPE.EVENT_TEXT))
            letter["news_friend"] = new JsonTable { ["friend_cd"] = 100000000 + id };
        return letter;
    }
}
