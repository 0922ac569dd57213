namespace Vantoria.Game.Screens.StageSelect;

/// <summary>State shared by the parts of the screen.</summary>
public partial class QorStageSelectManager
{
    /// <summary>0 in landscape, 1 in portrait.</summary>
    internal int GUIType;

    internal QorStageSelectList.STAGE_TYPE ListStageType;

    DRAW_MAP_TYPE drawMapType;

    public STAGE_PHASE StagePhase { get; set; }
    public STAGE_PHASE OldPhase { get; set; }
    public STAGE_PHASE PopUpPhase { get; set; }

    /// <summary>Other screens ask the run-time state, which outlives the map.</summary>
    public DRAW_MAP_TYPE DrawMapType
    {
        get => drawMapType;
        set => Run.WorldMapDrawType = drawMapType = value;
    }

    /// <summary>The next start of the screen shows the same map.</summary>
    internal void StoreMapType()
    {
        if (SlotMark.Map.Value == (int)DRAW_MAP_TYPE.WORLD_MAP && DrawMapType != DRAW_MAP_TYPE.WORLD_MAP)
            (SlotMark.SailedFrom.Value, SlotMark.StoodAt.Value) = (StageIconBaseMoveManager.StageInSight, User.SelectStageID);
        SlotMark.Map.Value = (int)DrawMapType;
        Preferences.Save();
    }

    public int SelectGalaxyID { get; set; } = 1;

    public int SelectPurchaseStageID { get; set; }
    public int SpecialRaidStageID { get; set; }
    public QorSubjugationStageClass? SelectSubjugationStageClass { get; set; }
    public int ItemMixedAppealID { get; set; }
    public int ItemMixedAppealNum { get; set; }

    /// <summary>Stage whose list of achievements or of drops is open, and the place of the button that opened it.</summary>
    public int AchievementWithStageID { get; set; }
    public Vector3 AchievementWithStageButtonPos { get; set; }
    public int DorpItemWithStageID { get; set; }
    public Vector3 DropItemWithStageButtonPos { get; set; }

    /// <summary>The figures on the map.</summary>
    public QorAvatar? Pet { get; set; }
    public QorAvatar? SearchPet { get; set; }
    public QorAvatar? SpecialRaid { get; set; }

    public List<int> AllEventStageIDList { get; set; } = [];

    /// <summary>The server tells of them, and the tables lack something that they need.</summary>
    internal readonly HashSet<int> BrokenEvents = [];

    public List<int> WeakStageIDList { get; set; } = [];
    public List<int> LimitStageIDList { get; set; } = [];
    public List<int> PreVirwStageIDList { get; set; } = [];
    public List<int> MvpBossStageIDList { get; set; } = [];
    public List<int> CasinoStageIDList { get; set; } = [];
    public List<int> TrueKakuseiStageIDList { get; set; } = [];
    public List<int> CoinDungeonStageIDList { get; set; } = [];
    public List<int> CreatedGroupStageIDList { get; set; } = [];
    public Dictionary<int, int> GroupStageBaseIDList { get; set; } = [];
    public Dictionary<int, List<int>> ChallengeStageIDList { get; set; } = [];
    public Dictionary<int, List<int>> GroupStageIDList { get; set; } = [];
    public Dictionary<int, List<int>> SubjugationStageIDList { get; set; } = [];
    public Dictionary<int, List<int>> CandyCastleStageIDList { get; set; } = [];
    public Dictionary<int, List<int>> GroupExpansionStageIDList { get; set; } = [];
    public Dictionary<int, List<int>> GroupRevisionStageIDList { get; set; } = [];

    /// <summary>Stages of group islands that have been played as often as they may: they have no icon.</summary>
    public Dictionary<int, JsonTable> ClearTwoTimeStageIDListAtGroupIsland { get; set; } = [];
    public Dictionary<string, SceneObject?> EventStageIcon { get; set; } = [];
    public List<int> EventStageIDList { get; set; } = [];
    public List<SceneObject> DestroyEventList { get; set; } = [];

    // Ships, by their key: a hundred for each area and the number of the ship.
    public Dictionary<int, QorAvatar> MapleShipAvaterList { get; set; } = [];
    public Dictionary<int, int> MapleShipStageIDList { get; set; } = [];

    /// <summary>Stages whose newly opened ultimate battles must still be announced.</summary>
    public List<int> UltimateBattleOoenNoticeList { get; set; } = [];

    /// <summary>The stage that stands on the map for each list, and the rotation of the list.</summary>
    public int WeakStageTopID { get; set; }
    public int LimitStageTopID { get; set; }
    public int PreViewStageTopID { get; set; }
    public int MvpBossStageTopID { get; set; }
    public int CasinoStageTopID { get; set; }
    public int TrueKakuseiStageTopID { get; set; }
    public int CoinDungeonStageTopID { get; set; }
    public int WeakStageWeak { get; set; }
    public int LimitStageWeak { get; set; }
    public int PreViewStageWeek { get; set; }
    public int TrueKakuseiStageWeek { get; set; }

    internal (int Top, List<int> Stages)[] ListedStages =>
    [
        (WeakStageTopID, WeakStageIDList), (LimitStageTopID, LimitStageIDList), (PreViewStageTopID, PreVirwStageIDList),
        (MvpBossStageTopID, MvpBossStageIDList), (TrueKakuseiStageTopID, TrueKakuseiStageIDList), (CoinDungeonStageTopID, CoinDungeonStageIDList),
    ];

    /// <summary>Ids of the buttons that open a list instead of a stage.</summary>
    public int WeakButtonID { get; set; } = 888888;
    public int LimitButtonID { get; set; } = 999999;
    public int PreViewButtonID { get; set; } = 777777;
    public int MVPBossButtonID { get; set; } = 666666;
    public int TrueKakuseiButtonID { get; set; } = 55555;
    public int CoinDungeonButtonID { get; set; } = 44444;

    /// <summary>The screen starts up.</summary>
    public bool InitStageSelect { get; set; }
    public bool WaitInitAPI { get; set; }
    public bool WaitCreateEventStage { get; set; }
    public bool WaitCreateSpecialRaid { get; set; }

    /// <summary>The map is asked for again after a long absence: no tap counts meanwhile.</summary>
    public bool IsResume { get; set; }
    public bool IsStartResumeAction { get; set; }
    public bool IsNetWorking { get; set; }
    public bool WaitResume { get; set; }
    public bool NowResume { get; set; }

    /// <summary>The game came back while another screen lay over the map.</summary>
    public bool AfterResume { get; set; }
    public bool ChangeSceneWaitResume { get; set; }
    public bool TimeLimitUpdateFlg { get; set; }

    public bool IsTreasureShipStage { get; set; }
    public bool IsSpecialRadeStage { get; set; }

    /// <summary>The figures have still to cheer or to mourn the last battle.</summary>
    public bool ResultEffect { get; set; }
    public bool BattleResultState { get; set; }
    public bool EndAchievementClear { get; set; }
    public bool DrawItemMasterNotice { get; set; }
    public bool DrawStageConnectNotice { get; set; }
    public bool GotoEquipFromItemMasterNotice { get; set; }
    public bool CreatecoinDungeonStage { get; set; }
    public bool CreateCasinoStage { get; set; }
    public bool CreateSpecialRaid { get; set; }

    /// <summary>The map comes back from another screen.</summary>
    public bool WaitWorldMapSceneReStart { get; set; }
}
