using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>
/// A shot for the nearest, one for the next, one in passing and a last large one, as the body of the unit knows them. An attacker while it waits
/// gets another.
/// </summary>
public sealed class ShotsInPassing : UnitPart
{
    readonly QorITweenSystem m_ITweenSystem = new();

    QorPlayerBattleController2 Shooter => (QorPlayerBattleController2)Unit;

    QorGunmanGirlsPlayerBodyData? Body => Shooter.GetAvatar()?.GetAvatarBody()?.Object.Get<QorGunmanGirlsPlayerBodyData>();

    /// <summary>The steps of an attack.</summary>
    public IEnumerator ShootAll(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        var ahead = body.m_SearchTargetTriangle.Search(Shooter, QorSearchTargetTriangle.TargetSelectMode.NearToFar);
        if (ahead.Count > 0)
        {
            yield return Shoot(ahead[0].BattleController, body.Get1stAttackSkillName(isTap, index));
            yield return Shoot(ahead[Math.Min(1, ahead.Count - 1)].BattleController, body.Get2ndAttackSkillName(index));
        }
        yield return ShootInPassing(body, index, Math.Min(ahead.Count, 2));
        // It has landed beyond them, and would look away for seconds.
        if (KeepNext(body) is { } last)
            Shooter.FixedTargetLeftRightTransform(last.GetTargetPoint());
        yield return Shooter.WaitForSeconds(Play(body.Get3rdAttackSkillName(index)));
    }

    protected override void CreationStep() => Unit.Attack.Ended += NextWave;

    /// <summary>No counter-attack is pending any more.</summary>
    internal override void NextWave() => Body?.m_CounterSkillSystem.Initialize();

    /// <summary>The hit does nothing but bring an answer.</summary>
    public bool Answers(in QorAddDamageData hit)
    {
        if (hit.TopAssailantBc.Alive() is not { } assailant || Body?.m_CounterSkillSystem is not { } counter
            || !counter.UseCounterSkill(Shooter, assailant, hit.AttackFeature))
            return false;
        counter.SetTargetId(assailant.GetID());
        Shooter.NotifyBlock(NotifyBlockType.BattleController, hit.Hitpos);
        if (!Shooter.IsSkillInterval())
        {
            Shooter.KeepEnemyTarget(assailant.GetID());
            Shooter.GoAnswer(counter.GetCounterSkillName(Shooter.skillLevel));
        }
        return true;
    }

    /// <summary>Gives the new bullet the next target of the queue.</summary>
    internal override void BulletAppears(int id)
    {
        if (Body?.m_CounterSkillSystem.Aim(Shooter, id) is not { } shot)
            return;
        shot.Transform.Rotation = Maths.Look(shot.GetEnemyTargetPoint() - shot.Transform.Position);
        Shooter.FixedTargetLeftRightTransform(shot.GetEnemyTargetPoint());
    }

    IEnumerator Shoot(QorBattleController2 target, string skill)
    {
        if (QorBattleManager.Instance.Alive()?.IsSearchedTargetUnit(target) != true)
            yield break;
        Shooter.SetEnemyTargetData(target.GetID());
        yield return Shooter.WaitForSeconds(Play(skill));
    }

    /// <param name="shot">Number of the nearest who have got one: their turn comes again after all others.</param>
    IEnumerator ShootInPassing(QorGunmanGirlsPlayerBodyData body, int index, int shot)
    {
        body.m_MoveAttackSkillTargetSelector.SearchTarget(Shooter.Transform.Position, Shooter.GetHitLayerMask(false, true, false, false),
            Shooter.GetSkillManager()?.skillScaleSize ?? 1, searchCoin: true);
        for (; shot > 0; shot--)
            body.m_MoveAttackSkillTargetSelector.ChoiceTarget();
        if (KeepNext(body) is not { } target)
            yield break;
        var place = target.StandingPoint;
        place.Z += (Shooter.GetTargetRadius() + target.GetTargetRadius()) * (place.Z < Shooter.Transform.Position.Z ? -1 : 1);

        // Its collider would stop the shooter.
        Shooter.Attack.LeavePlane(takeGravity: true, takeCollider: true);
        m_ITweenSystem.Initialize(Shooter, body.m_HeightFromValuemForITweenSystem);
        m_ITweenSystem.Start(place with { X = 0 }, body.m_MoveTimeMoveAttackSkill, body.m_MoveEaseTypeMoveAttackSkill, body.m_HeightMoveAttackSkill,
            body.m_HeightEaseTypeMoveAttackSkill);
        yield return Shooter.WaitForSeconds(MathF.Max(Play(body.GetMoveAttackSkillName(index)), body.m_MoveTimeMoveAttackSkill));
        Shooter.Attack.ReturnToPlane();
    }

    /// <returns>The next target, if there is any; otherwise the last one stays.</returns>
    QorBattleController2? KeepNext(QorGunmanGirlsPlayerBodyData body)
    {
        var id = body.m_MoveAttackSkillTargetSelector.ChoiceTarget();
        if (QorBattleManager.Instance.Alive()?.IsSearchedTargetUnitId(id) != true
            || QorSkillPoolManager.Instance.Alive()?.GetBattleController(id) is not { } target)
            return null;
        Shooter.SetEnemyTargetData(id);
        return target;
    }

    /// <returns>Seconds until the next one may follow.</returns>
    float Play(string skill) => Shooter.goSkill(skill, true, false).Alive()?.Get<QorSkill2>()?.intervalTime ?? 0;
}
