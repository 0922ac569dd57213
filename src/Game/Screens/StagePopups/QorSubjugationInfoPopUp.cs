namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Presents the three enemies of a subjugation stage.</summary>
[StillToCome]
public class QorSubjugationInfoPopUp : Component
{
    public void SelectThreeEnemy() { }

    public void CheckFriendBonus() { }

    public void SetUpSubjugationInfoPopUp() { }

    public void UpdateSubjugationInfo() { }

    public void CloseSubjugationInfoPopUp() { }
}
