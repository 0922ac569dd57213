namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>An effect with moving pictures and clips, which stand still with its particles.</summary>
public class QorParticleManagerEx : QorParticleManager
{
    /// <summary>At speed 0 a clip would count as ended.</summary>
    const float StandingSpeed = 0.0001f;

    /// <summary>Prepared, as all below.</summary>
    public QorUVScroll[] uvScrolls = [];

    /// <summary>Go on while everything stands still.</summary>
    public QorUVScrollEx[] uvScrollExs = [];

    public ClipPlayer[] animations = [];
    public Animator[] animators = [];

    protected override void editorSetup()
    {
        base.editorSetup();
        uvScrolls = Object.GetAllBelow<QorUVScroll>(inactive: true);
        uvScrollExs = Object.GetAllBelow<QorUVScrollEx>(inactive: true);
        animations = Object.GetAllBelow<ClipPlayer>(inactive: true);
        animators = Object.GetAllBelow<Animator>(inactive: true);
    }

    protected override void enableTimeStop()
    {
        base.enableTimeStop();
        if (mode != 2)
            Halt(true, StandingSpeed);
    }

    protected override void disableTimeStop()
    {
        base.disableTimeStop();
        Halt(false, 1);
    }

    void Halt(bool pause, float speed)
    {
        foreach (var scroll in uvScrolls)
            scroll.Alive()?.SetPause(pause);
        QorParticleModelManager.SetSpeed(animations, speed);
        foreach (var animator in animators)
            animator.Alive()?.Speed = speed;
    }
}
