/*
 * Drives the party screen from the outside, by touches and the Escape key, and compares three
 * places that hold a party: the room's own DeckInfo, the player's decks and what comes back after
 * a server call. Each test builds its own WalkedGame, goes to the map and calls Enter, which fills
 * the shared room field; Tab, Seat and LookAtFirst read that field, so they may be used only after
 * it. Touch is the step under most helpers: it waits until a part can be reached, taps it and
 * gives the screen a second to settle.
 */
using Vantoria.Engine.Ui;
using PARTY_TYPE = Vantoria.Game.Screens.Party.Decks.QorPartyScene.PARTY_TYPE;

namespace Vantoria.Rooms.Tests;

/// <summary>Parties are formed in the bunk room, and the server knows them when the player is back on the map.</summary>
public sealed class BunkRoomWalkTests : IDisposable
{
    readonly WalkedGame game = new();
    QorPartyScene room = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_shelf_is_bought_formed_and_named_and_its_party_rides_along()
    {
        game.EnterMap();
        Enter();
        // The party is copied because the edits below must be compared with its state before them,
        // not with the live deck.
        var (tickets, first) = (Player.ChargedTicketNum, Player.GetDeckInfo(0).Copy());
        Tab(1);
        game.Touch("TapDeckUpdateButton");
        game.Touch("TapOKButton");
        game.Until(() => QorDynamicStatusManager.Instance.OpenDeckNum == 2 && room.Extension.showDlg);
        game.Touch("TapNOButton");
        game.Run.Seconds(1);
        // Three tickets are the price of the shelf, and the new one is already selected.
        // SelectDcek counts from 0 here, so the second shelf is 1.
        Assert.Equal((tickets - 3, 1), (Player.ChargedTicketNum, room.SelectDcek));

        // Two of one party change places.
        Seat(1);
        // A touched seat turns the room from forming parties to choosing a companion; the next
        // touched seat then completes the exchange.
        Assert.Equal(PARTY_TYPE.NPC, room.PartyType);
        LookAtFirst();
        Seat(4);
        // Seat n stands for NpcIDs[n - 1]: seats 1 and 4 exchange entries 0 and 3, and the two
        // between keep their places. The comparison with the first party also shows that the
        // bought shelf began with the same companions.
        Assert.Equal([first.NpcIDs[3], first.NpcIDs[1], first.NpcIDs[2], first.NpcIDs[0]], room.DeckInfo[1].NpcIDs);
        game.Touch("TapPetIcon");
        game.Run.Seconds(1);
        Touch(room.PetRemoveButton.Object);
        Assert.Equal((PARTY_TYPE.FORM, 0), (room.PartyType, room.DeckInfo[1].SupporterID));
        // The tabs turn to the other parties here, too, and to a shelf that is still to be bought.
        Tab(0);
        Assert.Equal((PARTY_TYPE.FORM, 0), (room.PartyType, room.NowIndex));
        Tab(2);
        Assert.Equal((PARTY_TYPE.DECK, 2), (room.PartyType, room.NowIndex));
        Tab(1);

        game.Touch("TapNameChangeButton");
        game.Run.Seconds(1);
        room.NameWindow.InputName.Text = "Late crossing";
        game.Touch("TapNameChangeOK");
        game.Run.Seconds(1);
        Assert.Equal("Late crossing", room.Card.DeckNameLabel.Text);

        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
        // SelectDeck counts from 1, while the stored names and GetDeckInfo count from 0. The same
        // party is therefore 2 in one and 1 in the other.
        Assert.Equal((2, "Late crossing"), (QorDynamicStatusManager.Instance.SelectDeck, Player.LoadDeckNamePlayerPrefs(1)));
        var asked = false;
        // The decks are requested from the server once more, and the checks wait for the reply, so
        // that they don't run on what the room left behind.
        QorNetWorkAPI.Instance.GetUserDeck(_ => asked = true);
        game.Until(() => asked);
        Assert.Equal((2, 0, first.NpcIDs[3]),
            (QorDynamicStatusManager.Instance.SelectDeck, Player.GetDeckInfo(1).SupporterID, Player.GetDeckInfo(1).NpcIDs[0]));
        // Changes to the second shelf must not reach the first one, from which its companions
        // came.
        Assert.True(first.IsLike(Player.GetDeckInfo(0)));
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void A_party_that_names_lost_things_opens_with_empty_places_and_a_refused_one_is_put_back()
    {
        game.EnterMap();
        var before = Player.GetDeckInfo(0).Copy();
        var parked = before.Copy();
        // In the loft a charm was worn that has been sold since.
        parked.AccesID = 970001;
        // Only the first deck is replaced by the altered copy; the spread from index 1 on hands
        // over the others as they are.
        QorDynamicStatusManager.Instance.Handover.DressParty([parked, .. Player.GetDeckInfo()![1..]], 0, 0);
        QorDynamicStatusManager.Instance.Handover.OpenLoft();
        Enter();
        // The unknown accessory becomes 0 in the room, and its number is reported in exactly one
        // error.
        Assert.Equal(0, room.DeckInfo[0].AccesID);
        Assert.Single(game.Run.Errors, text => text.Contains("970001"));

        Seat(1);
        Seat(2);
        // The hook returns null for other addresses and removes itself at the first formation
        // request. One save is thus refused, and the second attempt below gets through.
        WebRequest.Answer = call =>
        {
            if (!call.Address.EndsWith("/changenpcformation"))
                return null;
            WebRequest.Answer = null;
            return new() { Body = """{"stat":0,"errcode":10000103}"""u8.ToArray() };
        };
        Input.Type(Key.Escape);
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Touch("TapOK");
        game.Until(() => !room.IsBusy);
        // After the refusal the exchange of seats 1 and 2 is gone from the room as well, so
        // leaving again saves the party as it was at the start.
        Assert.True(before.IsLike(room.DeckInfo[0]));
        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
        Assert.True(before.IsLike(Player.GetDeckInfo(0)));
    }

    [Fact]
    public void Nobody_leaves_without_an_accessory_who_has_one()
    {
        const int charm = 970001;
        game.EnterMap();
        Enter();
        // The test rests on a player who neither wears nor owns an accessory at the start.
        Assert.Equal((0, 0), (room.DeckInfo[0].AccesID, Player.GetAcceItemId()));
        Player.SetItemInfo(charm, new(charm, 0, 1, 0, 0, 0));
        Seat(1);
        Seat(2);
        // With a charm owned and none worn, leaving ends in a message, and after its OK the room
        // is still there. The exchange of seats before it gives the room something to save.
        Input.Type(Key.Escape);
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Touch("TapOK");
        game.Until(() => !room.IsBusy);

        // Without the charm the list is empty.
        Player.SetItemInfo(charm, new(charm, 0, 0, 0, 0, 0));
        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
    }

    [Fact]
    public void A_recommended_companion_is_taken_along_at_once()
    {
        game.EnterMap();
        var party = Player.GetDeckInfo(0).Copy();
        var run = QorDynamicStatusManager.Instance;
        (run.IsEquipRecommend, run.IsEquipRecommendIntrusionBattleNpc, run.IsEquipRecommendSkipDeckChange) = (true, true, true);
        // The first one has not joined yet.
        const int magpie = 44;
        // Two are recommended, but the list must offer just the one who has joined, hence "1/4"
        // and a single row below.
        run.EquipRecommendItemList = [new() { ItemID = magpie }, new() { ItemID = party.NpcIDs[2] }];
        Enter();
        Assert.Equal(PARTY_TYPE.FORM, room.PartyType);
        Seat(1);
        Assert.Equal("1/4", room.MemberNum.Text);
        Touch(Assert.Single(room.MemberList.Shown.Values).Object);
        run.IsEquipRecommend = false;
        // No Escape is typed: choosing the recommended companion closes the room by itself. That
        // companion sat at entry 2 and was put on entry 0, so the two exchange places and nobody
        // appears twice.
        game.Until(Eyes.IsOnMap);
        Assert.Equal([party.NpcIDs[2], party.NpcIDs[1], party.NpcIDs[0], party.NpcIDs[3]], Player.GetDeckInfo(0).NpcIDs);
        Assert.Empty(game.Run.Errors);
    }

    void Enter()
    {
        // The map must be in front already, since its controller runs the routine that lays the
        // room over it. Waiting for SceneMove to turn false keeps touches from landing during the
        // transition.
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.MEMBER_CHANGE));
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        game.ReadHelp();
        game.Run.Seconds(1);
        room = Objects.First<QorPartyScene>()!;
    }

    /// <summary>A companion that is held tells about itself, before the list.</summary>
    void LookAtFirst()
    {
        // The member list must be open, so a seat has to be touched first. A press held for a
        // second opens the information where a short tap would choose; the wait at the end makes
        // sure that it has closed again before the next seat is touched.
        game.Run.Seconds(1);
        Assert.True(Taps.IsReached(room.MemberList.Shown.Values.First().Object, out var face));
        Input.Press(face);
        game.Run.Seconds(1);
        Input.Release();
        game.Until(() => Taps.FindButton("TapSkillPreview", out _));
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Until(() => Objects.First<QorGeneralCharacterInfo>() == null);
    }

    void Tab(int party)
    {
        Touch(room.Pulley.Tabs.Tabs[party]);
        // NowIndex alone is not enough: while the pulley still moves, the seats are not yet where
        // a touch would look for them.
        game.Until(() => room.NowIndex == party && !room.Pulley.IsMoving);
    }

    void Seat(int place) => Touch(room.Pulley.Middle.Seats[place].Object);

    void Touch(SceneObject part)
    {
        // The start value is needed because the compiler does not count an assignment inside the
        // lambda. The place is that of the last, successful query.
        Vector2 place = default;
        game.Until(() => Taps.IsReached(part, out place));
        game.TouchAt(place);
        game.Run.Seconds(1);
    }
}
