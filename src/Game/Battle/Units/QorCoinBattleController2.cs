namespace Vantoria.Game.Battle.Units;

/// <summary>A coin on the stage.</summary>
public partial class QorCoinBattleController2 : QorBattleController2
{
    /// <summary>Somebody has taken it.</summary>
    internal bool isHit;
}
