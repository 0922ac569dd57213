using Vantoria.Engine.Animation;

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The effects that <see cref="KeptEffectElement"/> shows, as long as the battle lasts.</summary>
public class KeptEffects : Component
{
    // Pooled effects that are free have no time left.
    readonly List<(int Template, SceneObject Effect, float Left)> all = [];

    internal static KeptEffects Of(SceneObject keeper) => keeper.Get<KeptEffects>() ?? keeper.Add<KeptEffects>();

    /// <summary>Creates an inactive instance ahead of its first use.</summary>
    internal void Spare(SceneObject template)
    {
        all.RemoveAll(static kept => kept.Effect == null);
        if (all.Exists(kept => kept.Template == template.Id) || Instantiate(template) is not { } made)
            return;
        made.SetActive(false);
        all.Add((template.Id, made, 0));
    }

    internal SceneObject Show(SceneObject template, Vector3 place, Quaternion turn, float size, float seconds)
    {
        all.RemoveAll(static kept => kept.Effect == null);
        for (var i = 0; i < all.Count; i++)
        {
            var (id, effect, left) = all[i];
            if (id != template.Id || left > 0)
                continue;
            all[i] = (id, effect, seconds);
            Put(effect);
            effect.SetActive(true);
            // Sampling the clip before the frame is drawn resets objects that its last use left active.
            effect.Get<ClipPlayer>()?.Sample();
            return effect;
        }
        var made = Instantiate(template, place, turn);
        Put(made);
        all.Add((template.Id, made, seconds));
        return made;

        void Put(SceneObject effect) =>
            (effect.Transform.Position, effect.Transform.Rotation, effect.Transform.LocalScale) = (place, turn, new(size, size, size));
    }

    protected override void FrameStep()
    {
        for (var i = 0; i < all.Count; i++)
        {
            var (id, effect, left) = all[i];
            if (left <= 0 || effect == null)
                continue;
            all[i] = (id, effect, left - Time.Frame);
            if (left > Time.Frame)
                continue;
            effect.Get<ClipPlayer>()?.Stop();
            effect.SetActive(false);
        }
    }

    protected override void DestructionStep()
    {
        foreach (var (_, effect, _) in all)
            if (effect != null)
                Destroy(effect);
    }
}
