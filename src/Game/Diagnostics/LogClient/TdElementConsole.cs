namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>The record of a message, with a code by which the same fault is known again.</summary>
public class TdElementConsole() : TreasureDataElement("console_info")
{
    /// <summary>Of the stack trace, else of the last line of the log.</summary>
    public int BCode { get; private set; }

    /// <param name="time">Seconds of the server's clock.</param>
    /// <returns>The record's code: player and time.</returns>
    public long Add(string type, string? stack_trace, string? log, long time)
    {
        this["bcode"] = 0;
        this["type"] = type;
        this["stack_trace"] = stack_trace;
        this["scene"] = TdGameStatus.Instance.SceneName;
        if (stack_trace != null)
            this["bcode"] = BCode = Hash(stack_trace);
        if (LastLine(log) is { } last)
        {
            this["lastlog"] = last;
            if (BCode == 0)
                this["bcode"] = BCode = Hash(last);
        }
        var ocode = (TdGameStatus.UserId << 32) + (uint)time;
        this["ocode"] = ocode;
        return ocode;
    }

    /// <summary>Includes the line feed; null for a text of a single line.</summary>
    static string? LastLine(string? log)
    {
        if (log?.LastIndexOf('\n') is not (> 0 and var end))
            return null;
        return log.LastIndexOf('\n', end - 1) is > 0 and var before ? log[(before + 1)..] : null;
    }

    /// <summary>The same on every machine and in every run.</summary>
    static int Hash(string text)
    {
        uint even = 5381, odd = 5381;
        for (var i = 0; i < text.Length && text[i] != 0; i++)
            if (i % 2 == 0)
                even = (even * 33) ^ text[i];
            else
                odd = (odd * 33) ^ text[i];
        return unchecked((int)(even + odd * 1566083941));
    }
}
