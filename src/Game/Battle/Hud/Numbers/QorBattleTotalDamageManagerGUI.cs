namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>Receives all damage of a turn from the battle, but shows nothing.</summary>
public partial class QorBattleTotalDamageManagerGUI : Component
{
    public void Hide() { }
}
