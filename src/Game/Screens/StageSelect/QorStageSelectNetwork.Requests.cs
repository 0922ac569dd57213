/*
 * Sends single requests of the open map: deck, server time, ranking place, device token and
 * review. A deck change ends in one of two ways: an accepted deck has the party drawn anew by a
 * coroutine, while a refused one is followed by a request for the user's deck and then FreeMap.
 * Both ways take back WaitPosrChangeCurrentDeck. The two request coroutines turn a reply into
 * something a caller can yield on, by polling a flag that the reply clears.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// Single questions of the open map.
public partial class QorStageSelectNetwork
{
    const int AllPlayers = 1, WithOwnPlace = 1;

    /// <summary>
    /// Each flag is raised before its request and lowered by the reply whatever the error code, so
    /// a refusal ends the wait as well.
    /// </summary>
    bool isLimitRankingNetWorkWait, isGetServerTimeWait;

    /// <summary>Sends the chosen deck on the way to a battle: the kick waits for the answer.</summary>
    public void PostChangeCurrentDeck() => SendDeck(() => StartRoutine(UpdateParamforChangeSelectDeck()));

    /// <summary>Sends the chosen deck on the way back to the map.</summary>
    public void PostChangeCurrentDeck2() => SendDeck(() => StartRoutine(UpdateParamforChangeSelectDeck2()));

    /// <summary>
    /// For callers that don't wait: a refusal changes neither the clock nor the timers.
    /// </summary>
    public void GetServerTime() => Net.GetServertime(OnSuccess(() =>
    {
        SetClock();
        sManager.ForceTimerUpdateEvent();
    }));

    public IEnumerator GetServerTimeCoroutine()
    {
        // Raised before the request is sent: if the reply came within the call, a later raise
        // would overwrite it and the loop below would never end.
        isGetServerTimeWait = true;
        Net.GetServertime(eCode =>
        {
            if (eCode == ErrorCode.s_OK)
                SetClock();
            isGetServerTimeWait = false;
        });
        while (isGetServerTimeWait)
            yield return null;
    }

    /// <summary>The player's place in the running ranking, for the badge on the map.</summary>
    public IEnumerator GetLimitRankingData()
    {
        // Without a running ranking this ends before anything is sent, and callers that yield on
        // it go straight on. An ID of 0 or less counts as none.
        if (Run.TimeLimitedRankingHoldingFlag == 0 || Run.InSessionLimitRankingIDList.Count == 0 || Run.InSessionLimitRankingID < 1)
            yield break;
        isLimitRankingNetWorkWait = true;
        Run.requestRankingWorldMapTime = Time.Now;
        // The server may still be counting: the badge can wait for that.
        Net.NonDrawErrorDialog = true;
        Net.GetLimitRankingListData(AllPlayers, Run.InSessionLimitRankingID, WithOwnPlace, eCode =>
        {
            isLimitRankingNetWorkWait = false;
            // The badge has brought only the player's own place.
            RankingList.OutdateContest();
            // After a refusal the badge isn't updated, but the wait is over all the same.
            if (eCode == ErrorCode.s_OK)
                sManager.sMiscellaneous.UpdateLimitRankingUI();
        });
        while (isLimitRankingNetWorkWait)
            yield return null;
    }

    public static void PostDeviceToken(string deviceToken) => Net.PostApnsDevice(deviceToken, eCode =>
    {
        if (eCode != ErrorCode.s_OK)
        {
            QorLogManager.Instance?.Log("FinPostApnsDevice failed... eCode: " + eCode);
            return;
        }
        QorLogManager.Instance?.Log("FinPostApnsDevice success!!");
        User.SetFinishCheckPush(1);
    });

    /// <param name="done">Whether the server counts the review, now or since an earlier time.</param>
    public static void PostReView(Action<bool> done) => QorNetWorkVariable.ForRoom(() => Net.ReviewWrote(eCode =>
    {
        // A review error counts as done too: the player is marked as having reviewed and the
        // caller hears true, but the address further down opens only after s_OK.
        var isDone = eCode is ErrorCode.s_OK or ErrorCode.e_ReViewError;
        if (isDone)
            User.SetPreReviewed();
        done(isDone);
        if (eCode != ErrorCode.s_OK)
            return;
        App.OpenAddress(User.getTerminalType() switch
        {
            TerminalType.Android => Run.GooglePlayURL,
            TerminalType.iPhone => Run.iTunesURL,
            _ => Run.TarvikMobileURL,
        });
    }));

    /// <summary>
    /// The next step runs only once the deck is accepted. After a refusal the answer to GetUserDeck
    /// frees the map whatever its code, so the player isn't left waiting.
    /// </summary>
    void SendDeck(Action next) => QorNetWorkVariable.ForRoom(() => Net.ChangeCurrentDeck(eCode =>
    {
        if (eCode == ErrorCode.s_OK)
            next();
        else
            // The one that the server has kept rides on.
            Net.GetUserDeck(_ => FreeMap());
    }));

    /// <summary>
    /// Takes back what holds the map during a deck change, for the case where no coroutine redraws
    /// the party and does it.
    /// </summary>
    void FreeMap()
    {
        sManager.PartyVerification.Alive()?.MoveToAtherScene = false;
        sManager.WaitPosrChangeCurrentDeck = false;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.PopUpMask, 0);
    }

    static void SetClock()
    {
        // The same pair frames the chain of requests at start-up, with true after the first reply
        // and false after the last. Here one reply serves for both, in the same order.
        Rules.SetTimeOffset(true);
        Rules.SetTimeOffset(false);
    }

    IEnumerator UpdateParamforChangeSelectDeck()
    {
        // The model has to exist before it is placed and before the menu and the notice follow.
        yield return DressParty();
        sManager.PartyVerification.Alive()?.MoveToAtherScene = false;
        sManager.sModel.SetStartStagePotition();
        sManager.MenuPanelController.Alive()?.UpdateParamater();
        sManager.sBattle.CheckDrawItemMasterNoticeBeforeBattle();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            sManager.PlanetAreaSelectController.Alive()?.PutAvater();
        // Lowered last, so that whoever waits for it finds the party, the menu and the check for
        // mastered items done.
        sManager.WaitPosrChangeCurrentDeck = false;
    }

    IEnumerator UpdateParamforChangeSelectDeck2()
    {
        yield return DressParty();
        sManager.sModel.SetStartStagePotition();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            sManager.PlanetAreaSelectController.Alive()?.PutAvater();
        sManager.MenuPanelController.Alive()?.UpdateParamater();
        sManager.WaitPosrChangeCurrentDeck = false;
        // The player stays on the map after this variant, so the mask over it has to go and the
        // music of the map is set again.
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.PopUpMask, 0);
        Rules.ChangeWorldMapBGM(false, null, false);
    }

    IEnumerator DressParty()
    {
        sManager.sModel.CreateModel(false);
        // Runs on the model's own component and is waited for, so the callers place the model only
        // when the pet's routine has ended.
        yield return sManager.sModel.StartRoutine(sManager.sModel.CreatePetAvatar());
    }
}
