/*
 * Takes server replies about the save slots, the login, the start of the game and the takeover of
 * an account, and spreads their members over the state held in User, Run and Rules.
 * SaveStartGameData is the widest path: it goes through wallet, characters, items, weapons,
 * skills, tutorials, tickets, friends and quests, largely with helpers that smaller replies use
 * too. The takeover methods send their member through Deciphered before User gets it. A member
 * that is tested first and found missing leaves the stored value as it was.
 */
namespace Vantoria.Game.Net;

// The save slots, the account and the start of the game.
public partial class QorNetWorkDataSave
{
    internal void SaveSlotData(JsonTable reply)
    {
        // A reply without the member keeps the stored slots. A member that is there but null
        // counts as a list without rows, and the loop below then blanks the names.
        if (!reply.ContainsKey("slotdata"))
            return;
        var slots = reply.List("slotdata") ?? [];
        Run.FriendCodeList.Clear();
        for (var slot = 0; slot < QorUserData.SLOTS; slot++)
        {
            // The loop counts the game's slots and not the rows, so FriendCodeList ends with SLOTS
            // entries and its index is the slot number. A slot past the last row reads from an
            // empty table: with one row in the reply, slot 1 gets the name "" in place of its old
            // one.
            var player = slot < slots.Count ? (JsonTable)slots[slot]! : [];
            User.setUserName(player.Text("user_name") ?? "", slot);
            Run.FriendCodeList.Add(player.Int("fcd"));
        }
    }

    /// <summary>The one code that comes with a success: the account has to be begun anew.</summary>
    internal void SaveLogin(JsonTable reply) => Run.DeleateCharaData = reply.Int("errcode") == (int)ErrorCode.e_RequireResetTutorialData;

    internal void SaveStartGameData(JsonTable reply)
    {
        SaveWallet(reply, "coin", "cticket", "charged_ticket", "gticket", "nticket", "friend_point");
        reply.Read("title_name_id", ref User.TitleNameID);
        if (reply.ContainsKey("friend_cd"))
            User.SetFriendCode(reply.Int("friend_cd"));
        if (reply.Text("twitter_screen_name") is { } twitterName)
            User.SetMyTwitterData("", "", twitterName);
        if (reply.Text("facebook_name") is { } faceBookName)
            User.SetMyFaceBookData("", faceBookName);
        reply.Read("title_name_id_list", ref User.TitleNameList);
        SaveReStartGameData(reply);
        SaveCharacter(reply, "chara_data");
        Rules.SetItemData(reply.List("item_data"));
        // The list has only those who were given another weapon. One that the server has refused must not stay in their hands.
        User.CreateNPCWeaponInfo();
        SaveMemberWeapons(reply);
        SaveSkillLevels(reply);
        SaveTutorials(reply);
        SaveTicketData(reply);
        SaveFriends(reply);
        if (reply.Text("ratio_coin") is { } ratio)
            Rules.SetNormalStageCoinRatio(ratio);

        SaveQuestListData(reply);
        // The counts are reset with the reply and not when the request is queued, so taps of a
        // request that got no answer are still there for the next one.
        ForgetReportedTaps();
        // Here "nst" goes to NowServerTime, while SaveGetServerTime and SaveGetSearchInfo store a
        // member of the same name in NowServerTimeSecond.
        reply.Read("nst", ref Run.NowServerTime);
        reply.Read("ep", ref User.PoolEXP);
        SaveWallet(reply, "qz");
    }

    internal void SaveReStartGameData(JsonTable reply)
    {
        if (reply.List("stage_data") is { } stages)
            Rules.SetStageStatusStr(stages);
    }

    /// <summary>The server looks which quests are done when it is asked for them, and counts the letters that it writes about them.</summary>
    internal void SaveLookedAtQuests(JsonTable reply)
    {
        SaveQuestListData(reply);
        // Added to the present count, whereas SaveUserPopup replaces it: 2 known news and an
        // info_count of 3 make 5.
        Run.NewNewsCount += reply.Int("info_count");
    }

    internal void SaveQuestListData(JsonTable reply)
    {
        (Run.questListData ??= new()).SaveQuestListData(reply);
        reply.Read("tw_post_quest_ids", ref User.PostTwitterQuestID);
        reply.Read("fb_post_quest_ids", ref User.PostFaceBookQuestID);
    }

    internal void SaveGetServerTime(JsonTable reply)
    {
        reply.Read("onst", ref Run.OffsetNowServerTimeSecond);
        reply.Read("nst", ref Run.NowServerTimeSecond);
        TakeSeason(reply);
    }

    static void TakeSeason(JsonTable reply)
    {
        // The season is not stored here, so it is dropped if no achievement manager is alive at
        // this moment.
        if (reply.GetValueOrDefault("season") is JsonTable season)
            QorQuestAchievementManager.Instance.Alive()?.TakeSeason(season);
    }

    internal void SaveNameChange(JsonTable reply)
    {
        SaveTutorials(reply);
        SaveWallet(reply, "charged_ticket");
    }

    internal void SaveTakeoverView(JsonTable reply)
    {
        if (Deciphered(reply, "friend_pass_cd") is { } code)
            User.SetFriendPassCode(code);
    }

    /// <summary>
    /// Differs from SaveTakeoverView in its target: the code goes to the temporary pass code and
    /// leaves the player's own untouched.
    /// </summary>
    internal void SaveTakeoverViewForTitle(JsonTable reply)
    {
        if (Deciphered(reply, "friend_pass_cd") is { } code)
            User.SetTempFriendPassCode(code);
    }

    internal void SaveGetDelPassGp(JsonTable reply)
    {
        if (Deciphered(reply, "dpc") is { } code)
            User.SetTempDelPassCode(code);
    }

    internal void SaveTakeoverRun(JsonTable reply)
    {
        // The login goes to the slot selected when the reply is saved, so SelectSlot has to be
        // that of the takeover by then.
        if (Deciphered(reply, "loginid") is { } login)
            User.setLoginID(login, User.SelectSlot);
    }

    /// <summary>
    /// Gives null when the member is missing, and the callers then store nothing. A reply that has
    /// the member must bring "iv" too, since the decoding needs both.
    /// </summary>
    static string? Deciphered(JsonTable reply, string member) =>
        reply.ContainsKey(member) ? QorOtherTripleDES.TripleDesDecode((string)reply[member]!, (string)reply["iv"]!) : null;

    /// <summary>The request has told the server of them.</summary>
    static void ForgetReportedTaps()
    {
        if (User.TapMoreNum != 0)
            User.ResetTapMoreNum();
        if (User.SNSInviteNum != 0)
            User.ResetSNSInviteNum();
        // One reset serves both lists, so entries in either are reason enough to call it.
        if (User.TapTitleBannerNum_H.Count > 0 || User.TapTitleBannerNum_V.Count > 0)
            User.ResetTapTitleBannerNum();
        if (User.TapBattleBannerNum_H.Count > 0 || User.TapBattleBannerNum_V.Count > 0)
            User.ResetTapBattleBannerNum();
    }
}
