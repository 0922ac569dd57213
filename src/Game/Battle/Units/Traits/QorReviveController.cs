namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Counts how often a unit can stand up again, and lets it. Some enemies guard a band of these lives.</summary>
public partial class QorReviveController
{
    /// <summary>Seconds between standing up and the end of its invincibility.</summary>
    const float RisingTime = 0.5f;

    /// <summary>Seconds for which nothing harms a companion that has just stood up: whoever strikes twice takes one life.</summary>
    internal const float Grace = 0.8f;

    /// <summary>Played when the unit stands.</summary>
    public string m_RevivalSkillName = "";

    public float m_InvincibleTimeSeconds;
    public SpriteRevivalTypes m_SpriteRevivalType;
    public EventList<QorBattleController2> OnRevive = new();

    /// <summary>Played when the lives left come into the guarded band, and when they leave it.</summary>
    public string m_IronOnSkillName = "", m_IronOffSkillName = "";

    /// <summary>Given by the last revival and not yet told to the gauge of the wave.</summary>
    internal float m_StackReviveHp;

    float m_StartTimeSeconds;

    /// <summary>Share of the most hit points.</summary>
    float m_CurrentRevivalValue;

    int m_MaxRevivalCount;
    bool m_IsExecuteRevivalMuteki, m_forceClearMuteki;

    /// <summary>The band reaches from the first down to the number above the second.</summary>
    int numIronStart, numIronEnd;

    int CurrentRevivalCountOld;

    /// <summary>The picture beside the lives left.</summary>
    public enum SpriteRevivalTypes
    {
        None = 0,
        HagarenEnemy = 1,
        FateBerserker = 2,
        VadedezAveved = 3,
        Common = 4,
        SuperRobot = 5,
        RezeroRem = 6,
        Kabukimono = 7,
    }

    /// <summary>Lives left.</summary>
    [field: NotStored]
    [field: Passing(WithFall = true)]
    public int CurrentRevivalCount { get; set; }

    [field: NotStored]
    public bool isIronHeartEnemy { get; set; }

    public SpriteRevivalTypes SpriteRevivalType { get => m_SpriteRevivalType; set => m_SpriteRevivalType = value; }

    public float CurrentRevivalValue { get => m_CurrentRevivalValue; set => m_CurrentRevivalValue = value; }

    /// <param name="revivalValue">Percent of the most hit points.</param>
    public void SetParameters(int maxRevivalCount, int revivalValue) => SetParameters(maxRevivalCount, revivalValue, 0, 0);

    /// <param name="numStart">Below 1 no lives are guarded.</param>
    public void SetParameters(int maxRevivalCount, int revivalValue, int numStart, int numEnd)
    {
        m_MaxRevivalCount = CurrentRevivalCount = maxRevivalCount;
        CurrentRevivalCountOld = 0;
        SetRevivalValue(revivalValue);
        (m_IsExecuteRevivalMuteki, m_forceClearMuteki) = (false, true);
        isIronHeartEnemy = numStart >= 1;
        (numIronStart, numIronEnd) = isIronHeartEnemy ? (numStart, numEnd < numStart ? numEnd : 0) : (0, 0);
    }

    public void SetZeroRevivalCount() => CurrentRevivalCount = CurrentRevivalCountOld = 0;

    public void SetRevivalValue(int revivalValue) => m_CurrentRevivalValue = revivalValue / 100f;

    public void SetStackReviveHp(float reviveHp) => m_StackReviveHp = reviveHp;

    public bool Revive(QorBattleController2? bc)
    {
        if (bc == null || CurrentRevivalCount <= 0)
            return false;
        CurrentRevivalCount--;
        bc.hpPower = m_StackReviveHp = bc.GetMaxHp() * MathF.Min(m_CurrentRevivalValue, 1);
        bc.SetMuteki(true);
        m_IsExecuteRevivalMuteki = true;
        m_StartTimeSeconds = Time.Now;
        OnRevive.Raise(bc);
        return true;
    }

    /// <summary>Uses up a life without standing up.</summary>
    public bool DecrementRevivalCount(QorBattleController2? bc, bool notify)
    {
        if (bc == null || CurrentRevivalCount <= 0)
            return false;
        CurrentRevivalCount--;
        if (notify)
            bc.NotifyRevive();
        return true;
    }

