namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Puts the special raid's monster on the map.</summary>
[StillToCome]
public class QorSpecialRaidController : Component
{
    public void CreateSpecialRaidStage() { }
}
