namespace Vantoria.Game.Screens.Title;

/// <summary>
/// Asks for the player's agreement before anything is sent: to the terms of use and the privacy policy at once, or to a new version of the policy.
/// </summary>
public class QorRulePopup : Component
{
    public static int RULE_LINK_TXT_ID = 800000909, POLICY_LINK_TXT_ID = 800002011;

    /// <summary>Seconds until the pop-up is out of sight.</summary>
    const float ClosingTime = 0.31f;

    public QorTitleScene ScrTitleScene;
    public Tweener ShowTween;
    public List<Label> textLabel = [];
    public int[] lableTextID = [800000900, 800000902, 800000904, 800000905, 800000906, 800002010, 800002012, 800002013, 800000903, 800000901];
    public SceneObject? RulesObject, RulesButton, PrivacyPolicyObject, PrivacyPolicyButton, WebViewTemplate;

    /// <summary>Another language was chosen on it: the title begins again in that one, and opens it by itself.</summary>
    internal static bool ComesAgain;

    internal WebViewer? WebViewerScr;

    POPUP_TYPE PopupType;
    bool NowApplicationPause;

    /// <summary>From being shown until the player agrees; a second tap changes nothing.</summary>
    bool IsOpen;

    public enum POPUP_TYPE
    {
        RULES = 0,
        PRIVACYPOLICY = 1,
    }

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    bool AreRules => PopupType == POPUP_TYPE.RULES;

    int Heading => AreRules ? 800000900 : 800000903;

    public void ShowRulePopup(POPUP_TYPE _type)
    {
        (PopupType, IsOpen) = (_type, true);
        Object.SetActive(true);
        ScrTitleScene.DispMask(true);
        for (var i = 0; i < textLabel.Count; i++)
            textLabel[i].Text = Tables.GetText(lableTextID[i]);
        foreach (var part in (ReadOnlySpan<SceneObject?>)[RulesObject, RulesButton])
            part.Alive()?.SetActive(AreRules);
        foreach (var part in (ReadOnlySpan<SceneObject?>)[PrivacyPolicyObject, PrivacyPolicyButton])
            part.Alive()?.SetActive(!AreRules);
        ShowTween.Play();
    }

    void CloseRulePopup()
    {
        ShowTween.Play(forward: false);
        ScrTitleScene.DispMask(false);
    }

    public void TapRulu() => Read(AreRules ? RULE_LINK_TXT_ID : POLICY_LINK_TXT_ID);

    public void TapPolicy() => Read(POLICY_LINK_TXT_ID);

    public void DrawWebView(string url)
    {
        WebViewerScr = Instantiate(WebViewTemplate!, Transform.Parent).Get<WebViewer>()!;
        WebViewerScr.Url = url;
        WebViewerScr.StartWebView(CloseWebView);
    }

    public void CloseWebView() => WebViewerScr = null;

    public void TapDisagree() => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), AreRules ? 800000907 : 800002008, Heading, null);

    public void TapAgree()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        var store = QorCryptPlayerPrefs.Instance;
        if (AreRules)
            store.SetInt(ScrTitleScene.AgreeRule, 1);
        store.SetInt(ScrTitleScene.AgreeRule2, 1);
        store.Flash();
        CloseRulePopup();
        CallLater(nameof(GoOn), ClosingTime);
    }

    public void ChangeScreenRotation() => WebViewerScr.Alive()?.UpdateinlineWebView();

    public void inputBackButtonEvent() => WebViewerScr.Alive()?.CloseDestroy();

    public void GoOn()
    {
        Object.SetActive(false);
        ScrTitleScene.SetSail();
    }

    // Out of sight its buttons are a point in the middle of the title, where people tap to begin.
    protected override void CreationStep() => Object.SetActive(false);

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    protected override void PauseStep(bool paused)
    {
        if (!paused && NowApplicationPause)
            WebViewerScr.Alive()?.Close();
        NowApplicationPause = paused;
    }

    void Read(int address)
    {
        if (IsOpen && WebViewerScr == null)
            DrawWebView(Tables.GetText(address));
    }
}
