namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStartGame
{
    /// <summary>Names this installation, and by it the three save slots, towards the server.</summary>
    public void CreateUIID()
    {
        var (player, id) = (User, Rules.CreateUIID());
        if (id == "")
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, ErrorCallBack, NoInstallId, null);
            return;
        }
        player.setUIID(id);
        for (var slot = 0; slot < player.LoginID.Length; slot++)
            player.setLoginID($"{id}-{slot + 1}", slot);
        QorCryptPlayerPrefs.Instance.Alive()?.SetCryptKey(id);
    }
}
