namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells what a stage costs before the player chooses a helper.</summary>
public partial class QorNeedCoinPopUp : Component
{
    public QorStageSelectManager sManager;

    public enum Mode
    {
        Coin = 0,
        Ticket = 1,
        TicketOnly = 2,
        Material = 3,
    }

    public void EnabledNeedCoinPopUp() => throw new NotImplementedException();

    public void DisabledNeeCoinCPopUp() => throw new NotImplementedException();

    public void SetUp(long _coin, bool isSecond) => throw new NotImplementedException();

    public void SetUp(long _coin, Mode mode) => throw new NotImplementedException();

    public void SetNeedNum(int num) => throw new NotImplementedException();

    public void SetInfoTextID(int text_id) => throw new NotImplementedException();
}
