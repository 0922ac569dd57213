using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>
/// Flurry: Here, there and there: with a tap she is beside one foe after another, from the nearest on, and then home. Nothing comes back at her
/// meanwhile.
/// </summary>
public class QorFateCasterPlayerBattleController : QorFatePlayerBattleController
{
    /// <summary>By skill level, when sweets have made her larger.</summary>
    public string[] largeTapSkillNames = new string[5], largeAttackSkillNames = new string[5], leftLargeAttackSkillNames = new string[5];

    public QorTeleportSystem teleportSys = new();

    /// <summary>By skill level: the number of targets that she visits.</summary>
    public int[] attackCountArray = [1, 2, 3, 4, 5];

    /// <summary>Seconds with each foe, and with the last one on top of them.</summary>
    public float tapIntervalTime, endIntervalTime;

    /// <summary>Factor of the pause before a foe that her snow has left with a single hit point.</summary>
    public int waitRate = 2;

    bool ruleBreakerResult;

    readonly List<int> attackedTargetList = [];

    public override bool IsWaitForSkillFinish() => Attack.IsRunning;

    public override void NotifyRuleBreaker(bool succeeded) => ruleBreakerResult = succeeded;

    public override string GetTapSKillName(int index) => powerUpSweets ? ByLevel(largeTapSkillNames, index) : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => !powerUpSweets ? base.GetNormalSkillName(index)
        : ByLevel(CheckRightDirection() ? largeAttackSkillNames : leftLargeAttackSkillNames, index);

    public override void GoTapSkill(int index)
    {
        Attack.End();
        Attack.Play(StartTapSkill(index));
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        StopRoutine(nameof(UntilSnowHasFallen));
        if (oldmode == CharaMode.TapSkill && nowMode == CharaMode.Standby)
            StartRoutine(nameof(UntilSnowHasFallen), UntilSnowHasFallen());
        else
            SetInvalidReflectDamage(nowMode == CharaMode.TapSkill);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += EndTapSkill;
    }

    /// <summary>She is home sooner, and nothing comes back at her until then.</summary>
    IEnumerator UntilSnowHasFallen()
    {
        const float lastFlake = 1.5f;
        yield return WaitForSeconds(lastFlake);
        SetInvalidReflectDamage(false);
    }

    IEnumerator StartTapSkill(int index)
    {
        var home = Transform.Position;
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        for (var visit = 0; visit < attackCountArray[Math.Min(index, attackCountArray.Length - 1)]; visit++)
        {
            if (GetTargetBattleController(home) is not { } target)
            {
                if (visit > 0)
                    break;
                base.GoTapSkill(index);
                yield break;
            }
            ComesFrom(home, target);
            attackedTargetList.Add(target.GetID());
            SetEnemyTargetData(target.GetID());
            teleportSys.SetTarget(target);
            yield return teleportSys.GoTeleport();
            ruleBreakerResult = false;
            goSkill(GetTapSKillName(index), true, false);
            yield return Attack.WaitTime(tapIntervalTime);
            if (ruleBreakerResult)
                yield return Attack.WaitTime(tapIntervalTime * waitRate);
        }
        yield return Attack.WaitTime(endIntervalTime);
        yield return teleportSys.GoTeleport(home);
    }

    /// <summary>On the side of her home, so that her snow also falls on whoever stands behind the foe.</summary>
    void ComesFrom(Vector3 home, QorBattleController2 target)
    {
        var isRight = target.Transform.Position.Z >= home.Z;
        SetDirMode(isRight ? DirMode.Right : DirMode.Left, true);
        if (isRight)
            FixedRightTransform();
        else
            FixedLeftTransform();
    }

    /// <summary>The nearest one, from where she began, that she has not visited.</summary>
    QorBattleController2? GetTargetBattleController(Vector3 home)
    {
        QorBattleController2? nearest = null;
        var least = float.MaxValue;
        foreach (var foe in Battle.Alive() is { } battle ? TargetRow.All(battle) : [])
        {
            if (!TargetRow.CanBeHit(foe) || attackedTargetList.Contains(foe.GetID()))
                continue;
            var distance = Vector3.DistanceSquared(home, foe.Transform.Position);
            if (distance < least)
                (nearest, least) = (foe, distance);
        }
        return nearest;
    }

    void EndTapSkill()
    {
        attackedTargetList.Clear();
        SetDirMode(DirMode.TargetEnemy, true);
    }
}
