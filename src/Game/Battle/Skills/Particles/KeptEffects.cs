using Vantoria.Engine.Animation;

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The effects that <see cref="KeptEffectElement"/> shows, as long as the battle lasts.</summary>
public class KeptEffects : Component
{
    // Those that lie ready have no time left.
    readonly List<(int Template, SceneObject Effect, float Left)> all = [];

    internal void Show(SceneObject template, Vector3 place, Quaternion turn, float seconds)
    {
        all.RemoveAll(static kept => kept.Effect == null);
        for (var i = 0; i < all.Count; i++)
        {
            var (id, effect, left) = all[i];
            if (id != template.Id || left > 0)
                continue;
            all[i] = (id, effect, seconds);
            (effect.Transform.Position, effect.Transform.Rotation) = (place, turn);
            effect.SetActive(true);
            // What the last showing has left switched on is off before anybody sees it.
            effect.Get<ClipPlayer>()?.Sample();
            return;
        }
        all.Add((template.Id, Instantiate(template, place, turn), seconds));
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
