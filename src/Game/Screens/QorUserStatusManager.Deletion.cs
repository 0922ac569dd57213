using System.Collections;

namespace Vantoria.Game.Screens;

// Forgetting a player: in memory, on the device, and on the server.
public partial class QorUserStatusManager
{
    /// <summary>For the way back to the login screen; nothing stored changes.</summary>
    public void ClearAllData() => throw new NotImplementedException();

    /// <summary>Deletes what the device keeps of the chosen slot.</summary>
    public void DeleteCharacterData() => throw new NotImplementedException();

    public void DeleteCharacterDataForLogin() => DeleteCharacterData();

    /// <summary>Deletes every player of this device, also on the server.</summary>
    public IEnumerator DeleteAllCharacterData() => throw new NotImplementedException();

    /// <summary>Whether the last deletion of all players was interrupted.</summary>
    public bool CheckResumeDeleteAllCharacterData() => throw new NotImplementedException();

    /// <summary>Tells which players an interrupted deletion has deleted.</summary>
    public void CreateDialogFaildDeleteAllCharacterData() => throw new NotImplementedException();

    public void DataAllCrearInit() => throw new NotImplementedException();

    public void DataAllCrear() => throw new NotImplementedException();

    public void ClearPlayerPrefs() => throw new NotImplementedException();
}
