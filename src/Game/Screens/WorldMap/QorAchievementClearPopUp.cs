namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Hands over the salary of an achievement.</summary>
public class QorAchievementClearPopUp : Component
{
    internal bool ItemGetEndPerform;

    public void EnabledAchievementClearPopUp() => throw new NotImplementedException();

    public void StartAcievementClear() => throw new NotImplementedException();

    public void TapBackKey() => throw new NotImplementedException();
}
