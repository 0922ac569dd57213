/*
 * Keeps the list of backgrounds now on show. StartCameraBg prolongs a running one or creates,
 * initialises and lists a new one; the End methods take entries off the list and have them switch
 * themselves off, while deleteAllCameraBg destroys them on the spot. The Notify methods tie this
 * to the course of the battle.
 */
namespace Vantoria.Game.Battle.Cameras;

// Backgrounds that skills and stages show for a while.
public partial class Qor2DCameraController
{
    internal readonly List<QorBattleCameraBG> battleCameraBgList = [];

    /// <param name="sm">Skill manager of the unit that shows it; null for a stage.</param>
    public QorBattleCameraBG? StartCameraBg(SceneObject? bgPrefab, int id, float time, QorSkillManager2? sm, Vector3 spawnPosition)
    {
        if (bgPrefab == null || bgPrefab.Get<QorBattleCameraBG>() is not { } settings)
            return null;
        var battle = QorBattleManager.Instance;
        var stageId = battle != null ? battle.nowStageID : 0;
        if (settings.ignoreAreaIds.Contains(stageId))
            return null;

        // Only the Continue type is prolonged; with any other, several backgrounds may share an
        // id, and EndCameraBg ends them all.
        if (settings.dispType == QorBattleCameraBG.DispType.Continue && Shown(id) is { } running)
        {
            running.ContinueTime(time, sm);
            return running;
        }

        var shown = Instantiate(bgPrefab).Get<QorBattleCameraBG>()!;
        // Waves count from 1 here: index 0 is passed as 1, as is a missing battle.
        shown.Init(nowCamera, Transform, spawnPosition, stageId, battle != null ? battle.nowWaveIndex + 1 : 1, sm.Alive()?.GetTopBattleController());
        shown.bgId = id;
        battleCameraBgList.Add(shown);
        shown.DispOn(time, sm, true);
        return shown;
    }

    public void EndCameraBg(int id)
    {
        for (var i = 0; i < battleCameraBgList.Count; i++)
        {
            // Ending an entry moves the next one into its place, so the index steps back: after
            // removing 1, i becomes 0 and the loop looks at 1 again. Null entries are swept out on
            // the way.
            if (battleCameraBgList[i] == null || battleCameraBgList[i].bgId == id)
                EndCameraBgAt(i--);
        }
    }

    /// <param name="checkIgnoreCancel">Spares backgrounds that outlast the end of a skill.</param>
    public void EndAllCameraBg(bool checkIgnoreCancel)
    {
        for (var i = 0; i < battleCameraBgList.Count; i++)
        {
            if (!checkIgnoreCancel || battleCameraBgList[i] == null || battleCameraBgList[i].dispMode != QorBattleCameraBG.DispMode.IgnoreCancel)
                EndCameraBgAt(i--);
        }
    }

    public void RemoveCameraBg(QorBattleCameraBG bcbg) => battleCameraBgList.Remove(bcbg);

    /// <summary>Removes all backgrounds at once, without fading.</summary>
    void deleteAllCameraBg()
    {
        foreach (var shown in battleCameraBgList)
            Destroy(shown.Alive()?.Object);
        battleCameraBgList.Clear();
    }

    /// <summary>
    /// One that has been told to end no longer counts, even if it is still to be seen.
    /// </summary>
    public bool CheckCameraBgRunning() => battleCameraBgList.Count > 0;

    public void NotifyStartBattle() => deleteAllCameraBg();

    public void NotifyDestroyBattle() => deleteAllCameraBg();

    /// <summary>
    /// False ends those marked IgnoreCancel, too.
    /// </summary>
    public void NotifyNextWaveState() => EndAllCameraBg(false);

    public void NotifyContinueProcess() => EndAllCameraBg(false);

    public void NotifyWinState() { }

    QorBattleCameraBG? Shown(int id)
    {
        foreach (var shown in battleCameraBgList)
        {
            if (shown != null && shown.bgId == id)
                return shown;
        }
        return null;
    }

    void EndCameraBgAt(int index)
    {
        var shown = battleCameraBgList[index];
        // Off the list before it is switched off, so a call of RemoveCameraBg from there finds
        // nothing and shifts no index.
        battleCameraBgList.RemoveAt(index);
        shown.Alive()?.DispOff(true);
    }
}
