using System.Collections;

namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>
/// Starts a skill at one unit after another, or at each of their weak points. Others may come at all of them before, and at each one once afterwards.
/// </summary>
public class QorSkillSearchTargetsSpawnElement : SpawningElement
{
    /// <summary>Number of units that are selected.</summary>
    public int m_MaxTargetCount;

    /// <summary>So many skills are started at them; when there are more skills than units, it begins with the first one again.</summary>
    public int m_MaxSpawnCount;

    public bool hitFriend;
    public bool hitEnemy = true;
    public bool hitGimmick;

    /// <summary>Searches coins when there is no unit.</summary>
    public bool m_IsSearchCoin = true;

    /// <summary>The target's own skills: they stand still with it.</summary>
    public bool spawnAsTargetSkill;

    public bool m_IsWeakPoint;

    /// <summary>Enemies whose weak points are no targets.</summary>
    public List<int> m_IgnoreWeakPointPopEnemyIds = [];

    public string m_SpawnSkillName = "";

    /// <summary>Seconds from one unit to the next.</summary>
    public float m_SpawnDelayTime;

    public QorSkillTargetSelector m_SkillTargetSelector = new();
    public SearchAreaMode m_ExtractAreaMode;

    /// <summary>Skill that starts once at each unit, so many seconds after the last hit.</summary>
    public string m_2ndSpawnSkillName = "";
    public float m_2ndSpawnDelayTime;

    /// <summary>Replaces the second skill, in so many of 100 cases.</summary>
    public string m_2ndSpawnSpecialSkillName = "";
    public int m_2ndSpawnSpecialSkillRate;

    /// <summary>Skill for the owner when no target is found.</summary>
    public string m_NoTargetSkillName = "";

    /// <summary>Skill that starts at all units at once, at the beginning.</summary>
    public string m_TopSpawnSkillName = "";

    /// <summary>Largest number of passes over all units.</summary>
    protected virtual int MostLoops => int.MaxValue;

    public override void GetAssetBundles(List<string> list) =>
        list.AddRange([m_SpawnSkillName, m_2ndSpawnSkillName, m_2ndSpawnSpecialSkillName, m_TopSpawnSkillName, m_NoTargetSkillName]);

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } owner)
            return;
        var targets = ChooseTargets(owner);
        var spawns = CreateSpawnDatas(targets, out var delay);
        if (spawns.Count == 0)
        {
            if (m_NoTargetSkillName != "")
                owner.GoDirectSkill(m_NoTargetSkillName);
            return;
        }
        if (m_TopSpawnSkillName != "")
        {
            foreach (var spawn in targets.SelectMany(target => PlacesOn(target, m_TopSpawnSkillName, 0)))
                Start(spawn);
        }
        foreach (var spawn in spawns)
            Start(spawn);
        if (m_2ndSpawnSkillName != "")
        {
            foreach (var target in spawns.Where(spawn => !m_IsWeakPoint || spawn.IsWeakPoint).Select(spawn => spawn.Target).Distinct())
                Start(At(target, SecondSkill(), delay + m_2ndSpawnDelayTime, isWeakPoint: false));
        }
    }

    /// <summary>Position of the skill for a found target.</summary>
    protected virtual Vector3 Place(Vector3 found) => found;

    List<QorBattleController2> ChooseTargets(QorBattleController2 owner)
    {
        var center = owner.Transform.Position;
        m_SkillTargetSelector.SearchTarget(center, owner.GetHitLayerMask(hitFriend, hitEnemy, hitGimmick, true), SkillScale, m_IsSearchCoin,
            parentSkill!.IsOfTap);
        KeepSide(m_SkillTargetSelector, center, m_ExtractAreaMode, owner.CheckRightDirection());

        var targets = new List<QorBattleController2>();
        for (var left = m_SkillTargetSelector.GetTargetCount(); left > 0 && targets.Count < m_MaxTargetCount; left--)
        {
            if (UnitOf(m_SkillTargetSelector.ChoiceTarget()) is { } unit && !targets.Contains(unit))
                targets.Add(unit);
        }
        return targets;
    }

    /// <param name="delay">Delay of the last unit.</param>
    List<SpawnData> CreateSpawnDatas(List<QorBattleController2> targets, out float delay)
    {
        delay = 0;
        var spawns = new List<SpawnData>();
        if (targets.Count == 0 || m_SpawnSkillName == "")
            return spawns;
        for (var step = 0; spawns.Count < m_MaxSpawnCount && step / targets.Count < MostLoops; step++)
        {
            delay = Math.Max(m_SpawnDelayTime, 0) * step;
            spawns.AddRange(PlacesOn(targets[step % targets.Count], m_SpawnSkillName, delay).Take(m_MaxSpawnCount - spawns.Count));
        }
        return spawns;
    }

    IEnumerable<SpawnData> PlacesOn(QorBattleController2 target, string skill, float delay)
    {
        var points = m_IsWeakPoint
            ? target.GetAvatar().Alive()?.GetWeakPointList()?.FindAll(point => point.pointType == PointType.WeakDamagePoint) : null;
        if (points is not { Count: > 0 })
            return [At(target, skill, delay, isWeakPoint: false)];
        return target is QorEnemyBattleController2 enemy && m_IgnoreWeakPointPopEnemyIds.Contains(enemy.popEnemyID)
            ? [At(target, skill, delay, isWeakPoint: true)]
            : points.Select(point => new SpawnData(target, point.Transform, point.GetPosition(), true, skill, delay));
    }

    static SpawnData At(QorBattleController2 target, string skill, float delay, bool isWeakPoint) =>
        new(target, target.GetTargetTransform(), target.GetTargetPoint(), isWeakPoint, skill, delay);

    string SecondSkill() => m_2ndSpawnSpecialSkillName != "" && Rand.Range(0, 100) < m_2ndSpawnSpecialSkillRate
        ? m_2ndSpawnSpecialSkillName : m_2ndSpawnSkillName;

    void Start(SpawnData spawn)
    {
        if (spawn.Delay > 0)
            StartRoutine(DelaySpawn(spawn));
        else
            UseParallelSkill(spawn);
    }

    IEnumerator DelaySpawn(SpawnData spawn)
    {
        yield return Wait.Seconds(spawn.Delay);
        var next = parentBattleController.Alive()?.NextAfter(spawn.Target.GetID());
        UseParallelSkill(next == null ? spawn : At(next, spawn.Skill, 0, isWeakPoint: false));
    }

    void UseParallelSkill(SpawnData spawn)
    {
        var maker = spawnAsTargetSkill ? spawn.Target.Alive()?.mySkillManager.Alive() : parentSkillManagerScr.Alive();
        if (maker == null || StartSkill(spawn.Skill, Place(spawn.Place), Quaternion.Identity, 0, by: maker)?.Get<QorSkill2>() is not { } skill)
            return;
        skill.SetSkillTargetId(spawn.Target.GetID());
        // The target may have gone by now; its place has not.
        if (spawn.Node != null)
            skill.SetSkillTargetNode(spawn.Node);
        else
            skill.SetSkillTargetPosition(spawn.Place);
    }

    sealed record SpawnData(QorBattleController2 Target, Transform? Node, Vector3 Place, bool IsWeakPoint, string Skill, float Delay);
}
