using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Among many enemies nobody sees who misses. So each companion strikes a single small one, from all places from which a player expects a hit.
/// </summary>
internal static class ReachTrial
{
    const int Stage = 101, Level = 10;

    /// <summary>Of what the companion usually does to this enemy.</summary>
    const float Little = .5f;

    /// <summary>A throw may go wrong: only what usually happens is told.</summary>
    const int Tries = 3;

    const float Health = 1_000_000;

    /// <summary>As players have it: what strikes within one frame may miss in another.</summary>
    const int FramesPerSecond = 60;

    /// <summary>From the enemy: to its side, and above it. Whoever has his later turn walks up to it first.</summary>
    static readonly (float Side, float High)[] turns = [(1, 0), (2, 0), (3, 0)];
    static readonly (float Side, float High)[] taps = [.. turns, (1.5f, 2), (.3f, 3), (2, 3.5f), (1, 7)];

    /// <param name="words">
    /// "own" for the weapons made for companions, names, "told" for all figures, "stages" for real ones, and "2/5" for the second fifth of all.
    /// </param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        var own = words.Contains("own");
        UnitDef[] units = [.. Units.All.Where(unit => words.Contains(unit.Name.En))];
        if (units.Length == 0)
            units = [.. Units.All.Where(unit => !own || unit.OwnWeapon != null)];
        int[] part = [.. (Array.Find(words, word => word.Contains('/')) ?? "1/1").Split('/').Select(int.Parse)];
        units = [.. units.Where((_, i) => i % part[1] == part[0] - 1)];
        var found = 0;
        if (words.Contains("stages"))
        {
            Console.SetOut(TextWriter.Null);
            found = StageReach.Run(outFolder, units, own, words.Contains("told"), screen);
            Console.SetOut(screen);
            screen.WriteLine(found == 0 ? "Everybody strikes." : $"{found} skills strike nobody somewhere.");
            return found > 0 ? 1 : 0;
        }
        foreach (var unit in units)
        {
            Console.SetOut(TextWriter.Null);
            using var field = new Field(outFolder, unit, own);
            foreach (var isTap in (bool[])[true, false])
            {
                var all = (
                    from place in isTap ? taps : turns
                    from isFromRight in (bool[])[false, true]
                    select (Where: $"{(isFromRight ? "right" : "left")} {place.Side}{(place.High > 0 ? $" above {place.High}" : "")}",
                        Taken: field.Usual(isTap, new(0, place.High, isFromRight ? place.Side : -place.Side)))).ToArray();
                var middle = all.Select(one => one.Taken).Order().ElementAt(all.Length / 2);
                var told = words.Contains("told") ? all : Array.FindAll(all, one => one.Taken < Little * middle);
                if (told.Length == 0 && middle > 0)
                    continue;
                found++;
                screen.WriteLine($"{unit.Name.En,-22} {(isTap ? "tap " : "turn")} {middle,6:0}: "
                    + string.Join(", ", told.Select(one => $"{one.Where} {one.Taken / middle:0%}")));
            }
            Console.SetOut(screen);
        }
        screen.WriteLine(found == 0 ? "Everybody strikes." : $"{found} skills strike too little somewhere.");
        return found > 0 ? 1 : 0;
    }

    /// <summary>One companion and one enemy.</summary>
    sealed class Field : IDisposable
    {
        readonly Func<BattleGround> prepare;
        BattleGround ground;
        Rehearsal rehearsal = null!;
        QorPlayerBattleController2 unit = null!;
        QorBattleController2 foe = null!;

        public Field(string outFolder, UnitDef who, bool own)
        {
            prepare = () =>
            {
                var prepared = new BattleGround(outFolder, Stage, framesPerSecond: FramesPerSecond);
                BattleGround.SetParty(who.Job);
                if (own)
                    BattleGround.GiveOwnWeapons([who]);
                var battle = prepared.Begin(Stage, Level, hasHelper: false);
                BlowPictures.UntilReady(battle);
                Rehearsal.HideWeakSpots(battle);
                rehearsal = new(battle);
                (unit, foe) = (rehearsal.Member(who), battle.enemyUnits[0]);
                foreach (var other in battle.enemyUnits.Skip(1).ToArray())
                {
                    other.Transform.Position = new(0, -500, 500);
                    other.SetOutMode(false);
                }
                return prepared;
            };
            ground = prepare();
        }

        public float Usual(bool isTap, Vector3 from) => Enumerable.Range(0, Tries).Select(seed => Take(seed, isTap, from)).Order().ElementAt(Tries / 2);

        float Take(int seed, bool isTap, Vector3 from)
        {
            // Some are out after their skill.
            if (!unit.Object.Active)
            {
                ground.Dispose();
                ground = prepare();
            }
            Rand.Seed(seed);
            foe.Transform.Position = rehearsal.Places[0];
            foe.AbsoluteResetAllSkillBuff();
            foe.hpMaxPower = foe.hpPower = Health;
            from += foe.Transform.Position;
            rehearsal.PlayAt(unit, isTap, from.Y > foe.Transform.Position.Y ? from : Rehearsal.OnTop(from), () => { });
            return Health - foe.hpPower;
        }

        public void Dispose() => ground.Dispose();
    }
}
