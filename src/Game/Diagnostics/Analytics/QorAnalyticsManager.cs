/*
 * Passes page views on to GoogleUtility and to the log. Instance finds or builds the object that
 * carries the component, and CreationStep opens GoogleUtility if log sending is allowed; if
 * nothing has opened it, a view reaches only the log.
 */
namespace Vantoria.Game.Diagnostics.Analytics;

/// <summary>Records which pages the player opens. For template authors; no template uses it yet.</summary>
public class QorAnalyticsManager : Component
{
    static QorAnalyticsManager? instance;

    public static QorAnalyticsManager Instance
    {
        get
        {
            if (instance == null)
            {
                // Tries an object in the scene, then the built-in template, then an empty object.
                var found = Objects.Find("/AnalyticsManager")
                    ?? Objects.Instantiate(BuiltIn.Load<Template>("AnalyticsManager")) ?? new SceneObject("AnalyticsManager");
                instance = found.Get<QorAnalyticsManager>() ?? found.Add<QorAnalyticsManager>();
            }
            return instance;
        }
    }

    /// <summary>Players are not counted.</summary>
    protected override void CreationStep()
    {
        if (TreasureDataManager.CanSendLog(TreasureDataManager.TdLog.LogInfo))
            GoogleUtility.Open(App.PackageId, new Uri(App.Server.Real).Host);
    }

    public void AnalyticsPageView(string pageTitle, string pagePath)
    {
        // The order changes here: logPageView takes the path before the title.
        GoogleUtility.analytics.Alive()?.logPageView(pagePath, pageTitle);
        QorLogManager.Instance.Alive()?.Log($"{pageTitle}   {pagePath}");
    }

    // Events are not counted.
    public void AnalyticsAddGenericEvent(string obj, string action, int value) { }

    /// <summary>In whole minutes.</summary>
    public string CreatePlayTime() => (int)User.TotalPlayTime / 60 + "min";
}
