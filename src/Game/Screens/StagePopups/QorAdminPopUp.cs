namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells one or two numbers: of requests, of news.</summary>
[StillToCome]
public class QorAdminPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledAdminPopUp() { }

    public void DisabledAdminPopUp() { }

    public void UpdateAdminPopUp(int title, int text, int val) { }

    public void UpdateAdminPopUpForFriendPoint(int title, int text, int val, int val2) { }
}
