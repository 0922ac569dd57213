namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>Lists the payout of each hand, and the value of the card table's coins.</summary>
public class HandPays : RoomWindow
{
    public void TapPaysButton() => Open();
}
