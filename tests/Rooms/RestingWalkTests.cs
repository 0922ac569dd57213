/*
 * Changes something in a room, pauses the program and checks which requests went out. Listen hooks
 * into WebRequest and writes the name of each action that begins with "change" into the sent list,
 * which the tests compare with what they expect. They call it after the map is entered, so that
 * requests of the start aren't counted. Pausing again, or leaving by the back button, must add
 * nothing to the list. The first test also restarts the game and reads the party anew.
 */
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Friends.Profile;

namespace Vantoria.Rooms.Tests;

/// <summary>
/// The program pauses, or its window is closed, in the middle of a room: the server knows what was changed there, and hears of it once.
/// </summary>
public sealed class RestingWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);
    /// <summary>
    /// Names in the order of the requests. The test framework makes a new instance for each test,
    /// so the list starts out empty.
    /// </summary>
    readonly List<string> sent = [];

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Parties_are_kept_from_the_bunk_room_and_from_the_loft_that_dresses_them()
    {
        game.EnterRichMap();
        Listen();
        var room = EnterBunkRoom();
        // A copy, because the order before the change is needed for the comparisons below.
        var first = Player.GetDeckInfo(0).Copy();
        // The first and the last member trade places: 4, 3, 2, 1 would become 1, 3, 2, 4.
        int[] turned = [first.NpcIDs[3], first.NpcIDs[1], first.NpcIDs[2], first.NpcIDs[0]];
        ChangePlaces(room);
        // This one is not finished.
        var (other, dress) = (room.DeckInfo[1], room.DeckInfo[1].DressID);
        // Takes the dress off the second party in the room's own list. The first party must still
        // be sent, while the player's second one keeps its dress.
        other.DressID = 0;
        Rest(room);
        Assert.Equal(["changenpcformation"], sent);
        Assert.Equal(turned, Player.GetDeckInfo(0).NpcIDs);
        Assert.Equal(dress, Player.GetDeckInfo(1).DressID);
        // With the dress back on, nothing differs from what was sent before, so the next pause has
        // to stay silent.
        other.DressID = dress;
        Rest(room);
        Assert.Single(sent);

        room.TapEquipChange();
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { IsBusy: false });
        var loft = Objects.First<QorItemEquipUpgrade>()!;
        // Another thing of the same category as the dress worn now. The same thing again would be
        // no change, and nothing would be sent.
        var worn = Player.InventoryInfoDict.Keys.First(thing => thing != first.DressID
            && Player.GetItemCategory(thing) == Player.GetItemCategory(first.DressID));
        loft.Wear(deck => deck.DressID = worn);
        Rest(loft);
        Assert.Equal((2, worn), (sent.Count, Player.GetDeckInfo(0).DressID));
        loft.TapBack();
        game.Until(() => Objects.First<QorPartyScene>() is { IsBusy: false });
        Objects.First<QorPartyScene>()!.TapBack();
        game.Until(() => game.IsMapFree);
        Assert.Equal(2, sent.Count);

        // A second exchange brings the first order back. There is no pause before the restart, so
        // the closing itself has to hand it over; after it, place 0 holds its first member again.
        ChangePlaces(EnterBunkRoom());
        game.Restart();
        game.EnterRichMap();
        Assert.Equal((first.NpcIDs[0], worn), (Player.GetDeckInfo(0).NpcIDs[0], Player.GetDeckInfo(0).DressID));
    }

    [Fact]
    public void The_ticked_title_is_worn()
    {
        game.EnterRichMap();
        Listen();
        var card = game.OpenRoom<QorProfileScene>("Friend", "Profile");
        game.Touch("TapHornorButton");
        game.Run.Seconds(1);
        var titles = Objects.First<QorProfileHornor>()!;
        Objects.All<QorProfileHornorListObject>().First(row => !row.checkBox.IsChecked).ChangeTitleName();
        var title = titles.ChangeTitleNameId;
        game.Run.Pause(true);
        game.Run.Pause(false);
        game.Until(() => Player.GetTitleNameID() == title);
        Assert.Equal(Player.GetTitleName(), card.MyStatus.Honor.Text);
        titles.TapBackButton();
        game.Until(() => !card.IsBusy);
        Assert.Equal(["changetitlename"], sent);
    }

    [Fact]
    public void The_party_shown_before_a_battle_rides_along()
    {
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        Go("101Button", STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);
        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        Listen();
        game.Run.Pause(true);
        game.Run.Pause(false);
        Assert.Empty(sent);
        // The pause before this changed nothing and sent nothing. The arrow now turns to the
        // second party, which the next pause has to report.
        map.PartyVerification!.TapArrow(map.PartyVerification.Arrow.First(arrow => arrow.Name.StartsWith("ArrowR")));
        game.Run.Seconds(1);
        game.Run.Pause(true);
        game.Run.Pause(false);
        game.Until(() => !map.WaitPosrChangeCurrentDeck);
        game.Run.Seconds(1);
        // SelectDeck counts from 1 and GetDeckInfo from 0, so 2 and 1 mean the same party here.
        Assert.Equal((2, Player.GetDeckInfo(1).WeaponID), (QorDynamicStatusManager.Instance.SelectDeck, Player.GetWeaponItemId()));
        game.Touch("TapBackButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        game.Run.Seconds(1);
        game.Touch("TapBackButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Assert.Equal(["changecurrentdeck"], sent);

        void Go(string button, STAGE_PHASE next)
        {
            game.Tap(button);
            game.Until(() => map.StagePhase == next);
            game.Run.Seconds(1);
        }
    }

    /// <summary>The first member and the last.</summary>
    void ChangePlaces(QorPartyScene room)
    {
        // Seats 1 and 4 stand for the members 0 and 3 of NpcIDs. Tapping one and then the other
        // exchanges them, so two calls undo each other.
        foreach (var place in (int[])[1, 4])
        {
            room.TapSeat(room.Pulley.Middle.Seats[place].Object);
            game.Run.Seconds(1);
        }
    }

    QorPartyScene EnterBunkRoom()
    {
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.MEMBER_CHANGE));
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        game.ReadHelp();
        game.Run.Seconds(1);
        return Objects.First<QorPartyScene>()!;
    }

    /// <summary>The window is put away, and opened again.</summary>
    void Rest(RoomScreen room)
    {
        game.Run.Pause(true);
        game.Run.Pause(false);
        game.Until(() => !room.IsBusy);
    }

    /// <summary>
    /// Takes the part of the address behind the last slash as the name of the action. It returns
    /// null for each call, so the hook gives no answer of its own and merely listens.
    /// </summary>
    void Listen() => WebRequest.Answer = call =>
    {
        var action = call.Address[(call.Address.LastIndexOf('/') + 1)..];
        if (action.StartsWith("change"))
            sent.Add(action);
        return null;
    };
}
