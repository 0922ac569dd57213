using System.Collections;

namespace Vantoria.Game.Net;

// The banners of the title and the running text of the stage select. They come beside the queue, and no failure of theirs disturbs the player.
public partial class QorNetWorkManager
{
    /// <param name="isError">The callback hears of failures; without it always of a success.</param>
    public void StartConnectGetBanner(JsonTable ht, string action, NetWorkCallBack _cb, bool isError, ConnectType cType, string _ckey) =>
        StartRoutine(QorServerConnectGetBanner(ht, action, _cb, isError, cType, _ckey));

    IEnumerator QorServerConnectGetBanner(JsonTable members, string action, NetWorkCallBack callback, bool isError,
        ConnectType type, string clientKey)
    {
        AddCommonKeys(members);
        LogAction(action);
        using var request = WebRequest.Post(ServerURL + action, CreateWWWForm(members, clientKey, action, out _, out _));
        request.StallTime = MaxWaitTime;
        yield return request.Send();
        isGetBanner = false;

        var result = ErrorCode.e_NetWorkError;
        try
        {
            if (request.Error == null && QorJsonDecoder.JsonDecode(request.Text) is JsonTable reply && keyChk(request.Text, reply))
                result = ReadBesideQueue(reply, type);
        }
        catch (Exception e)
        {
            // The reply comes from outside; the title goes on without its banners.
            QorLogManager.Instance?.Log("通信例外発生 ->" + e);
        }
        callback(isError ? result : ErrorCode.s_OK);
    }

    // Of the session only the ticker's token is taken: a banner must not outdate the one of a request that is on its way.
    ErrorCode ReadBesideQueue(JsonTable reply, ConnectType type)
    {
        if (type == ConnectType.Ticker)
            reply.Read("ott", ref ott);
        var result = (ErrorCode)reply.Int("errcode");
        if (result == ErrorCode.e_Maintenance)
            Run.MaintenanceBanner = true;
        SaveData(reply, type);
        return result;
    }
}
