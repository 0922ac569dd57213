namespace Vantoria.Game.Data.Player;

/// <summary>An achievement's id and a value. Nothing uses it yet.</summary>
public class QorAchievementData
{
    public int ID;
    public int Data;
}
