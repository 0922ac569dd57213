/*
 * Runs draws whose result the player may reject and roll again for tickets. Roll opens a cycle in
 * player.Redraw against the bell's price, or adds a roll to it for a ticket; every roll is kept.
 * Decide ends the cycle by giving the items of one roll, and Resume shows an open cycle again. The
 * cycle's token ties redraws and the decision to it. Once the time to decide is over, redraws are
 * refused and the decision falls on the last roll.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Draws that can be repeated for tickets. Nothing is added to the inventory before the player chooses a result.</summary>
internal sealed class Redraws(Realm realm, Bells bells)
{
    static readonly TimeSpan timeToDecide = TimeSpan.FromDays(1);

    readonly Achievements achievements = new(realm);

    World World => realm.World;

    /// <summary>Line-up of a redraw: one list for the first roll, and one for all others.</summary>
    public JsonObject LineUp(Request request, Player player)
    {
        var bell = request.Int("slot_id");
        var reply = Bells.LineUp(request, [.. ((bool[])[false, true]).Select(isLater => string.Join(',', bells.LineUpOf(player, bell, isLater)))]);
        // The lists are scrambled only after Bells has built the reply, and only if the reply
        // contains them.
        if (reply["sli"] is JsonArray lists)
            reply["sli"] = Records.List(lists.Select(list => (JsonNode?)request.Scramble((string)list!)));
        return reply;
    }

    public JsonObject Roll(Request request, Player player)
    {
        var bell = bells.Find(request.Int("slot_id"), Bells.RedrawBell);
        var id = bell.Int("slot_id");
        if (bell.Int("slot_type") != Bells.RedrawBell)
            throw new Refused(Code.DrawUnknown);
        // A token in the request means a redraw for a ticket; without one a new cycle begins at
        // the bell's price.
        if (request.Has("srrt"))
            PayRedraw(request, player, id);
        else
        {
            // An undecided cycle would be lost.
            if (player.Redraw != null)
                throw new Refused(Code.RedrawLimit);
            // Payment comes first, so that a refused one leaves no open cycle behind.
            bells.Pay(request, player, bell, request.Int("repeat"));
            player.Redraw = new Redraw { Token = realm.NewToken(), Bell = id, Until = realm.Now + timeToDecide };
        }
        var cycle = player.Redraw!;
        // Read before the new roll is added, because the first roll draws from another line-up
        // than the later ones.
        var isLater = cycle.Rolls.Count > 0;
        var rings = request.Int("repeat");
        // A redraw has as many items as the first roll, whatever number the request names. If 10
        // rings bring one more, the first roll has 11 items and so has each redraw.
        var count = isLater ? cycle.Rolls[0].Length : bells.BringsOneMore(Bells.RedrawBell, rings) ? rings + 1 : rings;
        cycle.Rolls.Add([.. Enumerable.Range(0, count).Select(_ => bells.Draw(id, isLater))]);
        // Counts items drawn, including the additional one and those of redraws, rather than paid
        // rings.
        player.Rings[id] = player.Rings.GetValueOrDefault(id) + count;

        var reply = new JsonObject
        {
            ["redrawitem"] = Rolls(request, cycle),
            ["urt_item"] = Tickets(player, id),
            ["srrtc"] = cycle.Rolls.Count - 1,
            ["srrt"] = cycle.Token,
            ["srpt"] = SecondsToDecide(cycle),
            ["slot_data"] = new JsonObject().WithWallet(player),
        };
        bells.AddCounts(reply, player, bell);
        return reply;
    }

    public JsonObject Decide(Request request, Player player)
    {
        var cycle = Cycle(request, player);
        var isLate = cycle.Until <= realm.Now;
        // After the time to decide only the last roll is left.
        var number = isLate ? cycle.Rolls.Count - 1 : request.Int("srdn");
        // Checked before the cycle is closed, so a wrong number leaves the player's choice open.
        if (number < 0 || number >= cycle.Rolls.Count)
            throw new Refused(Code.Items);
        player.Redraw = null;

        var roll = cycle.Rolls[number];
        var (granted, replaced) = (new JsonArray(), new JsonArray());
        foreach (var item in roll)
        {
            var record = realm.Bag.Give(player, item);
            // The bag may hand out another item than the one drawn. The client is told of each
            // such exchange, with the old and the new id.
            if (record["item_id"]!.GetValue<int>() is var given && given != item)
                replaced.Add(new JsonObject { ["b_item_id"] = item, ["a_item_id"] = given, ["item_num"] = 1 });
            granted.Add(record);
        }
        // For this reply the client adds the number to its inventory instead of replacing it.
        var counts = granted.CountBy(record => (int)record!["item_id"]!).ToDictionary();
        // Each record carries how often its item was granted in this decision: for items 7, 7 and
        // 9 the numbers are 2, 2 and 1.
        foreach (var record in granted)
            record!["item_num"] = counts[(int)record["item_id"]!];
        var reached = achievements.Settle(player, withThings: true);
        var reply = new JsonObject
        {
            ["redrawitem"] = granted,
            ["urt_item"] = Tickets(player, cycle.Bell),
            ["srch"] = replaced,
            ["srps"] = isLate ? 1 : 0,
            // A companion owned too often has become coins.
            ["slot_data"] = new JsonObject().WithWallet(player),
        };
        Achievements.Tell(reply, player, reached);
        return reply;
    }

    /// <summary>
    /// An expired cycle is still shown, with srps 1 and no seconds left, so that it can be decided.
    /// </summary>
    public JsonObject Resume(Request request, Player player)
    {
        if (player.Redraw is not { } cycle)
            throw new Refused(Code.RedrawExpired);
        return new()
        {
            ["slot_id"] = cycle.Bell,
            ["item"] = Rolls(request, cycle),
            ["redrawitem"] = new JsonArray(),
            ["urt_item"] = Tickets(player, cycle.Bell),
            ["srrtc"] = cycle.Rolls.Count - 1,
            ["srrt"] = cycle.Token,
            ["srps"] = cycle.Until <= realm.Now ? 1 : 0,
            ["srpt"] = SecondsToDecide(cycle),
            ["srrc"] = 1,
        };
    }

    int SecondsToDecide(Redraw cycle) => Math.Max((int)(cycle.Until - realm.Now).TotalSeconds, 0);

    /// <summary>
    /// Refuses both a missing cycle and a token that belongs to another one.
    /// </summary>
    static Redraw Cycle(Request request, Player player) =>
        player.Redraw is { } cycle && cycle.Token == request.Int("srrt") ? cycle : throw new Refused(Code.RedrawExpired);

    void PayRedraw(Request request, Player player, int bell)
    {
        var cycle = Cycle(request, player);
        var rules = World["mst_redraw_ticket_info"][bell];
        if (cycle.Bell != bell || cycle.Until <= realm.Now)
            throw new Refused(Code.RedrawExpired);
        // The rolls include the first, paid one. With a maximum of 3, redraws pass at 1, 2 and 3
        // rolls and are refused at 4, which allows three redraws.
        if (cycle.Rolls.Count > rules.Int("max_redraw_num"))
            throw new Refused(Code.RedrawLimit);
        // All checks precede the payment, so a refused redraw costs no ticket.
        if (player.CountOf(rules.Int("ticket_id")) < 1)
            throw new Refused(Code.RedrawTickets);
        player.Things[rules.Int("ticket_id")].Count--;
    }

    JsonObject Tickets(Player player, int bell) => Records.Item(player, World["mst_redraw_ticket_info"][bell].Int("ticket_id"));

    // The client reads the first of the five numbers.
    static JsonArray Rolls(Request request, Redraw cycle) => Records.List(cycle.Rolls.Select(roll =>
        (JsonNode?)Records.List(roll.Select(item => (JsonNode?)request.Scramble(string.Create(CultureInfo.InvariantCulture, $"{item},1,0,0,0"))))));
}
