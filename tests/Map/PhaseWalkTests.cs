/*
 * Plays the stage map in a headless walk and checks that its windows close, that its signs come to
 * rest and that new things are revealed. The first test drives the map through the enum's phases,
 * less those in ways and inner, and tapped decides how a phase is started. The other tests prepare
 * the shared singletons of player and running state first, then let the map act on them. Test
 * instances own their game and dispose of it, so nothing set here is meant to reach the next test.
 */
using static Vantoria.Game.Screens.StageSelect.Phases.QorStageSelectController.STAGE_PHASE;

namespace Vantoria.Map.Tests;

/// <summary>The map goes from phase to phase. Each window that opens in one must leave it again.</summary>
public sealed class PhaseWalkTests : IDisposable
{
    /// <summary>
    /// MostTries also splits the closing loop in two: tries 0 to 9 press the back key unless a help
    /// page is drawn, and tries 10 to 19 close news instead.
    /// </summary>
    const int Isle = 101, CoinIsle = 10018, MostTries = 20;

    /// <summary>On the way to other screens, where nothing lies over the map.</summary>
    static readonly STAGE_PHASE[] ways =
    [
        NONE, INIT_API, SELECT_STAGE, SCENE_MOVE, ADD_SCENE, GOTO_BATTLE, GO_INFO_SCENE, ENJOY_SLOT_POPUP, TUTORIAL_DRAW, TUTORIAL_STORY,
        CASINO_WELCOME,
    ];

    /// <summary>The player opens them; everything else waits in the queue until it is its turn.</summary>
    static readonly STAGE_PHASE[] tapped =
    [
        EVENT_STAGE_LIST, STAGE_SELECT_LIST, STAGE_SELECT_COMPOSITE, RANK_LIST, NEED_COIN, SELECT_BACKER,
        ACHIEVEMENT_WITH_STAGE, DROP_ITEM_WITH_STAGE,
        SUBJUGATION_INFO, EVENT_BANNER_INFO, PURCHASE_STAGE_POPUP, MOVE_WORLD_POPUP, TICKET_GUIDE_POPUP, LIMIT_STAGE_CHECK,
        KAKUSEI_MATERIAL_FLOOR_CHECK, TC_LIST_POPUP,
    ];

    /// <summary>Windows over another window of the map.</summary>
    static readonly STAGE_PHASE[] inner =
    [
        OPEN_HELP, MENU_OPEN, PARTY_INFO, BACKER_COUNT_RESET_CONFIRM, DROP_ITEM_WITH_STAGE_RANK, REWARD_LIST_POPUP, FRONTIER_RANK_LIST, RECIPE_LIST,
        EQUIP_RECOMMEND_ITEM_LIST, EQUIP_RECOMMEND_USE_CONFIRM, EQUIP_RECOMMEND_DECK_CONFIRM, EQUIP_RECOMMEND_INTRUSION_BATTLE,
    ];

