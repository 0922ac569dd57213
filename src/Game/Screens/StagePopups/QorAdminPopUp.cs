namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells one or two numbers: of requests, of news.</summary>
public class QorAdminPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledAdminPopUp() => throw new NotImplementedException();

    public void DisabledAdminPopUp() => throw new NotImplementedException();

    public void UpdateAdminPopUp(int title, int text, int val) => throw new NotImplementedException();

    public void UpdateAdminPopUpForFriendPoint(int title, int text, int val, int val2) => throw new NotImplementedException();
}
