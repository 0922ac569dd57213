namespace Vantoria.Game.Screens.Pets;

/// <summary>The bowl: pets are fed until they grow.</summary>
[StillToCome]
public partial class QorPetUpGrade : Component
{
    /// <summary>The panel has opened for a pet.</summary>
    public void SetUpGradeScene(int id) { }

    /// <summary>The player has answered what the food costs.</summary>
    public void FinCheckUpGrade(bool ok) { }
}
