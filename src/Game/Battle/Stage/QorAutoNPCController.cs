/*
 * Runs a summoned NPC as a coroutine: Run resets the state, calls Initialize, which a subclass can
 * override to start the task, and then waits until Finish is called. Moves and turns are tweens
 * that write only the m_MyNow fields, and FrameStep copies these to the transform. So a pose
 * written straight to the transform is lost at the next FrameStep unless StandStill takes it over
 * first.
 */
using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Stage;

/// <summary>An NPC of neither side: it appears for one unit, does its task and leaves.</summary>
public partial class QorAutoNPCController : QorAssetBundleCollection
{
    /// <summary>Seconds between two looks at whether it has finished.</summary>
    public float m_WaitForSeconds = 1;

    public EaseType m_MoveEaseType = EaseType.linear, m_RotateEaseType = EaseType.linear;
    public float m_MoveTimeSeconds = 1, m_RotateTimeSeconds = 1;

    internal bool m_IsFinished;

    /// <summary>The unit for which the NPC was summoned.</summary>
    internal QorBattleController2? m_Target;

    Vector3 m_MyFromPosition, m_MyToPosition, m_MyNowPosition;
    Quaternion m_MyFromQuaternion, m_MyToQuaternion, m_MyNowQuaternion;
    QorSkillManager2? m_MySkillManager;
    QorAvatar? m_MyAvatar;

    /// <summary>
    /// The first gathers the tweens of this run for IsRunningTweens; found is only scratch space
    /// for SetCurrentTween.
    /// </summary>
    readonly List<TweenRun> m_CurrentTweens = [], found = [];

    public QorBattleController2? Target { get => m_Target; set => m_Target = value; }

    protected override void CreationStep()
    {
        base.CreationStep();
        (m_MySkillManager, m_MyAvatar) = (Object.Get<QorSkillManager2>(), Object.Get<QorAvatar>());
        // Without this the first FrameStep would overwrite the object's pose with default values.
        StandStill();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        Transform.Position = m_MyNowPosition;
        Transform.Rotation = m_MyNowQuaternion;
    }

    public virtual IEnumerator Run()
    {
        // Reset, because the object may be reused.
        m_IsFinished = false;
        m_CurrentTweens.Clear();
        // Takes over the pose the object has now; otherwise FrameStep would pull it back to the
        // one from its last use.
        StandStill();
        Initialize();
        // Waits at least once, so a task that finishes inside Initialize still lasts
        // m_WaitForSeconds.
        do
            yield return Wait.Seconds(m_WaitForSeconds);
        while (!m_IsFinished);
    }

    /// <summary>Starts its task.</summary>
    public virtual void Initialize() { }

    public void Finish() => m_IsFinished = true;

    public void StartModeTo(Vector3 toPosition)
    {
        m_MyFromPosition = m_MyNowPosition = Transform.Position;
        m_MyToPosition = toPosition;
        Begin(nameof(UpdateModeTo), m_MoveTimeSeconds, m_MoveEaseType);
    }

    /// <summary>Tween callback, called by name as is the next one.</summary>
    void UpdateModeTo(float value) => m_MyNowPosition = Maths.Lerp(m_MyFromPosition, m_MyToPosition, Math.Clamp(value, 0, 1));

    /// <summary>Turns until it faces the place.</summary>
    public void StartRotateTo(Vector3 toDirection)
    {
        m_MyFromQuaternion = m_MyNowQuaternion = Transform.Rotation;
        // Takes a place, not a direction: standing at (0, 0, 1), the place (0, 0, 4) gives the
        // look vector (0, 0, 3).
        m_MyToQuaternion = Maths.Look(toDirection - Transform.Position);
        Begin(nameof(UpdateRotateTo), m_RotateTimeSeconds, m_RotateEaseType);
    }

    void UpdateRotateTo(float value) => m_MyNowQuaternion = Maths.Slerp(m_MyFromQuaternion, m_MyToQuaternion, Math.Clamp(value, 0, 1));

    void SetCurrentTween()
    {
        Tween.All(Object, found);
        foreach (var run in found)
        {
            // A move and a turn may overlap, so a run can turn up again in a later search.
            if (!m_CurrentTweens.Contains(run))
                m_CurrentTweens.Add(run);
        }
    }

    public bool IsRunningTweens() => m_CurrentTweens.Exists(run => run.Running);

    public void UseSkill(string skillName)
    {
        if (skillName != "")
            m_MySkillManager.Alive()?.ExecMainAssetPoolSkill(Object.Id, Object.Id, skillName, 0, AttributeType.None, 0, 0, 0);
    }

    public float GetCurrentAnimationSeconds() => m_MyAvatar.Alive()?.GetAnimation()?.Default.Alive()?.Length ?? 0;

    void StandStill() => (m_MyNowPosition, m_MyNowQuaternion) = (Transform.Position, Transform.Rotation);

    void Begin(string update, float time, EaseType ease)
    {
        // Tweens a share from 0 to 1, not the pose itself: at 0.25 a move from X 0 to X 8 stands
        // at X 2.
        Tween.Value(Object, new() { Name = update, From = 0, To = 1, Time = time, Ease = ease, OnUpdate = update });
        SetCurrentTween();
    }
}
