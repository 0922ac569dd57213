namespace Vantoria.Game.Screens;

/// <summary>Hands the player's scores to the device's game services.</summary>
public class QorGooglePlayGameServiceManager : Component
{
    /// <summary>The one board, as the game services know it.</summary>
    public string LEADER_BOARD_ID_01 = "";

    static QorGooglePlayGameServiceManager? instance;

    public static QorGooglePlayGameServiceManager Instance => Objects.Only(ref instance);

    /// <summary>Reports the player's place in the ranking that came with the stages.</summary>
    public void ReportScore()
    {
        var own = QorDynamicStatusManager.Instance.StageRanking?.Tables()
            .FirstOrDefault(row => row.Text("user_name") == QorUserStatusManager.Instance.getUserName());
        long score = 0;
        if (own != null && own.Read("value", ref score) && score >= 1)
        {
            Log($"Call GPGS ReportScore:{LEADER_BOARD_ID_01} {score}");
            SubmitScore(LEADER_BOARD_ID_01, score);
        }
    }

    public void SubmitScore(string leaderboardId, long score)
    {
        if (!Device.GameServices.SignedIn)
        {
            Log("GPGS SubmitScore Not signed in");
            return;
        }
        Log("GPGS SubmitScore:" + score);
        Device.GameServices.ReportScore(leaderboardId, score,
            isDone => Log(isDone ? "GPGS submitScoreSucceededEvent" : "GPGS submitScoreFailedEvent. leaderboardId: " + leaderboardId));
    }

    static void Log(string text) => QorLogManager.Instance.Alive()?.Log(text);
}
