namespace Vantoria.Server.Wire;

/// <summary>Thrown by a rule that a request breaks: the player's state stays as it was before the request.</summary>
internal sealed class Refused(Code code) : Exception($"refused with {(int)code}")
{
    public Code Code { get; } = code;
}
