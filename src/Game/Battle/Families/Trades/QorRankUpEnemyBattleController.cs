namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>An enemy that fights like a member of the party.</summary>
public partial class QorRankUpEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>From 1 to 5, as the stage's level.</summary>
    public int skillLevel { get; private set; } = 1;
}
