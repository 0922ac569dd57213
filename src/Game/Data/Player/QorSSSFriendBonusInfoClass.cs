namespace Vantoria.Game.Data.Player;

/// <summary>Bonus from friends in the stages of one planet of the frontier.</summary>
public class QorSSSFriendBonusInfoClass
{
    public int planet_id = -1;
    public int bonus_friend_count = -1;

    /// <summary>Game time of the reply.</summary>
    public float get_time;

    /// <summary>A fraction.</summary>
    public float GetBonus
    {
        get
        {
            var percent = Rules.GetSSSFriendBonusValue(Rules.GetPlanetIdFromStageId(planet_id * 1000), bonus_friend_count);
            return percent > 0 ? percent / 100f : percent;
        }
    }

    /// <summary>Stage ids begin with the three digits of their planet.</summary>
    public bool IsTagetStage(int stageID) => stageID.ToString() is { Length: >= 3 } id && id[..3] == planet_id.ToString();
}
