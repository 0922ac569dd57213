namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Hits all units on its path at any speed, and collects coins and items for its owner.</summary>
public abstract class SweepingElement : StrikingElement
{
    /// <summary>A shorter way needs no sweep.</summary>
    const float LeastWay = 0.1f;

    public bool damageHit = true;
    public bool itemHit = true;

    public float hitRadius = 3;
    public RadiusMode radiusMode = RadiusMode.SkillScale;

    /// <summary>Position in the last run, from which the sweep starts.</summary>
    internal Vector3 oldPos;

    /// <summary><see cref="oldPos"/> is of this use of the skill.</summary>
    bool firstFrameSetup;

    /// <summary>Value by which the radius is scaled.</summary>
    public enum RadiusMode
    {
        None = 0,
        SkillScale = 1,
        ModelScale = 2,
    }

    /// <summary>The blow lands exactly where it says.</summary>
    protected override float ScatterLength => 0;

    protected override bool SparesUnitsWithoutMode => false;

    public override void SetupElement()
    {
        base.SetupElement();
        firstFrameSetup = false;
        oldPos = Transform.Position;
    }

    public override void RunElement()
    {
        // While the owner stands still for a blow the way is kept: the next run sweeps all of it.
        if (onceFlag || recoveryFlag || parentSkillManagerScr.Alive()?.IsHitStop() == true)
            return;
        BeforeSweep();
        var pos = Transform.Position;
        if (!firstFrameSetup)
            (oldPos, firstFrameSetup) = (pos, true);
        if (damageHit)
        {
            var way = oldPos - pos;
            // Backwards, so that areas count where the element is now.
            FindUnits(pos, way.Length() > LeastWay ? way : Vector3.Zero, GetHitLayer());
            StrikeFound();
        }
        TakeItems(pos);
        oldPos = pos;
    }

    public virtual int GetHitLayer() => parentSkill.Alive()?.hitLayerMask ?? 0;

    public float GetRadiusScale() => parentSkillManagerScr.Alive() is not { } manager ? 1 : radiusMode switch
    {
        RadiusMode.SkillScale => manager.skillScaleSize,
        RadiusMode.ModelScale => manager.GetModelScale(),
        _ => 1,
    };

    protected virtual void BeforeSweep() { }

    protected abstract void FindUnits(Vector3 pos, Vector3 way, int mask);

    protected abstract void TakeItems(Vector3 pos);

    protected override void FollowOwner(QorObjectTracer2 tracer, QorSkillManager2 owner)
    {
        if (owner.GetAvatar() is { } avatar)
            tracer.SetTraceTarget(avatar, Transform, linkMode, linkNodeName, false, 0, false);
        else
            tracer.SetTraceTarget(owner.Transform, Transform, linkMode, linkNodeName, false, 0, false);
        // The first sweep begins where the owner is.
        tracer.UpdateTracer();
    }
}
