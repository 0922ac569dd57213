/*
 * Fills a card from the table row whose id is in Run.DrawAdvertisementDisplayID. Both the back
 * action and the button end in Leave, which records the visit, saves it and closes with the step
 * that is to follow: the bell menu, a web page or nothing.
 */
namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>A picture that tells of one of the bells or isles, and a way there. Each is shown once.</summary>
public class QorAdDisplayPopUp : MapNotice
{
    const string Advertisements = "mst_advertisement_datas", None = "none";

    const int PageText = 2015062, BellText = 2015060;

    public Sprite AdImage;

    /// <summary>On the picture: it is the same in every language.</summary>
    public Label Title;

    public SceneObject TransitionButton;
    public Label TapTransitionButtonLabel;

    enum Leads
    {
        Page = 1,
        Bell = 2,
        Browser = 4,
    }

    static int Shown => Run.DrawAdvertisementDisplayID;

    static Leads Way => (Leads)Tables.GetIntFromLabel(Advertisements, Shown, "type");

    /// <summary>
    /// A missing address and "none" both become "", so callers need a single test.
    /// </summary>
    static string Url => Tables.GetStringFromLabel(Advertisements, Shown, "web_url") is { } url and not None ? url : "";

    public override void GoBack(TapBackButtonType type) => Leave(null);

    public void TapTransitionButton()
    {
        if (Way == Leads.Bell)
        {
            Run.EventSlotMainFrameIndex = Tables.GetIntFromLabel(Advertisements, Shown, "slot_id");
            Leave(() =>
            {
                Ways.RemoveNowEffect();
                sManager.sMenuController.TapMenuButton("Slot");
            });
        }
        else if (Url is not "" and var url)
            // The map goes on when the page is closed.
            Leave(() => sManager.DrawWebView(url));
        else
            Leave(null);
    }

    protected override bool Fill()
    {
        if (!Tables.ContainsId(Advertisements, Shown))
            return false;
        AdImage.SpriteName = Tables.GetStringFromLabel(Advertisements, Shown, "pict_url") ?? "";
        Title.Text = Tables.GetText(Tables.GetIntFromLabel(Advertisements, Shown, "title_text_id"));
        // Without a target there is no button: type 2 has one regardless of the address, while
        // type 1 with "none" hides it.
        TransitionButton.SetActive(Way == Leads.Bell || Url != "");
        TapTransitionButtonLabel.Text = Tables.GetText(Way == Leads.Bell ? BellText : PageText);
        return true;
    }

    void Leave(Action? next)
    {
        // While the card moves, a further tap neither records the visit again nor replaces the
        // step that follows.
        if (IsMoving)
            return;
        QorPatchManager.Instance.SaveAndClearLocalMD5();
        Run.LastDrawAdvertisementDisplayTime = Clock.Unix;
        DayMark.Advertisement.Set();
        // An id is listed once, and -1 not at all; the whole list is then written, even if nothing
        // was added.
        if (Shown != -1 && !Run.VisitedAdvertisementIDList.Contains(Shown))
            Run.VisitedAdvertisementIDList.Add(Shown);
        QorCryptPlayerPrefs.Instance.SetIntArray("vail", [.. Run.VisitedAdvertisementIDList]);
        QorCryptPlayerPrefs.Instance.Flash();
        Close(next);
    }
}
