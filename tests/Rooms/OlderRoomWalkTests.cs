/*
 * Visits the loft, the bells, the ranking and the collection of the older map and checks that what
 * a screen shows agrees with the player's data. Four of the five tests begin with Open, which
 * makes a game for a player who owns everything and can have one named request refused. Where a
 * refusal is planned, the test repeats the action and expects exactly one logged error at the end.
 * The other test makes its own game, because it needs a player who has not yet been through the
 * tutorial.
 */
using Vantoria.Game.Screens.Friends.Profile;
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Rooms.Tests;

/// <summary>The rooms of the older map do their business, and the server hears of it.</summary>
public sealed class OlderRoomWalkTests : IDisposable
{
    /// <summary>The server refuses one request, and the game goes on.</summary>
    const string Refusal = "=10000087";

    const int GreatBell = 2;

    /// <summary>
    /// Each test has to set this before it does anything else, through Open or by itself, because
    /// the helpers and Dispose use it.
    /// </summary>
    WalkedGame game = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_is_put_on_in_the_loft_is_told_when_it_is_left_and_once_more_after_a_refusal()
    {
        var loft = Open<QorEquipScene>(SCENE.EQUIP, "changeuserequip" + Refusal);
        game.Tap("Tab1");
        game.Run.Seconds(1);
        game.Tap("Dress");
        game.Run.Seconds(2);
        var (old, list) = (loft.Deck.DressID, loft.EqipChange);
        // Takes the first entry without a check mark, that is, a dress other than the worn one;
        // otherwise old and new could not be told apart below.
        list.Pages.Front!.Tapped!(list.Pages.Front.Shown.Keys.First(place => !list.Pages.Front.Shown[place].CheckIcon!.Enabled));
        // Read before the button is touched, since equipping sets the selection back to 0.
        var dress = list.SelectItemID;
        game.Touch("TapEquipButton");
        game.Run.Seconds(1);
        // The change is so far known to the loft only; the player's data follow when the loft is
        // left.
        Assert.Equal((dress, old, 0), (loft.Deck.DressID, Player.GetPrincessItemId(), list.SelectItemID));

        // The first step back leaves the list, and the second leaves the loft and sends the
        // change, which is refused.
        loft.TapBack();
        game.Run.Seconds(1);
        loft.TapBack();
        game.Touch("TapOK");
        game.Run.Seconds(1);
        // The loft stays open and usable, and the player still wears the old dress. The next step
        // back sends the same change again.
        Assert.Equal((false, old), (loft.IsBusy, Player.GetPrincessItemId()));
        loft.TapBack();
        game.Until(Eyes.IsOnMap);
        Assert.Equal(dress, Player.GetPrincessItemId());

        // The party screen lends a deck, and tells the server itself.
        var handover = QorDynamicStatusManager.Instance.Handover;
        // Copies are lent, so that nothing done in the loft can reach the player's decks directly.
        // The last argument picks the deck to dress, here the second.
        handover.DressParty([.. Player.GetDeckInfo()!.Select(deck => deck.Copy())], 0, 1);
        loft = game.OpenOlder<QorEquipScene>(SCENE.EQUIP);
        loft.Deck.DressID = old;
        loft.TapBack();
        game.ReadNews(() => Objects.First<QorPartyScene>()?.IsBusy == false);
        // The dress arrives in deck 1 of the party screen, which opens again by itself after the
        // loft.
        Assert.Equal(old, Objects.First<QorPartyScene>()!.DeckInfo[1].DressID);
        // The refusal.
        Assert.Single(game.Run.Errors);
    }

