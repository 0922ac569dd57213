using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// After a fatal error, another account or new data everything is taken down and made again.
public partial class QorSceneManager
{
    /// <summary>Called by name when the patch server's content has changed.</summary>
    public void GameRestartPathHashCheck(bool deleteBattleResume) => GameRestart(deleteBattleResume, RestartType.Title);

    /// <summary>Restarts the game at the title or the logo.</summary>
    public void GameRestart(bool deleteBattleResume, RestartType restartType)
    {
        Log.Warn("Game Restart!!!");
        StopRoutines();
        CancelCalls();
        if (deleteBattleResume && QorBattleResume.Instance is { } resume && User is { } player)
            resume.Delete(player.SelectSlot);
        StartRoutine(Restart(restartType == RestartType.Logo ? "RestartLogo" : "Restart"));
    }

    IEnumerator Restart(string sceneName)
    {
        // Prevents running routines from switching to another screen.
        isCreate = true;
        foreach (var room in Objects.All<RoomScreen>())
            room.Abandon();
        if (QorNetWorkManager.Instance.Alive() is { } network)
            yield return network.SendRest();
        uiRoot.Object.SetActive(false);
        if (QorBattleManager.Instance is { battleMode: QorBattleManager.BattleMode.Preview } battle)
            battle.DestroyBattle(true);
        // Real time: a battle may have stopped the game's.
        yield return Wait.RealSeconds(0.1f);

        if (QorPatchManager.Instance is { } patches)
        {
            patches.isAssetBundleUnloadTrue = true;
            patches.AllCancelAndClear();
        }
        if (Tables is { } tables)
            tables.RemoveAllTable();
        foreach (var leftover in ObjectsToDeleteWhenRestart)
        {
            leftover.Alive()?.SetActive(false);
            Destroy(leftover);
        }
        yield return Wait.RealSeconds(0.1f);

        // Resets global settings that a battle changes.
        Time.Scale = 1;
        Input.MultiTouch = true;
        QorLayerCollisionMatrixManager.Instance.SetDefaultLayerCollisionMatrixDatas();
        Scenes.Load(sceneName);
    }
}
