namespace Vantoria.Game.Battle.Skills;

/// <summary>An effect: how long it plays, how it fades and what it follows.</summary>
public partial class QorParticleManager : QorAssetBundleCollection
{
    /// <summary>Seconds until it fades; 0 for an effect that others end.</summary>
    public float playTime;

    /// <summary>Seconds from its end to its removal.</summary>
    public float fadeOutTime;

    /// <summary>Goes on while everything else stands still.</summary>
    public bool timeStopRunning;

    public AutoLinkMode autoLinkMode;
    public Vector3 autoLinkOffset;

    /// <summary>Kept with the template; nothing reads them.</summary>
    public int invisibleFrame;

    public int[] originalLayers = [];

    /// <summary>Prepared, as all below.</summary>
    public ParticleSystem[] particleSystems = [];

    public bool[] particleSystemsLoop = [];
    public ParticleRenderer[] particleSystemRenderers = [];
    public QorObjectTracer2? myObjectTracer;

    /// <summary>Object id.</summary>
    internal int uniqueID;

    /// <summary>Seconds, without those in which it stood still.</summary>
    internal float nowTime;

    /// <summary>0 playing, 1 fading out, 2 ended.</summary>
    internal int mode;

    public enum AutoLinkMode
    {
        None = 0,

        /// <summary>Follows the node under which it was made.</summary>
        ParentNode = 1,
    }

    public int GetID() => uniqueID;

    public int GetMode() => mode;

    public void RunFadeOut() => Destroy(Object);

    public void ForceDestroyParticle() => Destroy(Object);

    /// <summary>The effect stays where it is.</summary>
    public void UnlinkTracer() => myObjectTracer.Alive()?.ResetTrace();

    public virtual void destroyParticle() => Destroy(Object);
}
