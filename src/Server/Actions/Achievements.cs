using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Achievements and quests that the client reports. What the server can judge it checks; a false report is left out of the answer.</summary>
internal sealed class Achievements(Realm realm)
{
    /// <summary>Kinds of conditions whose state the server knows.</summary>
    const int PlayerLevel = 1, StagesCleared = 203, PlayerLevelOfQuest = 500;

    /// <summary>This and the number of a member.</summary>
    const int MemberLevel = 500;

    /// <summary>The client lets pets go searching once this is cleared. No feat stands for it; it takes a level.</summary>
    const int PetsMaySearch = 71, LevelForSearch = 10;

    World World => realm.World;

    public JsonObject Cleared(Request request, Player player) =>
        new() { ["cal"] = Records.List(player.Level < LevelForSearch ? player.Achievements : player.Achievements.Append(PetsMaySearch).Distinct().Order()) };

    public JsonObject Clear(Request request, Player player)
    {
        var table = World["mst_achievements"];
        var rewards = new List<int>();
        foreach (var id in request.Ints("achievement_ids").Distinct())
        {
            var row = table[id];
            if (row.Int("mflg") < 1 || player.Achievements.Contains(id)
                || row.Int("mNeedAchievementID") is var needed and not 0 && !player.Achievements.Contains(needed)
                || !Holds(player, row.Int("condition1"), row.Int("condition1_num_1")))
                continue;
            player.Achievements.Add(id);
            rewards.AddRange(row.Items().Select(gift => (int)realm.Bag.Give(player, gift.Item, Math.Max(gift.Count, 1))["item_id"]!));
        }
        var reply = new JsonObject { ["cal_item"] = Records.Items(player, rewards.Where(player.Things.ContainsKey)), ["ml"] = player.Wallet.Medals };
        return reply.WithWallet(player);
    }

    public JsonObject CountOfPlayers(Request request, Player player)
    {
        var id = request.Int("aid");
        return new()
        {
            ["val"] = realm.Accounts.Players.Count(other => other.Achievements.Contains(id)),
            ["et"] = World["mst_achievements"][id].Text("end_date"),
        };
    }

    public JsonObject Quests(Request request, Player player)
    {
        var reply = new JsonObject { ["tw_post_quest_ids"] = new JsonArray(), ["fb_post_quest_ids"] = new JsonArray() };
        if (player.Quests.Count > 0)
            reply["clear_quest_ids"] = Records.List(player.Quests);
        return reply;
    }

    public JsonObject ClearQuests(Request request, Player player)
    {
        var table = World["mst_quests"];
        foreach (var id in request.Ints("quest_ids"))
            if (table[id] is { Exists: true } row && row.Int("mOpenConditionLevel") <= player.Level
                && (row.Int("mOpenConditionClearQuestID") is var before && (before == 0 || player.Quests.Contains(before)))
                && Holds(player, row.Int("mCompletedConditionID"), row.Int("mCompletedConditionValue")))
                player.Quests.Add(id);
        return Quests(request, player);
    }

    bool Holds(Player player, int condition, int value) => condition switch
    {
        PlayerLevel or PlayerLevelOfQuest => player.Level >= value,
        StagesCleared => player.Stages.Values.Count(stage => stage.Cleared) >= value,
        > MemberLevel and < MemberLevel + 100 => player.Things.TryGetValue(condition - MemberLevel, out var member) && member.Level >= value,
        _ => true,
    };
}
