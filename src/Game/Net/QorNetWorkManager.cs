namespace Vantoria.Game.Net;

/// <summary>Sends the queued actions to the game server.</summary>
public partial class QorNetWorkManager : QorNetWorkDataSave;
