namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>A list of received gifts, day by day, in the form of receipts on a nail.</summary>
public class ReceiptList : RoomWindow
{
    const int BeginText = 2004014, EndText = 2004015;

    public Label History;
    public DraggablePanel List;

    /// <param name="gifts">The newest first; on the nail it is the last one.</param>
    /// <param name="atNewest">Those that have just come are seen first.</param>
    internal void Show(List<PostedLetter> gifts, bool atNewest = false)
    {
        if (gifts.Count == 0 || !Open())
            return;
        History.Text = Write(gifts);
        if (atNewest)
            List.ShowEnd();
        else
            List.ResetPosition();
    }

    internal static string Write(List<PostedLetter> gifts)
    {
        var text = new StringBuilder(Tables.GetText(BeginText));
        foreach (var day in gifts.AsEnumerable().Reverse().GroupBy(letter => letter.Day))
        {
            text.Append("\n\n・").Append(day.Key);
            foreach (var gift in day.GroupBy(letter => letter.Gift))
                text.Append('\n').Append(Tables.GetItemNameFromID(gift.Key)).Append(" ×").Append(gift.Count());
        }
        return text.Append("\n\n").Append(Tables.GetText(EndText)).ToString();
    }
}
