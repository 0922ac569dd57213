/*
 * Plays trial battles on the shared desk and compares what they bring with what tables and texts
 * announce for a stage: boxes, finds, coins, tiaras, extra waves and helpers. A trial starts with
 * desk.Come, then arranges clothes or deck, then calls desk.SetOut, which leaves the battle in
 * desk.Plan or a reason in desk.Refusal; desk.Win follows where the payout matters. Where chance
 * decides, Share repeats SetOut and gives a percentage. The iterators work only while their
 * promises are read, and all trials change the same player, so the order of calls matters.
 */
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.World;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Row = Vantoria.Server.Tables.Row;

namespace Vantoria.Content.Preview.Promises;

// What lies on a stage, for everybody or for some.
internal sealed partial class BookedPromises
{
    /// <summary>With the right party or clothes as often as the table says, with others never.</summary>
    IEnumerable<Promise> OldBoxes()
    {
        const string trade = "100", member = "106";
        foreach (var box in desk.World["mst_ancient_box_drops"].Rows.Where(row => row.Int("stage_id") == Id))
        {
            // Two check types ask for a companion in the deck, the others for worn things, listed
            // in one comma-separated text. With check_method 1 all of them are needed together,
            // otherwise any one will do.
            var (isMember, isWhole, rate) = (box.Text("check_type") is trade or member, box.Int("check_method") == 1, box.Int("drop_rate"));
            int[] things = isMember ? [box.Int("chara_job_id")] : [.. box.Text("equip_item_id").Split(',').Select(int.Parse)];
            foreach (var rank in Ranks)
            {
                // Any of them is enough, or all are needed: then one that lacks keeps the box shut.
                int[] with = isWhole ? [Found(things)] : [.. things.Select(thing => Found(thing))];
                // For a whole set the highest share among the sets lacking one piece counts: with
                // things 11 and 12 it tries 12 alone and 11 alone, and both must stay at 0.
                // Otherwise one trial with nothing on is enough.
                var without = isWhole ? things.Max(thing => Found([.. things.Except([thing])])) : Found();
                yield return Told($"{Line} (rank {rank}: {string.Join(isWhole ? " and " : " or ", things.Select(desk.NameOf))})",
                    $"{desk.NameOf(box.Int("drop_item_id"))} with: {string.Join("%, ", with)}%, without: {without}%; planned {rate}%",
                    without == 0 && with.All(share => share > 0 && Math.Abs(share - rate) < Luck));

                int Found(params int[] worn)
                {
                    desk.Come(stage, rank);
                    // Emptied after Come, so that a companion already in the deck can't open the
                    // box in the trial without.
                    Array.Clear(desk.Player.Deck.Members);
                    Wear(isMember ? [] : worn);
                    if (isMember)
                        desk.Player.Deck.Members[0] = worn.FirstOrDefault();
                    return Share(rank, battle => battle.OldBoxes.Contains(new(box.Int("enemy_id"), box.Int("drop_item_id"))));
                }
            }
        }
    }

    /// <summary>Everything in the list of finds lies in a box that some enemy there can leave.</summary>
    IEnumerable<Promise> Listed()
    {
        const int ranksOfBand = 5;
        // Bands are read from row Id * 100 + 1 upward until one is missing, so their numbers must
        // follow without a gap. Band 2 stands for ranks 6 to 10.
        for (var band = 1; desk.World["world_map_drop_item_list"][Id * 100 + band] is { Exists: true } list; band++)
        {
            var ranks = Enumerable.Range((band - 1) * ranksOfBand + 1, ranksOfBand).ToArray();
            // A thing is missing if its box can't hold it, or if no rank of the band leaves that
            // box. The index counts from 0 but the columns from 1, hence i + 1.
            string[] missing = [.. list.List("item_id_{0}").Select((item, i) => (Item: item, Box: list.Int($"box_type_{i + 1}")))
                .Where(found => !IsIn(found.Box, found.Item) || !ranks.Any(rank => IsLeft(found.Box, rank)))
                .Select(found => desk.NameOf(found.Item))];
            var count = list.List("item_id_{0}").Count();
            yield return Told($"Found at ranks {ranks[0]} to {ranks[^1]}: {count} things",
                missing.Length == 0 ? "all can be" : $"never: {string.Join(", ", missing)}", missing.Length == 0);
        }
    }

