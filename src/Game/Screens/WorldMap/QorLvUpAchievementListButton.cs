namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Leads to the achievements for levels.</summary>
[StillToCome]
public class QorLvUpAchievementListButton : Component
{
    public void UpdateButton() { }
}
