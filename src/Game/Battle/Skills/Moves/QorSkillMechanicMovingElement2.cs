namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Lifts its unit to the height of the target, holds it there and brings it back. It takes coins and items along, and can't be hit.</summary>
public class QorSkillMechanicMovingElement2 : QorSkillBaseElement2
{
    const float AlmostThere = 0.999f;

    /// <summary>Seconds up, held and back.</summary>
    public float movingInTime = 1, stopTime = 1, movingOutTime = 1;

    /// <summary>1 moves evenly; higher ones start fast and slow down.</summary>
    public float moveCurveSpeed = 2;

    public bool coinAndItemHitCheck = true;

    internal MovingMode nowMode;
    internal Vector3 startPosition, startMovePos, endMovePos;
    internal float startMoveTime, endMoveTime;

    public enum MovingMode
    {
        None = 0,
        Move1 = 1,
        Stop = 2,
        Move2 = 3,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        if (!IsLive || parentSkillManagerScr.Alive() is not { } manager)
            return;
        startPosition = manager.Transform.Position;
        if (parentBattleController.Alive() is not { isTargetPos: true } unit)
            return;

        var target = unit.GetEnemyTargetPoint();
        // A companion does not rise for somebody whom it cannot reach.
        var isInReach = unit is not QorPlayerBattleController2 player || player.CheckSearchBox(target, unit.GetEnemyTargetRadius());
        Begin(MovingMode.Move1, startPosition, startPosition with { Y = isInReach ? target.Y : startPosition.Y }, movingInTime);
        unit.SetColliderHit(false);
    }

    public override void RunElement()
    {
        if (recoveryFlag || nowMode == MovingMode.None || parentSkillManagerScr.Alive() is not { } manager || manager.IsHitStop())
            return;

        startMoveTime += Time.Frame;
        var node = manager.Transform;
        if (nowMode == MovingMode.Stop)
        {
            node.Position = endMovePos;
            if (startMoveTime >= endMoveTime)
                Begin(MovingMode.Move2, node.Position, startPosition, movingOutTime);
            return;
        }

        var before = node.Position;
        var share = 1 - MathF.Pow(1 - (endMoveTime > 0 ? Math.Min(startMoveTime / endMoveTime, 1) : 1), moveCurveSpeed);
        node.Position = Maths.Lerp(startMovePos, endMovePos, share);
        if (coinAndItemHitCheck && parentBattleController.Alive() is { } owner)
            QorBattleManager.Instance.Alive()?.GeneralItemHit(before, node.Position, owner.GetTargetRadius(), owner);
        if (share <= AlmostThere)
            return;
        if (nowMode == MovingMode.Move1)
            Begin(MovingMode.Stop, node.Position, node.Position, stopTime);
        else
            Finish();
    }

    public override void StopElement()
    {
        base.StopElement();
        Finish();
    }

    public override void EndElement()
    {
        base.EndElement();
        Finish();
    }

    void Begin(MovingMode mode, Vector3 from, Vector3 to, float time) =>
        (nowMode, startMovePos, endMovePos, startMoveTime, endMoveTime) = (mode, from, to, 0, time);

    void Finish()
    {
        if (nowMode == MovingMode.None)
            return;
        nowMode = MovingMode.None;
        if (parentBattleController.Alive() is { } unit && unit.IsRunning())
            unit.SetColliderHit(true);
    }
}
