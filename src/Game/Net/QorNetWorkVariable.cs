namespace Vantoria.Game.Net;

/// <summary>What the connection to the game server knows.</summary>
public class QorNetWorkVariable : Component
{
    static QorNetWorkManager? instance;

    public static QorNetWorkManager Instance => Objects.Only(ref instance);
}
