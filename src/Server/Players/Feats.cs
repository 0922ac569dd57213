using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>Verifies achievements by the server's data about a player.</summary>
internal sealed class Feats(World world)
{
    /// <summary>This and the number of a member, or of a trade.</summary>
    const int MemberLevel = 500, SkillLevel = 700, Numbers = 100;

    /// <summary>An isle's own: all missions of its stages up to this rank.</summary>
    const int RanksOfIsle = 5;

    /// <summary>On a planet, for which the ship leaves from some level on.</summary>
    const int FirstLanding = 12200000, LevelOfPlanets = 800002076;

    /// <summary>Numbered as in the table.</summary>
    enum Kind
    {
        PlayerLevel = 1,
        Weapons = 11,
        Charms = 12,
        Dresses = 13,
        Goods = 14,
        GrownPets = 60,
        Searches = 61,
        Calmed = 101,
        Met = 102,
        CalmedGreat = 103,
        Isle = 202,
        PerfectRanks = 203,
        Stage = 250,
        StageInTime = 253,
        StageAtRank = 254,
        StageInFewKicks = 257,
        AnyStage = 260,
        AnyRankInFewKicks = 267,
        Kicks = 301,
        Coins = 401,
        GoldenBoxes = 402,
        LevelOfPlayer = 500,
        Improvements = 602,
        Seen = 900,
        Group = 901,
        Spins = 2000,
    }

    /// <summary>Feats that the server counts itself, as the client doesn't know them.</summary>
    public static bool IsOwn(Row feat) => (Kind)feat.Int("condition1") is Kind.Searches or Kind.Spins;

    /// <summary>Reached by owning something.</summary>
    public static bool IsOfThings(Row feat) => (Kind)feat.Int("condition1") is Kind.Weapons or Kind.Charms or Kind.Dresses or Kind.Goods;

    /// <summary>Feats ask for them by name.</summary>
    public IEnumerable<int> Renowned =>
        world["mst_achievements"].Rows.Where(row => IsOfFoe((Kind)row.Int("condition1"))).Select(row => row.Int("condition1_num_1"));

    static bool IsOfFoe(Kind kind) => kind is Kind.Calmed or Kind.Met or Kind.CalmedGreat;

    /// <summary>Null when only the game has seen it.</summary>
    public bool? IsReached(Player player, Row feat)
    {
        if (feat.Int("mNeedAchievementID") is var first and not 0 && !player.Achievements.Contains(first))
            return false;
        var (stage, rank) = (feat.Int("condition1_num_1"), feat.Int("condition1_num_2"));
        return (Kind)feat.Int("condition1") switch
        {
            Kind.Stage => HasWon(player, stage, rank, feat.Int("condition2") != 0),
            // How fast it was, and with how many kicks, the game tells.
            Kind.StageInTime or Kind.StageAtRank or Kind.StageInFewKicks when !HasWon(player, stage, rank, withAll: false) => false,
            Kind.AnyRankInFewKicks when player.Stages.GetValueOrDefault(stage) is not { Cleared: true } => false,
            // Only the client knows which enemies have fallen in a won battle.
            var kind when IsOfFoe(kind) => player.Met.Contains(stage),
            Kind.Seen when stage != 0 && !HasOpened(player, stage) => false,
            Kind.Seen when feat.Int("id") == FirstLanding && player.Level < world.Setting(LevelOfPlanets) => false,
            Kind.AnyStage => player.Stages.Values.Any(known => known.Cleared),
            Kind.Isle => Enumerable.Range(1, world["areadata"][stage].Int("stage_num"))
                .All(n => Enumerable.Range(1, RanksOfIsle).All(each => HasWon(player, stage * 100 + n, each, withAll: true))),
            Kind.Group => world["mst_achievements_group"][feat.Int("id")].List("member_{0}").All(player.Achievements.Contains),
            _ => Count(player, feat) is { } count ? count >= stage : null,
        };
    }

    /// <summary>How much of it the player has done; null when the server doesn't count it.</summary>
    public long? Count(Player player, Row feat) => Count(player, feat.Int("condition1"));

    /// <inheritdoc cref="Count(Player, Row)"/>
    public long? Count(Player player, int condition)
    {
        return (Kind)condition switch
        {
            Kind.PlayerLevel or Kind.LevelOfPlayer => player.Level,
            Kind.Weapons => Owned(world.IsWeapon),
            Kind.Charms => Owned(item => world.CategoryOf(item) == Kinds.Accessory),
            Kind.Dresses => Owned(item => Kinds.IsDress(world.CategoryOf(item))),
            Kind.Goods => Owned(item => Kinds.IsPrincessAccessory(world.CategoryOf(item))),
            Kind.GrownPets => Owned(item => world.CategoryOf(item) == Kinds.EvolvedPet),
            Kind.PerfectRanks => player.Stages.Values.Sum(stage => stage.Missions.Count(marks => marks == StageRecord.AllMissions)),
            Kind.Improvements => player.Things.Where(thing => IsImproved(thing.Key)).Sum(thing => thing.Value.Level),
            Kind.Searches => player.Tally.Searches,
            Kind.AnyStage => player.Stages.Values.Count(stage => stage.Cleared),
            Kind.Kicks => player.Tally.Kicks,
            Kind.Coins => player.Tally.Coins,
            Kind.GoldenBoxes => player.Tally.GoldenBoxes,
            Kind.Spins => player.Tally.Spins,
            > (Kind)MemberLevel and < (Kind)(MemberLevel + Numbers) and var kind =>
                player.Things.GetValueOrDefault((int)kind - MemberLevel)?.Level ?? 0,
            > (Kind)SkillLevel and < (Kind)(SkillLevel + Numbers) and var kind => player.SkillLevels.GetValueOrDefault((int)kind - SkillLevel, 1),
            _ => null,
        };

        int Owned(Func<int, bool> isOne) => player.Things.Keys.Count(isOne);
    }

    bool IsImproved(int item) => world.CategoryOf(item) is var category && (world.IsWeapon(item) || category == Kinds.Accessory
        || Kinds.IsDress(category) || Kinds.IsPrincessAccessory(category));

    /// <summary>On a planet: all stages open with it, but for the boss, and the bonus stage with enough honey.</summary>
    bool HasOpened(Player player, int stage)
    {
        var planet = world.PlanetOf(stage);
        if (planet.Int("bonus_stage_id") == stage)
            return player.Planets.GetValueOrDefault(stage / 1000) is { Openings: > 0 };
        return World.HasReached(player, planet) && world.HasWayTo(player, stage);
    }

    static bool HasWon(Player player, int stage, int rank, bool withAll)
    {
        if (!player.Stages.TryGetValue(stage, out var known) || rank < 1 || rank > known.Missions.Length)
            return false;
        return withAll ? known.Missions[rank - 1] == StageRecord.AllMissions : known.Cleared
            && (known.OpenRank > rank || (known.Missions[rank - 1] & 1) != 0);
    }
}
