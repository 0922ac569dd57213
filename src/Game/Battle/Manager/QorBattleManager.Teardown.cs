namespace Vantoria.Game.Battle.Manager;

// Battles that are left, begun anew or continued.
public partial class QorBattleManager
{
    /// <summary>Takes down the battle or the preview; there is none so far.</summary>
    public void DestroyBattle(bool stopCoroutine = true) { }

    public void RetryBattle() => throw new NotImplementedException();

    internal void retryBattle2() => throw new NotImplementedException();

    /// <param name="powerUpFlag">Paid with red tickets, which makes the party stronger.</param>
    public void ContinueBattle(bool powerUpFlag) => throw new NotImplementedException();

    internal void MissonFlagSet() => throw new NotImplementedException();

    public void EndBattle() => throw new NotImplementedException();

    internal void goMapSelect() => throw new NotImplementedException();

    internal void inactiveAllPlayer() => throw new NotImplementedException();

    internal void inactivePrincess() => throw new NotImplementedException();

    internal void inactiveFriend() => throw new NotImplementedException();

    internal void DestroyPrincessOrderDatas() => throw new NotImplementedException();

    internal void clearVictoryGuestUnits() => throw new NotImplementedException();

    internal void snedBattleDestroyToAllPlayer() => throw new NotImplementedException();

    internal void snedBattleRetryToAllPlayer() => throw new NotImplementedException();
}
