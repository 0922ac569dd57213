/*
 * Leads one player through letters, friends and the search for friends in a single long test whose
 * parts build on each other. The friend accepted in the letters is counted in the friend list, and
 * the one parted with there is looked up again in the search. Write fills and sends a message
 * sheet, Search types a code on the number buttons, and Read answers the window in front. Steps
 * can therefore not be moved or left out without changing the numbers expected later.
 */
namespace Vantoria.Rooms.Tests;

/// <summary>Uses the post hatch, with neighbours who write, ask and answer.</summary>
public sealed class PostWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    static int Friends => Player.FriendDataList!.Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_accepts_answers_gives_parts_and_finds()
    {
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        // Moves on to area 1, which the map must still show once the letters are closed.
        map.StageIconBaseMoveManager.TapAreaCursorRight();
        game.Run.Seconds(1);
        var letters = game.OpenRoom<QorInfoList>("Info");
        // Gifts that have just come are revealed, and their receipts lie open.
        game.Run.Seconds(1);
        // The condition also acts: each time it is asked it touches a revealed gift away, and it
        // holds only when none is left and the room is no longer busy.
        game.Until(() =>
        {
            if (Objects.First<QorNewItemGet>() is { } reveal)
            {
                // A smaller Z is nearer to the viewer, so the gift must have the smaller one to be
                // seen.
                Assert.True(reveal.Transform.Position.Z < letters.BackButton.Transform.Position.Z, "The room hides the gift.");
                game.TouchAt(new(Screen.Width / 2f, 20));
            }
            return !letters.IsBusy && Objects.First<QorNewItemGet>() == null;
        });
        game.Run.Seconds(1);
        letters.TapBack();
        game.Run.Seconds(1);
        letters.TapTabButton(letters.Tabs.Tabs[(int)QorInfoList.SORT_TYPE.FRIEND]);
        game.Run.Seconds(1);
        Assert.Equal(2, letters.Rows.Shown.Count);
        game.Touch("TapBase");
        game.Touch("TapOkButton");
        Read("TapOK");
        // Taken after the request is accepted, so the new friend is included; the label of the
        // list and the parting are measured against it.
        var friends = Friends;
        Assert.Equal(QorInfoList.INFO_TYPE.FRIEND, ((QorInfoMenu)letters.Rows.Shown[0]).Letter.Type);
        letters.TapTabButton(letters.Tabs.Tabs[(int)QorInfoList.SORT_TYPE.MESSAGE]);
        game.Run.Seconds(1);
        Row(letters, letter => letter.IsOfFriend).TapBase();
        game.Touch("TapOkButton");
        Write(letters.ReturnMessage, "The bells ring!");
        letters.TapBack();
        game.Run.Seconds(1);
        letters.TapBack();
        game.Until(() => Objects.First<QorInfoList>() == null);
        game.Until(() => map.StagePhase == STAGE_PHASE.MENU_OPEN);
        // The map counts what he has left unread, and shows the isle at which he had looked.
        Assert.Equal((1, $"{new LetterBox().CountNew()[0]}"), (map.StageIconBaseMoveManager.NowArea, map.MenuPanelController!.MapNews!.NewInfo.Text));

        var list = game.OpenRoom<QorFriendList>("Friend", "FriendList");
        Assert.Equal($"{friends}/50", list.labelFriendCount.Text);
        game.Touch("TapBase");
        game.Touch("TapMessageButton");
        // Longer than any sheet: it is not sent, and still there.
        Write(list.PopUpSendMessage, new string('鐘', 161), isRefused: true);
        // The refused sheet is still open, so it is filled again without being called up a second
        // time.
        Write(list.PopUpSendMessage, "鐘が鳴ります");

        game.Touch("TapPresentButton");
        game.Run.Seconds(1);
        // Noted before the gift. With 10 at first, 9 are left after it, and the icon in the
        // selection opened next is expected to end in 8.
        var owned = Player.GetItemNumInfo(1000001);
        list.GiftSelect.Parcel.Ask(1000001);
        game.Touch("GiftOKButtonTap");
        Read("TapOK");
        Assert.Equal(owned - 1, Player.GetItemNumInfo(1000001));
        // The bird gone, he stands before his friend again.
        game.Until(() => list.PopUpType == QorFriendList.POPUPTYPE.FRIEND_STATUS);
        game.Touch("TapPresentButton");
        game.Run.Seconds(1);
        Assert.Contains(list.GiftSelect.Pages.Front!.Shown.Values, icon => icon.itemNumDraw!.Text.EndsWith($"{owned - 2}"));

        list.TapBack();
        game.Touch("TapDeletButton");
        Read("TapYes");
        game.Until(() => list.PopUpType == QorFriendList.POPUPTYPE.TOP && Friends == friends - 1);
        // The list still holds the data of the friend just parted with; the code is kept for the
        // search, which takes place in another room.
        var parted = list.FriendData.FriendCode;

        game.Touch("AddFriend");
        // The pattern is also false for null, so this waits both for the room to appear and for
        // its entrance to end.
        game.Until(() => Objects.First<QorAddFriend>() is { SceneMove: false });
        var finding = Objects.First<QorAddFriend>()!;
        Search(Player.GetFriendCode().ToString());
        Read("TapOK");
        // The player's own code stays in the field after it is refused. The loop erases as many
        // digits as the other code has, so it relies on the own code being no longer than that.
        for (var digit = 0; digit < parted.Length; digit++)
            game.Touch("TapErase");
        Search(parted);
        game.Until(() => finding.PopupAddFriend.IsShowDialog);
        Assert.Equal(parted, finding.PopupAddFriend.FrienMenu.FriendData.FriendCode);
        // N0 groups the digits: 12345678 reads 12,345,678 in a culture that uses commas.
        Assert.EndsWith($"{int.Parse(parted):N0}", finding.PopupAddFriend.TitleLabel.Text);
        game.Touch("TapOkButton");
        Read("TapOK");
        finding.TapBack();
        game.Until(() => Objects.First<QorFriendList>() is { SceneMove: false });
        game.Run.Seconds(1);
        Objects.First<QorFriendList>()!.TapBack();
        game.Until(() => Objects.First<QorFriendList>() == null);

        // From the map's menu it leads back there.
        game.OpenRoom<QorAddFriend>("AddFriend").TapBack();
        game.Until(() => Objects.First<QorAddFriend>() == null);
        game.Run.Seconds(1);
        Assert.Null(Objects.First<QorFriendList>());
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>
    /// Throws if no shown letter fits, so a missing letter fails here and not at a later tap.
    /// </summary>
    static QorInfoMenu Row(QorInfoList letters, Func<PostedLetter, bool> fits) =>
        letters.Rows.Shown.Values.Cast<QorInfoMenu>().First(row => fits(row.Letter));

    void Write(QorPopupSendMessage sheet, string words, bool isRefused = false)
    {
        game.Until(() => sheet.IsShowDialog);
        sheet.Message.Text = words;
        game.Run.Seconds(1);
        sheet.TapOkButton();
        Read("TapOK");
        // A refused sheet must still be shown and a sent one be gone; its field keeps the words in
        // both cases.
        Assert.Equal((isRefused, words), (sheet.isShowMove, sheet.Message.Text));
    }

    void Search(string code)
    {
        foreach (var digit in code)
            game.Tap($"{digit}");
        game.Touch("TapSearchButton");
    }

    /// <summary>Reads the messages and questions in front of the room.</summary>
    void Read(string answer)
    {
        // Nothing is touched before a window is drawn. The second after the touch lets the game
        // act on the answer before the caller looks at the result.
        game.Until(() => QorPopUpManager.Instance.CheckDrawPopUp());
        game.Run.Seconds(1);
        game.Touch(answer);
        game.Run.Seconds(1);
    }
}
