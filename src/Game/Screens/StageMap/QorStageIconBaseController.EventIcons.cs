/*
 * Builds one event icon at a time: loads its isle, registers it with the manager, and hangs
 * contest buttons and a time or play limit on it. Each finished icon is filed in eventsBySort
 * under its sort value. SetStagePosition runs once all icons are made and turns those groups into
 * places, in ascending order of the sort value.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Creates the icons of events with their marks, and places them beside the first area.
public partial class QorStageIconBaseController
{
    const int PlaysLeftText = 4000328, NoPlaysText = 2002542, LargeModelStage = 89801;

    /// <summary>The island of the stages that can be bought has a place of its own for their time.</summary>
    static readonly Vector3 coinLimitPlace = new(-250, -20, -120);

    IEnumerator CreateIcon(EventStage stage, int id)
    {
        QorStageIcon? made = null;
        yield return VisitingIsle.Load(sManager, id, ModelSize(stage, id), isle => made = isle);
        if (made.Alive() is not { } icon)
        {
            // The id has not reached eventsBySort yet, so SetStagePosition won't look for an icon
            // that doesn't exist.
            LeaveOut(stage.ID, "an isle");
            yield break;
        }
        sManager.DestroyEventList.Add(icon.Object);
        icon.SetCoinDungeonEventMark(stage.Type == EventStageType.CoinDungeon && Run.PurchaseTimeLimitedStageFlag);
        sManager.EventStageIcon[id.ToString()] = icon.Object;
        sManager.EventStageIDList.Add(id);
        AddContest(icon, id);
        AddLimit(stage, icon);
        var sort = VisitingIsle.SortOf(id);
        if (!eventsBySort.TryGetValue(sort, out var place))
            eventsBySort[sort] = place = [];
        place.Add(id);
    }

    /// <summary>
    /// The arms are tried from the top, so the event type counts only for group 0 of kind Group. A
    /// Guerrilla event there gets 300, but inside any other group it gets 200, or 250 in a
    /// Challenge or CandyCastle.
    /// </summary>
    static Vector3 ModelSize(EventStage stage, int id) => (stage.Type, Rules.CheckGroupStageType(stage.Group)) switch
    {
        (_, GroupStageType.Challenge or GroupStageType.CandyCastle) => new(250),
        (_, not GroupStageType.Group) => new(200, 200, 1),
        _ when stage.Group != 0 => new(200, 200, 1),
        (EventStageType.CoinDungeon, _) => new(250, 250, 1),
        (EventStageType.Guerrilla, _) => new(300, 300, 1),
        _ => id == LargeModelStage ? new(200) : new(200, 200, 1),
    };

    void AddContest(QorStageIcon icon, int id)
    {
        if (Run.TimeLimitedRankingHoldingFlag == 0 || !Run.InSessionLimitRankingIDList.ContainsKey(id))
            return;
        VisitingIsle.Hang(sManager.LimitRankingButtonPrefab, icon.LimitRankingTrans,
            1.25f)?.Get<QorLimitRankingButton>()!.SetUpLimitRankingData(sManager, id);
        // The link button is extra: it needs a running contest and also a page for this id.
        if (QorLimitRankingURLButton.PageOf(id) != "")
            VisitingIsle.Hang(sManager.LimitRankingURLButtonPrefab, icon.URLButtonTrans, 1.25f)?.Get<QorLimitRankingURLButton>()!
                .SetUpLimitRankingURLData(sManager, id);
    }

    /// <summary>How long the event stays, or how often it can still be played. Isles with stages of different ends tell neither.</summary>
    void AddLimit(EventStage stage, QorStageIcon icon)
    {
        bool isCoin = stage.Type == EventStageType.CoinDungeon, isCounted = stage is { Type: EventStageType.ClearTwoTime, Group: 0 };
        var told = isCoin ? Run.PurchaseCoinDungeonData : stage.Told;
        var isTold = stage.Group == 0
            ? isCoin || plainEvents.Contains(stage.Type)
            : Rules.CheckGroupStageType(stage.Group) is GroupStageType.Challenge or GroupStageType.CandyCastle;
        // Counted events show plays instead of time, so they alone may lack time_limit. Coin
        // dungeons are judged by the purchase data, not by what the stage itself tells.
        if (!isTold || told == null || !isCounted && !told.ContainsKey("time_limit"))
            return;
        if (isCounted)
            HangLimit(icon, isCoin)?.SetPlayCount(PlaysLeft(told));
        else
            HangLimit(icon, isCoin)?.SetTimeLimit(told, stage.Type, sManager);
    }

    internal QorTimeLimit? HangLimit(QorStageIcon icon, bool isCoin) => VisitingIsle.HangLimit(sManager, icon, isCoin ? coinLimitPlace : null);

    static string PlaysLeft(JsonTable told)
    {
        // A negative play count is taken as 0: with 2 plays allowed, -1 leaves 2, and 2 leaves
        // none and gives the other text.
        var left = Rules.GetMaxCountsAtClearTwoTimeStage(told) - Math.Max(Rules.GetPlayCountAtClearTwoTimeStage(told), 0);
        return left > 0 ? Tables.GetText(PlaysLeftText).Replace("%d", left.ToString()) : Tables.GetText(NoPlaysText);
    }

    void SetStagePosition()
    {
        foreach (var ids in eventsBySort.Values)
        {
            // The count grows only after the inner loop, so all ids of one sort value get the same
            // index, the first group 0. Each id must be a key of EventStageIconTable by now, or
            // the lookup throws.
            foreach (var id in ids)
                VisitingIsle.Place(Map.EventStageIconTable[id.ToString()], EventStageIDList.Count);
            EventStageIDList.Add(ids);
        }
    }
}
