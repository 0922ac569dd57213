namespace Vantoria.Game.Battle.Manager;

// Settings that the scene may change: times in seconds, shot distances in stage units.
public partial class QorBattleManager
{
    /// <summary>Greatest distance from a unit at which a tap hits it.</summary>
    public float tapRadius2 = 0.15f;

    public float minPullDistance = 0.1f, maxPullDistance = 7;

    /// <summary>Acceleration in units per second squared. Small objects look weightless with a low value.</summary>
    public float gravity = 9.81f;

    /// <summary>Force for each unit of pull.</summary>
    public float shotPower = 6;

    /// <summary>Degrees added to the direction of a shot.</summary>
    public float shotHoseiAngle = 5;

    /// <summary>A shorter pull takes the shot back.</summary>
    public float shotCancelDistance = 2;

    /// <summary>Places of the waiting line behind the princess.</summary>
    public float playerComaStartZ = 3, playerComaIntervalZ = 1.7f;

    /// <summary>Waits behind the loading screen, in seconds: after the first effects were made, and before the stage is seen.</summary>
    public float warmupEndTime = 0.1f, coveredStageTime = 0.2f;

    public float battleStartIntervalTime = 1;
    public float petTosupporterIntervalTime = 0.4f;
    public float supporterToPlayerIntervalTime = 0.8f;
    public float playerToEnemyIntervalTime = 0.8f;
    public float enemyToPlayerIntervalTime = 0.8f;
    public float gimmickToPlayerIntervalTime = 0.8f;
    public float nextTurnCameraIntervalTime = 1;
    public float playerWinIntervalTime = 2;
    public float playerLoseIntervalTime = 2;
    public float turnChangeCameraMoveTime = 0.1f;
    public float gimmickTurnCameraIntervalTime = 0.3f;
    public float deadDropIntervalTime = 3;
    public float firstWaveTelopDelayTime = 0.8f;
    public float firstWaveBossTelopWaitTime = 3;
    public float firstWaveMissionDispWaitTime = 1.5f;
    public float firstWaveMissionDispTime = 2.5f;
    public float playerWinCameraStartTime = 1.3f, playerWinCameraWaitTime = 1;

    /// <summary>How long the winners rejoice together before the windows come.</summary>
    public float victoryJoyTime = 3;

    public float clearMissionStartStartTime = 1, clearMissionStartDelayTime = 0.5f;
    public float exBossTelopWaitTime = 1.7f;
    public float enterStateBossWarningWaitTime = 0.6f;
    public float enterStateLastWaitTime = 0.5f;
    public float enterStateLastBossDelayTime = 0.5f;
    public float turnEndIntervalTime = 0.5f;
    public float nextWaveWinWaitTime = 0.5f;
    public float turnEndBuffStartTime = 1, turnEndBuffEndWaitTime = 0.5f;

    public float winSoundVolume = 1, loseSoundVolume = 1;

    /// <summary>Start-up texts with lists of jobs and stages.</summary>
    public int ZUBO_WAIT_MINOS_NPC_ID = 800001801, ZUBO_WAIT_MINOS_PLAYER_ID = 800001802;
    public int PO_WAIT_MINUS_NPC_ID = 800001803, PO_WAIT_MINUS_PLAYER_ID = 800001804;
    public int NOT_CONTINUE_STAGE_ID = 800001805;

    /// <summary>Moments on the game clock before which a turn, and the gimmicks' turn, may not end.</summary>
    internal float turnEndMinimumTime, gimmick2ndAttackIntervalTime;
}
