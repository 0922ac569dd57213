using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Leaps to the target in an arc, and back in another one.</summary>
public class QorSkillTargetGoAndReturnCurveMovingElement : QorSkillTargetGoAndReturnMovingElement4
{
    public enum MoveHeightMode
    {
        /// <summary>Above the higher end.</summary>
        MaxHeight = 0,

        /// <summary>Above the straight way.</summary>
        Center = 1,
    }

    /// <summary>Without a choice by size, the first entry counts for all.</summary>
    protected override GoAndReturnParameter? Chosen => mode == ParameterSelectMode.None && goAndReturnParameters is [var first, ..] ? first : ForSize;

    protected override float Extension => Chosen?.arc.extendLength ?? 0;

    /// <summary>The arc alone sets the speed.</summary>
    protected override (float Time, float Curve) GetLeg(MovingMode leg) => (base.GetLeg(leg).Time, 1);

    protected override Vector3 GetPlace(float share)
    {
        if (Chosen?.arc is not { } arc)
            return base.GetPlace(share);

        var top = Maths.Lerp(startMovePos, endMovePos, arc.topHeightNormalizeTime);
        var height = arc.offsetHeight * (arc.growsWithUnit && parentBattleController.Alive() is QorPlayerBattleController2 unit ? unit.GrownScale : 1);
        top.Y = height + (arc.moveHeightMode == MoveHeightMode.Center ? top.Y : Math.Max(startMovePos.Y, endMovePos.Y));
        var (aside, up) = nowMode == MovingMode.Move1 ? (arc.goHorizonMoveEaseType, arc.goVerticalMoveEaseType)
            : (arc.returnHorizonMoveEaseType, arc.returnVerticalMoveEaseType);
        var isRising = share < arc.topHeightNormalizeTime;
        var (start, end, part) = isRising ? (startMovePos, top, share / arc.topHeightNormalizeTime)
            : (top, endMovePos, (share - arc.topHeightNormalizeTime) / (1 - arc.topHeightNormalizeTime));
        return new(startMovePos.X,
            fixPosition_Y ? defaultPosition.Y : Maths.Lerp(start.Y, end.Y, Tween.Ease(isRising ? up.first : up.latter, part)),
            fixPosition_Z ? defaultPosition.Z : Maths.Lerp(start.Z, end.Z, Tween.Ease(isRising ? aside.first : aside.latter, part)));
    }

    public class Arc
    {
        /// <summary>Share of way and time until the highest point.</summary>
        public float topHeightNormalizeTime = 0.5f;

        public float offsetHeight;

        /// <summary>Whoever a sweet has made larger leaps as much higher.</summary>
        public bool growsWithUnit;

        public MoveHeightMode moveHeightMode = MoveHeightMode.Center;

        /// <summary>Distance that the unit goes on past the target.</summary>
        public float extendLength;

        public TweenEaseParam goHorizonMoveEaseType = new(), returnHorizonMoveEaseType = new();
        public TweenEaseParam goVerticalMoveEaseType = new(), returnVerticalMoveEaseType = new();
    }

    /// <summary>Easing before and after the highest point.</summary>
    public class TweenEaseParam
    {
        public EaseType first = EaseType.linear, latter = EaseType.linear;
    }
}
