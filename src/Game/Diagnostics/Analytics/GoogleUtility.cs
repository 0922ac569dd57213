namespace Vantoria.Game.Diagnostics.Analytics;

/// <summary>Counts pages for the makers of the game; nothing is counted so far.</summary>
public class GoogleUtility : Component
{
    public static GoogleUtility? analytics;

    public void logPageView(string page, string pageTitle) { }
}
