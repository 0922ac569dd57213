using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>
/// Starts a battle without title, login and server: fills in a player and a friend from the settings of the scene, and plans the battle
/// from tables that the scene carries.
/// </summary>
public partial class QorBattleTest2 : Component
{
    protected const int ChargedTickets = 1000;

    const string SkillSigns = "P_PrincessSKillIcon";

    /// <summary>Areas beyond the last one have its level.</summary>
    const int LevelsPerArea = 11, LastArea = 4, FirstOnPlanets = 200000;

    const int HighestRank = 15;

    /// <summary>One bit for each lesson.</summary>
    protected const string AllLessons = "FFFFFFFFF";

    public int maxFps = 60;

    /// <summary>Above 0: richer shaders are not used.</summary>
    public int shaderLOD;

    public BattleType testBattleType;
    public int testAreaID = 1, testStageID = 1, testStageRank = 1;

    /// <summary>Number of the first wave, from 1.</summary>
    public int startWaveNo = 1;

    public bool exWaveTest;

    /// <summary>Enemy that stands alone in each wave instead of the planned ones; 0: the planned ones.</summary>
    public int onlyEnemyId;

    public int mvpBossHpNum, mvpBossHpRange = 100, mvpBossMetamorphose;

    public string playerName = "名無しさん";
    public int playerLevel = 1;

    /// <summary>The weapon's level is that of all skills too.</summary>
    public int playerWeaponItemId = 10000, playerWeaponItemLevel;

    public int playerAcceItemId, playerAcceItemLevel;
    public int playerPrincessItemId, playerPrincessItemLevel;
    public int playerSupporterID = 2500000, playerSupporterLv = 1;
    public int playerAtk, playerDef, playerHp;

    /// <summary>Calculates the three values above.</summary>
    public bool playerAtkHpAutoCalc = true;

    public int npcJob1 = 1, npcJob2 = 2, npcJob3 = 6, npcJob4 = 8;
    public int npcLevel1 = 1, npcLevel2 = 1, npcLevel3 = 1, npcLevel4 = 1;

    /// <summary>0 leaves a member the strength of its level.</summary>
    public int npcAtk1, npcHp1, npcAtk2, npcHp2, npcAtk3, npcHp3, npcAtk4, npcHp4;

    public string friendName = "フレンド";
    public int friendLevel = 1;
    public int friendWeaponItemId = 10000, friendWeaponItemLevel;
    public int friendAcceItemId, friendAcceItemLevel;
    public int friendPrincessItemId, friendPrincessAcceItemId, friendPrincessItemLevel;
    public int friendSupporterID = 2500000, friendSupporterLv = 1, friendSupporterAtk = 100, friendSupporterHP = 100;
    public int friendAtk, friendDef, friendHp;
    public bool friendAtkHpAutoCalc = true;
    public bool friendFlag = true;

    /// <summary>Who stands at each place, as a share of all chances, the usual ones first: each plan is alike. Below 0 it is left to chance.</summary>
    public float drawnShare = -1;

    /// <summary>Tables that only the server has.</summary>
    public TextAsset? debugDropGroupData, debugStageDropData, debugStageLevelData, debugEnemyPopData, debugEnemyDropData;

    bool takesLevelOfMap;

    protected static QorBattleManager Battle => QorBattleManager.Instance;

    protected int StageId => testStageID + testAreaID * 100;

    protected (int Job, int Level, int Atk, int Hp)[] Members =>
        [
            (npcJob1, npcLevel1, npcAtk1, npcHp1), (npcJob2, npcLevel2, npcAtk2, npcHp2), (npcJob3, npcLevel3, npcAtk3, npcHp3),
            (npcJob4, npcLevel4, npcAtk4, npcHp4),
        ];

    /// <summary>Why there can be no such battle.</summary>
    string? Fault =>
        !Tables.ContainsId("stagedatas", StageId) ? $"There is no stage {StageId}"
        : testStageRank > HighestRank ? $"There is no rank {testStageRank}, only 1 to {HighestRank}"
        : Array.Find(Members, member => member.Job > 0 && !IsCompanion(member.Job)) is { Job: > 0 and var stranger }
            ? $"There is no companion {stranger}"
        : null;

