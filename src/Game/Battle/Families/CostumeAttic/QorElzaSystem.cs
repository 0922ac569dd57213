using System.Collections;
using Vantoria.Engine.Tweens;
using ItemCheckMode = Vantoria.Game.Battle.Units.Party.QorPlayerBattleController2.ItemCheckMode;

namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Takes one costume off, flies through a foe and back, and dresses again for the next time. Companion and foe do it in the same way.</summary>
public class QorElzaSystem
{
    /// <summary>Seconds that are lost when there is nobody to fly at.</summary>
    const float WithoutFoe = 1;

    const float ItemReach = 1.5f;

    /// <summary>Towards the eye, until it is over.</summary>
    public float attackOffsetX;

    /// <summary>How it changes: for a tap, and otherwise.</summary>
    public string transformInTapSkillName = "", transformInNormalSkillName = "";

    /// <summary>How it sets off, and seconds until its feet leave the ground.</summary>
    public string attackMoveSkillName = "";
    public float attackMoveDelayTime = .5f;

    /// <summary>It flies evenly until it is so near, so many units a second.</summary>
    public float attackMoveUnifomDistance = 10, attackMoveUnifomSpeed = 100;

    /// <summary>Above the middle of its foe.</summary>
    public float attackMoveOffsetY;

    /// <summary>With which it goes through, how far beyond, in how many seconds, and how long it stays there.</summary>
    public string attackMove2SkillName = "";
    public float attackMove2Length = 5, attackMove2Time = .5f, attackMove2WaitTime = 1;
    public EaseType attackMove2EaseType = EaseType.linear;

    public ArcLanding Landing = new() { landingAddHeightBy1m = 0 };
    public float landingWaitTime = .5f;

    /// <summary>Seconds in which it turns to its foe, before all else.</summary>
    public float landingRotationTime = .8f;
    public EaseType landingRotationEaseType = EaseType.linear;

    /// <summary>At home, on its way, and when it falls on its way.</summary>
    public string initCostumeName = "init", attackStartCostumeName = "start_attack", attackEndCostumeName = "end_attack";

    /// <summary>Foes step back first from somebody who is so near.</summary>
    public string enemyBackstepSkillName = "";
    public float enemyBackStepLength;

    internal string[] SkillNames => [transformInTapSkillName, transformInNormalSkillName, attackMoveSkillName, attackMove2SkillName, Landing.landingSkillName, enemyBackstepSkillName];

    /// <param name="blow">Falls on the foe as it goes through.</param>
    public void StartAttack(QorBattleController2 unit, string? blow, bool isTap) => unit.Attack.Play(Strike(unit, blow, isTap));

    /// <summary>Whoever waits wears everything; whoever falls has no time to dress.</summary>
    internal void ChangeMode(QorBattleController2 unit)
    {
        if (unit.nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.RouletteWait)
            unit.GetAvatar()?.ChangeCostume(initCostumeName);
        else if (unit.nowMode == CharaMode.Dead && unit.GetAvatar() is { } fallen && fallen.GetNowCostumeName() == attackStartCostumeName)
            fallen.ChangeCostume(attackEndCostumeName);
    }

    IEnumerator Strike(QorBattleController2 unit, string? blow, bool isTap)
    {
        var (attack, home) = (unit.Attack, unit.Transform.Position);
        if (!attack.Hook.Catch(unit.GetEnemyTargetID(), weakPoint: true, home, null))
        {
            yield return attack.WaitTime(WithoutFoe);
            yield break;
        }
        attack.LeavePlane(takeGravity: true, takeCollider: true, attackOffsetX);
        attack.TakeItems(ItemCheckMode.Line, ItemReach);
        if (unit is not QorPlayerBattleController2 && MathF.Abs(attack.Hook.Position.Z - home.Z) <= enemyBackStepLength)
            yield return Play(enemyBackstepSkillName);
        attack.Mover.Turn(unit.Transform.Rotation, Maths.Look(attack.Hook.Position.Z < home.Z ? -Vector3.UnitZ : Vector3.UnitZ), landingRotationTime, landingRotationEaseType);
        yield return Play(isTap ? transformInTapSkillName : transformInNormalSkillName);

        var goal = attack.Hook.Position with { X = 0 } + new Vector3(0, attackMoveOffsetY, 0);
        unit.goSkill(attackMoveSkillName, true, false);
        yield return attack.WaitTime(attackMoveDelayTime);
        yield return FlyThrough(unit, goal, blow);

        if (Landing.Begin(unit, home))
            unit.goSkill(Landing.landingSkillName, true, false);
        yield return attack.WaitTime(Landing.landingMoveTime);
        yield return attack.WaitTime(landingWaitTime);

        IEnumerator Play(string skill) => attack.WaitTime(unit.goSkill(skill, true, false)?.Get<QorSkill2>()?.intervalTime ?? 0);
    }

    IEnumerator FlyThrough(QorBattleController2 unit, Vector3 goal, string? blow)
    {
        var (attack, from) = (unit.Attack, unit.Transform.Position with { X = 0 });
        var (ahead, even) = (Maths.Normal(goal - from), Vector3.Distance(goal, from) - attackMoveUnifomDistance);
        if (even > 0)
        {
            var (near, time) = (from + ahead * even, even / attackMoveUnifomSpeed);
            attack.Mover.Move(from, near, time, EaseType.linear);
            yield return attack.WaitTime(time);
            from = near;
        }
        unit.goSkill(attackMove2SkillName, true, false);
        attack.Mover.Move(from, goal + ahead * (attackMove2Length * (unit.GetSkillManager()?.skillScaleSize ?? 1)), attackMove2Time, attackMove2EaseType);
        // It stays with its foe.
        unit.GoDirectSkill(blow, false, attack.Hook.Position, unit.Transform.Rotation, 1)?.Get<QorObjectTracer2>()
            ?.SetTraceTarget(attack.Hook.Target, null, trace: true, xoffset: false, 0, rotationFix: true);
        yield return attack.WaitTime(attackMove2Time);
        yield return attack.WaitTime(attackMove2WaitTime);
    }
}
