namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Words and stars of a battle's missions.</summary>
internal static class MissionText
{
    public const string LitStar = "ic_mission_star01_b", UnlitStar = "ic_mission_star01_a";

    const int SecondsText = 2900014, MinutesText = 2900015, MinutesAndSecondsText = 2900016;

    /// <summary>Offset from the text of a mission with a value to the one without.</summary>
    const int WithoutValue = 10;

    public static string Star(bool isLit) => isLit ? LitStar : UnlitStar;

    /// <summary>A dash for a mission without words.</summary>
    public static string Of(int id, int value)
    {
        var text = id < 1 ? 0 : Tables.GetIntFromLabel("missions", id, "text_id");
        if (text <= 0)
            return "-";
        if (id == (int)Mission.ClearTime)
            return Time(value);
        // The mission to clear the stage has no value.
        return Put(Tables.GetText(value > 0 || id == (int)Mission.StageClear ? text : text + WithoutValue), value);
    }

    /// <summary>Puts a number in the place of the marker.</summary>
    public static string Put(string text, object value) =>
        Particles.Choose(text.Replace("%d", $"{value:#,0.##}", StringComparison.OrdinalIgnoreCase));

    static string Time(int seconds) => seconds switch
    {
        < 60 => Put(Tables.GetText(SecondsText), seconds),
        _ when seconds % 60 == 0 => Put(Tables.GetText(MinutesText), seconds / 60),
        _ => Tables.GetText(MinutesAndSecondsText).Replace("%d1", (seconds / 60).ToString()).Replace("%d2", (seconds % 60).ToString()),
    };
}
