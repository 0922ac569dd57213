namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Leads to the achievements for levels.</summary>
public class QorLvUpAchievementListButton : Component
{
    public void UpdateButton() => throw new NotImplementedException();
}
