/*
 * Walks the player through the rooms that show his name and rank, in one long test. He takes a new
 * name and a title on his profile card, visits the score, running and counted rankings, opens one
 * ranking straight from the map, and looks at a helper's status last. A step touches a control by
 * its name, then waits with Until for the state that the next step needs. The order matters: later
 * checks look for the name given at the start and for the heading read in the running ranking.
 * Look and LookAtSomebody work on the room variable of the test.
 */
using Vantoria.Game.Screens.Friends.Profile;
using Vantoria.Game.Screens.Friends.Rankings;

namespace Vantoria.Rooms.Tests;

/// <summary>The player on his own card and among all the others.</summary>
public sealed class RankingWalkTests : IDisposable
{
    /// <summary>
    /// Passed to the map near the end. The ranking that opens for it has to bear the heading read
    /// earlier under TapEventRankingButton.
    /// </summary>
    const int KiteDay = 10001;

    /// <summary>The contest of that month has been counted.</summary>
    readonly WalkedGame game = new(hasDemo: true);

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_name_and_title_stand_on_the_card_and_in_every_ranking_whose_players_can_be_looked_at()
    {
        game.EnterRichMap();
        var card = game.OpenRoom<QorProfileScene>("Friend", "Profile");
        game.Touch("TapNameChangeButton");
        game.Run.Seconds(1);
        Objects.First<QorProfileNameChange>()!.NameInput.Text = "Mira";
        game.Touch("TapNameChangeOK");
        game.Until(() => card.MyStatus.PlayerName.Text == "Mira" && !card.IsBusy);
        game.Touch("TapHornorButton");
        game.Run.Seconds(1);
        var title = Objects.First<QorProfileHornorListObject>()!;
        // Read before the tick, so that the card is compared with the text of the chosen row and
        // not with a fixed title.
        var name = title.textNameLabel.Text;
        title.checkBox.Object.Send("OnClick");
        game.Touch("Close");
        // Any positive id ends this wait. That the ticked title is the one worn is shown by the
        // text compared in the next step.
        game.Until(() => Player.GetTitleNameID() > 0 && !card.IsBusy);
        Assert.Equal((name, QorProfileMyStatus.ShownFriendCode), (card.MyStatus.Honor.Text, card.MyStatus.labelFriendCode.Text));
        Leave(card);

        var room = game.OpenRoom<QorRankingScene2>("Friend", "Ranking");
        var list = room.RankingListController;
        Look("TapScoreRankingButton", QorRankingScene2.SCENE_TYPE.SCORE_RANKING);
        Assert.True(list.Podium[0].Plate.Player!.Rank == 1 && list.Rows.Shown.Count > 3);
        Assert.Equal("Mira", list.Own.rankingUserName.Text);
        LookAtSomebody(list.Podium[0].Plate.Player!);
        game.Touch("Member0");
        game.Until(() => list.IsInfoOpen);
        game.Run.Seconds(2);
        Input.Type(Key.Escape);
        game.Until(() => !room.IsBusy);

        // None of the player's friends has played there.
        room.TapBack();
        Look("TapEventRankingButton", QorRankingScene2.SCENE_TYPE.EVENT_RANKING);
        // Kept for three comparisons: the counted contest must have another heading, the return to
        // the running one the same, and the ranking opened from the map the same again.
        var running = room.BackButton.TitleLabel!.Text;
        Assert.NotNull(list.Own.Player!.Grade);
        game.Touch("Tab1");
        game.Until(() => !room.IsBusy);
        Assert.True(room.RankingListScene.EventTabType == QorRankingListScene.TAB_TYPE.FRIEND && list.Own.Running);
        room.TapBack();

        // He has not been in one that is over.
        Look("TapEventRankingHistoryButton", QorRankingScene2.SCENE_TYPE.RANKING_HISTORY);
        game.Touch("TapRankingHistoryButton");
        // A counted contest opens under the same scene type as a running one, so the type can't
        // tell them apart. The heading and Own.Running do.
        game.Until(() => room.SceneType == QorRankingScene2.SCENE_TYPE.EVENT_RANKING && !room.IsBusy);
        Assert.True(room.BackButton.TitleLabel.Text != running && list.Rows.Shown.Count > 3 && !list.Own.Running);
        room.TapBack();
        game.Run.Seconds(1);
        Assert.Equal(QorRankingScene2.SCENE_TYPE.RANKING_HISTORY, room.SceneType);
        room.TapBack();
        Look("TapEventRankingButton", QorRankingScene2.SCENE_TYPE.EVENT_RANKING);
        Assert.Equal(running, room.BackButton.TitleLabel.Text);
        room.TapBack();
        game.Run.Seconds(1);
        Leave(room);

        // A stage's own button shows its ranking at once, and nothing else.
        var map = Objects.First<QorStageSelectManager>()!;
        // The condition acts as well as asks: whenever it finds the menu open it taps the menu
        // button, and it ends the wait only in SELECT_STAGE.
        game.Until(() =>
        {
            // Out of the group, and out of the menu.
            if (map.StagePhase == STAGE_PHASE.MENU_OPEN)
                map.MenuPanelController!.TapMenuButton();
            return map.StagePhase == STAGE_PHASE.SELECT_STAGE;
        });
        game.Run.Seconds(1);
        map.sController.GotoLimitRankingDataScene(KiteDay);
        game.Until(() => Objects.First<QorRankingScene2>() is { SceneMove: false });
        room = Objects.First<QorRankingScene2>()!;
        game.Run.Seconds(1);
        Assert.Equal((QorRankingScene2.SCENE_TYPE.EVENT_RANKING, running), (room.SceneType, room.BackButton.TitleLabel!.Text));
        Leave(room);

        // The helper of a battle can be looked at from the map.
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        // The list still belongs to the ranking room visited first. Its Own row gives the player's
        // own code, which is why the status must show "Mira".
        map.sMenuController.DrawFriendStatus(list.Own.Player!.Code);
        game.Until(() => Objects.First<QorFrinedStatus>() is { SceneMove: false });
        game.Run.Seconds(1);
        Assert.Equal("Mira", Objects.First<QorFrinedStatus>()!.StatusScene.PlayerData.PlayerName.Text);
        game.Touch("TapBackButton");
        game.Until(() => map.FriendStatus == null && map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Assert.Empty(game.Run.Errors);

        // Waits for the view and for the room to be idle, since callers read rows and headings
        // right after it. It uses the room variable as it stands at the time of the call.
        void Look(string way, QorRankingScene2.SCENE_TYPE view)
        {
            game.Touch(way);
            game.Until(() => room.SceneType == view && !room.IsBusy);
        }

        void LookAtSomebody(RankedPlayer somebody)
        {
            game.Touch("TapStatus");
            game.Until(() => Objects.First<QorFrinedStatus>() is { SceneMove: false });
            var status = Objects.First<QorFrinedStatus>()!.StatusScene;
            Assert.Equal((somebody.Name, somebody.Weapon), (status.PlayerData.PlayerName.Text, status.userStatusData.chara_weapon.item_id));
            // Goes on to the next mirror only when the figure is there, so a tab that brings none
            // holds the test up here.
            foreach (var mirror in status.Mirrors.Tabs)
            {
                status.TapMirror(mirror);
                game.Until(() => status.Figure.IsThere);
            }
            Assert.NotEqual("", status.PetStatus.PetName.Text);
            Assert.Equal(somebody.Party, status.Party.Select(member => member.Job));
            Input.Type(Key.Escape);
            game.Until(() => !room.IsBusy);
            Assert.Null(Objects.First<QorFrinedStatus>());
        }
    }

    void Leave(RoomScreen room)
    {
        room.TapBack();
        // The parameter isn't assigned again, so this can come true only through the equality of
        // RoomScreen itself, which has to count a closed room as null. A test with "is null" would
        // not end.
        game.Until(() => room == null);
    }
}
