namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>The first row of the pets: the party rides without one.</summary>
public class QorPetRemoveButton : Component
{
    internal QorPartyScene PartyScene;

    public void TapMenu() => PartyScene.TapRemovePetMenu();
}
