namespace Vantoria.Game.Battle.Manager;

// A stored battle is being taken up again, up to its first turn.
public partial class QorBattleResume
{
    internal bool isResumeProcess;
    internal ResumeState resumeState;

    ResumeProcessError resumeProcessError;

    /// <summary>Result of the last operation on the snapshot.</summary>
    public enum ResumeState
    {
        Init = 0,
        Set = 1,
        SaveOk = 2,
        SaveError = 3,
        LoadOk = 4,
        LoadError = 5,
        ConsistencyOk = 6,
        ConsistencyError = 7,
    }

    /// <summary>Phase of the battle in which the snapshot was taken.</summary>
    public enum ResumeMode
    {
        None = 0,
        BattleAsked = 40,
        BattlePlanned = 50,
        BattleRunning = 100,
        BattleEnter = 200,
        BattleWaveEnter = 300,
        BattleLoseWindow = 400,
        BattleExBossWindow = 500,
        BattlePayWaveWindow = 550,
        BattleWin = 600,
        ResultExp = 1000,
        ResultBox = 1100,
    }

    /// <summary>The text that tells the player.</summary>
    public enum ResumeProcessError
    {
        None = 0,
        CharacterJobError = 20000129,
    }

    public ResumeState GetState() => resumeState;

    public void StartResumeProcess() => (resumeProcessError, isResumeProcess) = (ResumeProcessError.None, true);

    public void EndResumeProcess(int slot) => isResumeProcess = false;

    public bool IsResumeProcess() => isResumeProcess;

    public bool CheckResumeError() => resumeProcessError != ResumeProcessError.None;

    public ResumeProcessError GetResumeError() => resumeProcessError;
}
