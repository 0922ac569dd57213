namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The score of a battle at the ultimate rank: for characters, kicks, coins and counted events.</summary>
public partial class UltimateInfo
{
    // Damage by attribute: of the player's side, and on it.
    public float AttackPositiveAttributePower = 1;
    public float AttackNormalAttributePower = 1;
    public float AttackNegativeAttributePower = 1;
    public float DefPositiveAttributePower = 1;
    public float DefNormalAttributePower = 1;
    public float DefNegativeAttributePower = 1;

    // The parts of the score, and their sum.
    public int CharacterRatioPoint;
    public int ZuboCountPoint;
    public int CoinPoint;
    public int ActivityPoint;
    public int TotalScore;

    /// <summary>The stage's best score so far.</summary>
    public int HishScore;

    // Counted events.
    public int NoTapNoHitCount;
    public int NoTapAddHitCount;
    public int WeakHitCount;
    public int CharacterDeadCount;
    public int ContinueCount;
    public int mCriticalHitCount;
    public int mAvoidCount;
    bool m_IsTapSkillParallelKill;
    int m_TapSkillParallelKillCount;
    bool m_TapSkillParallelKillCountEnabled;
    bool m_IsTapSkillAllKill;
    bool m_IsNoUsePlayerCharacter = true;
    bool m_IsNoUseFriendCharacter = true;
    bool m_IsNoDamageStageClear = true;

    /// <summary>A tap skill felled two enemies or more at once.</summary>
    public bool IsTapSkillParallelKill { get => m_IsTapSkillParallelKill; set => m_IsTapSkillParallelKill = value; }

    /// <summary>Enemies felled by the tap skill that runs.</summary>
    public int TapSkillParallelKillCount { get => m_TapSkillParallelKillCount; set => m_TapSkillParallelKillCount = value; }

    public bool TapSkillParallelKillCountEnabled { get => m_TapSkillParallelKillCountEnabled; set => m_TapSkillParallelKillCountEnabled = value; }

    /// <summary>All enemies fell in the first turn.</summary>
    public bool IsTapSkillAllKill { get => m_IsTapSkillAllKill; set => m_IsTapSkillAllKill = value; }

    public bool IsNoUsePlayerCharacter { get => m_IsNoUsePlayerCharacter; set => m_IsNoUsePlayerCharacter = value; }

    public bool IsNoUseFriendCharacter { get => m_IsNoUseFriendCharacter; set => m_IsNoUseFriendCharacter = value; }

    public bool IsNoDamageStageClear { get => m_IsNoDamageStageClear; set => m_IsNoDamageStageClear = value; }
}
