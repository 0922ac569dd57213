/*
 * Steers a bullet through the battle's plane, leaving its X untouched. SetupElement fixes the
 * start, the aim, the turning speed and the length of the flight. Each RunElement then may renew
 * the aim, turns by a limited angle, steps along the nose and adds that step to the length flown,
 * until EndLife ends the skill and starts the next one. Setup has to come first, because
 * RunElement does nothing while nowMode is None; stopping or ending the element returns to None
 * without the following skill.
 */
namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Lets a bullet fly towards its target, turning only so fast, until it has flown its way; then another skill follows.</summary>
public class QorSkillHomingMoveElement2 : QorSkillBaseElement2
{
    /// <summary>Degrees between the way that it has come and the one ahead from which the target lies behind it.</summary>
    const float PassedAngle = 135;

    /// <summary>Follows the target; otherwise flies to its position at the start.</summary>
    public bool targetRealtimeHorming;

    /// <summary>Degrees around the target.</summary>
    public float targetRandomAngle = 25;

    /// <summary>Degrees in a second.</summary>
    public float homingPowerMin = 1, homingPowerMax = 2;

    /// <summary>Turns upwards when the target lies behind.</summary>
    public bool homingUpward;

    public float moveSpeedScale = 1;

    /// <summary>Speed over the seconds below.</summary>
    public Curve moveSpeedCurve = new();
    /// <summary>
    /// From then on the speed stays at the curve's value for 1: with 2 here, 0.5 seconds of flight
    /// read the curve at 0.25, and 3 seconds at 1.
    /// </summary>
    public float moveSpeedMaxTime = 2;

    /// <summary>
    /// Measured along the path, so loops use it up too, and scaled by the skill size of the
    /// bullet's parent: 25 drawn at size 2 gives 50.
    /// </summary>
    public float lifeMoveMinLength = 20, lifeMoveMaxLength = 30;
    public string lifeEndSkillAssetName = "";

    internal MovingMode nowMode;

    int targetID;
    Vector3 targetPosition, startMovePos;
    float nowMoveTime, moveHomingPower, endMoveLength, moveLength;

    /// <summary>
    /// Cleared by the first turn that leaves the target no longer behind; only a new setup sets it
    /// again.
    /// </summary>
    bool turnsUpward;

    public enum MovingMode
    {
        None = 0,
        Homing = 1,
        HomingEnd = 3,
    }

    public override void GetAssetBundles(List<string> list) => list.Add(lifeEndSkillAssetName);

    public override void SetupElement()
    {
        base.SetupElement();
        if (!IsLive || parentSkillManagerScr.Alive() is not { } manager)
            return;
        startMovePos = manager.Transform.Position;
        (nowMode, nowMoveTime, moveLength, turnsUpward) = (MovingMode.Homing, 0, 0, homingUpward);
        moveHomingPower = Math.Max(Rand.Range(homingPowerMin, homingPowerMax), 0);
        // Units other than bullets have no flight.
        (targetID, targetPosition, endMoveLength) = (0, Vector3.Zero, 0);
        // With the length left at 0, the first step in RunElement already ends the flight.
        if (parentBattleController.Alive() is not QorBulletBattleController2 bullet)
            return;
        targetID = bullet.GetEnemyTargetID();
        targetPosition = bullet.homingTargetPosition;
        if (targetRandomAngle > 0)
        {
            var way = (targetPosition - bullet.homingStartPosition) with { X = 0 };
            // The turned way is added to the target, not to the start: from Z 0 to a target at Z
            // 10, an angle of 0 aims at Z 20.
            targetPosition += Vector3.Transform(way, Maths.AngleAxis(Rand.Range(-targetRandomAngle, targetRandomAngle), Vector3.UnitX));
        }
        endMoveLength = (bullet.parentBattleController.Alive()?.mySkillManager.Alive()?.skillScaleSize ?? 1)
            * Math.Max(Rand.Range(lifeMoveMinLength, lifeMoveMaxLength), 0);
    }

    public override void RunElement()
    {
        if (recoveryFlag || nowMode == MovingMode.None || parentSkillManagerScr.Alive() is not { } manager || manager.IsHitStop())
            return;

        nowMoveTime += Time.Frame;
        if (targetRealtimeHorming && parentBattleController.Alive() is { } flying && flying.AimsOnward())
            targetID = flying.GetEnemyTargetID();
        // Replaces the scattered aim from the setup; while no unit is found for the ID, the last
        // aim stays.
        if (targetRealtimeHorming && targetID != 0 && QorSkillPoolManager.Instance.GetBattleController(targetID) is { } target)
            targetPosition = target.GetTargetPoint() with { X = 0 };

        var node = manager.Transform;
        if (nowMode == MovingMode.Homing && moveHomingPower > 0)
            Turn(node, (targetPosition - node.Position) with { X = 0 });
        var step = (node.Forward with { X = 0 }) * (moveSpeedCurve.At(Math.Min(nowMoveTime / moveSpeedMaxTime, 1)) * moveSpeedScale * Time.Frame);
        node.Position += step;
        moveLength += step.Length();
        // Measured at the aim: near 0 on the approach, 180 straight beyond it. HomingEnd stops the
        // turning, so the bullet flies straight on instead of circling back.
        if (Maths.Angle(startMovePos - targetPosition, node.Position - targetPosition) >= PassedAngle)
            nowMode = MovingMode.HomingEnd;
        if (moveLength >= endMoveLength)
            EndLife(manager);
    }

    public override void StopElement()
    {
        base.StopElement();
        nowMode = MovingMode.None;
    }

    public override void EndElement()
    {
        base.EndElement();
        nowMode = MovingMode.None;
    }

    void Turn(Transform node, Vector3 way)
    {
        var most = moveHomingPower * Time.Frame;
        var (before, height) = (node.Rotation, node.Forward.Y);
        node.Rotation = Maths.RotateTowards(before, Maths.Look(way, Vector3.UnitX), most);
        if (!turnsUpward)
            return;
        // Behind it, it would dive: it loops instead.
        if (way.Z * node.Forward.Z < 0 && node.Forward.Y < height)
        {
            // Starts again from the rotation before the turn; the sign raises the nose whichever
            // way along Z the target lies.
            var angle = Math.Min(Maths.Angle(way, node.Forward), most);
            node.Rotation = Maths.AngleAxis(way.Z < 0 ? -angle : angle, Vector3.UnitX) * before;
        }
        turnsUpward = way.Z * node.Forward.Z < 0;
    }

    void EndLife(QorSkillManager2 manager)
    {
        // Comes before the early return, so that no later frame moves the bullet or ends it twice.
        nowMode = MovingMode.None;
        if (parentBattleController.Alive() is not { } unit)
            return;
        parentSkill.Alive()?.EndSkill();
        if (lifeEndSkillAssetName != "")
        {
            manager.ExecMainAssetPoolSkill(GetTopOwnerID(), manager.uniqueID, lifeEndSkillAssetName, unit.GetAtkPower(), unit.GetAtkAttribute(),
                unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), targetID: 0);
        }
    }
}
