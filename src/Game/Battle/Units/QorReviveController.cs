namespace Vantoria.Game.Battle.Units;

/// <summary>Counts how often a unit can stand up again, and lets it. Some enemies guard a band of these lives.</summary>
public partial class QorReviveController
{
    /// <summary>Played when the unit stands.</summary>
    public string m_RevivalSkillName = "";

    public float m_InvincibleTimeSeconds;
    public SpriteRevivalTypes m_SpriteRevivalType;
    public EventList<QorBattleController2> OnRevive = new();

    /// <summary>Played when the lives left come into the guarded band, and when they leave it.</summary>
    public string m_IronOnSkillName = "", m_IronOffSkillName = "";

    /// <summary>Given by the last revival and not yet told to the gauge of the wave.</summary>
    internal float m_StackReviveHp;

    internal float m_StartTimeSeconds;

    /// <summary>Share of the most hit points.</summary>
    internal float m_CurrentRevivalValue;

    internal int m_MaxRevivalCount;
    internal bool m_IsExecuteRevivalMuteki, m_forceClearMuteki;

    /// <summary>The band reaches from the first down to the number above the second.</summary>
    internal int numIronStart, numIronEnd;

    internal int CurrentRevivalCountOld;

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
    public int CurrentRevivalCount { get; set; }

    [field: NotStored]
    public bool isIronHeartEnemy { get; set; }

    public SpriteRevivalTypes SpriteRevivalType { get => m_SpriteRevivalType; set => m_SpriteRevivalType = value; }

    public float CurrentRevivalValue { get => m_CurrentRevivalValue; set => m_CurrentRevivalValue = value; }

    /// <param name="revivalValue">Percent of the most hit points.</param>
    public void SetParameters(int maxRevivalCount, int revivalValue) => throw new NotImplementedException();

    public void SetParameters(int maxRevivalCount, int revivalValue, int numStart, int numEnd) => throw new NotImplementedException();

    public void SetZeroRevivalCount() => CurrentRevivalCount = CurrentRevivalCountOld = 0;

    public void SetRevivalValue(int revivalValue) => m_CurrentRevivalValue = revivalValue / 100f;

    public void SetStackReviveHp(float reviveHp) => m_StackReviveHp = reviveHp;

    public bool Revive(QorBattleController2? bc) => throw new NotImplementedException();

    /// <summary>Uses up a life without standing up.</summary>
    public bool DecrementRevivalCount(QorBattleController2? bc, bool notify) => throw new NotImplementedException();

    /// <summary>Takes lives away.</summary>
    /// <param name="isUseIronHeart">Also from the guarded band.</param>
    public bool DownRevivalCount(int num, bool isUseIronHeart) => throw new NotImplementedException();

    public void UpdateProcess(QorBattleController2? bc) => throw new NotImplementedException();

    public void GoRevivalSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_RevivalSkillName, false, false);

    public void GoIronHeartOnSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_IronOnSkillName, false, false);

    public void GoIronHeartOffSkill(QorBattleController2? bc) => bc.Alive()?.GoDirectSkill(m_IronOffSkillName, false, false);

    /// <summary>Whether so many lives lie in the guarded band.</summary>
    public bool GetIronHeartNum(int num) => isIronHeartEnemy && num > numIronEnd && num <= numIronStart;

    public bool GetIronHeartNow() => GetIronHeartNum(CurrentRevivalCount);

    /// <summary>The guarded band is used up.</summary>
    public bool GetIronHeartAfter() => isIronHeartEnemy && CurrentRevivalCount <= numIronEnd;

    /// <summary>Through how many of so many lives one hit may break.</summary>
    public int GetLimitIronHeartStart(int nonStopCount) => throw new NotImplementedException();

    public float GetHpPercentIncludedRevival(QorBattleController2? bc) => throw new NotImplementedException();

    /// <summary>The unit's hit points and those of the lives left.</summary>
    public long CalculateTotalHp(QorBattleController2? bc) => bc == null ? 0 : (long)bc.hpPower;

    /// <summary>What a total holds for the life that the unit lives now.</summary>
    public long CalculateNowHp(QorBattleController2? bc, long totalHp) => throw new NotImplementedException();

    public List<string> GetAssetBundleNames() => [.. new[] { m_RevivalSkillName, m_IronOnSkillName, m_IronOffSkillName }.Where(name => name != "")];
}
