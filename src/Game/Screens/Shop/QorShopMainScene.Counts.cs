/*
 * Shows the ticket and hammer counts in widget arrays indexed by Variant, and skips widgets that
 * are missing or gone. RememberCounts stores the counts last seen and restarts the timer;
 * CheckTicketNum runs the timer down, animates the counts that differ and then remembers them
 * anew.
 */
namespace Vantoria.Game.Screens.Shop;

// Tickets and hammers, each shown twice: lying and upright.
public partial class QorShopMainScene
{
    const float GoldX = -48, IronX = 42;

    public Label?[] TicketLabel = [], GoldHammerLabel = [], IronHammerLabel = [];
    public Panel?[] TicketPanel = [];
    public QorNumberAnimationGUI?[] redTicketNumberGUI = [], goldHammerNumberGUI = [], ironHammerNumberGUI = [];

    /// <summary>Seconds between two looks at the counts.</summary>
    public float nextCheckTimeInterval = 3;

    internal int oldTicketNum, oldGoldHammerNum;
    /// <summary>
    /// Starts at 0, so without an earlier RememberCounts the first check comes at once and compares
    /// with zeros.
    /// </summary>
    internal float nextCheckTime;

    static int IronHammers => User.IronHammerCanUseCount + User.EventIronHammerCanUseCount;

    static int Variant => QorSceneManager.IsUpright ? 1 : 0;

    /// <summary>
    /// Hides both variants, so that nothing stays visible from before the screen was turned.
    /// </summary>
    public void EraseTicketGUI()
    {
        foreach (var label in TicketLabel)
            label.Alive()?.Enabled = false;
        foreach (var panel in TicketPanel)
            panel.Alive()?.Enabled = false;
    }

    public void UpdateTicketGUI()
    {
        BackButton.Alive()?.Enabled = true;
        TicketLabel.ElementAtOrDefault(Variant).Alive()?.Enabled = true;
        TicketPanel.ElementAtOrDefault(Variant).Alive()?.Enabled = true;
        redTicketNumberGUI.ElementAtOrDefault(Variant).Alive()?.SetNumber(User.getTicket(true), true);
        if (Ticket.Alive() is { HasWebView: true } page)
            page.LayOutWebView();
    }

    public void EraseHammerGUI()
    {
        for (var variant = 0; variant < 2; variant++)
            ShowHammers(variant, isShown: false);
    }

    /// <summary>
    /// Touches the current variant only; after a turn the labels of the other one stay as they were
    /// until EraseHammerGUI.
    /// </summary>
    public void UpdateHammerGUI() => ShowHammers(Variant, isShown: true);

    public void UpdateTicketDisp() => redTicketNumberGUI.ElementAtOrDefault(Variant).Alive()?.SetNumberAnime1(User.getTicket(true), true);

    public void UpdateGoldHammerDisp()
    {
        if (goldHammerNumberGUI.ElementAtOrDefault(Variant).Alive() is not { } gold)
            return;
        gold.SetNumberAnime1(User.GoldHammerNum, true);
        PlaceAt(gold, GoldX);
    }

    /// <summary>
    /// Replaces X alone; the height and depth set in the scene remain.
    /// </summary>
    static void PlaceAt(Component number, float x) => number.Transform.LocalPosition = number.Transform.LocalPosition with { X = x };

    /// <summary>
    /// isShown switches the labels only, while the numbers are refreshed and placed in either case.
    /// </summary>
    void ShowHammers(int variant, bool isShown)
    {
        GoldHammerLabel.ElementAtOrDefault(variant).Alive()?.Enabled = isShown;
        IronHammerLabel.ElementAtOrDefault(variant).Alive()?.Enabled = isShown;
        if (goldHammerNumberGUI.ElementAtOrDefault(variant).Alive() is { } gold)
        {
            gold.SetNumber(User.GoldHammerNum, true);
            PlaceAt(gold, GoldX);
        }
        if (ironHammerNumberGUI.ElementAtOrDefault(variant).Alive() is { } iron)
        {
            iron.SetNumber(IronHammers, true);
            PlaceAt(iron, IronX);
        }
    }

    void RememberCounts()
    {
        (oldTicketNum, oldGoldHammerNum) = (User.getTicket(true), User.GoldHammerNum);
        nextCheckTime = nextCheckTimeInterval;
    }

    void CheckTicketNum()
    {
        nextCheckTime -= Time.Frame;
        // Exactly 0 still waits: from 3 with frames of 0.5, the sixth call returns here and the
        // seventh compares.
        if (nextCheckTime >= 0)
            return;
        if (User.getTicket(true) != oldTicketNum)
            UpdateTicketDisp();
        if (User.GoldHammerNum != oldGoldHammerNum)
            UpdateGoldHammerDisp();
        // Must follow both comparisons, because it overwrites the old counts they need. It also
        // runs when nothing changed, to restart the timer.
        RememberCounts();
    }
}
