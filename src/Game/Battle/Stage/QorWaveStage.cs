using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>The stage of a battle: one part for each wave, and everything that they share.</summary>
public partial class QorWaveStage : QorAssetBundleCollection
{
    public BattleStageType battleStageType;

    /// <summary>A line about the place, which the battle tells once; 0 without.</summary>
    public int hintText;

    /// <summary>Prepared.</summary>
    public QorBGManager? bgManager;

    /// <summary>Stages in the order of the waves.</summary>
    public QorStage2[] waveStages = [];

    /// <summary>Prepared.</summary>
    public QorCameraParticle[] cameraParticles = [];

    public SideDrawType sideDrawType;

    public string ResultBgmName = "P_BGM_Result";
    public float ResultBgmVolume = 0.5f;

    public StageMaterialType stageMaterialType;
    public QorStageChangeMaterial[] changeMaterialInfos = [];

    /// <summary>Prepared.</summary>
    public QorStageObjectChanger[] changeObjectInfos = [];

    /// <summary>Assets in place of the usual ones; empty for these.</summary>
    public string customStageACoinAssetPath = "", customStageBCoinAssetPath = "";

    /// <summary>Asset paths, indexed by <see cref="StageItem"/>.</summary>
    public List<string> customStageItemAssetPaths = [];

    /// <summary>Prefabs, indexed by the type of the drop.</summary>
    public SceneObject?[] customDropItemPrefabs = [];

    /// <summary>The gimmicks wait until no player's unit acts any more.</summary>
    public bool waitAllPlayerActionForGimmickTurn;

    public VictoryGuestSupporter[] victoryGuestSupporters = [];

    /// <summary>Seconds that the victory waits after the guests' start.</summary>
    public float victoryGuestWaitTime;

    /// <summary>Drawing of the waves beside the present one.</summary>
    public enum SideDrawType
    {
        /// <summary>Draws them as scenery, without units and gimmicks.</summary>
        ArtDraw = 0,

        AllOff = 1,
    }

    public enum StageMaterialType
    {
        Normal = 0,
        Technical = 1,
        Ultimate = 2,
    }

    public enum VictoryGuestPopMode
    {
        None = 0,
        FadeIn = 1,
    }

    public QorWaveStageExtensionData WaveStageExtensionData { get; private set; }

    protected override void editorSetup()
    {
        bgManager = GetBelow<QorBGManager>(inactive: true);
        cameraParticles = GetAllBelow<QorCameraParticle>(inactive: true);
        changeObjectInfos = GetAllBelow<QorStageObjectChanger>(inactive: true);
        QorStageChangeMaterial.Prepare(changeMaterialInfos, Object);
        base.editorSetup();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        WaveStageExtensionData = Get<QorWaveStageExtensionData>() ?? Object.Add<QorWaveStageExtensionData>();
        for (var i = 0; i < waveStages.Length; i++)
        {
            waveStages[i].myWaveNumber = i + 1;
            waveStages[i].SetCustomProbAssetPath(customStageACoinAssetPath, customStageBCoinAssetPath, customStageItemAssetPaths);
        }
    }

    protected override void FrameStep() => ShowBgChange();

    protected override void getAssetBundleNames(List<string> abnames)
    {
        List<string> ofWaves = [];
        foreach (var stage in waveStages)
            stage.Alive()?.GetAssetBundleList(ofWaves);
        abnames.AddRange(ofWaves.Distinct());
        abnames.Add(customStageACoinAssetPath);
        abnames.Add(customStageBCoinAssetPath);
        abnames.AddRange(customStageItemAssetPaths);
        foreach (var guest in victoryGuestSupporters)
        {
            abnames.Add(guest.guestAssetName);
            abnames.Add(guest.victorySkillName);
        }
    }

    public QorStage2 GetStageScr(int waveIndex) => waveStages[waveIndex];

    public int GetWaveCount() => waveStages.Length;

    /// <summary>Loads the figures of all waves, so that no wave has to wait for them.</summary>
    public virtual IEnumerator PreLoadingAllEnemyAssets()
    {
        List<string> figures = [];
        foreach (var stage in waveStages)
            stage.GetLoadingEnemyAssets(figures);
        string[] needed = [.. figures.Distinct()];
        foreach (var figure in needed)
            QorPatchManager.Instance.LoadAssetBundleObject(Object, figure, false);
        foreach (var figure in needed)
        {
            while (!QorPatchManager.Instance.IsDoneAssetBundleObject(figure))
                yield return Wait.FrameEnd;
        }
    }

