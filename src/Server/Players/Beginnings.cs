using System.Security.Cryptography;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>Creates the initial state of an account.</summary>
internal sealed class Beginnings(World world)
{
    public const int NewPlayer = 1;

    /// <summary>Owns everything, to look around.</summary>
    public const int RichPlayer = 2;

    public const int FirstStage = 101;

    /// <summary>Id of the tutorial about the first stage; those of the next stages follow.</summary>
    public const int FirstLesson = 1;

    /// <summary>Number of tutorial stages.</summary>
    public const int GuidedStages = 3;

    /// <summary>Lessons still open for a new player.</summary>
    const long LessonsOfNewcomer = ((1L << GuidedStages) - 1) << FirstLesson | 1L << BellLesson | 1L << LoftLesson
        | 1L << TrainingLesson | 1L << CookingLesson
        | 1L << PetLesson | 1L << FeedingLesson | 1L << PlanetLesson | LessonsOfPlanets | LessonsOfAwakening | LessonsOfGrowth | LessonsOfGifts
        | 1L << ExperienceLesson;

    public const int BellLesson = 4, CookingLesson = 10, DefeatLesson = 13;

    const int LoftLesson = 5, TrainingLesson = 7, PetLesson = 18, FeedingLesson = 20, ExperienceLesson = 29, PlanetLesson = 30;

    /// <summary>The trade's skill, the anvil, the companions' weapons, and stages that ask for more than a win.</summary>
    const long LessonsOfGrowth = 1L << 8 | 1L << 9 | 1L << 11 | 1L << 12;

    /// <summary>The first gift for a companion, and the room where they are opened.</summary>
    const long LessonsOfGifts = 1L << 27 | 1L << 28;

    /// <summary>Lessons on planets, one for each kind of stage there.</summary>
    const long LessonsOfPlanets = 1L << 31 | 1L << 32 | 1L << 33;

    /// <summary>Lessons on awakening: the player's, and the companions'.</summary>
    const long LessonsOfAwakening = 1L << 19 | 1L << 34;

    /// <summary>Lessons that are a page of help at the right moment: the first lost battle, more in the boxes.</summary>
    const long LessonsToCome = 1L << DefeatLesson | 1L << 35;

    const string CodeLetters = "abcdefghijkmnpqrstuvwxyz23456789";

    public Player Make(int kind)
    {
        var start = world["accounts"][kind];
        var knowsMap = start.Int("all_stages") == 1;
        var player = new Player
        {
            Name = start.Text("user_name"),
            Level = Math.Max(start.Int("level"), 1),
            TakeOverCode = RandomNumberGenerator.GetString(CodeLetters, 8),
            Wallet = new Wallet
            {
                Coins = start.Int("coin"),
                Red = start.Int("charged_ticket"),
                White = start.Int("friend_point"),
                Gold = start.Int("gticket"),
                Navigation = start.Int("nticket"),
                Continue = start.Int("cticket"),
                Medals = start.Int("medals"),
                Points = start.Int("shells"),
            },
            DeckInUse = 1,
            Pool = [.. Enumerable.Repeat(start.Int("pool"), 4)],
            // The others would hold the map locked, or, like that on searches, teach what a feat tells before.
            Tutorials = (long.MaxValue & ~LessonsToCome & ~(knowsMap ? 0 : LessonsOfNewcomer)).ToString("x"),
        };
        foreach (var row in world["account_items"].Rows.Where(row => row.Int("account") == kind))
            player.Things[row.Int("item_id")] = new Thing
            {
                Count = row.Int("item_num"),
                Level = row.Int("item_level"),
                Mastered = row.Int("master_flg") == 1,
                Experience = row.Int("master_flg") == 1 ? world.Items[row.Int("item_id")].Int($"expball_lv{row.Int("item_level")}") : 0,
            };

        for (var i = 0; i < Math.Max(start.Int("decks"), 1); i++)
            player.Decks.Add(new Deck
            {
                Members = [start.Int("party_1"), start.Int("party_2"), start.Int("party_3"), start.Int("party_4")],
                Weapon = start.Int("weapon"),
                Accessory = start.Int("acce"),
                Dress = start.Int("princess"),
                DressAccessories = [start.Int("chara_p_acc1"), start.Int("chara_p_acc2")],
                Pet = start.Int("chara_sup"),
            });

        if (start.Int("skill_level") is > 1 and var level)
            foreach (var member in player.Things.Keys.Where(item => world.CategoryOf(item) == Kinds.Member))
                player.SkillLevels[member] = level;

        if (knowsMap)
            foreach (var stage in world.Stages.Rows.Select(row => row.Int("stagedata_id")).Where(IsAlwaysThere))
                player.Stages[stage] = Mastered(world.HighestRank(stage));
        else
            player.Stages[FirstStage] = new StageRecord { OpenRank = 1 };
        if (knowsMap)
            Praise(player);
        return player;
    }

    /// <summary>On the isles and the planets; all others come for a while.</summary>
    bool IsAlwaysThere(int stage) => world["events"].Has(stage)
        ? (BattleKind)world["events"][stage].Int("event_type") is BattleKind.Planet or BattleKind.Guardian
        : stage < 10000;

    /// <summary>Marks the achievements that an advanced account must have reached on its way.</summary>
    void Praise(Player player)
    {
        var feats = new Feats(world);
        // Nobody has won a stage without its boss.
        player.Met.UnionWith(feats.Renowned.Intersect(player.Stages.Keys.Select(stage => world.Stages[stage].Int("stage_boss_id"))));
        foreach (var feat in world["mst_achievements"].Rows.Where(row => row.Int("mflg") > 0 && feats.IsReached(player, row) == true))
            player.Achievements.Add(feat.Int("id"));
    }

    /// <summary>
    /// The client opens the higher battles only after all missions of the ranks before. The missions of the last rank are left open.
    /// </summary>
    static StageRecord Mastered(int highestRank)
    {
        var stage = new StageRecord { Cleared = true, OpenRank = highestRank };
        Array.Fill(stage.Missions, StageRecord.AllMissions, 0, highestRank - 1);
        return stage;
    }
}
