namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The item that the player wants to synthesise, at the map's edge.</summary>
public class QorTargetItem : Component
{
    public void UpdateTargetItem() => throw new NotImplementedException();

    public void RecycleIcon() => throw new NotImplementedException();
}