    /// <summary>Draws this wave, and its neighbours as the stage wants them.</summary>
    public void ActiveWave(int waveIndex)
    {
        var besides = sideDrawType == SideDrawType.ArtDraw ? QorStage2.StageMode.ArtOnly : QorStage2.StageMode.AllOff;
        for (var i = 0; i < waveStages.Length; i++)
        {
            waveStages[i].SetStageMode(Math.Abs(i - waveIndex) switch
            {
                0 => QorStage2.StageMode.AllOn,
                1 => besides,
                _ => QorStage2.StageMode.AllOff,
            });
        }
    }

    public virtual void SetBattleRank(BattleRankType rankType)
    {
        changeStageMaterial(rankType switch
        {
            BattleRankType.Normal => StageMaterialType.Normal,
            BattleRankType.Technical => StageMaterialType.Technical,
            _ => StageMaterialType.Ultimate,
        });
        foreach (var info in changeObjectInfos)
            info.Alive()?.Disp(rankType);
        foreach (var stage in waveStages)
            stage.Alive()?.ForgetAbsent();
    }

    void changeStageMaterial(StageMaterialType stType)
    {
        stageMaterialType = stType;
        foreach (var info in changeMaterialInfos)
            info.Wear((int)stType);
    }

    public void DispExShip(int waveIndex)
    {
        if (waveIndex < GetWaveCount() && sideDrawType == SideDrawType.ArtDraw)
            waveStages[waveIndex].DispShip(true);
    }

    /// <summary>Cancels the animation between this wave and the next.</summary>
    public void SkipAnimationForNextWave(int waveIndex)
    {
        if ((uint)waveIndex < (uint)waveStages.Length && waveStages[waveIndex] is QorStage3 stage)
            stage.CancelAnimationForNextWave();
    }

    // Hooks for special stages.

    public virtual IEnumerator StartInitStage(int waveIndex)
    {
        yield break;
    }

    public virtual void StartNextWave(int waveIndex) { }

    public virtual IEnumerator StartBattle(int waveIndex)
    {
        yield break;
    }

    /// <summary>The gimmicks of the wave act, one after the other.</summary>
    public virtual IEnumerator StartGimmickTurn(int battleTurn, int nowWaveIndex)
    {
        if ((uint)nowWaveIndex >= (uint)waveStages.Length)
            yield break;
        foreach (var gimmick in waveStages[nowWaveIndex].myGimmicks)
        {
            if (gimmick != null)
                yield return StartRoutine(gimmick.WaitForUpdatingByGimmickTurn());
        }
    }

    /// <summary>Writes the stage into the snapshot of the battle.</summary>
    public virtual void Resume(JsonTable ht) { }

    public virtual void Recovery(JsonTable ht) { }

    public virtual void RecoveryFix() { }

    public virtual void NotifyBattleContinue() { }

    /// <summary>Creates the NPC that is summoned for a unit; null when the stage has none of that name.</summary>
    /// <param name="notice">The unit, and the name of the NPC.</param>
    public virtual QorAutoNPCController? CreateAutoNPC(KeyValuePair<QorBattleController2, string> notice, float positionZ) => null;

    /// <summary>Null: the usual one.</summary>
    public SceneObject? GetCustomDropItemPrefab(int index) =>
        (uint)index < (uint)customDropItemPrefabs.Length ? customDropItemPrefabs[index].Alive() : null;

    /// <summary>Empty: the usual one.</summary>
    string GetCustomStageItemAssetPath(StageItem stageItemType) =>
        (uint)stageItemType < (uint)customStageItemAssetPaths.Count ? customStageItemAssetPaths[(int)stageItemType] : "";

    public string GetItemAssetName(StageItem itemType)
    {
        var path = GetCustomStageItemAssetPath(itemType);
        return path == "" && QorBattleManager.Instance is { } battle ? battle.GetStageItemAssetPath(itemType) : path;
    }

    public void StartTimeStop()
    {
        bgManager.Alive()?.StartTimeStop();
        foreach (var stage in waveStages)
            stage.Alive()?.StartTimeStop();
    }

    public void EndTimeStop()
    {
        bgManager.Alive()?.EndTimeStop();
        foreach (var stage in waveStages)
            stage.Alive()?.EndTimeStop();
    }

    /// <summary>A guest who appears after a victory.</summary>
    public class VictoryGuestSupporter
    {
        public string guestAssetName = "";
        public string victorySkillName = "";

        /// <summary>Offset from the princess.</summary>
        public Vector3 position;

        public float scale = 1;
        public VictoryGuestPopMode popMode;

        /// <summary>Seconds.</summary>
        public float popDelayTime;
    }
}
