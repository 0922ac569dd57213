using System.Collections;

namespace Vantoria.Game.Net;

// What the player sees of a failure, and how the request goes on after it.
public partial class QorNetWorkManager
{
    /// <summary>The texts of the database's codes have ids of their own.</summary>
    const int DatabaseTexts = 10000000;

    /// <summary>Told to developers, who keep the record open themselves.</summary>
    const ErrorCode ToolText = (ErrorCode)11000095;

    /// <summary>Seconds.</summary>
    const float ReLoginWait = 1;

    string _errDlgHookActionName = "";
    int[] _errDlgHookCheckCodes = [];
    Action<int>? _errDlgHookCallBack;
    int _errDlgHookErrorCode;

    /// <summary>A screen tells the player itself about some failures of one action.</summary>
    /// <param name="errDlgHookCallBack">Hears the code once the player has read the message.</param>
    public void SetErrDlgHook(string errDlgHookActionName, int[] errDlgHookCheckCodes, Action<int> errDlgHookCallBack) =>
        (_errDlgHookActionName, _errDlgHookCheckCodes, _errDlgHookCallBack) = (errDlgHookActionName, errDlgHookCheckCodes, errDlgHookCallBack);

    public void ClearErrDlgHook() => (_errDlgHookActionName, _errDlgHookCheckCodes, _errDlgHookCallBack) = ("", [], null);

    public bool IsErrDlgHook(string actionName, int errorCode)
    {
        if (_errDlgHookActionName == "" || _errDlgHookActionName != actionName || !_errDlgHookCheckCodes.Contains(errorCode))
            return false;
        _errDlgHookErrorCode = errorCode;
        return true;
    }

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

        switch (ErrorCode)
        {
            // A login that is refused for the same reason would be repeated for ever.
            case ErrorCode.e_SessionError or ErrorCode.e_SessionFailed or ErrorCode.e_OTTError when !IsReLogin:
                StartRoutine(ReLoginWaitOneSecond());
                break;
            case ErrorCode.e_VersionError:
                Tell(DialogType.OK, VirsionErrorCallBack);
                break;
            case ErrorCode.e_ServerBusy or ErrorCode.e_NotSavedError or ErrorCode.e_CheckSumError or ErrorCode.e_ClientCheckSumError or ErrorCode.e_ClientbeforeCheckSumError
                or ErrorCode.e_DNSException or ErrorCode.e_NetException or ErrorCode.e_TimeOut or ErrorCode.e_NetWorkNone or ErrorCode.e_NetWorkError:
                Tell(DialogType.YES_NO, ErrorCallBack);
                break;
            case ErrorCode.e_BattleTokenError or ErrorCode.e_RequireResetTutorialData:
            case ErrorCode.e_AllLogOut when ConnectTypelList[0] is ConnectType.SlotCheck or ConnectType.AdminPopup:
                NextWWW();
                break;
            case ErrorCode.e_LimitRankingNoCacheError when NonDrawErrorDialog:
                NonDrawErrorDialog = false;
                ErrorCallBack(CallBackType.OK);
                break;
            case ErrorCode.e_UserNameError or ErrorCode.e_AlreadyFriend or ErrorCode.e_NotFriendCode or ErrorCode.e_FriendError or ErrorCode.e_ReViewError
                or ErrorCode.e_MyFriendMax or ErrorCode.e_TargetFriendMax or ErrorCode.e_CampaignEndError or ErrorCode.e_PushedFlgEndError
                or ErrorCode.e_SlotStopError or ErrorCode.e_CasinoTokenError or ErrorCode.e_CasinoNoDataFound or ErrorCode.e_LimitRankingNoCacheError
                or ErrorCode.e_SlotRedrawTicketError or ErrorCode.e_SlotRedrawLimitError or ErrorCode.e_BlacksmithDontHaveHammerError
                or ErrorCode.e_BlacksmithItemSelectCountMaxError:
                Tell(DialogType.OK, ErrorCallBack);
                break;
            case ErrorCode.e_CheetToken or ErrorCode.e_CheetTime or ErrorCode.e_CheetItem or ErrorCode.e_CheetCoin or ErrorCode.e_CheetTicket
                or ErrorCode.e_CheetZuboCnt:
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
                NetWorkErrorFunction(!IsBattleWaiting
                    && ErrorCode is not (ErrorCode.e_ServerBusy or ErrorCode.e_NotSavedError or ErrorCode.e_Maintenance or ErrorCode.e_AllLogOut));
                break;
        }
    }

    public void ForceReLogin(CallBackType Type)
    {
        CloseDialog();
        NetWorkErrorFunction(false);
    }

    public void ForceReLoginAndDeleteBattleResume(CallBackType Type)
    {
        CloseDialog();
        NetWorkErrorFunction(true);
    }

    /// <summary>Leads to the store, where the new version is.</summary>
    public void VirsionErrorCallBack(CallBackType Type)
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

    public void ErrorCallBackErrDlgHook(CallBackType Type)
    {
        CloseDialog();
        _errDlgHookCallBack?.Invoke(_errDlgHookErrorCode);
        ClearErrDlgHook();
        NextWWW();
    }

    /// <summary>Gives the request up and returns to the title; the restart brings a new network object with empty queues.</summary>
    public virtual void NetWorkErrorFunction(bool deleteBattleResume)
    {
        Halt();
        networkErrorDummyWaitFlag = false;
        QorSceneManager.Instance.GameRestart(deleteBattleResume, QorSceneManager.RestartType.Title);
    }

    /// <summary>Before and on the map there is no battle to give up, but an interrupted one may wait to go on.</summary>
    static bool IsBattleWaiting => QorSceneManager.Instance.Alive()?.DrawScene is QorTitleScene or QorLoginScene or QorStageSelectManager;

    bool IsReLogin => ConnectTypelList[0] == ConnectType.NonData && APIActionList[0] == "login";

    IEnumerator ReLoginWaitOneSecond()
    {
        yield return Wait.Seconds(ReLoginWait);
        NowConnect = false;
        // The refused request stands behind the login and goes out again after it.
        ReLogin(ReLoginCallBack);
    }

    void ReLoginCallBack(ErrorCode eCode) { }

    /// <summary>Shows the text that has the code as its id.</summary>
    private protected virtual void Tell(DialogType type, CallBack answer) => QorPopUpManager.Instance.CreateDialog(type, answer, (int)ErrorCode, null);

    private protected virtual void CloseDialog() => QorPopUpManager.Instance.RemoveDialog();
}
