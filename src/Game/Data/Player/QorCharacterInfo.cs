namespace Vantoria.Game.Data.Player;

/// <summary>The fighting strength of one character: the player's own, or that of a helping player.</summary>
public partial class QorCharacterInfo
{
    internal const int PartySize = 4;

    public string? charaName;
    public int charaLevel;
    public int charaExp;
    public int charaJob;
    public int weaponItemId;
    public int weaponItemLv;
    public int acceItemId;
    public int acceItemLv;

    /// <summary>The princess's dress.</summary>
    public int princessItemId;

    public int[] princessAcceItemId = new int[2];
    public int[] princessAcceItemLv = new int[2];
    public int princessItemLv;

    /// <summary>The pet, 0 for none.</summary>
    public int supporterItemId;

    public int supporterItemLv;

    /// <summary>Job ids, 0 for an empty place.</summary>
    public int[] partyNpcIds = new int[PartySize];

    public int charaAtk;
    public int charaDef;
    public int charaHp;
    public int skillLevel;
    public int titleName;
    public bool friendFlag;

    /// <summary>One place for each accessory that the princess can wear.</summary>
    internal static int[] NewPrincessAccessories() => new int[QorDynamicStatusManager.Instance.MaxPrincessAcceNum];

    /// <summary>Empties the record for its next character.</summary>
    public void Init()
    {
        charaName = "";
        charaLevel = charaExp = charaJob = charaAtk = charaDef = charaHp = skillLevel = titleName = 0;
        weaponItemId = weaponItemLv = acceItemId = acceItemLv = princessItemId = princessItemLv = supporterItemId = supporterItemLv = 0;
        friendFlag = false;
        princessAcceItemId = NewPrincessAccessories();
        princessAcceItemLv = NewPrincessAccessories();
        Array.Clear(partyNpcIds);
    }

    /// <summary>Takes a helper; nothing stays of the one before.</summary>
    public void SetFriendData(JsonTable? ht)
    {
        Init();
        if (ht != null)
            Exchange(ht, null, write: false);
    }

    public bool IsFriend(int flag) => flag == 1;

    /// <summary>Writes a helper back in the form in which the server gave it.</summary>
    public void RevivalFriendHashData(JsonTable ht) => Exchange(ht, null, write: true);

    /// <summary>Writes a helper into the snapshot of a battle.</summary>
    public void Resume(string headName, JsonTable ht) => Exchange(ht, headName, write: true);

    public void Recovery(string headName, JsonTable ht)
    {
        Init();
        Exchange(ht, headName, write: false);
    }

    /// <summary>Reads or writes a helper. Each value has a name in the server's replies and one in a snapshot, where it follows the head.</summary>
    void Exchange(JsonTable ht, string? head, bool write)
    {
        var nameKey = head == null ? "user_name" : head + "_charaName";
        if (!write)
            ht.Read(nameKey, ref charaName);
        else if (head == null || !string.IsNullOrEmpty(charaName))
            ht[nameKey] = charaName;

        Value("level", "_charaLevel", ref charaLevel);
        Value("job_id", "_charaJob", ref charaJob);
        Value("weapon_id", "_weaponItemId", ref weaponItemId);
        Value("weapon_level", "_weaponItemLv", ref weaponItemLv);
        Value("acce_id", "_acceItemId", ref acceItemId);
        Value("acce_level", "_acceItemLv", ref acceItemLv);
        Value("princess_id", "_princessItemId", ref princessItemId);
        Value("princess_level", "_princessItemLv", ref princessItemLv);
        Value("chara_p_acc1", "_chara_p_acc1", ref princessAcceItemId[0]);
        Value("chara_p_acc1_lv", "_chara_p_acc1_lv", ref princessAcceItemLv[0]);
        Value("chara_p_acc2", "_chara_p_acc2", ref princessAcceItemId[1]);
        Value("chara_p_acc2_lv", "_chara_p_acc2_lv", ref princessAcceItemLv[1]);
        Value("atk", "_charaAtk", ref charaAtk);
        Value("hp", "_charaHp", ref charaHp);
        Value("title_name_id", "_titleName", ref titleName);
        Value("skill_level", "_skillLevel", ref skillLevel);
        var friend = friendFlag ? 1 : 0;
        Value("friend_flg", "_friend_flg", ref friend);
        friendFlag = IsFriend(friend);
        Value("chara_sup", "_supporterItemId", ref supporterItemId);
        Value("chara_sup_lv", "_supporterItemLv", ref supporterItemLv);

        void Value(string reply, string snapshot, ref int value)
        {
            var key = head == null ? reply : JoinedNames.Of(head, snapshot);
            if (write)
                ht[key] = QorJsonDecoder.Boxed(value);
            else
                ht.Read(key, ref value);
        }
    }
}
