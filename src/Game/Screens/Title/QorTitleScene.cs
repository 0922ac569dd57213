namespace Vantoria.Game.Screens.Title;

/// <summary>The title.</summary>
public partial class QorTitleScene : QorSceneBase
{
    public override void SceneInit() { }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    /// <summary>Tells developers which servers the game talks to; players of the production server see nothing.</summary>
    public void InitDebugInfo() { }
}
