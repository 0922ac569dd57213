/*
 * Takes the reply to a hammer upgrade apart: gold, upgraded items and materials stay in this
 * object, while hammer counts go to the shared User. SaveUpgradeResultDataForHammer does the
 * reading and hands the hammer part to SaveHammerInfo, which is static and needs no instance. What
 * a reply leaves out stays as an earlier reply set it, and each list is replaced as a whole, not
 * merged.
 */
namespace Vantoria.Game.Data.Running;

/// <summary>The last reply to an upgrade of many items with hammers.</summary>
public class UpgradeResultDataForHammer
{
    public long after_gold;
    public List<RefiningItem> refiningItemList = [];

    /// <summary>The materials as the player has them now.</summary>
    public List<RefiningItem> itemSozai_data = [];

    public bool GreatSuccessFlag;
    public bool isValid = true;

    public bool IsValid() => isValid;

    public void SaveUpgradeResultDataForHammer(JsonTable reply)
    {
        // Stays false if anything below throws, so a half-read reply doesn't count as valid.
        isValid = false;
        reply.Read("after_gold", ref after_gold);
        // Read second, so "coin" wins over "after_gold" where a reply has both.
        reply.Read("coin", ref after_gold);
        if (reply.List("refining_item") is { } items)
            refiningItemList = [.. items.Tables().Select(item => new RefiningItem
            {
                itemID = item.Int("item_id"),
                refining_item_level = item.Int("item_level"),
                refining_item_gage = item.Int("item_gage"),
                refining_item_master_flag = item.Int("master_flg"),
                refining_item_num = Number(item.Text("item_num")),
                refining_item_exp = Number(item.Text("item_exp")),
            })];
        // The key alone decides: an empty text empties the list, a missing key keeps it.
        if (reply.ContainsKey("item_data"))
            itemSozai_data = Materials(reply.Text("item_data") ?? "");
        SaveHammerInfo(reply);
        isValid = true;
    }

    /// <summary>Takes from a reply how many hammers the player has. Most replies write the gold ones as a text, the news as a number.</summary>
    internal static void SaveHammerInfo(JsonTable reply)
    {
        if (!reply.ContainsKey("hinf"))
            return;
        var (hammers, user) = ((JsonTable)reply["hinf"]!, User);

        if (hammers.GetValueOrDefault("ghmn") is int count)
            user.GoldHammerNum = count;
        else if (hammers.Text("ghmn") is { Length: > 0 } gold)
            user.GoldHammerNum = Number(gold);
        // Needs at least two parts: "3,1" sets 3 and 1, while "3" alone changes neither count.
        if (hammers.Text("ihmn")?.Split(',') is [var iron, var ofEvent, ..])
            (user.IronHammerCanUseCount, user.EventIronHammerCanUseCount) = (Number(iron), Number(ofEvent));
        // A text that isn't a number resets the time to 0; an empty or missing one keeps it.
        if (hammers.Text("ihmrt") is { Length: > 0 } time)
            user.IronHammerResetTime = long.TryParse(time, out var reset) ? reset : 0;
        if (hammers.Read("evinf", ref user.IronHammerEventInfo))
            Run.ItemEquipUpGradeHammerEvent = user.IronHammerEventInfo != 0;
    }

    // [id,level,count,gauge,experience,mastered],[...
    static List<RefiningItem> Materials(string text)
    {
        var materials = new List<RefiningItem>();
        // Splitting "[12,3,5,0,40,1],[13,..." at each "]" leaves a comma and a bracket in front,
        // which are trimmed. Groups with fewer than six parts, such as the empty rest after the
        // last bracket, or without a positive id are skipped.
        foreach (var group in text.Split(']'))
            if (group.TrimStart(',').TrimStart('[').Split(',') is [var id, var level, var num, var gage, var exp, var master, ..] && Number(id) > 0)
                materials.Add(new()
                {
                    itemID = Number(id),
                    refining_item_level = Number(level),
                    refining_item_num = Number(num),
                    refining_item_gage = Number(gage),
                    refining_item_exp = Number(exp),
                    refining_item_master_flag = Number(master),
                });
        return materials;
    }

    static int Number(string? text) => int.TryParse(text, out var number) ? number : 0;

    /// <summary>An item as the player has it after the upgrade.</summary>
    public class RefiningItem
    {
        public int itemID;
        public int refining_item_level;
        public int refining_item_num;
        public int refining_item_gage;
        public int refining_item_exp;
        public int refining_item_master_flag;
    }
}
