namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows the damage of hits as numbers in the picture.</summary>
public partial class QorBattleDamageGUI : Component
{
    public enum AnimeType
    {
        None = 0,
        Coin = 1,
        Good = 2,
        Bad = 3,
    }
}
