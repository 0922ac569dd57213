using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Whoever flies through it turns it, and shuts the lock: the tide waits for this throw and the next.</summary>
public class LockWheel : QorGimmickBattleController2, ITidal
{
    const int Changes = 2;

    public string shutsSkillName = "", opensSkillName = "";

    bool isShut;

    internal override bool TakesBlows => false;

    /// <summary>Called when a unit has come through.</summary>
    public override void SetStandbyMode(bool force)
    {
        if (isShut || TidalWaveStage.Tide.Alive() is not { } tide || QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive()?.nowMode is not (CharaMode.Shot or CharaMode.HitSkill))
            return;
        isShut = true;
        tide.Hold(Changes);
        GoDirectSkill(shutsSkillName, false, false);
    }

    public IEnumerator MeetTide(TideClock tide)
    {
        if (!isShut || tide.IsHeld)
            yield break;
        isShut = false;
        GoDirectSkill(opensSkillName, false, false);
        yield return Wait.Seconds(.3f);
    }

    public override void AfterRecoverySkillUse()
    {
        isShut = TidalWaveStage.Tide.Alive()?.IsHeld == true;
        if (isShut)
            GoDirectSkill(shutsSkillName, false, false);
    }
}
