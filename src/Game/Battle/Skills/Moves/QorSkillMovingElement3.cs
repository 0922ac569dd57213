namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Slides the skill's owner by an offset or to a place.</summary>
public class QorSkillMovingElement3 : QorSkillBaseElement2
{
    public Vector3 movingPosition;

    /// <summary>Otherwise Z is ahead of the owner.</summary>
    public bool isWorld;

    public WorldMoveMode worldMoveMode;

    /// <summary>Seconds.</summary>
    public float hokanTime;

    /// <summary>1 moves evenly; higher ones start fast and slow down.</summary>
    public float moveCurveSpeed = 2;

    /// <summary>Of an offset in the owner's space.</summary>
    public QorSkillMovingElement2.ScalingMode scalingMode;

    /// <summary>The owner can't be hit on the way.</summary>
    public bool isDisableCollider;

    /// <summary>The owner takes coins and items along.</summary>
    public bool manualCoinAndItemHitCheck;

    /// <summary>The owner can be hit again at the end.</summary>
    public bool isRevivalCollider = true;

    /// <summary>At the end the owner is pushed out of colliders that it overlaps.</summary>
    public bool enableEscapeCollider;

    /// <summary>Moves by an offset, or to a position on some axes.</summary>
    public enum WorldMoveMode
    {
        WorldOffset = 0,
        WorldXYZ = 1,
        WorldX = 2,
        WorldY = 3,
        WorldZ = 4,
        WorldYZ = 5,
    }

    public override void RunElement()
    {
        if (recoveryFlag || parentSkill.Alive() == null || parentSkillManagerScr.Alive() is not { } owner || StandsFast)
            return;
        var offset = isWorld ? GetWorldOffset() : QorSkillMovingElement2.ToPlane(owner, movingPosition,
            scalingMode == QorSkillMovingElement2.ScalingMode.ParentScaling ? owner.skillScaleSize : 1);
        owner.SetMovingAnimation(offset, true, hokanTime, moveCurveSpeed, isDisableCollider,
            QorSkillMovingElement2.TakenLayers(manualCoinAndItemHitCheck), isRevivalCollider, enableEscapeCollider);
    }

    Vector3 GetWorldOffset()
    {
        var way = movingPosition - Transform.Position;
        return worldMoveMode switch
        {
            WorldMoveMode.WorldOffset => movingPosition,
            WorldMoveMode.WorldXYZ => way,
            WorldMoveMode.WorldX => way * Vector3.UnitX,
            WorldMoveMode.WorldY => way * Vector3.UnitY,
            WorldMoveMode.WorldZ => way * Vector3.UnitZ,
            WorldMoveMode.WorldYZ => way with { X = 0 },
            _ => Vector3.Zero,
        };
    }
}
