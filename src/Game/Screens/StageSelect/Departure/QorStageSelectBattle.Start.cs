using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

// The last steps on the map before a battle, and what follows when the server refuses it.
public partial class QorStageSelectBattle
{
    const int DownloadText = 20000060, InvalidPartyText = 20000089;

    /// <summary>The server's word for a helper whose supporter is gone.</summary>
    const int DisappearedSupporter = 10000147;

    /// <summary>Callers start it on this component. A second start while one is under way does nothing.</summary>
    public IEnumerator ChangeScene()
    {
        sManager.sController.ChangeStagePhase(STAGE_PHASE.GOTO_BATTLE, STAGE_PHASE.GOTO_BATTLE);
        sManager.sController.eventReturn.SavePlayerPrefs(User.SelectSlot);
        if (SceneMove)
            yield break;
        SceneMove = true;
        PrepareLeaving();
        var fades = QorFadeSingleton.Instance;
        yield return fades.StartRoutine(fades.WaitTipsOut(Run.FadeTime, true));
        yield return WarnOfDownload();

        QorPopUpManager.Instance.DrawWaitCircle(true);
        var battles = QorBattleManager.Instance;
        // The record may still hold the last battle's helper.
        (Run.BattleData.friendInfo ??= new()).SetFriendData(Run.SelectFriendData);
        if (!battles.CheckBattleInitData())
        {
            yield return battles.StartRoutine(battles.StartBattleInitErrorDialog(InvalidPartyText, true));
            yield break;
        }
        Rand.Seed((int)(Clock.Local - DateTime.UnixEpoch).TotalSeconds);
        DressForStage(battles);

        var isSupporterGone = false;
        QorNetWorkManager.Instance.SetErrDlgHook("battleplanning", [DisappearedSupporter], _ => isSupporterGone = true);
        yield return battles.StartRoutine(battles.SendBattlePlanning());
        if (Run.BattleData.IsSuccess())
            EnterBattle();
        else if (isSupporterGone)
            ExecDisappearSupporterPtn1();
        else
        {
            BattleStartError(CallBackType.OK);
            Uncover();
        }
    }

    void PrepareLeaving()
    {
        KeptPlace.OpenRank = Run.FrontierOldOpenRank;
        // They are old after the battle.
        foreach (var bonus in Run.SSSBonusStageInfoList.Values)
            bonus.get_time = 0;
        foreach (var bonus in Run.SSSFriendBonusInfoList.Values)
            bonus.get_time = 0;
        QorBattleManager.Instance.EventStageisSecond = sManager.EventStageisSecond;
        Run.OpenStageID = 0;
        PlayKickVoice();
        QorSoundManager2.Instance.StopBgm(0.5f);
        QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();

        var stage = Run.SelectStageID;
        User.SetChallengedStageIDList(stage < User.StartEventStageID ? stage / 100 : stage);
        User.SetTapRankofTheStageList(stage, Run.SelectStageLV - 1);
        Run.isChallengeStage = Rules.CheckItsChallengeStage(stage);
    }

    void PlayKickVoice()
    {
        if (sManager.PartyVerification.Alive() is not { } party)
            return;
        party.InitNaviticketStatus = true;
        if (Tables.GetIntFromLabel("mst_princess_datas", User.GetDeckInfo(party.NowIndex).DressID, "voice_id") != 0)
            QorPrincessVoiceManager.Instance.Alive()?.PlayKickButtonVoice(1, 1);
    }

    /// <summary>Once for each stage with much to load.</summary>
    IEnumerator WarnOfDownload()
    {
        var key = "Warning" + Run.SelectStageID;
        if (Tables.GetIntFromLabel(Stages, Run.SelectStageID, "bundle_load") < 1 || QorCryptPlayerPrefs.Instance.HasKey(key))
            yield break;
        sManager.WaitDowmloadSizeDialog = true;
        loadingWarningDialogClose = false;
        JsonList megabytes = [Tables.GetIntFromLabel(Stages, Run.SelectStageID, "asset_download_size") / 10f];
        QorPopUpManager.Instance.CreateDialog(DialogType.C_OK, loadingWarningDialogMessage, DownloadText, megabytes);
        while (!loadingWarningDialogClose)
            yield return null;
        QorCryptPlayerPrefs.Instance.SetInt(key, 1);
        QorCryptPlayerPrefs.Instance.Flash();
        sManager.WaitDowmloadSizeDialog = false;
    }

    static void DressForStage(QorBattleManager battles)
    {
        battles.InitializeFixedDeckStageBattleData(Run.SelectStageID);
        battles.AdjustFixedDeckStagePlayerBattleControllerData();
        battles.UpdateNpcAvatar();
        if (Rules.CheckAppearanceDressFixedStage() is not 0 and var dress)
            battles.UpdatePrincessAppearanceAvatar(dress, User.GetPrincessAppearanceGoods(0), User.GetPrincessAppearanceGoods(1));
    }

    void EnterBattle()
    {
        // With nothing to tell before it, nobody else has ended the retry, and the map would begin it again after the battle.
        Run.SetRetryStage(0, 0);
        Run.isRetryKickButton = false;
        // A start that the server refuses costs nothing.
        if (sManager.EventStageisSecond)
            User.setTicket(true, -1);
        var plan = Run.BattleData.BattlePlanningHash;
        plan?.Read("s_atk", ref Run.SelectFrinedSupporterAtk);
        plan?.Read("s_hp", ref Run.SelectFrinedSupporterHP);
        if (sManager.ResultEffectDraw)
            PlayerEndSkill();

        // Figures and icons are lent: the battle needs them.
        var figures = QorAvatarManager.Instance;
        figures.RecycleAvatar("princess");
        figures.RecycleAvatar("player");
        sManager.sModel.DestoryPetAvata();
        sManager.sModel.DestorySearchPetAvata();
        RecycleTreasureShip();
        RecycleSpecialRaid();
        sManager.sController.RecycleIcons();
        Run.GotoBattle = true;
        QorMaskManager.Instance.ClearButtonMessage();
        QorIconPoolManager.Instance.Alive()?.AllDeleatePoolItemIcon();
        Run.WorldMapDropItemIDList.Clear();
        Run.RankWorldMapDropItemIDList.Clear();
        CheckHiddenAchievementClearDialog();
        QorSceneManager.Instance.ChangeScene(Run.SelectStory != "" ? SCENE.STORY : SCENE.BATTLE);
    }

    void Uncover()
    {
        SceneMove = false;
        QorPopUpManager.Instance.DrawWaitCircle(false);
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
    }

    /// <summary>The party without its lost supporter is in front again: the player may kick once more.</summary>
    public IEnumerator CrtnFinalExecDisappearSupporterPtn1()
    {
        var model = sManager.sModel;
        model.CreateModel(false);
        yield return model.StartRoutine(model.CreatePetAvatar());
        model.SetStartStagePotition();
        sManager.PopUpPhase = sManager.StagePhase = STAGE_PHASE.PARTY_INFO;
        Run.CgangeSelectDeck = true;
        sManager.PartyVerification.Alive()?.ReSetPartyData();
        Uncover();
        sManager.sMenuController.SetWaitTapBackKey();
    }
}
