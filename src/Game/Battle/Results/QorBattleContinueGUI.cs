/*
 * Keeps the answer to the continue offer that is in progress, where the rest of the assembly can
 * read and set it, beside the calls for the ticket count and the ticket shops.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>Offers to continue a lost battle.</summary>
public partial class QorBattleContinueGUI : QorBattleGUIBase
{
    /// <summary>
    /// Starts as None, the enum's zero value, so no answer is pending at first.
    /// </summary>
    internal SelectButtonInfo selectButtonInfo;

    /// <summary>The answer that is being dealt with.</summary>
    public enum SelectButtonInfo
    {
        None = 0,
        TapContinueOk = 1,
        TapOk = 2,
        TapCancel = 3,
        TapKaiToku = 4,
    }

    public void SetTicketCount(int num, bool anime, bool buttonCheck) => throw new NotImplementedException();

    public void OpenTicketShop() => throw new NotImplementedException();

    public void CloseTicketShop() => throw new NotImplementedException();

    public void OpenTicketShopEx() => throw new NotImplementedException();

    public void CloseTicketShopEx() => throw new NotImplementedException();

    public void CloseTicketShopSp() => throw new NotImplementedException();
}
