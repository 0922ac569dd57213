/*
 * Spends between battles what the simulated player has won. CareForParty leads through it in a
 * fixed order: tickets become companions and things, ChooseParty sends a deck made from what is
 * owned, and the coins then go to the equipment, to members and skills, and last to the pet.
 * Requests go through game.Ask, and game.Refresh follows so that the next decision reads new
 * coins, levels and counts from User. Prices are worked out here beforehand and sent together with
 * the coins that would remain.
 */
using Vantoria.Content.World;
using Vantoria.Game.Screens.Upgrade;

namespace Vantoria.Content.Road;

// The simulated player's care for the party: draws, training, skills, upgrades and clothes.
internal sealed partial class Wayfarer
{
    /// <summary>
    /// A visit's seconds are passed on the game's clock and also booked in the diary, so both must
    /// use the same number. From skill level 5 on no more lessons are bought.
    /// </summary>
    const int SecondsOfVisit = 60, HighestSkill = 5;

    /// <summary>
    /// A skill is learned when it costs less than this share of the coins; a level of a member when there are so many times its price.
    /// </summary>
    const int CoinsForSkill = 2;

    static QorNetWorkManager Server => QorNetWorkManager.Instance;

    void CareForParty()
    {
        RoadGame.Pass(SecondsOfVisit);
        diary.Now.Seconds += SecondsOfVisit;
        if (!IsClumsy)
            RingBells();
        ChooseParty();
        Improve(User.GetWeaponItemId());
        Improve(User.GetAcceItemId());
        Improve(User.GetPrincessItemId());
        Train();
        Feed();
        diary.Now.LastLevel = Level;
    }

    /// <summary>
    /// Rings one bell after the other until its purse holds too little or the server refuses. A
    /// refusal ends that bell alone; the next one is still tried.
    /// </summary>
    void RingBells()
    {
        foreach (var (bell, name, purse) in ((int, string, Purse)[])[(2, "the Great Bell", Purse.Red), (1, "the Friends' Bell", Purse.White),
            (4, "the Golden Bell", Purse.Gold), (5, "the Ship's Bell", Purse.Navigation)])
        {
            var draw = Draws.All.First(one => one.SlotId == bell);
            // Money() is read again before each ring and would not show the spent tickets without
            // the Refresh below. The Ship's Bell also needs at least six navigation tickets,
            // whatever a ring costs.
            while (Money().First(one => one.Purse == purse).Amount >= draw.Tickets && (purse != Purse.Navigation || User.NavigatingTicketNum > 5))
            {
                if (game.Ask(told => Server.SlotRun((int)draw.Type, bell, 1, bell, told, false)) != ErrorCode.s_OK)
                    break;
                diary.Buy("rings of " + name, draw.Tickets, purse);
                game.Refresh();
            }
        }
    }

    /// <summary>
    /// Chooses the four companions that would be strongest after some training, unless the first ones stay, and the best equipment for all.
    /// </summary>
    void ChooseParty()
    {
        var members = Units.Hired.Where(unit => User.GetItemNumInfo(unit.Job) > 0 && !unit.IsTaller).OrderByDescending(Promise).Take(4).ToArray();
        var deck = User.GetDeckInfo(0);
        // A clumsy player keeps his members, but his equipment and pet are still chosen below.
        if (!IsClumsy)
            deck.NpcIDs = [.. members.Select(unit => unit.Job)];
        // A trade is learned from its companion.
        deck.WeaponID = Best(User.GetWeaponItemId(), Units.Hired.SelectMany(unit => unit.Weapons).Concat(Weapons.All)
            .Where(weapon => weapon.Job < 90 && User.GetItemNumInfo(weapon.Job) > 0));
        deck.AccesID = Best(User.GetAcceItemId(), Dresses.All.Select(dress => dress.Item).Where(item => item.Category == (int)ItemCategory.ACCSE));
        deck.DressID = Best(User.GetPrincessItemId(), Dresses.All.Where(dress => dress.IsDress).Select(dress => dress.Item));
        // The highest rank wins, then the stronger attack. Without an owned pet that counts, the
        // deck keeps the one it has.
        deck.SupporterID = Pets.All.Where(pet => User.GetItemNumInfo(pet.Id) > 0 && !pet.IsFree).OrderByDescending(pet => pet.Rank)
            .ThenByDescending(pet => pet.Attack).Select(pet => pet.Id).FirstOrDefault(deck.SupporterID);
        game.Ask(told => Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told));
        game.Refresh();

        static float Promise(UnitDef unit)
        {
            // Spends at most a quarter of the coins.
            var (level, coins) = (User.GetItemLevel(unit.Job), User.Gold / 4);
            // With 4000 coins the budget is 1000: prices of 300 and 400 leave 300, the next of 500
            // would go below zero, so two levels are added. The player's own level is the ceiling.
            while (level < Level && (coins -= PriceOfLevel(unit.Job, level)) >= 0)
                level++;
            // Attack 50 at level 1, a reachable level of 12 and rank 3 give 50 * 12 * 1.3 = 780.
            // The score serves only to compare members.
            return unit.Growth.AttackAt(1) * level * (1 + .1f * unit.Rank);
        }

