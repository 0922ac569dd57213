namespace Vantoria.Game.Data.Running;

/// <summary>The reply to a synthesis. Use a new instance for each request: members that are missing in a reply would keep their old values.</summary>
public class QorMixedResultData
{
    public enum MixResultType
    {
        NORMAL = 0,
        DAISEIKOU = 1,
    }

    public long after_gold;

    /// <summary>A <see cref="MixResultType"/>.</summary>
    public int mix_result;

    /// <summary>The new item, as the player has it now.</summary>
    public QorMixedCheckClass? get_item;

    /// <summary>Other items as the player has them now.</summary>
    public JsonList item_data = [];

    public bool isValid;

    public bool IsValid() => isValid;

    public void SaveMixedResultData(JsonTable? ht)
    {
        isValid = false;
        if (ht == null)
            return;
        ReadNumber(ht, "after_gold", ref after_gold);
        long result = mix_result;
        ReadNumber(ht, "mix_result", ref result);
        mix_result = (int)result;
        if (ht.Table("get_item") is { } item)
        {
            long id = 0;
            ReadNumber(item, "item_id", ref id);
            get_item = new()
            {
                itemId = (int)id,
                itemLevel = item.Int("item_level"),
                itemNum = item.Int("item_num"),
                itemMaxExp = item.Int("item_gage"),
                itemExp = item.Int("item_exp"),
                itemMaster = item.Int("master_flg"),
            };
        }
        if (ht.List("item_data") is { Count: > 0 } items)
            item_data = items;
        isValid = true;
    }

    /// <summary>Applies the reply to the player's inventory.</summary>
    internal void TakeOver()
    {
        User.Gold = after_gold;
        if (get_item is { } made)
            User.SaveItemData(made.itemId, made.itemLevel, made.itemNum, made.itemExp, made.itemMaster, made.itemMaxExp);
        foreach (var item in item_data.Tables())
            User.SaveItemData2(item);
        // Such a weapon changes the player's look.
        Run.CheckHavePlayerTransWeapon();
    }

    // These also come as texts.
    static void ReadNumber(JsonTable table, string key, ref long to)
    {
        if (long.TryParse(table.GetValueOrDefault(key)?.ToString(), out var number))
            to = number;
    }
}
