using System.Collections;
using System.Text.RegularExpressions;

namespace Vantoria.Game.Diagnostics.LogClient;

// Content of reports about errors and other events.
public partial class TdConsole
{
    long LastOCode;
    string log = "";
    byte[]? screenshot, attach_binary;

    /// <summary>Goes with the next record.</summary>
    public void setBinary(byte[] data) => attach_binary = [.. data];

    /// <summary>Reports an error with everything that the log has kept; one in a second.</summary>
    void LogMain(string condition, string? stackTrace, string type)
    {
        log = JoinLog();
        var record = new TdElementConsole();
        var ocode = record.Add(type, stackTrace, log, TdGameStatus.Instance.ServerTime);
        if (ocode == LastOCode)
            return;
        LastOCode = ocode;
        S3Send(record);
    }

    /// <summary>Reports anything; with <paramref name="reqSS"/> together with a picture of the screen.</summary>
    public void SendLog(string? type, bool reqSS, bool reqLog, string? stackTrace, string? meta0, string? meta1, string? meta2)
    {
        if (reqSS)
            StartRoutine(SendLogFrameEnd(type, reqLog, stackTrace, meta0, meta1, meta2));
        else
            SendLogMain(type, reqLog, stackTrace, meta0, meta1, meta2);
    }

    byte[] GetScreenShot() => Picture.FromScreen().ToJpeg();

    IEnumerator SendLogFrameEnd(string? type, bool reqLog, string? stackTrace, string? meta0, string? meta1, string? meta2)
    {
        do
            yield return Wait.FrameEnd;
        while (!Picture.IsOnScreen);
        screenshot = GetScreenShot();
        SendLogMain(type, reqLog, stackTrace, meta0, meta1, meta2);
    }

    void SendLogMain(string? type, bool reqLog, string? stackTrace, string? meta0, string? meta1, string? meta2)
    {
        if (!TreasureDataManager.CanSendLog(TreasureDataManager.TdLog.LogInfo))
        {
            screenshot = null;
            return;
        }
        log = reqLog ? JoinLog() : "";
        var record = new TdElementConsole();
        (record["meta0"], record["meta1"], record["meta2"]) = (meta0, meta1, meta2);
        stackTrace ??= meta0 == "CrashReport"
            ? "Native Crash Report\n" + string.Concat(ExceptionLine().Matches(log).Select(match => match.Value)) : "none";
        record.Add(type ?? "Log", stackTrace, log, TdGameStatus.Instance.ServerTime);
        S3Send(record);
    }

    /// <summary>Uploads the record and its attachments as separate objects.</summary>
    void S3Send(TdElementConsole info)
    {
        info["time"] = Clock.Unix;
        info["product"] = awsConfig.product;
        info["tablename"] = awsConfig.tableName;
        info["datamode"] = "base";
        info["log_file"] = log != "" ? 1 : 0;
        info["image_file"] = screenshot != null ? 1 : 0;
        info["bin_file"] = attach_binary != null ? 1 : 0;

        sendS3(keygen(info, "base"), info.ToJson() + "\n");
        if (log != "")
            sendS3(keygen(info, "log"), log);
        if (screenshot != null)
            sendS3(keygen(info, "ss"), screenshot);
        if (attach_binary != null)
            sendS3(keygen(info, "bin"), attach_binary);
        (log, screenshot, attach_binary) = ("", null, null);
    }


    [GeneratedRegex("Exception.*\n")]
    private static partial Regex ExceptionLine();
}
