namespace Vantoria.Game.Data;

// What the server plans for a battle, and again when an interrupted one goes on.
public partial class QorBattleData2
{
    /// <summary>Fills the record from a plan. The exchange ends as a success, or as an error when the plan cannot be played.</summary>
    public void SetPlan(JsonTable? plan) => throw new NotImplementedException();
}
