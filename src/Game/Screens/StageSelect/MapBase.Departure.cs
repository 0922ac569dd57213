using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// From the kick to the battle, and back to the party when the server refuses it.
public abstract partial class MapBase
{
    const string Stages = "stagedatas";

    const int DownloadText = 20000060, InvalidPartyText = 20000089;

    /// <summary>The server's error for a helper whose supporter doesn't exist any more.</summary>
    const int DisappearedSupporter = 10000147;

    bool loadingWarningDialogClose;

    /// <summary>Figures, ships and icons are lent, and the battle needs them.</summary>
    protected abstract void GiveBack();

    /// <summary>The battle doesn't begin: the player chooses anew.</summary>
    protected abstract void DepartureRefused();

    /// <summary>The stage has closed while the map was open. Others have left with it, or come.</summary>
    protected virtual void FollowTheDay() { }

    /// <summary>The party has lost a supporter, is dressed anew and in front again.</summary>
    protected abstract IEnumerator ShowChangedParty();

    internal IEnumerator Depart()
    {
        PrepareLeaving();
        var battles = QorBattleManager.Instance;
        if (!MustWarnOfDownload)
        {
            battles.Expected.Expect(Run.SelectStageID);
            QorPatchManager.Instance.LoadAssetBundleObject(Object, Run.SelectStory, false);
        }
        var fades = QorFadeSingleton.Instance;
        yield return fades.StartRoutine(fades.WaitTipsOut(Run.FadeTime, true));
        if (MustWarnOfDownload)
            yield return WarnOfDownload();

        QorPopUpManager.Instance.DrawWaitCircle(true);
        // The record may still hold the last battle's helper.
        (Run.BattleData.friendInfo ??= new()).SetFriendData(Run.SelectFriendData);
        if (!StartCheck.IsPartyValid())
        {
            battles.Expected.Forget();
            yield return battles.StartRoutine(StartCheck.TellAndRestart(InvalidPartyText));
            yield break;
        }
        Rand.Seed((int)(Clock.Local - DateTime.UnixEpoch).TotalSeconds);
        DressForStage(battles);

        var refusal = 0;
        // A stage may have closed while the party was chosen: that is no reason to begin the game anew.
        QorNetWorkManager.Instance.SetErrDlgHook("battleplanning", [DisappearedSupporter, (int)ErrorCode.e_NoPlayableTimeSelectStageError],
            code => refusal = code);
        yield return battles.StartRoutine(battles.SendBattlePlanning());
        if (Run.BattleData.IsSuccess())
        {
            EnterBattle();
            yield break;
        }
        battles.Expected.Forget();
        if (refusal == DisappearedSupporter)
        {
            yield return ExecDisappearSupporterPtn1();
            yield break;
        }
        DepartureRefused();
        Uncover();
        if (refusal != 0)
            FollowTheDay();
    }

    void PrepareLeaving()
    {
        QorBattleManager.Instance.EventStageisSecond = EventStageisSecond;
        Run.OpenStageID = 0;
        PlayKickVoice();
        QorSoundManager2.Instance.StopBgm(0.5f);

        var stage = Run.SelectStageID;
        User.SetChallengedStageIDList(Rules.MapPlaceOf(stage));
        User.SetTapRankofTheStageList(stage, Run.SelectStageLV - 1);
        Run.isChallengeStage = Rules.CheckItsChallengeStage(stage);
    }

    void PlayKickVoice()
    {
        if (PartyVerification.Alive() is not { } party)
            return;
        party.InitNaviticketStatus = true;
        if (Tables.GetIntFromLabel("mst_princess_datas", User.GetDeckInfo(party.NowIndex).DressID, "voice_id") != 0)
            QorPrincessVoiceManager.Instance.Alive()?.PlayKickButtonVoice(1, 1);
    }

    static string DownloadKey => "Warning" + Run.SelectStageID;

    /// <summary>Once for each stage with much to load.</summary>
    static bool MustWarnOfDownload =>
        Tables.GetIntFromLabel(Stages, Run.SelectStageID, "bundle_load") >= 1 && !QorCryptPlayerPrefs.Instance.HasKey(DownloadKey);

    IEnumerator WarnOfDownload()
    {
        WaitDowmloadSizeDialog = true;
        loadingWarningDialogClose = false;
        JsonList megabytes = [Tables.GetIntFromLabel(Stages, Run.SelectStageID, "asset_download_size") / 10f];
        QorPopUpManager.Instance.CreateDialog(DialogType.C_OK, loadingWarningDialogMessage, DownloadText, megabytes);
        while (!loadingWarningDialogClose)
            yield return null;
        QorCryptPlayerPrefs.Instance.SetInt(DownloadKey, 1);
        QorCryptPlayerPrefs.Instance.Flash();
        WaitDowmloadSizeDialog = false;
    }

    /// <summary>The player knows how much will be loaded.</summary>
    void loadingWarningDialogMessage(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        loadingWarningDialogClose = true;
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
        // A start that the server refuses costs nothing.
        if (EventStageisSecond)
            User.setTicket(true, -1);
        var plan = Run.BattleData.BattlePlanningHash;
        plan?.Read("s_atk", ref Run.SelectFrinedSupporterAtk);
        plan?.Read("s_hp", ref Run.SelectFrinedSupporterHP);
        QorBattleManager.Instance.Keeper.KeepPlan();
        QorBattleManager.Instance.Expected.ExpectUnits();

        var figures = QorAvatarManager.Instance;
        figures.RecycleAvatar("princess");
        figures.RecycleAvatar("player");
        GiveBack();
        Run.GotoBattle = true;
        QorMaskManager.Instance.ClearButtonMessage();
        QorIconPoolManager.Instance.Alive()?.AllDeleatePoolItemIcon();
        Run.Gains.Drops.Clear();
        Run.RankWorldMapDropItemIDList.Clear();
        if (Run.SelectStory != "")
            StageStories.Note(Run.SelectStageID, Run.SelectStageLV, isAfter: false);
        QorSceneManager.Instance.ChangeScene(Run.SelectStory != "" ? SCENE.STORY : SCENE.BATTLE);
    }

    static void Uncover()
    {
        QorPopUpManager.Instance.DrawWaitCircle(false);
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
        // It ended when the party set out.
        Rules.ChangeWorldMapBGM(true, null, true);
    }

    /// <summary>The player's things are asked for again.</summary>
    IEnumerator ExecDisappearSupporterPtn1()
    {
        var server = QorNetWorkVariable.Instance;
        var isFailed = false;
        foreach (var ask in (Action<NetWorkCallBack>[])[server.ReLogin, server.GetStartGameData, server.GetUserDeck])
            if (!isFailed)
                yield return Ask(ask);
        if (!isFailed && QorDisappearSupporterUtl.IsDeckDisapperSupporterCountZero() && User.DeckInfo is { } decks)
        {
            QorDisappearSupporterUtl.RemoveDisapperSupporterFromDeck(decks);
            yield return Ask(done => server.ChangeNPCFormation(Rules.CreatePostFormString(decks), done));
        }
        if (isFailed)
            DepartureRefused();
        else
            yield return ShowChangedParty();
        Uncover();
        SetWaitTapBackKey();

        IEnumerator Ask(Action<NetWorkCallBack> request)
        {
            ErrorCode? answer = null;
            request(code => answer = code);
            while (answer == null)
                yield return null;
            isFailed = answer != ErrorCode.s_OK;
        }
    }
}
