namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Shows effects of many pieces from a pool that belongs to the battle: from the second time on they are only restarted.</summary>
public class KeptEffectElement : QorSkillParticleElement2
{
    /// <summary>Seconds until the effect returns to the pool. Its own play time has to be 0.</summary>
    public float seconds;

    public float size = 1;

    /// <summary>Skips the effect while its owner is hidden: it would give the place away.</summary>
    public bool hidesWithOwner;

    protected override void playParticle()
    {
        if (FindTemplate(getparticleName()) is not { } template || GetSkillManager() is not { } owner
            || hidesWithOwner && owner.GetAvatar()?.renderLayer == (int)Layer.NoneDraw)
        {
            return;
        }
        var keeper = QorBattleManager.Instance.Alive()?.Object ?? owner.Object;
        var place = Place;
        var growth = FitOwner(template, ref place);
        var shown = KeptEffects.Of(keeper).Show(template, QorParticleManager.Before(place, growth),
            rotationFix ? Quaternion.Identity : Transform.Rotation, size * growth, seconds);
        shown.Get<QorParticleManager>()?.Surround(place, size * growth);
    }
}
