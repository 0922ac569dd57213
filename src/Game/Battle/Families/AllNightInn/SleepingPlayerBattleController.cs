/*
 * Entering dead mode runs the inherited transition first and then force-stops whatever skill the
 * unit is playing.
 */
namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Only naps when it is felled.</summary>
public abstract partial class SleepingPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    public GettingUp Waking = new();

    public override void SetDeadMode()
    {
        base.SetDeadMode();
        ForceStopSkill();
    }
}
