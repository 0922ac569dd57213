namespace Vantoria.Game.Data.Player;

/// <summary>The player's state: one for the whole run. Filled from the device when the game starts and when a save slot is logged in.</summary>
public partial class QorUserStatusManager : QorUserDataUpdate
{
    const int DECKS = 10;

    /// <summary>The server's name for a slot whose player was deleted.</summary>
    const string DeletedPlayer = "tarvik";

    static QorUserStatusManager? instance;

    public static QorUserStatusManager Instance => Objects.Only(ref instance);

    protected override void CreationStep()
    {
        instance = this;
        LoadAccounts();
        NewBannerID = Preferences.GetInt(nameof(NewBannerID));
    }

    /// <summary>Reads the data shared by the save slots; called once, when the game starts.</summary>
    public void Init()
    {
        CheckTerminalType();
        LoadSwitches();
        LoadTaps();
    }

    public void CheckTerminalType() => setTerminalType(Preferences.GetString(nameof(TerminalType)) switch
    {
        "iPhone" => TerminalType.iPhone,
        "Android" => TerminalType.Android,
        "WebPlayer" => TerminalType.WebPlayer,
        "NaCl" => TerminalType.NaCl,
        _ => TerminalType.NONE,
    });

    /// <summary>Reads the chosen save slot after its login.</summary>
    public void LoadUserData()
    {
        LoadEffects();
        LoadWorldMap();
        LoadNotices();
        LoadFriends();
        LoadMarks();
        LoadNotifications();
        LoadAppearance();
        LoadListSettings();
        ForceInitRankFilter();
        ForceUpdateTypeFilter_1310();

        CreateStageClearData();
        CreateDeckInfo();
        CreateNPCWeaponInfo();
    }

    public void CreateStageClearData()
    {
        StageDataList = [];
        if (Tables.GetTableData("stagedatas") is not { } stages)
            return;
        for (var row = 0; row < stages.GetDataCount(); row++)
        {
            var stage = new StageStatusStr { StageID = stages.GetIntFromIndex(row, "stagedata_id"), RatioCoin = 100 };
            for (var rank = 0; rank < Run.MaxMissionNum; rank++)
                stage.Mission.Add([0, 0, 0]);
            StageDataList[stage.StageID.ToString()] = stage;
        }
    }

    public void CreateDeckInfo()
    {
        DeckInfo = new QorDeckInfo[DECKS];
        for (var deck = 0; deck < DECKS; deck++)
        {
            DeckInfo[deck] = new();
            DeckInfo[deck].Init();
            DeckInfo[deck].DeckID = deck + 1;
        }
    }

    /// <summary>Gives all members their usual weapons.</summary>
    public void CreateNPCWeaponInfo()
    {
        NPCWeaponInfo = [];
        foreach (var id in Run.CharacterIDList)
            NPCWeaponInfo[id - 1] = new() { ID = id };
    }

    public int GetIconID(int itemID) => Tables.GetIntFromLabel("itemdatas", itemID, "icon");

    /// <summary>True when the slot has a player.</summary>
    public bool IsAnableUserData(int slot) => getUserName(slot) is not ("" or DeletedPlayer);
}