    static bool IsCompanion(int job) => Tables.ContainsId("itemdatas", job) && User.GetItemCategory(job) == 0;

    protected override void CreationStep()
    {
        App.TargetFrameRate = 60;
        if (shaderLOD > 0)
            Shader.MaximumLevel = shaderLOD;
    }

    protected override void StartStep() => StartRoutine(battleTest());

    /// <summary>Begins with a party that suits the stage, or is of this level.</summary>
    public void Begin(int stage, int level, int rank = 1, int kind = 0)
    {
        (testAreaID, testStageID, testStageRank, testBattleType) = (stage / 100, stage % 100, rank, (BattleType)kind);
        SetLevels(level > 0 ? level : Math.Max(LevelsPerArea * Math.Min(testAreaID, LastArea) - 8, 1));
        takesLevelOfMap = level <= 0 && (stage >= FirstOnPlanets || rank > 1);
        // Beginners may neither leave nor continue.
        User.SetTutorialsListAll(AllLessons);
        QorBattleResume.Instance.savingForSnapshot = false;
        Enabled = true;
    }

    /// <summary>Where no wheel is shown, the first in the line is shot.</summary>
    protected override void FrameStep()
    {
        if (Battle is not { battleState: QorBattleManager.BattleState.Battle, Choice.IsOpen: true, nowShotPlayer: null } battle
            || battle.battleRouletteGUI != null)
            return;
        var first = battle.playerUnits.Where(unit => unit != null && unit.nowMode is CharaMode.None or CharaMode.RouletteWait)
            .MaxBy(unit => unit.Transform.Position.Z);
        if (first != null)
            battle.setPlayerID(first.GetID());
    }

    IEnumerator battleTest()
    {
        // The battle takes both away when it is there.
        QorFadeSingleton.Instance.Alive()?.BlackOut(0);
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
        yield return null;
        yield return StartRoutine(LoadWorld());
        if (Fault is { } fault)
        {
            Log.Warn(fault);
            App.Quit();
            yield break;
        }
        Run.SetCharacterIDList();
        yield return null;
        User.CreateNPCWeaponInfo();
        if (takesLevelOfMap && LevelOnMap() is > 0 and var level)
            SetLevels(level);
        setPlayerDebugData();
        User.saveTicket(true, ChargedTickets);
        yield return StartRoutine(LoadSharedBundles());
        SelectStage();
        yield return PrepareBattle();
        yield return StartRoutine(StartBattle());
    }

    void SetLevels(int level) => playerLevel = friendLevel = npcLevel1 = npcLevel2 = npcLevel3 = npcLevel4 = level;

    /// <summary>Planets lie beside the isles, so that their numbers tell nothing about a level; and with each rank it rises.</summary>
    int LevelOnMap() =>
        Tables.GetIntFromLabel("enemys", Tables.GetIntFromLabel("stagedatas", StageId, "stage_boss_id"), "lv_rank" + testStageRank);

    protected virtual IEnumerator PrepareBattle()
    {
        yield break;
    }

    /// <summary>Does the preparations of title and login, with the scene's tables instead of the server's.</summary>
    protected IEnumerator LoadWorld()
    {
        var patches = QorPatchManager.Instance;
        if (patches.patchListResult != QorPatchManager.PatchListResult.Success)
            yield return StartRoutine(patches.WaitLoadPatchList());
        Tables.LoadAllTable();
        yield return StartRoutine(Tables.WaitAllLoading());
        Rules.Categories.Read();
        QorBuff2.InitializeStatic();
        foreach (var (name, key, text) in (ReadOnlySpan<(string, string, TextAsset?)>)
            [("dropgroups", "dropgroup_id", debugDropGroupData), ("stagedrops", "stagedrop_id", debugStageDropData),
                ("enemypops", "enemypop_id", debugEnemyPopData),
            ("stagelvs", "stagelv_id", debugStageLevelData), ("enemydrops", "enemy_id", debugEnemyDropData)])
        {
            if (text != null)
                Tables.LoadTextTable(name, key, text);
        }
    }