        // Chooses by rarity, as a player who looks at the stars.
        static int Best(int now, IEnumerable<ItemDef> things) =>
            things.Where(thing => User.GetItemNumInfo(thing.Id) > 0).OrderByDescending(thing => thing.Rank).ThenByDescending(thing => thing.Id == now)
                .ThenByDescending(thing => User.GetItemPower(thing.Id))
                .Select(thing => thing.Id).FirstOrDefault(now);
    }

    /// <summary>What is full of experience, with whetstones if there are enough and the coins last.</summary>
    void Improve(int thing)
    {
        // Also ends here when the player has no record of the thing.
        if (User.GetItemInfo(thing) is not { itemMaster: 1 } owned || owned.itemLevel >= Run.MaxItemLevel)
            return;
        var missing = WorkshopRates.NeededAt(thing, owned.itemLevel) - owned.itemGage;
        List<int> used = [];
        // Stones are laid out one by one, in the order listed, until the gap is closed; the last
        // may overshoot. If 250 are missing and a stone is worth 100, three are taken and missing
        // ends at -50.
        foreach (var stone in (int[])[Items.SmallStone, Items.Stone, Items.BigStone, Items.BellStone, 1000005])
            for (var left = User.GetItemNumInfo(stone); left > 0 && missing > 0; left--)
            {
                used.Add(stone);
                missing -= WorkshopRates.WorthOf(stone, thing);
            }
        var price = used.Sum(stone => WorkshopRates.PriceOf(stone, thing, owned.itemLevel));
        // All or nothing: unless the stones fill the whole gap and the coins cover them, none is
        // used, and they stay for a later visit.
        if (missing > 0 || price > User.Gold)
            return;
        // The list names a stone's id once for each piece, so three equal stones appear as the
        // same id three times.
        game.Ask(told => Server.GetUpgradeResultData(Improvement.OfThing, price, User.Gold - price, thing, string.Join(',', used),
            Run.ItemUpGradeCostOff.Granted, null, null, 0, told));
        diary.Buy("levels of things", price, Purse.Coins);
        game.Refresh();
    }

    /// <summary>The lowest levels first; none above the player's, unless a defeat has shown that more is needed.</summary>
    void Train()
    {
        // The higher ceiling lasts as long as lostInRow has entries; BeginEvening empties it.
        var highest = lostInRow.Count > 0 ? Level + Run.NPCLvUpperLimit : Level;
        // Each pass buys one level or one lesson and then looks again; the first pass that buys
        // nothing ends the loop. A lesson gets its turn when all members are at the ceiling or the
        // lowest one costs too much.
        for (var isDone = false; !isDone;)
        {
            isDone = true;
            if (User.GetDeckInfo(0).NpcIDs.Where(job => User.GetItemLevel(job) < highest).OrderBy(User.GetItemLevel)
                .FirstOrDefault() is > 0 and var member
                && PriceOfLevel(member, User.GetItemLevel(member)) is var price && price <= User.Gold)
            {
                game.Ask(told => Server.LevelUPNPC(price, User.Gold - price, [member], [1], [], [], Run.MemberUpGradeCostOff.Granted, told));
                diary.Buy("levels of members", price, Purse.Coins);
                isDone = false;
            }
            else if (User.GetJobID() is var job && User.GetSkillLevel(job - 1) is var skill and < HighestSkill
                && Tables.GetIntFromLabel("skilldatas", job * 100 + Math.Max(skill, 1), "price") is var lesson
                && Less(lesson, Run.SkillUpGradeCostOff.Granted) is var paid && paid * CoinsForSkill <= User.Gold)
            {
                // The price row is job * 100 + skill: job 3 at skill 2 reads row 302. Skill 0
                // counts as 1, so it pays row 301 and asks for level 2. A lesson of 400 needs 800
                // coins in hand.
                game.Ask(told => Server.LearnSkill(paid, User.Gold - paid, job, Math.Max(skill, 1) + 1, Run.SkillUpGradeCostOff.Granted, told));
                diary.Buy("skill levels", paid, Purse.Coins);
                isDone = false;
            }
            // Without this the next pass would see the old level and coins and buy the same step
            // again.
            game.Refresh();
        }
    }

    /// <summary>
    /// The row is the level the member has now, so this is the price of the step to the next one,
    /// with the granted discount taken off.
    /// </summary>
    static long PriceOfLevel(int job, int level) =>
        Less(Tables.GetIntFromLabel("levelups", level, Rules.IsEvolvedJob(job) ? "t_npc_gold" : "npc_gold"), Run.MemberUpGradeCostOff.Granted);

    /// <summary>All the biscuits that there are.</summary>
    void Feed()
    {
        var pet = User.GetSupporterItemId();
        if (pet == 0)
            return;
        var level = User.GetItemLevel(pet);
        List<int> food = [];
        var price = 0L;
        foreach (var biscuit in (int[])[2510001, 2510002, 2510003])
            for (var left = User.GetItemNumInfo(biscuit); left > 0; left--)
            {
                food.Add(biscuit);
                price += WorkshopRates.FoodPriceOf(biscuit, pet, level);
            }
        // Feeds the whole stock or nothing: one biscuit too many for the coins stops the meal, as
        // does a pet that needs no more food at its level.
        if (food.Count == 0 || price > User.Gold || WorkshopRates.FoodNeededAt(pet, level) == 0)
            return;
        game.Ask(told => Server.GetUpgradeResultData(0, price, User.Gold - price, pet, string.Join(',', food), 0, null, null, 0, told));
        diary.Buy("meals of pets", price, Purse.Coins);
        game.Refresh();
    }

    /// <summary>
    /// The discount is rounded down, so the price comes out rounded up: 99 at 10 percent loses 9
    /// and costs 90.
    /// </summary>
    static long Less(long price, int percent) => price - price * percent / 100;
}
