namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Shows effects of many pieces from a pool that belongs to the battle: from the second time on they are only restarted.</summary>
public class KeptEffectElement : QorSkillParticleElement2
{
    const float HalfSign = .6f;

    /// <summary>From the middle of the name and the bar to a sign beside them.</summary>
    const float BesidePlate = 1.7f;

    /// <summary>Of the growth of the skill's reach: with all of it, what hangs over the foes would be cut by the upper edge of a near view.</summary>
    const float ShareOfGrowth = .5f;

    /// <summary>Seconds until the effect returns to the pool. Its own play time has to be 0.</summary>
    public float seconds;

    public float size = 1;

    /// <summary>Larger beside a grown owner.</summary>
    public bool growsWithSkill;

    /// <summary>Skips the effect while its owner is hidden: it would give the place away.</summary>
    public bool hidesWithOwner;

    /// <summary>For a sign: above the owner's head, however tall it is, and still in the picture.</summary>
    public bool overHead;

    KeptEffects? keeper;

    /// <summary>The sign of a lasting effect while it is shown, and how it hangs from the owner's head.</summary>
    (SceneObject? Shown, Vector3 FromHead, float Until) sign;

    /// <summary>Blows throw a foe far back meanwhile, and some go away.</summary>
    public override void UpdateElement()
    {
        if (sign.Shown.Alive() is not { } shown || Time.Now >= sign.Until || GetBattleController() is not { } unit)
            return;
        if (IsOwnerHidden)
            EndElement();
        else
            shown.Transform.Position = unit.GetHpPoint() + sign.FromHead;
    }

    /// <summary>The effect is over, or its owner has fallen.</summary>
    public override void EndElement()
    {
        if (sign.Shown.Alive() is { } shown && Time.Now < sign.Until)
            keeper.Alive()?.End(shown);
        sign = default;
    }

    protected override Vector3 Place => overHead ? OverHead(base.Place) : base.Place;

    protected override void playParticle()
    {
        if (FindTemplate(getparticleName()) is not { } template || GetSkillManager() is not { } owner || IsOwnerHidden)
            return;
        var place = Place;
        var growth = FitOwner(template, ref place) * (growsWithSkill ? 1 + ShareOfGrowth * (owner.skillScaleSize - 1) : 1);
        keeper = KeptEffects.Of(QorBattleManager.Instance.Alive()?.Object ?? owner.Object);
        var shown = keeper.Show(template, QorParticleManager.Before(place, growth),
            rotationFix ? Quaternion.Identity : Transform.Rotation, size * growth, seconds);
        shown.Get<QorParticleManager>()?.Surround(place, size * growth);
        if (particleFadeoutAtTheDestroy && owner.GetBattleController() is { } unit)
            sign = (shown, shown.Transform.Position - unit.GetHpPoint(), Time.Now + seconds);
    }

    bool IsOwnerHidden => hidesWithOwner && GetSkillManager()?.GetAvatar()?.renderLayer == (int)Layer.NoneDraw;

    Vector3 OverHead(Vector3 place)
    {
        // Over the name and the bar; a line about its rarity stands over the name.
        const float abovePlate = 1.05f, rarity = .5f;
        // Towards the eye; the thrown companion is drawn in front of all others.
        const float beforeAll = 15;
        // Shares of the picture below the rows of the battle's counters, and on the left below the name of whoever aims.
        const float belowCounters = .835f, belowName = .7f, endOfName = .46f;
        if (GetSkillManager()?.GetBattleController() is not { } unit)
            return place;
        // A preview has none.
        var battle = QorBattleManager.Instance;
        var head = unit.GetHpPoint();
        var below = unit.Effects.HangSign(seconds) * 2 * HalfSign;
        var above = abovePlate + below + (battle.Alive()?.GetBattleHpGUI(unit.GetID()) is { AboveName: > 0 } ? rarity : 0);
        if (head.Y + above > place.Y)
            place = new(place.X, head.Y + above, head.Z);
        if (battle.Alive()?.battleCameraScr.Alive()?.GetCamera() is { } camera)
        {
            var edge = camera.WorldToViewport(place with { Y = place.Y + HalfSign });
            var isLeft = edge.X < endOfName;
            var top = isLeft ? belowName : belowCounters;
            if (edge.Y > top)
            {
                // Over somebody so tall there is no room.
                var aside = BesidePlate + below;
                place = new(beforeAll, camera.ViewportToWorld(edge with { Y = top }).Y - HalfSign,
                    head.Z + (isLeft || HasNeighbourBefore(unit, head, battle) ? aside : -aside));
            }
        }
        return battle == null ? place : BesideOthers(place, battle);
    }

    /// <summary>A sign there would seem to belong to that one.</summary>
    static bool HasNeighbourBefore(QorBattleController2 unit, Vector3 head, QorBattleManager battle)
    {
        foreach (var other in battle.enemyUnits)
        {
            if (other.Alive() is { } foe && foe != unit && foe.IsRunning()
                && foe.GetHpPoint() - head is { Z: < 0 and > -2 * BesidePlate, Y: < BesidePlate and > -BesidePlate })
                return true;
        }
        return false;
    }

    /// <summary>Whoever aims has to read numbers, too, and somebody who hovers over a foe has a face.</summary>
    static Vector3 BesideOthers(Vector3 place, QorBattleManager battle)
    {
        const float step = .3f, farthest = 1.8f;
        for (var aside = 0f; aside <= farthest; aside += step)
        {
            foreach (var way in (ReadOnlySpan<float>)[aside, -aside])
            {
                if (!battle.gimmickUnits.Exists(thing => thing.Alive() is QorOrderedObjectNumbersGimmickBattleController number && number.IsRunning()
                        && Covers(place.Z + way, number.GetTargetPoint()))
                    && !battle.playerUnits.Exists(friend => friend.Alive()?.nowMode == CharaMode.Standby && Covers(place.Z + way, friend.GetTargetPoint())))
                    return place with { Z = place.Z + way };
            }
        }
        return place;

        // A little more than both, as some numbers fly about.
        bool Covers(float at, Vector3 number) => MathF.Abs(at - number.Z) < 2 * HalfSign && MathF.Abs(place.Y - number.Y) < 2 * HalfSign;
    }
}
