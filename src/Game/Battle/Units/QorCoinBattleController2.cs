namespace Vantoria.Game.Battle.Units;

/// <summary>A coin on the stage.</summary>
public partial class QorCoinBattleController2 : QorBattleController2
{
    /// <summary>Its place in the plan of the battle.</summary>
    internal int waveIndex, coinIndex;

    /// <summary>Somebody has taken it.</summary>
    internal bool isHit;
}
