using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Net;

/// <summary>Sends the queued actions to the game server, one after the other.</summary>
public partial class QorNetWorkManager : QorNetWorkDataSave
{
    public const string AndroidSubVer = "022025111301";

    /// <summary>A text of the master tables that changes <see cref="MaxWaitTime"/>.</summary>
    const int WaitTimeText = 800000917;

    /// <summary>The known servers by <see cref="QorNetWorkVariable.StagingType"/>; the game's own comes first.</summary>
    public string[] serverUrlDefine = [];

    /// <inheritdoc cref="serverUrlDefine"/>
    public string[] serverUrlDefineHTTPS = [];

    /// <summary>Seconds without progress after which a request is given up.</summary>
    public float MaxWaitTime = 20;

    /// <summary>Seconds before a request is sent again that the player wants to retry.</summary>
    public float networkErrorDummyWaitTime = 3;

    bool networkErrorDummyWaitFlag;

    /// <summary>The request of the first waiting action; null until it is sent, and once its reply has been read.</summary>
    WebRequest? underWay;

    protected override void CreationStep() => GeneratePassword();

    protected override void DestructionStep() => underWay?.Dispose();

    /// <summary>Initializes the network; call it once the texts are loaded.</summary>
    public void Init()
    {
        if (float.TryParse(QorDataTableManager.Instance.GetText(WaitTimeText), NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds))
            MaxWaitTime = seconds;
        TellMissing();
    }

    public string GetSubVersion() => AndroidSubVer;

    /// <summary>Sends the first waiting action, unless one is on its way.</summary>
    public void StartConnect()
    {
        if (NowConnect)
            return;
        if (!isGetBanner)
            DrawCircle(true);
        NowConnect = true;
        StartRoutine(nameof(QorServerConnect), QorServerConnect(Pending[0]));
    }

    /// <summary>Ends the first action with <see cref="QorNetWorkVariable.ErrorCode"/> and goes on to the next.</summary>
    public void NextWWW()
    {
        isGetBanner = false;
        var (ended, result) = (Pending[0], ErrorCode);
        Pending.RemoveAt(0);
        if (ended.Type is ConnectType.GetLimitRankingDataAll or ConnectType.GetLimitRankingDataFriend)
            NonDrawErrorDialog = false;

        Halt();
        if (Pending.Count > 0)
            StartConnect();
        else
            DrawCircle(false);
        if (result != ErrorCode.s_OK)
            Unseen.Forget();
        ended.Callback(result);
    }

    IEnumerator QorServerConnect(PendingRequest pending)
    {
        var action = pending.Action;
        if (networkErrorDummyWaitFlag)
        {
            if (networkErrorDummyWaitTime >= 0.01f)
                yield return Wait.Seconds(networkErrorDummyWaitTime);
            networkErrorDummyWaitFlag = false;
        }

        var request = Prepare(pending, out var json, out var csum);
        if (App.IsDebugBuild && !IsOwnChecksum(json, csum))
            ErrorCode = ErrorCode.e_ClientbeforeCheckSumError;
        else
        {
            underWay = request;
            yield return request.Send();
            underWay = null;
            TakeReply(request, pending.Type);
        }

        if (ErrorCode != ErrorCode.s_OK)
        {
            Log.Warn($"The request {action} failed: {LastErrorMsg}");
            DrawErrorDialog(IsErrDlgHook(action, (int)ErrorCode));
            yield break;
        }
        if (_errDlgHookActionName == action)
            ClearErrDlgHook();
        NextWWW();
    }

    WebRequest Prepare(PendingRequest pending, out string json, out string csum)
    {
        AddCommonKeys(pending.Members);
        LogAction(pending.Action);
        var request = WebRequest.Post(ServerURL + pending.Action, CreateWWWForm(pending.Members, pending.Key, pending.Action, out json, out csum));
        request.StallTime = MaxWaitTime;
        return request;
    }

    /// <summary>Adds the data about the client and its session; a repeated request gets the present values.</summary>
    void AddCommonKeys(JsonTable members)
    {
        members["version"] = $"{User.AppVersion}.{User.ReLoginVersion}";
        members["ostype"] = (int)User.TerminalType;
        members["ott"] = ott;
        members["skey"] = SessionKey;
        members["lasterr"] = LastErrorMsg;
        members["fcd"] = User.GetFriendCode();
        members["device"] = Device.Model;
        members["osver"] = Device.OperatingSystem;
        members["subver"] = AndroidSubVer;
    }

    // As the server will check it. The checksum goes before the text, where it is found first: a player may be called "csum".
    bool IsOwnChecksum(string json, string csum) => keyChk($",\"csum\":\"{csum}\"{json}", new() { ["csum"] = csum });

    /// <summary>Takes the first action off the wire; it stays queued.</summary>
    internal void Halt()
    {
        NowConnect = false;
        StopRoutine(nameof(QorServerConnect));
        underWay?.Dispose();
        underWay = null;
    }

    static void LogAction(string action)
    {
        if (App.IsDebugBuild)
            QorLogManager.Instance?.Log("Action -> " + action);
    }

    static void DrawCircle(bool isShown)
    {
        if (QorPopUpManager.Instance is { } popUps)
            popUps.DrawNetWorkCircle(isShown);
    }
}
