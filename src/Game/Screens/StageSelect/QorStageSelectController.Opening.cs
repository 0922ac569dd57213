/*
 * Puts the window, list or help page of a stage select phase in front of the map. OpenPhase picks
 * the branch; many branches first record in eventReturn where the way back leads, then hand a
 * window and a show callback to Open, which locks the map, or to OpenPlain, which doesn't. Both go
 * to NothingToShow when the window is null. Phases without a branch are looked up in helpPages and
 * otherwise go to OpenNotice. The back button, the battle plan and the waiting flag belong to
 * sManager, so successive phases share them and each continues from where the last one left them.
 */
using System.Collections;
using SCENE = Vantoria.Game.Screens.QorSceneManager.SCENE;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

// What each phase puts in front of the map.
public partial class QorStageSelectController
{
    const int HelperTitle = 2014008, PartyTitle = 2002063, EventListTitle = 2002122, RankTitle = 2002129;

    /// <summary>The battle plan slides this long.</summary>
    const float PlanTime = 0.31f;

    /// <summary>The pages that are shown once, with the mark of having been seen for each slot.</summary>
    static readonly Dictionary<STAGE_PHASE, (int Page, string Seen)> helpPages = new()
    {
        [STAGE_PHASE.EVENT_ICON_HELP] = (1038, "wmebih"),
        [STAGE_PHASE.SPECIAL_RAID_HELP] = (1055, "srh"),
        [STAGE_PHASE.TICKET_GUIDE_HELP] = (1136, "tgh"),
        [STAGE_PHASE.RETRY_BUTTON_HELP] = (1137, "retrybtn"),
    };

    /// <summary>
    /// Keyed by the stage_type that StartFrontierRankList reads; a type that isn't here gets
    /// RankTitle.
    /// </summary>
    static readonly Dictionary<int, int> frontierTitles = new() { [1] = 2002459, [2] = 2002460, [3] = 2002461, [4] = 2002477, [5] = 2002478 };

    /// <summary>By the rotation of the list.</summary>
    internal readonly int[] WeakTitleID = [0, 400020101, 400020201, 400020301, 400020401, 400020501, 400020601, 410000007];
    /// <summary>
    /// LimitStageWeak is the index, so it has to stay within 0 to 7. Entry 0 holds no title ID, and
    /// the two arrays must keep the same order as the numbers that index them.
    /// </summary>
    internal readonly int[] LimitTitleID = [0, 410000001, 410000002, 410000003, 410000004, 410000005, 410000006, 400020701];

    static QorDataTableManager Tables => QorDataTableManager.Instance;

    /// <summary>
    /// Ends the preference keys, so that each save slot has its own marks.
    /// </summary>
    static string Slot => User.SelectSlot.ToString();

    QorStageSelectPopUpController PopUps => sManager.sPopUpController;

