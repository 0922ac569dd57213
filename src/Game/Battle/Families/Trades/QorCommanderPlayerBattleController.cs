namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Something heavy drops on the foe that it watches.</summary>
[StillToCome]
public partial class QorCommanderPlayerBattleController : QorEvolvedPlayerBattleController
{
    internal float skillEndTime;
}
