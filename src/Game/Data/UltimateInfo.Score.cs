namespace Vantoria.Game.Data;

// How the score is made of what was counted.
public partial class UltimateInfo
{
    const int KickAdvantage = 100;

    /// <summary>The tuning values are read once in a run.</summary>
    internal bool loadRatio;

    // For a character whose attribute loses against the stage's boss, is neutral, or wins.
    internal float NegativeAttributeRatio;
    internal float NormalAttributeRatio;
    internal float PositiveAttributeRatio;

    /// <summary>By stage type and character type.</summary>
    internal float[,]? StageCharacterRatio;

    internal float playerCharacterRatio = 0.5f;
    internal float friendCharacterRatio = 0.5f;

    /// <summary>Of a helper who is no friend.</summary>
    internal float noraCharacterRatio = 0.5f;

    /// <summary>Kicks that a wave allows.</summary>
    internal int zuboWaveMul = 6;

    /// <summary>For no more kicks than the mission asks for.</summary>
    internal int zuboPerfectPoint = 1000;

    // Steps of the kick score and of the coin score: up to this percentage, these points.
    internal List<int>? zuboPercent;
    internal List<int>? zuboScore;
    internal List<int>? coinPercent;
    internal List<int>? coinScore;

    // Points for each activity; those that can happen often are shared among the waves.
    internal int NoTapNoHitScore = 3000;
    internal int NoTapAddHitScore = 2500;
    internal int WeakHitScore = 500;
    internal int CharacterDeadScore = 2000;
    internal int ContinueScore = -1000;
    internal int mCriticalHitScore = 400;
    internal int mAvoidScore = 500;
    internal int m_TapSkillParallelKillScore = 1000;
    internal int m_TapSkillAllKillScore = 1500;
    internal int m_NoUsePlayerAndFriendCharacterScore = 2000;
    internal int m_NoDamageStageClearScore = 2000;

    internal string? log;

    /// <summary>Reads the tuning values from the start-up texts.</summary>
    public void LoadScoreRatio() => throw new NotImplementedException();

    public void ClearScore() => throw new NotImplementedException();

    public void AddNoTapNoHitCount() => NoTapNoHitCount++;

    public void AddNoTapAddHitCount() => NoTapAddHitCount++;

    public void AddWeakHitCount() => WeakHitCount++;

    public void AddCharacterDeadCount() => CharacterDeadCount++;

    public void AddContinueCount() => ContinueCount++;

    public void AddCriticalHitCount() => mCriticalHitCount++;

    public void AddAvoidCount() => mAvoidCount++;

    /// <summary>Computes and keeps the points of a battle that was won.</summary>
    public int CalcScore(int stageId, int zuboCount, int zuboMission, int coinPer) => throw new NotImplementedException();

    public float getAttributeRatio(AttributeType charaAttribute, AttributeType bossAttributeType) => throw new NotImplementedException();

    /// <summary>How much more or less an attack does.</summary>
    public float GetAttributeAttackPower(bool player, AttributeType atkAttr, AttributeType defAttr, bool attributeBreak) =>
        throw new NotImplementedException();

    public string GetTotaleActivityLog() => throw new NotImplementedException();

    public void AddLog(string label, int value) => throw new NotImplementedException();

    public void AddLog(string label, float value) => throw new NotImplementedException();

    public void AddLog(string label, string str) => throw new NotImplementedException();

    public string? GetLog() => log;

    public void Resume(JsonTable ht) => throw new NotImplementedException();

    public void Recovery(JsonTable ht) => throw new NotImplementedException();
}
