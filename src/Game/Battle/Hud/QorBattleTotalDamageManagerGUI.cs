namespace Vantoria.Game.Battle.Hud;

/// <summary>Adds up what a unit takes in one turn.</summary>
public partial class QorBattleTotalDamageManagerGUI : Component
{
    public void Hide() => throw new NotImplementedException();
}
