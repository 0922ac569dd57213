using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>The screen after a won battle. The player collects the rewards; then the battle is reported, and the story or the map goes on. After an
/// interruption here the game returns to this screen, so that no reward is lost.
/// </summary>
public partial class QorBattleResultScene : QorSceneBase
{
    const int FirstResultHelp = 1004;

    /// <summary>Seconds added to a fade, so that the cover is gone for certain.</summary>
    const float AfterFade = 0.05f;

    const float MusicFadeTime = 0.5f;

    static readonly Vector3 treasureView = new(-1500, 0, 0);

    /// <summary>The treasures that were taken.</summary>
    public SceneObject? ListView;

    public QorBattleResultCutInController? cuntInController;

    /// <summary>Holds the pages side by side.</summary>
    public SceneObject? contents;

    public QorBattleResultController? BattleResultController;
    public QorResultTreasureListController? resultTreasureListController;
    public List<string> preloadAssetBundles = [];
    public string bgmName = "P_BGM_Result";
    public float bgmVolume = 0.5f;

    /// <summary>Things that stand in the template only to be seen there, or the other way round.</summary>
    public List<HiddenObject> hideObjectList = [];

    /// <summary>The pages may end.</summary>
    internal bool FinishResultSceneInit;

    /// <summary>The screen was really shown.</summary>
    internal bool FadeOutResult;

    /// <summary>Switched on or off when the screen begins.</summary>
    public class HiddenObject
    {
        public SceneObject? hideObj;
        public bool active;
    }

    static QorBattleManager Battle => QorBattleManager.Instance;

    static bool HasDrops => Run.BattleData is { IsBooked: false } battle && battle.GetDropItemCount(false) > 0;

    public override void SceneInit()
    {
        resumeRecovery();
        QorBattleResultManager.Instance.initialize();
        StartRoutine(startScene());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(QorSceneManager.SCREEN_ACPECT acpect)
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        BattleResultController.Alive()?.ChangeScreenRotation();
    }

    public void DebugSendScreenChange(QorSceneManager.SCREEN_ACPECT acpect)
    {
        foreach (var layout in Object.GetAllBelow<QorScreenRotationStretch>(inactive: true))
            layout.ChangeScreenRotationStretch(acpect, 1);
    }

    /// <summary>The player has taken everything.</summary>
    public IEnumerator endAction()
    {
        QorBattleResultManager.Instance.comit();
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        if (FadeOutResult || HasDrops)
        {
            QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
            yield return QorFadeSingleton.Instance.Alive()?.WaitTipsOut(Run.FadeTime, true);
        }
        if (Battle.LeaveTrial())
            yield break;
        yield return Battle.SendBattleResult();

        var isTold = Run.BattleData.IsSuccess();
        if (isTold)
            Battle.StartQuestAchievement();
        QorPatchManager.Instance.Alive()?.Cleanup();
        var story = isTold ? StoryAfter(Run.SelectStageID, Run.SelectStageLV) : "none";
        if (story == "none" || StageStories.IsTold(Run.SelectStageID, Run.SelectStageLV, isAfter: true))
        {
            QorSceneManager.Instance.ChangeScene(QorSceneManager.SCENE.STAGE_SELECT);
            yield break;
        }
        QorPatchManager.Instance.Alive()?.ForgetMap();
        StageStories.Note(Run.SelectStageID, Run.SelectStageLV, isAfter: true);
        (Run.isAfterBattle, Run.SelectStory) = (true, story);
        QorSceneManager.Instance.ChangeScene(QorSceneManager.SCENE.STORY);
    }

    void CloseTutorial() => User.SetTutorialsList(TutorialsType2.StartTutorial);

    /// <summary>Stories are told after the first rank, and after two stages of the sixth.</summary>
    internal static string StoryAfter(int stage, int rank) => (stage, rank) switch
    {
        (_, 1) => QorDataTableManager.Instance.GetStringFromLabel("stagedatas", stage, "story_after") is { Length: > 0 } story ? story : "none",
        (78701, 6) => "P_K_NazonoUchusen_T2",
        (74105, 6) => "P_K_uchukara_T2",
        _ => "none",
    };

    protected override void PauseStep(bool paused)
    {
        if (paused && QorBattleResume.Instance is { } resume && User is { } player && player.GetTutorialsList(TutorialsType2.FinishTutorial))
            resume.Save(player.SelectSlot);
    }

    IEnumerator startScene()
    {
        yield return Preload();
        QorBattleResume.Instance.Alive()?.EndResumeProcess(User.SelectSlot);
        Battle?.ResumeSnapshot(true, true);

        var record = Run.BattleData;
        if (HasDrops && QorSoundManager2.Instance.Alive() is { } sounds && !sounds.IsPlayingBgm(record.resultBgmName))
        {
            yield return string.IsNullOrEmpty(record.resultBgmName) ? sounds.WaitPlayAssetBgm(bgmName, bgmVolume)
                : sounds.WaitPlayAssetBgm(record.resultBgmName, record.resultBgmVolume);
        }

        LayOut();
        // The pages start up meanwhile.
        yield return Wait.Seconds(0.1f);
        if (!HasDrops && BattleResultController.Alive()?.IsEmpty() != false)
        {
            // Nothing to show: the screen stays covered, and only reports.
            FinishResultSceneInit = true;
            yield break;
        }
        FadeOutResult = true;
        Run.CountWindow();
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(false);
        QorFadeSingleton.Instance.Alive()?.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime + AfterFade);
        QorPatchManager.Instance.Alive()?.ExpectMap();
        if (!User.GetTutorialsList(TutorialsType2.StartTutorial))
            QorPopUpManager.Instance.Alive()?.DrawHelp(FirstResultHelp, CloseTutorial);
        FinishResultSceneInit = true;
    }

    IEnumerator Preload()
    {
        if (QorPatchManager.Instance.Alive() is not { } patches)
            yield break;
        foreach (var name in preloadAssetBundles)
        {
            if (name != "")
                patches.LoadAssetBundleObject(Object, name, false);
        }
        while (!patches.IsDoneAssetBundleObject(Object))
            yield return Wait.Seconds(0.1f);
    }

    void LayOut()
    {
        BattleResultController.Alive()?.subParamCreate();
        foreach (var entry in hideObjectList)
            entry.hideObj.Alive()?.SetActive(entry.active);
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        var isTreasure = QorBattleResultManager.Instance.isMovedTreasure;
        if (isTreasure)
            contents.Alive()?.Transform.LocalPosition = treasureView;
        ListView.Alive()?.SetActiveTree(isTreasure);
        cuntInController.Alive()?.initialize();
    }
}
