/*
 * Builds the requests that make, check, log in, move and delete the accounts of the save slots,
 * and those that tell the server about the device. Each method names a server action and a parser
 * type, and passes a function that makes the members; nearly all go through Ask, while ReLogin
 * calls Enqueue to choose its place in the queue. Slots count from 0 in the code, but from 1 in
 * the member names and in "slot". SlotCheck and LoginForTitle pass their members through
 * FromOwner, which adds to them on the game's own server.
 */
namespace Vantoria.Game.Net;

// The save slots, their accounts and the device.
public partial class QorNetWorkAPI
{
    /// <summary>
    /// Values of "sns_type", by which the server tells whose link to cancel.
    /// </summary>
    const int Twitter = 1, FaceBook = 2;

    /// <summary>
    /// "0" takes the place of a missing id, so both kinds of login send a text and not null.
    /// </summary>
    static string AttributionID => Device.Attribution.Id ?? "0";

    /// <summary>Seconds from UTC, summer time included: the game's day is to begin at the player's midnight.</summary>
    static int OffsetNow => (int)Clock.Zone.GetUtcOffset(Clock.Utc).TotalSeconds;

    /// <summary>
    /// Reports all three slots at once, slot 0 as "fcd1" and "loginid1". That is why FromOwner gets
    /// no slot here.
    /// </summary>
    public void SlotCheck(NetWorkCallBack _cb) => Ask("slotchk", ConnectType.SlotCheck, _cb, () => FromOwner(new()
    {
        ["fcd1"] = User.GetFriendCode(0),
        ["fcd2"] = User.GetFriendCode(1),
        ["fcd3"] = User.GetFriendCode(2),
        ["loginid1"] = User.getLoginID(0),
        ["loginid2"] = User.getLoginID(1),
        ["loginid3"] = User.getLoginID(2),
        ["aid"] = AIDManager.AID,
        ["enablelimit"] = AIDManager.EnableLimit,
    }));

    /// <summary>Makes the account of a new slot.</summary>
    public void Regist(NetWorkCallBack _cb, int _slot, string _name) => Ask("regist", ConnectType.NonData, _cb, () => new()
    {
        ["loginid"] = User.getLoginID(_slot),
        ["user_name"] = _name,
        ["lang_type"] = (int)User.getLaungage(),
        ["time_zone"] = AndroidDeviceInfo.GetTimeZoneSecondsOffset(),
    });

    /// <summary>
    /// Only the login id follows _slot; the friend code is the one that User gives without a slot.
    /// LoginForTitle takes both from its caller.
    /// </summary>
    public void Login(NetWorkCallBack _cb, int _slot) => LoginForTitle(_cb, _slot, User.GetFriendCode());

    /// <summary>
    /// The reply goes to the Login parser, whereas ReLogin sends the same action with NonData.
    /// </summary>
    public void LoginForTitle(NetWorkCallBack _cb, int _slot, int _code) => Ask("login", ConnectType.Login, _cb, () => FromOwner(new()
    {
        ["loginid"] = User.getLoginID(_slot),
        ["friend_cd"] = _code,
        ["sdk_id"] = AttributionID,
        ["time_zone"] = OffsetNow,
    }, _slot));

    /// <summary>Renews the session before all requests that wait. One that is on its way keeps its place.</summary>
    public void ReLogin(NetWorkCallBack _cb) => Enqueue(NowConnect ? 1 : 0, "login", ConnectType.NonData, _cb, () => new()
    {
        ["loginid"] = User.getLoginID(),
        ["sdk_id"] = AttributionID,
        ["time_zone"] = OffsetNow,
    });

    public void GetDelPassGp(NetWorkCallBack _cb) => Ask("get_delpass_gp", ConnectType.GetDelPassGp, _cb, () => new()
    {
        ["loginid1"] = User.getLoginID(0),
        ["loginid2"] = User.getLoginID(1),
        ["loginid3"] = User.getLoginID(2),
    });

    public void TakeoverView(NetWorkCallBack _cb) => Ask("Takeover_View", ConnectType.TakeoverView, _cb);

    public void TakeoverViewForTitle(NetWorkCallBack _cb) => Ask("Takeover_View_Title", ConnectType.TakeoverViewForTitle, _cb);

    public void TakeoverRun(int friendCode, string friendPassCode, string iv, NetWorkCallBack _cb) =>
        Ask("Takeover_Run", ConnectType.TakeoverRun, _cb, () => new()
        {
            ["friend_cd"] = friendCode,
            ["friend_pass_cd"] = friendPassCode,
            ["iv"] = iv,
        });

    public void DataDelete(NetWorkCallBack _cb) => Ask("user_reset", ConnectType.NonData, _cb);

    /// <summary>Deletes the player of the last login.</summary>
    public void DataDeleteForTitle(NetWorkCallBack _cb) => Ask("user_reset_title", ConnectType.NonData, _cb);

    public void UserDelete(NetWorkCallBack _cb) => Ask("userdelete", ConnectType.NonData, _cb, () => new() { ["social_id_delete"] = 1 });

    public void FacebookLinkedCancel(NetWorkCallBack _cb) => CancelLink(FaceBook, _cb);

    public void TwitterLinkedCancel(NetWorkCallBack _cb) => CancelLink(Twitter, _cb);

    public void ChangeUserName(string name, NetWorkCallBack _cb) =>
        Ask("change_user_name", ConnectType.NameChange, _cb, () => new() { ["user_name"] = name });

    /// <summary>
    /// The tutorials go as hexadecimal text in small letters: a value of 26 is sent as "1a".
    /// </summary>
    public void SaveUserTutorial(NetWorkCallBack _cb) =>
        Ask("save_user_tutorial", ConnectType.NonData, _cb, () => new() { ["tutorials"] = User.GetTutorialsList().ToString("x") });

    public void PostApnsDevice(string device_token, NetWorkCallBack _cb) => Ask("post_apns_device", ConnectType.NonData, _cb, () => new()
    {
        ["device_token"] = device_token,
        ["device_model"] = Device.Model,
        ["device_version"] = Device.OperatingSystem,
    });

    public void ReviewWrote(NetWorkCallBack _cb) => Ask("review_wrote", ConnectType.ReViewWrote, _cb);

    /// <param name="collabId">The collaboration with which a partner's application has started the game.</param>
    public void UrlSchemePresent(int collabId, NetWorkCallBack _cb) =>
        Ask("url_scheme_present", ConnectType.UrlSchemePresent, _cb, () => new() { ["collab_id"] = collabId });

    /// <summary>Tells the game's own server that its owner is asking, and for which of his records. A debug login is another player's.</summary>
    JsonTable FromOwner(JsonTable members, int? slot = null)
    {
        // On another server, or in a debug login, the members go back as they came, so the owner's
        // key stays out of those requests.
        if (!IsOwnServer || User.IsDebugLogin)
            return members;
        members["owner"] = OwnServer.OwnerKey;
        // Slot 0 is sent as 1, which matches the numbering of "loginid1". Without a slot the
        // member is left out.
        if (slot != null)
            members["slot"] = slot + 1;
        // The same table that came in, now with more members, so callers can wrap their
        // initializer in this call.
        return members;
    }

    void CancelLink(int network, NetWorkCallBack callback) =>
        Ask("sns_linked_cancel", ConnectType.NonData, callback, () => new() { ["sns_type"] = network });
}
