/*
 * Waits for its colliders to touch something solid and answers with another skill. FrameStep keeps
 * the colliders on while the element runs, the trigger steps only set HitFlag, and RunElement does
 * the work once the flag is set. The flag lasts until Recycle, so later runs see the same contact.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Reacts to a contact with anything solid: starts another skill, and may end its own.</summary>
public class QorSkillHitCollisionElement2 : QorSkillBaseElement2
{
    /// <summary>Skills of grown units are so much larger.</summary>
    const float GrownScale = 2.5f;

    public bool skillEnd;
    public string ganerateSkillAssetName = "";

    /// <summary>Prepared: areas that are there while the element runs.</summary>
    public Collider[] hitColliders = [];

    /// <summary>Layers that count besides the mask.</summary>
    public bool Player, Enemy, Gimmick, Default, WallWithoutBullet;
    public int hitLayerMask;

    /// <summary>Prepared.</summary>
    public QorObjectTracer2? myTracerScr;

    public LinkMode linkMode;
    public string linkNodeName = "";

    /// <summary>The collider has touched something.</summary>
    bool HitFlag;
    /// <summary>
    /// Last scale applied, so that FrameStep acts only on a change.
    /// </summary>
    float SkillScale = 1;

    protected override void editorSetup()
    {
        base.editorSetup();
        myTracerScr = Object.Get<QorObjectTracer2>();
        hitColliders = Object.GetAllBelow<Collider>(inactive: true);
        foreach (var collider in hitColliders)
            (collider.IsTrigger, collider.Enabled) = (true, false);
        // Kinematic, so that forces don't move the skill while its triggers still report contacts.
        if (myRigidbody.Alive() is { } body)
            (body.UseGravity, body.IsKinematic) = (false, true);
    }

    public override void GetAssetBundles(List<string> list) => list.Add(ganerateSkillAssetName);

    protected override void CreationStep()
    {
        base.CreationStep();
        // Adds to the layers already set in hitLayerMask. The flags are read only here, so
        // changing them later has no effect.
        hitLayerMask |= Bit(Player, Layer.Player) | Bit(Enemy, Layer.Enemy) | Bit(Gimmick, Layer.Gimmick) | Bit(Default, Layer.Default)
            | Bit(WallWithoutBullet, Layer.WallWithoutBullet);
    }

    public override void SetupElement()
    {
        base.SetupElement();
        if (parentSkillManagerScr.Alive() is { } manager)
            myTracerScr.Alive()?.SetTraceTarget(manager.GetAvatar(), Transform, linkMode, linkNodeName, false, 0, false);
    }

    protected override void FrameStep()
    {
        SwitchColliders(IsRunning());
        if (parentSkillManagerScr.Alive() is { } manager && manager.skillScaleSize != SkillScale && parentSkill.Alive() is { } skill)
        {
            // Writes the chosen scale back to the manager too, whose other readers then see it:
            // 1.8 becomes 2.5 in both, and the next frame finds them equal.
            SkillScale = manager.skillScaleSize = manager.skillScaleSize == 1 ? 1 : GrownScale;
            skill.Transform.LocalScale = new(SkillScale);
        }
    }

    protected override void TriggerStep(Collider other) => Touch(other);

    protected override void TriggerTouchingStep(Collider other) => Touch(other);

    public override void RunElement()
    {
        if (recoveryFlag || !IsRunning() || !HitFlag || parentBattleController.Alive() is not { } owner)
            return;
        // A set onceFlag holds back only the new skill below, not this ending.
        if (skillEnd)
            parentSkill.Alive()?.EndSkill();
        if (ganerateSkillAssetName == "" || onceFlag || parentSkillManagerScr.Alive() is not { } manager)
            return;
        // The new skill gets the owner's attack values of this moment.
        manager.ExecMainAssetPoolSkill(GetTopOwnerID(), manager.uniqueID, ganerateSkillAssetName, owner.GetAtkPower(), owner.GetAtkAttribute(),
            owner.GetAtkCriticalPower(), owner.GetAtkHitRitu(), targetID: 0);
    }

    public override void Recycle()
    {
        base.Recycle();
        SwitchColliders(false);
        HitFlag = false;
    }

    static int Bit(bool counts, Layer layer) => counts ? Layers.Mask((int)layer) : 0;

    /// <summary>
    /// A trigger on a listed layer doesn't count, and a later contact that fails the test doesn't
    /// reset the flag.
    /// </summary>
    void Touch(Collider other) => HitFlag |= !other.IsTrigger && Layers.Has(hitLayerMask, other.Object.Layer);

    void SwitchColliders(bool on)
    {
        foreach (var collider in hitColliders)
        {
            if (collider != null && collider.Enabled != on)
                collider.Enabled = on;
        }
    }
}
