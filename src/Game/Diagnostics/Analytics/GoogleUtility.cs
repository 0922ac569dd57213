/*
 * Turns each page view into the address of one web request and sends these addresses one at a
 * time. Open has to come first: it creates the component and takes over what an earlier run left
 * unsent. logPageView goes through sendRequest, which builds the address, puts it in _requestQueue
 * and starts processRequestQueue, where _queueIsProcessing keeps a second sender from running
 * beside the first. On pause and on quitting the queue moves into the preferences, and on resuming
 * it moves back.
 */
using System.Collections;
using System.Net;
using System.Security.Cryptography;
using WebRequest = Vantoria.Engine.WebRequest;

namespace Vantoria.Game.Diagnostics.Analytics;

/// <summary>Counts page views of developers. Each view is a request; failed ones are repeated with the next view, also in a later run.</summary>
public class GoogleUtility : Component
{
    /// <summary>
    /// Renaming a key abandons what is stored under it on the device: waiting requests, the known
    /// visitor or the count of views.
    /// </summary>
    const string _unfinishedRequestsPrefsKey = "_GAUnfinishedRequests", _persistancePrefsKey = "_GAPlayerMemory",
        _visitCountPrefsKey = "_GAVisitCount";
    /// <summary>
    /// Cannot occur inside the encoded fields of an address, since UrlEncode turns | into %7C.
    /// </summary>
    const string _archivedURLSeperator = "||~||";

    /// <summary>Limits the file when a player is offline for days.</summary>
    const int MostWaiting = 1000;

    /// <summary>
    /// Null until Open has run, so callers must allow for that.
    /// </summary>
    public static GoogleUtility? analytics;

    /// <summary>Otherwise each page has a visitor of its own.</summary>
    public bool rememberPlayerBetweenSessions = true;

    public string trackingCode = "", domain = "";

    /// <summary>Real seconds for one request.</summary>
    public float wwwTimeout = 15;

    /// <summary>
    /// Holds complete addresses, so a repeated request still carries the count and time of its own
    /// view.
    /// </summary>
    readonly Queue<string> _requestQueue = new();
    bool _queueIsProcessing;
    int _domainHash;

    /// <summary>The game's own server, where it is in this run.</summary>
    static string BaseUrl => App.Server.Real + "__utm.gif?";

    /// <summary>Once for the whole run.</summary>
    public static void Open(string trackingCode, string domain)
    {
        // A later call changes nothing, even with another code or domain.
        if (analytics.Alive() != null)
            return;
        analytics = new SceneObject("PageViews") { KeepOverScenes = true }.Add<GoogleUtility>();
        (analytics.trackingCode, analytics.domain, analytics._domainHash) = (trackingCode, domain, HashDomain(domain));
        analytics.resurrectQueue();
    }

    protected override void PauseStep(bool paused)
    {
        // Saves already on pause, because an app in the background may be ended without another
        // call.
        if (paused)
            persistQueue();
        else
            resurrectQueue();
    }

    /// <summary>
    /// After a pause the queue is usually empty here; persistQueue then leaves the text saved on
    /// pause as it is.
    /// </summary>
    protected override void QuitStep() => persistQueue();

    public void logPageView(string page) => logPageView(page, page);

    public void logPageView(string page, string pageTitle) => sendRequest(page, pageTitle, "");

    void logEvent(string page, string pageTitle, string category, string action) =>
        sendRequest(page, pageTitle, $"5({category}*{action})");

    /// <summary>
    /// For example, Shop, Buy, Gem and 3 become 5(Shop*Buy*Gem)(3).
    /// </summary>
    void logEvent(string page, string pageTitle, string category, string action, string label, int value) =>
        sendRequest(page, pageTitle, $"5({category}*{action}*{label})({value})");

