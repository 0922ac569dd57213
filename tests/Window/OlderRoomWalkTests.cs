/*
 * Walks through the older equipment and ranking rooms and checks both what they show and what the
 * player's data holds afterwards. Each test begins with Open, which creates the game, enters the
 * map, puts the older room in place of the usual one and returns it once it has stopped moving.
 * From then on the test taps or calls the room directly, lets game time pass, and ends back on the
 * map.
 */
using Vantoria.Game.Screens.Equipment.Older;
using Vantoria.Game.Screens.Friends.Profile;
using Vantoria.Game.Screens.Friends.Rankings.Older;

namespace Vantoria.Window.Tests;

/// <summary>The rooms of the older map do their business, and the server hears of it.</summary>
public sealed class OlderRoomWalkTests : IDisposable
{
    /// <summary>After that refusal the game goes on.</summary>
    const string Refusal = "=10000087";

    /// <summary>
    /// Set only by Open, so a test has to call that before anything else; Dispose relies on it too.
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
        // The old dress is noted before the change, since the deck shows the new one as soon as it
        // is put on.
        var (old, list) = (loft.Deck.DressID, loft.EqipChange);
        // Takes the first place without a check mark, so that the choice differs from what is
        // worn.
        list.Pages.Front!.Tapped!(list.Pages.Front.Shown.Keys.First(place => !list.Pages.Front.Shown[place].CheckIcon!.Enabled));
        var dress = list.SelectItemID;
        game.Touch("TapEquipButton");
        game.Run.Seconds(1);
        // Putting on changes only the room's deck and clears the selection to 0; the player's own
        // data keeps the old dress until the room is left.
        Assert.Equal((dress, old, 0), (loft.Deck.DressID, Player.GetPrincessItemId(), list.SelectItemID));

        loft.TapBack();
        game.Run.Seconds(1);
        loft.TapBack();
        game.Touch("TapOK");
        game.Run.Seconds(1);
        // After the refusal the room accepts taps again and the player still has the old dress, so
        // the next way out can tell the change once more.
        Assert.Equal((false, old), (loft.IsBusy, Player.GetPrincessItemId()));
        loft.TapBack();
        game.Until(Eyes.IsOnMap);
        Assert.Equal(dress, Player.GetPrincessItemId());
        // The refusal.
        Assert.Single(game.Run.Errors);
    }

    [Fact]
    public void Whoever_leads_stands_in_the_post_hatch_and_everybody_can_be_looked_at()
    {
        var room = Open<QorRankingScene>(SCENE.RANKING);
        Assert.Equal(1, room.MainView.Plate.Player!.Rank);
        Assert.True(room.SubView.Rows.Shown.Count > 3 && room.SubView.Own.Running);
        game.Touch("TapStatus");
        game.Until(() => Objects.First<QorFrinedStatus>() is { SceneMove: false });
        game.Touch("TapBackButton");
        game.Until(() => !room.IsBusy);

        room.TapMainView(room.MainViewTabs.Tabs[1]);
        game.Until(() => !room.IsBusy);
        // Only the second kind of list changes its tab, so the first must still show its overall
        // ranking below.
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

    /// <summary>Of a player who has everything.</summary>
    T Open<T>(SCENE screen, string? failOnce = null) where T : RoomScreen
    {
        game = new(hasDemo: true, failOnce);
        game.EnterRichMap();
        var scenes = QorSceneManager.Instance;
        // Has to come before ChangeScene, or the usual room would open.
        scenes.ScenePrefab[(int)screen] = BuiltIn.Load<Template>(nameof(OlderScreens))!.Get<OlderScreens>()!.ScenePrefab[(int)screen];
        scenes.ChangeScene(screen);
        game.Until(() => Objects.First<T>() is { SceneMove: false });
        game.Run.Seconds(1);
        return Objects.First<T>()!;
    }
}
