namespace Vantoria.Content.World;

/// <summary>The gifts of the login calendar. Each month has a sheet of its own, which comes back after a year.</summary>
internal static class DayGifts
{
    const int DaysOfWeek = 7, Months = 12;

    /// <summary>Day on which the thing of the month lies in its pocket.</summary>
    const int DayOfThing = 24;

    /// <summary>One of them a week; the week begins with another each month.</summary>
    static readonly (int Item, int Count)[] tickets =
        [(Items.WhiteTicket, 2), (Items.WhiteTicket, 3), (Items.RedTicket, 1), (Items.WhiteTicket, 2)];

    /// <summary>For the anvil, for pets, for searches, by month: what is used up, as they come again and again.</summary>
    static readonly (int Item, int Count)[] stones = [(Items.SmallStone, 2), (Items.Stone, 1), (Items.LuckyClover, 1), (Items.Stone, 2)],
        treats = [(2510001, 2), (2550001, 1), (2510002, 1), (2550002, 1), (2510001, 1)],
        journeys = [(2530001, 1), (2530002, 1)];

    /// <summary>At the end of each week.</summary>
    static readonly (int Item, int Count)[] sundays =
        [(Items.RedrawTicket, 1), (Items.ContinueTicket, 1), (Items.BigStone, 1), (Items.RedTicket, 1), (Items.NavigationTicket, 1)];

    /// <summary>Something to wear or to care for, from January on.</summary>
    static readonly int[] things =
        [2500003, 2040001, 980004, 2500002, 2030001, 2500006, 2050001, 970004, 2500005, 980003, 970003, 2500004];

    public static void Write(TableSet tables)
    {
        for (var month = 1; month <= Months; month++)
            for (var day = 1; day <= DateTime.DaysInMonth(2000, month); day++)
            {
                var row = tables["login_days"].Add(month * 100 + day, "DayGifts.cs");
                (row["item_id"], row["item_num"]) = Of(month, day);
            }
    }

    static (int Item, int Count) Of(int month, int day)
    {
        if (day == DayOfThing)
            return (things[month - 1], 1);
        var week = (day - 1) / DaysOfWeek;
        var kinds = new[] { tickets, treats, stones, tickets, journeys, tickets };
        var place = (day - 1) % DaysOfWeek;
        if (place == DaysOfWeek - 1)
            return sundays[(week + month) % sundays.Length];
        var kind = kinds[(place + month) % kinds.Length];
        return kind[(week + month + place) % kind.Length];
    }
}
