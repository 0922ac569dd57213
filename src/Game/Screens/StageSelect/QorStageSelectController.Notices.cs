/*
 * Opens whatever the current phase of the map's notice queue asks for: a pop-up, a list, a help
 * page, a web page or another scene. OpenNotice picks the target by phase, and the longer cases go
 * on in the helpers below it. The queue's top entry and PopUpPhase belong to the manager and are
 * shared with the rest of the map. A case that leaves the map, or whose end the queue can't see,
 * drops its entry itself; a case that finds nothing to show must send the queue on, or the notices
 * behind it would wait.
 */
using System.Collections;
using SCENE = Vantoria.Game.Screens.QorSceneManager.SCENE;

namespace Vantoria.Game.Screens.StageSelect;

// Notices, questions and small windows over the map.
public partial class QorStageSelectController
{
    /// <summary>
    /// All four are ids, not contents: the first names a help page, the second a text that holds
    /// the address for the web view, and the last two the titles shown at the back button.
    /// </summary>
    const int ExpHelpPage = 1056, LatestInformationUrl = 800002055, SubjugationTitle = 2002352, EventBannerTitle = 2003030;

    /// <summary>More ranks than this need an adjusted stage.</summary>
    const int FrontierRanks = 5;

    /// <summary>
    /// Two calls send the queue on, and the cases keep them apart: after DropTopTask it is
    /// CheckEffectCount, while an entry that is still in the queue goes on through
    /// CheckNextStageEffect. A new case should keep to this pairing. A phase that isn't listed
    /// falls through the switch without opening anything or moving the queue.
    /// </summary>
    void OpenNotice(STAGE_PHASE phase)
    {
        switch (phase)
        {
            case STAGE_PHASE.DRAW_LIMIT_USED: PopUps.startDrawLimitStageUsed(); break;
            case STAGE_PHASE.LOGIN_BONUS: PopUps.StartDrawLoginBonus(); break;
            case STAGE_PHASE.REQUEST_COUNT: PopUps.startRequestCount(); break;
            case STAGE_PHASE.NEW_INFO_NUM: PopUps.startNewNewsNum(); break;
            case STAGE_PHASE.FRIEND_REQUEST: PopUps.startFriendRequest(); break;
            case STAGE_PHASE.WRITE_REVIEW: PopUps.startDrawReView(); break;
            case STAGE_PHASE.COLLABORATION: PopUps.startDrawCollabo(); break;
            case STAGE_PHASE.GET_FREE_TICKET: PopUps.startGetFreeTicket(); break;
            case STAGE_PHASE.GET_RED_TICKET: PopUps.startGetRedTicket(); break;
            case STAGE_PHASE.PREMIUM_SLOT_LIMIT: PopUps.startPremiumSlotLimit(); break;
            case STAGE_PHASE.OPEN_RANK6: PopUps.startOpenRank6(); break;
            case STAGE_PHASE.OPEN_RANK11: PopUps.startOpenRank11(); break;
            case STAGE_PHASE.TICKET_TUTORIAL: PopUps.startTicketTutorial(); break;
            case STAGE_PHASE.ITEM_MIXED_APPEAL: PopUps.startItemMixedAppeal(); break;
            case STAGE_PHASE.LIMIT_STAGE_CHECK: PopUps.startLimitStageCheckPopUp(); break;
            case STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK: PopUps.startKakuseiMaterialFloorCheckPopUp(); break;
            case STAGE_PHASE.RECIPE_LIST: PopUps.startRecipeList(); break;
            case STAGE_PHASE.ITEMMASTER_NOTICE: PopUps.startItemMasterNotice(true, -1); break;
            case STAGE_PHASE.ENJOY_SLOT_POPUP: PopUps.startEnjoySlotPopUp(); break;
            case STAGE_PHASE.SEARCH_END: PopUps.startSearchEndPopUp(); break;
            case STAGE_PHASE.AD_DISPLAY: PopUps.startAdDisplayPopUp(); break;
            // Both phases open the same list. The two AUTO phases further down press a button of
            // the treasure challenge controller instead.
            case STAGE_PHASE.TC_LIST_POPUP or STAGE_PHASE.TC_LIST_POPUP_TASK: PopUps.startTreasureChallengeListPopUp(); break;
            case STAGE_PHASE.TARGET_ITEM_ROOT: PopUps.StartTargetItemRoot(); break;

            case STAGE_PHASE.ACHIEVEMENT_CLEAR:
                Open(sManager.AchievementClearPopUp, popUp =>
                {
                    popUp.EnabledAchievementClearPopUp();
                    popUp.StartAcievementClear();
                });
                break;
            // The guarded case has to stand before the plain one, which would otherwise cover it
            // and not compile. Without a pop-up to carry the message, the tutorial skips the
            // lesson rather than wait for it.
            case STAGE_PHASE.GENERIC_MESSAGE when sManager.GenericMessagePopUp == null:
                sManager.sTutorialManager.SkipLesson();
                break;
            case STAGE_PHASE.GENERIC_MESSAGE:
                Open(sManager.GenericMessagePopUp, popUp =>
                {
                    popUp.EnabledGenericMessagePopUp();
                    popUp.StartGenericMessage();
                });
                break;
            case STAGE_PHASE.ACHIEVEMENT_WITH_STAGE:
                Open(sManager.AchievementWithStageList, list => list.StartDrawAchievementWithStageList());
                break;
            case STAGE_PHASE.TICKET_GUIDE_POPUP:
                Open(sManager.AchievementWithStageList, list => list.StartDrawTicketGuideStageList());
                break;
            case STAGE_PHASE.DROP_ITEM_WITH_STAGE:
                // One list serves two phases; the type tells it whether it lies over the world map
                // or, as in the next case, over the rank list.
                Open(sManager.DropItemWithStageList, list => list.StartDrawDropItemWithStageList(QorDropItemWithStageList.LIST_TYPE.WORLD_MAP));
                break;
            case STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK:
                OpenPlain(sManager.DropItemWithStageList, list =>
                {
                    sManager.UpdateDragStageState(false);
                    // The mask needs a rank list that is still alive, but the drop list opens with
                    // or without it.
                    if (sManager.RankListController.Alive() is { } ranks)
                        Masks.OpenMask(ranks.ma, 0.3f, 0.5f);
                    list.StartDrawDropItemWithStageList(QorDropItemWithStageList.LIST_TYPE.RANK_LIST);
                });
                break;
            case STAGE_PHASE.SUBJUGATION_INFO:
                Open(sManager.SubjugationInfoPopUp, popUp =>
                {
                    sManager.BackButtonScr.Alive()?.StartChangeEffect(SubjugationTitle);
                    SlideBackButton(isShown: true);
                    popUp.SetUpSubjugationInfoPopUp();
                });
                break;
            case STAGE_PHASE.SUBJUGATION_RESULT:
                Open(sManager.SubjugationResultPopUp, popUp => popUp.SetUpSubjugationResultPopUp());
                break;
            case STAGE_PHASE.REWARD_CLEAR:
                Open(sManager.RewardClearPopUp, popUp =>
                {
                    popUp.EnabledRewardClearPopUp();
                    popUp.SetUpRewardClearPopUp();
                });
                break;
            case STAGE_PHASE.REWARD_LIST_POPUP:
                OpenPlain(sManager.RewardListPopUp, popUp =>
                {
                    popUp.EnabledRewardListPopUp();
                    popUp.SetUpRewardListPopUp();
                });
                break;
            case STAGE_PHASE.EVENT_BANNER_INFO:
                Open(sManager.EventBannerListController, list =>
                {
                    ShowBackButton(EventBannerTitle);
                    list.EnabledEventBannerListController();
                    list.SetUpEventBannerListController();
                });
                break;
            case STAGE_PHASE.PURCHASE_STAGE_POPUP:
                // Stands outside the action given to Open, so the button is hidden even if that
                // action doesn't run.
                HideBackButton();
                Open(sManager.PurchaseStagePopUp, popUp =>
                {
                    popUp.EnabledPurchaseStagePopUp();
                    popUp.SetUp();
                });
                break;
            case STAGE_PHASE.SSS_BONUS_STAGE_CHECK_POPUP:
                // It isn't seen closing by the queue, so its entry goes now.
                sManager.DropTopTask();
                // False means that there is no pop-up, so nothing will close later and the queue
                // has to go on from here.
                if (!StartSSSBonusStageCheckPopup())
                    CheckEffectCount();
                break;
            case STAGE_PHASE.SLOT_REDRAW_REDUME:
                // The phase may come up with no draw left to resume; then the queue goes straight
                // on.
                if (Run.isSlotRedrawResume)
                    Open(sManager.SlotRedrawRedumePopUp, popUp => popUp.ShowDialog());
                else
                    CheckNextStageEffect();
                break;

            case STAGE_PHASE.TC_LIST_POPUP_AUTO:
                // Does by itself what a tap on the button would do. If the controller is gone, the
                // button passed on is null.
                TapTreasureChallenge(3001, sManager.TreasureChallengeSystemController.Alive()?.LimitedTimeOfferButton);
                break;
            case STAGE_PHASE.NEW_USER_TC_LIST_POPUP_AUTO:
                TapTreasureChallenge(3000, sManager.TreasureChallengeSystemController.Alive()?.NewUserButton);
                break;

            case STAGE_PHASE.GRANT_EXP_HELP:
                QorPopUpManager.Instance.DrawHelp(ExpHelpPage, () =>
                {
                    User.SetTutorialsList(TutorialsType2.GrantExpHelp);
                    // The queue goes on from the callback of the save, not before it, and ignores
                    // the result it is given, so an error code doesn't stop the notices.
                    QorNetWorkManager.Instance.SaveUserTutorial(_ => CheckNextStageEffect());
                });
                break;
            case STAGE_PHASE.LATEST_INFO_DISPLAY:
                QorPatchManager.Instance.SaveAndClearLocalMD5();
                // This mark is made with the plain client time, the marks of the next two cases
                // with the offset time. Whoever compares a mark with the present has to use the
                // same clock.
                MarkToday("olidtd", Rules.GetNowClientTime());
                sManager.sMiscellaneous.DrawWebView(Tables.GetText(LatestInformationUrl));
                break;
            case STAGE_PHASE.SHOW_WEB_INFO:
                MarkToday("owisd", Rules.GetOffsetNowClientTime());
                Run.DrawCaptureInformationMark = false;
                // Stores the highest banner id as the player's, so that a later comparison can
                // tell newer banners from those known now.
                User.SetNewBannerID(Run.MaxNewBannerID);
                // Set before the view is opened, so that the type is in place when DrawWebView
                // runs.
                sManager.sMiscellaneous.BrowserOpenType = 1;
                sManager.sMiscellaneous.DrawWebView(Tables.GetStringFromLabel("helpdata", 1, "open_url") ?? "");
                break;
            case STAGE_PHASE.GO_INFO_SCENE:
                // The mark is made before CanShow is asked, so it is also set when the scene can't
                // be shown and the queue just goes on.
                MarkToday("oismd", Rules.GetOffsetNowClientTime());
                if (!QorSceneManager.Instance.CanShow(SCENE.INFOLIST))
                {
                    CheckNextStageEffect();
                    break;
                }
                // The map is about to be left, so the entry and the phase are cleared here instead
                // of at the closing of a pop-up.
                sManager.DropTopTask();
                sManager.PopUpPhase = STAGE_PHASE.NONE;
                Run.NewNewsCount = 0;
                StartRoutine(ChangeAddingScene(SCENE.INFOLIST));
                break;

            case STAGE_PHASE.FRONTIER_SWEET_RESULT:
                Open(sManager.FrontierSweetResultPopup, StartFrontierSweetResult);
                break;
            case STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK:
                OpenPlain(sManager.PlanetAreaSelectController, area => area.PlanetAreaOpenCheck());
                break;
            case STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT:
                OpenPlain(sManager.PlanetAreaSelectController, area => area.StartBattleEndOpenArea());
                break;
            case STAGE_PHASE.FRONTIER_OPEN_RANK_EFFECT:
                // The entry goes first because OpenFrontierRank shows no pop-up whose closing the
                // queue could see. That routine ends by choosing the stage or by calling
                // CheckEffectCount.
                sManager.DropTopTask();
                if (sManager.ResultEffect)
                    sManager.sBattle.startResultEffect();
                StartRoutine(OpenFrontierRank());
                break;
            case STAGE_PHASE.FRONTIER_CLOSE_STAGE_NOTIFY:
                OpenPlain(sManager.FrontierStageCloseNotifyPopup, popUp => popUp.ShowPopup());
                break;
            case STAGE_PHASE.FRONTIER_BONUS_INFO:
                OpenPlain(sManager.QorBonusStageWaitingPopUp, popUp => popUp.ShowPopup());
                break;
            case STAGE_PHASE.FRONTIER_FRIEND_BONUS_INFO:
                OpenPlain(sManager.PlanetAreaSelectController, area => area.OpenFriendBonusDialog());
                break;
        }
    }

