namespace Vantoria.Game.Battle.Units;

/// <summary>Lets an enemy stand up again.</summary>
public partial class QorReviveController
{
    /// <summary>Revivals left.</summary>
    public int CurrentRevivalCount { get; set; }

    /// <summary>The unit's hit points and those of the revivals left.</summary>
    public long CalculateTotalHp(QorBattleController2? bc) => bc == null ? 0 : (long)bc.hpPower;
}
