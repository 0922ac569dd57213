namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A pilot whose hits go through energy fields.</summary>
public partial class QorEvaPlayerBattleController : QorPlayerBattleController2
{
    /// <summary>Its hits are stopped by energy fields like those of others.</summary>
    public bool disabledATFieldNeutralize;
}
