using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Prizes of cards are drawn with the battle plan. The client decides which cards are turned, but at most one in each wave.</summary>
internal static class CardDealers
{
    public const int Job = 625;

    /// <summary>Boxes of a stage of which a better card holds the best.</summary>
    const int ForPlatinum = 3, ForBlack = 6;

    /// <summary>The same after an extra wave, whose boxes take the place of the others once it is won.</summary>
    const int ForExtraGold = 2, ForExtraPlatinum = 5, ForExtraBlack = 9;

    /// <summary>Columns of a row of the report, which begins with its number.</summary>
    const int Black = 1, Platinum = 2, Gold = 3, Normal = 4, Columns = 5;

    /// <summary>The only row without black cards.</summary>
    const int OfMember = 2;

    public static CardPlan? Plan(World world, int[] skills, Func<int> box)
    {
        if (skills.Max() == 0)
            return null;
        return new()
        {
            Skills = skills, Golds = Deal(1), Platinums = Deal(ForPlatinum), Black = Best(ForBlack),
            ExtraGolds = Deal(ForExtraGold), ExtraPlatinums = Deal(ForExtraPlatinum), ExtraBlack = Best(ForExtraBlack),
        };

        int[] Deal(int boxes) => Array.ConvertAll(skills, skill => skill > 0 ? Best(boxes) : 0);

        int Best(int boxes) => Enumerable.Range(0, boxes).Select(_ => box()).MaxBy(world.RankOf);
    }

    public static void Write(Request request, CardPlan cards, JsonObject plan)
    {
        foreach (var ending in (ReadOnlySpan<string>)["", "ex"])
        {
            var (golds, platinums, black) = PrizesOf(cards, isExtra: ending != "");
            plan["kgb" + ending] = request.Scramble(BattlePlans.Join(BattlePlans.JewelBox, black));
            plan["kgp" + ending] = request.Scramble(string.Join(',', platinums));
            plan["kgg" + ending] = request.Scramble(string.Join(',', golds));
        }
    }

    /// <summary>Battles that older servers have planned have the same ones for all waves.</summary>
    static (int[] Golds, int[] Platinums, int Black) PrizesOf(CardPlan cards, bool isExtra) => isExtra && cards.ExtraGolds.Length > 0
        ? (cards.ExtraGolds, cards.ExtraPlatinums, cards.ExtraBlack) : (cards.Golds, cards.Platinums, cards.Black);

    /// <summary>Prizes of the cards, in the form of enemies' drops.</summary>
    /// <param name="waves">Number of won waves.</param>
    public static IEnumerable<(int Kind, int Item)> Won(Request request, Battle battle, int waves)
    {
        var member = request.Has("kgucex") ? "kgucex" : "kguc";
        if (!request.Has(member))
            return [];
        // Each continue after a defeat deals new cards.
        var (cards, most) = (battle.Cards, waves - 1 + BattleReport.Lives(request, battle));
        int[][] rows = [.. request.ScrambledInts(member).Chunk(Columns)];
        if (cards == null || rows.Length != cards.Skills.Length || rows[^1].Length != Columns || rows[OfMember][Black] != 0
            || rows.Where((row, i) => row[0] != i + 1 || row.Any(count => count < 0)
                || row.Skip(1).Sum(count => (long)count) > (cards.Skills[i] > 0 ? most : 0)).Any())
        {
            throw new Refused(Code.Items);
        }
        var (golds, platinums, black) = PrizesOf(cards, isExtra: member == "kgucex");
        return rows.SelectMany((row, i) => Boxes(row[Black], black, i).Concat(Boxes(row[Platinum], platinums[i], i)).Concat(Boxes(row[Gold], golds[i], i))
            .Concat(BattlePlans.Balls.SelectMany(ball => Enumerable.Repeat((ball, 0), row[Normal] * cards.Skills[i]))));

        IEnumerable<(int, int)> Boxes(int turned, int item, int dealer) =>
            Enumerable.Repeat((BattlePlans.GoldenBox, item), turned * cards.Skills[dealer]);
    }
}
