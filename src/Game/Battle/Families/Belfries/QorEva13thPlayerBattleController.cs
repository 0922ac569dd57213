using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Alder: Four hand bells fly round him while he is on the field. They stop when he rings, and listen.</summary>
public partial class QorEva13thPlayerBattleController : QorEvaPlayerBattleController
{
    public QorEvaRSHopperManager RSHopperManager = new();

    public override void Init()
    {
        base.Init();
        Show(false);
    }

    /// <summary>A unit that wins without having been thrown appears without them.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        Show(IsField() && IsRunning() && !(nowMode == CharaMode.Win && oldmode is CharaMode.Set or CharaMode.ShotWait or CharaMode.RouletteWait));
    }

    protected override IEnumerator Strike(int index, bool isTap)
    {
        RSHopperManager.Pause();
        yield return CutIn(isTap);
        RSHopperManager.Resume();
        GoUsualSkill(index, isTap);
        yield return Attack.WaitBlow();
    }

    void Show(bool on)
    {
        var isNew = RSHopperManager.MyState == QorEvaRSHopperManager.State.None;
        if (isNew)
            RSHopperManager.Init(this);
        // New bells ring at once, also about a tower that still waits in the line.
        if (isNew || on != (RSHopperManager.MyState == QorEvaRSHopperManager.State.Active))
            RSHopperManager.SetEnable(on);
    }
}
