/*
 * Checks tips about sales by buying on a day when the offer holds. For each tip with a deal, Play
 * has DayOf pick a date from the server's sales table, starts a game on it and calls the deal's
 * method, which sends one purchase and returns the usual price and the one it sent. After a
 * refresh, Play compares both with the gold that is gone. Tips for Upgrade.GreatSuccess have no
 * price to compare, so they go through RoomThings instead.
 */
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Skill;
using Vantoria.Game.Screens.Party.Members;
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Screens.Upgrade;
using Vantoria.Server;

namespace Vantoria.Content.Preview.Promises;

/// <summary>What loading tips tell of a weekday, played on that day: rooms ask for less, and the server takes it.</summary>
internal static class DayPromises
{
    const int Weapon = 10001, Member = 1;

    /// <summary>Each buys one piece: its price on other days, and what it is today.</summary>
    static readonly Dictionary<Upgrade, Func<RoadGame, (long Usual, long Today)>> deals = new()
    {
        [Upgrade.Thing] = Improve, [Upgrade.Skill] = Learn, [Upgrade.Member] = Train, [Upgrade.Pet] = Feed,
    };

    /// <param name="begin">Starts the game on a day.</param>
    public static IEnumerable<Promise> Play(string outFolder, Func<DateTime, RoadGame> begin)
    {
        foreach (var tip in Tips.All.Where(tip => deals.ContainsKey(tip.Sale) || tip.Sale == Upgrade.GreatSuccess))
        {
            var day = DayOf(outFolder, tip.Sale);
            // Promises are yielded lazily, so this game stays open while the caller handles one,
            // and is disposed before the next tip starts its own.
            using var game = begin(day);
            if (tip.Sale == Upgrade.GreatSuccess)
            {
                foreach (var dish in new RoomThings(game, thing => thing == Recipes.Bean).Play())
                    yield return dish with { Who = $"{day.DayOfWeek}, {dish.Who}", Words = $"{tip.Message.En} {dish.Words}" };
                continue;
            }
            var gold = User.Gold;
            var (usual, today) = deals[tip.Sale](game);
            game.Refresh();
            // Kept only if the price is strictly lower and exactly that was paid: with 100 usual
            // and 50 today, the gold must fall by 50.
            yield return Promise.Played($"{day.DayOfWeek}", tip.Message.En, $"{today} in place of {usual} coins, and {gold - User.Gold} were paid",
                today < usual && gold - User.Gold == today);
        }
    }

    /// <summary>The first day of a week on which the server has this offer.</summary>
    static DateTime DayOf(string outFolder, Upgrade sale)
    {
        DateTime sunday = new(2026, 12, 20, 12, 0, 0, DateTimeKind.Utc);
        // The first column is the number of the Upgrade value. First throws if no row has it, so a
        // missing offer stops the run.
        var offer = File.ReadLines(Path.Combine(outFolder, "world", "sales.csv")).Select(row => row.Split(','))
            .First(row => row[0] == $"{(int)sale}");
        // The last column is a bit mask of weekdays with Sunday as bit 0. A mask of 40 (bits 3 and
        // 5) gives 3, so Wednesday, 23 December.
        return sunday.AddDays(int.TrailingZeroCount(int.Parse(offer[^1])));
    }

    static (long, long) Improve(RoadGame game)
    {
        var choice = new AnvilChoice();
        choice.Begin(User.GetItemInfo(Weapon)!);
        choice.Use(Items.SmallStone, 1);
        var price = choice.Price;
        game.Ask(told => QorNetWorkAPI.Instance.GetUpgradeResultData(Improvement.OfThing, price, User.Gold - price, Weapon, choice.List(),
            Run.ItemUpGradeCostOff.Granted, null, null, User.GetWeaponItemId(), told));
        return (Tables.GetIntFromLabel("itemmasters", Weapon, "price_lv0"), price);
    }

    /// <summary>
    /// Skill levels are indexed from zero, hence Member - 1, but price rows are not: member 1 at
    /// level 3 reads row 103, while the request names level 4.
    /// </summary>
    static (long, long) Learn(RoadGame game)
    {
        var level = User.GetSkillLevel(Member - 1);
        var price = SkillTheatre.PriceOf(Member, level);
        game.Ask(told => QorNetWorkAPI.Instance.LearnSkill(price, User.Gold - price, Member, level + 1, Run.SkillUpGradeCostOff.Granted, told));
        return (Tables.GetIntFromLabel("skilldatas", Member * 100 + level, "price"), price);
    }

    static (long, long) Train(RoadGame game)
    {
        var level = User.GetItemLevel(Member);
        var usual = Tables.GetIntFromLabel("levelups", level, "npc_gold");
        var price = TrainingPrice.GetNeedCoin(Member, usual);
        game.Ask(told => QorNetWorkAPI.Instance.LevelUPNPC(price, User.Gold - price, [Member], [1], [], [], Run.MemberUpGradeCostOff.Granted, told));
        return (usual, price);
    }

    static (long, long) Feed(RoadGame game)
    {
        var (pet, choice) = (Pets.All[0].Id, new FoodChoice());
        choice.Begin(User.GetItemInfo(pet)!);
        choice.Use(2510001, 1);
        var price = choice.Price;
        game.Ask(told => QorNetWorkAPI.Instance.GetUpgradeResultData(0, price, User.Gold - price, pet, choice.List(), 0, null, null,
            User.GetWeaponItemId(), told));
        return (Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet, 1), "gold"), price);
    }
}
