using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Brings a unit that was thrown out of the stage back in an arc, to solid ground.</summary>
public class OutLanding : UnitPart
{
    const float SteepestGround = 0.866f;

    /// <summary>How far from the princess it comes down when there is no other place.</summary>
    const float BesidePrincess = 2;

    public bool fieldOutRecovery;

    /// <summary>Seconds of the flight.</summary>
    public float outLandingMoveTime = 1;

    public EaseType landingMoveEaseType = EaseType.linear;

    /// <summary>Height and time of the arc; the height grows with the difference in height between both ends.</summary>
    public float outLandingHeight = 2, outLandingHeightTime = 0.5f, landingAddHeightBy1m = 0.333f;

    /// <summary>Search for ground after the unit left the stage: start from the unit, and depth.</summary>
    public Vector3 outLandingSearchPos = new(0, 50, 0);
    public float outLandingSearchHeight = 100;

    /// <summary>How far it looks to one side and then to the other. Chance decides which one comes first.</summary>
    public Vector2 landingSearchLength = new(10, -10);

    public string outLandingStartSkillName = "", outLandingEndSkillName = "";

    public bool IsComeback { get; private set; }

    internal override IEnumerable<string> AssetNames => fieldOutRecovery ? base.AssetNames : [];

    /// <summary>Called when the unit has left the stage.</summary>
    /// <returns>False when it stays outside.</returns>
    internal bool Catch(QorPlayerBattleController2 unit)
    {
        if (!fieldOutRecovery || !unit.IsRunning() && unit.nowMode != CharaMode.Resurrection)
            return false;
        unit.GetSkillManager()?.EndSkill();
        // Ends its throw at the next check of its speed.
        unit.Flight.MayRest |= unit.nowMode != CharaMode.Standby;
        unit.Attack.End();
        unit.SetDirMode(DirMode.Free, false);
        unit.FixedLeftRightTransform();
        unit.Attack.Play(ComeBack(unit), isAwaited: false);
        return true;
    }

    IEnumerator ComeBack(QorPlayerBattleController2 unit)
    {
        IsComeback = true;
        try
        {
            unit.Attack.LeavePlane(takeGravity: true, takeCollider: true);
            var (from, to) = (unit.Transform.Position, Place(unit));
            unit.FixedTargetLeftRightTransform(to);
            Go(outLandingStartSkillName);
            unit.Attack.Mover.Move(from, to, outLandingMoveTime, landingMoveEaseType);
            unit.Attack.Mover.Arc((unit.GetSkillManager()?.skillScaleSize
                ?? 1) * (outLandingHeight + landingAddHeightBy1m * MathF.Abs(to.Y - from.Y)), outLandingHeightTime);
            yield return unit.Attack.WaitMove();
            Go(outLandingEndSkillName);
        }
        finally
        {
            IsComeback = false;
            unit.ResetDirLockTime();
            unit.SetDirectionFromTransform();
            unit.SetDirMode(DirMode.TargetEnemy, false);
        }

        void Go(string skill) => unit.goSkill(skill, isMain: unit.nowMode != CharaMode.Resurrection, isWait: false);
    }

    Vector3 Place(QorPlayerBattleController2 unit)
    {
        var battle = QorBattleManager.Instance;
        var length = Rand.Range(0, 2) == 0 ? landingSearchLength : -landingSearchLength;
        if (battle.CalcLandingPosition(unit.GetSkillManager(), unit.colliderHeight, outLandingSearchPos, length.X, length.Y, hitOther: true,
            outLandingSearchHeight, out var place, retry: false, clamp: true, SteepestGround, checkScreenArea: true))
        {
            return place;
        }
        var princess = battle.nowStageScr.Alive()?.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        return princess + new Vector3(0, unit.colliderHeight * (unit.GetSkillManager()?.GetModelScale() ?? 1), BesidePrincess);
    }
}
