namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells of a partner's game after one of its stages.</summary>
public class QorCollaborationPopUp : Component
{
    public void EnabledCollaborationPopUp() => throw new NotImplementedException();

    public void DisabledCollaborationPopUp() => throw new NotImplementedException();

    public void UpdatePopUp(int StageID) => throw new NotImplementedException();

    public void TapCancelButton() => throw new NotImplementedException();
}
