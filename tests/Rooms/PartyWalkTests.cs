/*
 * Walks from the map through a stage and its rank to the helpers, filters them, and checks the
 * party screen in portrait and landscape. Go taps a button and waits for the map to reach the
 * given phase, while Tap only lets a second pass.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Rooms.Tests;

public sealed class PartyWalkTests : IDisposable
{
    readonly WalkedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Helpers_are_filtered_and_the_party_tells_what_it_brings_however_the_screen_is_held()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        Go("101Button", STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);

        var list = map.SelectBacker!;
        while (list.SortType != 0)
            Tap("Sort");
        Tap("Choose");
        game.ReadHelp();
        game.Run.Seconds(1);
        const int coins = 4;
        Tap("Kind0");
        Tap("Kind" + coins);
        Tap("Ok");
        // The filter is a bit mask: Kind4 alone gives 1 << 4 = 16, so the tap on Kind0 before it
        // must leave no bit.
        Assert.Equal(1 << coins, QorUserStatusManager.Instance.FriendDressFilterSetting);
        Assert.False(list.drawDressFilter);
        bool[] passing = [.. list.ScrList.Select(row => list.GetFriendSortCache(row.FriendCode))];
        // True sorts before false, and the sort is stable. [true, true, false] equals its sorted
        // copy, [true, false, true] does not, so helpers who pass must come first.
        Assert.Equal(passing.OrderByDescending(passes => passes), passing);

        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        QorSceneManager.Instance.FollowDevice();
        foreach (var held in (Orientation[])[Orientation.Portrait, Orientation.LandscapeLeft])
        {
            Screen.TurnDevice(held);
            game.Run.Seconds(1);
            Assert.Equal(held == Orientation.Portrait ? 1 : 0, map.GUIType);
            Assert.True(Taps.FindButton(nameof(map.sBattle.TapKickButton), out _));
            Assert.DoesNotContain(Objects.All<Label>(), label => label.Text.Contains("%d"));
        }
        game.Touch("TapBackButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);

        void Go(string button, STAGE_PHASE next)
        {
            game.Tap(button);
            game.Until(() => map.StagePhase == next);
            game.Run.Seconds(1);
        }

        void Tap(string button)
        {
            game.Tap(button);
            game.Run.Seconds(1);
        }
    }
}
