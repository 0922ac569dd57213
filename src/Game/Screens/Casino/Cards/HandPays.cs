namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>Lists the payout of each hand today, and the value of the card table's coins.</summary>
public class HandPays : RoomWindow
{
    /// <summary>From one pair on.</summary>
    public Label[] Factors = [];

    public void TapPaysButton()
    {
        for (var i = 0; i < Factors.Length; i++)
            Factors[i].Text = $"×{QorCasinoPokerScene.PayOf((POKER_RESULT)(i + 1))}";
        Open();
    }
}