    /// <summary>
    /// The previous phase is needed only for the record of the way back; it doesn't influence which
    /// branch runs.
    /// </summary>
    void OpenPhase(STAGE_PHASE phase, STAGE_PHASE previous)
    {
        switch (phase)
        {
            case STAGE_PHASE.INIT_API:
                StartRoutine(nameof(StartInitCommunication));
                break;
            case STAGE_PHASE.SELECT_STAGE:
                CheckEffectCount();
                break;

            case STAGE_PHASE.EVENT_STAGE_LIST:
                // Runs before Open, so the record is reset even if the map has no event list.
                eventReturn.Init(true);
                Open(sManager.EventStageList, list =>
                {
                    list.InitCurrentViewMode();
                    list.EnabledEvenstStageList();
                    ShowBackButton(EventListTitle);
                });
                break;
            case STAGE_PHASE.STAGE_SELECT_LIST:
                // For an Eldra root the remembered phase before the rank list is reset first, so
                // that a later rank list records its way back afresh.
                if (Rules.CheckEldraIsLandRootID(sManager.SelectStageID))
                    eventReturn.InitBeforeRankListPhase();
                OpenStageList(sManager.StageSelectList, ListTitle(sManager.ListStageType));
                break;
            case STAGE_PHASE.STAGE_SELECT_COMPOSITE:
                // LeaveStage and the like work from eventReturn, so the passage through this list
                // is noted before it opens. Only CANDYCASTLE brings a title here; other types pass
                // 0.
                eventReturn.isPassageStageSelectComposite = true;
                OpenStageList(sManager.StageSelectList2, sManager.ListStageType == STAGE_TYPE.CANDYCASTLE ? ListTitle(STAGE_TYPE.CANDYCASTLE) : 0);
                break;
            case STAGE_PHASE.RANK_LIST:
                // The phase is recorded before the window opens, while previous still tells where
                // the player came from.
                eventReturn.SetBeforeRankListPhaseOnce(previous);
                Open(sManager.RankListController, list =>
                {
                    ShowBackButton(RankTitle);
                    list.EnabledRankList();
                });
                break;
            case STAGE_PHASE.FRONTIER_RANK_LIST:
                StartFrontierRankList();
                break;
            case STAGE_PHASE.NEED_COIN:
                eventReturn.SetBeforeNeedCoinPhaseOnce(previous);
                // The price window has no back button. It is hidden outside the callback, and so
                // also when there is no window.
                HideBackButton();
                Open(sManager.NeedCoin, popUp =>
                {
                    popUp.EnabledNeedCoinPopUp();
                    popUp.SetUp(sManager.StageNeedCoin, sManager.EventStageisSecond);
                });
                break;
            case STAGE_PHASE.SELECT_BACKER:
                eventReturn.SetBeforeSelectBackerPhaseOnce(previous);
                StartSelectBacker();
                break;
            case STAGE_PHASE.PARTY_INFO:
                StartPartyInfo();
                break;
            case STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM:
                StartBackerCountResetConfirm();
                break;

            case STAGE_PHASE.OPEN_STAGE:
                // The record for the selected slot has to be loaded before the icon controller
                // opens the stage; the two event phases below keep the same order.
                eventReturn.LoadPlayerPrefs(User.SelectSlot);
                sManager.StageIconBaseController.startOpenStage();
                break;
            case STAGE_PHASE.OPEN_EVENT_STAGE_RANK:
                eventReturn.LoadPlayerPrefs(User.SelectSlot);
                sManager.StageIconBaseController.OpenEventStageRankList();
                break;
            case STAGE_PHASE.OPEN_EVENT_STAGE_SELECT_LIST:
                eventReturn.LoadPlayerPrefs(User.SelectSlot);
                sManager.StageIconBaseController.OpenEventStageSelectList();
                break;
            case STAGE_PHASE.TUTORIAL_DRAW:
                sManager.sTutorialManager.StartDrawTutorial();
                break;
            case STAGE_PHASE.TUTORIAL_STORY:
                sManager.sTutorialManager.StartDrawFrontierPopUp();
                break;

            case STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST:
                eventReturn.SetBeforeEquipRecommendItemListPhaseOnce(previous);
                StartEquipRecommendItemList();
                break;
            // Shows the same list as EQUIP_RECOMMEND_ITEM_LIST, but records its way back
            // separately, so the two must not be merged into one case.
            case STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE:
                eventReturn.SetBeforeEquipRecommendIntrusionBattlePhaseOnce(previous);
                StartEquipRecommendItemList();
                break;
            case STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM:
                eventReturn.SetBeforeEquipRecommendUseConfirmPhaseOnce(previous);
                Open(sManager.EquipRecommendUseConfirmPopUp, popUp => popUp.ShowDialog());
                break;
            case STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM:
                eventReturn.SetBeforeEquipRecommendDeckConfirmPhaseOnce(previous);
                Open(sManager.EquipRecommendDeckConfirmPopUp, popUp => popUp.ShowDialog());
                break;

            default:
                // A new help page needs only an entry in helpPages. Its seen mark is written when
                // the page is closed, not when it is drawn.
                if (helpPages.TryGetValue(phase, out var help))
                    QorPopUpManager.Instance.DrawHelp(help.Page, () => FinishHelp(help.Seen));
                else
                    OpenNotice(phase);
                break;
        }
    }

    /// <summary>Opens a window over the locked map. One that the map lacks has nothing to show.</summary>
    void Open<T>(T? window, Action<T> show) where T : Component
    {
        if (window == null)
        {
            NothingToShow();
            return;
        }
        // The map is locked before the window is shown, so a drag can't move the stages behind it
        // while it builds up.
        LockMap();
        show(window);
    }

