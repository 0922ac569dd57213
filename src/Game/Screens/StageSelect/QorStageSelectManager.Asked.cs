/*
 * Answers what isles, lists and cards ask of the map by passing it to the part in charge: sBattle
 * for choices of stage and helper, sMenuController for menu and back, sController for phases. A
 * few members decide for themselves, such as Listed, LeavePrice and LeaveStage, which read the
 * chosen stage or the record in eventReturn. RankOpened and ShowChangedParty set StagePhase and
 * PopUpPhase directly instead of asking for a change of phase.
 */
using System.Collections;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Forwards calls from isles, lists and cards to the parts of the map.</summary>
public partial class QorStageSelectManager
{
    /// <summary>
    /// While the map resumes, callers see no phase in front, although StagePhase keeps its value.
    /// </summary>
    internal override STAGE_PHASE InFront => IsResume ? STAGE_PHASE.NONE : StagePhase;

    internal override IsleStrip Strip => StageIconBaseMoveManager;

    internal override bool IsVisitorStage => IsTreasureShipStage || IsSpecialRadeStage;

    internal override void ChooseStage(SceneObject icon) => sBattle.TapStageButton(icon);

    internal override void ChooseShip(int stage) => sBattle.TapShip(stage);

    internal override void ChooseEvent(SceneObject icon) => sBattle.TapEventStageButton(icon);

    internal override void ChooseRank(SceneObject rank)
    {
        // The tap is handled before the rank list is disabled, as the tapped object comes from
        // that list.
        sBattle.TapStageStartButton(rank);
        RankListController.Alive()?.DisabledRankList();
    }

    internal override void RankOpened()
    {
        // The list is already open, so both phases are only recorded; then its buttons accept
        // taps.
        StagePhase = PopUpPhase = STAGE_PHASE.RANK_LIST;
        RankListController.Alive()?.UpdateButtonCollider(true);
        RankListController.Alive()?.FinOpenLevelBase();
    }

    internal override StageTiers TiersOf(int stage) => sBattle.TiersOf(stage);

    internal override List<int> Listed(STAGE_TYPE type)
    {
        // Each isle has a number, with which its own ends.
        var isle = SelectStageID % 10;
        // The first seven types have one list each. The others have one per isle, found by the
        // last digit of the chosen stage: 1043 looks up list 3. An isle without a list gives an
        // empty one, so callers needn't test for null.
        return type switch
        {
            STAGE_TYPE.WEAK => WeakStageIDList,
            STAGE_TYPE.LIMIT => LimitStageIDList,
            STAGE_TYPE.PREVIEW => PreVirwStageIDList,
            STAGE_TYPE.MVPBOSS => MvpBossStageIDList,
            STAGE_TYPE.CASINO => CasinoStageIDList,
            STAGE_TYPE.TRUEKAKUSEI => TrueKakuseiStageIDList,
            STAGE_TYPE.COINDUNGEON => CoinDungeonStageIDList,
            STAGE_TYPE.CHALLENGE => ChallengeStageIDList.GetValueOrDefault(isle) ?? [],
            STAGE_TYPE.GROUP => GroupStageIDList.GetValueOrDefault(isle) ?? [],
            STAGE_TYPE.GROUPEXPANSION => GroupExpansionStageIDList.GetValueOrDefault(isle) ?? [],
            STAGE_TYPE.GROUPREVISION => GroupRevisionStageIDList.GetValueOrDefault(isle) ?? [],
            STAGE_TYPE.CANDYCASTLE => CandyCastleStageIDList.GetValueOrDefault(isle) ?? [],
            _ => [],
        };
    }

    /// <summary>
    /// Reports any stage that isn't recorded as broken, including IDs that belong to no event.
    /// </summary>
    internal override bool HasEvent(int stage) => !BrokenEvents.Contains(stage);

    internal override void GoFromList(int place) => StageIconBaseMoveManager.GoFromList(place, 0);

    internal override void ChooseFromList(int stage)
    {
        // The tap takes the ID as text. The composite group is cleared only afterwards, so it is
        // still set while the tap is handled.
        sBattle.TapEventStageIDButton(stage.ToString(), true, false);
        SelectCompositeGroupID = 0;
    }

    internal override void ExplainEvents() => sController.StartOsusumeStageTutorial();

    internal override void StageOpened() => sController.FinIconOpenEffect();

    public override void UpadteHelpButtonCampaignIcon(bool state) => sMiscellaneous.UpadteHelpButtonCampaignIcon(state);

    public override void CloseWebView()
    {
        // The base class closes its part first, then sMiscellaneous.
        base.CloseWebView();
        sMiscellaneous.CloseWebView();
    }

    public override void TapMenuButton(string name) => sMenuController.TapMenuButton(name);

