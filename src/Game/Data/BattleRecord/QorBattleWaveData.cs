namespace Vantoria.Game.Data.BattleRecord;

/// <summary>One wave of a battle: coins on the stage, planned enemies, and the player's progress.</summary>
public partial class QorBattleWaveData
{
    public int stageExpValue;

    /// <summary>Worth of a small stage coin; a big one is worth <see cref="QorBattleData2.CoinTypeBMul"/> times as much.</summary>
    public int stageCoinValue;

    public int stageCoinCountA;
    public int stageCoinCountB;
    public EnemyPopInfo2[] enemyPops;

    /// <summary>Coins for each tiara and each ticket bet on it.</summary>
    public int stageTiaraPrice;

    public int stageTiaraNum;

    /// <summary>Tickets that the wave costs.</summary>
    public int stagePayTicketNumber;

    /// <summary>Worth of all coins of the wave, with bonuses.</summary>
    public long totalCoin;

    public long totalCoinWithoutBuff;

    /// <summary>Coins from enemies, with bonuses.</summary>
    public int enemyCoin;

    /// <summary>Coins from the stage's coins and tiaras, without bonuses.</summary>
    public long stageCoin;

    public int getCoinCountA;
    public int getCoinCountB;

    /// <summary>Kind of coin at each coin position of the stage.</summary>
    public StageCoin[]? coinList;

    public int getTiaraCount;
    public StageCoin[]? tiaraList;

    // Sum for all enemies.
    public long totalHp;
    public long nowHp;
    public long firstMaxHp;

    // Damage as it was dealt, and the hit points that were really lost.
    public long totalDamage;
    public long totalTureDamage;
    public long totalPlayerDamage;
    public long totalPlayerTureDamage;

    public int totalShotCount;
    public int totalCrownCount;
    public int totalTiaraCount;

    /// <summary>The player's answer when the wave asked for tickets.</summary>
    public int payWaveSelectResult;

    public QorBattleWaveData() => Init();

    public void Init()
    {
        stageExpValue = stageCoinValue = stageCoinCountA = stageCoinCountB = 0;
        stageTiaraPrice = stageTiaraNum = stagePayTicketNumber = payWaveSelectResult = 0;
        coinList = tiaraList = null;
        firstMaxHp = 0;
        enemyPops = [.. Enumerable.Range(0, QorBattleData2.MAX_WAVE_POP).Select(_ => new EnemyPopInfo2())];
        InitTotalHp();
        ResetData();
    }

    public void InitTotalHp() =>
        totalHp = nowHp = totalDamage = totalTureDamage = totalPlayerDamage = totalPlayerTureDamage = 0;

    public void ResetData()
    {
        getTiaraCount = totalShotCount = totalCrownCount = totalTiaraCount = 0;
        totalCoin = totalCoinWithoutBuff = enemyCoin = 0;
        stageCoin = getCoinCountA = getCoinCountB = 0;
        foreach (var pop in enemyPops)
            pop.ResetData();
    }

    /// <summary>Most tiaras are taken without a bet.</summary>
    public long GetTiaraPrice() => (long)stageTiaraPrice * Math.Max(QorBattleManager.Instance?.GetTiaraTicketBetNum() ?? 0, 1);

    public void RemoveCoin(int coinIndex)
    {
        if (coinList is null || (uint)coinIndex >= coinList.Length)
            return;

        ref var coin = ref coinList[coinIndex];
        if (coin == StageCoin.TypeA)
        {
            coin = StageCoin.GetA;
            getCoinCountA++;
        }
        else if (coin == StageCoin.TypeB)
        {
            coin = StageCoin.GetB;
            getCoinCountB++;
        }
    }

    public void RemoveTiara(int tiaraIndex)
    {
        if (tiaraList is null || (uint)tiaraIndex >= tiaraList.Length)
            return;

        tiaraList[tiaraIndex] = StageCoin.GetTiara;
        getTiaraCount++;
    }

    public int GetDropItemCount() => enemyPops.Sum(pop => pop.GetDropItemCount());

    public int GetDropTrueItemCount() => enemyPops.Sum(pop => pop.GetDropTrueItemCount());

    /// <summary>Thief boxes taken from each enemy.</summary>
    public List<int> CreateThiefGets(out int cnt)
    {
        List<int> gets = [.. enemyPops.Select(pop => pop.getThiefCount)];
        cnt = gets.Sum();
        return gets;
    }

    /// <summary>Without its coins in the snapshot the wave stays as the plan made it.</summary>
    internal void Exchange(SnapshotPass s)
    {
        if (!s.Writes && !s.Has("totalCoin"))
            return;

        s = s.Required;
        s.Int("stageCoinCountA", ref stageCoinCountA);
        s.Int("stageCoinCountB", ref stageCoinCountB);
        s.Long("totalCoin", ref totalCoin);
        s.Long("totalCoinWithoutBuff", ref totalCoinWithoutBuff);
        s.Int("enemyCoin", ref enemyCoin);
        s.Long("stageCoin", ref stageCoin);
        s.Int("getCoinCountA", ref getCoinCountA);
        s.Int("getCoinCountB", ref getCoinCountB);
        s.Int("getTiaraCount", ref getTiaraCount);
        s.Int("stageTiaraPrice", ref stageTiaraPrice);
        s.Int("stageTiaraNum", ref stageTiaraNum);
        s.Int("stagePayTicketNumber", ref stagePayTicketNumber);
        s.Int("payWaveSelectResult", ref payWaveSelectResult);
        ExchangePlaces(s, "coinList", ref coinList);
        ExchangePlaces(s, "tiaraList", ref tiaraList);
        s.Long("totalHp", ref totalHp);
        s.Long("nowHp", ref nowHp);
        s.Long("totalDamage", ref totalDamage);
        s.Long("totalTureDamage", ref totalTureDamage);
        s.Optional.Long("firstMaxHp", ref firstMaxHp);
        s.Long("totalPlayerDamage", ref totalPlayerDamage);
        s.Long("totalPlayerTureDamage", ref totalPlayerTureDamage);
        s.Int("totalShotCount", ref totalShotCount);
        s.Int("totalCrownCount", ref totalCrownCount);
        s.Int("totalTiaraCount", ref totalTiaraCount);

        for (var i = 0; i < enemyPops.Length; i++)
            enemyPops[i].Exchange(s.Below($"enemy{i}_"));
    }

    static void ExchangePlaces(SnapshotPass s, string key, ref StageCoin[]? places)
    {
        var numbers = places is null ? null : Array.ConvertAll(places, place => (int)place);
        s.Optional.Ints(key, ref numbers);
        if (!s.Writes && numbers is { Length: > 0 })
            places = Array.ConvertAll(numbers, number => (StageCoin)number);
    }
}
