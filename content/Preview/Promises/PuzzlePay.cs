using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Things that take some kicks to bring down, and then fall or rain on the Hush: whether that is worth the kicks, at every rank of every stage
/// that has them.
/// </summary>
internal static class PuzzlePay
{
    /// <summary>Kicks that a solved puzzle may save for each one that it took: what falls on three foes at once, give or take the chance in a blow.</summary>
    const float Most = 4.2f;

    /// <summary>Nobody falls meanwhile, so that all of the damage is seen.</summary>
    const float Health = 1e7f;

    /// <summary>The first part of each, by which its wave is found, the word that all parts begin with, and the kicks that it takes.</summary>
    static readonly (string First, string Parts, int Kicks)[] all =
    [
        ("Lantern 1", "Lantern", 3), ("Lantern Fly 1", "Lantern Fly", 3), ("Bell Beam", "", 2), ("Hanging Kettle", "Hanging Kettle", 1),
        ("Pot Rack", "Pot Rack", 1), ("Crane Load", "Crane Load", 1), ("Hushed Bell", "Hushed Bell", 1), ("Apple Net", "Apple Net", 1),
        ("Greasy Pole", "Greasy Pole", 3),
    ];

    /// <summary>Party levels for a hunt, where the things rise with the prey.</summary>
    static readonly int[] hunters = [.. ((int[])[Hunts.FirstLevel, 50, 100, 200]).Select(level => (int)Hunts.PartyFor(level))];

    public static bool IsPuzzle(string gimmick) => Array.Exists(all, puzzle => puzzle.First == gimmick);

    public static IEnumerable<Promise> Play(string outFolder, string gimmick)
    {
        foreach (var (first, parts, kicks) in all.Where(puzzle => puzzle.First == gimmick))
            foreach (var stage in Stages.Everywhere)
                for (var wave = 1; wave <= stage.Waves.Length; wave++)
                    if (StandsThere(stage, wave, 1, first) || Stages.AreaOf(stage).TopRank > 5 && StandsThere(stage, wave, 6, first))
                        yield return Play(outFolder, stage, wave, first, parts, kicks);
    }

    static bool StandsThere(StageDef stage, int wave, int rank, string gimmick) =>
        GimmickPlaces.Of(stage.Layout, wave, rank > 5).Any(spot => spot.Gimmick == gimmick);

    static Promise Play(string outFolder, StageDef stage, int wave, string gimmick, string parts, int kicks)
    {
        var (paid, isWorth, isSafe, strikesAll) = (new List<float>(), true, true, true);
        // Only some lines promise that nobody is missed.
        var isForAll = WaveHints.LineOf(gimmick)?.Contains(" all!", StringComparison.Ordinal) == true;
        var isHunt = Hunts.All.Any(hunt => hunt.Stage == stage);
        for (var rank = 1; rank <= (isHunt ? hunters.Length : Stages.AreaOf(stage).TopRank); rank++)
        {
            if (!StandsThere(stage, wave, isHunt ? 1 : rank, gimmick))
                continue;
            var level = isHunt ? hunters[rank - 1] : BattleGround.LevelFor(stage.Id, rank);
            using var field = new Field(outFolder, stage.Id, wave, isHunt ? 1 : rank, level: level);
            var battle = field.Battle;
            var things = battle.gimmickUnits.OfType<QorGimmickBattleController2>().Where(thing => IsPart(thing, parts))
                .OrderBy(thing => thing.Object.Name).ToArray();
            var friend = field.Land(things[0].Transform.Position with { Y = battle.princessUnit!.Transform.Position.Y });
            var healthy = friend.hpPower;
            var had = battle.enemyUnits.ConvertAll(foe => foe!.GetMaxHp());
            foreach (var foe in battle.enemyUnits)
            {
                foe!.hpPower = foe.hpMaxPower = Health;
                // It cracks as its owner falls.
                if (foe is QorClashEnemyBattleController nut)
                    nut.ClashGaugeNowHp = 0;
            }
            foreach (var thing in things)
            {
                var steps = thing is QorPuripuriPoleGimmickBattleController2 ? (int)thing.hpPower : 1;
                field.Strike(thing, times: steps, attack: 1e7f);
                field.Seconds(.4f);
            }
            field.Seconds(2);
            var attack = Balance.AttackAt(level);
            var taken = battle.enemyUnits.ConvertAll(foe => Health - foe!.hpPower);
            var worth = battle.enemyUnits.Select((foe, i) => HitsFor((QorEnemyBattleController2)foe!, taken[i], had[i], attack)).Sum()
                / Balance.HitsPerKick;
            paid.Add(worth);
            // Whoever falls can't lose more.
            var fells = taken.Sum() > 0 && taken.Zip(had).All(pair => pair.First == 0 || pair.First >= pair.Second);
            isWorth &= worth <= kicks * Most && (worth >= kicks || fells);
            isSafe &= friend.hpPower >= healthy;
            strikesAll &= !isForAll || taken.TrueForAll(damage => damage > 0);
        }
        return Promise.Played($"{gimmick} in {stage.Id}, wave {wave}", $"It is worth the {kicks} kicks that it takes, and spares the party",
            $"at each {(isHunt ? "level" : "rank")} {string.Join(' ', paid.Select(worth => $"{worth:0.0}"))}" + (isSafe ? "" : "; it strikes the party")
                + (strikesAll ? "" : "; it misses some"), isSafe && isWorth && strikesAll);
    }

    /// <summary>Hits of a companion that would have taken as much.</summary>
    static float HitsFor(QorEnemyBattleController2 foe, float taken, float had, float attack) =>
        Balance.CountsHits(Enemies.All.First(who => who.Id == foe.popEnemyID)) ? MathF.Min(taken, had)
            : taken / MathF.Max(attack - foe.defPower, 1);

    /// <summary>The hooks of a beam have names of their own.</summary>
    static bool IsPart(QorGimmickBattleController2 thing, string parts) =>
        parts == "" ? thing is QorJointAnchorGimmickBattleController2 : thing.Object.Name.StartsWith(parts, StringComparison.Ordinal);
}
