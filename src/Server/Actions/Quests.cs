using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>The notes on the board. Each is done as soon as the server sees it, and a letter thanks for it.</summary>
internal sealed class Quests(Realm realm)
{
    /// <summary>Stages that were won. Feats count perfect ranks under the number that quests have for it.</summary>
    const int StagesWon = 203, StagesWonOfFeats = 260;

    const int LetterTitle = 300000106, LetterText = 300000107, LetterWithGiftText = 300000108;

    readonly Feats feats = new(realm.World);

    Table Table => realm.World["mst_quests"];

    public void Settle(Player player)
    {
        // In the order of the table, so that one that opens the next settles it too.
        foreach (var row in Table.Rows)
            if (IsOpen(player, row) && Holds(player, row))
                Finish(player, row);
    }

    public JsonObject View(Request request, Player player)
    {
        var known = player.Quests.Count;
        Settle(player);
        var reply = new JsonObject
        {
            ["tw_post_quest_ids"] = Told(player, 1), ["fb_post_quest_ids"] = Told(player, 2), ["info_count"] = player.Quests.Count - known,
        };
        if (player.Quests.Count > 0)
            reply["clear_quest_ids"] = Records.List(player.Quests);
        return reply;
    }

    /// <summary>Marks quests as cleared. The server counts all that they ask for.</summary>
    public JsonObject Clear(Request request, Player player)
    {
        foreach (var id in request.Ints("quest_ids"))
            if (Table[id] is { Exists: true } row && IsOpen(player, row) && Holds(player, row))
                Finish(player, row);
        return View(request, player);
    }

    internal static int GiftOf(World world, int quest) => world["mst_quests"][quest].Int("gift_item_id");

    static bool IsOpen(Player player, Row row) => !player.Quests.Contains(row.Int("quest_id")) && row.Int("mOpenConditionLevel") <= player.Level
        && (row.Int("mOpenConditionClearQuestID") is var before && (before == 0 || player.Quests.Contains(before)));

    static JsonArray Told(Player player, int network) =>
        Records.List(player.Quests.Where(id => player.OnceGiven.Contains(Notices.ToldMark(id, network))));

    bool Holds(Player player, Row row)
    {
        var condition = row.Int("mCompletedConditionID");
        return feats.Count(player, condition == StagesWon ? StagesWonOfFeats : condition) >= row.Int("mCompletedConditionValue");
    }

    void Finish(Player player, Row row)
    {
        var id = row.Int("quest_id");
        player.Quests.Add(id);
        // The letter names the quest, which knows the gift.
        var hasGift = GiftOf(realm.World, id) != 0;
        Letters.Send(realm, player, new()
        {
            Kind = LetterKind.Achievement, Title = LetterTitle, Details = hasGift ? LetterWithGiftText : LetterText, Item = id, Taken = !hasGift,
        });
    }
}
