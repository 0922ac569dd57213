namespace Vantoria.Game.Data.Running;

// Changes between the casino and the shop.
public partial class QorCasinoInfo
{
    /// <summary>The casino screen from which the shop was opened.</summary>
    internal CHANGE_TYPE OldSceneType;

    public enum CHANGE_TYPE
    {
        NONE = 0,
        ENTRANCE = 1,
        SLOT = 2,
        POKER = 3,
        PRIZE = 4,
    }

    /// <summary>Remembers where the player is, before the shop takes the screen's place.</summary>
    public void SetTherCurrentCasinoScene() => OldSceneType = Run.Handover.CasinoScreen() ?? OldSceneType;

    /// <summary>The screen that follows the shop is the one from which it was opened.</summary>
    public void SetSceneOfCasinoReturningFromTheTicketPurchase() => Run.Handover.ReturnToCasino(OldSceneType);
}
