using System.Collections;
using MoveParameter = Vantoria.Game.Battle.Families.Terraces.QorSamuraiGirlsPlayerBodyData.MoveParameter;
using SearchParameter = Vantoria.Game.Battle.Families.Terraces.QorSamuraiGirlsPlayerBodyData.SearchParameter;
using SkillTargetSetMode = Vantoria.Game.Battle.Families.Terraces.QorSamuraiGirlsPlayerBodyData.SkillTargetSetMode;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Passes through one foe and back through the next. So she does with whoever strikes her while she waits.</summary>
public class QorSamuraiGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    readonly QorITweenSystem m_ITweenSystem = new();

    QorSamuraiGirlsPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorSamuraiGirlsPlayerBodyData>();

    /// <summary>Whom she passes through, and where it was when she set out.</summary>
    readonly record struct Goal(int Id, Transform? Node, Vector3 Point, Vector3 Offset);

    public override bool IsSkillInterval() => Attack.IsRunning || base.IsSkillInterval();

    public override void GoTapSkill(int index) => Attack.Play(StartAttackBySamuraiGirls(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartAttackBySamuraiGirls(index, isTap: false));

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (addDamageData.TopAssailantBc.Alive() is not { } assailant || Body?.m_CounterSkillSystem.UseCounterSkill(this, assailant, addDamageData.AttackFeature) != true)
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
        NotifyBlock(NotifyBlockType.BattleController, addDamageData.Hitpos);
        if (!IsSkillInterval())
            Attack.Play(CounterAttackBySamuraiGirls(assailant.GetID(), skillLevel));
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }

    public override void updateEnemySearch()
    {
        if (!Attack.IsRunning)
            base.updateEnemySearch();
    }

    public override void UpdateDirection(bool instant)
    {
        if (instant || !Attack.IsRunning)
            base.UpdateDirection(instant);
    }

    IEnumerator StartAttackBySamuraiGirls(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        SetOut(body);
        if (GoalOf(body.m_Search1stAttack, body.m_Search1stAttack.GetTargetID(this)) is not { } first)
        {
            yield return WaitForSeconds(ExecAssetPoolSkill(body.Get1stSukaSkillName(index), true)?.intervalTime ?? 0);
            yield break;
        }
        yield return Pass(first, staysOnHerSide: false, body.m_Move1stAttack, body.Get1stAttackSkillName(isTap, index), body.m_SkillTargetSetMode1stAttack);
        yield return PassAgain(body, first, body.Get2ndAttackSkillName(index));
    }

    IEnumerator CounterAttackBySamuraiGirls(int assailant, int level)
    {
        if (Body is not { } body || GoalOf(body.m_Search1stAttack, assailant) is not { } first)
            yield break;
        SetOut(body);
        FixedTargetLeftRightTransform(first.Point);
        yield return Pass(first, staysOnHerSide: false, body.m_Move1stAttack, body.m_CounterSkillSystem.GetCounterSkillName(level), body.m_SkillTargetSetMode1stAttack);
        if (body.m_Enabled2ndCounter)
            yield return PassAgain(body, first, body.Get2ndCounterSkillName(level));
    }

    void SetOut(QorSamuraiGirlsPlayerBodyData body)
    {
        m_ITweenSystem.Initialize(this, body.m_HeightFromValueForITweenSystem);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
    }

    /// <summary>Null when nobody can be struck there.</summary>
    Goal? GoalOf(SearchParameter search, int id)
    {
        if (UnitOf(id) is not { } target || Battle?.IsSearchedTargetUnit(target) != true)
            return null;
        SetEnemyTargetData(id);
        var (node, point) = search.Aim(this, target);
        return new(id, node, point, search.GetOffset(target));
    }

    IEnumerator PassAgain(QorSamuraiGirlsPlayerBodyData body, Goal first, string skill)
    {
        if (Battle is not { } battle || battle.battleState is QorBattleManager.BattleState.NextWave or QorBattleManager.BattleState.WinWait or QorBattleManager.BattleState.Win
            or QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose || !QorBattleManager.IsTreasureShip && battle.CheckWin())
        {
            yield break;
        }
        var search = body.m_Search2ndAttack;
        var goal = GoalOf(search, search.GetTargetID(this)) ?? (IsStillThere(battle, first.Id) ? GoalOf(search, first.Id) : null);
        // Twice through the same place would be no way at all, and where nobody stands any more there is nothing to pass.
        var staysOnHerSide = goal is not { } next || next.Id == first.Id && next.Node == first.Node;
        yield return Pass(goal ?? first with { Node = null }, staysOnHerSide, body.m_Move2ndAttack, skill, body.m_SkillTargetSetMode2ndAttack);
        if (body.m_EnableEscapeCollider)
            battle.EscaleColisionCharacter(this);
    }

    bool IsStillThere(QorBattleManager battle, int id) =>
        UnitOf(id) is { } target && !battle.CheckStageOut(target.GetTargetPoint()) && SearchParameter.IsAhead(this, target.GetTargetPoint());

    IEnumerator Pass(Goal goal, bool staysOnHerSide, MoveParameter move, string skillName, SkillTargetSetMode mode)
    {
        var side = Transform.Position.Z > goal.Point.Z != staysOnHerSide ? -1 : 1;
        var place = goal.Point + goal.Offset with { Z = side * goal.Offset.Z };
        m_ITweenSystem.Start((Battle?.ClampStageOut(Battle.GetBoundsStageOut(), place) ?? place) with { X = 0 }, move.m_MoveTime, move.m_MoveEaseType, move.m_Height, move.m_HeightEaseType);

        var node = mode == SkillTargetSetMode.TargetIdAndNode ? goal.Node.Alive() : null;
        var skill = ExecAssetPoolSkill(skillName, true);
        if (skill != null)
        {
            skill.SetSkillTargetId(goal.Id);
            Aim(skill, node, goal.Point);
        }
        for (var rest = MathF.Max(move.m_MoveTime, skill == null ? 0 : skill.intervalTime); rest > 0; rest -= IsInHitStop() ? 0 : Time.Frame)
        {
            yield return null;
            // Whoever falls meanwhile is struck where it stood.
            if (node != null && skill != null && !skill.IsEnd() && skill.GetSkillTargetId() == goal.Id && Battle?.IsSearchedTargetUnitId(goal.Id) != true)
                Aim(skill, node = null, goal.Point);
        }
        m_ITweenSystem.Stop();
    }

    static void Aim(QorSkill2 skill, Transform? node, Vector3 point)
    {
        if (node != null)
            skill.SetSkillTargetNode(node);
        else
            skill.SetSkillTargetPosition(point);
    }
}
