/*
 * Plays what things promise on one running game, and compares the number in the words, the number
 * that the game shows beforehand and the player's data afterwards. Play fills a whole list before
 * it returns, so its groups run in their written order on one shared player, and each starts with
 * the stock, levels and gold that the last one left. A test mostly reads the state, sends a
 * request through game.Ask, calls game.Refresh, reads again and yields a Promise. Feed serves both
 * Anvil and Bowl, and Search serves both pets and aids; WordsOf and NumberIn turn a thing's words
 * into the number to compare.
 */
using System.Text.RegularExpressions;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Party.Search;
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Screens.Synthesis;
using Vantoria.Game.Screens.Synthesis.Stove;
using Vantoria.Game.Screens.Upgrade;
using Vantoria.Game.Ui;
using SearchTime = Vantoria.Game.Data.Player.SearchSettingsData.SEARCH_TIME_TYPE;

namespace Vantoria.Content.Preview.Promises;

/// <summary>What things promise for the rooms of the Bellhouse: on the anvil, in the kettle, before a bell and on a search.</summary>
/// <param name="isWanted">Chooses the things whose promises are played.</param>
internal sealed class RoomThings(RoadGame game, Predicate<int> isWanted)
{
    /// <summary>
    /// None stands for no stone, no aid and no refused roll; Roll even tells a first draw by it.
    /// The other two are the ways in which Search ends a search.
    /// </summary>
    const int None = -1, Collect = 1, CallOff = 2;

    /// <summary>Dishes of one recipe: enough to see whether great ones are as frequent as the stove says, within so many deviations.</summary>
    const int Dishes = 60;
    /// <summary>
    /// Multiplied by the square root of the expected number of great dishes. At 10% of 60 dishes 6
    /// are expected and the bound is about 9.8, so 0 to 15 pass; at 0% the bound is 0, and a single
    /// great dish breaks the promise.
    /// </summary>
    const float Deviations = 4;

    /// <summary>Seconds by which clocks may differ that are read one after the other.</summary>
    const int Reading = 5;

    /// <summary>
    /// The comma belongs to the match, so that "1,200" is found as one number and not as two.
    /// </summary>
    static readonly Regex number = new(@"[\d,]+");

    /// <summary>The search comes last, because time passes.</summary>
    public IEnumerable<Promise> Play() => [.. Hooks(), .. Anvil(), .. Bowl(), .. Growth(), .. Gifts(), .. Kettle(), .. Bells(), .. Searches()];

