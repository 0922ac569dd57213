namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background that a skill or a stage shows for a while. It moves with the camera, which starts and ends it.</summary>
public class QorBattleCameraBG : Component
{
    /// <summary>Display time of a background that is shown until <see cref="DispOff"/>.</summary>
    const float UntilEnded = -1;

    /// <summary>Seconds that are left at most when the unit that showed it is gone.</summary>
    const float LeftWithoutUnit = 2;

    public DispMode dispMode;
    public DispType dispType;

    /// <summary>Seconds from the end of the display until the object is destroyed, so that it can fade out.</summary>
    public float destroyTime = 1.2f;

    /// <summary>Stages in which it is not shown.</summary>
    public List<int> ignoreAreaIds = [];

    public List<SpecialOffset> specialOffsetList = [];

    /// <summary>Id by which the background is removed or shown longer.</summary>
    internal int bgId;

    internal QorSkillManager2? linkSkillManager;
    internal QorBattleController2? linkBattleController;

    /// <summary>The unit stands still for the weight of a hit, and the time of the background with it.</summary>
    internal bool pause;

    protected Camera? targetCamera;
    protected Transform? targetCameraTransform;

    bool useDispTime, useDestroyTime, useDestroy;
    float dispTime, destroyTimeLeft;

    public enum DispMode
    {
        None = 0,

        /// <summary>Stays when a skill ends all backgrounds.</summary>
        IgnoreCancel = 1,
    }

    public enum DispType
    {
        Overlap = 0,

        /// <summary>One that runs already is shown longer in place of a second one.</summary>
        Continue = 1,
    }

    protected override void FrameStep()
    {
        if (useDispTime)
            CountDisplay();
        if (useDestroyTime && (destroyTimeLeft -= Time.Frame) <= 0)
        {
            useDestroyTime = false;
            QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.RemoveCameraBg(this);
            Destroy(Object);
        }
    }

    void CountDisplay()
    {
        var stops = linkSkillManager.Alive()?.IsHitStop() == true;
        if (stops != pause)
        {
            pause = stops;
            ChangePause();
        }
        if (linkBattleController != null && !linkBattleController.IsRunning())
            dispTime = Math.Min(dispTime, LeftWithoutUnit);
        if (!pause && dispTime > 0 && (dispTime -= Time.Frame) <= 0)
            DispOff(useDestroy);
    }

    public virtual void Init(Camera battleCamera, Transform cameraTransform, Vector3 spawnPosition, int stageId, int waveId,
        QorBattleController2? topBattleController)
    {
        targetCamera = battleCamera;
        var depth = Transform.LocalPosition.Z;
        Transform.SetParent(cameraTransform, keepWorld: false);
        Transform.LocalRotation = Quaternion.Identity;
        Transform.LocalPosition = OffsetPosition(new(0, 0, depth), stageId, waveId);
    }

    protected virtual Vector3 OffsetPosition(Vector3 pos, int stageId, int waveId)
    {
        foreach (var special in specialOffsetList)
        {
            if (special.stageId == stageId && special.waveId == waveId)
                return pos + special.offset;
        }
        return pos;
    }

    /// <param name="time">Seconds; −1 or almost 0: until it is ended.</param>
    /// <param name="sm">Skill manager of the unit that shows it.</param>
    public virtual void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        linkSkillManager = sm;
        linkBattleController = sm.Alive()?.GetBattleController();
        useDispTime = time is >= 0.01f or UntilEnded;
        dispTime = useDispTime ? time : 0;
        useDestroy = destroy;
    }

    public virtual void DispOff(bool destroy)
    {
        useDispTime = false;
        dispTime = 0;
        if (destroy)
            (useDestroyTime, destroyTimeLeft) = (true, destroyTime);
    }

    /// <summary>Shows it that long from now on, also when it was just about to go.</summary>
    public virtual void ContinueTime(float addTime, QorSkillManager2? sm)
    {
        if (!useDispTime && !useDestroyTime)
            return;
        useDestroyTime = false;
        useDispTime = true;
        dispTime = addTime;
    }

    protected virtual void ChangePause() { }

    /// <summary>Replaces a fade of that name.</summary>
    protected void Fade(string name, float from, float to, float time, float delay, EaseType ease, string step)
    {
        Tween.Stop(Object, name);
        Tween.Value(Object, new() { Name = name, From = from, To = to, Time = time, Delay = delay, Ease = ease, OnUpdate = step });
    }

    /// <summary>Moved from its usual place in one wave of a stage.</summary>
    public class SpecialOffset
    {
        public int stageId;

        /// <summary>Number of the wave, from 1.</summary>
        public int waveId;

        public Vector3 offset;
    }
}
