namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Does not stay down.</summary>
[StillToCome]
public partial class QorOuenBanchoEnemyBattleController : QorRankUpEnemyBattleController
{
    /// <summary>By the stage's rank.</summary>
    public class StatusRankData
    {
        public int RevivalCount;

        /// <summary>Percent of its hit points.</summary>
        public int RevivalValue = 100;
    }
}