    /// <summary>Takes lives away.</summary>
    /// <param name="isUseIronHeart">Also takes lives that an iron heart guards.</param>
    public bool DownRevivalCount(int num, bool isUseIronHeart)
    {
        if (GetIronHeartNow() && !isUseIronHeart)
            return false;
        // Each effect stops at the next edge of the band.
        var least = !isIronHeartEnemy || GetIronHeartAfter() ? 0 : isUseIronHeart ? numIronEnd : numIronStart;
        CurrentRevivalCount = Math.Max(CurrentRevivalCount - num, least);
        return true;
    }

    /// <summary>Called in each frame.</summary>
    public void UpdateProcess(QorBattleController2? bc)
    {
        if (bc == null)
            return;
        if (bc.IsMuteki())
            FinishRevival(bc, Time.Now - m_StartTimeSeconds);
        else
            m_forceClearMuteki = false;

        if (!isIronHeartEnemy)
            return;
        var (guarded, before) = (GetIronHeartNow(), GetIronHeartNum(CurrentRevivalCountOld));
        if (guarded && !before)
            GoIronHeartOnSkill(bc);
        else if (before && !guarded)
            GoIronHeartOffSkill(bc);
        CurrentRevivalCountOld = CurrentRevivalCount;
    }

    void GoRevivalSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_RevivalSkillName, false, false);

    void GoIronHeartOnSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_IronOnSkillName, false, false);

    void GoIronHeartOffSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_IronOffSkillName, false, false);

    /// <summary>True when the number of lives is in the guarded band.</summary>
    bool GetIronHeartNum(int num) => isIronHeartEnemy && num > numIronEnd && num <= numIronStart;

    public bool GetIronHeartNow() => GetIronHeartNum(CurrentRevivalCount);

    /// <summary>The guarded band is used up.</summary>
    public bool GetIronHeartAfter() => isIronHeartEnemy && CurrentRevivalCount <= numIronEnd;

    /// <summary>Through how many of so many lives one hit may break.</summary>
    public int GetLimitIronHeartStart(int nonStopCount)
    {
        if (!isIronHeartEnemy)
            return nonStopCount;
        if (GetIronHeartNow())
            return 0;
        return nonStopCount != 0 && CurrentRevivalCount - nonStopCount > numIronStart ? nonStopCount : CurrentRevivalCount - numIronStart;
    }

    public float GetHpPercentIncludedRevival(QorBattleController2? bc)
    {
        if (bc == null)
            return 0;
        if (m_MaxRevivalCount < 1)
            return bc.GetHpPercent();
        var life = bc.hpMaxPower * m_CurrentRevivalValue;
        var most = bc.GetMaxHp() + life * m_MaxRevivalCount;
        return most > 0 ? MathF.Min((life * CurrentRevivalCount + bc.hpPower) / most, 1) : 0;
    }

    /// <summary>The unit's hit points and those of the lives left.</summary>
    public long CalculateTotalHp(QorBattleController2? bc) => bc == null ? 0 : (long)bc.hpPower + HpOfLivesLeft(bc);

    /// <summary>The part of a total that belongs to the present life.</summary>
    public long CalculateNowHp(QorBattleController2? bc, long totalHp) => bc == null ? 0 : Math.Max(totalHp - HpOfLivesLeft(bc), 0);

    public List<string> GetAssetBundleNames() => [.. new[] { m_RevivalSkillName, m_IronOnSkillName, m_IronOffSkillName }.Where(name => name != "")];

    long HpOfLivesLeft(QorBattleController2 bc) => Math.Max(CurrentRevivalCount, 0) * (long)(bc.hpMaxPower * m_CurrentRevivalValue);

    void FinishRevival(QorBattleController2 bc, float passed)
    {
        if (m_forceClearMuteki || m_IsExecuteRevivalMuteki && passed > m_InvincibleTimeSeconds)
        {
            m_IsExecuteRevivalMuteki = m_forceClearMuteki = false;
            bc.SetMuteki(false);
        }
        // The unit rises while nothing can harm it yet.
        if (m_StackReviveHp <= 0 || passed <= m_InvincibleTimeSeconds - RisingTime)
            return;
        if (bc.myUnitType == UnitType.Enemy)
            TellTotals((int)m_StackReviveHp);
        m_StackReviveHp = 0;
        GoRevivalSkill(bc);
        bc.NotifyRevive();
    }

    /// <summary>Adds the new life's hit points to the remaining ones of the wave.</summary>
    static void TellTotals(int hp)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.RecoveryTotalHp(battle.nowWaveIndex, hp, hp);
        battle.battleStageGUI.Alive()?.AddHp(hp);
    }
}
