using System.Collections;

namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>Keeps the latest log messages. For developers who have configured a store it also uploads errors.</summary>
public partial class TdConsole : Component
{
    const int mMaxElement = 100;

    /// <summary>They come with every touch on some devices and say nothing.</summary>
    const string Chatter = "Stale touch detected!";

    static TdConsole? instance;

    /// <summary>Oldest first.</summary>
    public Queue<LogElement> LogElements = new(mMaxElement + 1);

    bool isHandler;

    /// <summary>It outlives the scenes, as errors of their change are worth most.</summary>
    public static TdConsole Instance =>
        Objects.Only(ref instance) ?? (instance = new SceneObject("TdConsole") { KeepOverScenes = true }.Add<TdConsole>());

    /// <summary>First thing at the start.</summary>
    public void Initialize()
    {
        Leave();
        Log.Written += LogHandler;
        isHandler = true;
        (sendSuccessCount, LastOCode) = (0, 0);
        if (TreasureDataManager.CanSendLog(TreasureDataManager.TdLog.LogError))
            addLostCount(0);
        else
            ForgetFiles();
    }

    public void Leave()
    {
        if (isHandler)
            Log.Written -= LogHandler;
        isHandler = false;
    }

    protected override void DestructionStep() => Leave();

    void LogHandler(string condition, string stackTrace, LogKind type)
    {
        if (!IsError(type) || TreasureDataManager.CanSendLog(TreasureDataManager.TdLog.LogError))
            LogEnter(condition, stackTrace, type);
        else
            Keep(condition, stackTrace, type);
    }

    /// <summary>Keeps a message, and reports it when it is an error.</summary>
    void LogEnter(string condition, string stackTrace, LogKind type)
    {
        if (string.IsNullOrEmpty(condition))
        {
            condition = "Null Condition!!!";
            // Only errors without a text get their call site: for all messages it would cost too much time.
            if (string.IsNullOrEmpty(stackTrace))
                stackTrace = Environment.StackTrace;
        }
        else if (condition.Contains(Chatter, StringComparison.Ordinal))
            return;
        Keep(condition, stackTrace, type);
        if (IsError(type))
            StartRoutine(EndOfFrame(condition, stackTrace, type));
    }

    static bool IsError(LogKind type) => type is LogKind.Error or LogKind.Assert or LogKind.Exception;

    void Keep(string condition, string stackTrace, LogKind type)
    {
        LogElements.Enqueue(new(condition, stackTrace, type));
        if (LogElements.Count > mMaxElement)
            LogElements.Dequeue();
    }

    /// <summary>Waits for the end of the frame, so that further messages about the error are part of its report.</summary>
    IEnumerator EndOfFrame(string condition, string stackTrace, LogKind type)
    {
        yield return Wait.FrameEnd;
        LogMain(condition, stackTrace, type.ToString());
    }

    string JoinLog()
    {
        var text = new StringBuilder();
        foreach (var element in LogElements)
            text.Append(element.Log).Append('\n');
        return text.ToString();
    }

    /// <summary>One message of the log.</summary>
    public readonly record struct LogElement(string Log, string StackTrase, LogKind Type);
}
