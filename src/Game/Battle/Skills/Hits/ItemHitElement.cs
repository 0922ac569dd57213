namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Lets a skill take coins and items for its owner.</summary>
public abstract class ItemHitElement : QorSkillBaseElement2
{
    /// <summary>Radius before scaling.</summary>
    public float hitRadius;

    /// <summary>Offset of the centre from the element.</summary>
    public Vector3 center;

    public LinkMode linkMode;
    public string linkNodeName = "";

    /// <summary>Prepared.</summary>
    public QorObjectTracer2? myTracerScr;

    /// <summary>Moves the followed place aside, out of the plane.</summary>
    protected virtual float? OffsetX => null;

    protected override void editorSetup()
    {
        base.editorSetup();
        myTracerScr = Object.Get<QorObjectTracer2>();
        Object.Layer = (int)Layer.SkillHit;
    }

    public override void SetupElement()
    {
        base.SetupElement();
        if (parentSkillManagerScr.Alive() is { } manager)
            myTracerScr.Alive()?.SetTraceTarget(manager.GetAvatar(), Transform, linkMode, linkNodeName, OffsetX != null, OffsetX ?? 0, false);
    }

    public override void RunElement()
    {
        if (IsLive && QorBattleManager.Instance.Alive() is { } battle && parentBattleController.Alive() is { } owner)
            Take(battle, owner, Transform.ToWorld(center));
    }

    protected abstract void Take(QorBattleManager battle, QorBattleController2 owner, Vector3 middle);

    protected virtual float GetScale() => parentSkillManagerScr.Alive()?.skillScaleSize ?? 1;
}
