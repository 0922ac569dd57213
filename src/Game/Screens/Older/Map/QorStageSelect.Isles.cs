using System.Collections;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// The isles, those of events beside them, and the party's position.
public partial class QorStageSelect
{
    static readonly Vector3 modelSize = new(200, 200, 1), largeModelSize = new(300, 300, 1);

    public void InitStageIcon()
    {
        Isles.ShowProgress();
        ShowRoads();
        Mover.SetAreaGUI();
        StartRoutine(CreateEventStageIcon());
    }

    /// <summary>The map waits for <see cref="QorStageSelectVariable.WaitCreateEventStage"/>.</summary>
    public IEnumerator CreateEventStageIcon()
    {
        WaitCreateEventStage = true;
        WeakStageIDList.Clear();
        LimitStageIDList.Clear();
        KindStages.Clear();
        List<QorStageIcon> isles = [];
        // The server may be asked again meanwhile.
        foreach (var told in (JsonTable[])[.. Run.StageEventData?.Tables() ?? []])
        {
            int stage = told.Int("stage_id"), type = told.Int("event_type");
            // Groups have isles of their own, which only the newer map has.
            if (!Rules.IsEventStage(stage) || told.Int("group_type") != 0 || !CheckCreateEventIcon(stage, type, told))
                continue;
            if (ListOf(stage) == STAGE_TYPE.MVPBOSS)
                stage = MvpBossStageIDTop;
            QorStageIcon? made = null;
            yield return VisitingIsle.Load(this, stage, type == (int)EventStageType.Guerrilla ? largeModelSize : modelSize, isle => made = isle);
            if (made.Alive() is not { } icon)
                continue;
            DstroyEventList.Add(icon.Object);
            EventStageIcon[stage] = icon.Object;
            EventStageID.Add(stage);
            isles.Add(icon);
            if ((EventStageType)type is not (EventStageType.Guerrilla or EventStageType.Week) && told.ContainsKey("time_limit"))
                VisitingIsle.HangLimit(this, icon)?.SetTimeLimit(told, (EventStageType)type, this);
        }

        var places = 0;
        foreach (var place in isles.GroupBy(isle => VisitingIsle.SortOf(isle.StageID)).OrderBy(place => place.Key))
        {
            foreach (var isle in place)
                VisitingIsle.Place(isle, places);
            places++;
        }
        EventStageIDList.AddRange(isles.OrderByDescending(isle => isle.Transform.LocalPosition.X).Select(isle => isle.StageID));
        Mover.SetEventGUI(EventStageIcon.Values, places);
        CheckEventStagePosition();
        CreateTreasureShip();
        while (WaitCreateTreasureShip)
            yield return null;
        yield return CreateMVPBossModel(Run.EntryMVPBoass ?? []);
        UIScr.SetEventButton(EventStageID);
        WaitCreateEventStage = false;
    }

    /// <summary>Stages that take turns are noted in their list, and one of them stands for all.</summary>
    bool CheckCreateEventIcon(int ID, int type, JsonTable stage)
    {
        if (IsAwakening(ID) || type == (int)EventStageType.Normal)
        {
            var kind = IsPreview(ID) ? STAGE_TYPE.PREVIEW : IsAwakening(ID) ? STAGE_TYPE.TRUEKAKUSEI : STAGE_TYPE.MVPBOSS;
            if (!KindStages.TryGetValue(kind, out var stages))
                KindStages[kind] = stages = [];
            stages.Add(ID);
            return kind == STAGE_TYPE.MVPBOSS ? stages.Count == 1 : VisitingIsle.ModelOf(ID) != "";
        }
        if ((EventStageType)type is EventStageType.Collabo or EventStageType.Seasonal or EventStageType.OneTime
            or EventStageType.DamageTrial or EventStageType.TowerCollapse or EventStageType.CheckerBasters)
            return true;
        var (isWeek, weekday) = (type == (int)EventStageType.Week, stage.Int("weekday"));
        if (!isWeek && type != (int)EventStageType.Guerrilla)
            return false;
        DraeEventInfoMark |= !isWeek;
        var isShown = weekday <= 0 || VisitingIsle.ModelOf(ID) != "";
        if (weekday > 0)
            (isWeek ? WeakStageIDList : LimitStageIDList).Add(ID);
        if (isWeek)
            (WeakStageWeak, WeakStageTopID) = (Math.Max(weekday, 0), isShown ? ID : WeakStageTopID);
        else
            (LimitStageWeak, LimitStageTopID) = (Math.Max(weekday, 0), isShown ? ID : LimitStageTopID);
        return isShown;
    }

