/*
 * Holds one search's choices in plain fields, which start at the same values that
 * InitSearchSettingsData restores for reuse of the instance.
 */
namespace Vantoria.Game.Data.Player;

/// <summary>The supporter search that the player sets up or that runs.</summary>
public class SearchSettingsData
{
    public enum SEARCH_TIME_TYPE
    {
        /// <summary>
        /// Counting starts at 1, so a zeroed value matches no member.
        /// </summary>
        Little = 1,
        Modestly = 2,
        Carefully = 3,
    }

    public int SupporterID = -1;
    public int SearchDestination = -1;
    public int AuxiliaryItem = -1;
    public SEARCH_TIME_TYPE SearchTimeType = SEARCH_TIME_TYPE.Little;
    public string? SearchEndTime = "";

    /// <summary>
    /// Repeats the field initialisers, so change both together.
    /// </summary>
    public void InitSearchSettingsData()
    {
        SupporterID = -1;
        SearchDestination = -1;
        AuxiliaryItem = -1;
        SearchTimeType = SEARCH_TIME_TYPE.Little;
        SearchEndTime = "";
    }
}
