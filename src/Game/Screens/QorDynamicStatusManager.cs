namespace Vantoria.Game.Screens;

/// <summary>The state of the current run that is not saved: what was chosen for the next battle and what the server last said about the world.</summary>
public partial class QorDynamicStatusManager : Component
{
    static QorDynamicStatusManager? instance;

    public static QorDynamicStatusManager Instance => Objects.Only(ref instance);

    /// <summary>Forgets the player when the login screen changes the save slot. Tuning and the lists made at login stay.</summary>
    public void ClearAllData() => throw new NotImplementedException();
}
