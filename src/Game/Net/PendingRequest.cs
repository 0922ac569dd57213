namespace Vantoria.Game.Net;

/// <summary>A server action that waits in the queue until it has been answered.</summary>
/// <param name="Type">Selects who reads the reply.</param>
/// <param name="Key">The client key with which <paramref name="Members"/> are scrambled.</param>
/// <param name="Callback">Hears how the request ended.</param>
internal sealed record PendingRequest(string Action, ConnectType Type, JsonTable Members, string Key, NetWorkCallBack Callback);
