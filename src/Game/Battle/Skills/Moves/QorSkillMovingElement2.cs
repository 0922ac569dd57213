namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Slides the skill's owner by an offset: fast at first, then slower.</summary>
public class QorSkillMovingElement2 : QorSkillBaseElement2
{
    const float moveCurveSpeed = 2;

    public Vector3 movingPosition;

    /// <summary>Otherwise Z is ahead of the owner.</summary>
    public bool isWorld;

    /// <summary>When the skill is broken off, the owner stays where it is.</summary>
    public bool stopAtDead;

    /// <summary>Seconds.</summary>
    public float hokanTime = 1;

    /// <summary>The owner can't be hit on the way.</summary>
    public bool isDisableCollider;

    /// <summary>The owner takes coins and items along.</summary>
    public bool manualCoinAndItemHitCheck;

    public ScalingMode scalingMode;

    /// <summary>At the end the owner is pushed out of colliders that it overlaps.</summary>
    public bool enableEscapeCollider;

    public enum ScalingMode
    {
        ParentScaling = 0,
        None = 1,
    }

    /// <summary>Turns an offset in the owner's space into the battle's plane: sideways parts count along the plane.</summary>
    internal static Vector3 ToPlane(QorSkillManager2 owner, Vector3 offset, float scale)
    {
        var way = owner.Transform.DirectionToWorld(offset) * scale;
        var along = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        return new(0, way.Y, way.Z < 0 ? -along : along);
    }

    /// <summary>Layers of items that the owner collects.</summary>
    internal static int TakenLayers(bool coinsAndItems) => coinsAndItems ? Layers.Mask((int)Layer.StageCoin) : 0;

    public override void RunElement()
    {
        if (recoveryFlag || parentSkill.Alive() == null || parentSkillManagerScr.Alive() is not { } owner || StandsFast)
            return;
        var offset = isWorld ? movingPosition : ToPlane(owner, movingPosition, scalingMode == ScalingMode.ParentScaling ? owner.skillScaleSize : 1);
        owner.SetMovingAnimation(
            offset, true, hokanTime, moveCurveSpeed, isDisableCollider, TakenLayers(manualCoinAndItemHitCheck), true, enableEscapeCollider);
    }

    public override void StopElement()
    {
        base.StopElement();
        if (stopAtDead)
            parentSkillManagerScr.Alive()?.StopMovingAnimationFlagOnly();
    }
}
