/*
 * Sends the taps of the page on: to another page through Go, to a web viewer through Web, to the
 * Google Play achievements and leaderboard, or out of the menu. Web leads to DrawWebView, which
 * holds the open viewer in WebViewerScr until CloseWebView clears it. TapTitle and TapBackButton
 * are the two ways out; both test and set sceneMove, which is not reset here, so whichever comes
 * first shuts out the other.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>The first page of the Other menu.</summary>
public partial class QorOtherScene : QorOtherBase
{
    const int TermsText = 800000909, MoneyText = 800000918, TradeText = 800000949, PrivacyText = 800000950;

    /// <summary>Seconds until the screen is black.</summary>
    const float LeavingTime = 1;

    public string FAQURL = "", InquiryURL = "";
    public SceneObject? WebViewerPrefab;

    WebViewer? WebViewerScr;
    bool NowApplicationPause;

    /// <summary>The menu is being closed.</summary>
    bool sceneMove { get; set; }

    public void TapNewInfo() => Web(Tables.GetStringFromLabel("helpdata", 1, "open_url") ?? "");

    public void TapFAQ() => Web(FAQURL);

    public void TapInquiry() => Web(InquiryURL);

    public void TapRulu() => Web(Text(TermsText));

    // A browser would hide a game that fills the screen.
    public void TapMoney() => Web(Text(MoneyText));

    public void TapSprcific() => Web(Text(TradeText));

    public void TapPrivacy() => Web(Text(PrivacyText));

    public void TapTakeover() => Go(OTHER_TYPE.OT_TAKEOVER);

    public void TapHowToPlay() => Go(OTHER_TYPE.OT_HOWTOPLAY);

    public void TapCopyRight() => Go(OTHER_TYPE.OT_COPYRIGHT);

    public void TapCredit() => Go(OTHER_TYPE.OT_CREDIT);

    public void TapOption() => Go(OTHER_TYPE.OT_OPTION_TOP);

    public void TapDataDelete() => Go(OTHER_TYPE.OT_DATA_DELETE);

    public void TapProfile() => Go(OTHER_TYPE.OT_PROFILE);

    public void TapCollection() => Go(OtherMainScene!.Collection);

    void TapAchievement()
    {
        QorLogManager.Instance.Alive()?.Log("TapAchievement");
        QorGooglePlayGameServiceManager.Instance.ShowAchievements();
    }

    void TapLeaderBoard()
    {
        QorLogManager.Instance.Alive()?.Log("TapLeaderBoard");
        QorGooglePlayGameServiceManager.Instance.ShowLeaderBoard();
    }

    public void TapTitle()
    {
        if (IsPlayPerform() || sceneMove)
            return;
        sceneMove = true;
        // Taps and the back button are cut off at once, because the restart comes only after
        // LeavingTime, when the screen is black.
        EnableBoxColider(false);
        EnableBackButtonCollider(false);
        QorFadeSingleton.Instance.BlackOut(Run.FadeTime);
        CallLater(nameof(TitleBack), LeavingTime);
    }

    public void TitleBack() => QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);

    public void DrawWebView(string url)
    {
        // While a viewer is open, another request is dropped, so two never lie on top of each
        // other.
        if (WebViewerPrefab == null || WebViewerScr != null || Instantiate(WebViewerPrefab, Transform).Get<WebViewer>() is not { } page)
            return;
        // Stored before StartWebView, so that CloseWebView finds the reference to clear even if it
        // were called at once.
        WebViewerScr = page;
        page.Url = url;
        page.StartWebView(CloseWebView);
    }

    public void CloseWebView() => WebViewerScr = null;

    public override void TapBackButton()
    {
        if (IsWaiting || sceneMove || OtherMainScene.Alive()?.GetSceneMove() == true)
            return;
        // An open viewer takes the back button for itself: the press closes it and the menu stays,
        // so leaving needs a further press.
        if (WebViewerScr.Alive() is { } page)
        {
            page.CloseDestroy();
            return;
        }
        PlayBackSound();
        sceneMove = true;
        OtherMainScene.Alive()?.Leave();
    }

    public override void LayoutSetting(SCREEN_ACPECT screenAcpect)
    {
        base.LayoutSetting(screenAcpect);
        WebViewerScr.Alive()?.UpdateinlineWebView();
    }

    protected override void PauseStep(bool paused)
    {
        // NowApplicationPause still holds the state from the previous call here, so this is true
        // only on a return from a pause. The assignment must stay below the test.
        if (!paused && NowApplicationPause)
            WebViewerScr.Alive()?.Close();
        NowApplicationPause = paused;
    }

    void Web(string address)
    {
        if (!IsPlayPerform())
            DrawWebView(address);
    }

    static string Text(int id) => Tables.GetText(id);
}
