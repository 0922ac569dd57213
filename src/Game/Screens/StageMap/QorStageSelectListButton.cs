/*
 * Binds one row of the stage list to a stage or to a group of the selected stage, and carries out
 * a tap on it. Fill comes first, because the time, the mask, the unit picture and the tap all read
 * the list, group and event data that it stores. A tap is either refused with a dialog, or it
 * closes the list and starts the action that Next picked. That action runs only after the closing
 * time, so it works on values copied at the tap.
 */
using System.Collections;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>A stage in the list of its kind, or one of the groups of a stage.</summary>
public class QorStageSelectListButton : StageRow
{
    const int MostPlaysText = 2002540, PlaysLeftText = 2002541, PlayedOutText = 2002542;

    /// <summary>Messages for stages that can't be entered.</summary>
    const int TimeIsOver = 20000080, PlayTimeIsOver = 20000135, IsPlayedOut = 20000166, IsCleared = 20000168;

    /// <summary>Seconds until the list has closed.</summary>
    const float ClosingTime = 0.3f;

    /// <summary>Stages of these groups end together with their isle.</summary>
    const int GroupWithoutTime = 9;

    /// <summary>Covers stages that are finished, or not bought yet.</summary>
    public SceneObject DungeonPurchaseMask;

    /// <summary>
    /// Is 0 on the row of a stage, and the group's id on the row of a group, where no event data is
    /// held.
    /// </summary>
    internal int CompositeGroupID;

    QorStageSelectList list;
    /// <summary>
    /// Null for groups and for stages without event data; Type is then the enum's value 0.
    /// </summary>
    JsonTable? told;

    MapBase Map => list.sManager;

    EventStageType Type => (EventStageType)(told?.Int("event_type") ?? 0);

    bool IsFinished => Rules.CheckEldraIsLandStageClear(told) || Rules.CheckClearChoiStarEggIsLandStageClear(told)
        || Type == EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(told);

    protected override StageTime? Left
    {
        get
        {
            // The conditions after CHALLENGE hold for CANDYCASTLE too. Such a stage shows a time
            // only if its type is PlayTimeLimit or the selected group has a time limit.
            var isWithoutTime = list.StageType is STAGE_TYPE.PREVIEW or STAGE_TYPE.CASINO or STAGE_TYPE.TRUEKAKUSEI
                || list.StageType is STAGE_TYPE.CANDYCASTLE or STAGE_TYPE.CHALLENGE && Type != EventStageType.PlayTimeLimit && !IsOfLimitedGroup
                || list.StageType == STAGE_TYPE.GROUP
                    && Rules.CheckGroupStageNO(GroupStageType.Group, told?.Int("group_type") ?? 0) == GroupWithoutTime;
            if (CompositeGroupID != 0 || isWithoutTime)
                return null;
            // A dungeon's time counts from its purchase, not from the event data, so one that
            // isn't bought has none.
            if (list.StageType == STAGE_TYPE.COINDUNGEON)
                return Rules.CheckIsPurchaseDungeon(StageID) ? StageTime.Of(Run.PurchaseCoinDungeonData!, Run.PurchaseCoinDungeonTime) : null;
            return told == null ? null : StageTime.Of(told, Map.WorldMapInitStartTime);
        }
    }

    bool IsOfLimitedGroup => Map.SelectCompositeGroupID > 0 && Rules.GetCompositStageDataEventLimit(Map.SelectStageID, Map.SelectCompositeGroupID);

    internal QorStageSelectListButton Fill(int id, QorStageSelectList owner)
    {
        list = owner;
        // Group ids and stage ids are both plain numbers; only the owner's state tells which one
        // this is.
        var isGroup = owner.IsOfGroups;
        (CompositeGroupID, told) = isGroup ? (id, null) : (0, Rules.GetEventStageData(id));
        // A group goes by the selected stage's id and is new while at least one of its listed
        // stages has no clear data or an OpenRank of 1 or less.
        if (isGroup)
            Show(Map.SelectStageID, Tables.GetText(Rules.GetCompositStageDataTextID(Map.SelectStageID, id)),
                isNew: QorStageSelectList.StagesOf(Map.SelectStageID, id).Exists(stage => User.GetStageClearData(stage) is not { OpenRank: > 1 }));
        else
            Show(id, list.StageType == STAGE_TYPE.CASINO ? Rules.GetCasinoStageName(id)
                : Rules.StageName(id), isNew: User.GetStageClearData(id) is not { OpenRank: > 1 });
        // The progress of a group is shown at its stages.
        if (isGroup)
            Missions.Transform.Parent!.Object.SetActive(false);
        ShowUnit();
        DungeonPurchaseMask.SetActive(IsFinished || list.StageType == STAGE_TYPE.COINDUNGEON && !Rules.CheckIsPurchaseDungeon(StageID));
        return this;
    }