    [Fact]
    public void A_bell_gives_what_it_is_paid_for_and_can_be_rung_again_after_a_refusal()
    {
        var loft = Open<QorSlotScene>(SCENE.SLOT, "SlotRun" + Refusal);
        var bell = loft.slotMenuScr;
        // Bells of other kinds are rung elsewhere.
        Assert.InRange(loft.topMenuScr.Bells.Shown.Count, 2, 5);
        loft.PushSlotButton(GreatBell);
        game.Touch("PushLineup");
        game.Until(() => loft.SlotLineupInfo.IsOpen);
        game.Run.Seconds(1);
        // This step back closes only the lineup; the bell's menu stays, as the next button belongs
        // to it.
        loft.TapBack();
        game.Run.Seconds(1);

        var tickets = Player.ChargedTicketNum;
        game.Touch("PushSlot1Button");
        game.Touch("TapOK");
        game.Until(() => !loft.IsBusy);
        // A refused ring costs nothing and leaves the menu ready for another try.
        Assert.Equal((QorSlotScene.SlotMode.SlotMenu, tickets), (loft.slotMode, Player.ChargedTicketNum));

        // Ten things cost 50 tickets. They are already paid while the bell still turns.
        game.Touch("PushSlot10Button");
        game.Until(() => bell.NowRotationEffect);
        Assert.Equal((10, tickets - 50), (bell.m_ResultSlotItemDatas.Count, Player.ChargedTicketNum));
        game.TouchAt(new(5, 5));
        // The show halts at the end of each presentation until the screen is touched, so the loop
        // touches whenever that point is reached and stops when the loft is free.
        game.Until(() =>
        {
            if (bell.ItemGetEndPerform)
                game.TouchAt(new(5, 5));
            return !loft.IsBusy;
        });
        loft.TapBack();
        game.Run.Seconds(1);
        loft.TapBack();
        game.Until(Eyes.IsOnMap);

        // An advertisement leads to its bell.
        QorDynamicStatusManager.Instance.EventSlotMainFrameIndex = GreatBell;
        // The index set before makes the loft open directly in the menu of that bell, without a
        // choice from the list.
        Assert.Equal(QorSlotScene.SlotMode.SlotMenu, game.OpenOlder<QorSlotScene>(SCENE.SLOT).slotMode);
        Assert.Single(game.Run.Errors);
    }

