namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>Decides whether anything may leave the machine: only for developers who have named a store.</summary>
public static class TreasureDataManager
{
    public static bool CanSendLog(TdLog kind) => kind != 0 && TdConsole.awsConfig.url != "";

    /// <summary>What a record tells about.</summary>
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
