namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The item that the player wants to synthesise, at the map's edge.</summary>
[StillToCome]
public class QorTargetItem : Component
{
    public void UpdateTargetItem() { }

    public void RecycleIcon() { }
}
