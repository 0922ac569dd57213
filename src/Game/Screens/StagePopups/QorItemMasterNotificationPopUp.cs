namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells the player which equipment has been mastered and can be changed.</summary>
[StillToCome]
public partial class QorItemMasterNotificationPopUp : Component
{
    public PositionTween mTwwen;

    /// <summary>Whose equipment the hint is about.</summary>
    public enum ITEM_MASTER_STATE
    {
        PLAYER_ONLY = 0,
        PRINCESS_ONLY = 1,
        BOTH = 2,
        NONE = 3,
    }

    public void EnabledItemMasterNotificationPopUp() { }

    public void DisabledItemMasterNotificationPopUp() { }

    public void SetUpItemMasterNotificationPopUp(bool weapon, bool accse, bool dress, bool prinncessaccse, bool isTask) { }

    public void TapOKButton() { }

    public void TapMaskClose() { }
}
