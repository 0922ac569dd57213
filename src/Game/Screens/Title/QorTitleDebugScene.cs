namespace Vantoria.Game.Screens.Title;

/// <summary>Something on the title that only developers see: those whose game talks to another server than the players'.</summary>
public class QorTitleDebugScene : Component
{
    public SceneObject Root;
    public PositionTween? tPosition;

    protected override void CreationStep() => Root.SetActive(QorNetWorkManager.Instance is { } network && !QorTitleScene.IsProduction(network));
}
