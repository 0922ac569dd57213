using System.Collections;

namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>Opens the tied boxes, and shows them in a row.</summary>
public class QorTreasureChallengeSystemContoller : Component
{
    /// <summary>Position of the reveal, in front of the row of boxes.</summary>
    static readonly Vector3 revealPlace = new(0, 0, -1550);

    public QorStageSelectManager sManager;
    public QorTreasureChallengeButton? LimitedTimeOfferButton, NewUserButton;
    public Template newItemGetPrefab;

    internal TreasureChallengType TapType;

    /// <summary>The content of the box is being revealed.</summary>
    internal bool ItemGetEndPerform { get; private set; }

    /// <summary>The server is asked.</summary>
    bool isOpening, isResetting;

    QorStageSelectController Phases => sManager.sController;

    internal QorTreasureChallengeButton? Tapped => (TapType == TreasureChallengType.NewUser ? NewUserButton : LimitedTimeOfferButton).Alive();

    /// <summary>A routine, as all that the map waits for.</summary>
    public IEnumerator InitTreasureChallengeSystem()
    {
        // The month has ended behind a room.
        if (LimitedTimeOfferButton.Alive()?.IsOver == true)
            yield return AskForBoxes();
        sManager.sMiscellaneous.DeleateOtherNotification();
        foreach (var chain in (QorTreasureChallengeButton?[])[LimitedTimeOfferButton, NewUserButton])
            chain.Alive()?.SetUp();
    }

    /// <summary>A month has ended before the player's eyes. Whoever doesn't look at the boxes finds the new ones on the map, which follows the clock.</summary>
    internal void BringNewBoxes()
    {
        if (!isResetting && !isOpening && !ItemGetEndPerform && sManager.InFront == STAGE_PHASE.TC_LIST_POPUP)
            StartRoutine(StartResetTreasureChallenge());
    }

    public IEnumerator StartResetTreasureChallenge()
    {
        isResetting = true;
        QorPopUpManager.Instance.UpdateCollider(true);
        QorPopUpManager.Instance.DrawWaitCircle(true);
        yield return StartRoutine(InitTreasureChallengeSystem());
        if (sManager.StagePhase == STAGE_PHASE.TC_LIST_POPUP)
            sManager.TreasureChallengeSystemPopUp.Alive()?.ResumeTCListPopUp();
        QorPopUpManager.Instance.DrawWaitCircle(false);
        QorPopUpManager.Instance.UpdateCollider(false);
        isResetting = false;
    }

    /// <summary>With its time the server tells which month's boxes it has.</summary>
    IEnumerator AskForBoxes()
    {
        yield return sManager.sNetwork.StartRoutine(sManager.sNetwork.GetServerTimeCoroutine());
        QorQuestAchievementManager.Instance.ReSetTreausreChallengeAchievementList();
    }

    public void TapTreasureChallengeButton(QorTreasureChallengeButton chain)
    {
        var isFree = Phases.GeteffectFlg() || sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && !sManager.sMenuController.CheckWaitTap();
        if (!chain.IsHeld || sManager.IsResume || isOpening || !isFree || sManager.sTutorialManager.IsTutorial)
        {
            if (Phases.GeteffectFlg())
                Phases.NothingToShow();
            return;
        }
        TapType = chain.Type;
        if (chain.nowCanOpen)
            OpenBox(chain);
        else
            ShowBoxes();
    }

    void ItemGetPerformEndChallenge()
    {
        ItemGetEndPerform = false;
        Unseen.Forget();
    }

    /// <summary>The box only counts as open after the server's reply.</summary>
    void OpenBox(QorTreasureChallengeButton chain)
    {
        var (box, item) = (chain.Next, Tables.GetIntFromLabel("mst_achievements", chain.Next, "item_id_1"));
        var isNew = User.GetItemInfo(item) == null;
        isOpening = true;
        Unseen.Expect();
        QorNetWorkVariable.Instance.AchievementClear(box.ToString(), code =>
        {
            isOpening = false;
            if (code != ErrorCode.s_OK)
            {
                if (Phases.GeteffectFlg())
                    Phases.NothingToShow();
                return;
            }
            if (Run.BoxWait > 0)
            {
                Unseen.Forget();
                chain.WaitFor(Run.BoxWait);
                ShowBoxes();
                return;
            }
            User.SetClearAchievementList(box);
            chain.ForgetTime();
            sManager.MenuPanelController.Alive()?.UpdateParamater();
            StartRoutine(ShowBox(item, isNew));
        });
    }

    IEnumerator ShowBox(int item, bool isNew)
    {
        // The program was paused before the answer came: nothing opens until the map is back.
        while (sManager.IsResume)
            yield return null;
        ShowBoxes();
        Reveal(item, isNew);
    }

    void ShowBoxes()
    {
        var phase = Phases.GeteffectFlg() ? STAGE_PHASE.TC_LIST_POPUP_TASK : STAGE_PHASE.TC_LIST_POPUP;
        Phases.ChangeStagePhase(phase, phase);
    }

    void Reveal(int item, bool isNew)
    {
        if (sManager.TreasureChallengeSystemPopUp.Alive() is not { } boxes)
            return;
        var reveal = Instantiate(newItemGetPrefab, boxes.Transform)!.Get<QorNewItemGet>()!;
        reveal.Transform.LocalPosition = revealPlace;
        reveal.SetFinishEventReceiver(Object, nameof(ItemGetPerformEndChallenge));
        ItemGetEndPerform = reveal.Init([new QorItemGetInfo(item, isNew)], true, true, true);
    }
}
