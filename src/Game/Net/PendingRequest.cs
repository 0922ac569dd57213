namespace Vantoria.Game.Net;

/// <summary>A server action that waits in the queue until it has been answered.</summary>
/// <param name="Type">Selects the parser of the reply.</param>
/// <param name="Key">The client key with which <paramref name="Members"/> are scrambled.</param>
/// <param name="Callback">Called with the result of the request.</param>
internal sealed record PendingRequest(string Action, ConnectType Type, JsonTable Members, string Key, NetWorkCallBack Callback)
{
    /// <inheritdoc cref="QorNetWorkVariable.ForRoom"/>
    public bool IsOfRoom { get; init; }
}
