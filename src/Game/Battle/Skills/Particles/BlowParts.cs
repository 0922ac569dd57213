namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The parts of a hit's effect that depend on the attacker's weapon.</summary>
public sealed class BlowParts : Component
{
    /// <summary>The flash, and the same shape behind it.</summary>
    public ParticleSystem? core, edge;

    /// <summary>Null for the effect of a mere contact.</summary>
    public ParticleSystem? glow;

    public ParticleSystem? scraps;
    public ParticleSystem[] rings = [];

    /// <summary>Sizes and speed for the weight of the hit.</summary>
    public float coreSize, edgeSize, scrapSize, scrapSpeed;
    public int scrapCount;

    /// <summary>Has to be called before the first particle is emitted.</summary>
    public void Wear(BlowEndings.Look look)
    {
        var turn = Rand.Aside.Range(0, 360f);
        Shine(core!, coreSize);
        Shine(edge!, edgeSize);
        Dye(edge!);
        if (glow != null)
            Dye(glow);
        foreach (var ring in rings)
            Dye(ring);
        Scatter(scraps!, look);

        void Dye(ParticleSystem part) => part.StartColor = part.StartColor2 = look.edge with { A = part.StartColor.A };

        void Shine(ParticleSystem flash, float size)
        {
            (flash.StartSize, flash.StartRotation) = (size * look.breadth, turn);
            flash.Get<ParticleRenderer>()!.SharedMaterial = look.flash;
        }
    }

    void Scatter(ParticleSystem flying, BlowEndings.Look look)
    {
        ref var burst = ref flying.Bursts[0];
        burst.Min = burst.Max = (int)MathF.Ceiling(scrapCount * look.number);
        (flying.StartSize, flying.StartSpeed) = (MinMax.Between(.6f * scrapSize * look.size, scrapSize * look.size),
            MinMax.Between(.4f * scrapSpeed * look.speed, scrapSpeed * look.speed));
        (flying.StartLifetime, flying.Spin, flying.SizeOverLife) = (look.life, look.spin, look.growth);
        (flying.GravityModifier, flying.Drag, flying.Force) = (look.gravity, look.drag, new(0, look.rise, 0));
        (flying.StartColor, flying.StartColor2) = (look.scraps, look.otherScraps);
        var drawn = flying.Get<ParticleRenderer>()!;
        (drawn.SharedMaterial, drawn.Stretch) = (look.scrap, look.stretch);
        drawn.Form = look.stretch > 0 ? ParticleForm.Stretched : ParticleForm.Billboard;
    }
}
