using Vantoria.Engine.Animation;

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The effects that <see cref="KeptEffectElement"/> shows, as long as the battle lasts.</summary>
public class KeptEffects : Component
{
    readonly List<Kept> all = [];

    internal static KeptEffects Of(SceneObject keeper) => keeper.Get<KeptEffects>() ?? keeper.Add<KeptEffects>();

    /// <summary>Creates an inactive instance ahead of its first use.</summary>
    internal void Spare(SceneObject template)
    {
        all.RemoveAll(static kept => kept.Effect == null);
        if (all.Exists(kept => kept.Template == template.Id) || Instantiate(template) is not { } made)
            return;
        made.SetActive(false);
        all.Add(new(template.Id, made));
    }

    internal SceneObject Show(SceneObject template, Vector3 place, Quaternion turn, float size, float seconds)
    {
        all.RemoveAll(static kept => kept.Effect == null);
        foreach (var kept in all)
        {
            if (kept.Template != template.Id || kept.Left > 0)
                continue;
            kept.Left = seconds;
            Put(kept.Effect);
            kept.Effect.SetActive(true);
            // Sampling the clips before the frame is drawn resets objects that their last use left active.
            foreach (var player in kept.Players)
                player.Sample();
            return kept.Effect;
        }
        var made = Instantiate(template, place, turn);
        Put(made);
        all.Add(new(template.Id, made) { Left = seconds });
        return made;

        void Put(SceneObject effect) =>
            (effect.Transform.Position, effect.Transform.Rotation, effect.Transform.LocalScale) = (place, turn, new(size, size, size));
    }

    protected override void FrameStep()
    {
        foreach (var kept in all)
        {
            if (kept.Left <= 0 || kept.Effect == null)
                continue;
            kept.Left -= Time.Frame;
            if (kept.Left <= 0)
                End(kept);
        }
    }

    /// <summary>Ends one before its time.</summary>
    internal void End(SceneObject effect)
    {
        if (all.Find(kept => kept.Effect == effect) is { Left: > 0 } shown)
            End(shown);
    }

    static void End(Kept kept)
    {
        kept.Left = 0;
        // A clip that holds its last picture would not begin anew.
        foreach (var player in kept.Players)
            player.Stop();
        kept.Effect.SetActive(false);
    }

    protected override void DestructionStep()
    {
        foreach (var kept in all)
            if (kept.Effect != null)
                Destroy(kept.Effect);
    }

    sealed class Kept(int template, SceneObject effect)
    {
        public int Template => template;

        public SceneObject Effect => effect;

        /// <summary>Of the effect and of the things in it.</summary>
        public ClipPlayer[] Players { get; } = [.. effect.GetAllBelow<ClipPlayer>(inactive: true)];

        /// <summary>Seconds; none when it is free.</summary>
        public float Left { get; set; }
    }
}
