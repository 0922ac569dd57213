namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>An effect that is a model with clips: only these stand still.</summary>
public class QorParticleModelManager : QorParticleManager
{
    /// <summary>At speed 0 a clip would count as ended.</summary>
    const float SlowestSpeed = 0.00001f;

    /// <summary>Prepared.</summary>
    public ClipPlayer[] myAnimations = [];

    protected override void editorSetup()
    {
        base.editorSetup();
        myAnimations = Object.GetAllBelow<ClipPlayer>(inactive: true);
    }

    public void SetAnimationSpeed(float speed) => SetSpeed(myAnimations, Math.Max(speed, SlowestSpeed));

    // Also works without a pool.
    public override void destroyParticle()
    {
        base.destroyParticle();
        Destroy(Object);
    }

    protected override void enableTimeStop()
    {
        if (mode != 2)
            SetAnimationSpeed(0);
    }

    protected override void disableTimeStop() => SetAnimationSpeed(1);

    internal static void SetSpeed(ClipPlayer[] players, float speed)
    {
        foreach (var player in players)
        {
            foreach (var state in player.Alive()?.States ?? [])
                state.Speed = speed;
        }
    }
}
