namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells what the player may do from now on.</summary>
public class QorGenericMessagePopUp : Component
{
    internal int AchievementID;

    public void EnabledGenericMessagePopUp() => throw new NotImplementedException();

    public void StartGenericMessage() => throw new NotImplementedException();

    public void TapBackKey() => throw new NotImplementedException();

    public void CheckTutorialSkipSecond() => throw new NotImplementedException();
}
