namespace Vantoria.Game.Net;

/// <summary>Writes the server's replies into the state of the game.</summary>
public partial class QorNetWorkDataSave : QorNetWorkAPI;
