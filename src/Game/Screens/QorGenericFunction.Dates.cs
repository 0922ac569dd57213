/*
 * Declares the time helpers of the class, which work with three forms of time: DateTime values,
 * strings, and separate ints for year, month, day and smaller units. Results made of several parts
 * leave through out parameters, so callers must keep the order from the largest unit to the
 * smallest.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public void SetTimeOffset(bool _offset) => throw new NotImplementedException();

    public DateTime GetNowClientTime() => throw new NotImplementedException();

    public DateTime GetOffsetNowClientTime() => throw new NotImplementedException();

    public int TimeComparison(string _time) => throw new NotImplementedException();

    public int ConvertTimeString(string _time) => throw new NotImplementedException();

    public string CreateTimeComparisonText(int _time) => throw new NotImplementedException();

    public DateTime UnixTimeToDateTime(string text) => throw new NotImplementedException();

    /// <summary>
    /// Accepts null and splits into five parts down to the minute; the int overload below stops at
    /// the day. The number of out arguments decides which one a call binds to.
    /// </summary>
    public void getDate(string? date, out int year, out int month, out int day, out int hour, out int min) => throw new NotImplementedException();

    public void getDate(int date, out int year, out int month, out int day) => throw new NotImplementedException();

    /// <summary>
    /// Unlike getDate it has a seconds part and a bool result, so a caller can branch on the
    /// outcome.
    /// </summary>
    public bool GetFreeWordNotificationYMD(string? time, out int year, out int month, out int day, out int hour, out int minute, out int second) =>
        throw new NotImplementedException();

    public int GetReainingTime(int year, int month, int day, int hour, int minute, int second) => throw new NotImplementedException();

    /// <summary>
    /// Returns long where GetReainingTime returns int, so storing this result in an int needs a
    /// cast and a thought for overflow.
    /// </summary>
    public long GetOffsetReainingTime(int year, int month, int day, int hour, int minute, int second) => throw new NotImplementedException();

    /// <summary>
    /// EndTime may be null by its type. The overload below leaves out Diff and Dsec for callers
    /// that want the bool alone.
    /// </summary>
    public bool CheckDifferenceEndTimeAndNowTime(string? EndTime, int MaxTime, out int Diff, out int Dsec) => throw new NotImplementedException();

    public bool CheckDifferenceEndTimeAndNowTime(string? EndTime, int MaxTime) => throw new NotImplementedException();

    public int CheckTreasureChallengeAchievementWhetheritCanOpen(string nextOpenTime, out long _endTime) => throw new NotImplementedException();

    public bool CheckNoticicautionDeadline(int sec) => throw new NotImplementedException();

    public bool getCalendarCollectOpenItem(int itemId) => throw new NotImplementedException();

    public void SetEventStageLocalNotificationData(JsonTable ht) => throw new NotImplementedException();

    public void SetEventStageLocalNotificationData(JsonTable ht, string key) => throw new NotImplementedException();
}
