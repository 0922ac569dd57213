using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results;

/// <summary>Data of the result screen: the player, the equipment, and the drops that are not collected yet.</summary>
public class QorBattleResultManager : Component
{
    static QorBattleResultManager? instance;

    /// <summary>Coins for a point of experience that nothing can take any more.</summary>
    public int expToCoinRate = 10;

    /// <summary>Set where the screen is tried without a server.</summary>
    public bool noNetwork;

    /// <summary>The last one holds every special box.</summary>
    internal readonly Queue<ST_BATTLE_RESULT_ITEM_DATA> cheapQueue = [], normalQueue = [], richQueue = [], rainbowQueue = [];

    /// <summary>Everything that was taken, and only the treasures.</summary>
    internal readonly List<ST_BATTLE_RESULT_ITEM_DATA> getItemArray = [], treasureArray = [];

    /// <summary>Number of boxes; with one or more a page of treasures follows.</summary>
    internal int treasureBoxCount;

    /// <summary>The page of treasures is shown.</summary>
    internal bool isMovedTreasure;

    string userName = "", titleName = "";
    int userJob, userLevel = 1, userExp, userMaxExp;
    long userCoin;

    /// <summary>The stage, and in the last two digits its rank.</summary>
    int stageLevelId;

    /// <summary>Experience of one ball.</summary>
    int stageExp;

    // Indexed by ResultType.
    readonly int[] itemIds = new int[4], exps = new int[4], maxExps = new int[4], levels = new int[4], bankCount = new int[4];

    readonly Queue<ST_BATTLE_RESULT_ITEM_DATA> weaponQueue = [], acceQueue = [], princeQueue = [], princeAcceQueue = [];

    public static QorBattleResultManager Instance => Objects.Only(ref instance);

    public string UserName => userName;

    public string TitleName => titleName;

    public int UserJob => userJob;

    public int UserLevel => userLevel;

    public int UserExp => userExp;

    public int UserMaxExp => userMaxExp;

    public long UserCoin => userCoin;

    public int StageLevelId => stageLevelId;

    public int StageExp => stageExp;

    /// <summary>The player learns together with what is worn, and all of that is full.</summary>
    internal bool IsTeachingNothing { get; private set; }

    public void initialize()
    {
        (userName, titleName) = (User.getUserName(), User.GetTitleName());
        (userJob, userLevel, userExp) = (User.GetJobID(), User.GetLevel(), User.GetExp());
        setMaxExp();
        userCoin = User.Gold;

        var run = QorDynamicStatusManager.Instance;
        int[] worn = [User.GetWeaponItemId(), User.GetAcceItemId(), User.GetPrincessItemId(), User.GetPrincessAcceItemId(0)];
        for (var i = 0; i < worn.Length; i++)
        {
            (itemIds[i], levels[i], exps[i], maxExps[i]) = (worn[i], getItemLevel(worn[i]), getItemExp(worn[i]), getItemMaxExp(worn[i]));
            bankCount[i] = run.BattleData.poolEXP[i];
        }
        IsTeachingNothing = Array.TrueForAll([0, 1, 2, 3], i => !isActiveItemId(itemIds[i]) || exps[i] >= maxExps[i]);
        stageLevelId = run.SelectStageID * 100 + run.SelectStageLV;
        stageExp = run.BattleData.GetStageExpValue();
        // The player has taken everything already.
        if (!run.BattleData.IsBooked)
            setItemQueue();
    }

    void setItemQueue()
    {
        var drops = new ResultDrops(isResult: true);
        treasureBoxCount = drops.boxCount;
        Fill(weaponQueue, drops.weapon);
        Fill(acceQueue, drops.acce);
        Fill(princeQueue, drops.prince);
        Fill(princeAcceQueue, drops.princeAcce);
        Fill(cheapQueue, drops.cheap);
        Fill(normalQueue, drops.normal);
        Fill(richQueue, drops.rich);
        Fill(rainbowQueue, drops.rainbow);
    }

    public bool CheckEnableBoxPlusOne() => ResultDrops.CheckEnableBoxPlusOne();

    /// <summary>Ends a result: nothing of it must reach the next one.</summary>
    public void comit()
    {
        foreach (var queue in (ReadOnlySpan<Queue<ST_BATTLE_RESULT_ITEM_DATA>>)
            [weaponQueue, acceQueue, princeQueue, princeAcceQueue, cheapQueue, normalQueue, richQueue, rainbowQueue])
        {
            queue.Clear();
        }
        getItemArray.Clear();
        treasureArray.Clear();
        isMovedTreasure = false;
    }

    public int getItemId(ResultType type) => itemIds[(int)type];

