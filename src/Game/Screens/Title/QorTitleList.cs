using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>The list of the player's titles as a screen of its own.</summary>
public class QorTitleList : QorSceneBase
{
    const int TEXT_ID_HONOR = 2014022;

    public QorBackButton backButtonScr;

    /// <summary>Holds the list.</summary>
    public SceneObject? gameObjectTop;

    public QorProfileHornor? profileHonor => gameObjectTop.Alive()?.Get<QorProfileHornor>();

    public override void SceneInit()
    {
        backButtonScr.SetTitleLabel(TEXT_ID_HONOR);
        profileHonor?.endCallObject = Object;
        StartRoutine(Draw());
        QorInputManager.inputBackButtonEvent += TapBackTopButton;
    }

    public override void SceneRelease()
    {
        QorInputManager.inputBackButtonEvent -= TapBackTopButton;
        QorSceneManager.Instance.FinSceneRelease();
    }

    public void TapBackTopButton()
    {
        if (SceneMove || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        SceneMove = true;
        profileHonor?.TapBackButton();
        StartRoutine(Leave());
    }

    /// <summary>Told by the list; this screen shows nothing else of the player.</summary>
    public void SetMyData() { }

    IEnumerator Draw()
    {
        DrawAddScene();
        yield return Wait.Seconds(0.01f);
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
    }

    IEnumerator Leave()
    {
        yield return QorFadeSingleton.Instance.WaitBlackOut(Run.FadeTime);
        QorSceneManager.Instance.RemoveScene();
    }
}
