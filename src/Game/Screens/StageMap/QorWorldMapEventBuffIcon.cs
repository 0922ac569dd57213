namespace Vantoria.Game.Screens.StageMap;

/// <summary>Marks what an event gives in an area.</summary>
public class QorWorldMapEventBuffIcon : Component
{
    public SceneObject IoncRoot;
    public ScaleTween[] tScale = [];
    public RotationTween[] tRotation = [];
    public AlphaTween[] tAlpha = [];

    /// <summary>Ends the flash.</summary>
    public void StopWaitEventBuffIconEffect()
    {
        foreach (var tween in (IEnumerable<Tweener>)[.. tScale, .. tRotation, .. tAlpha])
            tween.Enabled = false;
    }
}
