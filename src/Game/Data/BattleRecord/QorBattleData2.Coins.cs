/*
 * Turns the coin counts and prices of each wave record into places on the stage, and taken coins
 * into money. The type getters read the lists that SetStageCoin and SetStageTiara lay, so those
 * two come first. GetStageCoin adds a taken coin to its wave's running totals but leaves the lists
 * alone; taking it off the stage is a separate call to RemoveStageCoin or RemoveStageTiara. The
 * battle's totals are not stored but summed from the wave records at each call.
 */
namespace Vantoria.Game.Data.BattleRecord;

// Coins and tiaras: their positions on the stage, their values, and the taken ones.
public partial class QorBattleData2
{
    /// <summary>
    /// Counts single swaps, not passes over the list, so at most 60 places change however long the
    /// list is.
    /// </summary>
    const int CoinShuffles = 30;

    /// <summary>Lays the planned coins on the stage's positions, in an order of chance.</summary>
    public void SetStageCoin(int waveIndex, int num)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return;

        // Planned coins outweigh a smaller num, so both fills below fit. With num 10 and 4 + 3
        // planned coins there are 10 places, 3 of them left at the enum's default; with num 5
        // there are 7 places and none is left over.
        var length = Math.Max(num, wave.stageCoinCountA + wave.stageCoinCountB);
        if (length == 0)
        {
            wave.coinList = null;
            return;
        }
        var coins = new StageCoin[length];
        coins.AsSpan(0, wave.stageCoinCountA).Fill(StageCoin.TypeA);
        coins.AsSpan(wave.stageCoinCountA, wave.stageCoinCountB).Fill(StageCoin.TypeB);
        for (var i = 0; i < CoinShuffles; i++)
        {
            var a = Rand.Range(0, length);
            var b = Rand.Range(0, length);
            (coins[a], coins[b]) = (coins[b], coins[a]);
        }
        wave.coinList = coins;
    }

    public void SetStageTiara(int waveIndex, int num)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return;

        var length = Math.Max(num, wave.stageTiaraNum);
        wave.tiaraList = length == 0 ? null : new StageCoin[length];
        // A null list passes here because length 0 leaves no tiaras to fill: AsSpan(0, 0) on null
        // gives an empty span, while a higher count would throw. Tiaras are not shuffled, so they
        // take the first places.
        wave.tiaraList.AsSpan(0, wave.stageTiaraNum).Fill(StageCoin.Tiara);
    }

    public StageCoin GetStageCoinType(int waveIndex, int index) => At(GetWaveData(waveIndex)?.coinList, index);

    public StageCoin GetStageTiaraType(int waveIndex, int index) => At(GetWaveData(waveIndex)?.tiaraList, index);

    /// <summary>Number of coins in the wave, including taken ones.</summary>
    public int GetStageCoinPutCount(int waveIndex) => GetWaveData(waveIndex) is { } wave ? (int)CoinsLaid(wave) : 0;

    /// <summary>
    /// Reads the laid lists of NormalWaves, so a wave without a list adds nothing. The tiara
    /// counterpart sums the planned numbers of waveDatas instead.
    /// </summary>
    public int GetStageCoinPutCount() => (int)Sum(NormalWaves, CoinsLaid);

    public int GetStageTiaraPutCount(int waveIndex) => GetStageTiaraCount(waveIndex);

    public int GetStageTiaraPutCount() => (int)Sum(waveDatas, wave => wave.stageTiaraNum);

    public int GetStageCoinCount() => (int)Sum(waveDatas, wave => wave.stageCoinCountA + wave.stageCoinCountB);

    public int GetStageCoinCountNotEx() => (int)Sum(NormalWaves, wave => wave.stageCoinCountA + wave.stageCoinCountB);

    public int GetStageCoinCount(int waveIndex) => GetWaveData(waveIndex) is { } wave ? wave.stageCoinCountA + wave.stageCoinCountB : 0;

    public int GetStageTiaraCount(int waveIndex) => GetWaveData(waveIndex)?.stageTiaraNum ?? 0;

    public void RemoveStageCoin(int waveIndex, int coinIndex) => GetWaveData(waveIndex)?.RemoveCoin(coinIndex);

    public void RemoveStageTiara(int waveIndex, int tiaraIndex) => GetWaveData(waveIndex)?.RemoveTiara(tiaraIndex);

    /// <summary>Books a coin or tiara that was taken, and tells its worth.</summary>
    public long GetStageCoin(int waveIndex, StageCoin ctype)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return 0;

        var (worth, bonus) = Worth(wave, ctype);
        if (ctype is StageCoin.TypeA or StageCoin.TypeB)
            wave.totalCrownCount++;
        else if (ctype == StageCoin.Tiara)
            wave.totalTiaraCount++;
        // The bonus goes into totalCoin alone, which keeps the other two sums free of buffs. A
        // TypeA coin of 300 with a bonus of 20 adds 300, 320 and 300 here, and 320 is returned.
        // Tiaras are booked the same way, with a bonus of 0.
        wave.stageCoin += worth;
        wave.totalCoin += worth + bonus;
        wave.totalCoinWithoutBuff += worth;
        return worth + bonus;
    }

    /// <summary>
    /// Gives the same sum as GetStageCoin but books nothing, so it can be asked any number of
    /// times.
    /// </summary>
    public long GetStageCoinValue(int waveIndex, StageCoin coinType)
    {
        if (GetWaveData(waveIndex) is not { } wave)
            return 0;
        var (worth, bonus) = Worth(wave, coinType);
        return worth + bonus;
    }

    public int GetStageTiaraValue(int waveIndex) => GetWaveData(waveIndex)?.stageTiaraPrice ?? 0;

    public long GetTotalStageCoin() => Sum(waveDatas, wave => wave.stageCoin);

    public int GetTotalStageCoin(StageCoin coinType) => coinType switch
    {
        StageCoin.TypeA => (int)Sum(waveDatas, wave => wave.getCoinCountA),
        StageCoin.TypeB => (int)Sum(waveDatas, wave => wave.getCoinCountB),
        _ => 0,
    };

    public int GetTotalStageTiara() => (int)Sum(waveDatas, wave => wave.getTiaraCount);

    /// <summary>Worth of all coins of the battle.</summary>
    public long GetTotalCoinValue() => Sum(waveDatas, wave => wave.totalCoin) + GetGoldenTimeSum() + goldSumDropItemSystem;

    /// <summary>
    /// Tiaras carry no bonus, so count times price takes out just what GetStageCoin put in, as long
    /// as the price has stayed the same. Gambling and drop item gold, which GetTotalCoinValue adds,
    /// are not in this sum.
    /// </summary>
    public long GetTotalCoinValueWithoutTiara() => Sum(waveDatas, wave => wave.totalCoin - wave.totalTiaraCount * wave.GetTiaraPrice());

    public int GetTotalCrownCount() => (int)Sum(NormalWaves, wave => wave.totalCrownCount);

    public int GetTotalCrownCount(int waveIndex) => GetWaveData(waveIndex)?.totalCrownCount ?? 0;

    public int GetTotalTiaraCount(int waveIndex) => GetWaveData(waveIndex)?.totalTiaraCount ?? 0;

    /// <summary>Coins from the slots and the roulette of gambling units.</summary>
    long GetGoldenTimeSum() =>
        (long)summaryGamblerSlot[^1] * gamblerGoldenTimeValue + GamblerGirlsSlotData.GetTotalCrownValue() + GekiChitoseRouletteData.GetCoinValue;

    public long GetDropItemSystemGoldSum() => goldSumDropItemSystem;

    static long CoinsLaid(QorBattleWaveData wave) => wave.coinList is { } coins ? coins.Length - coins.AsSpan().Count(StageCoin.None) : 0;

    /// <summary>
    /// The cast to uint turns a negative index into a huge one, so one comparison covers both ends
    /// of the list.
    /// </summary>
    static StageCoin At(StageCoin[]? places, int index) => places is not null && (uint)index < places.Length ? places[index] : StageCoin.None;

    (long Worth, int Bonus) Worth(QorBattleWaveData wave, StageCoin coin) => coin switch
    {
        StageCoin.TypeA => (wave.stageCoinValue, GetBuffValueByCoinUp()),
        StageCoin.TypeB => ((long)wave.stageCoinValue * CoinTypeBMul, GetBuffValueByCoinUp()),
        StageCoin.Tiara => (wave.GetTiaraPrice(), 0),
        _ => (0, 0),
    };
}
