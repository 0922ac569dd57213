namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the running treasure challenges.</summary>
public class QorTreasureChallengeSystemPopUp : Component
{
    public void OpenTreasureChallengeListPopUp() => throw new NotImplementedException();

    public void ResumeTCListPopUp() => throw new NotImplementedException();

    public void TapOKButton() => throw new NotImplementedException();
}
