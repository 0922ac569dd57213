namespace Vantoria.Game.Data.SharedRules;

// The party, the player's character and the inventory, as the server sends and receives them.
public partial class QorGenericFunction
{
    static readonly string[] partyKeys = ["npc_1", "npc_2", "npc_3", "npc_4"];

    /// <summary>
    /// The complete decks in the form that the server takes. A deck that lacks a weapon, accessory or dress gets that of the player's character.
    /// </summary>
    public string CreatePostFormString(QorDeckInfo[] info)
    {
        var decks = new List<string>();
        foreach (var deck in info)
        {
            if (!deck.IsComplete)
                continue;
            if (deck.WeaponID < 1)
                deck.WeaponID = User.GetWeaponItemId();
            if (deck.AccesID < 1)
                deck.AccesID = User.GetAcceItemId();
            if (deck.DressID < 1)
                deck.DressID = User.GetPrincessItemId();
            (string Key, int Value)[] members =
            [
                ("deck_id", deck.DeckID), ("npc_1", deck.NpcIDs[0]), ("npc_2", deck.NpcIDs[1]), ("npc_3", deck.NpcIDs[2]), ("npc_4", deck.NpcIDs[3]),
                ("weapon", deck.WeaponID), ("acces", deck.AccesID), ("dress", deck.DressID),
                ("chara_p_acc1", deck.PrincessAccesID[0]), ("chara_p_acc2", deck.PrincessAccesID[1]), ("suppo", deck.SupporterID),
            ];
            decks.Add($"{{{string.Join(',', members.Select(member => $"\"{member.Key}\":{member.Value}"))}}}");
        }
        return $"[{string.Join(',', decks)}]";
    }

    /// <summary>Applies the server's decks; missing values are kept.</summary>
    public void SaveUserDeckInfo(JsonList arr)
    {
        if (User.DeckInfo is not { } decks)
            return;
        foreach (var row in arr)
        {
            var id = (row as JsonTable)?.Int("deck_id") ?? 0;
            if (id < 1 || id > decks.Length)
                continue;
            var (ht, deck) = ((JsonTable)row!, decks[id - 1]);
            deck.DeckID = id;
            for (var i = 0; i < deck.NpcIDs.Length; i++)
                ht.Read(partyKeys[i], ref deck.NpcIDs[i]);
            ht.Read("weapon", ref deck.WeaponID);
            ht.Read("acces", ref deck.AccesID);
            ht.Read("dress", ref deck.DressID);
            ht.Read("chara_p_acc1", ref deck.PrincessAccesID[0]);
            ht.Read("chara_p_acc2", ref deck.PrincessAccesID[1]);
            // The second name counts where a reply has both.
            ht.Read("chara_sup", ref deck.SupporterID);
            ht.Read("suppo", ref deck.SupporterID);
        }
    }

    /// <summary>Equips the player's character as the selected deck says.</summary>
    public void SetSelectUserDeckInfo()
    {
        var deck = User.GetDeckInfo(Run.SelectDeck - 1);
        User.ChangeWeaponItemId(deck.WeaponID);
        User.ChangeAcceItemId(deck.AccesID);
        User.SetPrincessItemId(deck.DressID);
        User.SetJobID(User.GetJobFromWeaponID(deck.WeaponID));
        QorBattleManager.Instance.Alive()?.UpdatePlayerAvatar();
        deck.NpcIDs.CopyTo(User.CharaInfo!.partyNpcIds, 0);
    }

    /// <summary>Replaces the player's character by that of the server.</summary>
    public void SetCharacterData(JsonTable ht) => User.SetPlayerCharacterInfo(new QorCharacterInfo
    {
        charaName = ht.Text("chara_name"),
        charaLevel = (int)ht["chara_level"]!,
        charaJob = (int)ht["chara_job"]!,
        charaExp = (int)ht["chara_exp"]!,
        weaponItemId = (int)ht["chara_weapon"]!,
        acceItemId = (int)ht["chara_acce"]!,
        princessItemId = (int)ht["chara_princess"]!,
        princessAcceItemId = [ht.Int("chara_p_acc1"), ht.Int("chara_p_acc2")],
        supporterItemId = ht.Int("chara_sup"),
        partyNpcIds = [(int)ht["chara_party_1"]!, (int)ht["chara_party_2"]!, (int)ht["chara_party_3"]!, (int)ht["chara_party_4"]!],
        charaAtk = (int)ht["chara_atk"]!,
        charaHp = (int)ht["chara_hp"]!,
    });

    /// <summary>Replaces the records of these items.</summary>
    public void SetItemData(JsonList? arr)
    {
        foreach (var ht in arr?.Tables() ?? [])
        {
            var id = (int)ht["item_id"]!;
            User.SetItemInfo(id, new QorInventoryInfo(id, (int)ht["item_level"]!, (int)ht["item_num"]!, (int)ht["item_exp"]!,
                (int)ht["master_flg"]!, (int)ht["item_gage"]!));
        }
    }

    /// <summary>Stores an item that the player got.</summary>
    public void SetGetItemInfo(JsonTable h)
    {
        var id = (int)h["item_id"]!;
        if (IsInventoryItem(id))
            SaveItem(id, h);
    }

    /// <summary>Stores an item that came with the news and notes it for the reward screens; tells whether the player had none before.</summary>
    public bool SetGetItemInfoForGetNewsList(JsonTable h)
    {
        var id = (int)h["item_id"]!;
        if (!IsInventoryItem(id))
            return false;

        var category = User.GetItemCategory(id);
        var isNew = User.GetItemInfo(id) == null;
        var before = category == 0 && id <= 10_000 ? User.GetItemNumInfo(id) : 0;
        SaveItem(id, h);
        // Evolved members are not shown as new.
        if (id is >= 600 and <= 689)
            return false;

        if (category == 0)
        {
            // Each copy of a member is shown by itself.
            for (int copies = User.GetItemNumInfo(id) - before, i = 0; i < copies; i++)
                NoteNewItem(id, isNew && i == 0);
        }
        else if (isNew)
            NoteNewItem(id, true);

        if ((PlayerTransmigrationCategoryCheck(category) || MemberTransmigrationCategoryCheck(category))
            && !Run.HavePlayerTransWeapon.Contains(category))
            Run.HavePlayerTransWeapon.Add(category);
        return isNew;
    }

    public void SetNPCWeaponInfo(JsonList _list)
    {
        foreach (var row in _list)
            if (row is JsonTable ht)
                User.SetNPCWeaponInfo(ht);
    }

    /// <summary>Which things that the player's character wears are mastered, unless the player does not want to hear of it.</summary>
    public void CheckCurrnetEquipItemMaster(out bool weapon, out bool accse, out bool dress, out bool princessaccse) =>
        (weapon, accse, dress, princessaccse) = AreMastered(User.GetWeaponItemId(), User.GetAcceItemId(), User.GetPrincessItemId(),
            User.GetPrincessAcceItemId(0));

    /// <summary>Which equipment of a deck is mastered; decks are counted from 0.</summary>
    public void CheckCurrnetEquipItemMaster(out bool weapon, out bool accse, out bool dress, out bool princessaccse, int index)
    {
        var deck = User.GetDeckInfo(index);
        (weapon, accse, dress, princessaccse) = AreMastered(deck.WeaponID, deck.AccesID, deck.DressID, deck.PrincessAccesID[0]);
    }

    /// <summary>Remembers that the player was told about the mastered equipment of a deck. Decks count from 0.</summary>
    public void NoteMastersTold(int index)
    {
        var deck = User.GetDeckInfo(index);
        foreach (var item in (ReadOnlySpan<int>)[deck.WeaponID, deck.AccesID, deck.DressID, deck.PrincessAccesID[0]])
            if (User.GetItemInfo(item) is { itemMaster: 1 })
                Preferences.SetInt(ToldMasters + item, 1);
    }

    static void SaveItem(int id, JsonTable h) =>
        User.SaveItemData(id, h.Int("item_level"), h.Int("item_num"), h.Int("item_exp"), h.Int("master_flg"), h.Int("item_gage"));

    static void NoteNewItem(int id, bool isNew)
    {
        Run.GetInfoNewItemList.Add(id);
        Run.GetInfoNewFlagItemList.Add(isNew);
    }

    static (bool, bool, bool, bool) AreMastered(int weapon, int accessory, int dress, int princessAccessory) =>
        QorOptionSettings.Instance.GetItemMasterNotice()
            ? (IsMastered(weapon), IsMastered(accessory), IsMastered(dress), IsMastered(princessAccessory))
            : default;

    /// <summary>Whether an item is mastered and the player has not been told yet.</summary>
    static bool IsMastered(int item) => User.GetItemInfo(item) is { itemMaster: 1 } && Preferences.GetInt(ToldMasters + item) == 0;

    /// <summary>Begins the keys of mastered items that the player was told about.</summary>
    internal static string ToldMasters => $"toldmaster{User.SelectSlot}_";

    bool IsInventoryItem(int id) => Tables.ContainsId("itemdatas", id) && CheckStackItem(User.GetItemCategory(id));
}
