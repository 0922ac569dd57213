namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>A habit of an enemy that needs no class of its own for it.</summary>
public abstract class QorVersatileEnemyFieldData : Component
{
    public abstract IEnumerable<string> GetAssetBundleNames();

    /// <summary>Skill that replaces the enemy's attack; empty for the usual one.</summary>
    public abstract string ChooseSkill(QorVersatileEnemyBattleController unit);
}
