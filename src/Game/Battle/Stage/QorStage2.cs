namespace Vantoria.Game.Battle.Stage;

/// <summary>The stage of one wave: its scenery, the places of its units, its gimmicks, camera and music.</summary>
public partial class QorStage2 : QorAssetBundleCollection
{
    public BattleWaveType battleWaveType;

    /// <summary>Number of the wave, from 1.</summary>
    internal int myWaveNumber;

    /// <summary>The players' side and the enemies' side; the camera runs on the line between them.</summary>
    public SceneObject? playerAreaObject, enemyAreaObject;

    /// <summary>Camera for authoring only.</summary>
    public Camera? openingCamera;

    public SceneObject? PrincessAreaObject;

    /// <summary>Place of the line in which the player's units wait for their kick.</summary>
    public SceneObject? playerComaAreaObject;

    /// <summary>Its collider limits the camera's picture, and units that leave it are out.</summary>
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

    /// <summary>Ids of the camera particles for each rank.</summary>
    public int playCameraParticleID, technicalCameraParticleID, ultimateCameraParticleID;

    /// <summary>The enemies' second skills wait until no player's unit acts any more.</summary>
    public bool waitAllPlayerActionForEnemyTurn;

    /// <summary>Seconds before the victory.</summary>
    public float winWaitTime;

    public int customWaveTelopTextId;
    public SceneObject?[] customMiscObjects = [];

    /// <summary>Target of the camera at the start of the wave; null for the enemies' side.</summary>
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

    protected override void editorSetup()
    {
        myPutEnemys = GetAllBelow<QorPutEnemy2>(inactive: true);
        myPutCoins = GetAllBelow<QorPutCoin2>(inactive: true);
        myPutTiaras = GetAllBelow<QorPutTiara>(inactive: true);
        myPutItems = GetAllBelow<QorPutItem2>(inactive: true);
        myPutShips = GetAllBelow<QorPutShip>(inactive: true);
        myPutSupporters = GetAllBelow<QorPutSupporter2>(inactive: true);
        myWavePrivateObjects = GetAllBelow<QorWavePrivateObject>(inactive: true);
        myPutAssetObjects = GetAllBelow<QorPutAssetObject>(inactive: true);
        myPutSkillPreViewPlayer = GetBelow<QorSkillPreViewPlayerPut>(inactive: true);
        myPutSkillPreViewPrincess = GetBelow<QorSkillPreViewPrincessPut>(inactive: true);
        myGimmicks = GetAllBelow<QorGimmickBattleController2>(inactive: true);
        WarnOfSameNames();
        PrepareLook();
        base.editorSetup();
    }

    /// <summary>Places and gimmicks of other ranks: what they stand in has been taken out of the stage.</summary>
    internal void ForgetAbsent()
    {
        myPutEnemys = Array.FindAll(myPutEnemys, BelongsHere);
        myGimmicks = Array.FindAll(myGimmicks, BelongsHere);
    }

    // The wave itself may be hidden still, and hides its parts meanwhile.
    bool BelongsHere(Component? part)
    {
        for (var place = part.Alive()?.Transform.Parent; place != null && place != Transform; place = place.Parent)
            if (!place.Object.ActiveSelf)
                return false;
        return true;
    }

    // Skills and snapshots look for a gimmick by its name.
    void WarnOfSameNames()
    {
        foreach (var same in myGimmicks.Where(gimmick => gimmick.myAvatar == null).GroupBy(gimmick => gimmick.Name).Where(same => same.Count() > 1))
            Log.Warn($"ステージ:{Name} のギミック[{same.Key}]と同じ名前が {same.Count()}箇所あり重複しています！別々の名前を付けるようにして下さい。");
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        openingCamera.Alive()?.Object.SetActive(false);
        SortRenderers();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var put in myPutEnemys)
            abnames.AddRange(put.GetAssetBundleNames());
    }

    /// <summary>Adds the assets of this wave to those that the stage loads.</summary>
    public void GetAssetBundleList(List<string> abnames)
    {
        if (bgmAssetName != "")
            abnames.Add(bgmAssetName);
        foreach (var put in myPutAssetObjects)
        {
            if (put.putAssetObjectPath != "")
                abnames.Add(put.putAssetObjectPath);
        }
        foreach (var gimmick in myGimmicks)
            abnames.AddRange(gimmick.useAssetBundleNames);
    }

    /// <summary>The figures of the enemies and supporters that the battle has planned.</summary>
    public void GetLoadingEnemyAssets(List<string> elist)
    {
        foreach (var put in myPutEnemys)
        {
            var id = QorDynamicStatusManager.Instance.BattleData.GetEnemyID(myWaveNumber - 1, put.popID);
            if (id != 0)
                AddFigure(elist, id, PutPoint.UnknownEnemy);
        }
        foreach (var put in myPutSupporters)
            AddFigure(elist, put.popEnemyID, PutPoint.UnknownSupporter);
    }

    static void AddFigure(List<string> elist, int id, string warning)
    {
        if (PutPoint.Enemies is not { } enemies || !enemies.ContainsId(id))
            Log.Warn(warning + id);
        else if (enemies.GetStringFromId(id, "enemy_name") is { Length: > 0 } figure)
            elist.Add(figure);
    }

    public void ReleaseLoadingResources()
    {
        foreach (var put in myPutEnemys)
            QorPatchManager.Instance.ReleaseAssetBundleObject(put.Object);
    }

    public void SetCustomProbAssetPath(string customStageACoinAssetPath, string customStageBCoinAssetPath, List<string> customStageItemAssetPaths)
    {
        foreach (var put in myPutItems)
        {
            if ((int)put.putItemType < customStageItemAssetPaths.Count)
                put.SetItemAssetPath(put.putItemType, customStageItemAssetPaths[(int)put.putItemType]);
        }
        foreach (var put in myPutCoins)
        {
            put.SetCoinAssetPath(StageCoin.TypeA, customStageACoinAssetPath);
            put.SetCoinAssetPath(StageCoin.TypeB, customStageBCoinAssetPath);
        }
    }

    public QorGimmickBattleController2? SearchGimmick(string gname) =>
        Array.Find(myGimmicks, gimmick => gimmick != null && gimmick.Name == gname);

    /// <summary>Projects a position onto the line between the two sides.</summary>
    /// <param name="endless">Keeps the place and takes only the height of the line, which goes on beyond the two sides.</param>
    public Vector3 AdjustPositionBetweenPlayerAndEnemyArea(Vector3 position, bool endless)
    {
        if (playerAreaObject == null || enemyAreaObject == null)
            return position;
        var (start, end) = (playerAreaObject.Transform.Position, enemyAreaObject.Transform.Position);
        if (endless)
            return position with { Y = start.Y + (end.Y - start.Y) / (end.Z - start.Z) * (position.Z - start.Z) };
        var length = Vector3.Distance(start, end);
        return Maths.Lerp(start, end, length > 0 ? (position.Z - start.Z) / length : 0);
    }

    /// <summary>Between the players' second skills and the enemies'.</summary>
    public virtual void NotifyStartEnemy2ndSkill() { }

    /// <summary>Times and camera settings for the supporters' actions.</summary>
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
