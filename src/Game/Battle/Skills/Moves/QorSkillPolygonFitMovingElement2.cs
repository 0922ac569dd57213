/*
 * Moves a skill's unit in physics steps through flight, crawl and attack, with movingMode deciding
 * what Step does. SetupElement starts the flight, Step casts ahead until it finds ground, and Land
 * picks the side to crawl to, after which the inherited RunAlong leads the way. Fall switches back
 * to flight, so one run can land more than once. MoveTo looks for units on the way and ends the
 * motion by setting Attack, a mode in which Step does nothing.
 */
namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Flies straight until it meets the ground and crawls along it. It stops at the first unit that it touches, and another skill follows.
/// </summary>
public class QorSkillPolygonFitMovingElement2 : SurfaceRunningElement
{
    /// <summary>
    /// For a direction of length 1, a Y below -0.999 is within about 2.6 degrees of straight down.
    /// </summary>
    const float ProbeTime = 0.1f, LeastAside = 0.01f, StraightDown = -0.999f;

    public float moveSpeed = 1;

    /// <summary>Radius before scaling.</summary>
    public float hitRadius = 1;

    public string hitAttackSkillAssetName = "";

    /// <summary>Turned over when it crawls the other way.</summary>
    public string reverseMovingRotationNodeName = "axis";
    public ReverseAxis reverseAxis;

    internal MovingMode movingMode;

    bool startLeftDirection;

    public enum ReverseAxis
    {
        X = 0,
        Y = 1,
        Z = 2,
    }

    public enum MovingMode
    {
        None = 0,
        FreeMoving = 1,
        FitMoving = 2,
        Attack = 3,
    }

    protected override int SurfaceLayers => Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet);

    /// <summary>
    /// Grows with the speed and not with the physics step: a speed of 5 looks 0.5 ahead.
    /// </summary>
    protected override float ProbeLength => moveSpeed * ProbeTime;

    protected override bool IsOnGround => movingMode == MovingMode.FitMoving;

    public override void GetAssetBundles(List<string> list) => list.AddRange([hitAttackSkillAssetName, fitMovingSkillAssetName]);

    public override void SetupElement()
    {
        base.SetupElement();
        if (IsLive)
            (movingMode, startLeftDirection) = (MovingMode.FreeMoving, moveDirection.Z < 0);
    }

    public override void StopElement() => movingMode = MovingMode.None;

    public override void EndElement() => movingMode = MovingMode.None;

    protected override void Step(QorSkillManager2 manager)
    {
        if (movingMode == MovingMode.FitMoving)
        {
            RunAlong(manager, moveSpeed);
            return;
        }
        if (movingMode != MovingMode.FreeMoving)
            return;

        var (place, length) = (manager.Transform.Position, moveSpeed * Time.PhysicsFrame);
        if (!Cast(place, moveDirection, length, out var ground))
        {
            MoveTo(manager, place + moveDirection * length);
            return;
        }
        // Land must come first: MoveTo may set Attack, which Land would overwrite with FitMoving.
        Land(manager, ground);
        MoveTo(manager, Beside(ground));
    }

    protected override void Fall() => movingMode = MovingMode.FreeMoving;

    protected override void EndRun() => parentSkill.Alive()?.EndSkill();

    protected override void MoveTo(QorSkillManager2 manager, Vector3 place)
    {
        var (from, unit, radius) = (manager.Transform.Position, manager.myBattleController.Alive(), hitRadius * manager.skillScaleSize);
        // Moved before the tests, so after a hit the unit stands at the end of the step. Without a
        // battle controller it still moves but hits nothing.
        manager.Transform.Position = place;
        if (unit == null)
            return;
        QorBattleManager.Instance.Alive()?.GeneralItemHit(from, place, radius, unit);
        // Whoever it stands in already is not in its way.
        var others = Others((Layer)manager.Object.Layer);
        // An overlap at the start or a contact along the step is enough for a hit; it goes on only
        // when both tests find nothing.
        if (!PhysicsWorld.CheckSphere(from, radius, others, TriggerHits.Ignore)
            && !PhysicsWorld.SphereCast(from, radius, place - from, out _, (place - from).Length(), others, TriggerHits.Ignore))
        {
            return;
        }

        // Holds without an attack skill as well: the unit then just stays where it is.
        movingMode = MovingMode.Attack;
        if (hitAttackSkillAssetName == "")
            return;
        // The attack outlives this skill.
        parentSkill!.ownerDestroyAtTheEnd = false;
        manager.ExecMainAssetPoolSkill(GetTopOwnerID(), manager.uniqueID, hitAttackSkillAssetName, unit.GetAtkPower(), unit.GetAtkAttribute(),
            unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
    }

    static int Others(Layer own) => own switch
    {
        Layer.PlayerBullet or Layer.Player => Layers.Mask((int)Layer.Gimmick, (int)Layer.Enemy),
        Layer.Enemy => Layers.Mask((int)Layer.Gimmick, (int)Layer.Player),
        _ => Layers.Mask((int)Layer.Enemy, (int)Layer.Player),
    };

    /// <summary>It goes on to the side to which it flew, but never straight down, nor into the corner below a leaning board.</summary>
    void Land(QorSkillManager2 manager, RayHit ground)
    {
        var ahead = moveDirection.Z;
        reverseMove = false;
        Follow(ground);
        // Flying with Z at 1 and landing on a way with Z at -0.5 turns that to 0.5 and flips
        // reverseMove. A way up a wall, with Z within 0.01 of zero, is left alone.
        if ((ahead > 0 && moveDirection.Z < -LeastAside) || (ahead < 0 && moveDirection.Z > LeastAside) || moveDirection.Y < StraightDown)
            Turn();
        // Where the normal points down, a way that leads down is turned up. This may undo the turn
        // above, and reverseMove then flips back too.
        if (collisionVector.Y < -LeastAside && moveDirection.Y < -LeastAside)
            Turn();
        if (reverseMove != startLeftDirection && reverseMovingRotationNodeName != ""
            && manager.GetAvatar()?.GetNode(reverseMovingRotationNodeName) is { } node)
        {
            node.LocalRotation *= Maths.AngleAxis(180,
                reverseAxis switch { ReverseAxis.X => Vector3.UnitX, ReverseAxis.Y => Vector3.UnitY, _ => Vector3.UnitZ });
        }
        movingMode = MovingMode.FitMoving;
        (fitMovingSkillTime, fitMovingRunningTime) = (0, 0);
        StartOnWay(manager, fitMovingSkillAssetName);

        void Turn() => (reverseMove, moveDirection) = (!reverseMove, -moveDirection);
    }
}