    void sendRequest(string page, string pageTitle, string happened)
    {
        // Counted when the view happens, whether or not its request succeeds.
        var visits = Preferences.GetInt(_visitCountPrefsKey) + 1;
        Preferences.SetInt(_visitCountPrefsKey, visits);
        var cookie = $"__utma={Visitor()}{visits};+__utmz={_domainHash}.{Clock.Unix}.1.1.utmcsr=(direct)|utmccn=(direct)|utmcmd=(none);";
        var path = page.StartsWith('/') ? page : "/" + page;
        var address = $"{BaseUrl}utmwv=4.8.8&utmn={AnyNumber()}&utmhn={WebUtility.UrlEncode(domain)}&utmcs=UTF-8&utmsr={Screen.Width}x{Screen.Height}"
            + $"&utmsc=24-bit&utmul=en-us&utmje=0&utmfl=-&utmdt={WebUtility.UrlEncode(pageTitle)}&utmhid={AnyNumber()}&utmr=-"
            + $"&utmp={WebUtility.UrlEncode(path)}&utmac={trackingCode}&utmcc={WebUtility.UrlEncode(cookie)}";
        if (happened != "")
            address += $"&utme={WebUtility.UrlEncode(happened)}&utmt=event";
        Add(address);
        StartRoutine(processRequestQueue());
    }

    /// <summary>Ends with a full stop, behind which the number of views follows.</summary>
    string Visitor()
    {
        var known = rememberPlayerBetweenSessions ? Preferences.GetString(_persistancePrefsKey) : "";
        if (known != "")
            return known;
        var now = Clock.Unix;
        // With hash 7, random number 42 and time 100 this is "7.42.100.100.100."; view 3 then
        // sends "7.42.100.100.100.3".
        var visitor = $"{_domainHash}.{AnyNumber()}.{now}.{now}.{now}.";
        if (rememberPlayerBetweenSessions)
            Preferences.SetString(_persistancePrefsKey, visitor);
        return visitor;
    }

    /// <summary>One after the other; the first that fails waits behind the others, and all wait for the next view.</summary>
    IEnumerator processRequestQueue()
    {
        // The routine already running also takes addresses added meanwhile, so this one can end.
        if (_queueIsProcessing)
            yield break;
        _queueIsProcessing = true;
        while (_requestQueue.TryDequeue(out var address))
        {
            using var request = WebRequest.Get(address);
            request.TimeLimit = wwwTimeout;
            yield return request.Send();
            if (request.Error == null)
                continue;
            Add(address);
            // Without this, a device that is offline would try the same addresses over and over.
            break;
        }
        _queueIsProcessing = false;
    }

    void persistQueue()
    {
        if (_requestQueue.Count == 0)
            return;
        // The queue is cleared afterwards because the text now holds its addresses; otherwise
        // resurrectQueue would add them a second time.
        Preferences.SetString(_unfinishedRequestsPrefsKey, string.Join(_archivedURLSeperator, _requestQueue));
        _requestQueue.Clear();
    }

    void resurrectQueue()
    {
        var kept = Preferences.GetString(_unfinishedRequestsPrefsKey);
        if (kept == "")
            return;
        foreach (var address in kept.Split(_archivedURLSeperator, StringSplitOptions.RemoveEmptyEntries))
            Add(address);
        // Emptied at once, so that the next resume does not load the same requests again.
        Preferences.SetString(_unfinishedRequestsPrefsKey, "");
        StartRoutine(processRequestQueue());
    }

    void Add(string address)
    {
        // A full queue gives up its oldest address for the new one.
        if (_requestQueue.Count == MostWaiting)
            _requestQueue.Dequeue();
        _requestQueue.Enqueue(address);
    }

    // Not the battle's random numbers: analytics must not change the battle.
    static int AnyNumber() => RandomNumberGenerator.GetInt32(1_000_000_000);

    static int HashDomain(string text)
    {
        var hash = 0;
        foreach (var letter in text.Reverse())
        {
            // Keeps 28 bits of the shifted hash, then folds bits 21 to 27 back into the lowest
            // ones. "ab" starts with b, giving 1605730; a makes it 104356065, whose top bits are
            // 49, and the result is 104356048. An empty text gives 0.
            hash = (hash << 6 & 0xFFFFFFF) + letter + (letter << 14);
            if ((hash >> 21 & 0x7F) is not 0 and var top)
                hash ^= top;
        }
        return hash;
    }
}
