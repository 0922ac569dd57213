/*
 * Bends a shot's path by turning its move vector about the X axis before the base update, summing
 * the degrees for an optional limit.
 */
namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot that flies a bend.</summary>
public class QorCurveExBulletBattleController : QorExBulletBattleController
{
    /// <summary>Degrees a second.</summary>
    public float curveAngle = 90;

    /// <summary>Limits the angle by which it turns.</summary>
    public bool useAngleLimit;
    public float angleLimit;

    internal float nowTotalAngle;

    protected override void CreationStep()
    {
        base.CreationStep();
        nowTotalAngle = 0;
    }

    public override void updateMove()
    {
        if (GetTopBattleController().IsInHitStop())
            return;
        if (moveType == MoveType.Curve)
        {
            var angle = curveAngle * Time.Frame;
            // With limit 45 and 44 degrees already turned, a step of 1.5 becomes 1, later ones 0,
            // and the direction then holds.
            if (useAngleLimit)
                angle = Math.Min(angle, Math.Max(angleLimit - nowTotalAngle, 0));
            nowTotalAngle += angle;
            nowMoveVector = Vector3.Transform(nowMoveVector, Maths.AngleAxis(angle, Vector3.UnitX));
        }
        base.updateMove();
    }
}
