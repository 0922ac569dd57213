namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Lets its object glide from one place to another.</summary>
public class QorTransformController : Component
{
    /// <summary>Start and end in world space.</summary>
    public Vector3 m_From, m_To;

    public float m_AnimationTimeSeconds, m_DelayAnimationTimeSeconds;

    public EaseType m_EaseType = EaseType.linear;

    /// <summary>Gets the message at the end, with the parameter.</summary>
    SceneObject? completeTarget;

    string completeMessage = "";
    EngineObject? completeParam;

    readonly TweenArgs m_Args = new();

    protected override void StartStep() => Initialize();

    /// <summary>Makes later changes of the settings count.</summary>
    public virtual void Initialize()
    {
        // Each glide has a name of its own, so that an object may have several.
        m_Args.Name = GetType().Name + Id;
        (m_Args.From, m_Args.To) = (m_From, m_To);
        (m_Args.Time, m_Args.Delay, m_Args.Ease) = (m_AnimationTimeSeconds, m_DelayAnimationTimeSeconds, m_EaseType);
        m_Args.OnUpdate = nameof(OnUpdate);
        m_Args.OnComplete = completeTarget != null ? completeMessage : "";
        m_Args.OnCompleteTarget = completeTarget.Alive();
        m_Args.OnCompleteParam = completeParam.Alive();
    }

    public virtual void RunProcess() => Tween.Value(Object, m_Args);

    /// <summary>Puts it to its end at once.</summary>
    public virtual void EndProcess()
    {
        Tween.Stop(Object, m_Args.Name);
        Transform.Position = m_To;
    }

    protected virtual void OnUpdate(Vector3 value) => Transform.Position = value;

    public void SetFromAndToPosition(Vector3 fpos, Vector3 tpos) => (m_From, m_To) = (fpos, tpos);

    public void SetCompleteTarget(SceneObject obj, string message) => (completeTarget, completeMessage, completeParam) = (obj, message, Object);
}
