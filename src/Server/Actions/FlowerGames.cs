using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// Two women of the Terraces gamble, one with reels and one with a wheel. The contents of their boxes and the results of the reels are drawn with the
/// battle plan. The player stops the wheel, so its report is only checked against the highest possible win.
/// </summary>
internal sealed class FlowerGames(Realm realm)
{
    public const int ReelJob = 505, WheelJob = 506;

    const int Draws = 180, Boxes = 10;

    const int SilverBox = 6;

    /// <summary>Boxes of a stage of which a platinum box holds the best.</summary>
    const int ForPlatinum = 3, ForExtraPlatinum = 5;

    /// <summary>Limits for one battle.</summary>
    const int MostRounds = 200, MostBoxes = 99;

    const int Platinums = 1, Silvers = 4, Woods = 5, GoldenTime = 7;

    /// <summary>Coins of a draw for each level of the skill.</summary>
    const int CrownsOfLevel = 2;

    /// <summary>Weights of the results 1 to 8; 2 is the miracle that doubles the next, and three win nothing.</summary>
    static readonly int[] luck = [6, 6, 16, 12, 18, 12, 12, 18];

    /// <summary>Coins of the wheel: for the jackpot, for all of it, for something and for nothing.</summary>
    static readonly int[] wheelCoins = [600, 120, 45, 5];

    /// <param name="box">Draws the content of a box by its kind.</param>
    public FlowerLuck? Plan(int reelSkill, int wheelSkill, Func<int, int> box, int coin)
    {
        if (reelSkill == 0 && wheelSkill == 0)
            return null;
        return new()
        {
            ReelSkill = reelSkill, WheelSkill = wheelSkill, Coin = coin,
            Results = string.Concat(Enumerable.Range(0, Draws).Select(_ => realm.Draw(luck) + 1)),
            Woods = Fill(BattlePlans.WoodenBox, () => box(BattlePlans.WoodenBox)), Silvers = Fill(SilverBox, () => box(SilverBox)),
            Golds = Fill(BattlePlans.GoldenBox, () => box(BattlePlans.GoldenBox)), ExtraGolds = Fill(BattlePlans.GoldenBox, () => Best(Gamblers.ForExtra)),
            Platinums = Fill(BattlePlans.PlatinumBox, () => Best(ForPlatinum)),
            ExtraPlatinums = Fill(BattlePlans.PlatinumBox, () => Best(ForExtraPlatinum)),
        };

        int Best(int boxes) => Enumerable.Range(0, boxes).Select(_ => box(BattlePlans.GoldenBox)).MaxBy(realm.World.RankOf);

        // Some stages have no boxes.
        static int[] Fill(int kind, Func<int> draw) =>
            [.. Enumerable.Range(0, Boxes).Select(_ => draw() is > 0 and var item ? BattlePlans.Join(kind, item) : 0)];
    }

    public static void Write(Request request, FlowerLuck luck, JsonObject plan)
    {
        plan["glm"] = Gamblers.Digits(request, luck.Results);
        plan["ggtcv"] = request.Scramble(luck.Coin);
        plan["glmpf"] = request.Scramble(1);
        plan["gliw"] = Listed(luck.Woods);
        plan["glis"] = Listed(luck.Silvers);
        (plan["glip"], plan["glipex"]) = (Listed(luck.Platinums), Listed(Gamblers.OfExtra(luck.ExtraPlatinums, luck.Platinums)));
        (plan["li"], plan["liex"]) = (Listed(luck.Golds), Listed(Gamblers.OfExtra(luck.ExtraGolds, luck.Golds)));

        JsonNode Listed(int[] drops) => request.Scramble(string.Join(',', drops));
    }

    /// <summary>Prizes of the reels and the wheel, in the form of enemies' drops, and coins.</summary>
    public static (IEnumerable<(int Kind, int Item)> Drops, long Coins) Won(Request request, Battle battle)
    {
        var (reels, wheel) = (WonByReels(request, battle.Flowers), WonByWheel(request, battle.Flowers, BattleReport.Lives(request, battle)));
        return (reels.Drops.Concat(wheel.Drops), reels.Coins + wheel.Coins);
    }

    static (IEnumerable<(int Kind, int Item)> Drops, long Coins) WonByReels(Request request, FlowerLuck? luck)
    {
        if (!request.Has("gnoga"))
            return ([], 0);
        var (draws, sums) = (request.ScrambledInt("gnoga"), request.ScrambledInts("gssum"));
        if (luck is not { ReelSkill: > 0 and var skill } || draws is < 1 or > MostRounds
            || sums is not [var platinums, var silvers, var woods, var crowns, var morePlatinums]
            || sums.Any(sum => sum < 0))
        {
            throw new Refused(Code.Items);
        }
        var most = Gamblers.Replay(luck.Results, draws, skill);
        // Some platinum boxes are replaced by golden times.
        if (!IsWithin(most[Platinums], platinums, morePlatinums) || !IsWithin(most[Silvers], silvers) || !IsWithin(most[Woods], woods)
            || crowns > CrownsOfLevel * (most[GoldenTime] + most[Platinums]))
        {
            throw new Refused(Code.Items);
        }
        return (Opened(luck.Platinums, platinums).Concat(Opened(Gamblers.OfExtra(luck.ExtraPlatinums, luck.Platinums), morePlatinums)).Concat(Opened(luck.Silvers, silvers))
            .Concat(Opened(luck.Woods, woods)),
            (long)crowns * luck.Coin);
    }

    static (IEnumerable<(int Kind, int Item)> Drops, long Coins) WonByWheel(Request request, FlowerLuck? luck, long lives)
    {
        if (!request.Has("ggrsum"))
            return ([], 0);
        // The first number is a job, which the client never sets.
        if (luck is not { WheelSkill: > 0 and var skill } || request.ScrambledInts("ggrsum") is not [_, .. { Count: 9 } sums]
            || sums.Any(sum => sum < 0)
            || sums.Take(4).Sum(rounds => (long)rounds) is < 1 or > MostRounds)
        {
            throw new Refused(Code.Items);
        }
        // At most one jackpot in each life.
        var jackpots = sums[0];
        if (jackpots > lives || !IsWithin(jackpots * skill, sums[4], sums[5])
            || !IsWithin(jackpots * skill, sums[6], sums[7]) || sums[8] > wheelCoins.Zip(sums, (coins, rounds) => coins * rounds).Sum())
        {
            throw new Refused(Code.Items);
        }
        return (Opened(luck.Golds, sums[4]).Concat(Opened(Gamblers.OfExtra(luck.ExtraGolds, luck.Golds), sums[5])).Concat(Opened(luck.Platinums, sums[6]))
            .Concat(Opened(Gamblers.OfExtra(luck.ExtraPlatinums, luck.Platinums), sums[7])), sums[8]);
    }

    static bool IsWithin(int most, params ReadOnlySpan<int> counts)
    {
        long sum = 0;
        foreach (var count in counts)
            sum += count;
        return sum <= Math.Min(most, MostBoxes);
    }

    static IEnumerable<(int Kind, int Item)> Opened(int[] drops, int count) =>
        Gamblers.Opened(drops, count).Select(drop => (Math.Min(drop.Kind, BattlePlans.GoldenBox), drop.Item));
}
