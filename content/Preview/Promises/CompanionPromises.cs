using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Plays what the skills of companions say: after a kick and in a later turn, from both sides, at the first level and at the highest, with the usual
/// weapon and with their own.
/// </summary>
internal static class CompanionPromises
{
    /// <summary>The Hush there are three in a row; attributes count from this rank on.</summary>
    const int Stage = 307, Rank = 6, PartySize = 4;

    /// <summary>And four in this wave.</summary>
    const int LongRow = 3;

    /// <param name="Gifts">Copies beside the first.</param>
    sealed record Version(string Name, int Level, int Gifts, bool IsOwn);

    static readonly Version[] versions =
    [
        new("first level", 1, 0, false), new("highest level", Growth.TopLevel, 10, false),
        new("first level, own weapon", 1, 0, true), new("highest level, own weapon", Growth.TopLevel, 10, true),
    ];

    public static IEnumerable<Promise> Play(string outFolder, string[] names) =>
        Array.FindAll(Units.All, unit => names.Length == 0 || names.Contains(unit.Name.En)).Chunk(PartySize)
            .SelectMany(party => Play(outFolder, party));

    static List<Promise> Play(string outFolder, UnitDef[] party)
    {
        Dictionary<(UnitDef, int, bool, bool), SkillTake> usual = [];
        var said = party.SelectMany(who => CompanionClaims.Of(who).Select(one => new Said(who, one.Words, one.Claim))).ToList();
        foreach (var version in versions)
        {
            foreach (var against in said.Where(one => one.Claim != null && IsFor(one, version)).GroupBy(one => (one.Claim!.Foe, one.Claim.IsOfLongRow))
                // What the usual weapon does is remembered from the first of them.
                .OrderBy(against => against.Key.IsOfLongRow))
            {
                using var ground = new BattleGround(outFolder, Stage);
                var battle = Begin(ground, party, version, against.Key.Foe, against.Key.IsOfLongRow ? LongRow : 1);
                var rehearsal = new Rehearsal(battle);
                // Some words are about a kind of foe and its weak spots.
                if (against.Key.Foe == null)
                    Rehearsal.HideWeakSpots(battle);
                foreach (var own in against.GroupBy(one => one.Who))
                    Play(battle, rehearsal, version, own.Key, [.. own], usual);
            }
        }
        return [.. said.Select(one => one.Result).OfType<Promise>()];
    }

    static bool IsFor(Said said, Version version) => version.IsOwn ? said.Who.OwnWeapon != null && !said.Claim!.IsOfUsualWeapon
        : !said.Claim!.IsOfOwnWeapon;

    static QorBattleManager Begin(BattleGround ground, UnitDef[] party, Version version, EnemyDef? foe, int wave)
    {
        BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
        if (version.IsOwn)
            BattleGround.GiveOwnWeapons(party);
        var test = Objects.First<QorBattleTest3>()!;
        test.npcPlus1 = test.npcPlus2 = test.npcPlus3 = test.npcPlus4 = version.Gifts;
        (test.onlyEnemyId, test.startWaveNo) = (foe?.Id ?? 0, wave);
        var battle = ground.Begin(Stage, version.Level, hasHelper: false, Rank);
        BlowPictures.UntilReady(battle);
        battle.stopAllBattleStateCoroutine();
        return battle;
    }

    static void Play(QorBattleManager battle, Rehearsal rehearsal, Version version, UnitDef who, Said[] said,
        Dictionary<(UnitDef, int, bool, bool), SkillTake> usual)
    {
        var unit = rehearsal.Member(who);
        var home = unit.Transform.Position;
        foreach (var isTap in (bool[])[true, false])
        {
            foreach (var isFromRight in (bool[])[false, true])
            {
                // Whoever is away after the throw has no later turn.
                if (!isTap && !unit.Object.Active)
                    continue;
                var course = (who, version.Level, isTap, isFromRight);
                var take = new SkillTake(battle, rehearsal, unit, isTap, isFromRight) { Usual = usual.GetValueOrDefault(course) };
                // Compared with later, when this battle is over.
                if (who.OwnWeapon != null && usual.TryAdd(course, take))
                    SkillClaim.Remember(take);
                foreach (var one in said.Where(one => (isTap || !one.Claim!.IsOfTaps) && !(isFromRight && one.Claim!.IsFromLeft)))
                {
                    var (seen, isTrue) = one.Claim!.Play(take);
                    one.Seen.Add((seen, $"{version.Name}, {take}", isTrue));
                }
            }
        }
        unit.Transform.Position = home;
    }

    sealed record Said(UnitDef Who, string Words, SkillClaim? Claim)
    {
        public List<(string What, string When, bool IsTrue)> Seen { get; } = [];

        /// <summary>None for what other kinds of promises play.</summary>
        public Promise? Result
        {
            get
            {
                if (Seen.Count == 0)
                    return CompanionClaims.WhyNot(Who, Words) is { } reason ? new(Who.Name.En, Words, reason, PromiseEnd.NotPlayed) : null;
                var isKept = Seen.TrueForAll(one => one.IsTrue);
                var told = Seen.Where(one => one.IsTrue == isKept).GroupBy(one => one.What)
                    .Select(same => same.Count() == Seen.Count ? same.Key : $"{same.Key} ({string.Join("; ", same.Select(one => one.When))})");
                return Promise.Played(Who.Name.En, Words, string.Join(", ", told), isKept);
            }
        }
    }
}
