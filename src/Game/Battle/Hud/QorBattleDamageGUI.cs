namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows the damage of hits as numbers in the picture.</summary>
public partial class QorBattleDamageGUI : Component
{
    public enum DamageType
    {
        /// <summary>Taken by an enemy or a gimmick.</summary>
        EnemyDamage = 0,
        PlayerDamage = 1,
        Recovery = 2,
        Coin = 3,

        /// <summary>Taken by the party at the highest ranks.</summary>
        UltimatePlayerDamage = 4,
    }

    public enum AnimeType
    {
        None = 0,
        Coin = 1,
        Good = 2,
        Bad = 3,
    }
}
