namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>A condition for what an enemy does.</summary>
public class QorEnemyAI
{
    public EnemyAI aiType;
    public int aiParameter;
}
