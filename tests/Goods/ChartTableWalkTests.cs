/*
 * Follows a pet's search from the start to its finds, by touch and across a restart. Enter goes
 * from the map to the room and sets room, Choose picks a pet or a destination, Send starts the
 * search and Leave returns to the map. The first search is called back; the second ends while the
 * game is off. A notice then leads to the results, and room has to be fetched afresh because the
 * old one belongs to the former run.
 */
using SCENE_TYPE = Vantoria.Game.Screens.Party.Search.QorEmployeeSearch.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>A pet is sent away, and its finds belong to the player.</summary>
public sealed class ChartTableWalkTests : IDisposable
{
    const int Quay = 2520001;

    readonly WalkedGame game = new(hasDemo: true);
    QorEmployeeSearch room = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    static QorDynamicStatusManager State => QorDynamicStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_pet_is_called_back_sent_again_and_brings_things_home()
    {
        game.EnterRichMap();
        Enter();
        // A pet and a map are proposed.
        Assert.True(room.SSD is { SupporterID: > 0, SearchDestination: > 0 });

        var pet = Player.GetSupporterItemId();
        Choose("TapSupporterInfo", pet);
        Choose("TapDestination", Quay);
        Send();
        game.Touch("TapStopButton");
        game.Touch("TapYesButton");
        game.Until(() => room.SceneType == SCENE_TYPE.MAIN);
        // Calling back sets the token to -1 but keeps the pet, so the next Send needs no new
        // choice.
        Assert.Equal((-1, pet), (State.SearchToken, room.SSD.SupporterID));

        Send();
        Leave();
        // The party's only pet can't be in two places.
        var map = Objects.First<QorStageSelectManager>()!;
        Assert.Equal((true, false), (map.SearchPet != null, map.Pet != null));
        // After 26 hours the search is over and a new day has begun, whose login gift is awaited
        // at the end.
        game.RestartAfter(hours: 26);
        game.EnterLogin();
        game.Tap("Button3");
        // The map shows a notice, which leads to the finds.
        game.ReadNotices(() => Taps.FindButton("TapResultButton", out _));
        // What the player never had is revealed.
        Player.InventoryInfoDict.Clear();
        game.Touch("TapResultButton");
        var hasSeen = false;
        // Taps each reveal away until the list of results takes taps. The flag hasSeen keeps the
        // wait from ending before a reveal was shown.
        game.Until(() =>
        {
            if (Objects.First<QorNewItemGet>() is { } reveal)
            {
                // A smaller Z is nearer to the camera, so the reveal has to lie in front of the
                // room's back button.
                Assert.True(reveal.Transform.Position.Z < Objects.First<QorBackButton>()!.Transform.Position.Z, "The room hides the find.");
                hasSeen = true;
                KitchenWalkTests.TapReveal(game);
            }
            return hasSeen && Objects.First<QorEmployeeSearch>() is { SceneType: SCENE_TYPE.RESULT_LIST, CanTap: true };
        });
        room = Objects.First<QorEmployeeSearch>()!;
        Assert.Equal(2, room.ResultList.GetItemIDList.Count);
        Assert.All(room.ResultList.GetItemIDList, find => Assert.True(Player.GetItemNumInfo(find.itemId) > 0));
        game.Touch("TapResultCloseButton");
        game.Run.Seconds(1);
        Leave();
        // The gift of the new day has waited, and follows the feat.
        game.ReadNews(() => Objects.First<QorStageSelectManager>()!.StagePhase == STAGE_PHASE.LOGIN_BONUS);
        Assert.Empty(game.Run.Errors);
    }

    void Send()
    {
        game.Touch("TapSearchStartButton");
        game.Touch("TapYesButton");
        game.Until(() => room.SceneType == SCENE_TYPE.SEARCHING);
        game.Run.Seconds(1);
    }

    void Choose(string tray, int item)
    {
        game.Touch(tray);
        game.Run.Seconds(1);
        var icon = room.SelectList.List.Shown.Values.First(icon => icon.iconId == item);
        // The icon must be reachable by touch at some place, and that place is then tapped; a
        // covered icon fails here.
        Assert.True(Taps.IsReached(icon.Object, out var place));
        game.TouchAt(place);
        game.Run.Seconds(1);
        Assert.Equal(SCENE_TYPE.MAIN, room.SceneType);
    }

    void Enter()
    {
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.EMPLOYEESEARCH));
        game.Until(() => Objects.First<QorEmployeeSearch>() is { SceneMove: false });
        game.Run.Seconds(1);
        room = Objects.First<QorEmployeeSearch>()!;
    }

    void Leave()
    {
        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
    }
}
