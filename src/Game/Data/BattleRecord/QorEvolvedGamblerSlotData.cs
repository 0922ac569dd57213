using CardType = Vantoria.Game.Battle.Hud.Aiming.EvolvedGamblerCardUI.CardType;

namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The evolved gamblers' cards of one battle: the server's deal, the played cards, and the boxes won.</summary>
public partial class QorEvolvedGamblerSlotData
{
    // The player's own gambler, a friend's, and a party member; everything by gambler has this order.
    const int Gamblers = 3;
    const int Counters = 5;

    const int DefaultGold = 961021;
    const int DefaultPlatinum = 961022;
    const int DefaultBox = 961023;

    // Drop values of the box that a black card wins, in the normal waves and in the extra wave.
    internal int nomalBlackCard;
    int exBlackCard;

    internal List<CardBox> dropGoldBox = [];
    internal List<CardBox> dropPlatinumBox = [];
    internal List<CardBox> dropJewelBox = [];
    internal List<CardBox> dropRagBag = [];

    /// <summary>Platinum boxes, gold boxes, rewards of normal cards, jewel boxes, rag bags.</summary>
    internal int[] playCardsGui = new int[Counters];

    // The item in each gambler's box.
    internal int[] nomalPlatinumCards = new int[Gamblers];
    int[] exPlatinumCards = new int[Gamblers];
    internal int[] nomalGoldCards = new int[Gamblers];
    int[] exGoldCards = new int[Gamblers];

    /// <summary>For each gambler: its number from 1, then black, platinum, gold and normal cards played.</summary>
    int[][] nomalUseCards = NewUseCards();

    /// <summary>A box that was won.</summary>
    public class CardBox(CardType myCardType, int myItemId, int myUnitId)
    {
        public CardType cardType = myCardType;
        public int itemId = myItemId;

        /// <summary>The gambler who won it; 0 for a black card.</summary>
        public int unitId = myUnitId;
    }

    public void Initialize()
    {
        ResetPlayCards();
        nomalBlackCard = exBlackCard = 0;
        nomalPlatinumCards = new int[Gamblers];
        exPlatinumCards = new int[Gamblers];
        nomalGoldCards = new int[Gamblers];
        exGoldCards = new int[Gamblers];
    }

    void ResetPlayCards()
    {
        playCardsGui = new int[Counters];
        nomalUseCards = NewUseCards();
        // Boxes of a battle that was lost are lost.
        dropGoldBox = [];
        dropPlatinumBox = [];
        dropJewelBox = [];
        dropRagBag = [];
    }

    /// <summary>Starts the planned battle again.</summary>
    public void ResetData() => ResetPlayCards();

    public void SetNomalWaveBlackBox(string? data) => nomalBlackCard = GetBoxId(data);

    public void SetExWaveBlackBox(string? data) => exBlackCard = GetBoxId(data);

    public void SetNomalPlatinumCards(string? data) => nomalPlatinumCards = CompositeBoxs(data);

    public void SetExPlatinumCards(string? data) => exPlatinumCards = CompositeBoxs(data);

    public void SetNomalGoldCards(string? data) => nomalGoldCards = CompositeBoxs(data);

    public void SetExGoldCards(string? data) => exGoldCards = CompositeBoxs(data);

    /// <summary>The column is 1 black, 2 platinum, 3 gold, 4 normal.</summary>
    public void AddUseCard(int cardType, int characterType, bool exCard) => nomalUseCards[characterType][cardType]++;

    public void AddUseGuiData(int boxType, int num) => playCardsGui[boxType] += num;

    /// <summary>Books the box of a black card and tells its kind.</summary>
    public DropItemType AddUseGuiDataBlackCard(int item, int num)
    {
        QorDynamicStatusManager.DivideDropItemKindAndId(item, out var kind, out var id);
        if (BoxesOf(kind) is { } boxes)
        {
            playCardsGui[boxes.Counter] += num;
            boxes.List.Add(new(CardType.black, id == 0 ? DefaultBox : id, 0));
        }
        return kind;
    }

    public void SetDropGold(int itemId, CardType type, int unitId) => Add(dropGoldBox, itemId, DefaultGold, type, unitId);

    public void SetDropPlatinum(int itemId, CardType type, int unitId) =>
        Add(dropPlatinumBox, itemId, DefaultPlatinum, type, unitId);

    /// <summary>Number of cards of all gamblers.</summary>
    public int CountCards() => Enumerable.Range(0, Gamblers).Sum(gambler => GetCardsList(gambler).Sum());

    List<int> GetCardsList(int type) => [.. nomalUseCards[type].Skip(1)];

    /// <summary>Rewards of normal cards are no boxes.</summary>
    public int GetTreasureBoxCount() => playCardsGui[0] + playCardsGui[1] + playCardsGui[3] + playCardsGui[4];

    public bool IsUse() => playCardsGui.Any(count => count > 0);

