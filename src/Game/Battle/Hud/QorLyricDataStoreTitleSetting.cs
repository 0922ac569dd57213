namespace Vantoria.Game.Battle.Hud;

/// <summary>Says which line of a stage's song is its title.</summary>
public class QorLyricDataStoreTitleSetting : Component
{
    public int titleIndex;
}
