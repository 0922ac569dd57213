/*
 * Leads from screen to screen through the scene manager. Buttons hand their step to Leave, which
 * blackens the picture, takes the step and gives the lock back; a new screen lifts the cover
 * itself in ComeIn. SceneMove is that lock: it is set during both fades, and a press that comes
 * meanwhile is dropped, not kept for later.
 */
using System.Collections;

namespace Vantoria.Content.Preview.Trials;

/// <summary>A screen of the gallery that leads to the others as the game's own screens do: behind a cover, and only once.</summary>
internal class FlowTrial : QorSceneBase
{
    const float FadeTime = 0.3f;

    public override void SceneInit()
    {
        if (WindowBase != null)
            DrawAddScene();
        StartRoutine(ComeIn());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(QorSceneManager.SCREEN_ACPECT acpect) =>
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));

    /// <summary>A screen over this one was closed.</summary>
    public void SceneReStart() => QorSceneManager.Instance.FinishSceneReStart();

    public void GoTitle() => Leave(scenes => scenes.ChangeScene(QorSceneManager.SCENE.TITLE));

    public void GoMap() => Leave(scenes => scenes.ChangeScene(QorSceneManager.SCENE.STAGE_SELECT));

    public void OpenProfile() => Leave(scenes => scenes.AddingScene(QorSceneManager.SCENE.PROFILE));

    public void OpenNothing() => Leave(scenes => scenes.AddingScene(QorSceneManager.SCENE.SLOT));

    public void Close() => Leave(scenes => scenes.RemoveScene());

    /// <summary>Closes automatically, because it blocks all touches.</summary>
    public void ShowCircle()
    {
        StartRoutine(Turn());

        static IEnumerator Turn()
        {
            QorPopUpManager.Instance.DrawWaitCircle(true);
            yield return Wait.Seconds(2);
            QorPopUpManager.Instance.DrawWaitCircle(false);
        }
    }

    public void ShowNotice()
    {
        QorSceneManager.Instance.CreateKaiTokuDialogManager();
        StartRoutine(Open());

        static IEnumerator Open()
        {
            // The panel hides itself first.
            yield return Wait.Seconds(0.6f);
            QorKaiTokuDialogManager.Instance.InitTextPanel("Notice", null);
        }
    }

    /// <summary>
    /// Added and removed in pairs: the event is static, so a handler left in it would still be
    /// called for a disabled screen.
    /// </summary>
    protected internal override void EnableStep() => QorInputManager.inputBackButtonEvent += Back;

    protected internal override void DisableStep() => QorInputManager.inputBackButtonEvent -= Back;

    void Back()
    {
        // A screen without a window is not closed by the back button, nor is one while a pop-up is
        // drawn.
        if (WindowBase != null && !QorPopUpManager.Instance.CheckDrawPopUp())
            Close();
    }

    void Leave(Action<QorSceneManager> go)
    {
        if (!SceneMove)
            StartRoutine(Cover());

        IEnumerator Cover()
        {
            // Set before the fade, so that a second press within its 0.3 seconds starts no second
            // change.
            SceneMove = true;
            yield return QorFadeSingleton.Instance.WaitBlackOut(FadeTime);
            // Only now is the cover complete, so nobody sees the screens change.
            go(QorSceneManager.Instance);
            SceneMove = false;
            // The map was below all the time: no other code shows it.
            if (QorSceneManager.Instance.NowScene == QorSceneManager.SCENE.STAGE_SELECT)
                QorFadeSingleton.Instance.FadeIn(FadeTime);
        }
    }

    IEnumerator ComeIn()
    {
        SceneMove = true;
        yield return Wait.Seconds(0.01f);
        QorFadeSingleton.Instance.FadeIn(FadeTime);
        // FadeIn is not waited for, so the routine waits just as long itself before it lets
        // buttons through.
        yield return Wait.Seconds(FadeTime);
        SceneMove = false;
    }
}
