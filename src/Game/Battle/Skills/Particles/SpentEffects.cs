namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>
/// Pool of finished effects. Only effects that consist of nothing but particles are pooled: other animations would go on from where they stopped.
/// </summary>
sealed class SpentEffects
{
    static readonly HashSet<Type> parts =
        [typeof(QorParticleManager), typeof(QorObjectTracer2), typeof(WoolScraps), typeof(ThrownMissile), typeof(ThrownCord),
            typeof(ParticleSystem), typeof(ParticleRenderer)];

    // Keyed by the template's id; null for effects that can't be reused.
    readonly Dictionary<int, Queue<QorParticleManager>?> resting = [];

    /// <summary>Null for an effect that has to be made and destroyed.</summary>
    public SceneObject? Show(SceneObject template, Vector3 place, Quaternion turn)
    {
        if (PlaceFor(template) is not { } spent)
            return null;
        while (spent.TryDequeue(out var rested))
        {
            // The effect was destroyed together with its battle.
            if (rested == null)
                continue;
            rested.Transform.Rotation = turn;
            rested.ShowAgain(place);
            return rested.Object;
        }
        return Make(template, place, turn, spent)?.Object;
    }

    public void Spare(SceneObject template, int count)
    {
        if (PlaceFor(template) is not { } spent)
            return;
        for (var missing = count - spent.Count(static effect => effect != null); missing > 0
            && Make(template, Vector3.Zero, Quaternion.Identity, spent) is { } made; missing--)
            made.destroyParticle();
    }

    /// <summary>The battle has ended, and all of them with it.</summary>
    public void Clear() => resting.Clear();

    static QorParticleManager? Make(SceneObject template, Vector3 place, Quaternion turn, Queue<QorParticleManager> spent)
    {
        var made = Objects.Instantiate(template, place, turn)?.Get<QorParticleManager>();
        made.Alive()?.RestIn(spent);
        return made;
    }

    Queue<QorParticleManager>? PlaceFor(SceneObject template)
    {
        if (!resting.TryGetValue(template.Id, out var spent))
            resting.Add(template.Id, spent = CanBeShownAgain(template) ? [] : null);
        return spent;
    }

    static bool CanBeShownAgain(SceneObject template) =>
        template.Get<QorParticleManager>() is { playTime: > 0, autoLinkMode: QorParticleManager.AutoLinkMode.None } effect
        && Array.TrueForAll(effect.particleSystems, system => system.EmissionOn)
        && Array.TrueForAll(template.GetAllBelow<Component>(inactive: true), part => parts.Contains(part.GetType()));
}
