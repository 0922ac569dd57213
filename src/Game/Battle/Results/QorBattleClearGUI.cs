using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>What the player has won.</summary>
public partial class QorBattleClearGUI : QorBattleGUIBase
{
    /// <summary>Slides the window out before the score.</summary>
    public PositionTween? EndTween;

    /// <summary>Coins of the bonus for all missions; they count as a part of the coin counter.</summary>
    internal int missionGetCoin;

    /// <summary>The bonus for all missions is being shown.</summary>
    internal bool TicketPeformFlag;

    internal bool DropIncreaseOpenFlag;

    public void Init(int kickCnt, int kickMax, int crownCnt, int crownMax, bool tiara = false) => throw new NotImplementedException();

    public void SetMissionClear2(int stageid, int stagelv) => throw new NotImplementedException();

    public IEnumerator StartStarEvent(int index, float delay) => throw new NotImplementedException();

    public void EnableNextButton(bool flag, bool anim) => throw new NotImplementedException();

    public void TicketGetPerform(int selectStageId, int selectStageLV) => throw new NotImplementedException();

    public int GetCoinCount() => throw new NotImplementedException();

    public void StartEvent(long getcoin, long getRankingCoin, bool addRanking) => throw new NotImplementedException();

    public void ResetExp() => throw new NotImplementedException();

    public void OpenDropIncerease(int ticketNum) => throw new NotImplementedException();

    public void CloseDropIncerease() => throw new NotImplementedException();

    public int GetDropIncreaseUseTicket() => throw new NotImplementedException();

    public void UpdateDropIncreaseEnd() => throw new NotImplementedException();

    public void ticketShopCancel() => throw new NotImplementedException();

    public void UpdateExp(DropItemType type, int count) => throw new NotImplementedException();
}