    /// <summary>Several events may share an isle.</summary>
    internal SceneObject? IsleOf(int stage) =>
        EventStageIcon.GetValueOrDefault(ListOf(stage) is not STAGE_TYPE.NONE and var list ? TopOf(list) : stage).Alive();

    STAGE_TYPE ListOf(int stage) => Array.Find([STAGE_TYPE.WEAK, STAGE_TYPE.LIMIT, .. KindStages.Keys], list => Listed(list).Contains(stage));

    /// <summary>The stage that has the isle of a list.</summary>
    int TopOf(STAGE_TYPE list) => list switch
    {
        STAGE_TYPE.WEAK => WeakStageTopID,
        STAGE_TYPE.LIMIT => LimitStageTopID,
        STAGE_TYPE.MVPBOSS => MvpBossStageIDTop,
        _ => Listed(list).Find(EventStageIcon.ContainsKey),
    };

    public BattleType GetEventStageType(int sID) => ChosenStage.TakeKind(sID);

    /// <summary>Scrolls to the newly opened stage, or to the last chosen one; otherwise to the first.</summary>
    public void SetStartStagePotition() => Show(Run.OpenStageID != 0 ? Run.OpenStageID : User.SelectStageID);

    /// <summary>The isle on which the player was has come late.</summary>
    public void CheckEventStagePosition()
    {
        if (Run.OpenStageID == 0 && Rules.IsEventStage(User.SelectStageID))
            Show(User.SelectStageID);
    }

    /// <param name="re">The party is the same: only its figures are taken anew.</param>
    public void CreateModel(bool re)
    {
        Party.CreateModel(re);
        StandAt(User.SelectStageID);
    }

    /// <param name="isRestart">The figures were lent to a room.</param>
    public void UpdateModel(bool isRestart)
    {
        Party.UpdateModel();
        if (isRestart)
            SetStartStagePotition();
        else
            StandAt(User.SelectStageID);
    }

    /// <summary>A party that still mourns the last battle keeps its pose.</summary>
    public void SetModelPos(float x, float y, float z)
    {
        Party.SetModelPos(x, y, z);
        if (ResultEffectDraw && !ResultState)
            PlayerEndSkill();
    }

    void Show(int stage)
    {
        var shown = IconOf(stage) == null ? QorUserData.FirstStage : stage;
        Mover.SetSelectAreaID(shown);
        Mover.StandStill();
        StandAt(shown);
    }

    /// <summary>The party walks to a stage, if there is one.</summary>
    void StandAt(int stage)
    {
        if ((IconOf(stage) ?? IconOf(QorUserData.FirstStage)).Alive() is not { } icon)
            return;
        var area = Rules.IsEventStage(icon.StageID) ? 0 : Isles.AreaTrans[icon.StageID / 100 - 1].Transform.LocalPosition.X;
        var place = icon.Transform.LocalPosition + (icon.StandPoint.Alive()?.Transform.LocalPosition ?? Vector3.Zero);
        SetModelPos(area + place.X, place.Y, place.Z);
    }

    /// <summary>The runaway ship has its mark among the isles, but comes only to the newer map.</summary>
    QorStageIcon? IconOf(int stage) => stage == (int)SpecialRaidStageID.VAL ? null
        : Rules.IsEventStage(stage) ? IsleOf(stage)?.Get<QorStageIcon>() : Isles.StageIconTable.GetValueOrDefault(stage.ToString());
}
