namespace Vantoria.Game.Data.Player;

/// <summary>A bonus stage of the frontier. -1 stands for values that the server hasn't sent.</summary>
public class QorSSSBonusStageInfoClass
{
    public int stage_id = -1;
    public int open_need_sweets_num = -1;
    public int now_sweets_num = -1;

    // Seconds, counted from get_time.
    public int release_remaining_time = -1;
    public int closed_remaining_time = -1;

    public int total_release_count = -1;
    public int remaining_challenges_num = -1;

    /// <summary>Time of the reply by the clock of the device, in seconds since 1970.</summary>
    public int get_time;

    public bool CanBeEntered => release_remaining_time == -1 && remaining_challenges_num > 0;
}
