using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Bars over the heads of all that fight, and their weak points.
public partial class QorBattleManager
{
    /// <summary>Seconds for which the icons over units are shown before their weak points appear.</summary>
    const float HeadInfoWeakDelay = 0.1f;

    /// <summary>Default display times in seconds.</summary>
    const float UsualBarTime = 5, UsualWeakPointTime = 3;

    IEnumerator startDispAllCharacterHeadInfo(float delay, float overrideShowTime, float weakdelaytime)
    {
        yield return Wait.Seconds(delay);
        dispAllCharacterHeadInfo(overrideShowTime, weakdelaytime);
    }

    /// <summary>Shows the bars of all that fight, and soon after the weak points.</summary>
    void dispAllCharacterHeadInfo(float overrideShowTime, float weakdelaytime)
    {
        var isGiven = overrideShowTime > 0.1f;
        if (battleHpManagerGUI.Alive() is { } bars)
            ShowBars(bars, isGiven ? overrideShowTime + 0.5f : UsualBarTime);
        battleShotLineManagerGUI.Alive()?.ShowWeakPointTimer(isGiven ? overrideShowTime : UsualWeakPointTime, weakdelaytime);
    }

    void ShowBars(QorBattleHpManagerGUI bars, float time)
    {
        foreach (var unit in enemyUnits)
        {
            if (unit.Alive() is { } enemy && enemy.IsRunning() && enemy.IsShowHpGauge())
                bars.ShowId(enemy.GetID(), time);
        }
        foreach (var unit in supporterUnits)
        {
            if (unit.Alive()?.IsRunning() == true)
                bars.ShowId(unit.GetID(), time);
        }
        foreach (var unit in playerUnits)
        {
            if (unit.Alive()?.IsRunning() == true && WasShot(unit.nowMode))
                bars.ShowId(unit.GetID(), time);
        }
    }

    /// <summary>True after the unit's shot. Until then the roulette shows its hit points.</summary>
    static bool WasShot(CharaMode mode) => mode is CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill
        or CharaMode.FrontBackStep or CharaMode.Transform or CharaMode.Sleep or CharaMode.PreViewShot
        or CharaMode.PreViewSet or CharaMode.Runaway or CharaMode.Resurrection;
}
