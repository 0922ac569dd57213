using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// A battle that ended with the game is taken up again, or settled.
public abstract partial class MapBase
{
    const int BookedText = 10000161, ForgottenText = 10000163;

    /// <param name="goOn">With the start of the map, unless the battle goes on.</param>
    internal void SettleInterrupted(Action goOn)
    {
        switch (Run.InterruptedBattle)
        {
            case InterruptedBattle.TakeUp:
                StartRoutine(StartBattleResume(goOn));
                break;
            case InterruptedBattle.GiveUp:
                StartRoutine(StartBattleAbort(goOn));
                break;
            default:
                goOn();
                break;
        }
    }

    static IEnumerator StartBattleResume(Action goOn)
    {
        var (battles, snapshot) = (QorBattleManager.Instance, QorBattleResume.Instance);
        // One that had not begun yet is asked for again without a word.
        var isMissed = !snapshot.IsOnlyAsked;
        // The map has not been asked yet, but the battle ends with the ranking of friends.
        QorNetWorkAPI.Instance.GetStageInfo(_ => { });
        yield return battles.StartRoutine(battles.SendBattleRecovery());
        if (!Run.BattleData.IsSuccess())
        {
            snapshot.Init();
            (Run.InterruptedBattle, Run.GotoBattle) = (InterruptedBattle.None, false);
            if (isMissed)
                yield return Tell(ForgottenText);
            goOn();
            yield break;
        }

        if (Run.BattleData.IsBooked)
            yield return Tell(BookedText);
        QorQuestAchievementManager.Instance.SetCheckAchievementList();
        var scene = snapshot.GetReopenScene();
        Run.GotoBattle = true;
        if (scene == SCENE.BATTLE)
        {
            battles.LoadAllPlayerAndPrincess(true);
            battles.AdjustFixedDeckStagePlayerBattleControllerData();
            if (Rules.CheckAppearanceDressFixedStage() is not 0 and var dress)
                battles.UpdatePrincessAppearanceAvatar(dress, User.GetPrincessAppearanceGoods(0), User.GetPrincessAppearanceGoods(1));
        }
        Run.FrontierOldOpenRank = SlotMark.PlanetRank.Value;
        QorSceneManager.Instance.ChangeScene(scene);
    }

    static IEnumerator Tell(int text)
    {
        var isRead = false;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, _ => isRead = true, text, null);
        while (!isRead)
            yield return null;
        QorPopUpManager.Instance.RemoveDialog();
    }

    static IEnumerator StartBattleAbort(Action goOn)
    {
        var (battles, snapshot) = (QorBattleManager.Instance, QorBattleResume.Instance);
        yield return battles.StartRoutine(battles.SendBattleAbort2(snapshot.GetBattleAbortData()));
        Run.TakeHelper([], 0, 0);
        snapshot.Delete(User.SelectSlot);
        // The subjugation's result is still to be told: it was lost.
        if (SlotMark.HuntedEnemy.Value > 0)
            SlotMark.HuntResult.Value = (int)QorDynamicStatusManager.BattleResult.Lose;
        goOn();
    }
}
