using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Begins a test scene of skills: shows the battle's cameras, and waits for the tables that effects are made from.</summary>
public class QorSkillTest : Component
{
    public int maxFps = 60;

    protected override void CreationStep() => App.TargetFrameRate = maxFps;

    protected override void StartStep()
    {
        var battle = QorBattleManager.Instance;
        battle.battleCameraScr.Alive()?.Object.SetActiveTree(true);
        battle.battle2DCamera.Alive()?.Object.SetActiveTree(true);
        StartRoutine(WaitDataLoad());
    }

    IEnumerator WaitDataLoad()
    {
        yield return StartRoutine(Tables.WaitAllLoading());
        QorBuff2.InitializeStatic();
        Run.SetVampireDrainAtkPowerRate();
    }
}
