/*
 * On release, reports to the scene manager at once, with no work of its own.
 */
namespace Vantoria.Game.Screens.Title;

/// <summary>The menu for everything else.</summary>
public partial class QorOtherMainScene : QorSceneBase
{
    public override void SceneInit() => throw new NotImplementedException();

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();
}
