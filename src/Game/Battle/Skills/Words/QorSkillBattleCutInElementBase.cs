namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>A picture that slides in with a skill, stays a while and leaves, even if the skill has ended.</summary>
public abstract class QorSkillBattleCutInElementBase : QorSkillBaseElement2
{
    const float ShortestDisplay = 0.01f;

    /// <summary>Display time of a picture that stays.</summary>
    const float Forever = -1;

    /// <summary>Seconds for which the picture of a unit that has fallen may stay.</summary>
    const float AfterDeath = 2;

    public Renderer? planeRenderer;

    /// <summary>Behind the picture.</summary>
    public Renderer? maskRenderer;

    public FadeInfo dispPlaneOnInfo = new(), dispPlaneOffInfo = new(), dispMaskOnInfo = new(), dispMaskOffInfo = new();

    /// <summary>Told by templates only.</summary>
    public bool useDestroyTime;
    public float destroyTimeLeft;

    /// <summary>Seconds; -1 for good.</summary>
    public float dispTime = 3;

    internal MOVE_STATE MoveState;

    QorSkillManager2? linkSkillManager;
    QorBattleController2? linkBattleController;

    /// <summary>The time runs.</summary>
    bool useDispTime;

    /// <summary>Seconds left of this showing.</summary>
    float timeLeft;

    public enum MOVE_STATE
    {
        START = 0,
        WAIT = 1,
        END = 2,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        CutInTweens.Hide(planeRenderer.Alive(), dispPlaneOnInfo.planeStartAlpha);
        CutInTweens.Hide(maskRenderer.Alive(), dispMaskOnInfo.planeStartAlpha);
    }

    protected override void FrameStep()
    {
        // The picture has its size on the screen, however big the skill is.
        if (parentSkill.Alive()?.Transform.LocalScale.X is { } scale && scale != 0)
            Transform.LocalScale = new(1 / scale);
        if (!useDispTime)
            return;
        if (linkBattleController.Alive()?.IsRunning() == false)
            timeLeft = Math.Min(timeLeft, AfterDeath);
        if (timeLeft <= 0 || linkSkillManager.Alive()?.IsHitStop() == true)
            return;
        timeLeft -= Time.Frame;
        if (timeLeft <= 0)
            DispOff();
    }

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            setCutIn();
    }

    protected virtual void setCutIn()
    {
        Init(GetTopSkillManager());
        DispOn();
    }

    public virtual void Init(QorSkillManager2? sm) => (linkSkillManager, linkBattleController) = (sm, sm.Alive()?.GetBattleController());

    public virtual void DispOn()
    {
        (MoveState, timeLeft) = (MOVE_STATE.START, dispTime);
        useDispTime = dispTime is >= ShortestDisplay or Forever;
        Fade(dispPlaneOnInfo, dispMaskOnInfo);
    }

    public virtual void DispOff()
    {
        (useDispTime, timeLeft, MoveState) = (false, 0, MOVE_STATE.END);
        Fade(dispPlaneOffInfo, dispMaskOffInfo);
    }

    // Called in each frame of a motion, by their names.

    public virtual void updatePlaneMove(Vector3 value) => planeRenderer.Alive()?.Transform.LocalPosition = value;

    public virtual void updatePlaneScale(Vector3 value) => planeRenderer.Alive()?.Transform.LocalScale = value;

    public virtual void updateMaskScale(Vector3 value) => maskRenderer.Alive()?.Transform.LocalScale = value;

    public virtual void updatePlaneAlpha(float value) => CutInTweens.Show(planeRenderer.Alive(), value);

    public virtual void updateMaskAlpha(float value) => CutInTweens.Show(maskRenderer.Alive(), value);

    // Called at the end of a motion, by their names.

    public virtual void completePlaneMove() { }

    public virtual void completeCenterPlaneMove() { }

    public virtual void completePlaneScale() { }

    public virtual void completeWaitPlaneScale() { }

    public virtual void completeMaskScale() { }

    public virtual void completePlaneShake() { }

    protected void setAlpha(FadeInfo info, string update, Renderer? plane)
    {
        if (plane != null)
            CutInTweens.Fade(Object, info, update, plane);
    }

    protected void setMove(Vector3 to, float delay, string update, string complete, Renderer? plane, EaseType ease, float time)
    {
        if (plane != null)
            CutInTweens.Change(Object, update, complete, plane.Transform.LocalPosition, to, delay, ease, time);
    }

    protected void setScale(ScaleInfo info, string update, string complete, Renderer? plane)
    {
        if (plane != null)
        {
            CutInTweens.Change(Object, update, complete, plane.Transform.LocalScale, info.planeEndScale, info.planeScaleDelayTime,
                info.planeScaleEaseInType,
                info.planeScaleTime);
        }
    }

    void Fade(FadeInfo plane, FadeInfo mask)
    {
        setAlpha(plane, nameof(updatePlaneAlpha), planeRenderer.Alive());
        setAlpha(mask, nameof(updateMaskAlpha), maskRenderer.Alive());
    }

    // Times are seconds; places and sizes are those of the plane in its parent.

    public class FadeInfo
    {
        /// <summary>Alpha of the plane when it is created.</summary>
        public float planeStartAlpha;

        public float planeeEndAlpha = 1;
        public float planeAlphaDelayTime;
        public float planeAlphaTime = 1;
        public EaseType planeAlphaEaseType = EaseType.linear;
    }

    public class ScaleInfo
    {
        /// <summary>Scale of the plane when it is created.</summary>
        public Vector3 planeStartScale;

        public Vector3 planeEndScale;
        public float planeScaleDelayTime, planeScaleTime;
        public EaseType planeScaleEaseInType = EaseType.linear;
    }

    public class ShakeScaleInfo
    {
        public Vector3 planeShakeScale;
        public float planeShakeScaleDelayTime, planeShakeScaleTime;
        public LoopType planeShakeScaleLoopType;
    }
}
