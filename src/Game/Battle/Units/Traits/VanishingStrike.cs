using System.Collections;
using Vantoria.Game.Battle.Cameras;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Attack of a unit that vanishes, reappears beside its target, strikes, vanishes again and lands on the ground.</summary>
public class VanishingStrike
{
    /// <summary>Seconds for which it looks around when there is no target.</summary>
    const float LooksAbout = 1;

    /// <summary>Place in which the unit appears again, from the middle of the target: z is beyond it.</summary>
    public Vector3 attackTeleportOffset;

    /// <summary>Degrees by which it leans there.</summary>
    public float attackRotationAngle;

    /// <summary>Largest distance of the teleport; the unit only comes nearer to targets beyond it.</summary>
    public float teleportMaxLength = float.MaxValue;

    /// <summary>The picture goes with it, in so many seconds.</summary>
    public bool attackCameraFocus = true;
    public float attackCameraTime = 0.3f;

    /// <summary>The unit is invincible while it strikes.</summary>
    public bool attackMuteki;

    /// <summary>Drag while the unit sinks during its strike. 0: it hangs in the air.</summary>
    public float attackDrag;

    public FreePlace Landing = new(), Forward = new() { StartOffset = new(0, 5, 15), FirstSearchZ = 15, SecondSearchZ = -10 };

    /// <summary>From where it strikes to where it would have stepped out beside its present target.</summary>
    internal float WayBeside(QorBattleController2 unit) =>
        MathF.Abs(unit.targetPos.Z - unit.Transform.Position.Z) - MathF.Abs(attackTeleportOffset.Z) * (unit.GetSkillManager()?.skillScaleSize ?? 1);

    /// <summary>An attack, as steps of the unit's own.</summary>
    internal IEnumerator Strike(QorPlayerBattleController2 unit, Vanishing way, string? skill)
    {
        unit.FixedLeftRightTransform();
        if (unit.GetEnemyTargetID() == 0)
        {
            yield return Wait.Seconds(LooksAbout);
            yield break;
        }
        unit.SetDirMode(DirMode.Free, false);
        var (home, target) = (unit.Transform.Position, unit.GetEnemyTargetPoint());
        try
        {
            if (Vector3.Distance(home, target) > teleportMaxLength)
            {
                yield return Go(Forward.Find(unit, home));
                yield break;
            }
            var side = target.Z < home.Z ? -1 : 1;
            if (CountWalls(side) > CountWalls(-side))
                side = -side;
            yield return Go(target + Beside(side), side, attackRotationAngle);
            yield return Blow();
            // Others may act while it goes home.
            unit.Attack.IsAwaited = false;
            yield return Go(Landing.Find(unit, home));
        }
        finally
        {
            unit.ResetDirLockTime();
            unit.SetDirectionFromTransform();
            unit.SetDirMode(DirMode.TargetEnemy, false);
        }

        Vector3 Beside(int side) => attackTeleportOffset * new Vector3(1, 1, side) * (unit.GetSkillManager()?.skillScaleSize ?? 1);

        // It would step out elsewhere, perhaps on a board between it and its target; and what is between them would take the blow, which may begin
        // as high as its head.
        int CountWalls(int side)
        {
            const float head = .6f;
            var (place, middle) = (target + Beside(side), unit.GetTargetPoint() - home);
            return (PhysicsWorld.CheckSphere(place, unit.escapeCollisionInfo.RadiusOf(unit), 1 << (int)Layer.Default, TriggerHits.Ignore) ? 2 : 0)
                + (IsStopped(place + middle) ? 1 : 0) + (IsStopped(place + middle + new Vector3(0, head, 0)) ? 1 : 0);
        }

        bool IsStopped(Vector3 from)
        {
            var way = target - from;
            return PhysicsWorld.RayCast(from, way, out _, way.Length() - unit.targetR, Layers.Mask((int)Layer.Default, (int)Layer.Gimmick),
                TriggerHits.Ignore);
        }

        IEnumerator Go(Vector3 place, int side = 0, float tilt = 0)
        {
            if (QorBattleManager.Instance.Alive() is { } battle)
            {
                place = battle.ClampPicture(battle.ClampScreen(place));
                if (attackCameraFocus && battle.battleMode == QorBattleManager.BattleMode.Game)
                    battle.battleCameraScr.Alive()?.SetAutoCameraToPosition(place, attackCameraTime, true, false,
                        Qor2DCameraController.EndLimitMode.None);
            }
            return way.Go(unit, place, side, tilt);
        }

        IEnumerator Blow()
        {
            unit.Attack.SetCollider(!attackMuteki);
            unit.Attack.SetGravity(attackDrag > 0);
            unit.AddRigidbodyDrag(attackDrag);
            try
            {
                yield return unit.Attack.WaitTime(unit.goSkill(skill, true, false).Alive()?.Get<QorSkill2>()?.intervalTime ?? 0);
            }
            finally
            {
                unit.AddRigidbodyDrag(-attackDrag);
            }
        }
    }
}
