/*
 * Carries along the rigid bodies that touch it. The contact callbacks keep a number of touches per
 * body in mAttachedObjects, and PhysicsStep shifts those bodies by the distance the gimmick itself
 * has moved since the place it last recorded. StartContinue suspends the gravity of the attached
 * bodies and turns the gimmick's colliders into triggers; EndContinue puts both back from the
 * saved values, so the two belong together in that order. Separately, enableDamage decides whether
 * contacts and damage reach the base class.
 */
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A gimmick moved by others; units that lie on it move along.</summary>
public class QorFrontierPotGimmickBattleController : QorFrontierGimmickBattleController, IQorPotGimmickContinue
{
    /// <summary>The gimmick takes damage, and damages the units it hits.</summary>
    public bool enableDamage;

    /// <summary>Only bodies on this side of the gimmick move along.</summary>
    public bool isUpVecOnly;
    public Vector3 upVec = Vector3.UnitY;
    public float equalErroeValue;

    readonly Dictionary<RigidBody, int> mAttachedObjects = [];
    readonly Dictionary<RigidBody, bool> continueResetRigitBodys = [];
    readonly List<bool> triggerFlags = [];

    Vector3? oldWorldPosition;
    DescentPath? path;

    internal override bool TakesBlows => enableDamage;

    protected override void FrameStep()
    {
        base.FrameStep();
        (path ??= new(this, rollSpeed: 6)).Clear();
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (QorBattleManager.Instance.Alive()?.battleState != QorBattleManager.BattleState.Battle)
            return;
        var place = Transform.Position;
        // The first step in battle has no old place to compare with, so it only records one and
        // moves nobody.
        if (oldWorldPosition is { } old && place != old)
        {
            foreach (var body in mAttachedObjects.Keys)
            {
                if (body != null && !body.IsKinematic)
                    body.Transform.Position += place - old;
            }
        }
        oldWorldPosition = place;
    }

    protected override void ContactStep(Contact c)
    {
        if (enableDamage)
            base.ContactStep(c);
        // With unit vectors and equalErroeValue at 0.1, a contact counts from an absolute dot
        // product of 0.9 upwards.
        if (c.Body is { } body && (!isUpVecOnly || MathF.Abs(Vector3.Dot(upVec, c.Normal)) >= 1 - equalErroeValue))
            mAttachedObjects[body] = mAttachedObjects.GetValueOrDefault(body) + 1;
    }

    protected override void PartingStep(Contact c)
    {
        // A body with two counted touches drops to 1 and stays attached when one ends; at 0 it is
        // removed and no longer carried.
        if (c.Body is { } body && mAttachedObjects.TryGetValue(body, out var touches) && (mAttachedObjects[body] = touches - 1) < 1)
            mAttachedObjects.Remove(body);
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) => enableDamage
            ? base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower)
            : QorDamageData.Refused(NotifyBlockType.None);

    public virtual void StartContinue()
    {
        if (mAttachedObjects.Count == 0)
            return;
        continueResetRigitBodys.Clear();
        triggerFlags.Clear();
        foreach (var body in mAttachedObjects.Keys)
        {
            if (body == null)
                continue;
            continueResetRigitBodys[body] = body.UseGravity;
            body.UseGravity = false;
        }
        foreach (var collider in GetAvatar()?.myColliders ?? [])
        {
            // A flag is added even for a collider that is gone, so that the indices still match in
            // EndContinue.
            triggerFlags.Add(collider.Alive()?.IsTrigger == true);
            collider.Alive()?.IsTrigger = true;
        }
    }

    public virtual void EndContinue()
    {
        if (continueResetRigitBodys.Count == 0)
            return;
        // Goes by the saved bodies and not by mAttachedObjects, so one that has lost contact in
        // the meantime gets its gravity setting back too.
        foreach (var (body, falls) in continueResetRigitBodys)
            body.Alive()?.UseGravity = falls;
        var colliders = GetAvatar()?.myColliders ?? [];
        for (var i = 0; i < Math.Min(colliders.Length, triggerFlags.Count); i++)
            colliders[i].Alive()?.IsTrigger = triggerFlags[i];
        continueResetRigitBodys.Clear();
        triggerFlags.Clear();
    }
}
