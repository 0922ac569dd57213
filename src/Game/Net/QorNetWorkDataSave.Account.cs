namespace Vantoria.Game.Net;

// The save slots, the account and the start of the game.
public partial class QorNetWorkDataSave
{
    internal void SaveSlotData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveLogin(JsonTable reply) => throw new NotImplementedException();

    internal void SaveStartGameData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveReStartGameData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveQuestListData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveNameChange(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTakeoverView(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTakeoverRun(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTakeoverViewForTitle(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetServerTime(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetDelPassGp(JsonTable reply) => throw new NotImplementedException();
}
