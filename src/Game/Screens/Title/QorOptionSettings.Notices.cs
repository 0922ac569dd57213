namespace Vantoria.Game.Screens.Title;

// What the player wants to be told.
public partial class QorOptionSettings
{
    /// <summary>1: before a battle the player hears which of his things are mastered.</summary>
    internal int ItemMasterNotice = 1;

    public bool GetItemMasterNotice() => ItemMasterNotice == 1;
}
