using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Woken on dry sand, a crab pinches after each throw, until the flood rocks it to sleep again.</summary>
public class TideCrab : QorHiddenGimmickBattleController2, ITidal
{
    const float PinchTime = 1;

    public string pinchesSkillName = "";

    public bool Awaits(TideClock tide) => nowMode == CharaMode.Standby && !tide.IsHigh;

    public IEnumerator MeetTide(TideClock tide)
    {
        if (nowMode != CharaMode.Standby)
            yield break;
        if (tide.IsHigh)
        {
            SetSleepMode(false);
            yield break;
        }
        GoDirectSkill(pinchesSkillName, false, false);
        yield return Wait.Seconds(PinchTime);
    }
}
