/*
 * Fills a price popup from the player's gold or tickets and the selected stage. SetUp picks icons,
 * prices, stock and captions by the means of payment and then, except for TicketOnly, describes
 * the stage with its text, discount and boss warning. Prices go through Ask, which writes the
 * number and colours it by what the player owns. SetNeedNum can replace the ticket price
 * afterwards; a later SetUp puts its own price in place of that.
 */
namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Shows a price and the player's stock.</summary>
public class QorBattleNeedCoinPopUp : Component
{
    const string Stages = "stagedatas";
    const int CoinsNeededText = 2002039, CoinsText = 2002040, TicketsNeededText = 2002080, TicketsText = 2002081;

    public Label? NeedLabel, HaveLabel;

    /// <summary>Labels for continue tickets.</summary>
    public Label? NeedLabel2, HaveLabel2;

    /// <summary>Captions of both lines.</summary>
    public Label[] CoinTitleLabel = [];

    public Sprite[] IconCoin = [], IconTicket = [];
    public Label? InfoLabel, titleLabel;
    public QorCostOffPopUp? CostOffPopUp;

    /// <summary>A warning of the stage's boss.</summary>
    public Sprite? Denger;

    public int needTicketNum = 1;

    /// <summary>Of a price that the player can pay.</summary>
    Color? payable;

    /// <summary>Means of payment.</summary>
    public enum Mode
    {
        Coin = 0,
        Ticket = 1,

        /// <summary>Payment for an offer in the middle of a battle.</summary>
        TicketOnly = 2,
    }

    /// <summary>
    /// Chooses only between Coin and Ticket; TicketOnly needs the other overload.
    /// </summary>
    public void SetUp(long coin, bool isSecond) => SetUp(coin, isSecond ? Mode.Ticket : Mode.Coin);

    /// <summary>
    /// The coin argument counts only in Coin mode; for tickets the price comes from
    /// NeedEventStageTicketNum.
    /// </summary>
    public void SetUp(long coin, Mode mode)
    {
        var (run, player) = (QorDynamicStatusManager.Instance, QorUserStatusManager.Instance);
        Show(IconTicket, mode != Mode.Coin);
        // TicketOnly leaves the coin icons as they are, and further down also the stage's text,
        // discount and warning.
        if (mode != Mode.TicketOnly)
            Show(IconCoin, mode == Mode.Coin);
        if (mode == Mode.Coin)
        {
            Ask(NeedLabel, coin, player.Gold);
            Write(HaveLabel, player.Gold);
            SetCaptions(CoinsNeededText, CoinsText);
        }
        else
        {
            AskForTickets(run.NeedEventStageTicketNum);
            Write(HaveLabel, player.getTicket(true));
            Write(HaveLabel2, player.ContinueTicketNum);
            SetCaptions(TicketsNeededText, TicketsText);
        }
        if (mode != Mode.TicketOnly)
            DescribeStage(run.SelectStageID, mode);
    }

    /// <summary>
    /// A negative number changes nothing, while 0 is written as a price. The owned counts stay as
    /// SetUp wrote them.
    /// </summary>
    public void SetNeedNum(int num)
    {
        if (num < 0)
            return;
        needTicketNum = num;
        AskForTickets(num);
    }

    public void setTitleLabelText(string text)
    {
        if (text != "")
            titleLabel.Alive()?.Text = text;
    }

    public void SetInfoTextID(int text_id)
    {
        // A negative id keeps the text that is there.
        if (text_id >= 0)
            InfoLabel.Alive()?.Text = Tables.GetText(text_id);
    }

    static void Show(Sprite[] icons, bool sw)
    {
        foreach (var icon in icons)
            icon.Alive()?.Enabled = sw;
    }

    /// <summary>
    /// Groups thousands and shows no decimals: 12500 becomes 12,500 where the culture groups with
    /// commas.
    /// </summary>
    static void Write(Label? label, long number) => label.Alive()?.Text = $"{number:N0}";

    /// <summary>Either kind pays, so each is red for itself.</summary>
    void AskForTickets(int number)
    {
        Ask(NeedLabel, number, User.getTicket(true));
        Ask(NeedLabel2, number, User.ContinueTicketNum);
    }

    void Ask(Label? label, long price, long owned)
    {
        Write(label, price);
        // A price equal to the stock can still be paid: with 5 owned, 5 passes and 6 gets the
        // Worse colour.
        if (label.Alive() is { } shown)
            shown.Color = price > owned ? RoomColors.Worse : payable ??= shown.Color;
    }

    void SetCaptions(int need, int have)
    {
        // With fewer than two captions neither is changed; further ones are ignored.
        if (CoinTitleLabel is not [var first, var second, ..])
            return;
        (first.Text, second.Text) = (Tables.GetText(need), Tables.GetText(have));
    }

    void DescribeStage(int stage, Mode mode)
    {
        // Hidden first, so that a stage without a known boss doesn't keep the warning of the stage
        // before.
        Denger.Alive()?.Enabled = false;
        if (!Tables.ContainsId(Stages, stage))
            return;
        SetInfoTextID(Tables.GetIntFromLabel(Stages, stage, mode == Mode.Ticket ? "event_stage_text_second" : "event_stage_text"));
        // Tickets count as discount 0, so they end in ErasePercent just like coins without a
        // discount, and no earlier percentage stays.
        var discount = mode == Mode.Coin ? Tables.GetIntFromLabel(Stages, stage, "off_stage_admission_value") : 0;
        if (discount > 0)
            CostOffPopUp.Alive()?.SetPercent(discount, false);
        else
            CostOffPopUp.Alive()?.ErasePercent();
        var boss = Tables.GetIntFromLabel(Stages, stage, "stage_boss_id");
        if (boss != 0 && Tables.ContainsId("enemys", boss))
            QorBattleExBossGUI.ShowDanger(Denger, QorBattleExBossGUI.GetDangerType(false, boss, true));
    }
}
