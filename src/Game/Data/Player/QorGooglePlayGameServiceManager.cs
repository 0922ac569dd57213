namespace Vantoria.Game.Data.Player;

/// <summary>Signs the player in to the device's game services, and hands them scores and achievements.</summary>
public partial class QorGooglePlayGameServiceManager : Component
{
    const string KEY_UNLOCKED_ACHIEVEMENTS = "UnlockedAchievements";

    /// <summary>Id of the leader board in the game service.</summary>
    public string LEADER_BOARD_ID_01 = "";

    /// <summary>The quiet sign-in is tried once in a run.</summary>
    bool finishSilentLogin;

    static QorGooglePlayGameServiceManager? instance;

    public static QorGooglePlayGameServiceManager Instance => Objects.Only(ref instance);

    static GameServices Services => Device.GameServices;

    public void AttemptSilentLoginGooglePlus()
    {
        if (finishSilentLogin)
            return;
        finishSilentLogin = true;
        Log("AttemptSilentAuthentication");
        LoginGooglePlus();
    }

    public void LoginGooglePlus()
    {
        if (Services.SignedIn)
            return;
        Log("Authenticate");
        Services.SignIn(silent: true, ProcessAuthentication);
    }

    /// <summary>When the silent sign-in fails, the player is asked.</summary>
    void ProcessAuthentication(bool isSignedIn)
    {
        LogSignIn(isSignedIn);
        if (!isSignedIn)
            Services.SignIn(silent: false, ProcessManuallyAuthentication);
    }

    void ProcessManuallyAuthentication(bool isSignedIn) => LogSignIn(isSignedIn);

    void LogoutGooglePlus()
    {
        if (!Services.SignedIn)
            return;
        Log("SignOut");
        Preferences.Delete(KEY_UNLOCKED_ACHIEVEMENTS);
    }

    /// <summary>Reports the player's place in the ranking that came with the stages.</summary>
    public void ReportScore()
    {
        var own = Run.StageRanking?.Tables()
            .FirstOrDefault(row => row.Text("user_name") == User.getUserName());
        long score = 0;
        if (own != null && own.Read("value", ref score) && score >= 1)
        {
            QorLogManager.Instance.Alive()?.Log($"Call GPGS ReportScore:{LEADER_BOARD_ID_01} {score}");
            SubmitScore(LEADER_BOARD_ID_01, score);
        }
    }

    void SubmitScore(string leaderboardId, long score)
    {
        if (!Services.SignedIn)
        {
            Log("SubmitScore Not signed in");
            return;
        }
        Log("SubmitScore:" + score);
        Services.ReportScore(leaderboardId, score,
            isDone => Log(isDone ? "submitScoreSucceededEvent" : "submitScoreFailedEvent. leaderboardId: " + leaderboardId));
    }

    /// <summary>Once for each; a failed one is tried again when it is next asked for.</summary>
    public void UnlockAchievement(string achievementId)
    {
        if (!Services.SignedIn)
        {
            Log("UnlockAchievement Not signed in.");
            return;
        }
        if (Preferences.GetStrings(KEY_UNLOCKED_ACHIEVEMENTS).Contains(achievementId))
        {
            Log("UnlockAchievement already unlocked");
            return;
        }
        Services.Unlock(achievementId, isDone =>
        {
            Log($"unlockAchievement{(isDone ? "Succeeded" : "Failed")}Event. achievementId: {achievementId}");
            // Read again: another one may have been unlocked meanwhile.
            if (isDone)
                Preferences.SetStrings(KEY_UNLOCKED_ACHIEVEMENTS, [.. Preferences.GetStrings(KEY_UNLOCKED_ACHIEVEMENTS), achievementId]);
        });
    }

    public void ShowLeaderBoard() => Show("ShowLeaderBoard", Services.ShowBoards);

    public void ShowAchievements() => Show("ShowAchievements", Services.ShowAchievements);

    static void LogSignIn(bool isSignedIn) => Log(isSignedIn ? "authenticationSucceededEvent: " : "authenticationFailedEvent: ");

    static void Log(string text) => QorLogManager.Instance.Alive()?.Log("GPGS " + text);

    void Show(string name, Action show)
    {
        Log(Services.SignedIn ? name : name + " Not signed in");
        if (Services.SignedIn)
            show();
        else
            LoginGooglePlus();
    }
}
