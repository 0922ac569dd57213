namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class EnemyPopInfo2
{
    /// <summary>Logs raw data for debugging.</summary>
    public static void DebugPrintGetinfo(string key, byte[] datas) => Log.Warn($"{key} {string.Join(',', datas)}");
}