    public void TapStageButton()
    {
        if (Map.CheckWaitTap() || list.IsMoving)
            return;
        // The order decides which message wins: a finished stage is refused as such even if its
        // time is over too. A dungeon that isn't bought has a null Left, which doesn't match
        // Minutes 0, so it gets through to Next and its purchase popup.
        if (IsFinished)
            Refuse(Rules.CheckClearChoiStarEggIsLandStageClear(told) ? IsCleared : IsPlayedOut, null);
        else if (Type == EventStageType.Guerrilla && Left is { Minutes: 0 })
            Refuse(TimeIsOver, LeaveList);
        else if (Type is EventStageType.PlayTimeLimit or EventStageType.CoinDungeon && Left is { Minutes: 0 })
            Refuse(PlayTimeIsOver, LeaveOver);
        else
        {
            list.CloseSelectStageList();
            Map.HideBackButton();
            Map.NotUpdateModelPos = true;
            // Next is called now, while the row still stands for the tapped stage. The routine
            // belongs to the map and so doesn't depend on the row while the list closes.
            Map.StartRoutine(GoOn(Next()));
        }
    }

    /// <summary>Shows the remaining plays of a limited stage, or the remaining time of others.</summary>
    protected override void UpdateTime()
    {
        if (Type != EventStageType.ClearTwoTime || CompositeGroupID != 0)
        {
            base.UpdateTime();
            return;
        }
        // A negative count is taken as no plays. With most = 2, played 0 gives the first text with
        // 2, played 1 the second with 1, and played 2 the third with 0.
        int most = Rules.GetMaxCountsAtClearTwoTimeStage(told), played = Math.Max(Rules.GetPlayCountAtClearTwoTimeStage(told), 0);
        Tell(Tables.GetText(played == 0 ? MostPlaysText : played < most ? PlaysLeftText : PlayedOutText)
            .Put("%s", "1").Replace("%d", (most - played).ToString()));
    }

    /// <summary>Where a unit is needed or can be tried, it stands in for the isle.</summary>
    void ShowUnit()
    {
        // A group has no unit of its own; 0 hides the face and leaves the ordinary icon on.
        var unit = CompositeGroupID != 0 ? 0 : StageOrder.UnitOf(Map, StageID, Type);
        Face.Object.SetActive(unit > 0);
        Icon.Enabled = unit <= 0;
        if (unit > 0)
            Face.SetIconJob(unit, isNpc: list.StageType is not (STAGE_TYPE.PREVIEW or STAGE_TYPE.TRUEKAKUSEI));
    }

    /// <summary>
    /// The first case that fits wins, so the special popups must stay above the plain choice at the
    /// end.
    /// </summary>
    Action Next()
    {
        // The actions below run later and use these copies, so a change to the row in between
        // can't alter them.
        var (stage, group, id) = (StageID, CompositeGroupID, StageID.ToString());
        if (Map is not QorStageSelectManager { sBattle: var battle } map)
            return () => Map.ChooseFromList(stage);
        if (group != 0)
            return () =>
            {
                // With a group set, IsOfGroups turns false, so entering the same phase again can
                // list the stages of that group.
                map.SelectCompositeGroupID = map.sController.eventReturn.selectCompositeGroupID = group;
                map.sController.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.STAGE_SELECT_LIST);
            };
        if (list.StageType == STAGE_TYPE.CASINO)
            return () => battle.TapCasinoStageListButton(stage);
        if (Type == EventStageType.Guerrilla)
            return () => battle.DrawLimitStageCheckPopup(id);
        if (Rules.CheckEldraIsLandKakuseiMaterialFloorByStageID(stage))
            return () => battle.DrawKakuseiMaterialFloorCheckPopup(id);
        if (Type == EventStageType.CoinDungeon && !Rules.CheckIsPurchaseDungeon(stage))
            return () =>
            {
                map.SelectPurchaseStageID = stage;
                map.sController.ChangeStagePhase(STAGE_PHASE.PURCHASE_STAGE_POPUP, STAGE_PHASE.PURCHASE_STAGE_POPUP);
            };
        return () => map.ChooseFromList(stage);
    }

    static IEnumerator GoOn(Action next)
    {
        yield return Wait.Seconds(ClosingTime);
        next();
    }

    /// <summary>
    /// The dialog is removed before the next step runs; without a next step the list simply stays
    /// open.
    /// </summary>
    static void Refuse(int text, Action? next) => QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        next?.Invoke();
    }, text, null);

    void LeaveList()
    {
        list.CloseSelectStageList();
        Map.HideBackButton();
        Map.ReturnToMap();
    }

    /// <summary>The next purchase begins anew.</summary>
    void LeaveOver()
    {
        if (Type == EventStageType.CoinDungeon)
        {
            // Only a dungeon resets its record: the time limit is set to the play time in the
            // clear data, or to 0 without such data.
            User.SetTimeLimit(StageID, User.GetStageClearData(StageID)?.EventPlaytime ?? 0);
            (Map as QorStageSelectManager).Alive()?.PurchaseStagePopUp.Alive()?.ForgetOpened();
        }
        LeaveList();
    }
}
