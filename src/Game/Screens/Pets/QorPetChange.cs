namespace Vantoria.Game.Screens.Pets;

/// <summary>The baskets of all pets, of which one comes along.</summary>
[StillToCome]
public partial class QorPetChange : Component, ILoftPanel
{
    /// <summary>The panel has opened.</summary>
    public void UpdatePetChange() { }

    bool ILoftPanel.CloseWindow() => false;

    public void TapBackButton() { }
}