    /// <summary>The same, without a mask of its own.</summary>
    void OpenPlain<T>(T? window, Action<T> show) where T : Component
    {
        if (window == null)
            NothingToShow();
        else
            show(window);
    }

    internal void LockMap()
    {
        sManager.UpdateMask(true);
        sManager.UpdateDragStageState(false);
    }

    internal void ShowBackButton(int title)
    {
        // The title is set before the button slides in, so the old one isn't seen on the way.
        sManager.BackButtonScr.Alive()?.SetTitleLabel(title);
        SlideBackButton(isShown: true);
    }

    internal void HideBackButton() => SlideBackButton(isShown: false);

    /// <summary>
    /// Back button and menu get the same flag and therefore move together; either may be absent
    /// without stopping the other.
    /// </summary>
    internal void SlideBackButton(bool isShown)
    {
        sManager.BackButtonTween.Alive()?.Play(isShown);
        sManager.MenuAwayTween.Alive()?.Play(isShown);
    }

    /// <summary>
    /// The title is worked out by the caller before the list is tested for null. The list is
    /// enabled before SetUp fills it for ListStageType.
    /// </summary>
    void OpenStageList(QorStageSelectList? list, int title) => Open(list, open =>
    {
        ShowBackButton(title);
        open.EnabledStageList();
        open.SetUp(sManager.ListStageType);
    });

    /// <summary>
    /// Titles are either fixed, looked up by rotation, or the chosen stage ID plus a base. With
    /// SelectStageID 100, CHALLENGE gives 1902521 and GROUP 1902520. CANDYCASTLE takes the
    /// composite group's own text if a group is chosen and the stage is composite, and falls
    /// through to its base otherwise. Types without a title give 0.
    /// </summary>
    internal int ListTitle(STAGE_TYPE type)
    {
        var stage = sManager.SelectStageID;
        return type switch
        {
            STAGE_TYPE.WEAK => WeakTitleID[sManager.WeakStageWeak],
            STAGE_TYPE.LIMIT => LimitTitleID[sManager.LimitStageWeak],
            STAGE_TYPE.PREVIEW => 400100000,
            STAGE_TYPE.MVPBOSS => 400200000,
            STAGE_TYPE.CASINO => 2002194,
            STAGE_TYPE.CHALLENGE => stage + 1902421,
            STAGE_TYPE.GROUP => stage + 1902420,
            STAGE_TYPE.CANDYCASTLE when sManager.SelectCompositeGroupID != 0 && Rules.CheckCompositeStage(stage) =>
                Rules.GetCompositStageDataTextID(stage, sManager.SelectCompositeGroupID),
            STAGE_TYPE.CANDYCASTLE => stage + 1902546,
            STAGE_TYPE.TRUEKAKUSEI => 400300000,
            STAGE_TYPE.COINDUNGEON => 400400000,
            STAGE_TYPE.GROUPEXPANSION => stage + 1902670,
            STAGE_TYPE.GROUPREVISION => stage + 1944000,
            _ => 0,
        };
    }

    /// <summary>
    /// Shows the helpers, brings in the battle plan and chooses the deck to show. ResetHelperList
    /// is used up here: it goes to ResetList once and is then cleared, so the next opening keeps
    /// the list unless someone sets it again.
    /// </summary>
    void StartSelectBacker() => Open(sManager.SelectBacker, helpers =>
    {
        sManager.HelpCamera.Alive()?.Object.SetActive(true);
        helpers.EnabledSelectBacker();
        helpers.ResetList(sManager.ResetHelperList);
        helpers.SetFriend();
        sManager.ResetHelperList = false;
        // Out of sight there is nothing to change.
        if (sManager.IsTreasureShipStage || sManager.BackButtonTween.Alive() is { } button && button.Transform.LocalPosition.X < 0)
            ShowBackButton(HelperTitle);
        else
            sManager.BackButtonScr.Alive()?.StartChangeEffect(HelperTitle);
        // The plan goes from the first place to the second; StartPartyInfo and
        // StartBackerCountResetConfirm then start from PlanHelpers.
        sManager.SlidePlan(QorStageSelectManager.PlanAway, QorStageSelectManager.PlanHelpers);

        if (sManager.PartyVerification.Alive() is { } party)
        {
            party.EnabledPartyVerification();
            party.EnableHelpButton(false);
            var reset = sManager.npcFriendCountResetPopup;
            // SelectDeck counts from 1, NowIndex from 0. With SelectDeck 3 and a kept index of 1,
            // 3 differs from 2 and deck index 1 is shown; with a kept index of -1 it is 3 - 1 = 2.
            party.NowIndex = reset.Alive() is { tempSelectDeckIndex: >= 0 and var kept } && Run.SelectDeck != kept + 1 ? kept : Run.SelectDeck - 1;
            // The kept index counts for one opening; -1 means that none is kept.
            reset.Alive()?.tempSelectDeckIndex = -1;
        }
        Run.CgangeSelectDeck = false;
        StartRoutine(WaitBattlePanelTween());
    });

