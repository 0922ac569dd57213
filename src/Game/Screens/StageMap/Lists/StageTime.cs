namespace Vantoria.Game.Screens.StageMap.Lists;

/// <summary>How long a stage that comes and goes can still be entered. Isles, lists and cards read it off the same clock.</summary>
public sealed class StageTime
{
    const int PrefixText = 2002082, DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085, PlayTimeText = 2002086;

    /// <summary>Its signs are dark everywhere.</summary>
    const string Warning = "[FF998A]";

    const int MinutesOfHour = 60, MinutesOfDay = 1440;

    readonly EventStageType type;
    readonly DateTime toldAt;
    readonly int told, playTime;
    readonly string end;

    /// <summary>The time runs, whether the stage is played or not.</summary>
    readonly bool runs;

    /// <param name="told">Remaining minutes when the server was asked.</param>
    /// <param name="playTime">Minutes for which it is open each time.</param>
    /// <param name="isSecond">The stage is only open for a limited time of play, and that has begun.</param>
    /// <param name="end">Date at which it closes, played or not.</param>
    public StageTime(int told, EventStageType type, int playTime, bool isSecond, string end, DateTime toldAt)
    {
        (this.told, this.type, this.playTime, this.end, this.toldAt) = (told, type, playTime, end, toldAt);
        runs = type != EventStageType.PlayTimeLimit || isSecond;
    }

    public int Minutes
    {
        get
        {
            if (runs)
                return Math.Max(told - (int)((Rules.GetOffsetNowClientTime() - toldAt).TotalSeconds / MinutesOfHour), 0);
            return type == EventStageType.PlayTimeLimit && Rules.CheckDifferenceEndTimeAndNowTime(end, playTime, out var left, out _)
                ? left : Math.Max(told, 0);
        }
    }

    /// <summary>
    /// A short visit also says how long it is in all, and warns when nothing is left. A limited time of play ends nothing before it has begun.
    /// </summary>
    public string Words => type switch
    {
        EventStageType.Guerrilla => $"{(Minutes == 0 ? Warning : "")}{Minutes}/{playTime}{Tables.GetText(MinutesText)}",
        EventStageType.PlayTimeLimit when !runs && Minutes == playTime => Tables.GetText(PlayTimeText).Replace("%d", $"{playTime}"),
        _ => LeftInWords(Minutes),
    };

    /// <summary>Null for what is always there.</summary>
    public static StageTime? Of(JsonTable stage, DateTime toldAt) => !stage.ContainsKey("time_limit") ? null
        : new(stage.Int("time_limit"), (EventStageType)stage.Int("event_type"), stage.Int("event_playtime", MinutesOfHour),
            stage.Int("second_time") == 1, stage.Text("end_time") ?? "", toldAt);

    /// <summary>In the largest unit that fits.</summary>
    public static string LeftInWords(int minutes) => Tables.GetText(PrefixText) + minutes switch
    {
        >= MinutesOfDay => minutes / MinutesOfDay + Tables.GetText(DaysText),
        >= MinutesOfHour => minutes / MinutesOfHour + Tables.GetText(HoursText),
        _ => minutes + Tables.GetText(MinutesText),
    };
}
