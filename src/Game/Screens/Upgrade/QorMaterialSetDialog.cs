/*
 * Lets the player pick how many pieces of one material go into the choice held by a panel.
 * SetMaterialSetDialog has to come first, as it stores the panel and the sums to which Tell adds
 * the gain and price of each count. Confirm hands the count back to the panel.
 */
namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Asks for the number of pieces of a material, and shows their price and gain.</summary>
public class QorMaterialSetDialog : CountWindow
{
    const int OwnedText = 2095884, WorthText = 2095885;

    public IconPlace Icon;
    public Label ItemName, HaveNumLabel, PlusPoint;

    public GrowthGauge Growth;

    /// <summary>Present experience, and that for the next level.</summary>
    public Label NeedPointLabel;

    public PriceTotal TotalCoin;

    /// <summary>Cache of the texts about missing experience, by number of pieces.</summary>
    readonly Dictionary<int, string> missing = [];

    MaterialPanel panel;
    QorItemClass material = new();

    /// <summary>Experience of the whole choice without this material.</summary>
    int gauge;
    long price;

    MaterialChoice Choice => panel.Target!;

    /// <summary>
    /// Both sums leave this material out, since pieces chosen earlier would otherwise count twice.
    /// </summary>
    internal virtual void SetMaterialSetDialog(MaterialPanel panel, QorItemClass material)
    {
        (this.panel, this.material) = (panel, material);
        (gauge, price) = (Choice.GaugeWithout(material.itemId), Choice.PriceWithout(material.itemId));
        var (spare, most) = (Choice.FreeOf(material), Choice.MostOf(material));
        // The texts are kept by count alone, but depend on this material's worth and the rest of
        // the choice.
        missing.Clear();
        Icon.Show(material.itemId);
        ItemName.Text = Tables.GetItemNameFromID(material.itemId);
        HaveNumLabel.Text = Tables.GetText(OwnedText).Replace("%d", $"{spare:N0}");
        PlusPoint.Text = Tables.GetText(WorthText).Replace("%d", $"{Choice.WorthOf(material.itemId):N0}");
        // Starts at the number already chosen, or at 1 if there is none; when nothing fits, most
        // is 0 and so is the start.
        Open(Math.Clamp(Math.Max(Choice.UsedOf(material.itemId), 1), 0, most), most, spare);
    }

    protected override void Tell(int count)
    {
        var reached = gauge + count * Choice.WorthOf(material.itemId);
        panel.ShowGrowth(Growth, reached);
        if (!missing.TryGetValue(count, out var words))
            missing[count] = words = panel.Missing(reached);
        NeedPointLabel.Text = words;
        TotalCoin.Show(price + count * Choice.PriceOf(material.itemId), User.Gold);
    }

    protected override void Confirm(int count)
    {
        // A count of 0 passes without a look at the gold, even if the rest alone costs too much.
        if (count > 0 && price + count * Choice.PriceOf(material.itemId) > User.Gold)
        {
            QorItemUpGrade.TellTooPoor();
            return;
        }
        CloseDialog();
        panel.SetMaterialItemData(material, count);
    }
}
