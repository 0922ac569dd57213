using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Bars over the heads of all that fight, and their weak points, which are shown for a while.</summary>
internal sealed class HeadInfo(QorBattleManager battle)
{
    const float UsualBarTime = 5, UsualWeakPointTime = 3;

    readonly BattleField field = battle.Field;

    public IEnumerator ShowLater(float delay)
    {
        yield return Wait.Seconds(delay);
        Show();
    }

    /// <param name="seconds">Without it each is shown as long as usual.</param>
    /// <param name="weakPointDelay">Seconds until the weak points follow.</param>
    public void Show(float? seconds = null, float weakPointDelay = 0.1f)
    {
        ShowBars(seconds + 0.5f ?? UsualBarTime);
        battle.battleShotLineManagerGUI.Alive()?.ShowWeakPointTimer(seconds ?? UsualWeakPointTime, weakPointDelay);
    }

    void ShowBars(float seconds)
    {
        if (battle.battleHpManagerGUI.Alive() is not { } bars)
            return;
        foreach (var unit in field.Enemies)
        {
            if (unit.Alive() is { } enemy && enemy.IsRunning() && enemy.IsShowHpGauge())
                bars.ShowId(enemy.GetID(), seconds);
        }
        foreach (var unit in field.Supporters)
        {
            if (unit.Alive()?.IsRunning() == true)
                bars.ShowId(unit.GetID(), seconds);
        }
        foreach (var unit in field.Party)
        {
            if (unit.Alive()?.IsRunning() == true && WasShot(unit.nowMode))
                bars.ShowId(unit.GetID(), seconds);
        }
    }

    /// <summary>True after the unit's shot. Until then the roulette shows its hit points.</summary>
    static bool WasShot(CharaMode mode) => mode is CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill
        or CharaMode.FrontBackStep or CharaMode.Transform or CharaMode.Sleep or CharaMode.PreViewShot
        or CharaMode.PreViewSet or CharaMode.Runaway or CharaMode.Resurrection;
}
