namespace Vantoria.Game.Screens.Shop;

/// <summary>The screen in which the player takes prizes of the point exchange.</summary>
public class QorPointExChangeScene : QorSceneBase
{
    public override void SceneInit() { }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();
}
