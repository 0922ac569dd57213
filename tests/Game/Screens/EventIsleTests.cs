/*
 * Drives the building of the event isles and the taps that lead to them. The constructor packs the
 * isle templates and fills the stage table. Each test then writes StageEventData and calls Create,
 * which runs the building coroutine to its end; only after that do the lists, the icons and the
 * leftmost area match the new data. Icon and Limit read the built result back. Create may be
 * called again within a test, and the map then follows whatever StageEventData holds at that time.
 */
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StagePopups;
using Vantoria.Game.Screens.StageSelect;
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Isles to the left of the first area.</summary>
public sealed class EventIsleTests : IDisposable
{
    readonly MapRun run = new();

    public EventIsleTests()
    {
        var assets = new AvatarRun(run.Rules.Run);
        // Only these seven ids have a template. Stages such as 13002, 15001 and 16001 have a row
        // in the table below but no template, so they can only be reached through the isle that
        // stands for them.
        assets.Pack("P_EventStage",
            [.. new[] { 12001, 12002, 12003, 13001, 14000, 99819, 99822 }.Select(id => Author.Template("EventStage_" + id, o =>
            {
                var icon = o.With<QorStageIcon>(icon => (icon.StageID, icon.bCollider) = (id, o.With<BoxCollider>()));
                icon.AreaIconController = o.With<QorAreaIconController>(area => (area.isEvent, area.Center, area.EventStageIcon) =
                    (true, o.Transform, icon));
            }))]);
        run.Map.StageIconBaseController = run.Map.Object.Child("Isles").With<QorStageIconBaseController>(part => part.sManager = run.Map);
        run.Map.StageIconBaseScript.EventBase = run.Map.StageIconBase.Child("Events");
        run.Map.TimeLimitPrefab = Author.Template("Limit", o => o.With<QorTimeLimit>(limit =>
            (limit.LimitLabel, limit.LimitBG, limit.tPosition) = (o.With<Label>(), o.Child("Ground").With<Sprite>(), o.With<PositionTween>())));
        // The isles are ordered by event_sort and not by id: 12002 has 10, 12003 has 20 and 12001
        // has 30. The last column names a text; 7 is registered below and 8 is not.
        run.Rules.Table("stagedatas", "id event_sort event_stage_model_name stage_name_id", "12001 30 'none 7",
            "12002 10 'none 7", "12003 20 'none 7",
            "13001 40 'none 7", "13002 40 'none 7", "14000 50 'none 7", "99819 60 'none 7", "99822 70 'none 7", "15001 0 'none 7", "15002 0 'none 7",
            "16001 0 'none 7", "16002 0 'none 7", "17001 0 'none 7", "18004 0 'none 8", "18005 0 'none 7");
        run.Rules.Text(7, "An isle");
        // The start time is set to now, so that nothing of a time limit has run off yet and a
        // limit of 40 still reads "40m".
        run.Map.WorldMapInitStartTime = run.Rules.Rules.GetOffsetNowClientTime();
        run.Rules.Text(2002085, "m");
        run.Rules.Text(4000328, "%d left");
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Events_stand_in_their_order_and_what_belongs_together_has_one_icon()
    {
        // The plays left are play_num less pcnt: 3 and 1 leave 2, while 2 and 2 leave none, and
        // such a stage gets no isle.
        run.Rules.State.StageEventData =
        [
            Stage(12001, 8, ("time_limit", 40)), Stage(12002, 22, ("play_num", 3), ("pcnt", 1)), Stage(12003, 14),
            Stage(13001, 6), Stage(13002, 6, ("weekday", 3)), Stage(14000, 10), Stage(14001, 10), Stage(15001, 16), Stage(15002, 16),
            Stage(16001, 8, ("group_type", 9005)), Stage(16002, 8, ("group_type", 9006)), Stage(17001, 8, ("group_type", 200005)),
            // over, played out, on a planet, an ordinary stage, without a place
            Stage(18001, 14, ("time_limit", 0)), Stage(18002, 22, ("play_num", 2), ("pcnt", 2)), Stage(201001, 17), Stage(101, 8), Stage(18003, 8),
            // without a name, without an isle
            Stage(18004, 8), Stage(18005, 8),
        ];
        run.Rules.Table("areadata", "id", "1");
        run.Rules.Table("world_map_drop_item_list", "id dflg item_id_1 item_id_2 item_id_3", "1600201 1 501 0 502");
        run.Rules.State.Gains.Collect();
        Create();

        Assert.Equal([[12002], [12003], [12001], [13001], [14000], [99819], [99822]], run.Map.StageIconBaseController.GetEventStageIDList());
        // 12001 is third in the order, so it stands three pitches to the left of the origin, at a
        // negative X.
        Assert.Equal((-3 * QorStageIconBase.Pitch, true), (Icon(12001).Transform.LocalPosition.X, Icon(12001).Object.Active));
        Assert.Equal(("40m", "2 left", null), (Limit(12001), Limit(12002), Limit(12003)));
        // Seven isles were built, one area each, so the leftmost area is -7.
        Assert.Equal(-7, run.Mover.MinArea);
        // 18003 has no row in the stage table, 18004 points to a text that does not exist, and
        // 18005 has no template. Stages that are over or played out are left out without being
        // listed here.
        Assert.Equal([18003, 18004, 18005], run.Map.BrokenEvents.Order());
        // The group types 9005 and 9006 both fall under key 9. The stage with 200005 is registered
        // too, but does not belong to this group.
        Assert.Equal([16001, 16002], run.Map.GroupStageIDList[9]);
        Assert.Equal([13002], run.Map.WeakStageIDList);
        Assert.Equal([16001, 16002, 17001], run.Map.RegisteredStageIDList);
        // The row's id begins with 16002, but the drop is found under 99819, the isle that stands
        // for that stage. Item 502, which comes after the empty second place, is not listed.
        Assert.Equal([501], run.Rules.State.Gains.Drops[99819]);
        Assert.Equal((99819, 14000, 99822), (run.Map.GroupStageBaseIDList[16002], run.Map.CasinoStageTopID, run.Map.CoinDungeonStageTopID));

        // The events end while the game is paused.
        run.Rules.State.StageEventData = [];
        // A second build with no events has to take the old isles away again; otherwise the map
        // could still be moved to areas that are gone.
        Create();
        Assert.Equal((0, 0, 0), (run.Mover.MinArea, run.Map.AllEventStageIDList.Count, run.Map.EventStageIcon.Count));
    }

    [Fact]
    public void A_place_in_a_list_leads_to_its_isle()
    {
        run.Rules.Run.Make<QorMaskManager>();
        run.Map.sDecision = run.Map.Object.Child("Decision").With<QorStageSelectDecision>(part => part.sManager = run.Map);
        run.Map.sPopUpController = run.Map.Object.Child("PopUps").With<QorStageSelectPopUpController>(part => part.sManager = run.Map);
        run.Map.sModel = run.Map.Object.Child("Party").With<QorStageSelectModel>(part => part.Map = run.Map);
        run.Rules.State.StageEventData = [Stage(12001, 8, ("time_limit", 40)), Stage(12002, 8), Stage(13001, 6)];
        Create();
        // 13077 has neither event data nor an isle. Being in the weak list, whose top is 13001, is
        // what sends its tap to the isle of 13001.
        run.Map.WeakStageIDList.Add(13077);
        run.Map.WeakStageTopID = 13001;

        run.Mover.TapEventStageList(3, 0);
        run.Rules.Run.Seconds(1);
        Assert.Equal((2, STAGE_PHASE.SELECT_STAGE), (run.Mover.NowArea, run.Map.StagePhase));
        run.Mover.TapEventStageList(13077, QorStageIconBaseMoveManager.OnlyShow);
        run.Rules.Run.Seconds(1);
        // The map moves against the icon: to bring an isle at a negative X into view, it is
        // shifted by the same amount to the right.
        Assert.Equal(-Icon(13001).Transform.LocalPosition.X, run.X);

        // A stage for coins has to be opened first, and is only open for a while.
        run.Rules.State.StageEventData = [Stage(15001, 16), Stage(15002, 16)];
        Create();
        Assert.Equal(15002, AskedFor(15002));
        (run.Rules.State.PurchaseCoinDungeonData, run.Rules.State.PurchaseCoinDungeonTime) =
            (Stage(15002, 16, ("time_limit", 60)), run.Rules.Rules.GetOffsetNowClientTime());
        Assert.Equal(0, AskedFor(15002));
        // The limit is 60 minutes, so going back one hour uses it up exactly, and the purchase is
        // asked for again.
        run.Rules.State.PurchaseCoinDungeonTime -= TimeSpan.FromHours(1);
        Assert.Equal(15002, AskedFor(15002));

        int AskedFor(int stage)
        {
            // Reset first, so that the returned id can only come from this tap; 0 means that no
            // purchase was asked for.
            run.Map.SelectPurchaseStageID = 0;
            run.Mover.TapEventStageList(stage, 0);
            run.Rules.Run.Seconds(1);
            return run.Map.SelectPurchaseStageID;
        }
    }

    void Create()
    {
        run.Map.StageIconBaseController.StartRoutine(run.Map.StageIconBaseController.CreateEventStageIcon());
        run.Rules.Run.Until(() => !run.Map.WaitCreateEventStage);
    }

    QorStageIcon Icon(int id) => run.Map.StageIconBaseScript.EventStageIconTable[id.ToString()];

    /// <summary>
    /// Gives null for an isle without a limit, such as 12003, which has neither time_limit nor
    /// play_num.
    /// </summary>
    string? Limit(int id) => Icon(id).Timilimit.Alive()?.Get<QorTimeLimit>()!.LimitLabel.Text;

    static JsonTable Stage(int id, int type, params (string Key, int Value)[] more)
    {
        JsonTable stage = new() { ["stage_id"] = id, ["event_type"] = type };
        foreach (var (key, value) in more)
            stage[key] = value;
        return stage;
    }
}
