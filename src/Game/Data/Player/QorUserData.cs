namespace Vantoria.Game.Data.Player;

/// <summary>
/// The player's state that outlives one screen: the three save slots, the character, its party and items, currencies, progress,
/// marks and list settings. The user status manager is the one instance; nothing else holds a copy.
/// Plain fields are what the server tells: its replies write them, and a battle changes them ahead of its reply. All else is changed by
/// operations only.
/// </summary>
public partial class QorUserData : Component
{
    internal const int SLOTS = 3;

    public string AppVersion = "0.0.1";

    /// <summary>Version on the title screen.</summary>
    public string ViewAppVersion = "5.4.1";

    /// <summary>Replaces every login id in debug builds.</summary>
    public string DebugLoginID = "";

    // Text ids of the names of titles, and the one that stands for a title outside them.
    public int MinTitleID = 9100000;
    public int MaxTitleID = 9108054;
    public int DefaultTitleID = 9104000;

    public int StartEventStageID = 9001;
    public bool UseGooglePlayGameService;

    internal string[] LoginID { get; private protected set; } = ["", "", ""];

    /// <summary>The install id.</summary>
    private protected string? UIID;

    internal TerminalType TerminalType { get; private protected set; }
    private protected int BGM = 1;
    private protected int SE = 1;
    internal float TotalPlayTime { get; private protected set; }
    private protected string?[] UserName = new string?[SLOTS];
    internal int UserType = 1;

    internal QorCharacterInfo? CharaInfo = new();

    /// <summary>Ten decks, made when a slot is loaded.</summary>
    internal QorDeckInfo[]? DeckInfo { get; private protected set; }

    /// <summary>Weapons of members by job id minus 1.</summary>
    internal Dictionary<int, QorNPCWeaponClass.NPCWeaponStr> NPCWeaponInfo { get; private protected set; } = [];

    internal Dictionary<int, QorInventoryInfo> InventoryInfoDict { get; private protected set; } = [];
    internal List<int> TitleNameList = [];
    private protected List<int> NPCList = [];
    internal List<int> SkillLevel = [];
    internal List<int> TSkillLevel = [];
    internal List<int> HSkillLevel = [];
    internal List<int> DouwaSkillLevel = [];
    private protected int MaxSupporterInventoryNum = 6;

    // Whether the lists derived from the inventory must be made again.
    private protected bool UpdateMasterItemList = true;
    private protected bool UpdateEvolutionItemList = true;

    internal long Gold;
    internal int ChargedTicketNum;
    internal int ContinueTicketNum;
    internal int GoldTicketNum;
    internal int NavigatingTicketNum;

    /// <summary>White tickets, including free ones.</summary>
    internal int FriendPoint;

    internal int GoldHammerNum;
    internal int IronHammerCanUseCount;
    internal int EventIronHammerCanUseCount;
    internal long IronHammerResetTime;
    internal int IronHammerEventInfo;
    internal long MaterialPoint { get; private protected set; }
    internal List<int> PoolEXP = [];
    internal long CasinoMedal;
    internal long PlumoraPoint;
    internal int QZExchangeremainingNumber;

    internal int TitleNameID;

    int selectSlot = -1;

    /// <summary>The chosen save slot, -1 while none is chosen.</summary>
    internal int SelectSlot
    {
        get => selectSlot;
        set
        {
            if (selectSlot == value)
                return;
            selectSlot = value;
            ForgetValuesReadOnDemand();
        }
    }

    private protected void ForgetPossessions()
    {
        CharaInfo = null;
        InventoryInfoDict.Clear();
        TitleNameList = [];
        NPCList = [];
        SkillLevel = [];
        TSkillLevel = [];
        HSkillLevel = [];
        DouwaSkillLevel = [];
        PoolEXP = [];
        Gold = MaterialPoint = CasinoMedal = PlumoraPoint = IronHammerResetTime = 0;
        ChargedTicketNum = ContinueTicketNum = GoldTicketNum = NavigatingTicketNum = FriendPoint = 0;
        GoldHammerNum = IronHammerCanUseCount = EventIronHammerCanUseCount = IronHammerEventInfo = QZExchangeremainingNumber = 0;
        TitleNameID = 0;
    }
}
