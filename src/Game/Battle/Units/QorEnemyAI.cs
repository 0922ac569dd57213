namespace Vantoria.Game.Battle.Units;

/// <summary>A condition for what an enemy does.</summary>
public class QorEnemyAI
{
    public EnemyAI aiType;
    public int aiParameter;
}
