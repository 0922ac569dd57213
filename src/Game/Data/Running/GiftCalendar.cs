namespace Vantoria.Game.Data.Running;

/// <summary>A gift for each day of the month, as the server has said last.</summary>
internal sealed class GiftCalendar
{
    /// <summary>The item of each day of this month, and how many of it the day brings.</summary>
    internal List<int> items = [], numbers = [];

    /// <summary>The items of the next month; null when they are not planned yet.</summary>
    internal List<int>? nextItems = [];

    /// <summary>The digits yyyymmdd.</summary>
    internal int today;

    /// <summary>Days of the month.</summary>
    internal int days;

    /// <summary>Bit i is set when the gift of day i + 1 was collected.</summary>
    int stamps;

    /// <summary>The map has to open it.</summary>
    public bool IsDue { get; set; }

    /// <summary>0 for a day without a gift.</summary>
    public int ItemOf(int day) => items.ElementAtOrDefault(day - 1);

    public int NumberOf(int day) => numbers.ElementAtOrDefault(day - 1);

    public bool HasGiftOf(int day) => (stamps >> day - 1 & 1) == 1 && ItemOf(day) > 0;

    /// <summary>
    /// Days whose gifts the player has got and the calendar has not shown; only today on a device that knows nothing of others.
    /// </summary>
    public IEnumerable<int> Unseen()
    {
        var (day, seen) = (today % 100, SlotMark.SeenCalendar.Value);
        return Enumerable.Range(1, day).Where(one => HasGiftOf(one) && today - day + one > seen && (seen > 0 || one == day));
    }

    public void Take(JsonTable reply)
    {
        reply.Read("login_bonus_list", ref items);
        if (reply.TryGetValue("login_bonus_listn", out var next))
            nextItems = (next as JsonList)?.Ints();
        reply.Read("login_bonus_num", ref numbers);
        reply.Read("login_max", ref days);
        reply.Read("login_bonus_today", ref today);
        reply.Read("login_bonus_getdata", ref stamps);
        IsDue |= reply.Int("login_bonus") == 1 || Unseen().Any();
    }

    public void Forget()
    {
        IsDue = false;
        days = today = stamps = 0;
        items.Clear();
        nextItems?.Clear();
        numbers.Clear();
    }
}
