namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>
/// Lets an effect follow its own size in the world: its first group is rescaled, or the one made for the size is played.
/// </summary>
public class QorParticleAutoScaling : Component
{
    /// <summary>The size for which the effect was made.</summary>
    public float baseScale = 1;

    /// <summary>Rescale the first group; otherwise one is chosen.</summary>
    public bool realTimeScaling = true;

    public ParticleGroup[] particleGroup = [];

    float oldScale;
    bool init;
    int activeIndex;

    protected override void LateStep()
    {
        FollowScale();
        if (init)
            return;
        init = true;
        Play();
    }

    void editorSetup()
    {
        foreach (var group in particleGroup)
            group.Collect();
    }

    public void Play()
    {
        if (activeIndex < particleGroup.Length)
            particleGroup[activeIndex].Play();
    }

    void FollowScale()
    {
        var size = Transform.WorldScale.X;
        if (Maths.Near(size / baseScale, oldScale))
            return;
        oldScale = size / baseScale;
        if (realTimeScaling)
        {
            activeIndex = 0;
            if (particleGroup is [var first, ..])
                first.AutoScaling(oldScale);
        }
        else if (Array.FindIndex(particleGroup, group => group.scaleRange.X <= size && size <= group.scaleRange.Y) is >= 0 and var index)
        {
            activeIndex = index;
        }
    }

    /// <summary>The particles of one node and all below it.</summary>
    public class ParticleGroup
    {
        public SceneObject? targetNode;

        /// <summary>Least and greatest size for which it is meant.</summary>
        public Vector2 scaleRange = new(0, 100);

        /// <summary>Prepared.</summary>
        public ParticleScaling.ParticleGroup particles = new();

        internal void Collect()
        {
            if (targetNode != null)
                particles = ParticleScaling.ParticleGroup.Of(targetNode);
        }

        public void Play() => particles.Play();

        // Speeds grow evenly here, as if the particles played on.
        public void AutoScaling(float scl) => particles.AutoScaling(scl, realTimeScaling: true);
    }
}
