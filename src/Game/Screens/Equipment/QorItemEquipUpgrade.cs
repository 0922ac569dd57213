using System.Collections;

namespace Vantoria.Game.Screens.Equipment;

/// <summary>The screen on which one deck is dressed and improved. What belongs to it opens as panels over the status.</summary>
public partial class QorItemEquipUpgrade : QorItemEquipUpgradeParamater
{
    /// <summary>Seconds after a step within the screen in which nothing is taken.</summary>
    const float CoolDown = 0.31f;

    public QorItemEquipUpGradeActhiveController ActhiveController;

    /// <summary>A panel slides.</summary>
    internal bool WaitEqipChangeTween;

    internal bool WaitBackEffect;

    /// <summary>Taps are ignored.</summary>
    public bool GetWaitBackEffect() => WaitEqipChangeTween || WaitBackEffect;

    public void StartWaitBackEffectOther()
    {
        WaitBackEffect = true;
        StopRoutine(nameof(WaitBackEffectFunction));
        StartRoutine(nameof(WaitBackEffectFunction), WaitBackEffectFunction());
    }

    IEnumerator WaitBackEffectFunction()
    {
        yield return Wait.Seconds(CoolDown);
        WaitBackEffect = false;
    }
}
