using System.Collections;

namespace Vantoria.Game.Net;

// Dialogs about failed requests, and retries.
public partial class QorNetWorkManager
{
    /// <summary>The texts of the database's codes have ids of their own.</summary>
    const int DatabaseTexts = 10000000;

    /// <summary>Error text for developers whose own tool keeps the database locked.</summary>
    const ErrorCode ToolText = (ErrorCode)11000095;

    /// <summary>For codes that only a newer server knows.</summary>
    const ErrorCode UnnamedText = (ErrorCode)10000162;

    /// <summary>In a room, in place of the texts that lead to the title.</summary>
    const int ChangedText = 10000029;

    /// <summary>Below the question whether to send a request again.</summary>
    const int PriceOfNoText = 2000000231;

    /// <summary>Seconds.</summary>
    const float ReLoginWait = 1;

    /// <summary>The player is asked whether to send the request again.</summary>
    static readonly ErrorCode[] retried =
    [
        ErrorCode.e_ServerBusy, ErrorCode.e_NotSavedError, ErrorCode.e_CheckSumError, ErrorCode.e_ClientCheckSumError,
        ErrorCode.e_ClientbeforeCheckSumError, ErrorCode.e_DNSException, ErrorCode.e_NetException, ErrorCode.e_TimeOut,
        ErrorCode.e_NetWorkNone, ErrorCode.e_NetWorkError,
    ];

    /// <summary>The player is told, and the game goes on without the request.</summary>
    static readonly ErrorCode[] passedOver =
    [
        ErrorCode.e_UserNameError, ErrorCode.e_AlreadyFriend, ErrorCode.e_NotFriendCode, ErrorCode.e_FriendError, ErrorCode.e_ReViewError,
        ErrorCode.e_BattleTokenError,
        ErrorCode.e_MyFriendMax, ErrorCode.e_TargetFriendMax, ErrorCode.e_CampaignEndError, ErrorCode.e_PushedFlgEndError,
        ErrorCode.e_SlotStopError, ErrorCode.e_CasinoTokenError, ErrorCode.e_CasinoNoDataFound, ErrorCode.e_LimitRankingNoCacheError,
        ErrorCode.e_SlotRedrawTicketError, ErrorCode.e_SlotRedrawLimitError, ErrorCode.e_BlacksmithDontHaveHammerError,
        ErrorCode.e_BlacksmithItemSelectCountMaxError,
    ];

    /// <summary>An interrupted battle would bring the same again, so it is given up.</summary>
    static readonly ErrorCode[] cheats =
    [
        ErrorCode.e_CheetToken, ErrorCode.e_CheetTime, ErrorCode.e_CheetItem, ErrorCode.e_CheetCoin, ErrorCode.e_CheetTicket,
        ErrorCode.e_CheetZuboCnt,
    ];

    /// <summary>In a room: prices, offers or possessions are not what it shows any more, which is a matter of this request alone.</summary>
    static readonly ErrorCode[] outdated =
    [
        ErrorCode.e_CheetTime, ErrorCode.e_CheetItem, ErrorCode.e_CheetCoin, ErrorCode.e_CheetTicket, ErrorCode.e_SlotIdError,
        ErrorCode.e_CostOffError, ErrorCode.e_LevelUpRatioUpdatedError, ErrorCode.e_NotAllowNPCEquipCategory, ErrorCode.e_NotAllowNPCEquipUserLV,
        ErrorCode.e_ExtensionDeckTicketNumError, ErrorCode.e_APIStopResistError, ErrorCode.e_NoPlayableTimeSelectStageError,
        ErrorCode.e_CasinoTokenError, ErrorCode.e_CasinoNoDataFound,
    ];

    string _errDlgHookActionName = "";
    int[] _errDlgHookCheckCodes = [];
    Action<int>? _errDlgHookCallBack;
    int _errDlgHookErrorCode;

    /// <summary>A screen tells the player itself about some failures of one action.</summary>
    /// <param name="errDlgHookCallBack">Hears the code once the player has read the message.</param>
    public void SetErrDlgHook(string errDlgHookActionName, int[] errDlgHookCheckCodes, Action<int> errDlgHookCallBack) =>
        (_errDlgHookActionName, _errDlgHookCheckCodes, _errDlgHookCallBack) = (errDlgHookActionName, errDlgHookCheckCodes, errDlgHookCallBack);

    void ClearErrDlgHook() => (_errDlgHookActionName, _errDlgHookCheckCodes, _errDlgHookCallBack) = ("", [], null);

    public bool IsErrDlgHook(string actionName, int errorCode)
    {
        if (_errDlgHookActionName == "" || _errDlgHookActionName != actionName || !_errDlgHookCheckCodes.Contains(errorCode))
            return false;
        _errDlgHookErrorCode = errorCode;
        return true;
    }

    internal static bool IsOutdated(ErrorCode code) => outdated.Contains(code);

