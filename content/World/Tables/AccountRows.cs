using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World.Tables;

/// <summary>Items of new accounts, and the made-up players.</summary>
internal static class AccountRows
{
    const int NewPlayer = 1;
    const int Demo = 2;

    /// <summary>Level of half-upgraded items.</summary>
    const int HalfWay = 3;

    /// <summary>Everybody flies once in a wave. Pell can be called while he stands out in the field: so somebody has to fly after him.</summary>
    static readonly int[] seats = [1, 2, 4, 3];

    public static void Write(TableSet tables)
    {
        WriteAccounts(tables);
        WritePeople(tables);
    }

    static void WriteAccounts(TableSet tables)
    {
        const string Source = "AccountRows.cs";
        var first = tables["accounts"].Add(NewPlayer, Source);
        first["level"] = 1;
        first["coin"] = 500;
        first["charged_ticket"] = 5;
        first["friend_point"] = 10;
        first["cticket"] = 3;
        // The line that shows where a shot flies is free on the first isle only: the player shall know its worth before it has a price.
        first["nticket"] = 5;
        first["decks"] = 1;
        first["skill_level"] = 1;
        Wear(first, weapon: 10001, accessory: 0, dress: 980001, pet: 2500001);
        Own(tables, NewPlayer, [.. Units.FirstParty.Select(job => (job, 1, 1)), .. WeaponsOf(Units.FirstParty), (980001, 1, 0), (2500001, 1, 1),
            (Items.SmallStone, 5, 0), (2510001, 3, 0), (Items.RedrawTicket, 2, 0),
            // The first boxes are full of these: only what is worth a cheer shall be revealed as new.
            (Items.Stone, 1, 0), (Items.BigStone, 1, 0), (2510002, 1, 0),
            // For the first searches of a pet.
            (2520001, 1, 0), (2530001, 1, 0), (2530002, 1, 0)]);

        var rich = tables["accounts"].Add(Demo, Source);
        rich["user_name"] = "Demo";
        rich["level"] = 60;
        rich["coin"] = 2000000;
        rich["charged_ticket"] = 300;
        rich["friend_point"] = 300;
        rich["gticket"] = 50;
        rich["nticket"] = 50;
        rich["cticket"] = 20;
        rich["decks"] = 10;
        rich["skill_level"] = 4;
        rich["all_stages"] = true;
        rich["pool"] = 999_999;
        Wear(rich, weapon: 240001, accessory: 970010, dress: 980012, pet: 2500010);
        rich.Fill("chara_p_acc{0}", 1, [2050002, 2020002]);
        Own(tables, Demo, [.. Everything(tables), (Items.GoldHammer, 5, 0)]);
    }

    static void Wear(Row account, int weapon, int accessory, int dress, int pet)
    {
        account.Fill("party_{0}", 1, seats);
        account["weapon"] = weapon;
        account["acce"] = accessory;
        account["princess"] = dress;
        account["chara_sup"] = pet;
    }

    static IEnumerable<(int Item, int Count, int Level)> WeaponsOf(int[] jobs) =>
        jobs.Select(job => (Units.Of(job).WeaponId, 1, 0));

    /// <summary>Members near the player's level, things half upgraded, materials by the dozen.</summary>
    static IEnumerable<(int Item, int Count, int Level)> Everything(TableSet tables) =>
        from item in tables["itemdatas"].Rows
        let category = (ItemCategory)item["category"].Int
        where !IsCounter(category) && !IsGuests(item.Key, category)
        select category switch
        {
            ItemCategory.CHARA => (item.Key, 2, 60 + item.Key % 6),
            ItemCategory.SUPPORTER or ItemCategory.EVOLUTION_SUPPORTER => (item.Key, 1, 30),
            >= ItemCategory.MAGIC_STONE and <= ItemCategory.MAGIC_EVENT_STONE => (item.Key, 99, 0),
            >= ItemCategory.SUPPORTER_UPGRADE_STONE and <= ItemCategory.MEMBER_PLUS_ONE => (item.Key, 99, 0),
            ItemCategory.SLOT_REDRAW_TICKET => (item.Key, 20, 0),
            ItemCategory.FRONTIER_SWEETS => (item.Key, 2000, 0),
            ItemCategory.MIXED_RECIP_ITEM_STONE => (item.Key, 10, 0),
            >= ItemCategory.MIXED_RECIP_ITEM_MIN and <= ItemCategory.MIXED_RECIP_KAKUSEI_BOOK_MAX => (item.Key, 2, 0),
            _ => (item.Key, 2, HalfWay),
        };

    static bool IsGuests(int item, ItemCategory category) =>
        category == ItemCategory.COLLABO_CHARA_ONLY_WEAPON || category == ItemCategory.CHARA && Units.Of(item).IsGuest;

    static bool IsCounter(ItemCategory category) => category is ItemCategory.SlotGold or ItemCategory.MEDAL or ItemCategory.HAMMER
        or ItemCategory.GoldTicket or ItemCategory.ContinueTicket or ItemCategory.FriendTicket or ItemCategory.PremiumTicket
        or ItemCategory.NAVIGATING_TICKET;

    static void Own(TableSet tables, int account, (int Item, int Count, int Level)[] things)
    {
        for (var place = 0; place < things.Length; place++)
        {
            var row = tables["account_items"].Add(account * 10000 + place + 1, "AccountRows.cs");
            row["account"] = account;
            row["item_id"] = things[place].Item;
            row["item_num"] = things[place].Count;
            row["item_level"] = things[place].Level;
            // Every other thing waits for the anvil.
            row["master_flg"] = things[place].Level == HalfWay && things[place].Item % 2 == 0 ? 1 : 0;
        }
    }

    static void WritePeople(TableSet tables)
    {
        const int experienced = 40;
        // Titles for high levels would not fit everybody.
        var titles = Feats.All.Where(feat => feat.Title != null && feat.Kind != Condition.PlayerLevel).ToArray();
        for (var i = 0; i < People.All.Length; i++)
        {
            var person = People.All[i];
            var unit = Units.Of(person.Job);
            var grade = person.Level / 20;

            var row = tables["people"].Add(People.FirstCode + i, $"People.cs, {person.Name}");
            new Words(person.Name, person.NameJa).Fill(row, "name_");
            row["title_name_id"] = person.Level < experienced ? 0 : titles[i % titles.Length].Id;
            row["level"] = person.Level;
            row["job_id"] = person.Job;
            row["skill_level"] = 1 + grade;
            row["weapon_id"] = unit.WeaponId;
            row["weapon_level"] = grade;
            row["acce_id"] = 970001 + i % 5 + grade;
            row["acce_level"] = grade;
            row["princess_id"] = 980001 + i % 4 + grade;
            row["princess_level"] = grade;
            row["chara_sup"] = 2500001 + i % 5 + grade;
            row["chara_sup_lv"] = 1 + person.Level / 3;
            row.Fill("party_{0}", 1, PartyOf(i));
        }
    }

    /// <summary>The further a player is, the later companions are in the party.</summary>
    static IEnumerable<int> PartyOf(int person)
    {
        const int known = 34, step = 9;
        return person < 4 ? Units.FirstParty : Enumerable.Range(0, 4).Select(place => (person + place * step) % known + 1);
    }
}