    bool IsIn(int box, int item)
    {
        // The wooden box has row Id * 100 + 1, the kinds after it the next rows. Being named in a
        // group isn't enough: the chance beside the thing must be above 0.
        var groups = desk.World["stagedrops"][Id * 100 + box - BattlePlans.WoodenBox + 1].List("group_{0:D3}");
        return groups.Select(group => desk.World["dropgroups"][group]).Any(things =>
            things.List("item_{0:D3}").Index().Any(thing => thing.Item == item && things.Int($"prob_{thing.Index + 1:D3}") > 0));
    }

    /// <summary>Boxes of jewels and the like lie there in each battle, others only where somebody leaves them.</summary>
    bool IsLeft(int box, int rank) => box > BattlePlans.GoldenBox || stage.Enemies.Select(enemy => desk.World["enemydrops"][enemy.Id]).Any(foe =>
        foe.Int("hp_drop_count") * Weight(foe, box, $"_rank{rank}") + foe.Int("dead_drop_count") * Weight(foe, box, $"_death_rank{rank}") > 0);

    /// <summary>
    /// IsLeft answers for kinds above GoldenBox itself, so they never get here. The ending picks
    /// the column, as in wood_box_rank3 or wood_box_death_rank3.
    /// </summary>
    static int Weight(Row foe, int box, string when) => box switch
    {
        BattlePlans.WoodenBox => foe.Int("wood_box" + when),
        BattlePlans.GoldenBox => foe.Int("gold_box" + when),
        _ => foe.Int("silver_box" + when),
    };

    /// <summary>Such a box lies there in each battle, and what it holds is given.</summary>
    Promise Box(string words, int kind)
    {
        desk.Come(stage);
        var planned = Share(1, battle => Lying(battle).Any());
        // Share leaves its last battle in desk.Plan. The item is taken from there and that same
        // battle is won below, so no other SetOut may come between.
        var item = Lying(desk.Plan).FirstOrDefault();
        var before = desk.Player.CountOf(item);
        var got = desk.Win() != null ? desk.Player.CountOf(item) - before : 0;
        return Told(words, $"in {planned}% of the battles such a box; {desk.NameOf(item)} +{got}", planned == 100 && got > 0);

        IEnumerable<int> Lying(Battle battle) => battle.Waves.SelectMany(wave => wave.Foes).SelectMany(foe => foe.Drops).Select(BattlePlans.Split)
            .Where(drop => drop.Kind == kind).Select(drop => drop.Item);
    }

    Promise Tiaras(string words)
    {
        desk.Come(stage);
        desk.SetOut(stage);
        var waves = desk.Plan.Waves.ConvertAll(wave => wave.Tiaras);
        return Told(words, $"in the waves: {string.Join(", ", waves)}", waves.TrueForAll(tiaras => tiaras > 0));
    }

    IEnumerable<Promise> Deck()
    {
        if (DeckWords is not { } words)
            yield break;
        desk.Come(stage);
        // A refused start counts as 0 coins, which pulls the minimum down and breaks the promise
        // instead of being passed over.
        var fewest = Enumerable.Range(0, Often).Min(_ => desk.SetOut(stage) ? desk.Plan.Waves[0].Coins.Length : 0);
        yield return Told(words, $"{fewest} coins or more, elsewhere {PlaceRules.Coins}", fewest > PlaceRules.Coins);
    }

    /// <summary>Tiaras count as often as tickets were bet on their wave.</summary>
    IEnumerable<Promise> Bets()
    {
        const int words = 2008044, bet = 3;
        if (!stage.Waves.Index().Any(wave => desk.World["stagelvs"][Id * 100 + wave.Index + 1].Int("pay_ticket_num") > 0))
            yield break;
        // If one ticket earns 200 coins, three must earn exactly 600. A win that failed gives -1,
        // which the check for more than 0 catches.
        long[] earned = [Earned(1), Earned(bet)];
        yield return Told(desk.TextOf(words), $"{earned[0]} coins for one ticket, {earned[1]} for {bet}",
            earned[0] > 0 && earned[1] == bet * earned[0]);

        long Earned(int tickets)
        {
            desk.Come(stage);
            desk.SetOut(stage);
            // Read after SetOut, so that a price for getting in isn't taken off the gain.
            var before = desk.Player.Wallet.Coins;
            // Coins and boxes would count with them.
            foreach (var wave in desk.Plan.Waves)
                (wave.Coins, wave.Foes) = ([], []);
            return desk.Win(more: new() { ["~useticket"] = "1", ["~t_bet"] = $"{tickets}" }) == null ? -1 : desk.Player.Wallet.Coins - before;
        }
    }

