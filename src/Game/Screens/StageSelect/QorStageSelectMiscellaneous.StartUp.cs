using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// What the start of the map settles first: messages from outside, clothes that are gone, an interrupted battle.
public partial class QorStageSelectMiscellaneous
{
    public void EndGetStartGameDataFunc()
    {
        if (User.getTerminalType() != TerminalType.Android || QorFCMManager.finishFcmInit)
            return;
        QorFCMManager.Initialize();
        QorFCMManager.OnTokenReceivedAction = sManager.sNetwork.PostDeviceToken;
        QorFCMManager.finishFcmInit = true;
    }

    public void remoteRegistrationSucceededEvent(string deviceToken) => sManager.sNetwork.PostDeviceToken(deviceToken);

    public void remoteRegistrationFailedEvent(string error) => QorLogManager.Instance?.Log("remoteRegistrationFailedEvent: " + error);

    public void CheckHavePlayerTransWeapon() => Run.CheckHavePlayerTransWeapon();

    /// <summary>Who no longer owns what his princess seems to wear sees what she wears.</summary>
    public void CheckPrincessAppearance()
    {
        var goods = (User.GetPrincessAppearanceGoods(0), User.GetPrincessAppearanceGoods(1));
        if (User.GetItemInfo(User.PrincessAppearanceDress) != null && IsThere(goods.Item1) && IsThere(goods.Item2))
            return;
        ForgetPrincessAppearance();

        static bool IsThere(int id) => id == 0 || User.GetItemInfo(id) != null;
    }

    internal static void ForgetPrincessAppearance()
    {
        User.SetPrincessAppearanceDress(QorUserData.PlainDress);
        User.SetPrincessAppearanceGoods(0, 0);
        User.SetPrincessAppearanceGoods(1, 0);
        User.SetUsePrincessAppearance(false);
    }

    public IEnumerator StartBattleResume()
    {
        var battles = QorBattleManager.Instance;
        yield return battles.StartRoutine(battles.SendBattleRecovery());
        var snapshot = QorBattleResume.Instance;
        if (!Run.BattleData.IsSuccess())
        {
            snapshot.Init();
            Run.isBattleResume = Run.isBattleAbort = Run.GotoBattle = false;
            sManager.sNetwork.StartWorldMapAPI();
            yield break;
        }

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
        Run.FrontierOldOpenRank = KeptPlace.OpenRank;
        QorSceneManager.Instance.ChangeScene(scene);
    }

    public IEnumerator StartBattleAbort()
    {
        var (battles, snapshot) = (QorBattleManager.Instance, QorBattleResume.Instance);
        yield return battles.StartRoutine(battles.SendBattleAbort2(snapshot.GetBattleAbortData()));
        Run.SelectFriendData = [];
        Run.SelectFriendCode = 0;
        snapshot.Delete(User.SelectSlot);
        // The subjugation's result is still to be told: it was lost.
        if (Preferences.GetInt("sseid" + User.SelectSlot) > 0)
            Preferences.SetInt("ssbr" + User.SelectSlot, (int)QorDynamicStatusManager.BattleResult.Lose);
        sManager.sNetwork.StartWorldMapAPI();
    }
}