    /// <summary>Also opened without its phase, after a change of the world. Tells whether there is anything to open.</summary>
    internal bool StartSSSBonusStageCheckPopup()
    {
        // Checked before LockMap, so that an answer of false leaves the map unlocked; the caller
        // then decides how to go on.
        if (sManager.SSSBonusStageCheckPopup.Alive() is not { } popUp)
            return false;
        LockMap();
        popUp.Setup();
        return true;
    }

    /// <summary>Answers whether to go on with a draw that was left.</summary>
    public void SlotRedrawResumeCheckCallBack(CallBackType type)
    {
        // The dialog goes away whatever the answer is; just OK leads on to the slot scene and
        // clears the entry and the phase.
        QorPopUpManager.Instance.RemoveDialog();
        if (type != CallBackType.OK)
            return;
        StartRoutine(ChangeAddingScene(SCENE.SLOT));
        sManager.DropTopTask();
        sManager.PopUpPhase = STAGE_PHASE.NONE;
    }

    /// <summary>
    /// LATEST_INFO_DISPLAY opens its page without dropping its entry or moving the queue, so this
    /// call is what lets the next notice come.
    /// </summary>
    public void CloseLatestInformationDisplay() => CheckNextStageEffect();

    void TapTreasureChallenge(int kind, QorTreasureChallengeButton? button) => OpenPlain(button, open =>
    {
        // The callers take the button from this same controller, so a live button implies that the
        // controller is there, which the "!" relies on. The kind is stored before the tap, so that
        // the tap can find it.
        sManager.TreasureChallengeSystemController!.TapType = kind;
        open.TapTreasureChallengeButton();
    });

