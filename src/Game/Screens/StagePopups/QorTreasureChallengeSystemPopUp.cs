/*
 * Takes calls to open, resume and confirm a list, each with an empty body.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the running treasure challenges.</summary>
[StillToCome]
public class QorTreasureChallengeSystemPopUp : Component
{
    public void OpenTreasureChallengeListPopUp() { }

    public void ResumeTCListPopUp() { }

    public void TapOKButton() { }
}
