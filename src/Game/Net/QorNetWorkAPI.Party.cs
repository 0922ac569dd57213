namespace Vantoria.Game.Net;

// Decks, members, their equipment and the supporters.
public partial class QorNetWorkAPI
{
    /// <summary>Reports changes of a deck's equipment.</summary>
    internal void ChangeUserEquip(QorDeckInfo before, QorDeckInfo now, NetWorkCallBack _cb)
    {
        ChangeUserEquip(Changed(now.WeaponID, before.WeaponID), Changed(now.AccesID, before.AccesID), Changed(now.DressID, before.DressID),
            Changed(now.PrincessAccesID[0], before.PrincessAccesID[0]), Changed(now.PrincessAccesID[1], before.PrincessAccesID[1]),
            Changed(now.SupporterID, before.SupporterID), _cb);

        static int Changed(int now, int before) => now == before ? -1 : now;
    }

    public void ChangeUserEquip(int _wea, int _acc, int _pri, int _pri_acc_1, int _pri_acc_2, int _s_id, NetWorkCallBack _cb) =>
        Ask("changeuserequip", ConnectType.ChangeUserEquip, _cb, () => new()
        {
            ["weapon_id"] = NoneAsMinusOne(_wea),
            ["weapon_accessories"] = NoneAsMinusOne(_acc),
            ["princess_avatar_id"] = NoneAsMinusOne(_pri),
            ["p_acc_1"] = _pri_acc_1,
            ["p_acc_2"] = _pri_acc_2,
            ["s_id"] = _s_id,
            ["deck_id"] = Run.SelectDeck,
        });

    /// <param name="deck">The complete decks as JSON.</param>
    public void ChangeNPCFormation(string deck, NetWorkCallBack _cb) => Ask("changenpcformation", ConnectType.ChangeNPCFormation, _cb, () => new()
    {
        ["select_deck"] = Run.SelectDeck,
        ["npc_formation"] = deck,
    });

    /// <param name="_use">The price.</param>
    /// <param name="_after">The player's gold after paying it.</param>
    public void HireNPC(long _use, long _after, int _id, int _coin, NetWorkCallBack _cb) => Ask("hirenpc", ConnectType.HireNPC, _cb, () => new()
    {
        ["use_gold"] = _use,
        ["after_gold"] = _after,
        ["npc_id"] = _id,
        ["ratio"] = Run.MemberUpGradeCostOff.Announced == null ? _coin : 0,
    });

    /// <param name="_id">Members and, beside them, their new levels.</param>
    /// <param name="_nid">Members and, beside them, the weapons that they get.</param>
    public void LevelUPNPC(long _use, long _after, List<int> _id, List<int> _lv, List<int> _nid, List<int> _wid, int _coin, NetWorkCallBack _cb) =>
        Ask("levelupnpc", ConnectType.LevelUPNPC, _cb, () => new()
        {
            ["use_gold"] = _use,
            ["after_gold"] = _after,
            ["npc_id"] = LevelList(_id, _id),
            ["npc_level"] = LevelList(_id, _lv),
            ["weapon_npc_id"] = LevelList(_nid, _nid),
            ["weapon_item_id"] = LevelList(_nid, _wid),
            ["ratio"] = Scrambled(Run.MemberUpGradeCostOff.Announced == null ? _coin : 0),
        });

    public void LearnSkill(long _use, long _after, int _id, int _lv, int _coin, NetWorkCallBack _cb) =>
        Ask("learnskill", ConnectType.LearnSkill, _cb, () => new()
        {
            ["use_gold"] = _use,
            ["after_gold"] = _after,
            ["skill_id"] = _id,
            ["after_level"] = _lv,
            ["ratio"] = Scrambled(Run.SkillUpGradeCostOff.Announced == null ? _coin : 0),
        });

    public void GetUserDeck(NetWorkCallBack _cb) => Ask("getuserdeck", ConnectType.GetUserDeck, _cb);

    public void ChangeCurrentDeck(NetWorkCallBack _cb) =>
        Ask("changecurrentdeck", ConnectType.ChangeCurrentDeck, _cb, () => new() { ["deck_id"] = Run.SelectDeck });

    /// <param name="_index">Number of the new deck.</param>
    public void ExtensionDeck(int _index, NetWorkCallBack _cb) => Ask("extensiondeck", ConnectType.ExtensionDeck, _cb, () => new()
    {
        ["did"] = _index,
        ["ntrde"] = Run.NeedExtensionDeckNum,
    });

    /// <summary>Sends a supporter to search.</summary>
    /// <param name="sl">Place of the search.</param>
    /// <param name="ai">Item that supports the search.</param>
    /// <param name="st">Duration of the search.</param>
    public void StartSearch(int sid, int sl, int ai, int st, NetWorkCallBack _cb) => Ask("start_search", ConnectType.StartSearch, _cb, () => new()
    {
        ["sid"] = sid,
        ["sl"] = sl,
        ["ai"] = ai,
        ["st"] = st,
    });

    /// <param name="type">1 for a finished search, 2 for one that is called off.</param>
    public void ResultSearch(int type, NetWorkCallBack _cb) => Ask("result_search", ConnectType.ResultSearch, _cb, () => new()
    {
        ["token"] = Run.SearchToken,
        ["type"] = type,
    });

    public void GetSearchInfo(NetWorkCallBack _cb) => Ask("get_search_info", ConnectType.GetSearchInfo, _cb);

    /// <param name="asid">Id of the evolved supporter.</param>
    /// <param name="umid">The material; <paramref name="un"/> of it are used.</param>
    public void EvolutionSupporter(int sid, int asid, int umid, int un, long use_gold, long after_gold, string deck, NetWorkCallBack _cb) =>
        Ask("evolutionSupporter", ConnectType.EvolutionSupporter, _cb, () => new()
        {
            ["sid"] = sid,
            ["asid"] = asid,
            ["umid"] = umid,
            ["un"] = un,
            ["use_gold"] = use_gold,
            ["after_gold"] = after_gold,
            ["npc_formation"] = deck,
        });

    public void MemberPlusOne(int iid, int cid, NetWorkCallBack _cb) => Ask("plus_one", ConnectType.MemberPlusOne, _cb, () => new()
    {
        ["iid"] = iid,
        ["cid"] = cid,
    });

    static int NoneAsMinusOne(int item) => item == 0 ? -1 : item;

    // A list of members that is empty makes its partner empty as well.
    static string LevelList(List<int> members, List<int> values) => members.Count == 0 ? "[0]" : BracketList(values);
}
