using System.Collections;

namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>
/// The calendar: a pocket for each day of the month, in weeks. The week of the first visit opens, on its last days the next one too, and today's
/// pocket is stamped, after those of earlier days that the player has not seen. The server has given the presents already; leaving early loses
/// nothing.
/// </summary>
public class QorLoginBonus : MapNotice
{
    const int TitleText = 4000162, WeekDays = 7;

    /// <summary>Seconds from flap to flap, and until the stamp lies.</summary>
    const float FlapTime = 0.1f, StampTime = 0.5f;

    /// <summary>From this day on the next week can be opened.</summary>
    const int LateInWeek = 4;

    static readonly Vector3 revealPlace = new(0, 0, -2500);

    public Label Title;

    /// <summary>Today's present.</summary>
    public Label Caption, Present;

    /// <summary>Above it, those of earlier days that the player has not seen.</summary>
    public Label MissedDays, Missed;

    public IconPlace Gift;

    /// <summary>By column and week, independent of the dates shown.</summary>
    public QorLoginItemIcon[] Icon = [];

    public Template NewGetPrefab;

    /// <summary>Reveals items that the player has never had.</summary>
    bool DrawNewGetEffect;

    /// <summary>A touch has asked to open all pockets and to lay all stamps at once.</summary>
    bool isHurried;

    /// <summary>The day that it tells of, as yyyymmdd.</summary>
    int shown;

    bool isQueued;

    static DateTime Today => DateTime.TryParseExact(Run.Calendar.today.ToString(), "yyyyMMdd", null,
        System.Globalization.DateTimeStyles.None, out var day)
        ? day : Rules.GetOffsetNowClientTime();

    /// <summary>Column of the month's first day; Monday is 0.</summary>
    static int FirstColumn => ((int)Today.AddDays(1 - Today.Day).DayOfWeek + WeekDays - 1) % WeekDays;

    public override void GoBack(TapBackButtonType type)
    {
        isHurried |= !IsMoving;
        if (DrawNewGetEffect || IsMoving)
            return;
        SlotMark.SeenCalendar.Value = shown;
        Preferences.Save();
        var isToday = shown == Run.Calendar.today;
        // The next day has begun, and brought its gift, while the card lay open.
        if (!isToday && isQueued && Fill())
            return;
        Run.Calendar.IsDue &= !isToday;
        Close(isQueued ? null : Map.ReturnToMap);
    }

    public void FinNewGetEffect() => DrawNewGetEffect = false;

    protected override bool Fill()
    {
        if (Run.Calendar.items is not { Count: > 0 })
            return false;
        var (today, isNew) = (Today.Day, Run.Calendar.IsDue);
        // Looked at on another way, it's no effect of the map's queue.
        (shown, isQueued) = (Run.Calendar.today, isNew);
        Title.Text = Tables.GetText(TitleText).Replace("%p0", Today.Month.ToString());
        int[] missed = isNew ? [.. Run.Calendar.Unseen().Where(day => day < today)] : [], stamped = isNew ? [.. missed, today] : [];
        Tell(today);
        TellMissed(missed);
        List<QorLoginItemIcon> opening = [];
        for (var place = 0; place < Icon.Length; place++)
        {
            var day = place - FirstColumn + 1;
            var isDay = day >= 1 && day <= Run.Calendar.days;
            Icon[place].Object.SetActive(isDay);
            if (!isDay)
                continue;
            var (isSeen, opensNow) = WeekOf(place / WeekDays, isNew);
            Icon[place].Show(day, ItemOf(day), isSeen && !opensNow, Run.Calendar.HasGiftOf(day) && !stamped.Contains(day), NumberOf(day));
            if (opensNow && ItemOf(day) > 0)
                opening.Add(Icon[place]);
        }
        if (isNew)
            StartRoutine(nameof(Celebrate), Celebrate(opening, stamped));
        return true;
    }

    /// <summary>Whether the pockets of a week are open, and whether this visit opens them.</summary>
    static (bool IsSeen, bool OpensNow) WeekOf(int week, bool isNew)
    {
        int place = Today.Day + FirstColumn - 1, thisWeek = place / WeekDays, column = place % WeekDays;
        if (week < thisWeek)
            return (true, false);
        if (week == thisWeek)
            return (true, isNew && !WasThere(Today.Day - column, Today.Day));
        return week == thisWeek + 1 && column >= LateInWeek ? (true, isNew && !WasThere(Today.Day - column + LateInWeek, Today.Day)) : (false, false);
    }

    static bool WasThere(int from, int before)
    {
        for (var day = Math.Max(from, 1); day < before; day++)
            if (Run.Calendar.HasGiftOf(day))
                return true;
        return false;
    }

    static int ItemOf(int day) => Run.Calendar.ItemOf(day);

    static int NumberOf(int day) => Run.Calendar.NumberOf(day);

    void Tell(int day)
    {
        Present.Text = "";
        Gift.Clear();
        if (ItemOf(day) is not (> 0 and var present))
            return;
        Present.Text = NameOf(day);
        Gift.Show(present);
    }

    /// <summary>All at once: the player may close the calendar before it has stamped them.</summary>
    void TellMissed(int[] days)
    {
        const float room = 13;
        MissedDays.Text = days.Length == 0 ? "" : $"{Today.Month}/{days[0]}" + (days.Length > 1 ? $"–{days[^1]}" : "");
        Missed.Text = string.Join(" + ", days.Select(NameOf));
        foreach (var label in (ReadOnlySpan<Label>)[Caption, Present])
            label.Transform.LocalPosition = label.Transform.LocalPosition with { Y = days.Length > 0 ? -room : 0 };
    }

    static string NameOf(int day) => Tables.GetItemNameFromID(ItemOf(day)) + (NumberOf(day) is > 1 and var number ? $" ×{number}" : "");

    IEnumerator Celebrate(List<QorLoginItemIcon> opening, int[] days)
    {
        List<QorItemGetInfo> news = [.. days.Select(ItemOf).Distinct().Where(item => User.GetItemInfo(item) is { itemNewFlg: 1 })
            .Select(item => new QorItemGetInfo(item, true))];
        (DrawNewGetEffect, isHurried) = (news.Count > 0, false);
        while (IsMoving)
            yield return null;
        foreach (var pocket in opening)
        {
            pocket.Open();
            yield return UnlessHurried(FlapTime);
        }
        foreach (var day in days.Where(day => ItemOf(day) > 0))
        {
            yield return UnlessHurried(StampTime);
            Icon[day + FirstColumn - 1].Press();
            yield return UnlessHurried(StampTime);
        }
        if (!DrawNewGetEffect)
            yield break;
        var reveal = Instantiate(NewGetPrefab, Transform)!.Get<QorNewItemGet>()!;
        reveal.Transform.LocalPosition = revealPlace;
        reveal.SetFinishEventReceiver(Object, nameof(FinNewGetEffect));
        reveal.IsHurried = isHurried;
        reveal.Init(news, false, true, true);
    }

    IEnumerator UnlessHurried(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end && !isHurried;)
            yield return null;
    }
}
