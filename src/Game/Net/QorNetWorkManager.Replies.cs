/*
 * Turns a finished request into an error code and, if all went well, into new game state.
 * TakeReply checks the transport, ReadReply the JSON and the checksum, ReadEnvelope the session
 * and the server's verdict; only then does SaveData run the parser that ParserOf selects. The
 * steps share ErrorCode and LastErrorMsg, which the queue reads afterwards to choose between the
 * next action and a dialog. The banners call SaveData directly, having read the few session
 * members they need themselves.
 */
using System.Globalization;

namespace Vantoria.Game.Net;

// Handles the server's replies, and selects their parsers.
public partial class QorNetWorkManager
{
    /// <summary>Leaves in <see cref="QorNetWorkVariable.ErrorCode"/> how the request went.</summary>
    void TakeReply(WebRequest request, ConnectType type)
    {
        // A stall is asked for first, so it counts as a time-out even if Error is set as well.
        if (request.Stalled)
            Fail(ErrorCode.e_TimeOut, "TimeOutErr");
        else if (request.Error != null)
            Fail(ErrorCode.e_NetWorkError, "WWWErr_" + request.Error);
        else if (request.Text == "")
            Fail(ErrorCode.e_NetWorkError, "EmptyDataErr");
        else
        {
            (ErrorCode, LastErrorMsg) = (ErrorCode.s_OK, "");
            // The reset to s_OK above has to come first: the steps below record only failures, so
            // the code of an earlier request would otherwise remain and keep this reply from being
            // saved.
            try
            {
                // The type matters only for the choice of the parser. SendRest passes NonData,
                // which has none, and so takes the session and the verdict but no game data.
                ReadReply(request.Text, type);
            }
            catch (Exception e)
            {
                // Any exception, also one from a parser, must lead to a question to the player instead of silence.
                // Its message may quote what the reply tells of the player.
                Log.Warn($"A reply can't be read: {e.GetType().Name}\n{e.StackTrace}");
                // What was written before the exception stays, including the session's tokens.
                // This code is among those retried, so unless a screen's hook claims it the player
                // is asked, and a repeated request is prepared anew with the present tokens.
                Fail(ErrorCode.e_NetException, "ReadException");
            }
        }
    }

    void ReadReply(string text, ConnectType type)
    {
        // The checksum is tested on the raw text before anything is taken from the table, so a
        // reply that fails it changes neither session nor game. Both checksum codes lead to the
        // same question whether to retry; they differ in the text shown, since the code is the
        // text's id.
        if (QorJsonDecoder.JsonDecode(text) is not JsonTable reply)
            Fail(ErrorCode.e_NetWorkNone, "ServerHashErr");
        else if (!keyChk(text, reply))
            Fail(App.IsDebugBuild ? ErrorCode.e_ClientCheckSumError : ErrorCode.e_CheckSumError, "CheckSumErr");
        else
        {
            // This must precede the parser, because it finds out whether the server refused the
            // request.
            ReadEnvelope(reply);
            // Still s_OK unless the envelope recorded a refusal, in which case no parser runs.
            if (ErrorCode == ErrorCode.s_OK)
                SaveData(reply, type);
        }
    }

    // A refusal renews the session as well.
    void ReadEnvelope(JsonTable reply)
    {
        if (reply.Read("ver", ref Version!))
            UpdateVersion();
        // The tokens are taken before the verdict below can return or fail. AddCommonKeys sends
        // skey and ott with the next request, which would go out with outdated ones if a refusal
        // skipped these lines. A missing member leaves the present token in force.
        reply.Read("skey", ref SessionKey!);
        reply.Read("ott", ref ott);
        reply.Read("ckey", ref s_cKey!);

        // A reply without "stat" counts as a success. The mere presence of "vchk" makes it a
        // refusal, even with "stat" 1.
        var status = reply.Int("stat", missing: 1);
        var isRefused = reply.ContainsKey("vchk");
        if (status == 1 && !isRefused)
            return;
        // The most specific reason wins: "errcode", then "vchk", then the bare status. For
        // example, "stat" 1 with "vchk" 7 gives code 7 and "ServerVersionErr_7", while "stat" 0
        // alone gives e_NetWorkError and "ServerStatErr_0". Numbers that the enum doesn't know
        // pass through the cast; DrawErrorDialog replaces them with a general text.
        if (reply.ContainsKey("errcode"))
            Fail((ErrorCode)reply.Int("errcode"), "ServerCodeErr_" + reply.Int("errcode"));
        else if (isRefused)
            Fail((ErrorCode)reply.Int("vchk"), "ServerVersionErr_" + reply.Int("vchk"));
        else
            Fail(ErrorCode.e_NetWorkError, "ServerStatErr_" + status);
    }

