/*
 * Makes a QorBattleManager whose distances and waiting times are set in code, so that a test can
 * work out when a turn or a wave moves on. PlayerRun uses it as it is, while a test can change
 * single values through the callback.
 */
using Vantoria.Game.Battle.Manager;

namespace Vantoria.Game.Tests;

/// <summary>A battle without the game's scene, and so without its settings: these have round numbers, which tests can reckon with.</summary>
static class PlainBattle
{
    /// <summary>
    /// The times are in seconds and shared by all callers, so a changed value shifts the moments
    /// that their tests wait for.
    /// </summary>
    public static QorBattleManager MakeBattle(this HeadlessRun run, Action<QorBattleManager>? set = null) => run.Make<QorBattleManager>(battle =>
    {
        battle.maxPullDistance = 7;
        battle.gravity = 9.81f;
        battle.shotPower = 6;
        battle.shotCancelDistance = 2;
        battle.playerComaStartZ = 3;
        battle.playerComaIntervalZ = 1.7f;
        battle.coveredStageTime = 0.2f;
        battle.petTosupporterIntervalTime = 0.4f;
        battle.supporterToPlayerIntervalTime = 0.8f;
        battle.playerToEnemyIntervalTime = 0.8f;
        battle.enemyToPlayerIntervalTime = 0.8f;
        battle.gimmickToPlayerIntervalTime = 0.8f;
        battle.nextTurnCameraIntervalTime = 1;
        battle.playerWinIntervalTime = 2;
        battle.turnChangeCameraMoveTime = 0.1f;
        battle.firstWaveTelopDelayTime = 0.8f;
        battle.firstWaveMissionDispWaitTime = 1.5f;
        battle.firstWaveMissionDispTime = 2.5f;
        battle.playerWinCameraStartTime = 1.3f;
        battle.playerWinCameraWaitTime = 1;
        battle.victoryJoyTime = 3;
        battle.enterStateLastWaitTime = 0.5f;
        battle.turnEndIntervalTime = 0.5f;
        // Runs last, so a test's own values win over those above.
        set?.Invoke(battle);
    });
}
