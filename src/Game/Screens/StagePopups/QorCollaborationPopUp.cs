namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells of a partner's game after one of its stages.</summary>
[StillToCome]
public class QorCollaborationPopUp : Component
{
    public void EnabledCollaborationPopUp() { }

    public void DisabledCollaborationPopUp() { }

    public void UpdatePopUp(int StageID) { }

    public void TapCancelButton() { }
}