    /// <summary>A weapon in the player's hand makes him as much stronger as it says, for his own mirror and for those who look him up.</summary>
    IEnumerable<Promise> Hooks()
    {
        var deck = User.GetDeckInfo(0);
        // The keys are copied first, because the loop asks the server and refreshes the player's
        // data while it still walks through them.
        foreach (var weapon in User.InventoryInfoDict.Keys.Where(thing => Rules.WeaponCategoryCheck(User.GetItemCategory(thing))
            && !Rules.CheckCollaboCharaOnlyWeapon(thing) && User.GetItemNumInfo(thing) > 0 && isWanted(thing)).ToArray())
        {
            deck.WeaponID = weapon;
            var words = ThingFacts.Of(weapon, User.GetItemInfo(weapon)).First();
            var who = $"{Tables.GetItemNameFromID(weapon)}, level {User.GetItemLevel(weapon)}";
            // A refusal counts as a broken promise of this weapon alone, and the next one is put
            // into the same deck.
            if (game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told)) != ErrorCode.s_OK)
            {
                yield return new(who, words, "the server refuses it", PromiseEnd.Broken);
                continue;
            }
            game.Refresh();
            // Three things must agree: the weapon's own part with its words, the sum of all parts
            // with the total shown, and that total with the attack booked for the player. If the
            // words say 120 and the parts are 300, 120 and 80, both totals have to be 500.
            var (booked, parts) = (User.CharaInfo!.charaAtk, User.PartsOfPlayer(deck, out var shown, out _));
            yield return Promise.Played(who, words, $"{parts[1].Atk} of {shown}, and {booked} for others",
                parts[1].Atk == NumberIn(words) && parts.Sum(part => part.Atk) == shown && shown == booked);
        }
    }

    /// <summary>A pet at its highest level turns into another one for its material.</summary>
    IEnumerable<Promise> Growth()
    {
        var ways = Tables.GetTableData("mst_supporter_evolution")!;
        for (var row = 0; row < ways.GetDataCount(); row++)
        {
            var (before, after, material, count, price) = (Value("s_id"), Value("evol_id"), Value("e_item_id"), Value("e_item_num"), Value("coin"));
            // A pet below its highest level is passed over without a promise, so no line about it
            // doesn't mean that it was kept.
            if (!isWanted(before) || User.GetItemLevel(before) < Pets.All.First(pet => pet.Id == before).TopLevel)
                continue;
            // Both counts are taken before the request, since only the differences are judged.
            // With 30 of the material and a price of 10, one more pet and 20 left keep the
            // promise; a refusal leaves both counts as they were and so breaks it.
            var (had, left) = (User.GetItemNumInfo(after), User.GetItemNumInfo(material));
            game.Ask(told => QorNetWorkAPI.Instance.EvolutionSupporter(before, after, material, count, price, User.Gold - price, "[]", told));
            game.Refresh();
            yield return Promise.Played(Tables.GetItemNameFromID(before),
                $"{Tables.GetItemNameFromID(material)} ×{count}: {Tables.GetItemNameFromID(after)}",
                $"{User.GetItemNumInfo(after) - had} came for {left - User.GetItemNumInfo(material)}",
                User.GetItemNumInfo(after) == had + 1 && User.GetItemNumInfo(material) == left - count);

            // Reads from the row at which the loop stands.
            int Value(string column) => ways.GetIntFromIndex(row, column);
        }
    }

    /// <summary>Whoever opens a gift box gains a plus, unless he has them all.</summary>
    IEnumerable<Promise> Gifts()
    {
        foreach (var box in OfKind(ItemCategory.MEMBER_PLUS_ONE))
        {
            var who = Units.FirstParty[0];
            // Each box goes to the same companion, so plus, stock and attack are read anew every
            // time: the second box starts from the plus that the first one gave. The server's
            // answer is only told; the verdict rests on these three.
            var (plus, left) = (User.GetPlus(who), User.GetItemNumInfo(box.Id));
            User.GetCharacterBaseStatus(who, User.GetItemLevel(who), out var before, out _, out _, false);
            var answer = game.Ask(told => QorNetWorkAPI.Instance.MemberPlusOne(box.Id, who, told));
            game.Refresh();
            User.GetCharacterBaseStatus(who, User.GetItemLevel(who), out var after, out _, out _, false);
            yield return Promise.Played(box.Name.En, WordsOf(box.Id), $"{answer}: plus {plus} > {User.GetPlus(who)}, attack {before} > {after}",
                User.GetPlus(who) == plus + 1 && after > before && User.GetItemNumInfo(box.Id) == left - 1);
        }
    }

    /// <summary>Materials give a thing as much experience as they say, and a copy of it twice as much.</summary>
    IEnumerable<Promise> Anvil()
    {
        var choice = new AnvilChoice();
        int[] worn = [.. Items.All.Where(item => item.IsWeapon).Select(weapon => weapon.Id), .. Dresses.All.Select(dress => dress.Id)];
        foreach (var material in Items.All.Where(item => !item.IsWorn && isWanted(item.Id) && Rules.UpgradeCategoryCheck(item.Category)))
        {
            // Only what is full of experience can be improved, and the last material may have emptied it.
            game.Arrange(player =>
            {
                foreach (var thing in worn)
                {
                    if (player.Things.GetValueOrDefault(thing) is { } owned)
                        owned.Mastered = true;
                }
            });
            // Looks for the first worn thing below level 4 that takes this material. The search
            // stops right after Begin was called for that thing, so the choice is left standing on
            // the target that Feed needs. If nothing takes the material, Find gives 0 and no
            // promise is told.
            var target = Array.Find(worn, item =>
            {
                if (User.GetItemInfo(item) is not { itemLevel: < 4 } owned)
                    return false;
                choice.Begin(owned);
                return choice.Materials.Exists(offered => offered.itemId == material.Id);
            });
            if (target != 0)
                yield return Feed(choice, material.Id, target, isPet: false);
        }
    }

    IEnumerable<Promise> Bowl()
    {
        var choice = new FoodChoice();
        foreach (var food in OfKind(ItemCategory.SUPPORTER_UPGRADE_STONE))
        {
            // Chosen again for each food, because the last meal may have brought the pet to its
            // highest level. Once no pet has room to grow, the group ends and the foods that
            // remain yield nothing.
            if (Pets.All.FirstOrDefault(pet => User.GetItemLevel(pet.Id) < pet.TopLevel) is not { } hungry)
                yield break;
            choice.Begin(User.GetItemInfo(hungry.Id)!);
            yield return Feed(choice, food.Id, hungry.Id, isPet: true);
        }
    }

    /// <summary>
    /// Gives one piece of the material to the target and checks gauge, experience and price. The
    /// caller must have called Begin on the choice for this same target, as the gauge and the price
    /// are read from the choice.
    /// </summary>
    Promise Feed(MaterialChoice choice, int material, int target, bool isPet)
    {
        // The piece is put in before anything is read, because the gauge and the price have to
        // count it.
        choice.Use(material, 1);
        var (had, level, gold, price, shown) = (choice.Had, User.GetItemLevel(target), User.Gold, choice.Price, choice.Gauge);
        game.Ask(told => QorNetWorkAPI.Instance.GetUpgradeResultData(isPet ? 0 : Improvement.OfThing, price, gold - price, target, choice.List(),
            isPet ? 0 : Run.ItemUpGradeCostOff.Granted, null, null, User.GetWeaponItemId(), told));
        game.Refresh();
        var (words, now) = (WordsOf(material), User.GetItemInfo(target)!);
        var (promised, gained) = (NumberIn(words), now.itemGage - had);
        // With 200 before and 150 promised, the gauge must have shown 350 and the coins spent must
        // equal the price. Afterwards 350 is right, and for a pet also 500; if the level rose, the
        // experience left on the gauge isn't compared.
        return Promise.Played(Tables.GetItemNameFromID(material), words,
            $"{Tables.GetItemNameFromID(target)}: {had} > {now.itemGage}, level {level} > {now.itemLevel}, {gold - User.Gold} coins",
            // A meal counts double now and then.
            shown == had + promised && gold - User.Gold == price && (now.itemLevel > level || gained == promised || isPet && gained == promised * 2));
    }

    /// <summary>Each recipe makes its thing, and great successes come as often as the stove says and with the chosen effect.</summary>
    IEnumerable<Promise> Kettle()
    {
        foreach (var recipe in Recipes.All.Where(recipe => isWanted(recipe.Id)))
        {
            // A recipe without great successes is played once, the others three times: without a
            // stone, with a clover and with a star. The index of the stone also picks the effect,
            // so three rounds go through three effects.
            var stones = recipe.Greats.Length == 0 ? [0] : (int[])[0, Items.LuckyClover, Items.LuckyStar];
            foreach (var (effect, stone) in stones.Index())
            {
                var union = new QorMixedItemDataUnion();
                union.updateSelectMixedRecipeItemData(recipe.Id);
                // In percent: odds of 1000 make 10, a "pro_up" of 50 adds 5 while today's bonus
                // runs, and a stone adds its own, up to 100 in all.
                var chance = recipe.Greats.Length == 0 ? 0
                    : Math.Min(union.daiseikouDataList.odds / 100 + MoreToday(recipe.Id) + (stone == 0 ? 0 : QorMixedItemInfo.BonusOf(stone)), 100);
                // Effects are counted from 1 here, and 0 tells that there is none to choose.
                var chosen = recipe.Greats.Length > 1 ? effect + 1 : 0;
                Dictionary<int, int> made = [];
                for (var dish = 0; dish < Dishes; dish++)
                {
                    // Emptied before each dish, or the result of the last one would be counted
                    // again when a request brings none. The round then stops, and with fewer than
                    // all dishes made the promise is broken.
                    Run.mixedResultData = null;
                    game.Ask(new QorMixedCheckPostParam(union, User.Gold, chosen, stone == 0 ? None : stone).Post);
                    if (Run.mixedResultData is not { isValid: true, get_item: { } thing } result)
                        break;
                    result.TakeOver();
                    made[thing.itemId] = made.GetValueOrDefault(thing.itemId) + 1;
                }
                // Whatever isn't the recipe's usual thing counts as great; the verdict then asks
                // that it is among the wanted ones.
                var great = made.Where(dish => dish.Key != recipe.Makes).ToArray();
                var expected = Dishes * chance / 100f;
                // Of nine results the cook has chosen three, which share an effect.
                var wanted = chosen == 0 ? recipe.Greats : recipe.Greats[(3 * effect)..(3 * effect + 3)];
                // The second line of a dress's words is compared, and it must be the same for all
                // three.
                var isShared = chosen == 0 || wanted.Select(dress => ThingFacts.Of(dress, null).ElementAt(1)).Distinct().Count() == 1;
                var luck = stone == 0 ? "" : $" with {Tables.GetItemNameFromID(stone)}";
                yield return Promise.Played(recipe.Name.En, $"{WordsOf(recipe.Id)}, great success {chance}%{luck}",
                    string.Join(", ", made.Select(dish => $"{dish.Value} {Tables.GetItemNameFromID(dish.Key)}")),
                    made.Values.Sum() == Dishes && isShared && great.All(dish => wanted.Contains(dish.Key))
                    && MathF.Abs(great.Sum(dish => dish.Value) - expected) <= Deviations * MathF.Sqrt(expected));
            }
        }
    }

    /// <summary>In percent.</summary>
    static int MoreToday(int recipe) =>
        Run.ItemMixedGreatSuccessPatch ? Tables.GetIntFromLabel(QorMixedItemDataUnion.mstItemUnionsName, recipe, "pro_up") / 10 : 0;

    /// <summary>A ticket names the bells that it rings.</summary>
    IEnumerable<Promise> Bells()
    {
        (int Ticket, Func<int> Count)[] tickets =
        [
            (Items.GoldTicket, () => User.GoldTicketNum), (Items.WhiteTicket, () => User.FriendPoint), (Items.RedTicket, () => User.ChargedTicketNum),
            (Items.NavigationTicket, () => User.NavigatingTicketNum), (Items.RedrawTicket, () => User.GetItemNumInfo(Items.RedrawTicket)),
        ];
        // One wanted ticket is enough to ring all the bells, since only that shows which of them
        // take it.
        if (!Array.Exists(tickets, ticket => isWanted(ticket.Ticket)))
            yield break;
        game.Ask(QorNetWorkAPI.Instance.SlotView);
        var rung = tickets.ToDictionary(ticket => ticket.Ticket, _ => new List<string>());
        foreach (var bell in Run.SlotData.SlotInfos!.Where(bell => bell.slotType != (int)QorSlotTypes.Enjoy))
        {
            // What a bell costs is seen from the tickets that have become fewer after the refresh,
            // so the counts must be taken anew for each bell.
            var before = Array.ConvertAll(tickets, ticket => ticket.Count());
            // The first rings of some are free.
            for (var ring = 0; ring <= bell.FirstFreeFlag; ring++)
                game.Ask(told =>
                {
                    if (bell.slotType == (int)QorSlotTypes.RedrawSlotPlus)
                        Roll(bell, None, told);
                    else
                        QorNetWorkAPI.Instance.SlotRun(bell.slotType, bell.slotId, 1, bell.slotBtnId, told, false);
                });
            if (bell.slotType == (int)QorSlotTypes.RedrawSlotPlus)
            {
                // The token comes with the answer to the first roll. The second roll must send it
                // to count as a redraw, and the decision sends it again to close the draw.
                var token = Run.SlotData.SlotRedrawRunData!.Int("srrt");
                game.Ask(told => Roll(bell, token, told));
                game.Ask(told => QorNetWorkAPI.Instance.SlotRedrawDecide(bell.slotId, 0, token, told));
            }
            game.Refresh();
            foreach (var (i, ticket) in tickets.Index())
                if (ticket.Count() < before[i])
                    rung[ticket.Ticket].Add(Array.Find(Draws.All, draw => draw.SlotId == bell.slotId)!.Name.En["The ".Length..]);
        }
        var all = rung.Values.SelectMany(bells => bells).Distinct().Count();
        foreach (var (ticket, bells) in rung.Where(ticket => isWanted(ticket.Key)))
        {
            // The curly apostrophe becomes a straight one, so that names of bells that have one
            // can be found in the words.
            var words = WordsOf(ticket).Replace('’', '\'');
            // Words that speak of most bells need more than half of those that took any ticket: 5
            // of 9. Otherwise each "Bell" in the words counts as one name, so two names ask for
            // exactly two bells, both named there. The capital matters: "bells" isn't counted.
            yield return Promise.Played(Tables.GetItemNameFromID(ticket), words, string.Join(", ", bells),
                words.Contains("most of the bells", StringComparison.Ordinal) ? bells.Count > all / 2
                    : bells.Count == Regex.Count(words, "Bell") && bells.TrueForAll(words.Contains));
        }
    }

    /// <param name="token">Of the first roll, which the player has refused.</param>
    static void Roll(QorSlotInfo bell, int token, NetWorkCallBack told) => QorNetWorkAPI.Instance.SlotRedrawRun(bell.slotType, bell.slotId, 1,
        bell.slotBtnId, token, told, isEnjoy: false, isFirstDraw: token == None);

    /// <summary>A quick pet is back earlier, and aids do what they say, also with the quickest of all.</summary>
    IEnumerable<Promise> Searches()
    {
        var map = Items.All.First(item => (ItemCategory)item.Category == ItemCategory.SEARCH_MAP).Id;
        foreach (var pet in Pets.All.Where(pet => isWanted(pet.Id)))
            yield return Search(pet.Id, map, None, SearchTime.Carefully);
        // The pet with the least time to save is the hardest case for an aid, so each aid is tried
        // with it at every length of search.
        var quickest = Pets.All.Where(pet => !pet.IsFree).MaxBy(pet => pet.Speed)!.Id;
        foreach (var aid in OfKind(ItemCategory.SEARCH_ASSISTANCE_ITEM))
            foreach (var time in Enum.GetValues<SearchTime>())
                yield return Search(quickest, map, aid.Id, time);
    }

    Promise Search(int pet, int map, int aid, SearchTime time)
    {
        var plan = new SearchSettingsData { SupporterID = pet, SearchDestination = map, SearchTimeType = time };
        // Read before the aid is put into the plan, because the same plan is measured again with
        // it, and the difference is what the aid saves.
        var alone = QorSearchScale.TimeCrunchCheck(plan, time, out _);
        plan.AuxiliaryItem = aid;
        var (shown, shownMinutes) = (QorSearchScale.TimeText(plan, time), QorSearchScale.TimeCrunchCheck(plan, time, out _));
        var who = $"{Tables.GetItemNameFromID(aid > 0 ? aid : pet)}{(aid > 0 ? "" : $", level {User.GetItemLevel(pet)}")}";
        if (game.Ask(told => QorNetWorkAPI.Instance.StartSearch(pet, map, aid, (int)time, told)) != ErrorCode.s_OK)
            return new(who, shown, "the server refuses it", PromiseEnd.Broken);
        Rules.GetFreeWordNotificationYMD(Run.SSD.SearchEndTime, out var end);
        var seconds = Rules.GetReainingTime(end);
        // Time passes only with an aid, as its finds can be collected only from a finished search;
        // one second more puts the end surely behind. Without an aid the search is called off,
        // which frees the pet's place for the next one.
        if (aid > 0)
            RoadGame.Pass(seconds + 1);
        game.Ask(told => QorNetWorkAPI.Instance.ResultSearch(aid > 0 ? Collect : CallOff, told));
        var found = aid > 0 ? Run.ResultSearchData!.List("elsi")!.Count : 0;
        // With 90 minutes shown, 5,396 seconds from the server are on time and 5,394 are not.
        var isOnTime = Math.Abs(seconds - shownMinutes * 60) <= Reading;
        var told = $"{time}: shown {shownMinutes} minutes, {alone} without an aid; the server takes {seconds / 60f:0.#}; {found} finds more";
        if (aid <= 0)
            return Promise.Played(who, shown, told, isOnTime);
        var words = WordsOf(aid);
        // The number in the words means minutes for an aid that brings the pet back sooner, and
        // finds for any other. With 120 minutes alone and 90 with the aid, the words must say 30.
        return Promise.Played(who, words, told, isOnTime
            && (words.Contains("sooner", StringComparison.Ordinal) ? alone - shownMinutes : found) == NumberIn(words));
    }

    IEnumerable<ItemDef> OfKind(ItemCategory kind) => Items.All.Where(item => (ItemCategory)item.Category == kind && isWanted(item.Id));

    /// <summary>
    /// Empty lines are dropped and the rest keep their order, so NumberIn gets the number from the
    /// first line that has one.
    /// </summary>
    static string WordsOf(int thing) => string.Join("; ", ThingFacts.Of(thing, null).Where(words => words != ""));

    /// <summary>
    /// Only the first number counts, and "1,200" becomes 1200. Words without any number make the
    /// parsing throw, so callers must pass only words that hold one.
    /// </summary>
    static int NumberIn(string words) => int.Parse(number.Match(words).Value.Replace(",", ""));
}
