namespace Vantoria.Game.Data.Player;

/// <summary>A local notification to schedule.</summary>
public class QorFreeWordNotificationClass
{
    public string title = "";
    public string text = "";

    /// <summary>Year, month, day, hour and minute as digits.</summary>
    public string time = "";

    public int param;
}
