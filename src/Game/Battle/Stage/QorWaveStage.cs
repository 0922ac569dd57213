using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>The place of a battle: one stage for each wave, and what they have in common.</summary>
public partial class QorWaveStage : QorAssetBundleCollection
{
    public BattleStageType battleStageType;

    /// <summary>Prepared.</summary>
    public QorBGManager? bgManager;

    /// <summary>In the order of the waves.</summary>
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

    /// <summary>By <see cref="StageItem"/>.</summary>
    public List<string> customStageItemAssetPaths = [];

    /// <summary>By the type of the drop.</summary>
    public SceneObject?[] customDropItemPrefabs = [];

    /// <summary>The gimmicks wait until no player's unit acts any more.</summary>
    public bool waitAllPlayerActionForGimmickTurn;

    public VictoryGuestSupporter[] victoryGuestSupporters = [];

    /// <summary>Seconds that the victory waits after the guests' start.</summary>
    public float victoryGuestWaitTime;

    /// <summary>How the waves beside the present one are drawn.</summary>
    public enum SideDrawType
    {
        /// <summary>As scenery, without anything that takes part in the battle.</summary>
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

    protected override void CreationStep()
    {
        base.CreationStep();
        WaveStageExtensionData = Get<QorWaveStageExtensionData>() ?? Object.Add<QorWaveStageExtensionData>();
    }

    public QorStage2 GetStageScr(int waveIndex) => waveStages[waveIndex];

    public int GetWaveCount() => waveStages.Length;

    /// <summary>Draws this wave, and its neighbours as the stage wants them.</summary>
    public void ActiveWave(int waveIndex, BattleRankType rankType) => throw new NotImplementedException();

    /// <summary>Loads the enemies of all waves.</summary>
    public virtual IEnumerator PreLoadingAllEnemyAssets() => throw new NotImplementedException();

    public virtual void SetCameraParticle(int cameraParticleID) => throw new NotImplementedException();

    public virtual void ResetCameraParticle() => throw new NotImplementedException();

    public virtual void SetBattleRank(BattleRankType rankType) => throw new NotImplementedException();

    public virtual IEnumerator StartInitStage(int waveIndex) { yield break; }

    public virtual void StartNextWave(int waveIndex) { }

    public virtual IEnumerator StartBattle(int waveIndex) { yield break; }

    /// <summary>The gimmicks of the wave act, one after the other.</summary>
    public virtual IEnumerator StartGimmickTurn(int battleTurn, int nowWaveIndex) => throw new NotImplementedException();

    public virtual void Resume(JsonTable ht) { }

    public virtual void Recovery(JsonTable ht) { }

    public virtual void RecoveryFix() { }

    public virtual QorAutoNPCController? CreateAutoNPC(KeyValuePair<QorBattleController2, string> notice, float positionZ) => null;

    public virtual void NotifyBattleContinue() { }

    public void ChangeStageObject(BattleRankType rankType) => throw new NotImplementedException();

    public void DispExShip(int waveIndex) => throw new NotImplementedException();

    public SceneObject? GetCustomDropItemPrefab(int index) => throw new NotImplementedException();

    public string GetItemAssetName(StageItem itemType) => throw new NotImplementedException();

    public string GetCustomStageItemAssetPath(StageItem stageItemType) => throw new NotImplementedException();

    public List<Camera> GetCameraParticleCameras() => throw new NotImplementedException();

    public void SetCameraParticleCameraVisible(bool sw) => throw new NotImplementedException();

    public void StartTimeStop() => throw new NotImplementedException();

    public void EndTimeStop() => throw new NotImplementedException();

    public void SetBgParticle(bool sw) => throw new NotImplementedException();

    public void SkipAnimationForNextWave(int waveIndex) => throw new NotImplementedException();

    public void StartBgValueAnimation(int id, QorAvatarManager.BgShaderType shaderType, float value, float time, Color col, float delay,
        EaseType easeType) => throw new NotImplementedException();

    public void EndBgValueAnimation(int id, float time, float delay, EaseType easeType) => throw new NotImplementedException();

    public void EndBgValueAnimation(float time, float delay, EaseType easeType) => throw new NotImplementedException();

    /// <summary>Someone who appears when the battle is won.</summary>
    public class VictoryGuestSupporter
    {
        public string guestAssetName = "";
        public string victorySkillName = "";

        /// <summary>From the princess.</summary>
        public Vector3 position;

        public float scale = 1;
        public VictoryGuestPopMode popMode;

        /// <summary>Seconds.</summary>
        public float popDelayTime;
    }
}
