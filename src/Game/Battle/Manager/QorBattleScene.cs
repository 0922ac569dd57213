using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The screen of a battle. Banners of the pause menu open a page over it.</summary>
public partial class QorBattleScene : QorSceneBase
{
    const int HighestRank = 15;

    public SceneObject? webViewPrefab;

    internal WebViewer? webViewScr;

    int nowStageID, nowRank;
    bool openWebView;

    /// <summary>Culling mask of the main camera before the battle, which has its own cameras.</summary>
    int backupCamraMask;

    protected override void CreationStep()
    {
        QorBattleManager.Instance?.battleScene = this;
        if (Camera.Main is not { } main)
            return;
        backupCamraMask = main.Mask;
        main.Mask = 1 << (int)Layer.UI2D;
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += GoBack;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= GoBack;

    protected override void PauseStep(bool paused)
    {
        if (paused && QorBattleResume.Instance is { } resume && QorUserStatusManager.Instance is { } player
            && player.GetTutorialsList(TutorialsType2.FinishTutorial))
        {
            resume.Save(player.SelectSlot);
        }
    }

    protected override void DestructionStep()
    {
        if (QorBattleManager.Instance is { } battle && battle.battleScene == this)
            battle.battleScene = null;
        Camera.Main?.Mask = backupCamraMask;
    }

    public override void SceneInit()
    {
        // Only now, as the map turns notifications on when it leaves. It does so again when it is back.
        Device.Notifications.IsQuiet = true;
        var run = QorDynamicStatusManager.Instance;
        nowStageID = run.SelectStageID;
        nowRank = Math.Clamp(run.SelectStageLV, 1, HighestRank);
        StartRoutine(nameof(startBattle), startBattle());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(QorSceneManager.SCREEN_ACPECT acpect)
    {
        webViewScr.Alive()?.UpdateinlineWebView();
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        QorBattleManager.Instance?.ChangeScreenRotation(acpect);
    }

    IEnumerator startBattle()
    {
        yield return null;
        var battle = QorBattleManager.Instance;
        battle.ResetKPICount();
        battle.StartBattle(nowStageID, nowRank, 0, QorBattleResume.Instance?.GetState() == QorBattleResume.ResumeState.ConsistencyOk);
    }

    /// <summary>To the treasures after a victory, otherwise to the map.</summary>
    public void GoMapSelect() => StartRoutine(nameof(ChangeScene), ChangeScene());

    IEnumerator ChangeScene()
    {
        yield return null;
        var battle = QorBattleManager.Instance;
        battle.DestroyBattle(true);
        if (!battle.resultWin && battle.LeaveTrial())
            yield break;
        QorSceneManager.Instance.ChangeScene(battle.resultWin ? QorSceneManager.SCENE.BATTLE_RESULT : QorSceneManager.SCENE.STAGE_SELECT);
    }

    public void OpenWebView(string url)
    {
        if (openWebView || Instantiate(webViewPrefab, Transform)?.GetBelow<WebViewer>() is not { } view)
            return;
        (webViewScr, openWebView) = (view, true);
        view.Url = url;
        view.StartWebView(() => Forget(view));
    }

    public void CloseWebView()
    {
        if (webViewScr.Alive() is not { } view)
            return;
        Forget(view);
        view.Close();
    }

    public bool CheckOpenWebView() => openWebView;

    void clearOpenWebViewFlag() => openWebView = false;

    void Forget(WebViewer view)
    {
        // The page also reports its end when it was closed from here; another page may be open already.
        if (webViewScr != view)
            return;
        webViewScr = null;
        // Not at once: the touch that closes the page must not reach the battle.
        CallLater(nameof(clearOpenWebViewFlag), 0.1f);
    }

    void GoBack()
    {
        if (!openWebView)
            return;
        QorSoundManager2.Instance?.PlayAssetSe(ButtonSounds.No, 1, 1);
        CloseWebView();
    }
}
