/*
 * Stores under each key the day number on which something was last seen, so it falls due again
 * once Rules.Today differs.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Something that the player sees once a day.</summary>
readonly record struct DayMark(string Key)
{
    public static readonly DayMark WebInformation = new("owisd"), LatestInformation = new("olidtd"), Advertisement = new("oaddtd");

    public bool IsDue => Preferences.GetInt(Key) != Rules.Today;

    public void Set()
    {
        Preferences.SetInt(Key, Rules.Today);
        Preferences.Save();
    }
}
