namespace Vantoria.Game.Data.Running;

/// <summary>The slot machine's present game: the server's plan, the finished spins, and the running one.</summary>
public partial class QorCasinoSlotData
{
    internal SLOT_STATE slotState;

    /// <summary>Free spins left, with the one that turns just now.</summary>
    internal int freeGameCount;

    /// <summary>The fewest and the most free games that the lottery runs through.</summary>
    internal readonly int[] freeGameLimitCount = new int[2];

    /// <summary>The bets played since the last report.</summary>
    internal List<int> listBetNumber = [];

    /// <summary>The last bet that the server has heard of.</summary>
    internal int toldBet;

    /// <summary>The planned results, one for each spin: three symbols, then the free games that it starts.</summary>
    internal List<string> listSlotResult = [];

    /// <summary>Index at which each reel stops, from 1.</summary>
    internal readonly int[] reelStopIndex = new int[3];

    /// <summary>The server gives it and gets it back.</summary>
    internal int defeatEventId;

    internal int enemyId;
    internal int enemyHp, enemyMaxHp;

    /// <summary>Damage since the last report.</summary>
    internal int enemyTotalDamage;

    /// <summary>Each defeat makes the enemy stronger.</summary>
    internal int enemyDefeatCount;

    /// <summary>Defeats since the last report.</summary>
    internal int enemyAddDefeatCount;

    /// <summary>Medals for defeating it.</summary>
    internal int enemyCompleteRewardMedal;

    /// <summary>Damage of this spin, or of a run of free ones, that has not hit yet.</summary>
    internal int enemyAddDamage;

    /// <summary>Three symbols.</summary>
    internal string strResult = "";

    /// <summary>Medals that the spin wins.</summary>
    internal int addMedal;

    internal bool isEnemyDead;
    internal bool isFreeGameStart;

    /// <summary>The spin began with all stamina: only from now on does it come back.</summary>
    internal bool isSendStaminaMax;

    internal int enemyLv = 1;
    internal bool isAutoPlay;

    /// <summary>Number of defeats after which the guest gets no stronger.</summary>
    int maxDefeatCount;

    public enum SLOT_STATE
    {
        SS_BET = 0,
        SS_TAP_MAIN_BUTTON = 1,
        SS_PLAN = 2,
        SS_SPIN_REEL = 3,
        SS_IDLE = 4,
        SS_STOP = 5,
        SS_FREE_GAME_LOT = 6,
        SS_RESULT = 7,
    }

    public string GetBetNumberString() => string.Join(',', listBetNumber);

    public void SetFreeGameCountFromServer(JsonList? list)
    {
        if (list is [int fewest, int most])
            (freeGameLimitCount[0], freeGameLimitCount[1]) = (fewest, most);
    }

    /// <summary>The text may still hold the server's marker.</summary>
    public void SetSlotResultString(string text)
    {
        if (text != "")
            listSlotResult = [.. Rules.RemoveKey(text).Split(',')];
    }

    public bool IsFreeGame() => freeGameCount > 0;

    /// <summary>Whether another free game follows.</summary>
    public bool IsNextFreeGame() => freeGameCount > 1;

    public bool IsEnemyDead(int damage) => enemyHp - damage < 1;

    /// <summary>Reads the guest's hit points, reward and level for its present number of defeats.</summary>
    public void UpdateDefeatInfo()
    {
        (maxDefeatCount, enemyLv) = (0, 1);
        if (Tables.GetTableData("mst_casino_slot_defeat") is not { } levels)
            return;
        for (var row = 0; row < levels.dataCount; row++)
        {
            if (levels.GetIntFromIndex(row, "enemy_id") != enemyId)
                continue;
            var defeats = levels.GetIntFromIndex(row, "defeat_count");
            maxDefeatCount = Math.Max(maxDefeatCount, defeats);
            if (defeats == enemyDefeatCount)
                (enemyMaxHp, enemyCompleteRewardMedal, enemyLv) =
                    (levels.GetIntFromIndex(row, "hp"), levels.GetIntFromIndex(row, "reward"), levels.GetIntFromIndex(row, "enemy_lv"));
        }
    }

    /// <summary>A spin was decided and its win not yet paid.</summary>
    public bool IsPostCalcResult() => slotState is >= SLOT_STATE.SS_SPIN_REEL and <= SLOT_STATE.SS_RESULT;

    /// <summary>Pays the spin. The guest is hit once the free spins are over.</summary>
    /// <param name="isAbort">The game ends here: free spins that are left are given up.</param>
    public void PostCalcResult(bool isAbort)
    {
        if (!IsPostCalcResult())
            return;
        Pay(addMedal);
        if (isAbort)
        {
            if (IsNextFreeGame())
                isEnemyDead = IsEnemyDead(enemyAddDamage);
        }
        else if (IsNextFreeGame() || isFreeGameStart)
        {
            if (!isFreeGameStart)
                freeGameCount--;
            return;
        }
        if (isEnemyDead)
        {
            Pay(enemyCompleteRewardMedal);
            enemyAddDefeatCount++;
            enemyDefeatCount = Math.Min(enemyDefeatCount + 1, maxDefeatCount);
            UpdateDefeatInfo();
            enemyHp = enemyMaxHp;
        }
        else
            enemyHp = Math.Max(enemyHp - enemyAddDamage, 0);
        enemyAddDamage = freeGameCount = 0;
    }

    public void PlanRecvClear()
    {
        addMedal = enemyTotalDamage = enemyAddDefeatCount = enemyAddDamage = 0;
        listBetNumber.Clear();
    }

    public void ResultRecvClear()
    {
        toldBet = listBetNumber.LastOrDefault(toldBet);
        enemyTotalDamage = enemyAddDefeatCount = 0;
        listBetNumber.Clear();
        listSlotResult.Clear();
    }

    static void Pay(long medals) => User.SetCasinoMedal(Run.casinoInfo.GetAddCasinoMedal(medals));
}
