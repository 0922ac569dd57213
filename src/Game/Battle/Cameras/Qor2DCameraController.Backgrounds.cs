namespace Vantoria.Game.Battle.Cameras;

// Backgrounds that skills and stages show for a while.
public partial class Qor2DCameraController
{
    internal readonly List<QorBattleCameraBG> battleCameraBgList = [];

    public QorBattleCameraBG? StartCameraBg(SceneObject? bgPrefab, int id, float time, QorSkillManager2? sm, Vector3 spawnPosition) =>
        throw new NotImplementedException();

    public void EndCameraBg(int id) => throw new NotImplementedException();

    public void EndAllCameraBg(bool checkIgnoreCancel) => throw new NotImplementedException();

    public void RemoveCameraBg(QorBattleCameraBG bcbg) => battleCameraBgList.Remove(bcbg);

    public void deleteAllCameraBg() => throw new NotImplementedException();

    public bool CheckCameraBgRunning() => battleCameraBgList.Count > 0;

    public void NotifyStartBattle() => deleteAllCameraBg();

    public void NotifyDestroyBattle() => deleteAllCameraBg();

    public void NotifyNextWaveState() => EndAllCameraBg(false);

    public void NotifyContinueProcess() => EndAllCameraBg(false);

    public void NotifyWinState() { }
}
