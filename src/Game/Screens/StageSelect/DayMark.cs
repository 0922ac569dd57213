namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Something that the player sees once a day. The store holds the day of the month.</summary>
readonly record struct DayMark(string Key, bool IsServerDay)
{
    public static readonly DayMark WebInformation = new("owisd", true), News = new("oismd", true);
    public static readonly DayMark LatestInformation = new("olidtd", false), Advertisement = new("oaddtd", false);

    public bool IsDue => Preferences.GetInt(Key) != Today;

    int Today => (IsServerDay ? Rules.GetOffsetNowClientTime() : Rules.GetNowClientTime()).Day;

    public void Set()
    {
        Preferences.SetInt(Key, Today);
        Preferences.Save();
    }
}
