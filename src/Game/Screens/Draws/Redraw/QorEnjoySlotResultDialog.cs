/*
 * Turns drawn items into text, one line per distinct id, and reports its closing to another
 * object. Setup only writes the label; ShowDialog opens the window and stores the receiver, which
 * Closed then notifies.
 */
namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Shows the result of a draw for fun as text.</summary>
public class QorEnjoySlotResultDialog : SlidingDialog
{
    const int LineText = 4000324;

    /// <summary>Companions have smaller numbers than things.</summary>
    const int LastCompanion = 999;

    public Label resultLabel;

    SceneObject? messageObj;
    string messageName = "";

    /// <summary>
    /// CountBy groups equal ids, so ids 5, 7, 5 give two lines, the first ending in ×2.
    /// </summary>
    internal void Setup(IEnumerable<QorItemGetInfo> infoList) => resultLabel.Text = string.Join('\n',
        infoList.CountBy(info => info.itemId).Select(line => Line(line.Key) + (line.Value > 1 ? $" ×{line.Value}" : "")));

    /// <param name="message">Sent to <paramref name="obj"/> when it has closed.</param>
    public void ShowDialog(SceneObject obj, string message)
    {
        // If the window doesn't open, the earlier receiver stays.
        if (Open())
            (messageObj, messageName) = (obj, message);
    }

    public void CloseDialog()
    {
        if (showDlg && !isMoving)
            Close();
    }

    public void OnNextButton() => CloseDialog();

    protected override void Closed()
    {
        if (messageName != "")
            messageObj.Alive()?.Send(messageName);
    }

    static string Line(int item)
    {
        var line = Tables.GetText(LineText).Put("%d1", Tables.GetItemNameFromID(item));
        // Owning 3 of a companion appends (+2), as the first copy isn't counted.
        return item <= LastCompanion && User.GetItemNumInfo(item) is > 1 and var owned ? $"{line}(+{owned - 1})" : line;
    }
}
