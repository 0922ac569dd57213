/*
 * Handles taps on event stages and on the map buttons that stand for a list of them. Taps from the
 * map and from a list meet in TapEventStageIDButtonLocal, which either opens a list, through
 * CheckWeekLimitStage and ListOf, or makes the stage the selected one and goes on to its story and
 * ranks. A question put by Ask interrupts this: the id waits in SelectStageID, and closing the
 * pop-up sends it down the same path through GoOnWithStage.
 */
using Root = Vantoria.Game.Core.Enums.Stages.GroupStageRootID;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect.Departure;

// Event stages, and the buttons on the map that open a list of them.
public partial class QorStageSelectBattle
{
    const int NoTimeLeft = 20000135;

    public void TapEventStageButton(SceneObject icon)
    {
        if (CanTapMap() && !Tutorial.TutorialStageCheck())
            TapEventStageIDButtonLocal(icon.Name, false, true);
    }

    public void TapEventStageIDButton(string id, bool isFromList, bool isFirst) => TapEventStageIDButtonLocal(id, isFromList, isFirst);

    /// <summary>True when the stage can't be chosen.</summary>
    bool TapEventStageIDButtonLocal(string id, bool isFromList, bool isFirst)
    {
        var stage = IdOf(id, "Button");
        // A list button is judged by the first stage of its list. Calls with isFirst false, such
        // as those after a question, skip this test.
        if (isFirst && !sManager.sMiscellaneous.CheckActiveStage(ListOf(stage) is { } list ? list.Top : stage))
            return true;
        sManager.SelectStageID = stage;
        sManager.sController.eventReturn.SetTapEventStageIDButtonPrms(stage.ToString(), isFromList, isFirst);
        InitValue();
        sManager.IsTreasureShipStage = sManager.IsSpecialRadeStage = false;
        // CheckWeekLimitStage reads sManager.SelectStageID, so that must be set by now. False
        // tells the caller that the tap was dealt with, although a list has opened and no stage
        // was chosen.
        if (CheckWeekLimitStage())
            return false;
        if (!IsOpen(stage))
            return true;

        sManager.StageIconBaseMoveManager.SetSelectAreaID(stage);
        checkRatio();
        // GoOnWithStage sets the flag so that the model stays put when the same stage comes
        // through again. It is cleared below, so it holds for one pass and the next tap moves the
        // model.
        if (!sManager.NotUpdateModelPos)
            SetModelPos();
        sManager.NotUpdateModelPos = false;
        User.SetSelectStageID(stage);
        InitSpecialBattleData();
        ChosenStage.Take(stage);
        if (Run.SelectBattleType == BattleType.PlayTimeLimit && !isFromList && CheckOverTimePlayTimeLimitStage())
            return false;
        GetStageStory(stage);
        UpdateRankList();
        return false;
    }

    /// <summary>Opens a list when the selected button stands for one.</summary>
    bool CheckWeekLimitStage()
    {
        var selected = sManager.SelectStageID;
        // The first stage of the coin dungeon opens the list just as its button does. The test
        // against 0 keeps an unset first stage from matching an unset selection.
        if ((selected == sManager.CoinDungeonStageTopID && selected != 0 ? ListOf(sManager.CoinDungeonButtonID) : ListOf(selected)) is not { } list)
            return false;
        sManager.ListStageType = list.Type;
        if (sManager.EventStageIcon.GetValueOrDefault(list.Top.ToString()).Alive()?.Get<QorStageIcon>() is { } icon)
            sManager.sModel.CheckModelPos(icon);
        // The user's selection becomes the first stage of the list, while sManager.SelectStageID
        // still holds the id that was tapped.
        User.SetSelectStageID(list.Top);
        sManager.sController.eventReturn.SetCheckWeekLimitStagePrms(list.Type, selected);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.STAGE_SELECT_LIST);
        return true;
    }

    /// <summary>Whether a stage that is open only while it is played has no time left.</summary>
    bool CheckOverTimePlayTimeLimitStage()
    {
        if (Rules.GetBattleType(Run.SelectStageID) == BattleType.PlayTimeLimit)
        {
            // Without a limit to read, the caller stops with no dialog. With one, 1 or more lets
            // the stage go on, and 0 or less leads to the dialog, whose callback returns to the
            // map.
            if (sManager.GetSelectStageTimeLimitSrc() is not { } limit)
                return true;
            if (limit.NowRemainingTime > 0)
                return false;
        }
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, ErrorDialogCallBack, NoTimeLeft, null);
        return true;
    }

    void ErrorDialogCallBack(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        sManager.sController.ReturnToMap();
    }

    /// <summary>The player is told first that the stage can be entered only so often.</summary>
    public void DrawLimitStageCheckPopup(string id) => Ask(id, STAGE_PHASE.LIMIT_STAGE_CHECK);

    public void DrawKakuseiMaterialFloorCheckPopup(string id) => Ask(id, STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK);

    public void CloseLimitStageCheckPopup() => GoOnWithStage();

    public void CloseKakuseiMaterialFloorCheckPopup() => GoOnWithStage();

    void Ask(string id, STAGE_PHASE question)
    {
        // Kept here because the pop-up's close methods take no id; GoOnWithStage reads it back.
        SelectStageID = id;
        sManager.sController.ChangeStagePhase(question, question);
    }

    void GoOnWithStage()
    {
        sManager.NotUpdateModelPos = true;
        TapEventStageIDButtonLocal(SelectStageID, false, false);
    }

    /// <summary>Kind and first stage of the list behind a button; null when the button is a stage itself.</summary>
    (STAGE_TYPE Type, int Top)? ListOf(int button)
    {
        // Buttons in this range are their own first stage. The arms are tried in order, so
        // Root.Challenge itself is CHALLENGE, but ids on an open bound, such as Root.Group or
        // Root.Max, fall to the last arm and keep the current list type.
        if ((Root)button is >= Root.GroupRevision and <= Root.Max)
            return ((Root)button switch
            {
                < Root.Challenge => STAGE_TYPE.GROUPREVISION,
                < Root.Group => STAGE_TYPE.CHALLENGE,
                > Root.Group and < Root.Subjugation => STAGE_TYPE.GROUP,
                > Root.CandyCastle and < Root.GroupExpansion => STAGE_TYPE.CANDYCASTLE,
                > Root.GroupExpansion and < Root.Max => STAGE_TYPE.GROUPEXPANSION,
                _ => sManager.ListStageType,
            }, button);
        return button == sManager.WeakButtonID ? (STAGE_TYPE.WEAK, sManager.WeakStageTopID)
            : button == sManager.LimitButtonID ? (STAGE_TYPE.LIMIT, sManager.LimitStageTopID)
            : button == sManager.PreViewButtonID ? (STAGE_TYPE.PREVIEW, sManager.PreViewStageTopID)
            : button == sManager.MVPBossButtonID ? (STAGE_TYPE.MVPBOSS, sManager.MvpBossStageTopID)
            : button == sManager.TrueKakuseiButtonID ? (STAGE_TYPE.TRUEKAKUSEI, sManager.TrueKakuseiStageTopID)
            : button == sManager.CoinDungeonButtonID ? (STAGE_TYPE.COINDUNGEON, sManager.CoinDungeonStageTopID)
            : null;
    }
}
