namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class UltimateInfo
{
    void AddLog(string label, int value) => AddLog(label, value.ToString());

    void AddLog(string label, float value) => AddLog(label, value.ToString("#0.00"));

    public string? GetLog() => log;
}
