namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Shows effects of many pieces from a pool that belongs to the battle: from the second time on they are only restarted.</summary>
public class KeptEffectElement : QorSkillParticleElement2
{
    /// <summary>Seconds until the effect returns to the pool. Its own play time has to be 0.</summary>
    public float seconds;

    public float size = 1;

    /// <summary>Skips the effect while its owner is hidden: it would give the place away.</summary>
    public bool hidesWithOwner;

    /// <summary>For a sign: above the owner's head, however tall it is, and still in the picture.</summary>
    public bool overHead;

    protected override Vector3 Place => overHead ? OverHead(base.Place) : base.Place;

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

    Vector3 OverHead(Vector3 place)
    {
        // Half of a sign, and the name over the bar; a line about its rarity stands over the name.
        const float abovePlate = 1.05f, rarity = .5f, besidePlate = 1.7f, top = .82f;
        if (GetSkillManager()?.GetBattleController() is not { } unit)
            return place;
        var head = unit.GetHpPoint();
        var above = abovePlate + (QorBattleManager.Instance.Alive()?.GetBattleHpGUI(unit.GetID()) is { AboveName: > 0 } ? rarity : 0);
        if (head.Y + above <= place.Y)
            return place;
        place = new(place.X, head.Y + above, head.Z);
        if (QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.GetCamera() is not { } camera)
            return place;
        var seen = camera.WorldToViewport(place);
        if (seen.Y <= top)
            return place;
        // Over somebody so tall there is no room.
        var highest = camera.ViewportToWorld(seen with { Y = top });
        return highest with { Z = highest.Z - besidePlate };
    }
}
