namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>Decides whether reports may be uploaded: only for developers who have configured a store.</summary>
public static class TreasureDataManager
{
    public static bool CanSendLog(TdLog kind) => kind != 0 && TdConsole.awsConfig.url != "";

    /// <summary>Subject of a record.</summary>
    [Flags]
    public enum TdLog
    {
        Console_Info = 1,
        LogException = 1,
        Request_Info = 2,
        Performance = 4,
        FileAccess = 8,
        CheatInfo = 16,
        LogInfo = 32,
        IOSNative = 64,
        LogError = 128,
    }
}
