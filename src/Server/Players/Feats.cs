using System.Numerics;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>Verifies achievements by the server's data about a player.</summary>
internal sealed class Feats(World world)
{
    /// <summary>This and the number of a member, or of a trade. Neighbours have numbers above 900.</summary>
    const int MemberLevel = 500, SkillLevel = 700, NeighboursSkill = SkillLevel + 900, Numbers = 100;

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

        /// <summary>All missions of an isle's stages, up to the fifth rank, the tenth and the last.</summary>
        Isle = 202,
        PerfectRanks = 203,
        IsleToRank10 = 205,
        IsleToRank15 = 207,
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

        /// <summary>In the running month: opened pockets of the calendar, wins, and contests.</summary>
        GiftsOfMonth = 2101,
        WinsOfMonth = 2102,
        ContestsOfMonth = 2103,

        Ship = 2104,

        /// <summary>Equipment that can't be improved any more.</summary>
        FinishedThings = 2105,
    }

    /// <summary>Feats that the server counts itself, as the client doesn't know them, or only after a win.</summary>
    public static bool IsOwn(Row feat) => (Kind)feat.Int("condition1") is Kind.Searches or Kind.Spins or Kind.Met or >= Kind.GiftsOfMonth and <= Kind.FinishedThings;

    /// <summary>The player's record is enough. Of an enemy it only tells that he stood there, not that he has fallen.</summary>
    public static bool IsProven(Row feat) => (Kind)feat.Int("condition1") is not (Kind.Calmed or Kind.CalmedGreat);

    /// <summary>What no record tells: how fast a win was, with how many kicks, and what the player has looked at.</summary>
    public static bool IsSeenByGame(Row feat) => (Kind)feat.Int("condition1") is Kind.StageInTime or Kind.StageAtRank or Kind.StageInFewKicks
        or Kind.AnyRankInFewKicks or Kind.Seen;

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
            Kind.Met => player.Met.Contains(stage) || player.LostTo.Contains(stage),
            // Only the client knows which enemies have fallen in a won battle.
            var kind when IsOfFoe(kind) => player.Met.Contains(stage),
            Kind.Seen when (stage != 0 || feat.Int("id") == FirstLanding) && player.Level < world.Setting(LevelOfPlanets) => false,
            Kind.Seen when stage != 0 && !HasOpened(player, stage) => false,
            Kind.AnyStage => player.Stages.Values.Any(known => known.Cleared),
            Kind.Isle => HasMastered(player, stage, 5),
            Kind.IsleToRank10 => HasMastered(player, stage, 10),
            Kind.IsleToRank15 => HasMastered(player, stage, 15),
            Kind.Ship => player.Stages.GetValueOrDefault(stage) is { Cleared: true },
            Kind.Group => world["mst_achievements_group"][feat.Int("id")].List("member_{0}").All(player.Achievements.Contains),
            _ => Count(player, feat) is { } count ? count >= stage : null,
        };
    }

    /// <summary>Feats of this month for which its last days are too few: each day has one gift.</summary>
    public IEnumerable<int> MissedBy(Player player)
    {
        var (day, month) = (player.Today % 100, player.Today / 100 % 100);
        var days = DateTime.DaysInMonth(player.Today / 10000, month);
        var coming = days - day + ((player.Month.Calendar >> (day - 1) & 1) == 0 ? 1 : 0);
        var most = BitOperations.PopCount((uint)player.Month.Calendar) + coming;
        return world["mst_achievements"].Rows.Where(row => (Kind)row.Int("condition1") == Kind.GiftsOfMonth && row.Int("month") == month
            && row.Int("condition1_num_1") > most).Select(row => row.Int("id")).Except(player.Achievements);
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
            Kind.PerfectRanks => player.Stages.Where(stage => IsOfIsles(stage.Key))
                .Sum(stage => stage.Value.Missions.Count(marks => marks == StageRecord.AllMissions)),
            Kind.FinishedThings => player.Things.Count(thing => thing.Value.Level >= Experience.HighestLevel && IsImproved(thing.Key)),
            Kind.GiftsOfMonth => BitOperations.PopCount((uint)player.Month.Calendar),
            Kind.WinsOfMonth => player.Month.Wins,
            Kind.ContestsOfMonth => player.Contests.Keys.Count(contest => contest / 100 == player.Today / 100),
            Kind.Improvements => player.Things.Where(thing => IsImproved(thing.Key)).Sum(thing => thing.Value.Level),
            Kind.Searches => player.Tally.Searches,
            Kind.AnyStage => player.Stages.Values.Count(stage => stage.Cleared),
            Kind.Kicks => player.Tally.Kicks,
            Kind.Coins => player.Tally.Coins,
            Kind.GoldenBoxes => player.Tally.GoldenBoxes,
            Kind.Spins => player.Tally.Spins,
            > (Kind)MemberLevel and < (Kind)(MemberLevel + Numbers) and var kind =>
                player.Things.GetValueOrDefault((int)kind - MemberLevel)?.Level ?? 0,
            (> (Kind)SkillLevel and < (Kind)(SkillLevel + Numbers)
                or > (Kind)NeighboursSkill and < (Kind)(NeighboursSkill + Numbers)) and var kind => player.SkillLevels.GetValueOrDefault((int)kind - SkillLevel, 1),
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

    /// <summary>Not those that drift past, and no ships.</summary>
    bool IsOfIsles(int stage) => stage % 100 > 0 && stage % 100 <= world["areadata"][stage / 100].Int("stage_num");

    bool HasMastered(Player player, int isle, int ranks) => Enumerable.Range(1, world["areadata"][isle].Int("stage_num"))
        .All(n => Enumerable.Range(1, ranks).All(rank => HasWon(player, isle * 100 + n, rank, withAll: true)));

    static bool HasWon(Player player, int stage, int rank, bool withAll)
    {
        if (!player.Stages.TryGetValue(stage, out var known) || rank < 1 || rank > known.Missions.Length)
            return false;
        return withAll ? known.Missions[rank - 1] == StageRecord.AllMissions : known.Cleared
            && (known.OpenRank > rank || (known.Missions[rank - 1] & 1) != 0);
    }
}
