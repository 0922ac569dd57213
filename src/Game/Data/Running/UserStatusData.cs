/*
 * Holds what a profile reply says of a player: values, worn items, party and supporter.
 * SaveUserStatusData fills the fields and sets isValid from the required ones, using ReadItem for
 * equipment that must be there and ReadIfWorn for equipment that may be missing. An invalid reply
 * can still have changed some fields, so check IsValid before using them.
 */
namespace Vantoria.Game.Data.Running;

/// <summary>The character and equipment of a player whose profile was opened.</summary>
public class UserStatusData
{
    public int stat;
    public int friendCd = -1;
    public string? user_name;
    public int title_name_id;
    public int chara_level;
    public int chara_job;
    public int chara_atk;
    public int chara_hp;
    public int chara_exp;
    public int skill_lv;
    public StatusItemInfo chara_weapon;
    public StatusItemInfo chara_acce;
    public StatusItemInfo chara_princess;
    public StatusItemInfo chara_princess_accse_1;
    public StatusItemInfo chara_princess_accse_2;
    public StatusItemInfo chara_supporter;
    public List<int> Party = [];
    public int SupporterAtk;
    public int SupportetHP;
    public bool isValid;

    public bool IsValid() => isValid;

    /// <summary>Reads the reply; an incomplete one is marked as invalid.</summary>
    public void SaveUserStatusData(JsonTable reply)
    {
        // The single & is needed: unlike &&, it runs each read even after one has failed, so a
        // missing value doesn't keep the later ones from being filled.
        isValid = reply.Read("stat", ref stat)
            & reply.Read("user_name", ref user_name)
            & reply.Read("title_name_id", ref title_name_id)
            & reply.Read("chara_level", ref chara_level)
            & reply.Read("chara_job", ref chara_job)
            & reply.Read("chara_atk", ref chara_atk)
            & reply.Read("chara_hp", ref chara_hp)
            & reply.Read("chara_exp", ref chara_exp)
            & reply.Read("skill_lv", ref skill_lv)
            & ReadItem(reply, "chara_weapon", ref chara_weapon)
            & ReadItem(reply, "chara_acce", ref chara_acce)
            & ReadItem(reply, "chara_princess", ref chara_princess)
            & ReadIfWorn(reply, "chara_p_acc1", ref chara_princess_accse_1)
            & ReadIfWorn(reply, "chara_p_acc2", ref chara_princess_accse_2)
            & ReadIfWorn(reply, "chara_sup", ref chara_supporter);
        // Must follow ReadItem, which builds a new struct and so sets the gauge back to 0. The
        // gauge has no say in validity.
        if (reply.GetValueOrDefault("chara_sup") is JsonTable pet)
            chara_supporter.item_gage = pet.Int("item_gage");
        // The results of these three reads are ignored, so a reply without them can still be
        // valid.
        reply.Read("party", ref Party);
        reply.Read("s_atk", ref SupporterAtk);
        reply.Read("s_hp", ref SupportetHP);
    }

    /// <summary>
    /// A missing key counts as success and leaves the item untouched; a key with an incomplete
    /// record fails.
    /// </summary>
    static bool ReadIfWorn(JsonTable reply, string key, ref StatusItemInfo item) => !reply.ContainsKey(key) || ReadItem(reply, key, ref item);

    static bool ReadItem(JsonTable reply, string key, ref StatusItemInfo item)
    {
        if (reply.Table(key) is not { } record)
            return false;
        // All five keys are checked before anything is assigned, so an item is replaced completely
        // or not at all.
        foreach (var needed in (ReadOnlySpan<string>)["item_id", "item_level", "item_num", "item_exp", "master_flg"])
            if (!record.ContainsKey(needed))
                return false;
        item = new()
        {
            item_id = record.Int("item_id"),
            item_level = record.Int("item_level"),
            item_num = record.Int("item_num"),
            item_exp = record.Int("item_exp"),
            master_flg = record.Int("master_flg"),
        };
        return true;
    }

    /// <summary>A worn item.</summary>
    public struct StatusItemInfo
    {
        public int item_id;
        public int item_level;
        public int item_num;
        public int item_exp;
        public int master_flg;

        /// <summary>Only for a pet.</summary>
        public int item_gage;
    }
}
