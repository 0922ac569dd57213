/*
 * Tells whether a condition for an enemy's action holds now, judged by hit points, part groups or
 * battle turn. The kind of condition decides whether the parameter is a percentage, a group number
 * or a turn.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>What an enemy looks at before it chooses its next action.</summary>
public partial class QorBattleController2
{
    /// <summary>
    /// A group that does not exist counts neither as existing nor as broken, because its null
    /// equals neither false nor true.
    /// </summary>
    public bool CheckAIStatus(EnemyAI aiType, int aiParameter) => aiType switch
    {
        EnemyAI.Always => true,
        EnemyAI.HpLessPercent => WholeHpPercent < aiParameter,
        EnemyAI.HpGreaterPercent => WholeHpPercent > aiParameter,
        EnemyAI.PartsExist => PartGroup(aiParameter)?.IsDead() == false,
        EnemyAI.PartsBreake => PartGroup(aiParameter)?.IsDead() == true,
        EnemyAI.TurnEqual => battleTurn == aiParameter,
        EnemyAI.TurnLess => battleTurn < aiParameter,
        EnemyAI.TurnGreater => battleTurn > aiParameter,
        _ => false,
    };

    /// <summary>
    /// The fraction is cut off: a share of 0.299 gives 29, which is less than 30 but not greater
    /// than 29.
    /// </summary>
    int WholeHpPercent => (int)(GetHpPercent() * 100);
}
