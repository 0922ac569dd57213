namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Disables renderers that a clip has shrunk to nothing. Available to template authors; no template uses it yet.</summary>
public class QorRendererScaleSwitcher : Component
{
    public RendererInfo[] rendererInfo = [];

    protected override void LateStep()
    {
        foreach (var info in rendererInfo)
        {
            if (info.renderer != null && info.node != null)
                info.renderer.Enabled = info.node.LocalScale.Length() >= info.invisibleScale;
        }
    }

    public class RendererInfo
    {
        public Renderer? renderer;
        public Transform? node;
        public float invisibleScale = 0.02f;
    }
}
