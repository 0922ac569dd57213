using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// How a battle goes from one state to the next.
public partial class QorBattleManager
{
    /// <summary>The only way into another state. The state's routine has run up to its first wait when this returns.</summary>
    public void changeBattleState(BattleState state) => throw new NotImplementedException();

    IEnumerator waitChangeBattleState(BattleState state, float time)
    {
        yield return Wait.Seconds(time);
        changeBattleState(state);
    }

    /// <summary>Ends whatever runs for a state or a turn, but not the routine that ends it by this.</summary>
    internal void stopAllBattleStateCoroutine() => throw new NotImplementedException();

    internal void stopTutorialCoroutine() => throw new NotImplementedException();

    public void StopCoroutineForAutoNPC() => throw new NotImplementedException();
}
