namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Cheers the party on, and does not stay down.</summary>
public partial class QorOuenBanchoPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Whether the last hit will not keep it down; found out before the hit is applied.</summary>
    public bool RevivalCheckResult { get; set; }
}
