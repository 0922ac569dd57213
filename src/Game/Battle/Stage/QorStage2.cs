using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>The stage of one wave: its scenery, the places of its units, its gimmicks, camera and music.</summary>
public partial class QorStage2 : QorAssetBundleCollection
{
    public BattleWaveType battleWaveType;

    /// <summary>From 1.</summary>
    internal int myWaveNumber;

    /// <summary>The players' side and the enemies' side; the camera runs on the line between them.</summary>
    public SceneObject? playerAreaObject, enemyAreaObject;

    /// <summary>For authoring only.</summary>
    public Camera? openingCamera;

    public SceneObject? PrincessAreaObject;

    /// <summary>Where the player's units wait for their kick.</summary>
    public SceneObject? playerComaAreaObject;

    /// <summary>Its collider is the field: the camera shows nothing else, and who leaves it is out.</summary>
    public SceneObject? cameraScreenObject;

    public float cameraMinSize = 11;
    public float cameraMaxSize = 40;
    public float startCameraSize = 11;

    /// <summary>Empty: the music goes on.</summary>
    public string bgmAssetName = "";

    public float bgmVolume = 1;

    public WavePopupType wavePopupType;
    internal StageMode stageMode;
    public QorBGManager.BGMaterialType bgMaterialType;

    /// <summary>Of the camera particles to play at each rank.</summary>
    public int playCameraParticleID, technicalCameraParticleID, ultimateCameraParticleID;

    /// <summary>The enemies' second skills wait until no player's unit acts any more.</summary>
    public bool waitAllPlayerActionForEnemyTurn;

    /// <summary>Seconds before the victory.</summary>
    public float winWaitTime;

    public int customWaveTelopTextId;
    public SceneObject?[] customMiscObjects = [];

    /// <summary>What the camera looks at when the wave starts; null for the enemies' side.</summary>
    public Transform? waveStartCustomCameraTarget;

    public SupporterTimeControll supporterStartControll = new(), supporterActionControll = new();

    /// <summary>Seconds between the steps of a skill preview.</summary>
    public float skillPreViewIntervalTime = 2;

    /// <summary>Steps that a skill preview shows.</summary>
    public bool runSkillPreView2ndAttack, runSkillPreViewResurrection, runSkillPreViewLikeBattle, runSkillPreViewEndTurnBuffPlayer;

    // Prepared, from here on.
    public QorPutEnemy2[] myPutEnemys = [];
    public QorPutCoin2[] myPutCoins = [];
    public QorPutTiara[] myPutTiaras = [];
    public QorPutItem2[] myPutItems = [];
    public QorPutShip[] myPutShips = [];
    public QorPutSupporter2[] myPutSupporters = [];
    public QorWavePrivateObject[] myWavePrivateObjects = [];
    public QorPutAssetObject[] myPutAssetObjects = [];
    public QorSkillPreViewPlayerPut? myPutSkillPreViewPlayer;
    public QorSkillPreViewPrincessPut? myPutSkillPreViewPrincess;
    public QorGimmickBattleController2[] myGimmicks = [];

    /// <summary>The sign that announces the wave; all but the normal one also sound the alarm.</summary>
    public enum WavePopupType
    {
        Normal = 0,
        Boss = 1,
        ExBoss = 2,
        ExShipBonus = 3,
    }

    public enum StageMode
    {
        AllOn = 0,
        AllOff = 1,

        /// <summary>Scenery without anything that takes part in the battle.</summary>
        ArtOnly = 2,
    }

    public enum SupporterCameraMode
    {
        None = 0,
        Character = 1,
        AllAndCharacter = 2,
        AllSupporterAndCharacter = 3,
        AllEnemyAndCharacter = 4,
        AllSupporter = 5,
        AllEnemy = 6,
        TargetObject = 7,
    }

    /// <summary>Creates the units of the wave.</summary>
    public IEnumerator LoadingStageResource(bool recoveryFlag, int stageRank) => throw new NotImplementedException();

    /// <summary>Creates the units of a skill preview.</summary>
    public IEnumerator LoadingStageResourceSkillPreView(int job, int skilllv, bool npc, int equipItemId) => throw new NotImplementedException();

    public void GetAssetBundleList(List<string> abnames) => throw new NotImplementedException();

    public void GetLoadingEnemyAssets(List<string> elist) => throw new NotImplementedException();

    public void SetStageMode(StageMode smode) => throw new NotImplementedException();

    public void dispGimmickParts(bool sw) => throw new NotImplementedException();

    public void DispShip(bool sw) => throw new NotImplementedException();

    /// <summary>An extra wave has a ship.</summary>
    public bool CheckExWaveDispShip() => throw new NotImplementedException();

    public void DispWavePrivateObject(bool sw) => throw new NotImplementedException();

    public void SetCustomProbAssetPath(string customStageACoinAssetPath, string customStageBCoinAssetPath, List<string> customStageItemAssetPaths) =>
        throw new NotImplementedException();

    public void UpdateBgColor(QorAvatarManager.BgShaderType shaderType, float value, Color bgColor, bool valueOneInvisible) =>
        throw new NotImplementedException();

    public void AddBgRenderer(List<Renderer>? renlist) => throw new NotImplementedException();

    public void PlayWaveParticle(bool sw) => throw new NotImplementedException();

    public QorGimmickBattleController2? SearchGimmick(string gname) => throw new NotImplementedException();

    /// <summary>On the line between the two sides, as far along as the position.</summary>
    public Vector3 AdjustPositionBetweenPlayerAndEnemyArea(Vector3 position, bool endless) => throw new NotImplementedException();

    public bool CheckNotEnemyError(List<int> ErrorWaveID, List<int> ErrorPopID, List<int> ErrorEnemyID) => throw new NotImplementedException();

    public bool CheckSubjugationNotEnemyError(List<int> ErrorWaveID, List<int> ErrorPopID, List<int> ErrorEnemyID) =>
        throw new NotImplementedException();

    public void ReleaseLoadingResources() => throw new NotImplementedException();

    public virtual void StartTimeStop() => throw new NotImplementedException();

    public virtual void EndTimeStop() => throw new NotImplementedException();

    public virtual void NotifyStartEnemy2ndSkill() { }

    /// <summary>Time and camera for what supporters do.</summary>
    public class SupporterTimeControll
    {
        /// <summary>Seconds.</summary>
        public float actionWaitTime;

        public SupporterCameraMode cameraMode;
        public Transform? cameraTarget;

        /// <summary>Seconds.</summary>
        public float cameraHokanTime = 0.3f;

        public float cameraSize;
    }
}
