namespace Vantoria.Game.Battle.Hud;

/// <summary>The bar of a unit's hit points, with its name and effects.</summary>
public partial class QorBattleHpGUI : Component
{
    public enum HpType
    {
        Player = 0,
        Enemy = 1,
        Boss = 2,
        BossMVP = 3,

        /// <summary>On nobody's side.</summary>
        ThirdForce = 4,
    }

    /// <summary>Of an enemy, by its rarity.</summary>
    public enum RareType : byte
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

    /// <summary>For so many seconds.</summary>
    public void Show(bool sw, float dispTime) { }

    /// <summary>Shows the unit's name and attribute anew.</summary>
    public void ReInit(QorBattleController2 bc) => throw new NotImplementedException();
}