    public int getLevel(ResultType type) => levels[(int)type];

    public int getExp(ResultType type) => exps[(int)type];

    public int getMaxExp(ResultType type) => maxExps[(int)type];

    public int getBankCount(ResultType type) => bankCount[(int)type];

    public int getExpCoinValue() => expToCoinRate;

    public int getItemIconId(ResultType type) => User.GetIconID(getItemId(type)) is var icon and not 0 ? icon : getItemId(type);

    public bool isActiveItemId(int itemId) => itemId > 0;

    int getItemLevel(int itemId) => getUserStatusManagerItemInfo(itemId)?.itemLevel ?? 0;

    int getItemExp(int itemId) => getUserStatusManagerItemInfo(itemId)?.itemExp ?? 0;

    int getItemMaxExp(int itemId) => itemId < 1 ? 0 : Tables.GetIntFromLabel("itemdatas", itemId, "expball_lv" + getItemLevel(itemId));

    QorInventoryInfo? getUserStatusManagerItemInfo(int itemId) => itemId < 1 ? null : User.GetItemInfo(itemId);

    public QorDataTableManager getDataTableManager() => Tables;

    /// <summary>Value of all balls in coins.</summary>
    public long getResultCoin() => (long)stageExp * (weaponQueue.Count + acceQueue.Count + princeQueue.Count + princeAcceQueue.Count) * expToCoinRate;

    Queue<ST_BATTLE_RESULT_ITEM_DATA> getResultQueue(ResultType type) => type switch
    {
        ResultType.weapon => weaponQueue,
        ResultType.acce => acceQueue,
        ResultType.prince => princeQueue,
        _ => princeAcceQueue,
    };

    public List<int> getResultArray(ResultType type) => [.. getResultQueue(type).Select(ball => ball.itemID)];

    Queue<ST_BATTLE_RESULT_ITEM_DATA>? getTreasureQueue(TreasureType type) => type switch
    {
        TreasureType.cheap => cheapQueue,
        TreasureType.normal => normalQueue,
        TreasureType.rich or TreasureType.evoRich => richQueue,
        _ => type != TreasureType.none && Enum.IsDefined(type) ? rainbowQueue : null,
    };

    public List<ST_BATTLE_RESULT_ITEM_DATA> getTreasureArray(TreasureType type) =>
        [.. (getTreasureQueue(type) ?? []).Where(box => TreasureKinds.IsIn(box.dropItemtype, type))];

    /// <summary>Takes a ball. It counts for the player as well as for the thing that is worn.</summary>
    public void haveResult(ResultType type)
    {
        if (!getResultQueue(type).TryDequeue(out var ball))
            return;
        exps[(int)type] = Math.Min(exps[(int)type] + stageExp, maxExps[(int)type]);
        addPlayerExp(stageExp);
        getItemArray.Add(ball);
    }

    /// <summary>Takes a treasure.</summary>
    /// <returns>The player had none of it before.</returns>
    public bool haveTreasure(TreasureType type, int itemID)
    {
        if (getTreasureQueue(type) is not { } queue)
            return false;
        for (var i = queue.Count; i > 0; i--)
        {
            var box = queue.Dequeue();
            if (box.itemID != itemID)
            {
                queue.Enqueue(box);
                continue;
            }
            box.isNewItem = isNewItem(itemID);
            getItemArray.Add(box);
            treasureArray.Add(box);
            return box.isNewItem;
        }
        return false;
    }

    /// <summary>True for the first of several equal items that the player didn't have before.</summary>
    public bool isNewItem(int itemId) => IsNewToPlayer(itemId) && !treasureArray.Exists(box => box.itemID == itemId);

    void addPlayerExp(int exp)
    {
        // A last level has no end.
        while (userMaxExp > 0 && userExp + exp >= userMaxExp)
        {
            exp -= userMaxExp - userExp;
            (userLevel, userExp) = (userLevel + 1, 0);
            setMaxExp();
        }
        userExp += exp;
    }

    void setMaxExp() => userMaxExp = Rules.ExperienceToRise(userLevel);

    /// <summary>Coins are never new.</summary>
    internal static bool IsNewToPlayer(int itemId) => itemId > 0 && Tables.ContainsId("itemdatas", itemId)
        && !QorGenericFunction.Instance.CoinCategoryCheck(User.GetItemCategory(itemId)) && User.GetItemInfo(itemId) == null;

    static void Fill(Queue<ST_BATTLE_RESULT_ITEM_DATA> queue, List<ST_BATTLE_RESULT_ITEM_DATA> drops)
    {
        foreach (var drop in drops)
            queue.Enqueue(drop);
    }
}
