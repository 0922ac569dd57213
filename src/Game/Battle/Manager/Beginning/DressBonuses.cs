/*
 * Turns the equipment of the player's princess and the friend's princess into bonuses for one
 * battle. Fill looks up types and powers in the tables and writes them into the two buff sets of
 * the battle's record, then derives DonutRate from both. Give later reads the current record and
 * hands the values to a unit, so Fill has to run before units line up.
 */
using Slot = Vantoria.Game.Data.Player.QorItemEquipPrincessStatus.PRINCESS_TYPE;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Bonuses from the dresses and accessories of the two princesses.</summary>
internal sealed class DressBonuses
{
    const string PrincessItems = "mst_princess_datas", Items = "itemdatas", StrongDresses = "mst_expower_itemdatas",
        Accessories = "mst_accessory_datas";

    /// <summary>A dress makes donuts stronger, by this rate.</summary>
    public float DonutRate { get; private set; } = 1;

    /// <summary>A battle begins: its record gets them all.</summary>
    public void Fill(QorBattleData2 battle)
    {
        // Both sets have to be filled before the donut values are read from them below.
        FillPlayerBuffs(battle.PlayerPrincessBuff);
        FillFriendBuffs(battle.FriendPrincessBuff, battle);

        // In tenths of the attack. Who has more than all of it only adds what is more: two dresses with 110% make 120%.
        const int all = 10;
        var (own, friends) = (battle.PlayerPrincessBuff.getMainValue(QorPrincessEquipItem.MainEffectType.DonutUp),
            battle.FriendPrincessBuff.getMainValue(QorPrincessEquipItem.MainEffectType.DonutUp));
        // The full 10 is taken off only if both reach it. Values of 12 and 0 stay 12, a rate of
        // 1.2; 11 and 11 make 22, less 10, which is 1.2 again.
        var donuts = own + friends - (Math.Min(own, friends) >= all ? all : 0);
        // A sum of 0 means no bonus and keeps the rate at 1. The cast prevents integer division,
        // which would turn 12 / 10 into 1.
        DonutRate = donuts > 0 ? donuts / (float)all : 1;
    }

    /// <summary>Each unit of the party gets those for hit points, attack and knocks.</summary>
    public static void Give(QorBattleController2 unit)
    {
        // Knock reduction is the only value added up from main and sub effects.
        var record = Run.BattleData;
        unit.SetBuff(record.GetBuffValue(QorPrincessEquipItem.MainEffectType.HpUp),
            record.GetBuffValue(QorPrincessEquipItem.MainEffectType.AttackUp), 0,
            record.GetBuffValue(QorPrincessEquipItem.MainEffectType.ReflectDamageReduction)
                + record.GetBuffValue(QorPrincessEquipItem.SubEffectType.ReflectDamageReduction));
    }

    // The character's record has no levels, so they are taken from the inventory.
    static void FillPlayerBuffs(QorPrincessEquipItems buffs)
    {
        // Cleared first, so that without a character the set stays empty instead of keeping the
        // last battle's values.
        buffs.clear();
        if (User.CharaInfo is not { } character)
            return;
        var dress = character.princessItemId;
        if (dress > 0)
            SetPrincessItem(buffs, Slot.DRESS, dress, User.GetItemLevel(dress));
        // Called even without a dress; HasSecondEffect then decides.
        SetSecondEffect(buffs, dress, User.GetItemLevel(dress));
        if (character.princessAcceItemId[0] is > 0 and var goods)
            SetPrincessItem(buffs, Slot.ACCSE_1, goods, User.GetItemLevel(goods));
        // The accessory counts only while the inventory still holds at least one.
        if (character.acceItemId is > 0 and var accessory && User.GetItemNumInfo(accessory) > 0)
            SetAccessory(buffs, accessory, User.GetItemLevel(accessory));
    }

    /// <summary>
    /// Levels come from the battle's record, because the inventory knows only the player's items.
    /// For the same reason an accessory is checked against the table, not against a number owned.
    /// </summary>
    static void FillFriendBuffs(QorPrincessEquipItems buffs, QorBattleData2 battle)
    {
        buffs.clear();
        var dress = battle.GetFriendPrincessItemId();
        if (dress > 0)
            SetPrincessItem(buffs, Slot.DRESS, dress, battle.GetFriendPrincessItemLv());
        SetSecondEffect(buffs, dress, battle.GetFriendPrincessItemLv());
        if (battle.GetFriendMyAcceItemId() is > 0 and var accessory && Tables.ContainsId(Accessories, accessory))
            SetAccessory(buffs, accessory, battle.GetFriendMyAcceItemLv());
    }

    /// <summary>
    /// The level picks the column of the main power: level 3 reads power_lv3. The sub effect has no
    /// level.
    /// </summary>
    static void SetPrincessItem(QorPrincessEquipItems buffs, Slot slot, int id, int level) => buffs.set(slot, id,
        Tables.GetIntFromLabel(PrincessItems, id, "pow_type"), Tables.GetIntFromLabel(Items, id, $"power_lv{level}"),
        Tables.GetIntFromLabel(PrincessItems, id, "sub_pow_type"), Tables.GetIntFromLabel(PrincessItems, id, "sub_pow_param"));

    /// <summary>
    /// Has a slot of its own, so it stands beside the dress's first effect instead of replacing it.
    /// </summary>
    static void SetSecondEffect(QorPrincessEquipItems buffs, int dress, int level)
    {
        if (Rules.HasSecondEffect(dress))
        {
            buffs.set(Slot.DRESS_2, dress, Tables.GetIntFromLabel(StrongDresses, dress, "pow2_type"),
                Tables.GetIntFromLabel(StrongDresses, dress, $"power2_lv{level}"), 0, 0);
        }
    }

    /// <summary>
    /// Unlike a dress, an accessory has its types and its powers by level in one table.
    /// </summary>
    static void SetAccessory(QorPrincessEquipItems buffs, int id, int level) => buffs.set(Slot.MYACCSE, id,
        Tables.GetIntFromLabel(Accessories, id, "pow_type"), Tables.GetIntFromLabel(Accessories, id, $"pow_param_lv{level}"),
        Tables.GetIntFromLabel(Accessories, id, "sub_pow_type"), Tables.GetIntFromLabel(Accessories, id, "sub_pow_param"));
}
