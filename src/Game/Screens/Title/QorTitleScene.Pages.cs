/*
 * Opens web pages over the title and decides what the back button closes. OpenWebView raises
 * openWebViewer, loads the tables and then creates the viewer, which calls CloseWebView at its end
 * to lower the flag again. The menu and the banner read that flag too, so it has to cover the
 * whole time from tap to close.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

// Pages over the title, and the way back from them.
public partial class QorTitleScene
{
    const int QuitText = 2000000001, QuitTitle = 2000000002;

    public SceneObject? WebViewTemplate;
    public QorRulePopup? RulePopup;
    public QorTitleMenu? TitleMenu;
    public QorIDCheck? IDCheck;
    public QorGetDelPassCode? getDelPassCode;

    /// <summary>True from the tap until the page is closed.</summary>
    internal bool openWebViewer;

    WebViewer? WebViewerScr;

    public void TapMore()
    {
        if (openWebViewer || tapScreenFlag)
            return;
        User.SetTapMoreNum();
        OpenWebView(Run.TarvikMobileURL);
    }

    /// <summary>The tables first: the page's frame has texts.</summary>
    IEnumerator WaitDrawWebView(string url)
    {
        yield return startLoadPatch();
        DrawWebView(url);
    }

    public void DrawWebView(string url)
    {
        WebViewerScr = Instantiate(WebViewTemplate!, Transform).Get<WebViewer>()!;
        WebViewerScr.Url = url;
        WebViewerScr.StartWebView(CloseWebView);
    }

    public void CloseWebView()
    {
        // The reference goes along with the flag; a viewer left here would take the next press of
        // the back button.
        WebViewerScr = null;
        openWebViewer = false;
        DispMask(false);
    }

    public void inputBackButtonEvent()
    {
        if (PopUps.CheckDrawPopUp())
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        // The first match wins, and one press closes one thing. The quit question comes last, only
        // when no page is open, nothing loads and the game isn't starting.
        if (WebViewerScr.Alive() is { } page)
            page.CloseDestroy();
        else if (IDCheck.Alive() is { } check && (check.DrawIDList || check.isNetworking))
            check.CloseIDCheck();
        else if (TitleMenu.Alive() is { IsOpen: true } menu)
            menu.Close();
        else if (TitleMenu.Alive() is { DrawWAarning: true } warning)
            warning.TapWarningCancelButton();
        else if (getDelPassCode.Alive() is { } code && (code.DrawCode || code.isNetworking))
            code.CloseDelPassCode();
        else if (TitleMenu.Alive()?.IsLoading != true && !openWebViewer && !tapScreenFlag && RulePopup.Alive()?.WebViewerScr == null)
            PopUps.CreateDialog(DialogType.YES_NO, AnswerQuit, QuitText, QuitTitle, null);
    }

    void OpenWebView(string url)
    {
        // Set before the routine, because loading the tables can take a while and a second tap
        // would otherwise open a second page.
        openWebViewer = true;
        StartRoutine(WaitDrawWebView(url));
    }

    static void AnswerQuit(CallBackType answer)
    {
        PopUps.RemoveDialog();
        if (answer == CallBackType.YES)
            App.Quit();
    }
}
