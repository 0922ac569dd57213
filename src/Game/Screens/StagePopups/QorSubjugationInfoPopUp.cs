namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Presents the three enemies of a subjugation stage.</summary>
public class QorSubjugationInfoPopUp : Component
{
    public void SelectThreeEnemy() => throw new NotImplementedException();

    public void CheckFriendBonus() => throw new NotImplementedException();

    public void SetUpSubjugationInfoPopUp() => throw new NotImplementedException();

    public void UpdateSubjugationInfo() => throw new NotImplementedException();

    public void CloseSubjugationInfoPopUp() => throw new NotImplementedException();
}