    /// <summary>Decides by <see cref="QorNetWorkVariable.ErrorCode"/> about the first request of the queue.</summary>
    public void DrawErrorDialog(bool isErrDlgHook)
    {
        if (isErrDlgHook)
        {
            Tell(DialogType.OK, ErrorCallBackErrDlgHook);
            return;
        }
        if (ErrorCode is >= ErrorCode.e_DB_Search_Error and <= ErrorCode.e_DB_Deleate_Error)
            ErrorCode += DatabaseTexts;
        else if (App.IsDebugBuild && ErrorCode == ErrorCode.e_GMToolDebugError)
            ErrorCode = ToolText;
        else if (!Enum.IsDefined(ErrorCode))
            ErrorCode = UnnamedText;

        switch (ErrorCode)
        {
            // A login that is refused for the same reason would be repeated for ever.
            case var _ when IsSessionOver && !IsReLogin:
                StartRoutine(ReLoginWaitOneSecond());
                break;
            case ErrorCode.e_VersionError:
                Tell(DialogType.OK, VirsionErrorCallBack);
                break;
            // The server knows the battle no more, which matters only to who has won it.
            case ErrorCode.e_BattleTokenError when Pending[0].Type != ConnectType.BattleResult:
            case ErrorCode.e_RequireResetTutorialData:
            case ErrorCode.e_AllLogOut when Pending[0].Type is ConnectType.SlotCheck or ConnectType.AdminPopup:
            case ErrorCode.e_LimitRankingNoCacheError when NonDrawErrorDialog:
                NextWWW();
                break;
            case var code when retried.Contains(code):
                Tell(DialogType.YES_NO, ErrorCallBack);
                break;
            case var code when passedOver.Contains(code)
                || Pending[0].IsOfRoom && (IsOutdated(code) || code == ErrorCode.e_SlotRedrawExpiredError):
                Tell(DialogType.OK, ErrorCallBack);
                break;
            case var code when cheats.Contains(code):
                Tell(DialogType.OK, ForceReLoginAndDeleteBattleResume);
                break;
            default:
                Tell(DialogType.OK, ForceReLogin);
                break;
        }
    }

    /// <summary>Yes sends the same request again, OK goes on without it, all else leads to the title.</summary>
    public void ErrorCallBack(CallBackType Type)
    {
        CloseDialog();
        switch (Type)
        {
            case CallBackType.YES:
                Halt();
                networkErrorDummyWaitFlag = true;
                StartConnect();
                break;
            case CallBackType.OK:
                NextWWW();
                break;
            default:
                // A lost request doesn't invalidate the battle.
                NetWorkErrorFunction(false);
                break;
        }
    }

    void ForceReLogin(CallBackType Type)
    {
        CloseDialog();
        NetWorkErrorFunction(false);
    }

    void ForceReLoginAndDeleteBattleResume(CallBackType Type)
    {
        CloseDialog();
        NetWorkErrorFunction(true);
    }

    /// <summary>Leads to the store, where the new version is.</summary>
    void VirsionErrorCallBack(CallBackType Type)
    {
        CloseDialog();
        App.OpenAddress(Device.Kind switch
        {
            DeviceKind.Android => Run.GooglePlayURL,
            DeviceKind.IPhone => Run.iTunesURL,
            _ => Run.TarvikMobileURL,
        });
        App.Quit();
    }

    void ErrorCallBackErrDlgHook(CallBackType Type)
    {
        CloseDialog();
        _errDlgHookCallBack?.Invoke(_errDlgHookErrorCode);
        ClearErrDlgHook();
        NextWWW();
    }

    /// <summary>Gives the request up and returns to the title; the restart brings a new network object with an empty queue.</summary>
    public virtual void NetWorkErrorFunction(bool deleteBattleResume)
    {
        Halt();
        Pending.RemoveAt(0);
        networkErrorDummyWaitFlag = false;
        QorSceneManager.Instance.GameRestart(deleteBattleResume, QorSceneManager.RestartType.Title);
    }

    bool IsSessionOver => ErrorCode is ErrorCode.e_SessionError or ErrorCode.e_SessionFailed or ErrorCode.e_OTTError;

    bool IsReLogin => Pending[0] is { Type: ConnectType.NonData, Action: "login" };

    IEnumerator ReLoginWaitOneSecond()
    {
        yield return Wait.Seconds(ReLoginWait);
        NowConnect = false;
        // The refused request stands behind the login and goes out again after it.
        ReLogin(ReLoginCallBack);
    }

    void ReLoginCallBack(ErrorCode eCode) { }

    /// <summary>Shows the text that has the code as its id.</summary>
    private protected virtual void Tell(DialogType type, CallBack answer)
    {
        QorPopUpManager.Instance.CreateDialog(type, answer,
            Pending[0].IsOfRoom && cheats.Contains(ErrorCode) && IsOutdated(ErrorCode) ? ChangedText : (int)ErrorCode, null);
        if (type == DialogType.YES_NO)
            QorPopUpManager.Instance.AddLine(PriceOfNoText);
        // Nothing is under way while the player reads.
        DrawCircle(false);
    }

    private protected virtual void CloseDialog() => QorPopUpManager.Instance.RemoveDialog();
}
