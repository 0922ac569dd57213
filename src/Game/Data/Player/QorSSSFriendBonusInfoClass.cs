namespace Vantoria.Game.Data.Player;

/// <summary>Bonus from friends in the stages of one planet of the frontier.</summary>
public class QorSSSFriendBonusInfoClass
{
    /// <summary>The three digits with which the ids of its stages begin.</summary>
    public int planet_id = -1;

    public int bonus_friend_count = -1;

    /// <summary>Time of the reply by the clock of the device, in seconds since 1970.</summary>
    public int get_time;

    /// <summary>A fraction.</summary>
    public float GetBonus
    {
        get
        {
            var percent = Rules.GetSSSFriendBonusValue(Rules.GetPlanetIdFromStageId(planet_id * 1000), bonus_friend_count);
            return percent > 0 ? percent / 100f : percent;
        }
    }
}
