namespace Vantoria.Game.Net;

// A battle's plan, recovery, report and end.
public partial class QorNetWorkDataSave
{
    internal void SaveBattlePlanning(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBattleRecovery(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBattleResult(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBattleAbort(JsonTable reply) => throw new NotImplementedException();
}
