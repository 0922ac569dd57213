namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A room to which the bunk room may lend its parties. The server hears of them when the player is back there.</summary>
public abstract class BorrowingRoom : RoomScreen
{
    PartyReport Report => field ??= new(this);

    protected override void KeepChanges() => Report.SendParked();
}
