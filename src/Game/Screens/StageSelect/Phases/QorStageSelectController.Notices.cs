/*
 * Shows help pages, news, rewards and lists that come up over the map, mostly as steps of a queue
 * of effects. A step that ends on the map calls CheckNextStageEffect when it is closed; without
 * that call the queue would stand still. A step that leads to another screen goes through
 * LeaveQueueFor, which takes it off the queue first. Marks of what has been seen are set by the
 * step itself, some on opening and some on closing.
 */
namespace Vantoria.Game.Screens.StageSelect.Phases;

// Help pages, news, rewards and questions over the map.
public partial class QorStageSelectController
{
    const int ExpHelpPage = 1056, LatestInformationUrl = 800002055, SubjugationTitle = 2002352;

    /// <summary>The pages that are shown once.</summary>
    static readonly Dictionary<STAGE_PHASE, (int Page, SlotMark Seen)> helpPages = new()
    {
        [STAGE_PHASE.EVENT_ICON_HELP] = (1038, SlotMark.EventIconHelp),
        [STAGE_PHASE.SPECIAL_RAID_HELP] = (1055, SlotMark.SpecialRaidHelp),
        [STAGE_PHASE.TICKET_GUIDE_HELP] = (1136, SlotMark.TicketGuideHelp),
        [STAGE_PHASE.RETRY_BUTTON_HELP] = (1137, SlotMark.RetryButtonHelp),
    };

    /// <summary>
    /// Only the phases in helpPages may be asked for; another one throws KeyNotFoundException.
    /// </summary>
    internal static bool IsHelpSeen(STAGE_PHASE help) => helpPages[help].Seen.Value == 1;

    void StartHelpPage(STAGE_PHASE help) => QorPopUpManager.Instance.DrawHelp(helpPages[help].Page, () =>
    {
        // Set on closing, not on opening, so a page that was never closed still counts as unseen.
        // It comes before the queue goes on, so the next check already finds it.
        helpPages[help].Seen.Value = 1;
        CheckNextStageEffect();
    });

    void StartGrantEXPHelp() => QorPopUpManager.Instance.DrawHelp(ExpHelpPage, () =>
    {
        User.SetTutorialsList(TutorialsType2.GrantExpHelp);
        // The queue goes on from the callback of the save, not straight after the page is closed.
        QorNetWorkManager.Instance.SaveUserTutorial(_ => CheckNextStageEffect());
    });

    void StartGenericMessage()
    {
        // Checked here because Open would answer a missing card with NothingToShow, while this
        // phase has to skip the lesson.
        if (sManager.GenericMessagePopUp == null)
        {
            sManager.sTutorialManager.SkipLesson();
            return;
        }
        Open(sManager.GenericMessagePopUp, card => card.Show());
    }

    void StartUnseenThings()
    {
        if (Instantiate(sManager.RewardClearPopUp.Alive()?.newItemGetPrefab, sManager.Transform)?.Get<QorNewItemGet>() is not { } reveal)
        {
            NothingToShow();
            return;
        }
        reveal.Transform.LocalPosition = PayingNotice.RevealPlace;
        // Set before Init, so the receiver is known when the reveal starts. EndUnseenThings is
        // reached through this name and has no direct call.
        reveal.SetFinishEventReceiver(Object, nameof(EndUnseenThings));
        reveal.Init([.. Unseen.Find().Select(thing => new QorItemGetInfo(thing.Item, thing.IsNew) { inventoryFlag = true })], true, true, true);
    }

    void EndUnseenThings()
    {
        // The things stay unseen until the reveal has ended. Forgetting them before the queue goes
        // on keeps them from being found again.
        Unseen.Forget();
        CheckNextStageEffect();
    }

    void StartLatestInformationDisplay()
    {
        QorPatchManager.Instance.SaveAndClearLocalMD5();
        // Marked on opening, unlike the help pages, so leaving the view early does not bring it
        // back through this mark.
        DayMark.LatestInformation.Set();
        sManager.DrawWebView(Tables.GetText(LatestInformationUrl));
    }

    public void CloseLatestInformationDisplay() => CheckNextStageEffect();

    void StartWebInfo()
    {
        DayMark.WebInformation.Set();
        Run.DrawCaptureInformationMark = false;
        User.SetNewBannerID(Run.MaxNewBannerID);
        // Set before the view opens, so that the type is in place when the view is drawn.
        sManager.sMiscellaneous.BrowserOpenType = 1;
        sManager.DrawWebView(Tables.GetStringFromLabel("helpdata", 1, "open_url") ?? "");
    }

    /// <summary>The queue goes on when the player is back from the news.</summary>
    void StartInfoScene()
    {
        // Written before the check below, so today is noted even when the screen cannot be shown
        // and the queue just goes on.
        SlotMark.LettersOpened.Value = Rules.Today;
        if (!QorSceneManager.Instance.CanShow(SCENE.INFOLIST))
        {
            CheckNextStageEffect();
            return;
        }
        Run.NewNewsCount = 0;
        LeaveQueueFor(SCENE.INFOLIST);
    }

    /// <summary>The effect in front leads to another screen; the others wait for the way back.</summary>
    internal void LeaveQueueFor(SCENE screen)
    {
        // Must go before the change of screen, or the same step would still be in front on the way
        // back.
        sManager.DropTopTask();
        sManager.PopUpPhase = STAGE_PHASE.NONE;
        StartRoutine(ChangeAddingScene(screen));
    }

    void StartAchievementWithStage() => OpenPlain(sManager.AchievementWithStageList, list => list.StartDrawAchievementWithStageList());

    void StartTicketGuidePopUp() => OpenPlain(sManager.AchievementWithStageList, list => list.StartDrawTicketGuideStageList());

    void StartDropItemWithStage() =>
        Open(sManager.DropItemWithStageList, list => list.StartDrawDropItemWithStageList(QorDropItemWithStageList.LIST_TYPE.WORLD_MAP));

    /// <summary>The ranks stay behind a mask of their own.</summary>
    void StartDropItemWithStageRank() => OpenPlain(sManager.DropItemWithStageList, list =>
    {
        // OpenPlain does not lock the map, so dragging is stopped here and the mask is laid over
        // the ranks only.
        sManager.UpdateDragStageState(false);
        if (sManager.RankListController.Alive() is { } ranks)
            Masks.OpenMask(ranks.ma, 0.3f, 0.5f);
        list.StartDrawDropItemWithStageList(QorDropItemWithStageList.LIST_TYPE.RANK_LIST);
    });

    void StartSubjugationInfo() => Open(sManager.SubjugationInfoPopUp, popUp =>
    {
        sManager.BackButtonScr.Alive()?.StartChangeEffect(SubjugationTitle);
        sManager.SlideBackButton(isShown: true);
        popUp.Show();
    });

    void TapTreasureChallenge(TreasureChallengType kind)
    {
        var challenges = sManager.TreasureChallengeSystemController;
        // Every kind except NewUser uses the button of the limited offer. A missing controller
        // gives a null button, so the callback runs only when the controller exists.
        OpenPlain(kind == TreasureChallengType.NewUser ? challenges.Alive()?.NewUserButton : challenges.Alive()?.LimitedTimeOfferButton, button =>
        {
            // Set before the tap, so the code behind the button can tell which kind was opened.
            challenges!.TapType = kind;
            button.TapTreasureChallengeButton();
        });
    }
}