    public override void DrawFriendStatus(int cd) => sMenuController.DrawFriendStatus(cd);

    internal override void ChooseHelper() => sBattle.TapFriendButton();

    internal override void GoBack() => sMenuController.TapMaskScreen();

    public override void SetWaitTapBackKey() => sMenuController.SetWaitTapBackKey();

    public override bool CheckWaitTap() => sMenuController.CheckWaitTap();

    internal override void ReturnToMap() => sController.ReturnToMap();

    public override void CheckNextStageEffect() => sController.CheckNextStageEffect();

    internal override void NothingToShow() => sController.NothingToShow();

    internal override void LeaveFor(string screen)
    {
        // The running effect is removed before the menu leads away, so it isn't left in front.
        sPopUpController.RemoveNowEffect();
        sMenuController.TapMenuButton(screen);
    }

    internal override void ShowHelpers()
    {
        sMenuController.SetWaitTapBackButton();
        sController.ChangeStagePhase(STAGE_PHASE.SELECT_BACKER, STAGE_PHASE.SELECT_BACKER);
    }

    internal override void ShowPurse() => MenuPanelController.Alive()?.UpdateParamater();

    internal override void AskHelperAgain() =>
        sController.ChangeStagePhase(STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM, STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM);

    /// <summary>
    /// Returns what the caller has to run to go back, or null if the map has already been brought
    /// back here. Only NONE, the back key, can lead to an earlier window; other ways of closing go
    /// to the map.
    /// </summary>
    internal override Action? LeavePrice(TapBackButtonType type)
    {
        var back = sController.eventReturn;
        var isKey = type == TapBackButtonType.NONE;
        if (isKey && back.beforeNeedCoinPhase == STAGE_PHASE.SUBJUGATION_INFO)
            return () => sController.ChangeStagePhase(STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SUBJUGATION_INFO);
        // The way back to a rank list or a recommendation window repeats the tap on the event
        // stage, and so needs its recorded button ID. Without one, the map returns.
        if (isKey && back.IsSetEventStageButtonID()
            && back.beforeNeedCoinPhase is STAGE_PHASE.RANK_LIST or STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST or STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM
                or STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM or STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE)
            return sBattle.EventRetTapStage;
        ReturnToMap();
        return null;
    }

    internal override void GoOnWithStage() => sBattle.CloseLimitStageCheckPopup();

    /// <summary>The way back leads into the list from which it was chosen; a tap beside the card doesn't.</summary>
    internal override void LeaveStage(TapBackButtonType type)
    {
        var back = sController.eventReturn;
        // The event list comes first: if it was passed, a recorded stage list is not considered.
        if (type == TapBackButtonType.NONE && back.isPassageEventStageList)
            sController.ChangeStagePhase(STAGE_PHASE.EVENT_STAGE_LIST, STAGE_PHASE.EVENT_STAGE_LIST);
        else if (type == TapBackButtonType.NONE && back.listStageType != STAGE_TYPE.NONE)
        {
            // STAGE_SELECT_LIST reads the list type and chosen stage while it opens, so the record
            // has to be taken over before the phase changes.
            sMenuController.TakeListFromRecord();
            sController.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.NONE);
        }
        else
            ReturnToMap();
    }

    internal override void CloseRankNotice() => sPopUpController.startCloseRank6();

    protected override void GiveBack() => sBattle.GiveBack();

    protected override void DepartureRefused()
    {
        // The departure is over, so the flag is lowered before the error is shown.
        sBattle.SceneMove = false;
        sBattle.BattleStartError(CallBackType.OK);
    }

    /// <summary>
    /// Brings the map up to date with the same routine as a long absence.
    /// </summary>
    protected override void FollowTheDay() => sController.StartRoutine(sController.ResumeReturnFunc());

    /// <summary>
    /// Rebuilds the party after a change of deck. The pet's avatar is awaited before the models are
    /// placed, so that it exists by then. Only afterwards do the phases return to PARTY_INFO and
    /// SceneMove is released.
    /// </summary>
    protected override IEnumerator ShowChangedParty()
    {
        sModel.CreateModel(false);
        yield return sModel.StartRoutine(sModel.CreatePetAvatar());
        sModel.SetStartStagePotition();
        PopUpPhase = StagePhase = STAGE_PHASE.PARTY_INFO;
        sBattle.SceneMove = false;
        // Notes that the deck was changed; StartSelectBacker lowers it when the helpers open
        // again.
        Run.CgangeSelectDeck = true;
        PartyVerification.Alive()?.ReSetPartyData();
    }

    internal override void PostChangeCurrentDeck2() => sNetwork.PostChangeCurrentDeck2();
}