    /// <summary>Replaces every box by that of the extra wave after it was won. Idempotent.</summary>
    public void ChangeExItem()
    {
        var gold = dropGoldBox;
        var platinum = dropPlatinumBox;
        var black = gold.Concat(platinum).Concat(dropJewelBox).Concat(dropRagBag).Count(box => box.cardType == CardType.black);
        dropGoldBox = [];
        dropPlatinumBox = [];
        dropJewelBox = [];
        dropRagBag = [];

        QorDynamicStatusManager.DivideDropItemKindAndId(exBlackCard, out var kind, out var id);
        if (BoxesOf(kind) is { } boxes)
        {
            for (var i = 0; i < black; i++)
                boxes.List.Add(new(CardType.black, id == 0 ? DefaultBox : id, 0));
        }
        foreach (var box in gold.Where(box => box.cardType == CardType.gold))
            SetDropGold(exGoldCards[box.unitId], box.cardType, box.unitId);
        foreach (var box in platinum.Where(box => box.cardType == CardType.platinum))
            SetDropPlatinum(exPlatinumCards[box.unitId], box.cardType, box.unitId);
    }

    /// <summary>The cards played, for the result of a battle without and with the extra wave.</summary>
    public void SetNomalUseCards(JsonTable ht) => ht["kguc"] = UseCardsForServer();

    public void SetExUseCards(JsonTable ht) => ht["kgucex"] = UseCardsForServer();

    public void Resume(JsonTable? ht)
    {
        if (ht is null)
            return;

        var s = new SnapshotPass(ht, Writes: true);
        ExchangeCards(s);
        WriteBoxes(s, "evo_g_gold", dropGoldBox);
        WriteBoxes(s, "evo_g_platinum", dropPlatinumBox);
        WriteBoxes(s, "evo_g_jewel", dropJewelBox);
        WriteBoxes(s, "evo_g_rag", dropRagBag);
    }

    /// <summary>The dealt cards come with the recovery plan.</summary>
    public void Recovery(JsonTable? ht)
    {
        if (ht is null)
            return;

        var s = new SnapshotPass(ht, Writes: false).Optional;
        ExchangeCards(s);
        ReadBoxes(s, "evo_g_gold", ref dropGoldBox, DefaultGold);
        ReadBoxes(s, "evo_g_platinum", ref dropPlatinumBox, DefaultPlatinum);
        ReadBoxes(s, "evo_g_jewel", ref dropJewelBox, DefaultBox);
        ReadBoxes(s, "evo_g_rag", ref dropRagBag, DefaultBox);
    }

    static int[][] NewUseCards() => [.. Enumerable.Range(1, Gamblers).Select(number => new[] { number, 0, 0, 0, 0 })];

    static int GetBoxId(string? data) => ScrambledText.Number(data, 0);

    // Every gambler needs its place, also when the server sends fewer.
    static int[] CompositeBoxs(string? data)
    {
        var items = ScrambledText.Numbers(data);
        if (items.Length < Gamblers)
            Array.Resize(ref items, Gamblers);
        return items;
    }

    static void Add(List<CardBox> boxes, int itemId, int otherwise, CardType type, int unitId) =>
        boxes.Add(new(type, itemId == 0 ? otherwise : itemId, unitId));

    static void WriteBoxes(SnapshotPass s, string key, List<CardBox> boxes)
    {
        if (boxes.Count == 0)
            return;
        int[]? types = [.. boxes.Select(box => (int)box.cardType)];
        int[]? items = [.. boxes.Select(box => box.itemId)];
        int[]? units = [.. boxes.Select(box => box.unitId)];
        s.Ints(key + "_type", ref types);
        s.Ints(key + "_id", ref items);
        s.Ints(key + "_unit", ref units);
    }

    static void ReadBoxes(SnapshotPass s, string key, ref List<CardBox> boxes, int otherwise)
    {
        int[]? types = null;
        int[]? items = null;
        int[]? units = null;
        s.Ints(key + "_type", ref types);
        s.Ints(key + "_id", ref items);
        s.Ints(key + "_unit", ref units);
        if (types is null || items is null || units is null)
            return;
        boxes = [];
        for (var i = 0; i < items.Length; i++)
            Add(boxes, items[i], otherwise, (CardType)types[i], units[i]);
    }

    (List<CardBox> List, int Counter)? BoxesOf(DropItemType kind) => kind switch
    {
        DropItemType.PlatinumBox => (dropPlatinumBox, 0),
        DropItemType.GoldBox => (dropGoldBox, 1),
        DropItemType.JewelBox => (dropJewelBox, 3),
        DropItemType.RagBag => (dropRagBag, 4),
        _ => null,
    };

    string UseCardsForServer() =>
        QorGenericFunction.Instance.RatioEncript($"[{string.Join(',', nomalUseCards.Select(row => $"[{string.Join(',', row)}]"))}]");

    void ExchangeCards(SnapshotPass s)
    {
        string[] keys = ["evo_player_nomal", "evo_friend_nomal", "evo_npc_nomal"];
        for (var i = 0; i < Gamblers; i++)
            s.Counters(keys[i], ref nomalUseCards[i]);
        s.Counters("evo_g_gui", ref playCardsGui);
    }

    /// <summary>Shows the rewards again after an interruption. Each normal card gave the first four.</summary>
    public void RecoveryGUI(QorBattleStageGUI? battleStageGUI)
    {
        foreach (var (type, counter) in (ReadOnlySpan<(DropItemType, int)>)[(DropItemType.ExpWeapon, 2), (DropItemType.ExpAcce, 2),
            (DropItemType.ExpPrincessAcce, 2), (DropItemType.ExpPrincess, 2), (DropItemType.PlatinumBox, 0), (DropItemType.GoldBox, 1),
            (DropItemType.JewelBox, 3), (DropItemType.RagBag, 4)])
        {
            for (var i = 0; i < playCardsGui[counter]; i++)
                battleStageGUI.Alive()?.AddBox(type);
        }
    }
}