    /// <summary>The server's version ends in a digit that each request repeats.</summary>
    void UpdateVersion()
    {
        // From "1.23" only the "3" is taken, and requests then send AppVersion followed by ".3".
        // NumberStyles.None admits nothing but digits, so another last character throws, which
        // TakeReply turns into e_NetException.
        var version = int.Parse(Version[^1..], NumberStyles.None, CultureInfo.InvariantCulture);
        if (version != User.ReLoginVersion)
            User.SetReLoginVersion(version);
    }

    /// <summary>
    /// Only records the failure and doesn't leave the calling method, so callers must branch around
    /// whatever may not follow. The message also goes to the server, as "lasterr" of the next
    /// request.
    /// </summary>
    void Fail(ErrorCode code, string message) => (ErrorCode, LastErrorMsg) = (code, message);

    /// <summary>Writes a reply into the state of the game.</summary>
    public void SaveData(object? reply, ConnectType type) => ParserOf(type)?.Invoke(reply as JsonTable ?? []);

    /// <summary>
    /// A type without an arm yields null, and SaveData then drops the data silently, though the
    /// session has been renewed; a new type whose reply carries data needs an arm here. The
    /// rankings use lambdas because one parser serves several lists and must be told which was
    /// asked for. Parsers may throw: the callers of SaveData shown by TakeReply and the banners
    /// catch it, SaveData itself doesn't.
    /// </summary>
    internal Action<JsonTable>? ParserOf(ConnectType type) => type switch
    {
        ConnectType.SlotCheck => SaveSlotData,
        ConnectType.Login => SaveLogin,
        ConnectType.GetStartGameData => SaveStartGameData,
        ConnectType.ReGetStartGameData => SaveReStartGameData,
        ConnectType.GetStageInfo => SaveStageInfo,
        ConnectType.GetStageDetail => SaveStageDetail,
        ConnectType.PostMutualFollower or ConnectType.PostFaceBookFriend => SaveFriendData,
        ConnectType.GetMutualFollower => SaveMutualFollower,
        ConnectType.GetFaceBookFriend => SaveFaceBookFriend,
        ConnectType.SearchFriendcd => SaveSearchFriendcd,
        ConnectType.FriendRequest => SaveFriendRequest,
        ConnectType.GetHelperList => SaveHelpers,
        ConnectType.BattlePlanning => SaveBattlePlanning,
        ConnectType.BattleRecovery => SaveBattleRecovery,
        ConnectType.BattleResult => SaveBattleResult,
        ConnectType.GetNewsList => SaveNewsList,
        ConnectType.ApprovalFriendRequest => SaveApprovalFriendRequest,
        ConnectType.ChangeUserEquip => SaveChangeUserEquip,
        ConnectType.HireNPC or ConnectType.LevelUPNPC => SaveHireNPC,
        ConnectType.LearnSkill => SaveLearnSkill,
        ConnectType.GetRankingOverAll or ConnectType.GetRankingOverAllFriendList
            or ConnectType.GetRankingMVP or ConnectType.GetRankingMVPFriendList =>
            table => SaveRankingListData(table, type),
        ConnectType.GetUserStatus => SaveUserStatus,
        ConnectType.SellItem => SaveSellItem,
        ConnectType.GetFriendList => SaveFriendList,
        ConnectType.GetUpgradeResult => SaveUpgradeResultData,
        ConnectType.GetQuestList => SaveLookedAtQuests,
        ConnectType.SlotView => SaveSlotView,
        ConnectType.SlotRun => SaveSlotRun,
        ConnectType.SlotLineup => SaveSlotLineup,
        ConnectType.NameChange => SaveNameChange,
        ConnectType.AdminPopup => SaveAdminPopup,
        ConnectType.UserPopup => SaveUserPopup,
        ConnectType.TakeoverView => SaveTakeoverView,
        ConnectType.TakeoverRun => SaveTakeoverRun,
        ConnectType.PostFriendGift => SavePostFriendGift,
        ConnectType.SNSPopup => SaveSNSPopUp,
        ConnectType.BattleAbort => SaveBattleAbort,
        ConnectType.GetBanner => SaveGetBanner,
        ConnectType.ReViewWrote => StageReViewWrote,
        ConnectType.WorldMap => SaveWorldMap,
        ConnectType.GetTicketData => SaveTicketData,
        ConnectType.UrlSchemePresent => SaveUrlSchemePresent,
        ConnectType.Ticker => SaveTicker,
        ConnectType.Tips => SaveTips,
        ConnectType.GetUserDeck => SaveUserDeck,
        ConnectType.ChangeCurrentDeck => SaveChangeCurrentDeck,
        ConnectType.ChangeNPCFormation => SaveChangeNPCFormation,
        ConnectType.CharacterMovie => SaveCharacterMovie,
        ConnectType.GetAchievementList => SaveGetAchievementList,
        ConnectType.GetMixedResult => SaveMixedResultData,
        ConnectType.AchievementClear => SaveAchievementClear,
        ConnectType.GetEventStageLocalNotification => SaveGetEventStageLocalNotification,
        ConnectType.TakeoverViewForTitle => SaveTakeoverViewForTitle,
        ConnectType.ExtensionDeck => SaveExtensionDeck,
        ConnectType.StartSearch => SaveStartSearch,
        ConnectType.ResultSearch => SaveResultSearch,
        ConnectType.GetSearchInfo => SaveGetSearchInfo,
        ConnectType.EvolutionSupporter => SaveGEvolutionSupporter,
        ConnectType.CasinoInfo => SaveCasinoInfo,
        ConnectType.CasinoSlotPlanning => SaveCasinoSlotPlanning,
        ConnectType.CasinoSlotResult => SaveCasinoSlotResult,
        ConnectType.CasinoPurchase => SaveCasinoPurchase,
        ConnectType.CasinoPurchaseInfo => SaveCasinoPurchaseInfo,
        ConnectType.CasinoPrizeExchange => SaveCasinoPrizeExchange,
        ConnectType.CasinoPrizeExchangeInfo => SaveCasinoPrizeExchangeInfo,
        ConnectType.GetNumberOfAchievement => SaveGetNumberOfAchievement,
        ConnectType.MemberPlusOne => SaveMemberPlusOne,
        ConnectType.GetServerTime => SaveGetServerTime,
        ConnectType.GetLimitRankingDataAll or ConnectType.GetLimitRankingDataFriend => table => SaveLimitRankingListData(table, type),
        ConnectType.PointPrizeExchange => SavePointPrizeExchange,
        ConnectType.PointPrizeExchangeInfo => SavePointPrizeExchangeInfo,
        ConnectType.BuyCoinStage => SaveBuyCoinStage,
        ConnectType.StopCoinStage => SaveStopCoinStage,
        ConnectType.FrontierPrizeExchange => SaveFrontierPrizeExchange,
        ConnectType.FrontierPrizeExchangeInfo => SaveFrontierPrizeExchangeInfo,
        ConnectType.GetBonusStageInfo => SaveGetBonusStageInfo,
        ConnectType.GetSSSFriendBonus => SaveGetSSSFriendBonus,
        ConnectType.Clearhelper => SaveClearhelper,
        ConnectType.SlotRedrawLineup => SaveSlotRedrawLineup,
        ConnectType.SlotRedrawRun => SaveSlotRedrawRun,
        ConnectType.SlotRedrawDecide => SaveSlotRedrawDecide,
        ConnectType.SlotRedrawRedume => SaveSlotRedrawRedume,
        ConnectType.GetDelPassGp => SaveGetDelPassGp,
        ConnectType.Blacksmith => SaveBlacksmith,
        ConnectType.GetBlacksmithInfo => SaveBlacksmithInfo,
        _ => null,
    };
}
