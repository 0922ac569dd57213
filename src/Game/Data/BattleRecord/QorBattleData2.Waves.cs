using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

// The waves: their number, their price, and the hit points on both sides.
public partial class QorBattleData2
{
    const int LostHpWords = 2095972;

    public QorBattleWaveData AddWaveData()
    {
        var wave = new QorBattleWaveData();
        waveDatas = [.. waveDatas ?? [], wave];
        return wave;
    }

    public QorBattleWaveData? GetWaveData(int waveIndex) => waveDatas?[waveIndex];

    public int GetWaveCount() => waveDatas?.Length ?? 0;

    public int GetWaveCountNotEx() => NormalWaves.Length;

    /// <summary>Number of waves that the player is told: an extra one is a surprise, and counts once it has come.</summary>
    internal int GetToldWaveCount(int waveIndex) => Math.Max(waveIndex + 1, GetWaveCountNotEx());

    public bool CheckExWave(int waveIndex) => exWaveFlag && waveIndex == GetWaveCount() - 1;

    public bool CheckNextWaveIsEx(int waveIndex) => CheckExWave(waveIndex + 1);

    /// <summary>The last normal wave has been reached.</summary>
    public bool CheckWaveClear(int waveIndex) => waveIndex >= GetWaveCountNotEx() - 1;

    public bool CheckSelectExWave() => exWaveSelectResult > 0;

    public int GetStageExpValue() => waveDatas is [var first, ..] ? first.stageExpValue : 1;

    public bool CheckPayWave(int waveIndex) => GetWavePayTicketCount(waveIndex) > 0;

    public bool CheckNextWaveIsPay(int waveIndex) => waveIndex + 1 < GetWaveCount() && CheckPayWave(waveIndex + 1);

    public int GetPayWaveResult(int waveIndex) => GetWaveData(waveIndex)?.payWaveSelectResult ?? 0;

    public void SetPayWaveResult(int waveIndex, int result)
    {
        if (GetWaveData(waveIndex) is { } wave)
            wave.payWaveSelectResult = result;
    }

    public int GetWavePayTicketCount(int waveIndex) => GetWaveData(waveIndex)?.stagePayTicketNumber ?? 0;

    public void AddTotalShotCount(int waveIndex)
    {
        if (GetWaveData(waveIndex) is { } wave)
            wave.totalShotCount++;
    }

    public int GetTotalShotCount(bool includeEx) => (int)Sum(includeEx ? waveDatas : NormalWaves, wave => wave.totalShotCount);

