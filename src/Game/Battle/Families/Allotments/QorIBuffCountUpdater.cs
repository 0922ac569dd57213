namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>A unit with shields, charges or other counts of its own, which it shows on its bar.</summary>
public interface QorIBuffCountUpdater
{
    /// <summary>Asked in each frame while the unit can be seen.</summary>
    void UpdateBuffCount(QorBattleHpGUI gui);
}
