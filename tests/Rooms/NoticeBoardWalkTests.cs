using Vantoria.Game.Screens.Achievements.Quests;

namespace Vantoria.Rooms.Tests;

/// <summary>Requests of the people of the isles are fulfilled and reported.</summary>
public sealed class NoticeBoardWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Notes_that_are_done_thank_once_for_being_told()
    {
        game.EnterRichMap();
        QorSceneManager.Instance.ChangeScene(SCENE.QUEST);
        game.Until(() => Objects.First<QorQuestScene>() is { SceneMove: false });
        var board = Objects.First<QorQuestScene>()!;
        // Only the server counts most of what is left for a player who owns everything and has won all stages.
        Assert.Equal(["0/100", "0/5,000", "0/3", "0/3", "0/20", "60/75"],
            board.Rows.Shown.OrderBy(row => row.Key).Select(row => ((QuestInfoBtn)row.Value).ProgressLabel.Text));
        board.TapTabButton(board.Tabs.Tabs[1]);
        game.Run.Seconds(1);
        var tickets = QorUserStatusManager.Instance.getTicket(isCharged: false);
        ((QuestInfoBtn)board.Rows.Shown[0]).TapBase();
        game.Run.Seconds(1);
        game.Touch("TapTwitterButton");
        game.Touch("TapOK");
        game.Run.Seconds(1);
        Assert.Equal(tickets + 1, QorUserStatusManager.Instance.getTicket(isCharged: false));
        board.PopupMenu.Posts.TapTwitterButton();
        Assert.False(board.IsBusy);
        board.inputBackButtonEvent();
        game.Run.Seconds(1);
        board.inputBackButtonEvent();
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }
}
