/*
 * Declares the calls for aiming the shot line at a unit and for adding, showing, timing and
 * removing weak point marks; each body throws NotImplementedException, so a caller gets that
 * exception and no state changes.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>The line that shows where a shot will go.</summary>
public partial class QorBattleShotLineManagerGUI : QorBattleGUIBase
{
    public void SetTarget(QorPlayerBattleController2 unit) => throw new NotImplementedException();

    public void ResetTarget() => throw new NotImplementedException();

    public void Tap() => throw new NotImplementedException();

    public void ShowWeakPoint() => throw new NotImplementedException();

    public void ShowWeakPointTimer(float disptime, float delaytime) => throw new NotImplementedException();

    public void DelWeakPoint(int id) => throw new NotImplementedException();

    public void AddWeakPoint(QorBattleController2 unit, Transform target) => throw new NotImplementedException();

    public void HideWeakPoint() => throw new NotImplementedException();

    public void DelAllShotLine() => throw new NotImplementedException();

    public void DelAllWeakPoint() => throw new NotImplementedException();
}
