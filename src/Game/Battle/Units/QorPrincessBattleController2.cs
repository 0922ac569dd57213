namespace Vantoria.Game.Battle.Units;

/// <summary>The princess, who is shot together with a unit and strengthens the party.</summary>
public partial class QorPrincessBattleController2 : QorBattleController2
{
    internal PrincessOrderStates m_PrincessOrderState;

    /// <summary>How far an order to the princess has come.</summary>
    public enum PrincessOrderStates
    {
        None = 0,
        WaitForShot = 1,
        Shot = 2,
    }

    public PrincessOrderStates PrincessOrderState => m_PrincessOrderState;
}
