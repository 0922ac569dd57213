namespace Vantoria.Game.Screens.Shop;

/// <summary>The screen in which the player takes prizes of the frontier.</summary>
public class QorFrontierPrizeExchangeScene : QorSceneBase
{
    public override void SceneInit() { }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();
}
