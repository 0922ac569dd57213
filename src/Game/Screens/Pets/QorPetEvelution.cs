namespace Vantoria.Game.Screens.Pets;

/// <summary>A pet and a material become another pet.</summary>
[StillToCome]
public partial class QorPetEvelution : Component
{
    /// <summary>The panel has opened for a pet.</summary>
    public void SetEvolutionScene(int id) { }
}
