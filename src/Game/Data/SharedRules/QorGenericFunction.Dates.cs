using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

// Schedules are in the server's local time; the present time is the device's clock, corrected by the server's last reply.
public partial class QorGenericFunction
{
    const string Stamp = "yyyyMMddHHmmss";

    /// <summary>The server's clock, and that of its schedules.</summary>
    internal readonly ServerClock ServerTime = new(), Schedules = new();

    /// <summary>Takes over the server's time, or that of its schedules.</summary>
    public void SetTimeOffset(bool _offset)
    {
        if (_offset)
            Schedules.Set(Run.OffsetNowServerTimeSecond);
        else
            ServerTime.Set(Run.NowServerTimeSecond);
    }

    public DateTime GetNowClientTime() => ServerTime.Now;

    /// <summary>The clock of the schedules.</summary>
    public DateTime GetOffsetNowClientTime() => Schedules.Now;

    /// <summary>Written as 20261224, for what comes once a day.</summary>
    internal int Today
    {
        get
        {
            var now = GetOffsetNowClientTime();
            return (now.Year * 100 + now.Month) * 100 + now.Day;
        }
    }

    /// <summary>Seconds since a time written as 2026-12-24 18:00:00; -1 when there is none.</summary>
    public int TimeComparison(string _time) => TryPast(_time, out var seconds) ? (int)(Seconds(GetNowClientTime()) - seconds) : -1;

    /// <summary>Converts a time written as 2026-12-24 18:00:00 to Unix seconds; -1 when it is invalid.</summary>
    public int ConvertTimeString(string _time) => TryPast(_time, out var seconds) ? (int)seconds : -1;

    /// <summary>An elapsed time in words.</summary>
    public string CreateTimeComparisonText(int _time) => _time switch
    {
        -1 => "",
        < 600 => Tables.GetText(4000263),
        < 3_600 => Tables.GetText(4000049),
        < 10_800 => Tables.GetText(4000264),
        < 21_600 => Tables.GetText(4000265),
        < 43_200 => Tables.GetText(4000266),
        < 86_400 => Tables.GetText(4000050),
        _ => TextWith(4000051, _time / 86_400),
    };

    /// <summary>The server's country is nine hours ahead.</summary>
    public DateTime UnixTimeToDateTime(string text) => DateTime.UnixEpoch.AddSeconds((long.TryParse(text, out var unix) ? unix : 0) + 32_400);

    /// <summary>Reads twelve digits; anything else is long past.</summary>
    void getDate(string? date, out int year, out int month, out int day, out int hour, out int min)
    {
        if (!DateTime.TryParseExact(date, "yyyyMMddHHmm", null, DateTimeStyles.None, out var time))
            time = new DateTime(1999, 1, 1);
        (year, month, day, hour, min) = (time.Year, time.Month, time.Day, time.Hour, time.Minute);
    }

    public bool GetFreeWordNotificationYMD(string? time, out DateTime moment) => ServerClock.TryRead(time, out moment);

    /// <summary>Seconds until then, negative once it has passed.</summary>
    public int GetReainingTime(DateTime moment) => (int)Math.Clamp(Seconds(moment) - Seconds(GetNowClientTime()), int.MinValue, int.MaxValue);

    /// <summary>Seconds until a time by the clock of the schedules.</summary>
    public long GetOffsetReainingTime(int year, int month, int day, int hour, int minute, int second) =>
        Seconds(year, month, day, hour, minute, second) - Seconds(GetOffsetNowClientTime());

    /// <summary>Whether an end is less than so many minutes away; gives the minutes, begun ones included, and the seconds.</summary>
    public bool CheckDifferenceEndTimeAndNowTime(string? EndTime, int MaxTime, out int Diff, out int Dsec)
    {
        Diff = Dsec = 0;
        if (!ServerClock.TryRead(EndTime, out var end))
            return false;
        Dsec = (int)Math.Clamp(Seconds(end) - Seconds(GetOffsetNowClientTime()), 0, int.MaxValue);
        if (Dsec < 1)
            return true;
        Diff = (int)((Dsec + 59L) / 60);
        return Diff < MaxTime;
    }

    public bool CheckDifferenceEndTimeAndNowTime(string? EndTime, int MaxTime) =>
        CheckDifferenceEndTimeAndNowTime(EndTime, MaxTime, out _, out _);

    /// <summary>Whether a notification so many seconds ahead would come after the last day on which the game sends any.</summary>
    public bool CheckNoticicautionDeadline(int sec) =>
        ServerClock.TryRead(Tables.GetText(800002039), out var deadline) && Seconds(GetOffsetNowClientTime()) + sec >= Seconds(deadline);

    /// <summary>Whether an item of the collection has appeared in the calendar.</summary>
    public bool getCalendarCollectOpenItem(int itemId)
    {
        if (Tables.GetStringFromLabel("mst_collect_itemdatas", itemId, "mCollecDate") is not { } date || date is "" or "0")
            return false;
        getDate(date, out var year, out var month, out var day, out var hour, out var minute);
        return GetOffsetReainingTime(year, month, day, hour, minute, 0) <= 0;
    }

    /// <summary>Reads for which event stages the player wants to be notified, and when.</summary>
    public void SetEventStageLocalNotificationData(JsonTable ht)
    {
        Run.EventStageNotificationList.Clear();
        SetEventStageLocalNotificationData(ht, "esp1");
        SetEventStageLocalNotificationData(ht, "esp2");
        SetEventStageLocalNotificationData(ht, "esp3");
    }

    /// <summary>Reads the notifications of one day: its date, then stages and times of day in turn.</summary>
    public void SetEventStageLocalNotificationData(JsonTable ht, string key)
    {
        var parts = (ht.Text(key) ?? "").Split(',');
        if (!int.TryParse(parts[0], out var date))
            return;
        for (var i = 1; i + 1 < parts.Length; i += 2)
        {
            if (!int.TryParse(parts[i], out var stage))
                return;
            Run.EventStageNotificationList.Add(new QorFreeWordNotificationClass
            {
                time = date + parts[i + 1],
                text = StageName(stage),
                param = stage,
            });
        }
    }

    // Any character may separate the numbers. The game began in 2012: earlier dates mean "never set".
    static bool TryPast(string text, out long seconds)
    {
        seconds = 0;
        if (text.Length != 19)
            return false;
        Span<char> digits = stackalloc char[Stamp.Length];
        for (int from = 0, to = 0; to < digits.Length; from++)
            if (from is not (4 or 7 or 10 or 13 or 16))
                digits[to++] = text[from];
        if (!DateTime.TryParseExact(digits, Stamp, null, DateTimeStyles.None, out var time) || time.Year <= 2011)
            return false;
        seconds = Seconds(time);
        return true;
    }

    // Calendar fields are compared as they are, without time zones.
    internal static long Seconds(DateTime time) => (time.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    // The zeros of an unreadable date are long past.
    static long Seconds(int year, int month, int day, int hour, int minute, int second) =>
        year < 1 || month < 1 || day < 1 ? 0 : Seconds(new DateTime(year, month, day, hour, minute, second));
}
