namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Hands over the salary of an achievement.</summary>
[StillToCome]
public class QorAchievementClearPopUp : Component
{
    internal bool ItemGetEndPerform;

    public void EnabledAchievementClearPopUp() { }

    public void StartAcievementClear() { }

    public void TapBackKey() { }
}
