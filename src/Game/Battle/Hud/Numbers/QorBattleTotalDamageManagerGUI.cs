namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>Would add up what a unit takes in one turn; the battle tells it everything, and it shows nothing.</summary>
public partial class QorBattleTotalDamageManagerGUI : Component
{
    public void Hide() { }
}
