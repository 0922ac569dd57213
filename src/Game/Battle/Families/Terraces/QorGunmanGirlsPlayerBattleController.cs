using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A bubble for the nearest, one for the next, one on her way past a foe, and a last large one. Whoever strikes her while she waits gets another.</summary>
public class QorGunmanGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    readonly QorITweenSystem m_ITweenSystem = new();

    QorGunmanGirlsPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorGunmanGirlsPlayerBodyData>();

    public override bool IsSkillInterval() => Attack.IsRunning || base.IsSkillInterval();

    public override void GoTapSkill(int index) => Attack.Play(StartAttackByGunmanGirls(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartAttackByGunmanGirls(index, isTap: false));

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (addDamageData.TopAssailantBc.Alive() is not { } assailant || Body?.m_CounterSkillSystem is not { } counter
            || !counter.UseCounterSkill(this, assailant, addDamageData.AttackFeature))
        {
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
        }
        counter.SetTargetId(assailant.GetID());
        NotifyBlock(NotifyBlockType.BattleController, addDamageData.Hitpos);
        if (!IsSkillInterval())
            GoDirectSkill(counter.GetCounterSkillName(skillLevel), true, false);
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (Body?.m_CounterSkillSystem.Aim(this, bulletID) is not { } bubble)
            return;
        bubble.Transform.Rotation = Maths.Look(bubble.GetEnemyTargetPoint() - bubble.Transform.Position);
        FixedTargetLeftRightTransform(bubble.GetEnemyTargetPoint());
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Body?.m_CounterSkillSystem.Initialize();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => Body?.m_CounterSkillSystem.Initialize();
    }

    IEnumerator StartAttackByGunmanGirls(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        var ahead = body.m_SearchTargetTriangle.Search(this, QorSearchTargetTriangle.TargetSelectMode.NearToFar);
        if (ahead.Count > 0)
        {
            yield return Shoot(ahead[0].BattleController, body.Get1stAttackSkillName(isTap, index));
            yield return Shoot(ahead[Math.Min(1, ahead.Count - 1)].BattleController, body.Get2ndAttackSkillName(index));
        }
        yield return ShootInPassing(body, index);
        yield return WaitForSeconds(ExecAssetPoolSkill(body.Get3rdAttackSkillName(index), true)?.intervalTime ?? 0);
    }

    IEnumerator Shoot(QorBattleController2 target, string skill)
    {
        if (Battle?.IsSearchedTargetUnit(target) != true)
            yield break;
        SetEnemyTargetData(target.GetID());
        yield return WaitForSeconds(ExecAssetPoolSkill(skill, true)?.intervalTime ?? 0);
    }

    IEnumerator ShootInPassing(QorGunmanGirlsPlayerBodyData body, int index)
    {
        body.m_MoveAttackSkillTargetSelector.SearchTarget(Transform.Position, GetHitLayerMask(false, true, false, false), SkillScale, searchCoin: true);
        var id = body.m_MoveAttackSkillTargetSelector.ChoiceTarget();
        if (Battle?.IsSearchedTargetUnitId(id) != true || UnitOf(id) is not { } target)
            yield break;
        SetEnemyTargetData(id);
        target.GetTargetPointAndRadius(out var place, out var radius);
        place.Z += (GetColliderHeight() + radius) * (place.Z < Transform.Position.Z ? -1 : 1);

        // What is solid would not let her past.
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        m_ITweenSystem.Initialize(this, body.m_HeightFromValuemForITweenSystem);
        m_ITweenSystem.Start(place with { X = 0 }, body.m_MoveTimeMoveAttackSkill, body.m_MoveEaseTypeMoveAttackSkill, body.m_HeightMoveAttackSkill, body.m_HeightEaseTypeMoveAttackSkill);
        yield return WaitForSeconds(MathF.Max(ExecAssetPoolSkill(body.GetMoveAttackSkillName(index), true)?.intervalTime ?? 0, body.m_MoveTimeMoveAttackSkill));
        Attack.ReturnToPlane();
    }
}