    public void AddTotalHp(int waveIndex, long nowHP, long maxHP)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return;
        wave.totalHp += maxHP;
        wave.nowHp += nowHP;
    }

    public void SubTotalHp(int waveIndex, long damage, long turedamage)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return;
        wave.totalDamage += damage;
        wave.totalTureDamage += turedamage;
        ChangeHp(wave, -turedamage);
    }

    public void RecoveryTotalHp(int waveIndex, long recovery, long turerecovery)
    {
        if (GetWaveData(waveIndex) is { } wave)
            ChangeHp(wave, turerecovery);
    }

    /// <summary>Share of hit points left, 0 to 1.</summary>
    public float GetTotalHpPercent(int waveIndex) =>
        GetWaveData(waveIndex) is { totalHp: not 0 } wave ? Math.Clamp((float)wave.nowHp / wave.totalHp, 0, 1) : 0;

    /// <summary>Books damage that the player's units took.</summary>
    public void DamageToPlayerTypeTotalHp(int waveIndex, long damage, long turedamage)
    {
        if (!IsPrincessOrdered())
            BookPlayerDamage(waveIndex, damage, turedamage);
    }

    /// <summary>During an order to the princess, damage that a unit does to itself isn't counted.</summary>
    public void DamageToPlayerTypeTotalHp(int waveIndex, long damage, long turedamage, QorBattleController2? assailant, QorBattleController2? bc)
    {
        if (!IsPrincessOrdered() || assailant != bc)
            BookPlayerDamage(waveIndex, damage, turedamage);
    }

    /// <summary>Percent of its hit points that the party has lost; not a number before the first wave has begun.</summary>
    internal float LostPercent() => GetTotalPlayerDamage() / (GetWaveData(0)?.firstMaxHp ?? 0f) * 100;

    /// <summary>Lost hit points as the mission counts them, in percent. Rounded up: past the limit the text must not show the limit.</summary>
    internal string LostHpText()
    {
        var percent = LostPercent();
        var shown = (float.IsFinite(percent) ? MathF.Ceiling(percent) : 0).ToString("0", CultureInfo.InvariantCulture);
        return Tables.GetText(LostHpWords, new JsonList { shown });
    }

    public float GetTotalPlayerDamage() => Sum(waveDatas, wave => wave.totalPlayerTureDamage);

    public long GetTotalDamage() => Sum(waveDatas, wave => wave.totalDamage);

    public int GetEnemyID(int waveIndex, int popid) => waveIndex < GetWaveCount() ? GetEnemyPopInfo(waveIndex, popid)?.enemyID ?? 0 : 0;

    /// <summary>Stages count their enemies from 1.</summary>
    public EnemyPopInfo2? GetEnemyPopInfo(int waveIndex, int popid) =>
        popid is >= 1 and <= MAX_WAVE_POP ? GetWaveData(waveIndex)?.enemyPops[popid - 1] : null;

    public void SetQuestDeadFlag(int waveIndex, int popid)
    {
        if (GetEnemyPopInfo(waveIndex, popid) is { } pop)
            pop.deadFlg = true;
    }

    /// <summary>State of the enemies in a battle that other players continue. The values are scrambled.</summary>
    public string GetEnemyPopInfosForServer()
    {
        if (waveDatas is null)
            return "";

        var rules = QorGenericFunction.Instance;
        return $"[{string.Join(',', waveDatas.Select(wave => $"[{string.Join(',', Enemies(wave))}]"))}]";

        IEnumerable<string> Enemies(QorBattleWaveData wave)
        {
            for (var i = 0; i < wave.enemyPops.Length; i++)
                if (wave.enemyPops[i] is { enemyID: not 0 } pop)
                    yield return $"{{\"pop_id\":{i},\"enemy_id\":{pop.enemyID}"
                        + Member("now_hp", pop.TotalHpForRecovery)
                        + Member("now_parts1_hp", pop.NowParts1HpForRecovery)
                        + Member("now_parts2_hp", pop.NowParts2HpForRecovery)
                        + Member("now_parts3_hp", pop.NowParts3HpForRecovery)
                        + Member("now_revive_hp_count", pop.NowReviveHpCountForRecovery)
                        + Member("now_drop_count", pop.NowDropCountForRecovery)
                        + "}";
        }

        string Member(string name, long value) => $",\"{name}\":\"{rules.RatioEncript(value.ToString(CultureInfo.InvariantCulture))}\"";
    }

    ReadOnlySpan<QorBattleWaveData> NormalWaves => waveDatas is null ? [] : waveDatas.AsSpan(0, waveDatas.Length - (exWaveFlag ? 1 : 0));

    // The battle's displays ask for sums all the time, so this leaves no garbage.
    static long Sum(ReadOnlySpan<QorBattleWaveData> waves, Func<QorBattleWaveData, long> value)
    {
        long sum = 0;
        foreach (var wave in waves)
            sum += value(wave);
        return sum;
    }

    static void ChangeHp(QorBattleWaveData wave, long change) => wave.nowHp = Math.Max(0, Math.Min(wave.nowHp + change, wave.totalHp));

    static bool IsPrincessOrdered() => QorBattleManager.Instance is { princessUnit.PrincessOrderState: not 0 };

    void BookPlayerDamage(int waveIndex, long damage, long turedamage)
    {
        if (GetWaveData(waveIndex) is not { } wave || CheckExWave(waveIndex))
            return;

        wave.totalPlayerDamage += damage;
        wave.totalPlayerTureDamage += turedamage;
        if (QorBattleManager.Instance is { battleMenuMissionGUI.isMissionLowDamageClear: true, battleStageGUI.DamageStockLabel: { } label })
            label.Text = LostHpText();
    }
}
