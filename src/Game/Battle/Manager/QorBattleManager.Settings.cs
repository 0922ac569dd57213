namespace Vantoria.Game.Battle.Manager;

// Settings that the scene may change: times in seconds, shot distances in stage units.
public partial class QorBattleManager
{
    /// <summary>Greatest distance from a unit at which a tap hits it.</summary>
    public float tapRadius2 = 0.15f;

    public float minPullDistance = 0.1f, maxPullDistance;

    /// <summary>Acceleration in units per second squared. Small objects look weightless with a low value.</summary>
    public float gravity;

    /// <summary>Force for each unit of pull.</summary>
    public float shotPower;

    /// <summary>Degrees added to the direction of a shot.</summary>
    public float shotHoseiAngle = 5;

    /// <summary>A shorter pull takes the shot back.</summary>
    public float shotCancelDistance;

    /// <summary>Places of the waiting line behind the princess.</summary>
    public float playerComaStartZ, playerComaIntervalZ;

    /// <summary>Waits behind the loading screen, in seconds: after the first effects were made, and before the stage is seen.</summary>
    public float warmupEndTime = 0.1f, coveredStageTime;

    public float battleStartIntervalTime = 1;
    public float petTosupporterIntervalTime;
    public float supporterToPlayerIntervalTime;
    public float playerToEnemyIntervalTime;
    public float enemyToPlayerIntervalTime;
    public float gimmickToPlayerIntervalTime;
    public float nextTurnCameraIntervalTime;
    public float playerWinIntervalTime;
    public float playerLoseIntervalTime = 2;
    public float turnChangeCameraMoveTime;
    public float gimmickTurnCameraIntervalTime = 0.3f;
    public float deadDropIntervalTime = 3;
    public float firstWaveTelopDelayTime;
    public float firstWaveBossTelopWaitTime = 3;
    public float firstWaveMissionDispWaitTime;
    public float firstWaveMissionDispTime;
    public float playerWinCameraStartTime, playerWinCameraWaitTime;

    /// <summary>How long the winners rejoice together before the windows come.</summary>
    public float victoryJoyTime;

    public float clearMissionStartStartTime = 1, clearMissionStartDelayTime = 0.5f;
    public float exBossTelopWaitTime = 1.7f;
    public float enterStateBossWarningWaitTime = 0.6f;
    public float enterStateLastWaitTime;
    public float enterStateLastBossDelayTime = 0.5f;
    public float turnEndIntervalTime;
    public float nextWaveWinWaitTime = 0.5f;
    public float turnEndBuffStartTime = 1, turnEndBuffEndWaitTime = 0.5f;

    /// <summary>Texts of two special wins.</summary>
    public int patissierWinMessageID = 2080000, vadirolSakuraWinMessageID = 2080002;

    /// <summary>Effects of the princess's joy and anger.</summary>
    public SceneObject? princessYoroPrefab, princessPunPrefab;

    /// <summary>Runs when the pet's master stands up again.</summary>
    public string petResurrectionSkill = "";

    internal float oneMoreAttackPowerRate = 1;

    public float winSoundVolume = 1, loseSoundVolume = 1;

    /// <summary>Start-up texts with lists of jobs and stages.</summary>
    public int ZUBO_WAIT_MINOS_NPC_ID = 800001801, ZUBO_WAIT_MINOS_PLAYER_ID = 800001802;
    public int PO_WAIT_MINUS_NPC_ID = 800001803, PO_WAIT_MINUS_PLAYER_ID = 800001804;
    public int NOT_CONTINUE_STAGE_ID = 800001805;

    /// <summary>Points for a hit with an equal, a stronger and a weaker attribute.</summary>
    public int AttributeNormalPoint = 5, AttributeGoodPoint = -10, AttributeBadPoint = 20;

    /// <summary>Damage rates of an old attribute against a new one.</summary>
    public float AttributeOldToNewRate50 = 0.5f;

    /// <summary>Columns that name the attributes against which a new one is strong.</summary>
    public int NewAttributeSettingDataColumnCount = QorGenericFunction.NewAttributeColumns;

    public int NewAttributeTypeNone;

    /// <summary>The lowest id of the light and dark attributes.</summary>
    public int NewAttributeTypeMinId = QorGenericFunction.FirstNewAttribute;
}
