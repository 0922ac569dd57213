namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The anvil: materials are beaten into a thing.</summary>
[StillToCome]
public partial class QorItemUpGrade : Component
{
    /// <summary>The panel has opened for a thing.</summary>
    public void SetUpGradeScene(int id) { }

    /// <summary>The player has answered what the upgrade costs.</summary>
    public void FinCheckUpGrade(bool ok) { }
}
