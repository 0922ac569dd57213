using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The root of the map screen: holds its parts and their shared state, and measures absences.</summary>
public partial class QorStageSelectManager : MapBase
{
    /// <summary>The routines of the screen, one for each concern.</summary>
    public QorStageSelectController sController;
    public QorStageSelectDecision sDecision;
    public QorStageSelectBattle sBattle;
    public QorStageSelectMenuController sMenuController;
    public QorStageSelectNetwork sNetwork;
    public QorStageSelectPopUpController sPopUpController;
    public QorStageSelectResumeController sResumeController;
    public QorStageSelectMiscellaneous sMiscellaneous;
    public QorStageSelectModel sModel;
    public QorStageSelectTutorialManager sTutorialManager;

    /// <summary>Seconds in the background after which the map is asked for again.</summary>
    public int OverResumeTime = 300;

    /// <summary>Seconds between two refreshes of the notifications for event stages.</summary>
    public int OverIEventStageLocalNotificationTime = 86400;

    public int CoinDungeonStageIDTop = 99822;

    /// <summary>Seconds between two refreshes of the ranking when the menu opens.</summary>
    public float RequestLimitRankingOverInterval = 300;

    internal DateTime FrontierMapInitStartTime;

    /// <summary>Pictures that pop-ups have downloaded. They go with the screen.</summary>
    readonly Dictionary<string, Texture> wwwTextureCache = [];

    public enum DRAW_MAP_TYPE
    {
        WORLD_MAP = 0,
        UNIVERSE = 1,
        P_AREA_SELECT = 2,
    }

    protected override void CreationStep()
    {
        // Until the map is there.
        Device.Notifications.IsQuiet = true;
        ForgetTimerEvent();
        EventBuffExplanationObject = null;
        Run.WorlMapTaskQue.Clear();
        var scenes = QorSceneManager.Instance;
        GUIType = scenes.ScreenAcpect == SCREEN_ACPECT.VERTICAL ? 1 : 0;
        QorQuestAchievementManager.Instance.UpdateTo3030Quest();
        foreach (var anchor in AllAnchor)
            anchor.UiCamera = scenes.UICamera;
        InitStageSelect = true;
        NowApplicationPause = false;
        HelpCamera.Alive()?.Object.SetActive(false);
    }

    protected override void FrameStep()
    {
        AdvanceTimer();
        FollowTheClock();
    }

    protected override void PauseStep(bool paused)
    {
        if (paused)
            LeaveToBackground();
        else
            ReturnFromBackground();
    }

    protected override void DestructionStep()
    {
        foreach (var picture in wwwTextureCache.Values)
            Destroy(picture);
        wwwTextureCache.Clear();
        ForgetTimerEvent();
    }

    /// <summary>The start-up sequence uncovers the screen when the map stands.</summary>
    public override void SceneInit()
    {
        QorPopUpManager.Instance.DrawWaitCircleForce(true);
        sController.InitStageSelect();
    }

    public override void SceneRelease()
    {
        UpdateMask(false);
        if (IsResume)
            sResumeController.FreeInput();
        QorSceneManager.Instance.FinSceneRelease();
    }

    public void StartFadeIn() => StartRoutine(FadeIn());

    static IEnumerator FadeIn()
    {
        Graphics.DrawBehindCover();
        yield return Wait.Seconds(0.01f);
        QorPopUpManager.Instance.DrawWaitCircle(false);
        Garbage.MakeRoom();
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
    }
}