    readonly WalkedGame game = new(hasDemo: true, day: new(2026, 12, 9, 18, 5, 0, DateTimeKind.Utc));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_phase_lets_go_of_the_map()
    {
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        List<string> stuck = [];
        // Taking the lists away from the whole enum means that a newly added phase is tested
        // without being named here.
        foreach (var phase in Enum.GetValues<STAGE_PHASE>().Except(ways).Except(inner))
        {
            // The state is set again in every round, because the phase before may have used it up
            // or changed it.
            var running = QorDynamicStatusManager.Instance;
            map.SelectPurchaseStageID = CoinIsle;
            (running.OpenStageID, running.OpenStageType, running.Calendar.IsDue) = (Isle, QorDynamicStatusManager.OPEN_STAGE_TYPE.STAGE, true);
            running.SelectStageID = map.SelectStageID = phase == STAGE_SELECT_COMPOSITE ? 99833 : Isle;
            var isTapped = tapped.Contains(phase);
            if (isTapped)
                map.sController.ChangeStagePhase(phase, phase);
            else
            {
                // The visit is begun before the task is set, and the check comes last, since it is
                // what has to find the task waiting.
                map.BeginVisit(windows: 1);
                map.SetTask(phase);
                map.sController.CheckEffectCount();
            }
            game.Run.Seconds(1);
            for (var tries = 0; !game.IsMapFree && tries < MostTries; tries++)
            {
                // A page of help, or a row of cards, is read; everything else lets the back key close it.
                if (QorPopUpManager.Instance.CheckDrawtutorials() || tries >= MostTries / 2)
                    game.CloseNews();
                else
                    map.sMenuController.inputBackButtonEvent();
                game.Run.Seconds(1);
            }
            if (game.IsMapFree)
                continue;
            // Failures are gathered, so that one stuck phase doesn't hide those after it. The task
            // is cleared and the scene entered anew to give the next phase a free map, which must
            // then be looked up again.
            stuck.Add($"{phase} ends in {map.StagePhase}");
            map.GetTask()!.Clear();
            QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
            game.ReadNews();
            map = Objects.First<QorStageSelectManager>()!;
        }
        Assert.True(stuck.Count == 0, string.Join('\n', stuck));
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Signs_of_the_first_isle_stay_there_when_the_next_one_opens()
    {
        game.EnterRichMap();
        QorUserStatusManager.Instance.SetSelectStageID(107);
        var running = QorDynamicStatusManager.Instance;
        running.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
        (running.OpenStageID, running.OpenStageType) = (201, QorDynamicStatusManager.OPEN_STAGE_TYPE.AREA);
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        // OpenStageType going back to NONE shows that the opening has been played. The second call
        // reads whatever news is still left over the map.
        game.ReadNews(() => running.OpenStageType == QorDynamicStatusManager.OPEN_STAGE_TYPE.NONE);
        game.ReadNews();
        var banner = Objects.First<QorStageSelectManager>()!.WorldMapEventBannerTween!;
        Assert.Equal(banner.To, banner.Transform.LocalPosition);
    }

    [Fact]
    public void What_a_room_could_not_show_any_more_is_revealed_as_the_player_has_it()
    {
        const int knot = 970010;
        game.EnterRichMap();
        var (map, player) = (Objects.First<QorStageSelectManager>()!, QorUserStatusManager.Instance);
        // This has to come before the gift: what the player owns now is the measure, and only what
        // is added later counts as unseen.
        Unseen.Expect();
        player.SetItemNumInfo(knot, player.GetItemNumInfo(knot) + 1);
        map.BeginVisit(windows: 1);
        map.SetTask(UNSEEN_THINGS);
        map.sController.CheckEffectCount();
        game.Until(() => Objects.First<QorNewItemGet>() is { EnableTap: true });
        // His knots are improved, and so is the new one among them.
        var (reveal, improved) = (Objects.First<QorNewItemGet>()!, player.GetItemLevel(knot));
        // Without this an unimproved thing would be looked for with the ending \" +0\". At level 3
        // the name has to end with \" +3\".
        Assert.True(improved > 0);
        Assert.EndsWith($" +{improved}", reveal.itemNameLabel.Text);
        Assert.Contains(ThingFacts.Of(knot, player.GetItemInfo(knot)).First(), reveal.infoLabels.Select(line => line.Text));
    }

    [Fact]
    public void Gifts_that_have_cards_of_their_own_are_not_among_what_a_room_could_not_show()
    {
        const int knot = 970010, feat = 1001;
        game.EnterRichMap();
        var (player, running) = (QorUserStatusManager.Instance, QorDynamicStatusManager.Instance);
        // Gift and number are read from the table, so the test follows the data when the feat's
        // reward changes.
        var gift = QorDataTableManager.Instance.GetIntFromLabel("mst_achievements", feat, "item_id_1");
        running.Untold.Feats.Clear();
        Unseen.Expect();
        player.SetItemNumInfo(gift, player.GetItemNumInfo(gift) + QorDataTableManager.Instance.GetIntFromLabel("mst_achievements", feat, "item_num_1"));
        // The feat accounts for the gift just added, which is why nothing is found. The extra knot
        // below has no such card and must be the single find.
        running.Untold.AddFeat(feat);
        Assert.Empty(Unseen.Find());
        player.SetItemNumInfo(knot, player.GetItemNumInfo(knot) + 1);
        Assert.Equal(knot, Assert.Single(Unseen.Find()).Item);
    }
}
