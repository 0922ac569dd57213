namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Decides whether a unit counters a hit instead of taking damage, and queues the attackers to strike back at.</summary>
public class QorCounterSkillSystem : UnitPart
{
    const float Always = 100;

    public bool m_OnlyStandbyMode = true;

    /// <summary>Counters also while sweets shield the unit anyway.</summary>
    public bool m_IgnoreSweetsShield;

    /// <summary>Kinds of attackers that it never counters, and own effects under which it doesn't.</summary>
    public List<QorBattleHpGUI.RareType> m_CannotUseCounterByRareTypes = [];
    public List<BuffType> m_CannotUseCounterByBuffTypes = [];

    public bool m_IsEnabledCounterInstantDeathAttack;

    /// <summary>Percent.</summary>
    public float m_CounterRate = Always;

    /// <summary>Counter skills by skill level.</summary>
    public List<string> m_CounterSkillNames = [];

    /// <summary>Empty: all.</summary>
    public List<UnitType> m_TargetUnitTypes = [];

    readonly Queue<int> m_TargetIds = new();

    public bool UseCounterSkill(QorBattleController2? mySelf, QorBattleController2? target, AttackFeature attackFeature)
    {
        if (mySelf == null || QorBattleManager.Instance == null || m_OnlyStandbyMode && mySelf.nowMode != CharaMode.Standby
            || attackFeature == AttackFeature.InvalidCounterAttackSkill || !m_IgnoreSweetsShield && mySelf.IsEnabledSweetsShield()
            || attackFeature == AttackFeature.InstantDeath && !m_IsEnabledCounterInstantDeathAttack)
        {
            return false;
        }
        // What it suffers from, like poison, comes from itself.
        if (target != null && (target == mySelf || m_CannotUseCounterByRareTypes.Contains((QorBattleHpGUI.RareType)target.rare)
            || m_TargetUnitTypes.Count > 0 && !m_TargetUnitTypes.Contains(target.myUnitType)))
        {
            return false;
        }
        // Chance is asked last, and only where it can decide something.
        return !m_CannotUseCounterByBuffTypes.Exists(type => mySelf.GetBuff(type) is not null)
            && (m_CounterRate >= Always || Rand.Range(0, Always) <= m_CounterRate);
    }

    /// <summary>Levels beyond the list use its last skill.</summary>
    public string GetCounterSkillName(int skillLevel) =>
        m_CounterSkillNames.Count == 0 ? "" : m_CounterSkillNames[Math.Clamp(skillLevel - 1, 0, m_CounterSkillNames.Count - 1)];

    public void SetTargetId(int id) => m_TargetIds.Enqueue(id);

    /// <summary>Takes the oldest attacker from the queue; 0 when it is empty.</summary>
    public int GetTargetId() => m_TargetIds.TryDequeue(out var id) ? id : 0;

    /// <summary>The unit strikes back in place of being hurt. In the middle of another skill it only isn't hurt.</summary>
    internal bool Answers(QorPlayerBattleController2 unit, in QorAddDamageData hit)
    {
        if (hit.TopAssailantBc.Alive() is not { } assailant || !UseCounterSkill(unit, assailant, hit.AttackFeature))
            return false;
        unit.NotifyBlock(NotifyBlockType.BattleController, hit.Hitpos);
        if (unit.IsSkillInterval())
            return true;
        SetTargetId(assailant.GetID());
        // It lands on whoever has struck, wherever the unit looks by then.
        unit.GoAnswer(GetCounterSkillName(unit.skillLevel))?.SetSkillTargetId(assailant.GetID());
        return true;
    }

    /// <summary>Aims the unit and its new bullet at the oldest attacker in the queue.</summary>
    /// <returns>The bullet; null when no attacker is queued.</returns>
    internal QorBattleController2? Aim(QorBattleController2 unit, int bulletID)
    {
        if (GetTargetId() is not (not 0 and var assailant))
            return null;
        unit.SetEnemyTargetData(assailant);
        if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(bulletID).Alive() is not { } sent)
            return null;
        sent.SetEnemyTargetData(assailant);
        return sent;
    }

    public void Initialize() => m_TargetIds.Clear();

    internal override void NextWave() => Initialize();
}
