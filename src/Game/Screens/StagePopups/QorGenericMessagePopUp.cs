namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells what the player may do from now on.</summary>
[StillToCome]
public class QorGenericMessagePopUp : Component
{
    internal int AchievementID;

    public void EnabledGenericMessagePopUp() { }

    public void StartGenericMessage() { }

    public void TapBackKey() { }

    public void CheckTutorialSkipSecond() { }
}
