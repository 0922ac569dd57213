/*
 * Gathers contacts through trigger callbacks and strikes them when it runs. FrameStep switches the
 * colliders on and off, NotifyContact files what they touch, also for QorSkillHitNotify on other
 * objects, and RunElement adds coins and strikes what was found. Subclasses change the colliders
 * in use through Areas, OnUpdate and HitElementEditorSetUp.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Hits units that touch its colliders, which are active while it runs.</summary>
public class QorSkillHitElement2 : ChoosyStrikingElement
{
    /// <summary>Prepared.</summary>
    public Collider[] hitColliders = [];

    /// <summary>Files one touched collider of a unit. A weak point alone is no hit: the body has to be touched too.</summary>
    public static void HitFind(int id, Collider col, int collayer, Vector3 mypos, HitSkillPos hitSkillPos,
        Dictionary<int, Vector4> id_to_hit, Dictionary<int, Collider> id_to_weak)
    {
        if (collayer == (int)Layer.WeakPoint)
        {
            // The first weak point touched is kept, unless a later one is a WeakDamagePoint, which
            // replaces it.
            if (!id_to_weak.TryAdd(id, col)
                && QorSkillPoolManager.Instance.GetAvatar(id).Alive()?.GetWeakPoint(col)?.pointType == PointType.WeakDamagePoint)
            {
                id_to_weak[id] = col;
            }
            return;
        }
        var p = hitSkillPos == HitSkillPos.HitPoint ? col.ClosestOnBounds(mypos) : mypos;
        // Holds the least z, greatest z, least y and greatest y of the points. A first point at z
        // 1, y 2 gives (1, 1, 2, 2); a second at z 3, y 1 widens it to (1, 3, 1, 2).
        id_to_hit[id] = id_to_hit.TryGetValue(id, out var area)
            ? new(Math.Min(area.X, p.Z), Math.Max(area.Y, p.Z), Math.Min(area.Z, p.Y), Math.Max(area.W, p.Y))
            : new(p.Z, p.Z, p.Y, p.Y);
    }

    protected sealed override void editorSetup()
    {
        base.editorSetup();
        HitElementEditorSetUp();
        if (myRigidbody != null)
            (myRigidbody.UseGravity, myRigidbody.IsKinematic) = (false, true);
    }

    protected virtual void HitElementEditorSetUp()
    {
        hitColliders = Object.GetAllBelow<Collider>(inactive: true);
        Prepare(hitColliders);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        OnUpdate();
    }

    protected virtual void OnUpdate() => Switch(Areas, IsRunning());

    protected virtual Collider[] Areas => hitColliders;

    protected override void TriggerStep(Collider other) => NotifyContact(other);

    protected override void TriggerTouchingStep(Collider other) => NotifyContact(other);

    /// <summary>Remembers a touched collider for the next run.</summary>
    public void NotifyContact(Collider other)
    {
        var (layer, id) = (other.Object.Layer, other.BodyId);
        if (id == 0 || parentSkill.Alive() == null || CheckGimmickTrigger(other) || !Layers.Has(GetMask(), layer) || !IsWanted(id))
            return;
        AddHitDict(id, other, layer, GetMask());
    }

    public override void RunElement()
    {
        // Forgotten, so that a contact made while strikes are barred isn't struck by a later run.
        if (onceFlag || recoveryFlag)
            ForgetFound();
        else
        {
            FindCoins();
            StrikeFound();
        }
    }

    /// <summary>Their colliders don't meet those of skills.</summary>
    void FindCoins()
    {
        var mask = GetMask();
        // The coins are searched only if WithCoins would change the mask.
        if (QorBattleManager.WithCoins(mask) == mask)
            return;
        foreach (var coin in QorBattleManager.Instance.coinUnits)
        {
            if (!UnitSearch.CanBeTarget(coin) || !IsWanted(coin.GetID()))
                continue;
            coin.GetTargetPointAndRadius(out var place, out var radius);
            foreach (var area in Areas)
            {
                // Measured to the bounds of the area, not to its exact shape. The area itself is
                // filed as the contact, since no collider of the coin has reported one.
                if (area != null && Vector3.Distance(area.ClosestOnBounds(place), place) <= radius)
                    AddHitDict(coin.GetID(), area, (int)Layer.StageCoin, mask);
            }
        }
    }

    public override void Recycle()
    {
        base.Recycle();
        // A subclass with further colliders has to switch those off itself, as QorSkillHitElement3
        // does.
        Switch(hitColliders, false);
    }

    protected static void Prepare(Collider[] colliders)
    {
        foreach (var collider in colliders)
        {
            if (collider == null)
                continue;
            collider.Object.Layer = (int)Layer.SkillHit;
            (collider.IsTrigger, collider.Enabled) = (true, false);
        }
    }

    protected static void Switch(Collider[] colliders, bool on)
    {
        foreach (var collider in colliders)
        {
            if (collider != null)
                collider.Enabled = on;
        }
    }
}
