/*
 * Stores changes to the party: equipment, hired members, skills, decks and the searches that
 * members are sent on. The small helpers at the end are shared with the start of the game or
 * between deck replies, and leave the state alone when their list is missing. A search runs
 * through SaveStartSearch, SaveGetSearchInfo and SaveResultSearch, tied together by
 * Run.SearchToken, where -1 means that none is open.
 */
namespace Vantoria.Game.Net;

// Members, decks and equipment.
public partial class QorNetWorkDataSave
{
    internal void SaveChangeUserEquip(JsonTable reply)
    {
        SaveCharacter(reply);
        SaveTutorials(reply);
    }

    internal void SaveHireNPC(JsonTable reply)
    {
        SaveWallet(reply, "after_gold");
        SaveItems(reply, "item_data");
        // Comes from the same helper as at the start of the game, but without emptying the weapons
        // first, so this adds to what the members already hold.
        SaveMemberWeapons(reply);
    }

    internal void SaveLearnSkill(JsonTable reply)
    {
        SaveWallet(reply, "after_gold");
        SaveSkillLevels(reply);
        // Must follow SaveSkillLevels, because a running battle takes the levels anew from what
        // was just stored. Without a live battle manager there is nothing to tell.
        QorBattleManager.Instance.Alive()?.UpdatePlayerSkillLevel();
    }

    internal void SaveUserDeck(JsonTable reply)
    {
        reply.Read("select_deck", ref Run.SelectDeck);
        reply.Read("deck_num", ref Run.OpenDeckNum);
        SaveDecks(reply);
    }

    internal void SaveChangeCurrentDeck(JsonTable reply) => SaveCharacter(reply);

    internal void SaveChangeNPCFormation(JsonTable reply)
    {
        SaveCharacter(reply);
        SaveDecks(reply);
    }

    internal void SaveExtensionDeck(JsonTable reply)
    {
        SaveWallet(reply, "charged_ticket");
        // The number of open decks is taken from the server and not counted up here, so saving the
        // same reply twice does no harm to it.
        reply.Read("deck_num", ref Run.OpenDeckNum);
    }

    /// <summary>The item used, and the member that it made stronger.</summary>
    internal void SaveMemberPlusOne(JsonTable reply)
    {
        foreach (var member in (ReadOnlySpan<string>)["ui", "pc"])
            if (reply.GetValueOrDefault(member) is JsonTable item)
                User.SaveItemData(item);
    }

    internal void SaveStartSearch(JsonTable reply)
    {
        reply.Read("set", ref Run.SSD.SearchEndTime);
        reply.Read("token", ref Run.SearchToken);
    }

    internal void SaveResultSearch(JsonTable reply)
    {
        SaveClearedAchievements(reply);
        // A free pet that was called back is worn again.
        SaveCharacter(reply);
        SaveDecks(reply);
        // The whole reply is kept for the screen of results, after characters and decks have been
        // brought up to date from it.
        Run.ResultSearchData = reply;
        // Closes the search. SaveGetSearchInfo tests for this same value.
        Run.SearchToken = -1;
    }

    internal void SaveGetSearchInfo(JsonTable reply)
    {
        var search = Run.SSD;
        reply.Read("nst", ref Run.NowServerTimeSecond);
        reply.Read("token", ref Run.SearchToken);
        reply.Read("sid", ref search.SupporterID);
        reply.Read("sl", ref search.SearchDestination);
        // The aid may be overwritten a few lines below: with a token of -1, an "ai" of 12 is
        // stored here and then becomes -1. That test therefore has to stay behind both reads.
        reply.Read("ai", ref search.AuxiliaryItem);
        if (reply.ContainsKey("st"))
            search.SearchTimeType = (SearchSettingsData.SEARCH_TIME_TYPE)reply.Int("st");
        reply.Read("set", ref search.SearchEndTime);
        // The aid of the last search is used up.
        if (Run.SearchToken == -1)
            search.AuxiliaryItem = -1;
    }

    static void SaveMemberWeapons(JsonTable reply)
    {
        if (reply.List("npc_data") is { } members)
            Rules.SetNPCWeaponInfo(members);
    }

    static void SaveSkillLevels(JsonTable reply)
    {
        // The four sets of levels are read one by one, so a reply may bring some of them without
        // the others.
        reply.Read("skill_level", ref User.SkillLevel);
        reply.Read("skill_levelt", ref User.TSkillLevel);
        reply.Read("skill_levelh", ref User.HSkillLevel);
        reply.Read("skill_levelf", ref User.DouwaSkillLevel);
    }

    static void SaveDecks(JsonTable reply)
    {
        if (reply.List("npc_formation_arr") is { } decks)
            Rules.SaveUserDeckInfo(decks);
    }
}
