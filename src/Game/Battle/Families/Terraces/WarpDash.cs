using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>An attack for units that disappear, dash along the whole row of foes and back, and return to their place.</summary>
public class WarpDash
{
    /// <summary>Towards the eye, while she dashes.</summary>
    const float Before = 3;

    /// <summary>Seconds until she is somewhere else, and until she moves there.</summary>
    public float warpMoveTime = 0.3f, warpEndWaitTime;

    /// <summary>Seconds of one dash, and before the next.</summary>
    public float attackMoveTime = 0.1f, returnWaitTime;

    /// <summary>How far before the nearest foe a dash begins, and how far behind the farthest it ends.</summary>
    public float startDistance, endDistance;

    public EaseType attackEase = EaseType.linear;

    public string warpReturnSkillName = "";

    /// <summary>By skill level: plays during each dash.</summary>
    public string[] attackMoveSkillNames = [];

    readonly QorITweenSystem tweenSys = new();

    Vector3 home, startDir, nearTarget, farTarget;

    /// <summary>There is only one foe.</summary>
    internal bool isSingleAttack { get; private set; }

    /// <summary>Looks for both ends of the row, wherever she stands; coins make one when all foes have fallen.</summary>
    /// False without a target.
    internal bool GetAttackLine(QorGirlsPlayerBattleController unit)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        (home, startDir) = (unit.Transform.Position, unit.Transform.Position + unit.direction);
        var row = (battle.CheckAliveEnemyCount() > 0 ? battle.enemyUnits : battle.coinUnits).FindAll(target => target.Alive()?.IsRunning() == true);
        if (row.Count == 0)
            return false;
        var far = FarthestFrom(home);
        var near = FarthestFrom(Aim(unit, far));
        isSingleAttack = row.Count == 1;
        (nearTarget, farTarget) = (Aim(unit, near), Aim(unit, far));
        var way = Maths.Normal(farTarget - (isSingleAttack ? home : nearTarget));
        (nearTarget, farTarget) = ((nearTarget - way * startDistance) with { X = 0 }, (farTarget + way * endDistance) with { X = 0 });
        return true;

        QorBattleController2 FarthestFrom(Vector3 place) => row.MaxBy(target => Vector3.Distance(place, Aim(unit, target)))!;
    }

    internal IEnumerator GoWarpMove(QorGirlsPlayerBattleController unit)
    {
        tweenSys.Initialize(unit);
        unit.Attack.LeavePlane(takeGravity: true, takeCollider: true, Before);
        return Warp(unit, nearTarget, farTarget);
    }

    internal IEnumerator GoWarpReturn(QorGirlsPlayerBattleController unit)
    {
        unit.GoDirectSkill(warpReturnSkillName, true, false);
        return Warp(unit, home, startDir);
    }

    /// <summary>The camera follows her.</summary>
    internal IEnumerator Dash(QorGirlsPlayerBattleController unit, int index, bool isBack)
    {
        var goal = isBack ? nearTarget : farTarget;
        unit.FixedTargetLeftRightTransform(goal);
        yield return unit.WaitForSeconds(returnWaitTime);
        tweenSys.Start(goal, attackMoveTime, attackEase);
        unit.GoDirectSkill(attackMoveSkillNames.ElementAtOrDefault(index), true, false);
        for (var (rest, before) = (attackMoveTime, unit.Transform.Position); rest > 0;)
        {
            yield return null;
            if (unit.IsInHitStop())
                continue;
            rest -= Time.Frame;
            unit.CheckSearchGimmick(before, unit.Transform.Position, true);
            before = unit.Transform.Position;
        }
        // Her skill looks back along the last stretch in the next frame: on a slow machine that is all of the way, and another skill would end it.
        yield return unit.Attack.WaitMove();
        yield return null;
    }

    IEnumerator Warp(QorGirlsPlayerBattleController unit, Vector3 place, Vector3 lookAt)
    {
        unit.Attack.SetVisible(false, warpMoveTime / 2);
        yield return unit.WaitForSeconds(warpMoveTime);
        unit.Attack.SetVisible(true, warpMoveTime / 2);
        unit.Transform.Position = place;
        unit.Attack.StandStill();
        unit.FixedTargetLeftRightTransform(lookAt);
        yield return unit.WaitForSeconds(warpEndWaitTime);
    }

    static Vector3 Aim(QorGirlsPlayerBattleController unit, QorBattleController2 target) =>
        target.GetAimTransform(unit.Transform.Position, unit.Girls.invalidWeakPointEnemyIDList).Position;
}
