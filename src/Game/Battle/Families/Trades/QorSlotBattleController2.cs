namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A slot machine that fights.</summary>
[StillToCome]
public partial class QorSlotBattleController2 : QorBattleController2
{
    /// <summary>The reels stand; asked by their sound.</summary>
    public bool isReelStopState(bool is_kakuhen) => true;
}
