namespace Vantoria.Game.Data;

/// <summary>An achievement's id and a value.</summary>
public class QorAchievementData
{
    public int ID;
    public int Data;
}
