namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>What each hand pays, and what the coins of the card table are worth.</summary>
public class HandPays : RoomWindow
{
    public void TapPaysButton() => Open();
}
