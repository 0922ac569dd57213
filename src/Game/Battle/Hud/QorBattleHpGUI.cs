namespace Vantoria.Game.Battle.Hud;

/// <summary>The hit points above a unit.</summary>
public partial class QorBattleHpGUI : Component
{
    /// <summary>How the gauge marks what is special about an enemy.</summary>
    public enum RareType
    {
        None = 0,
        Rare = 1,
        Boss = 2,
        ExBoss = 3,
        ZakoBoss = 4,
        MVPBoss = 5,
        TreasureBox = 6,
        RaidBoss = 7,
        Undead = 8,
    }
}
