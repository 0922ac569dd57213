namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>An effect: its duration, its fading and the object that it follows.</summary>
public partial class QorParticleManager : QorAssetBundleCollection
{
    /// <summary>Seconds after which an effect that is told to end begins to fade.</summary>
    const float SoonTime = 0.01f;

    /// <summary>Towards the camera, around a unit of twice the usual size.</summary>
    const float BeforeLarge = 4;

    /// <summary>Seconds until it fades; 0 for an effect that others end.</summary>
    public float playTime;

    /// <summary>Seconds from its end to its removal.</summary>
    public float fadeOutTime;

    /// <summary>Goes on while everything else stands still.</summary>
    public bool timeStopRunning;

    /// <summary>Surrounds a unit: it grows with a large one, and is shown before its body, which would hide it.</summary>
    public bool fitsOwner;

    /// <summary>The part of such an effect that also shines from behind a large unit.</summary>
    public Transform? glow;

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

    /// <summary>0 playing, 1 fading out, 2 ended.</summary>
    internal int mode;

    /// <summary>Playing time in seconds, without pauses.</summary>
    float nowTime;

    float deadlinePlayTime, deadlineDestroyTime;

    public enum AutoLinkMode
    {
        None = 0,

        /// <summary>Follows the node under which it was made.</summary>
        ParentNode = 1,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        uniqueID = Object.Id;
        // Unlinks it before the pool takes it away from its parent.
        if (autoLinkMode == AutoLinkMode.ParentNode && Transform.Parent != null)
            myObjectTracer.Alive()?.SetTraceTarget(Transform.Parent, null, true, true, autoLinkOffset, false);
        QorSkillPoolManager.Instance.Alive()?.AddParticleManager(this);
    }

    protected override void StartStep() => setupTime();

    protected override void FrameStep()
    {
        if (zedareTimeStopFlag)
            return;
        if (timeStopFlag)
        {
            if (Time.Now < timeStopEndTime)
                return;
            EndTimeStop();
        }

        nowTime += Time.Frame;
        if (mode == 0 && playTime > 0 && nowTime >= deadlinePlayTime)
        {
            if (fadeOutTime > 0)
                BeginFade();
            else
                End();
        }
        if (mode == 1 && nowTime > deadlineDestroyTime)
            End();
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(this);
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        onceDispFlag = true;
        particleSystems = Object.GetAllBelow<ParticleSystem>(inactive: true);
        particleSystemsLoop = Array.ConvertAll(particleSystems, system => system.Loop);
        particleSystemRenderers = Array.ConvertAll(particleSystems, system => system.Object.Get<ParticleRenderer>()!);
        myObjectTracer = Object.Get<QorObjectTracer2>() ?? Object.Add<QorObjectTracer2>();
    }

    public int GetID() => uniqueID;

    public int GetMode() => mode;

    void setupTime()
    {
        (nowTime, mode) = (0, 0);
        deadlinePlayTime = playTime;
        deadlineDestroyTime = playTime + fadeOutTime;
    }

    /// <summary>Ends it softly; one that ends already goes on with that.</summary>
    public void RunFadeOut()
    {
        if (mode != 0)
            return;
        ResetTimeStop();
        playTime = SoonTime;
        setupTime();
    }

    public void ForceDestroyParticle() => destroyParticle();

    public virtual void destroyParticle()
    {
        QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(this);
        if (place != null)
            Rest();
        else
            QorObjectPoolManager.Instance.Alive()?.DestroyPooled(Object);
    }

    /// <summary>Where an effect around a unit has to be shown. Its particles are born there, so it must not be moved later.</summary>
    internal static Vector3 Before(Vector3 middle, float size) => middle + new Vector3((size - 1) * BeforeLarge, 0, 0);

    internal void Surround(Vector3 middle, float size)
    {
        if (!fitsOwner)
            return;
        Transform.LocalScale = new(size);
        glow.Alive()?.Position = middle;
    }

    /// <summary>The effect stays where it is.</summary>
    public void UnlinkTracer() => myObjectTracer.Alive()?.ResetTrace();

    /// <summary>Called on the copy that is drawn once, invisibly, after loading.</summary>
    public void OnceDisp()
    {
        if (playTime < SoonTime)
            (playTime, fadeOutTime) = (1, 0);
    }

    void BeginFade()
    {
        mode = 1;
        foreach (var system in particleSystems)
        {
            if (system == null)
                continue;
            system.EmissionOn = false;
            system.Stop();
        }
    }

    void End()
    {
        mode = 2;
        destroyParticle();
    }
}
