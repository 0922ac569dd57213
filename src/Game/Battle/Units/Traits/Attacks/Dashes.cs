using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Takes a unit from foe to foe while its skills strike them. These are steps of its attack, which puts everything back.</summary>
public sealed class Dashes
{
    readonly QorITweenSystem m_ITweenSystem = new();

    /// <summary>Ids of those that it has struck, in the order of its visits.</summary>
    [Passing]
    readonly List<int> been = [];

    QorPlayerBattleController2 unit = null!;

    [Passing]
    ICollection<int> hidingKinds = [];

    public enum SkillTargetSetMode
    {
        /// <summary>The skill follows its target.</summary>
        TargetIdAndNode = 0,

        TargetIdAndPosition = 1,
    }

    public class MoveParameter
    {
        /// <summary>Seconds.</summary>
        public float m_MoveTime;
        public EaseType m_MoveEaseType;

        /// <summary>Height of the arc.</summary>
        public float m_Height;
        public EaseType m_HeightEaseType = EaseType.linear;
    }

    /// <summary>Target of a dash, with its position when the unit started.</summary>
    internal readonly record struct Goal(int Id, Transform? Node, Vector3 Point, Vector3 Offset);

    /// <param name="heightFrom">Phase of the arc at which a dash begins: from 0.5 it only falls.</param>
    /// <param name="hiding">Kinds of enemies that are aimed at by their centre instead of a weak point.</param>
    internal void SetOut(QorPlayerBattleController2 owner, float heightFrom, ICollection<int> hiding)
    {
        (unit, hidingKinds) = (owner, hiding);
        been.Clear();
        m_ITweenSystem.Initialize(owner, heightFrom);
        owner.Attack.LeavePlane(takeGravity: true, takeCollider: true);
        // Tapped past the last foe, it would find nobody ahead.
        if (!owner.HasFoeAhead())
            owner.FixedTargetLeftRightTransform(owner.GetEnemyTargetPoint());
    }

    /// <summary>The next goal, to which the unit turns; null when nobody is left.</summary>
    internal Goal? Next(DashSearch search)
    {
        if (Find(search.GetTargetID(unit, been)) is not { } target)
            return null;
        unit.FixedTargetLeftRightTransform(target.GetTargetPoint());
        return GoalOf(search, target.GetID());
    }

    /// <summary>The goal for a target id; null when the target can't be hit any more.</summary>
    internal Goal? GoalOf(DashSearch search, int id)
    {
        if (Find(id) is not { } target || QorBattleManager.Instance.Alive()?.IsSearchedTargetUnit(target) != true)
            return null;
        unit.SetEnemyTargetData(id);
        var (node, point) = search.Aim(unit, target, hidingKinds);
        return new(id, node, point, search.GetOffset(target));
    }

    /// <param name="skillName">Skill that plays during the dash.</param>
    /// <param name="staysOnItsSide">The offset leads back from the target, not beyond it.</param>
    internal IEnumerator Go(Goal goal, MoveParameter move, string? skillName, SkillTargetSetMode mode, bool staysOnItsSide = false)
    {
        been.Add(goal.Id);
        var side = unit.Transform.Position.Z > goal.Point.Z != staysOnItsSide ? -1 : 1;
        var place = goal.Point + goal.Offset with { Z = side * goal.Offset.Z };
        if (QorBattleManager.Instance.Alive() is { } battle)
            place = battle.ClampStageOut(battle.GetBoundsStageOut(), place);
        m_ITweenSystem.Start(place with { X = 0 }, move.m_MoveTime, move.m_MoveEaseType, move.m_Height, move.m_HeightEaseType);

        var node = mode == SkillTargetSetMode.TargetIdAndNode ? goal.Node.Alive() : null;
        var skill = unit.goSkill(skillName, true, false).Alive()?.Get<QorSkill2>();
        if (skill != null)
        {
            skill.SetSkillTargetId(goal.Id);
            Aim(skill, node, goal.Point);
        }
        for (var rest = MathF.Max(move.m_MoveTime, skill == null ? 0 : skill.intervalTime); rest > 0; rest -= unit.IsInHitStop() ? 0 : Time.Frame)
        {
            yield return null;
            // If the target dies meanwhile, the skill keeps its last position.
            if (node != null && skill != null && !skill.IsEnd() && skill.GetSkillTargetId() == goal.Id
                && QorBattleManager.Instance.Alive()?.IsSearchedTargetUnitId(goal.Id) != true)
                Aim(skill, node = null, goal.Point);
        }
        m_ITweenSystem.Stop();
        // Whoever stands where it lands was struck on the way.
        if (!staysOnItsSide && QorBattleManager.Instance.Alive() is { } field)
            been.AddRange([.. field.enemyUnits.Where(foe => foe != null && Vector3.Distance(foe.GetTargetPoint(), unit.Transform.Position)
                < goal.Offset.Z).Select(foe => foe.GetID()).Except(been)]);
    }

    static QorBattleController2? Find(int id) => id == 0 ? null : QorSkillPoolManager.Instance.Alive()?.GetBattleController(id);

    static void Aim(QorSkill2 skill, Transform? node, Vector3 point)
    {
        if (node != null)
            skill.SetSkillTargetNode(node);
        else
            skill.SetSkillTargetPosition(point);
    }
}
