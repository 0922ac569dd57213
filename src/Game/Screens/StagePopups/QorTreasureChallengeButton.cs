namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A running treasure challenge at the map's edge.</summary>
[StillToCome]
public class QorTreasureChallengeButton : Component
{
    internal bool nowCanOpen;

    public void TapTreasureChallengeButton() { }
}
