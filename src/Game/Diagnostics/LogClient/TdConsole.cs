namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>Collects what goes wrong for the developers; nothing is sent so far.</summary>
public class TdConsole : Component
{
    static TdConsole? instance;

    public static TdConsole Instance => Objects.Only(ref instance);

    public void Initialize() { }
}
