namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>
/// Lets renderers fade out when a clip shrinks a node to nothing, and back in when it grows again.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorRendererScaleFadeOut : Component
{
    public RendererInfo[] rendererInfo = [];

    /// <summary>Seconds of a whole fade.</summary>
    public float alphaSpeed = 1;

    protected override void LateStep()
    {
        foreach (var info in rendererInfo)
        {
            if (info.targetNode == null)
                continue;
            var size = info.targetNode.LocalScale;
            var goal = (size.X + size.Y + size.Z) * 0.333f < info.invisibleScale ? 0 : 1;
            if (info.nowAlpha == goal)
                continue;
            info.nowAlpha = alphaSpeed > 0.01f ? Maths.MoveTowards(info.nowAlpha, goal, Time.Frame / alphaSpeed) : goal;
            Show(info.renderer, info.nowAlpha);
        }
    }

    static void Show(Renderer? renderer, float alpha)
    {
        if (renderer == null)
            return;
        var material = renderer.Material;
        if (material != null)
            material.Color = material.Color with { A = alpha };
        renderer.Enabled = alpha > 0.01f;
    }

    public class RendererInfo
    {
        public Renderer? renderer;

        /// <summary>Node whose scale controls the fade.</summary>
        public Transform? targetNode;

        public float invisibleScale = 0.02f;
        internal float nowAlpha = 1;
    }
}
