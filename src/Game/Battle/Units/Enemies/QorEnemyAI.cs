namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Condition for an action of an enemy.</summary>
public class QorEnemyAI
{
    public EnemyAI aiType;
    public int aiParameter;
}
