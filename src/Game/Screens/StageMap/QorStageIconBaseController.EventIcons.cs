using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Makes the icon of an event with what hangs on it, and lines all of them up beside the first area.
public partial class QorStageIconBaseController
{
    const string EventAsset = "P_EventStage:EventStage_";
    const int PlaysLeftText = 4000328, NoPlaysText = 2002542, LargeModelStage = 89801;

    /// <summary>Far from the map while it is being made.</summary>
    static readonly Vector3 workshop = new(0, -5000, 0);

    static readonly Vector3 limitPlace = new(80, 230, -120), coinLimitPlace = new(-250, -20, -120);

    IEnumerator CreateIcon(EventStage stage, int id)
    {
        yield return LoadAsset(EventAsset + id);
        if (Instantiate(Loaded(EventAsset + id), Map.EventBase.Transform) is not { } made || made.Get<QorStageIcon>() is not { } icon)
        {
            LeaveOut(stage.ID, "an isle");
            yield break;
        }
        sManager.DestroyEventList.Add(made);
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (workshop, Vector3.One);
        made.SetActive(false);
        icon.Init(sManager);
        if (icon.AreaIconController.Alive() is { } area)
        {
            Map.EventAreaIconController.Add(area);
            sManager.AllAreaIconController.TryAdd(id, area);
        }

        if (icon.EventModelBase.Alive() is { } ground && ModelOf(id) is not "" and var model)
        {
            yield return LoadAsset(model);
            AddModel(icon, Instantiate(Loaded(model), ground.Transform), ModelSize(stage, id));
        }
        if (icon.AtlasName != "")
        {
            yield return LoadAsset(icon.AtlasName);
            if (QorPatchManager.Instance.GetAssetBundleObject(Object, icon.AtlasName) is Atlas atlas)
                icon.SetUIAtlas(atlas);
        }
        icon.SetCoinDungeonEventMark(stage.Type == EventStageType.CoinDungeon && Run.PurchaseTimeLimitedStageFlag);

        icon.UpdateIcon();
        sManager.EventStageIcon[id.ToString()] = made;
        Map.EventStageIconTable[id.ToString()] = icon;
        sManager.EventStageIDList.Add(id);
        AddSigns(icon, id);
        AddLimit(stage, icon);
        var sort = Tables.GetIntFromLabel("stagedatas", id, "event_sort");
        if (!eventsBySort.TryGetValue(sort, out var place))
            eventsBySort[sort] = place = [];
        place.Add(id);
    }

    IEnumerator LoadAsset(string path) => QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, path, false);

    SceneObject? Loaded(string path) => QorPatchManager.Instance.GetAssetBundleObject(Object, path) as SceneObject;

    static string ModelOf(int id) => Tables.GetStringFromLabel("stagedatas", id, "event_stage_model_name") is { } model and not "none" ? model : "";

    static void AddModel(QorStageIcon icon, SceneObject? model, Vector3 size)
    {
        if (model == null)
            return;
        (model.Transform.LocalPosition, model.Transform.LocalScale) = (Vector3.Zero, size);
        icon.AreaIconController.Alive()?.Model = model;
    }

    static Vector3 ModelSize(EventStage stage, int id) => (stage.Type, Rules.CheckGroupStageType(stage.Group)) switch
    {
        (_, GroupStageType.Challenge or GroupStageType.CandyCastle) => new(250),
        (_, not GroupStageType.Group) => new(200, 200, 1),
        _ when stage.Group != 0 => new(200, 200, 1),
        (EventStageType.CoinDungeon, _) => new(250, 250, 1),
        (EventStageType.Guerrilla, _) => new(300, 300, 1),
        _ => id == LargeModelStage ? new(200) : new(200, 200, 1),
    };

    /// <summary>What can be found there, and the contest that runs.</summary>
    void AddSigns(QorStageIcon icon, int id)
    {
        if (Hang(sManager.ItemInfoPrefab, icon.ItemInfoTra, 0.5f) is { } board)
        {
            board.Transform.LocalEuler = new(0, 0, 12);
            board.Get<QorEventItemInfo>()!.SetItemIcon(id);
        }
        if (Run.TimeLimitedRankingHoldingFlag == 0 || !Run.InSessionLimitRankingIDList.ContainsKey(id))
            return;
        Hang(sManager.LimitRankingButtonPrefab, icon.LimitRankingTrans, 1.25f)?.Get<QorLimitRankingButton>()!.SetUpLimitRankingData(sManager, id);
        if (QorLimitRankingURLButton.PageOf(id) != "")
            Hang(sManager.LimitRankingURLButtonPrefab, icon.URLButtonTrans, 1.25f)?.Get<QorLimitRankingURLButton>()!.SetUpLimitRankingURLData(sManager, id);
    }

    SceneObject? Hang(Template? sign, Transform? place, float size)
    {
        if (place.Alive() is null || Instantiate(sign, place) is not { } made)
            return null;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, new(size, size, 1));
        return made;
    }

    /// <summary>How long the event stays, or how often it can still be played. Isles with stages of different ends tell neither.</summary>
    void AddLimit(EventStage stage, QorStageIcon icon)
    {
        bool isCoin = stage.Type == EventStageType.CoinDungeon, isCounted = stage is { Type: EventStageType.ClearTwoTime, Group: 0 };
        var told = isCoin ? Run.PurchaseCoinDungeonData : stage.Told;
        var isTold = stage.Group == 0
            ? isCoin || plainEvents.Contains(stage.Type)
            : Rules.CheckGroupStageType(stage.Group) is GroupStageType.Challenge or GroupStageType.CandyCastle;
        if (!isTold || told == null || !isCounted && !told.ContainsKey("time_limit"))
            return;
        if (isCounted)
            HangLimit(icon, isCoin)?.SetPlayCount(PlaysLeft(told));
        else
            HangLimit(icon, isCoin)?.SetTimeLimit(told, stage.Type, sManager);
    }

    /// <summary>The island of the stages that can be bought has a place of its own for it.</summary>
    internal QorTimeLimit? HangLimit(QorStageIcon icon, bool isCoin)
    {
        if (Instantiate(sManager.TimeLimitPrefab, icon.Transform) is not { } label)
            return null;
        label.Transform.LocalScale = new(1.5f, 1.5f, 1);
        label.Transform.LocalPosition = isCoin ? coinLimitPlace : limitPlace + (icon.StandPoint.Alive()?.Transform.LocalPosition ?? Vector3.Zero);
        icon.Timilimit = label;
        return label.Get<QorTimeLimit>();
    }

    static string PlaysLeft(JsonTable told)
    {
        var left = Rules.GetMaxCountsAtClearTwoTimeStage(told) - Math.Max(Rules.GetPlayCountAtClearTwoTimeStage(told), 0);
        return left > 0 ? Tables.GetText(PlaysLeftText).Replace("%d", left.ToString()) : Tables.GetText(NoPlaysText);
    }

    void SetStagePosition()
    {
        foreach (var ids in eventsBySort.Values)
        {
            var place = new Vector3(-QorStageIconBase.Pitch * (EventStageIDList.Count + 1), 0, 0);
            EventStageIDList.Add(ids);
            foreach (var id in ids)
            {
                var icon = Map.EventStageIconTable[id.ToString()];
                icon.Transform.LocalPosition = place;
                icon.Object.SetActive(true);
                icon.UpdateEventEffect(true);
            }
        }
    }
}
