namespace Vantoria.Game.Screens.Casino;

/// <summary>The screen in which the player takes prizes of the casino.</summary>
public class QorCasinoPrizeExChange : QorSceneBase
{
    public override void SceneInit() { }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();
}
