namespace Vantoria.Game.Screens.Title;

/// <summary>
/// Parts of the title that are only visible when the game uses another server than the production one. For template authors; no template uses it yet.
/// </summary>
public class QorTitleDebugScene : Component
{
    public SceneObject Root;
    public PositionTween? tPosition;

    protected override void CreationStep() => Root.SetActive(QorNetWorkManager.Instance is { } network && !QorTitleScene.IsProduction(network));
}
