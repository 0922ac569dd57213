namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Lists the items of the chosen result.</summary>
public class QorSlotRedrawResultDialog : QorSlotResultDialog
{
    /// <summary>Texts of two lines each: for the player's choice, and for the server's choice after a time-out.</summary>
    const int Kept = 2015152, Late = 2015155;

    /// <summary>Seen when the player has chosen himself.</summary>
    public SceneObject label1;

    public Label label2, label3;

    Action? newItemGet;

    /// <param name="action">Begins once the list stands.</param>
    public void Setup(List<QorItemGetInfo> infoList, Action? action)
    {
        newItemGet = action;
        var isLate = Run.SlotData.SlotRedrawPeriodStatus >= 1;
        label1.SetActive(!isLate);
        label2.Text = Tables.GetText(isLate ? Late : Kept);
        label3.Text = isLate || !Run.SlotData.HasOneRoll ? Tables.GetText((isLate ? Late : Kept) + 1) : "";
        Setup(infoList, redraw: false);
    }

    protected override void Opened() => newItemGet?.Invoke();
}
