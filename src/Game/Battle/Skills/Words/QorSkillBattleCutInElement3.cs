using System.Collections;
using static Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElementBase;

namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>
/// Any number of pictures that come in, wait and go, each in its own way. Nothing counts the time: a phase is over when all motions in it are.
/// The entries of each list belong to the pictures, one by one; a picture without an entry does nothing of that kind.
/// </summary>
public partial class QorSkillBattleCutInElement3 : QorSkillBaseElement2
{
    public Renderer[] planeRenderer = [];

    /// <summary>Behind the pictures.</summary>
    public Renderer? maskRenderer;

    public FadeInfo[] dispPlaneOnInfo = [], dispPlaneWaitInfo = [], dispPlaneOffInfo = [];
    public PlaneMoveInfo[] dispPlaneInMoveInfo = [], dispPlaneWaitMoveInfo = [], dispPlaneOutMoveInfo = [];
    public ScaleInfo[] dsipPlaneStartScaleInfo = [], dsipPlaneWaitScaleInfo = [], dsipPlaneEndScaleInfo = [];
    public ShakeScaleInfo[] dsipPlaneInShakeScaleInfo = [], dsipPlaneWaitShakeScaleInfo = [], dsipPlaneOutShakeScaleInfo = [];

    public FadeInfo dispMaskOnInfo = new(), dispMaskOffInfo = new();
    public ScaleInfo dsipMaskOnScaleInfo = new(), dsipMaskOffScaleInfo = new();

    /// <summary>Pictures that are gone when they have come in, or have waited.</summary>
    public bool[] dsipPlaneInDisabled = [], dsipPlaneWaitDisabled = [];

    public QorCutInWordEffect[] wordCutInWordEffect = [];

    /// <summary>Seconds until the words begin.</summary>
    public float StartWordEffectTime;

    /// <summary>The pictures stand still with the unit.</summary>
    public bool isEnabledHitStop;

    internal MOVE_STATE MoveState;

    protected override void CreationStep()
    {
        base.CreationStep();
        for (var i = 0; i < planeRenderer.Length; i++)
        {
            if (planeRenderer[i].Alive() is not { } plane)
                continue;
            CutInTweens.Hide(plane, dispPlaneOnInfo.ElementAtOrDefault(i)?.planeStartAlpha ?? 0);
            if (dispPlaneInMoveInfo.ElementAtOrDefault(i) is { } move)
                plane.Transform.LocalPosition = move.planeStartPosition;
            if (dsipPlaneStartScaleInfo.ElementAtOrDefault(i) is { } scale)
                plane.Transform.LocalScale = scale.planeStartScale;
        }
        CutInTweens.Hide(maskRenderer.Alive(), dispMaskOnInfo.planeStartAlpha);
        maskRenderer.Alive()?.Transform.LocalScale = dsipMaskOnScaleInfo.planeStartScale;
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.InitWordEffect();
    }

    protected override void FrameStep()
    {
        // The pictures have their size on the screen, however big the skill is.
        if (parentSkill.Alive()?.Transform.LocalScale.X is { } scale && scale != 0)
            Transform.LocalScale = new(1 / scale);
        if (isEnabledHitStop && parentSkillManagerScr.Alive() is { } manager)
            Pause(manager.IsHitStop());
    }

    protected override void DestructionStep()
    {
        EndMotions();
        base.DestructionStep();
    }

    public override void RunElement()
    {
        if (!IsLive)
            return;
        DispOn();
        StartRoutine(StartWordEffect());
    }

    void DispOn()
    {
        Mask(dispMaskOnInfo, dsipMaskOnScaleInfo);
        Begin(MOVE_STATE.START, dispPlaneOnInfo, dispPlaneInMoveInfo, dsipPlaneStartScaleInfo, dsipPlaneInShakeScaleInfo);
    }

    void StartWaitEffect() =>
        Begin(MOVE_STATE.WAIT, dispPlaneWaitInfo, dispPlaneWaitMoveInfo, dsipPlaneWaitScaleInfo, dsipPlaneWaitShakeScaleInfo);

    void DispOff()
    {
        Mask(dispMaskOffInfo, dsipMaskOffScaleInfo);
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.End();
        Begin(MOVE_STATE.END, dispPlaneOffInfo, dispPlaneOutMoveInfo, dsipPlaneEndScaleInfo, dsipPlaneOutShakeScaleInfo);
    }

    void StartNextEffect()
    {
        switch (MoveState)
        {
            case MOVE_STATE.START:
                Settle(dispPlaneInMoveInfo, dsipPlaneInDisabled);
                StartWaitEffect();
                break;
            case MOVE_STATE.WAIT:
                Settle(dispPlaneWaitMoveInfo, dsipPlaneWaitDisabled);
                DispOff();
                break;
            case MOVE_STATE.END:
                Settle(dispPlaneOutMoveInfo, []);
                break;
        }
    }

    /// <summary>A shake leaves a picture anywhere.</summary>
    void Settle(PlaneMoveInfo[] moves, bool[] gone)
    {
        for (var i = 0; i < planeRenderer.Length; i++)
        {
            if (moves.ElementAtOrDefault(i) is { } move)
                planeRenderer[i].Alive()?.Transform.LocalPosition = move.planeEndPosition;
            if (gone.ElementAtOrDefault(i))
                planeRenderer[i].Alive()?.Enabled = false;
        }
    }

    IEnumerator StartWordEffect()
    {
        yield return Wait.Seconds(StartWordEffectTime);
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.Begin();
    }

    public class PlaneMoveInfo
    {
        public Vector3 planeStartPosition, planeEndPosition;
        public float planeMoveDelayTime, planeMoveTime;
        public EaseType planeMoveEaseInType = EaseType.linear;
    }
}