    /// <summary>
    /// Follows the helper list: its movement is stopped and the chosen helper's data reach the
    /// party before the plan slides on. The button is already out, so only its title changes.
    /// </summary>
    void StartPartyInfo() => OpenPlain(sManager.PartyVerification, party =>
    {
        sManager.SelectBacker.Alive()?.StopBaseMove();
        party.SetPartyData(Run.SelectFriendData);
        sManager.SlidePlan(QorStageSelectManager.PlanHelpers, QorStageSelectManager.PlanParty);
        sManager.BackButtonScr.Alive()?.StartChangeEffect(PartyTitle);
        StartRoutine(WaitBattlePanelTween());
    });

    /// <summary>Nobody taps what moves.</summary>
    public IEnumerator WaitBattlePanelTween()
    {
        // Raised before the first yield, so it holds from the moment the routine starts until
        // PlanTime is over.
        sManager.WaitBattlePanelTween = true;
        yield return Wait.Seconds(PlanTime);
        sManager.WaitBattlePanelTween = false;
    }

    void StartBackerCountResetConfirm() => OpenPlain(sManager.npcFriendCountResetPopup, popUp =>
    {
        sManager.SelectBacker.Alive()?.StopBaseMove();
        sManager.SlidePlan(QorStageSelectManager.PlanHelpers, QorStageSelectManager.PlanAway);
        HideBackButton();
        StartRoutine(OpenLater());

        IEnumerator OpenLater()
        {
            sManager.WaitBattlePanelTween = true;
            // The pop-up opens after 0.15 of the plan's 0.31 seconds, while the plan is still on
            // its way out. The routine then lives on until WaitBattlePanelTween is lowered.
            yield return Wait.Seconds(0.15f);
            popUp.OpenPopup();
            while (sManager.WaitBattlePanelTween)
                yield return null;
        }
    });

    void StartEquipRecommendItemList()
    {
        HideBackButton();
        Open(sManager.EquipRecommendItemListPopUp, popUp => popUp.ShowDialog());
    }

    void StartFrontierRankList() => Open(sManager.FrontierRankList, list =>
    {
        // The row is the stage ID times 100 plus 1: stage 12 reads row 1201.
        var type = Tables.GetIntFromLabel("mst_frontier_stagedatas", sManager.SelectStageID * 100 + 1, "stage_type");
        if (type == (int)FrontierBattleType.Bonus)
            sManager.sBattle.ChallengeTextChange();
        ShowBackButton(frontierTitles.GetValueOrDefault(type, RankTitle));
        list.EnabledRankList();
    });

    /// <summary>
    /// The key is the mark followed by the slot, such as "srh2" for the raid page in slot 2. It is
    /// written before the next effect is looked for, so that check already finds it.
    /// </summary>
    void FinishHelp(string seen)
    {
        Preferences.SetInt(seen + Slot, 1);
        CheckNextStageEffect();
    }

    /// <summary>The day of the month on which something was shown last.</summary>
    static void MarkToday(string key, DateTime now)
    {
        // Holds 1 to 31 without month or year, so it can only be compared with another day of the
        // month.
        Preferences.SetInt(key, now.Day);
        Preferences.Save();
    }
}