    [Fact]
    public void Whoever_rings_for_the_first_time_is_led_on_to_the_dressing_loft()
    {
        game = new();
        game.EnterMap();
        // Marks all tutorials as done but one. The shift binds tighter than the exclusive or, so a
        // single bit is cleared: if SlotRun were 3, the text would be 7FFFFFFFFFFFFFF7.
        Player.SetTutorialsListAll($"{long.MaxValue ^ 1L << (int)TutorialsType2.SlotRun:X}");
        var loft = game.OpenOlder<QorSlotScene>(SCENE.SLOT);
        game.ReadHelp();
        // Going back must not lead out of the lesson, as the bell's button has to be there for the
        // next touch.
        loft.TapBack();
        game.Touch("PushSlotButton");
        game.Touch("PushSlot1Button");
        // The result is tapped onward until the button that leads to the loft appears.
        game.Until(() =>
        {
            if (loft.slotMenuScr.ItemGetEndPerform)
                game.TouchAt(new(5, 5));
            return Taps.FindButton("TapgotoEquipButton", out _);
        });
        game.Touch("TapgotoEquipButton");
        game.Until(() => Objects.First<QorItemEquipUpgrade>()?.IsBusy == false);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Whoever_leads_stands_in_the_post_hatch_and_everybody_can_be_looked_at()
    {
        var room = Open<QorRankingScene>(SCENE.RANKING);
        Assert.Equal(1, room.MainView.Plate.Player!.Rank);
        // Besides the leaders, the player's own row must be filled, even with a list of several
        // others.
        Assert.True(room.SubView.Rows.Shown.Count > 3 && room.SubView.Own.Running);
        game.Touch("TapStatus");
        game.Until(() => Objects.First<QorFrinedStatus>() is { SceneMove: false });
        game.Touch("TapBackButton");
        game.Until(() => !room.IsBusy);

        room.TapMainView(room.MainViewTabs.Tabs[1]);
        game.Until(() => !room.IsBusy);
        // Another sublist is chosen on the second main tab, so that the return to the first one
        // can show that each keeps its own.
        room.SubView.TapTab(room.SubView.Tabs.Tabs[1]);
        game.Until(() => room.SubView.ActiveSubViewType == QorRankingScene.RANKING_SUBVIEW_TYPE.LimitRanking_Friend);
        Assert.NotNull(room.SubView.Own.Player!.Grade);
        // A kind of list is found as it was left.
        room.TapMainView(room.MainViewTabs.Tabs[0]);
        game.Until(() => room.SubView.ActiveSubViewType == QorRankingScene.RANKING_SUBVIEW_TYPE.OverAll_OverAll);
        room.TapBack();
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void The_collection_has_a_page_for_each_trade_and_its_lists_lead_back_to_the_bookmarks()
    {
        var menu = Open<QorOtherMainScene>(SCENE.OTHER);
        Turn("TapCollection", OTHER_TYPE.OT_COLLECTION_TOP);
        var things = (QorCollectionItemListControl)Turn("TapItemButton", OTHER_TYPE.OT_COLLECTION_ITEM)!;
        // Each title is looked up as text, so a page whose title gives an empty text fails here.
        Assert.DoesNotContain("", things.itemList.Select(page => QorDataTableManager.Instance.GetText(page.Title)));
        Assert.True(things.itemList.Count(page => page.Key < 999) > 40);
        things.Pages.Front!.Tapped!(0);
        game.Run.Seconds(1);
        // First the thing is put back.
        GoBack(OTHER_TYPE.OT_COLLECTION_ITEM);
        GoBack(OTHER_TYPE.OT_COLLECTION_TOP);

        var members = (QorListNPCCollection)Turn("TapNPCButton", OTHER_TYPE.OT_COLLECTION_NPC)!;
        game.Touch("TapNpcIcon");
        game.Run.Seconds(1);
        Assert.True(members.NPCPreView.IsOpen);
        // The preview lies over the list, so the first step back closes it and the page stays the
        // same; the second one leads to the bookmarks.
        GoBack(OTHER_TYPE.OT_COLLECTION_NPC);
        GoBack(OTHER_TYPE.OT_COLLECTION_TOP);

        var stories = (QorListStoryCollection)Turn("TapStoryButton", OTHER_TYPE.OT_COLLECTION_STORY)!;
        game.Touch("TapStoryIcon");
        game.Until(() => stories.storyController.PlayFlag && !stories.storyController.initWaitFlag);
        // Going back during a story does not change the page. Two touches then move the story to
        // its end, and only after that does the next step back leave the list.
        GoBack(OTHER_TYPE.OT_COLLECTION_STORY);
        game.TouchAt(new(5, 5));
        game.TouchAt(new(5, 5));
        game.Until(() => !stories.storyController.PlayFlag);
        GoBack(OTHER_TYPE.OT_COLLECTION_TOP);
        GoBack(OTHER_TYPE.OT_TOP);
        Assert.Empty(game.Run.Errors);

        BookPage? Turn(string way, OTHER_TYPE page)
        {
            game.Touch(way);
            game.Run.Seconds(1);
            Assert.Equal(page, menu.ProcessOtherType);
            // The result is null when the page is not a collection scene or no longer alive, so
            // callers that need the list insist on it.
            return (menu.GetOtherBase(page) as QorCollectionScene).Alive()?.List;
        }

        void GoBack(OTHER_TYPE to)
        {
            // The argument is the page expected afterwards, which is the current one when the step
            // only closes something lying over it.
            menu.TapBackButton();
            game.Run.Seconds(1);
            Assert.Equal(to, menu.ProcessOtherType);
        }
    }

    /// <summary>Opens a screen with a player who has everything.</summary>
    T Open<T>(SCENE screen, string? failOnce = null) where T : RoomScreen
    {
        // Without a request named in failOnce nothing is refused. The game must exist before the
        // map is entered, so each test calls this just once and uses game.OpenOlder for further
        // screens.
        game = new(hasDemo: true, failOnce);
        game.EnterRichMap();
        return game.OpenOlder<T>(screen);
    }
}