    /// <summary>Kept as long as this scene lasts.</summary>
    protected IEnumerator LoadSharedBundles()
    {
        foreach (var bundle in (string[])["P_GUI_Skill", "P_Common"])
            yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundle(bundle));
        // Otherwise these come with the login.
        QorIconManager2.Instance.Alive()?.Init();
        QorSkillIconManager.Instance.Alive()?.Init();
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, SkillSigns, false));
        Run.PrincessSkillIconAtlas = QorPatchManager.Instance.GetAssetBundleObject(Object, SkillSigns) as Atlas;
    }

    protected virtual void SelectStage()
    {
        Run.SelectStageID = StageId;
        Run.SelectStageLV = testStageRank;
        // Stages of the planets are rated by rules of their own, and their guardians are met without missions.
        Run.SelectBattleType = testBattleType != BattleType.NormalBattle ? testBattleType
            : Tables.ContainsId("mst_frontier_stagedatas", StageId * 100 + testStageRank) ? BattleType.FrontierStage
            : Rules.IsGuardianStage(StageId) ? BattleType.FrontierOneTime : testBattleType;
        Run.SelectFriendCode = 0;
    }

    protected IEnumerator StartBattle()
    {
        Battle.InitializeFixedDeckStageBattleData(StageId);
        Battle.LoadAllPlayerAndPrincess(true);
        yield return StartRoutine(Battle.SendBattlePlanning(Object, nameof(DebugBattlePlanning)));
        if (!Battle.IsBattleDataDownload())
        {
            Log.Warn("ステージデータダウンロード失敗！");
            yield break;
        }
        Battle.BattleRules.Set(StageId, testStageRank);
        setNpcDebugData();
        Run.SetVampireDrainAtkPowerRate();
        ShowScreen();
        Battle.StartBattle(StageId, testStageRank, Math.Clamp(startWaveNo, 1, Math.Max(Run.BattleData.GetWaveCount(), 1)) - 1, false);
    }

    /// <summary>The screen alone: the scene manager would start another battle with it.</summary>
    static void ShowScreen()
    {
        if (QorSceneManager.Instance.Alive() is not { } scenes || scenes.ScenePrefab[(int)QorSceneManager.SCENE.BATTLE].Alive() is not { } template)
            return;
        var screen = Instantiate(template, scenes.Root.Transform);
        screen.Transform.Position = Vector3.Zero;
        foreach (var anchor in screen.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = scenes.UICamera;
        scenes.CreateKaiTokuDialogManager();
        (scenes.NowScene, scenes.DrawScene, scenes.DrawObject) = (QorSceneManager.SCENE.BATTLE, screen.Get<QorSceneBase>(), screen);
        // Otherwise the player's settings allow it, after the title.
        Screen.Orientation = Orientation.Auto;
    }

    /// <summary>Nobody has logged in, so there is no map to go back to: the title follows.</summary>
    internal void Leave() => QorSceneManager.Instance.Alive()?.GameRestart(true, QorSceneManager.RestartType.Title);

    /// <summary>Called by name, in place of the request to the server.</summary>
    void DebugBattlePlanning()
    {
        Log.Write("DebugBattlePlanning()");
        Run.BattleData.Init(true);
        // Each of them once.
        Run.BattleData.resultGamblerSlot = [3, 1, 2, 4, 5, 6, 7, 8];
        var flowers = Run.BattleData.GamblerGirlsSlotData;
        (flowers.m_LotResults, flowers.m_LotResultPlatinumBoxFlag, flowers.m_CrownValue) = ([504, 501, 502, 505, 507, 508], 1, 10);
        setBattleData();
        setFriendDebugData();
        Run.BattleData.friendInfo?.RevivalFriendHashData(Run.SelectFriendData);
    }
}
