using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.Brood;

/// <summary>Has chicks, who fight with it.</summary>
public partial class QorVadedezAvevedBattleController : QorFlightPlayerBattleController
{
    public Chicks chicks = new();
}