    /// <summary>The battle has left its result in the store: the game may have been restarted since.</summary>
    static void StartFrontierSweetResult(QorFrontierSweetResultPopup popUp)
    {
        var store = QorCryptPlayerPrefs.Instance;
        // The names go through the helpers below, which add "frbtlr" and the slot: "stg" in slot 2
        // is read from "frbtlrstg2". The last two keys lack that "r" and are therefore written
        // out. A missing "str" counts as 1, the other missing numbers read through Int as 0. The
        // keys must match those that were written, or the defaults are shown without any error.
        popUp.SetParam(Int("stg", 0), Int("str", 1), Int("bn", 0), Int("zubo", 0), Ints("flg"), Ints("bns"), Int("sfri", 0),
            store.GetInt("frbtlpjid" + Slot), store.GetInt("frbtlfjid" + Slot));
        popUp.ShowPopup();

        int Int(string name, int missing) => store.GetInt("frbtlr" + name + Slot, missing);
        // A null from the store becomes an empty array, so SetParam isn't handed null for either
        // list.
        int[] Ints(string name) => store.GetIntArray("frbtlr" + name + Slot, 0, 0) ?? [];
    }

    /// <summary>A planet's stage is chosen again after its battle; a new rank is seen opening.</summary>
    IEnumerator OpenFrontierRank()
    {
        var stage = sManager.SelectStageID;
        // Both ranks are read before the stage is chosen, since choosing it overwrites the stored
        // one. A stage without clear data counts as open rank 0.
        var (before, open) = (Run.FrontierOldOpenRank, User.GetStageClearData(stage)?.OpenRank ?? 0);
        var adjuster = QorStageAdjuster.Instance;
        // The top rank that may have an effect: 5 without an adjuster or a limit, otherwise the
        // adjuster's limit. With a limit of 3, an open rank of 4 is passed over by the check
        // below.
        var most = adjuster != null && adjuster.isRankLimited(stage, FrontierRanks) ? adjuster.getLimitRank(stage) : FrontierRanks;
        if (sManager.FrontierRankList.Alive() is not { } ranks)
        {
            CheckEffectCount();
            yield break;
        }

        // The effect needs a changed rank that lies within the limit and has an entry in
        // frontierLevelBase. From 2 to 3, with a limit of 5 and five entries, it plays; from 3 to
        // 3, or from 5 to 6, it doesn't.
        if (open == before || open > most || open > ranks.frontierLevelBase.Length)
        {
            // A bonus stage with no challenges left isn't chosen again, as it can't be played; the
            // queue goes on instead. Without a live area controller the comparison with null is
            // false, and the stage is chosen as usual.
            if (sManager.PlanetAreaSelectController.Alive()?.TargetBattleType(stage) == (int)FrontierBattleType.Bonus
                && sManager.sBattle.GetBonusInfo() is { remaining_challenges_num: < 1 })
                CheckEffectCount();
            else
                sManager.sBattle.TapFrontierStageIDButton(stage);
            yield break;
        }

        sManager.sBattle.TapFrontierStageIDButton(stage);
        // The effect begins at the rank that was open before; choosing the stage has stored the new one.
        var after = Run.FrontierOldOpenRank;
        // With 2 before and 3 now, the field holds 3 after the choice, 2 while the effect runs and
        // 3 again afterwards. Without the last step the next visit would find 2 against 3 and play
        // the effect once more.
        Run.FrontierOldOpenRank = before;
        // The routine is started on the rank list, which owns the effect, and this one waits for
        // its end; putting the new rank back earlier would change the value while the effect is
        // running.
        yield return ranks.StartRoutine(ranks.execOpenRankEffect());
        Run.FrontierOldOpenRank = after;
        yield return null;
    }
}