    /// <summary>A dress or thing that opens the extra wave.</summary>
    IEnumerable<Promise> Coats()
    {
        const int opens = 3;
        foreach (var coat in desk.World["mst_special_stage_dress"].Rows
            .Where(row => row.Int("s_id") == Id && row.Int("enable_flg") == 1 && row.Int("type") == opens))
        {
            // Wear skips 0, so the first figure is for a player with nothing on. The extra wave
            // must be certain with the coat and less than certain without it.
            int[] share = [Opened(0), Opened(coat.Int("d_id"))];
            yield return Told($"{desk.TextOf(coat.Int("txt_id"))} ({desk.NameOf(coat.Int("d_id"))})",
                $"one more wave in {share[0]}% of the battles without, in {share[1]}% with", share[0] < 100 && share[1] == 100);
        }

        const int brings = 5;
        foreach (var dress in desk.World["mst_special_stage_dress"].Rows
            .Where(row => row.Int("s_id") == Id && row.Int("enable_flg") == 1 && row.Int("type") == brings))
        {
            int[] share = [Rare(0), Rare(dress.Int("d_id"))];
            yield return Told($"{desk.TextOf(dress.Int("txt_id"))} ({desk.NameOf(dress.Int("d_id"))})",
                $"another foe in {share[0]}% of the battles without, in {share[1]}% with", share[1] > share[0]);
        }

        int Rare(int worn)
        {
            desk.Come(stage);
            Wear(worn);
            // A foe counts as another one if it isn't the first choice for its place in that wave.
            return Share(1, battle => battle.Waves.Index().Any(wave => wave.Item.Foes.Exists(foe =>
                stage.Waves[wave.Index][foe.Place]!.Choices[0].Enemy.Id != foe.Enemy)));
        }

        int Opened(int worn)
        {
            desk.Come(stage);
            // The extra wave isn't due before a first win (see Extra), so without this line both
            // shares would stay at 0.
            desk.Player.StageOf(Id).Cleared = true;
            Wear(worn);
            return Share(1, battle => battle.HasExtra);
        }
    }

    /// <summary>A grown companion who is always offered there.</summary>
    IEnumerable<Promise> Offered()
    {
        const int theirs = -1;
        foreach (var offered in desk.World["stage_helpers"].Rows.Where(row => row.Int("stage_id") == Id).Select(row => row.Int("job_id")))
        {
            desk.Come(stage);
            var isIn = desk.SetOut(stage, helper: theirs);
            yield return Told($"Helper: {desk.NameOf(offered)}", isIn ? $"comes: {desk.NameOf(desk.Plan.HelperJob)}" : $"refused: {desk.Refusal}",
                isIn && desk.Plan.HelperJob == offered);
        }
    }

    /// <summary>These things and nothing else.</summary>
    void Wear(params int[] things)
    {
        // All slots are emptied first, so nothing from an earlier trial stays on. Deck.Members
        // isn't touched; callers set it themselves.
        var deck = desk.Player.Deck;
        (deck.Dress, deck.DressAccessories, deck.Accessory, deck.Pet) = (0, [0, 0], 0, 0);
        foreach (var thing in things.Where(thing => thing > 0))
        {
            // The first princess accessory takes slot 0, a second one slot 1, where a further one
            // would replace it. Whatever is none of the three kinds goes to the plain accessory
            // slot.
            var category = desk.World.CategoryOf(thing);
            if (Kinds.IsDress(category))
                deck.Dress = thing;
            else if (Kinds.IsPrincessAccessory(category))
                deck.DressAccessories[deck.DressAccessories[0] == 0 ? 0 : 1] = thing;
            else if (Kinds.IsPet(category))
                deck.Pet = thing;
            else
                deck.Accessory = thing;
        }
    }
}
