using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Find = Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Companions who bring more home: the server plans the same battles with them and without.</summary>
internal static class FindPromises
{
    const int Battles = 150;

    /// <summary>With a last wave in which somebody guards a box.</summary>
    const int Stage = 307;

    /// <summary>Takes something whenever the party does: only beside him others find a second.</summary>
    const string Thief = "Kestrel";

    static readonly Knack[] knacks = [Marks.Steals, Aids.FindsSecondBox];

    /// <summary>They win boxes in a game of chance, which the server plans with the battle.</summary>
    static readonly Knack[] games = [Luck.SpinsReels, Luck.StopsHerWheel, Luck.DealsCards];

    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        using var desk = new StageDesk(outFolder);
        foreach (var who in Units.All.Where(unit => names.Length == 0 || names.Contains(unit.Name.En)))
        {
            if (Of(who).ToList() is not { Count: > 0 } said)
                continue;
            var friend = Finds.All.Any(find => find.Who == who.Name.En && find.What == Find.ThiefPlusOne) ? Units.Named(Thief).Job : 0;
            // The little ones find nothing before.
            var gifts = who.IsSeedling ? Aids.GiftsForBox : 0;
            var (with, without) = (Found(desk, who.Job, friend, gifts), Found(desk, 0, friend));
            foreach (var words in said)
                yield return Promise.Played(who.Name.En, words, $"{with:0.00} special boxes in a battle with, {without:0.00} without",
                    with > without);
        }
    }

    /// <returns>Their words about what a companion finds.</returns>
    public static IEnumerable<string> Of(UnitDef who)
    {
        foreach (var knack in who.Knacks.Intersect(knacks))
            yield return knack.Note!.Value.En;
        foreach (var nose in Talent.Of(who).Where(talent => talent.Filter == Filter.TreasureBox))
            if (who.Knacks.Intersect([.. knacks, .. games]).Any() || Finds.All.Any(find => find.Who == who.Name.En && (find.IsTrait || who.IsSeedling)))
                yield return $"{nose.Name.En}: {nose.Note.En}";
    }

    static float Found(StageDesk desk, int job, int friend, int gifts = 0)
    {
        var stage = Stages.Of(Stage);
        desk.Come(stage);
        desk.Player.StageOf(Stage).Cleared = true;
        desk.Player.Deck.Members = [job, friend, 0, 0];
        if (job > 0)
            desk.Player.Things[job] = new() { Count = 1 + gifts, Level = 1 };
        var things = 0;
        for (var battle = 0; battle < Battles; battle++)
            things += desk.SetOut(stage) ? Things(desk.Plan) : throw new InvalidOperationException($"Stage {Stage} refuses with {desk.Refusal}");
        return (float)things / Battles;
    }

    /// <summary>Only what nobody else finds there: the number of other boxes is left to chance.</summary>
    static int Things(Battle battle) => battle.Waves.SelectMany(wave => wave.Foes).SelectMany(foe => foe.Drops)
            .Count(drop => BattlePlans.Split(drop).Kind is BattlePlans.JewelBox or BattlePlans.RagBag or BattlePlans.ThiefBox)
        + battle.MorePlatinum.Length + battle.MoreJewels.Length + battle.MoreRags.Length + battle.SureThieves.Length + battle.SecondThieves
        + (battle.HasDoubleThieves ? 1 : 0) + (battle.Gamble != null ? 1 : 0) + (battle.Cards != null ? 1 : 0) + (battle.Flowers != null ? 1 : 0);
}
