/*
 * Builds the single table of feats, All, once when the type is first used, from the tables of
 * units, stages, enemies, ships and planets. Small helpers make the entries: Steps for a row of
 * growing demands, Won and FirstWon for victories, Beaten for foes, OfMonth and Boxes for what
 * returns by the calendar. Feats refer to each other by number, in Needs and Group, so the blocks
 * of numbers must not overlap and a moved number has to be followed everywhere. PaysFirstWin later
 * searches the finished table to tell whether a feat already pays for a stage's first victory.
 */
using Vantoria.Content.World.Tables;
using static Vantoria.Game.Core.Enums.Stages.AchievementDisplayType;
using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World;

/// <summary>All feats, in the order in which they hang on the wall.</summary>
internal static class Feats
{
    /// <summary>The game looks for these by their numbers.</summary>
    const int PetsMaySearch = 71, FirstVisit = 9000000, FirstLanding = 12200000, Learned = 10004890, FirstCompanion = 20020;

    /// <summary>And the number of a planet's stage: the player has seen it open.</summary>
    const int Opened = 11000000;

    const int AllMissions = 1;

    /// <summary>The player's level from which on his pets go about alone.</summary>
    public const int Grown = 10;

    /// <summary>Ranks that every isle has.</summary>
    const int UsualRanks = 5;

    /// <summary>Stages of the planets whose feats players had before there were others: these are numbered in this order.</summary>
    static readonly int[] landings = [201101, 201102, 201103, 201501, 202101, 202102, 202103, 202501, 202301];

    /// <summary>The last stage of each isle.</summary>
    static readonly int[] bells = [107, 207, 307, 407];

    /// <summary>Seconds for the first bell.</summary>
    const int Quick = 90;

    /// <summary>
    /// Words.Around puts a stage's name into the {0} of both languages, so each text needs its own
    /// placeholder. Won uses it for isles, planets and events, and the feats of the ships use it
    /// directly.
    /// </summary>
    static readonly Words win = ("Win “{0}”", "「{0}」に勝つ");

    /// <summary>A feat asks for so many kicks in place of each three that the mission allows.</summary>
    const int FewKicks = 2;

    /// <summary>For the first stage, where nobody aims well yet.</summary>
    const int FirstKicks = 4;

    /// <summary>
    /// The place in this array is the month less one: OfMonth reads months[month - 1], so 3 gives
    /// March. Its length also decides how many months get feats, and the rows of boxesOfMonths are
    /// counted in the same order, which means that both tables must keep to the calendar.
    /// </summary>
    static readonly Words[] months =
    [
        ("January", "1月"), ("February", "2月"), ("March", "3月"), ("April", "4月"), ("May", "5月"), ("June", "6月"), ("July", "7月"),
        ("August", "8月"), ("September", "9月"), ("October", "10月"), ("November", "11月"), ("December", "12月"),
    ];

    /// <summary>What lies in the seven boxes of each month; December still has those that were there before the others.</summary>
    static readonly int[][] boxesOfMonths =
    [
        [2510002, Items.WhiteTicket, 2530001, Items.Stone, Items.RedTicket, 2550002, Items.SmallGift],
        [Items.Stone, 2530001, Items.WhiteTicket, 2510003, Items.LuckyClover, Items.RedTicket, 970005],
        [Items.WhiteTicket, 2550001, Items.BigStone, 2530001, Items.RedTicket, Items.NavigationTicket, 980006],
        [2510002, Items.Stone, 2530002, Items.WhiteTicket, Items.BigStone, Items.RedTicket, 2500008],
        [Items.WhiteTicket, 2550002, 2530002, Items.BigStone, Items.RedTicket, Items.ContinueTicket, Items.SmallGift],
        [Items.Stone, 2510003, Items.WhiteTicket, Items.LuckyClover, Items.RedTicket, Items.BellStone, 2030002],
        [2530001, Items.WhiteTicket, Items.BigStone, 2550002, Items.RedTicket, Items.RedrawTicket, 970008],
        [Items.WhiteTicket, Items.Stone, 2530001, 2510003, Items.RedTicket, Items.BellStone, 980007],
        [2550001, Items.WhiteTicket, Items.BigStone, 2530002, Items.RedTicket, Items.LuckyStar, Items.GreatGift],
        [Items.Stone, 2530002, Items.WhiteTicket, 2510003, Items.RedTicket, Items.NavigationTicket, 2500009],
        [Items.WhiteTicket, Items.BigStone, 2550002, 2530002, Items.RedTicket, Items.BellStone, 2040002],
        [Items.Stone, Items.WhiteTicket, 2530002, Items.BigStone, Items.RedTicket, Items.BellStone, Items.GreatGift],
    ];

    /// <summary>
    /// Boxes adds 0 to 6 to the first number of its chain. December therefore has 60011 to 60017,
    /// just after the 60001 to 60007 of the new players. The other months start at 60100 + 10 * i +
    /// 1: January has 60101 to 60107, November 60201 to 60207. Steps of ten leave room for seven
    /// boxes, but not for more than ten.
    /// </summary>
    const int FirstBoxOfDecember = 60011, FirstBoxOfYear = 60100;

    /// <summary>For whoever has done all of the same kind, by the number of its first step.</summary>
    static readonly Dictionary<int, Words> titles = new()
    {
        [1001] = ("Old Hand of the Isles", "島々の古つわもの"),
        [4011] = ("Leaves No Lamp Unlit", "すべての灯をともす人"),
        [5001] = ("Friend of the Anvil", "金床の友"),
        [5011] = ("Walking Armoury", "歩く武器庫"),
        [5021] = ("Best Dressed on Deck", "甲板いちのおしゃれ"),
        [7001] = ("Jingling Pockets", "ちゃりんと鳴る人"),
        [7011] = ("Nose for Gold", "金の箱の鼻きき"),
        [8001] = ("Thunder Boots", "雷の長靴"),
        [9001] = ("Light in the Window", "窓辺のあかり"),
        [10001] = ("Keeper of the Nest", "巣箱の世話人"),
        [11001] = ("Regular at the Reels", "回り鐘の常連"),
        [5031] = ("Nothing Left to Polish", "みがき残しのない人"),
    };

    /// <summary>
    /// Static fields are initialised in the order of the text, so landings, bells, win, months,
    /// boxesOfMonths and titles must stay above this one, or they would still be null here. Many
    /// numbers come from a position, as in 4101 + i: adding an entry in the middle of such a source
    /// shifts all that follow. Events jump from 51050 to 51101, which keeps 51051 free for the
    /// group of the first nine. Planets go through LandedAt instead: 202301 is ninth in landings
    /// and gets 50009, while 201502, which is not listed, gets 50000 + 100 + 40 + 2 = 50142.
    /// </summary>
    public static readonly FeatDef[] All =
    [
        .. new[] { new FeatDef(PetsMaySearch, Level, Words.Around(("Reach level {0}: pets may go searching", "レベル{0}になる：ペットが探索に行ける"), Grown),
            PlayerLevel, Grown,
            (2530001, 2), (2530002, 1)) }
            .Concat(Steps(1001, Level, PlayerLevel, asks => ($"Reach level {asks}", $"レベル{asks}になる"),
            (6, Items.WhiteTicket, 3), (15, Items.RedTicket, 1), (20, Items.SmallGift, 1), (30, Items.RedTicket, 2), (40, Items.BellStone, 5),
            (60, Items.RedTicket, 5), (80, Items.GreatGift, 1), (100, Items.RedTicket, 10))).OrderBy(feat => feat.Asks),

        .. Units.FirstParty.SelectMany((job, i) => Steps(2001 + i * 10, Member, MemberLevel(job),
            asks => ($"Train {Units.Of(job).Name.En} to level {asks}", $"{Units.Of(job).Name.Ja}をレベル{asks}に育てる"),
            (10, Items.Stone, 3), (30, Items.RedTicket, 1))),

        .. Steps(3001, Skill, (Condition)((int)SkillLevel1 + Units.Named("Tam").Job - 1),
            asks => ($"Learn Tam's skill to level {asks}", $"タムの技をレベル{asks}にする"),
            (2, Items.Stone, 2), (3, Items.BigStone, 2), (5, Items.BellStone, 2)),

        .. Units.Hired.Where(unit => !unit.IsTaller && unit.Name.En != "Tam").Select(unit => new FeatDef(3100 + unit.Job, Skill,
            Words.Around(("Learn {0}'s skill to level {1}", "{0}の技をレベル{1}にする"), unit.Name, UnitRows.SkillLevels),
            (Condition)((int)SkillLevel1 + unit.Job - 1), UnitRows.SkillLevels,
            (Items.BigStone, 2))),

        .. bells.Select((stage, i) => Won(4001 + i, AchievementDisplayType.Stage, stage, (Items.RedTicket, i + 1),
            (Items.ContinueTicket, 2)) with
        {
            Needs = i > 0 ? 4000 + i : 0,
        }),
        new(4005, AchievementDisplayType.Stage, ("Win the last stage of all four isles", "四つの島の最後のステージに勝つ"), Condition.Group, 0,
            (Items.GreatGift, 1), (Items.RedTicket, 5))
        {
            Group = [4001, 4002, 4003, 4004], Stages = bells, Title = ("Friend of the Bells", "鐘の友"),
        },
        .. Steps(4011, AchievementDisplayType.Stage, ClaerStageCount, asks =>
                ($"Do all missions of {asks} ranks of the four isles", $"四つの島のランク{asks}個で全ミッションを果たす"),
            (5, Items.WhiteTicket, 5), (20, Items.RedTicket, 1), (50, Items.RedTicket, 2), (100, Items.RedTicket, 5)),
        .. Stages.Areas.Select((area, i) => new FeatDef(4021 + i, AchievementDisplayType.Stage,
            AllMissionsOf(area, UsualRanks), ClaerAreaAllStageStart3, area.Id, (Items.RedTicket, 3))
        {
            Stages = [area.Id * 100 + 1],
        }),
        .. (((int First, int Rank, Condition Kind, int Tickets)[])
                [(4041, 10, ClaerAreaAllStageRank10Start3, 5), (4051, 15, ClaerAreaAllStageRank15Start3, 10)])
            .SelectMany(tier => Stages.Areas.Where(area => area.TopRank >= tier.Rank).Select(area => new FeatDef(tier.First + area.Id,
                AchievementDisplayType.Stage, AllMissionsOf(area, tier.Rank), tier.Kind, area.Id, (Items.RedTicket, tier.Tickets))
            {
                Stages = [area.Id * 100 + 1],
            })),
        .. (((int First, int Rank)[])[(4061, 6), (4071, 10), (4081, 15)]).SelectMany(tier =>
            bells.Where(stage => Stages.TopRankOf(Stages.Of(stage)) >= tier.Rank).Select(stage => new FeatDef(tier.First + stage / 100,
                AchievementDisplayType.Stage, Words.Around(($"Win “{{0}}” at rank {tier.Rank}", $"「{{0}}」のランク{tier.Rank}に勝つ"),
                    Stages.Of(stage).Name), StageClear, stage, (Items.ContinueTicket, 1), (Items.WhiteTicket, tier.Rank))
            {
                // Here Rank is truly the rank of the stage, and the same tier.Rank stands in the
                // text and sets the number of white tickets. The feat's number comes from the
                // stage, not from its position: 207 / 100 is 2, so at rank 6 it is 4061 + 2 =
                // 4063. A bell whose top rank is too low is left out without moving the numbers of
                // the others.
                Rank = tier.Rank, Stages = [stage],
            })),
        new(4031, AchievementDisplayType.Stage, Words.Around(("Win “{0}” at rank 1 within {1} seconds", "「{0}」のランク1に{1}秒以内で勝つ"), Stages.Of(107).Name, Quick),
            StageClearTime, 107, (970004, 1))
        {
            // The stage already takes the place of the asked amount, so the seconds need a field
            // of their own, Limit. Quick fills both the text and the limit, which keeps them
            // equal. Needs points to 4001, the plain victory on the same stage 107, since bells[0]
            // gets that number.
            Rank = 1, Limit = Quick, Needs = 4001, Stages = [107],
        },
        new(4032, AchievementDisplayType.Stage, WithFew(Stages.Of(101), FirstKicks), StageKickCountUnder, 101, (Items.Stone, 3))
        {
            // With StageKickCountUnder, Rank carries the number of kicks and not a rank of the
            // stage: here 4, the same number that WithFew prints. The feats for the later stages
            // do likewise with Few(stage). Code that reads Rank has to look at the kind of the
            // feat first.
            Rank = FirstKicks, Stages = [101],
        },

        // The first stage has one of its own. They count when the isle's bell has rung: before, each victory has enough to tell.
        .. Stages.All.Skip(1).Select((stage, i) => new FeatDef(4101 + i, AchievementDisplayType.Stage,
            WithFew(stage, Few(stage)), StageKickCountUnder, stage.Id,
            (stage.Boss == null ? Items.Stone : Items.BigStone, 2)) { Rank = Few(stage), Needs = 4000 + stage.Area, Stages = [stage.Id] }),

        .. Steps(5001, ItemCreate, UpgradeItemTimes, asks => ($"Raise things by {asks} levels in all", $"装備のレベルを合わせて{asks}上げる"),
            (5, Items.Stone, 3), (20, Items.BigStone, 3), (60, Items.BellStone, 3)),
        .. Steps(5011, ItemCreate, ItemGetWeapon, asks => ($"Own {asks} different weapons", $"武器を{asks}種類持つ"), (10, Items.RedTicket, 1),
            (25, Items.RedTicket, 2)),
        .. Steps(5021, ItemCreate, ItemGetDress, asks => ($"Own {asks} different dresses", $"衣装を{asks}種類持つ"), (5, Items.WhiteTicket, 5),
            (10, Items.RedTicket, 2)),

        .. Steps(5031, ItemCreate, FinishedThings, asks => (asks == 1 ? "Improve a thing to its highest level" : $"Improve {asks} things to their highest level",
            $"装備を{asks}個、最高レベルまで強化する"), (1, Items.BigStone, 2), (5, Items.BellStone, 2), (15, Items.RedTicket, 3), (40, Items.GreatGift, 1)),

        .. new[] { Enemies.OldMuffler, Enemies.Snuffer, Enemies.LockKeepersCoat,
            Enemies.TheGreatHush }.Select((foe, i) => Beaten(6001 + i, foe, i + 1)),
        // Each is first met where the isle says thanks, too, and both are told together.
        .. new[] { Enemies.Knotling, Enemies.Nutling, Enemies.Butterball, Enemies.ChessPebble }.Select((foe, i) => Beaten(6011 + i, foe, 0)),
        .. new[] { Visitors.Thickcap, Visitors.EndlessScarf, Visitors.RunawayBoat, Visitors.GreatLull }.Select((foe, i) =>
            new FeatDef(6021 + i, Monster, ($"Meet {Called(foe)}", $"{foe.Name.Ja}に出会う"), FirstBattleMonsterMVPBoss, foe.Id,
                (Items.WhiteTicket, 2)) { Foe = foe }),

        .. Steps(7001, CoinTreasure, GetCoinNumber, asks => ($"Win {asks:N0} coins in battles", $"戦いで{asks:N0}コインを集める"),
            (1000, 960001, 1), (20_000, Items.CoinChest, 1), (200_000, Items.RedTicket, 3)),
        .. Steps(7011, CoinTreasure, GetGoldenBoxNumber, asks => ($"Open {asks} gold boxes", $"金の箱を{asks}個開ける"),
            (5, Items.WhiteTicket, 5), (30, Items.RedTicket, 2)),

        .. Steps(8001, Other, BattleKickTimes, asks => ($"Kick {asks:N0} times in won battles", $"勝った戦いで{asks:N0}回キックする"),
            (100, Items.WhiteTicket, 3), (1000, Items.RedTicket, 1), (5000, Items.RedTicket, 3)),
        // Neither comes where the game has something to explain: the first results, the first bell, the first lesson.
        new(FirstCompanion, Other, ("Win your first two battles", "はじめの二つの戦いに勝つ"), StageClear, 102,
            (Items.WhiteTicket, 5)) { Rank = 1, Title = ("Bell-rope Traveller", "鐘綱の旅人") },
        new(Learned, Other, ("Win your first five battles", "はじめの五つの戦いに勝つ"), StageClear, 105, (Items.RedTicket, 3)) { Rank = 1 },

        .. Steps(9001, Search, SearchTimes, asks => (asks == 1 ? "Send a pet searching, and wait for it" : $"Let pets come home from {asks} searches", $"ペットが探索から{asks}回戻る"),
            (1, 2530002, 2), (10, 2530001, 5), (50, 2530002, 5)),

        .. Steps(10001, Supporter, GetEvolutionSupporter, asks => (asks == 1 ? "Evolve a pet" : $"Have {asks} different evolved pets", asks == 1 ? "ペットを進化させる" : $"進化したペットを{asks}種類そろえる"),
            (1, 2510003, 5), (3, 2550003, 3)),

        new(FirstVisit, Casino, ("Visit the Medal House", "メダルの館へ行く"), Condition.Lesson, 0, (2510002, 3)),
        .. Steps(11001, Casino, CasinoTimes, asks => ($"Turn the reels {asks} times", $"回り鐘を{asks}回まわす"),
            (10, Items.WhiteTicket, 3), (100, Items.RedTicket, 1)),

        .. Ships.All.Select((ship, i) => new FeatDef(12001 + i, AchievementDisplayType.Ships,
            Words.Around(win, ship.Stage.Name), EmptiedShip, ship.Stage.Id, (Items.Stone, 2))),
        new(12021, AchievementDisplayType.Ships, ("Sail with every ship", "すべての船に乗る"), Condition.Group, 0, (Items.RedTicket, 3))
        {
            Group = [.. Enumerable.Range(12001, Ships.All.Length)], Title = ("Known in Every Port", "どの港でも顔なじみ"),
        },

        new(FirstLanding, Collabo, ("Land on the Honeycomb Moon", "蜂の巣の月に降り立つ"), Condition.Lesson, 0, (980009, 1)) { IsNew = true },
        .. Planets.Open.SelectMany(planet => planet.Stages)
            .Select(stage => FirstWon(LandedAt(stage.Stage.Id), Collabo, stage.Stage, Items.BigStone, 2) with { IsNew = true }),

        .. Planets.Open.SelectMany(planet => planet.Stages.Skip(1)).Select(stage => stage.Stage)
            .Select(stage => new FeatDef(Opened + stage.Id, default,
                ($"See “{stage.Name.En}” open", $"「{stage.Name.Ja}」が開くのを見る"), Condition.Lesson, stage.Id)),

        .. Enumerable.Range(1, months.Length).SelectMany(OfMonth),
        .. Stages.Events.Select((visitor, i) => FirstWon((i < 50 ? 51001 : 51051) + i, Season, visitor.Stage, Items.WhiteTicket, 3)),
        new(51051, Season, ($"Win all nine from “{Stages.Events[0].Stage.Name.En}” to “{Stages.Events[8].Stage.Name.En}”",
            $"「{Stages.Events[0].Stage.Name.Ja}」から「{Stages.Events[8].Stage.Name.Ja}」まで、九つすべてに勝つ"), Condition.Group, 0, (Items.GreatGift, 1))
        {
            Group = [.. Enumerable.Range(51001, 9)], Title = ("Host of the Isles", "島々の迎え人"),
        },

        .. Boxes(TreasureChallengType.NewUser, 60001, Items.WhiteTicket, 2530001, Items.Stone, Items.RedTicket, 2510003, Items.BigStone, Items.SmallGift),
        .. boxesOfMonths.SelectMany((items, i) => Boxes(TreasureChallengType.LimitedTimeOffer,
            i == boxesOfMonths.Length - 1 ? FirstBoxOfDecember : FirstBoxOfYear + 10 * i + 1, items).Select(box => box with { Month = i + 1 })),
    ];

    /// <summary>Three things to do before the month is over.</summary>
    static IEnumerable<FeatDef> OfMonth(int month)
    {
        // Both numbers go into the text as well as into the condition, so a change here reaches
        // both. In the texts, {{0}} survives the interpolation as {0}, which Words.Around then
        // fills with the month's name. The numbers follow from the month: February has 70021 to
        // 70023. The month has to be 1 to 12, as anything else falls outside months.
        const int gifts = 15, wins = 30;
        var (first, name) = (70000 + 10 * month, months[month - 1]);
        return new FeatDef[]
        {
            new(first + 1, Season, Words.Around(($"Open {gifts} pockets of the calendar in {{0}}", $"{{0}}のうちに、暦のポケットを{gifts}個開ける"), name),
                GiftsOfMonth, gifts, (Items.BigStone, 2)),
            new(first + 2, Season, Words.Around(($"Win {wins} battles in {{0}}", $"{{0}}のうちに、戦いに{wins}回勝つ"), name), WinsOfMonth, wins,
                (Items.RedTicket, 2)),
            new(first + 3, Season, Words.Around(("Take part in {0}'s contest", "{0}の大会に出る"), name), ContestsOfMonth, 1, (Items.WhiteTicket, 5)),
        }.Select(feat => feat with { Month = month });
    }

    /// <summary>
    /// Only writes the sentence. The caller has to give the same number of kicks to Rank, which is
    /// what the feat carries as its limit; otherwise the card would promise something other than
    /// what is stored.
    /// </summary>
    static Words WithFew(StageDef stage, int kicks) =>
        Words.Around(("Win “{0}” within {1} kicks", "「{0}」に{1}回以内のキックで勝つ"), stage.Name, kicks);

    /// <summary>
    /// The rank appears only in the text, while the caller chooses the condition that goes with it:
    /// UsualRanks with ClaerAreaAllStageStart3, 10 and 15 with the kinds that have these numbers in
    /// their names. The two higher tiers leave out areas whose TopRank is lower; the first has no
    /// such filter and relies on each area having five ranks.
    /// </summary>
    static Words AllMissionsOf(AreaDef area, int topRank) =>
        Words.Around(("Do all missions of {0}, ranks 1 to {1}", "{0}の全ミッションを、ランク1～{1}で果たす"), area.Name, topRank);

    /// <summary>
    /// Two thirds of the allowed kicks, rounded down, but not fewer than the stage has waves. With
    /// 10 kicks and 3 waves it is 20 / 3 = 6; with 3 kicks and 3 waves it would be 2, so the waves
    /// raise it to 3. Multiplying comes first on purpose of the whole numbers: FewKicks / 3 alone
    /// would be 0.
    /// </summary>
    static int Few(StageDef stage) => Math.Max(stage.Waves.Length, stage.Kicks * FewKicks / 3);

    /// <summary>
    /// Counts on from Member1Level, so job 1 gives that value itself and job 3 the one two further
    /// on. This holds only while the conditions for the members follow each other without a gap in
    /// the order of their jobs. The feats about skills do the same sum from SkillLevel1.
    /// </summary>
    static Condition MemberLevel(int job) => (Condition)((int)Member1Level - 1 + job);

    /// <summary>The same again and again, each time more of it.</summary>
    /// <remarks>The last step may give a title.</remarks>
    static IEnumerable<FeatDef> Steps(int first, AchievementDisplayType wall, Condition kind, Func<int, Words> task,
        params (int Asks, int Item, int Count)[] steps) =>
            steps.Select((step, i) => new FeatDef(first + i, wall, task(step.Asks), kind, step.Asks, (step.Item, step.Count))
            {
                Title = i == steps.Length - 1 && titles.TryGetValue(first, out var title) ? title : null,
            });

    /// <summary>
    /// The stage's number is stored as what the feat asks, and PaysFirstWin compares it there. The
    /// wall matters, too: only Collabo and Season count for that method, so the bells, which hang
    /// on the Stage wall, don't pay for a first win. FirstWon adds the stage's own gift before it
    /// calls this: if an event's gift is a white ticket already, the 3 become a single entry of 4,
    /// otherwise there are two entries.
    /// </summary>
    static FeatDef Won(int id, AchievementDisplayType wall, int stage, params (int, int)[] gifts) =>
        new(id, wall, Words.Around(win, Stages.Of(stage).Name), StageClear, stage, gifts) { Rank = 1, Stages = [stage] };

    /// <summary>Pays what the stage gives for its first win, too, so that no second card says the same.</summary>
    static FeatDef FirstWon(int id, AchievementDisplayType wall, StageDef stage, int item, int count) =>
        Won(id, wall, stage.Id, stage.Gift == item ? [(item, count + 1)] : [(stage.Gift, 1), (item, count)]);

    /// <summary>The first win of the stage is a feat, which pays for it.</summary>
    public static bool PaysFirstWin(StageDef stage) => All.Any(feat => feat.Wall is Collabo or Season && feat.Kind == StageClear && feat.Asks == stage.Id);

    /// <summary>
    /// The count of tickets also chooses the wording. Above zero the feat pays that many red
    /// tickets, as for the four foes from 6001 on, which get 1 to 4; with zero it says “your first”
    /// and pays two white tickets. IsGreat picks the condition from the tens and hundreds of the
    /// foe's number: 12805 gives 1280 % 100 = 80 and counts as great, 12795 gives 79 and doesn't.
    /// </summary>
    static FeatDef Beaten(int id, EnemyDef foe, int tickets) =>
        new(id, Monster, ($"Defeat {(tickets > 0 ? "" : "your first ")}{Called(foe)}", $"{foe.Name.Ja}を倒す"),
            IsGreat(foe) ? DefeatMonsterMVPBoss : DefeatMonsterBoss, foe.Id,
            tickets > 0 ? (Items.RedTicket, tickets) : (Items.WhiteTicket, 2)) { Foe = foe };

    /// <summary>Within a sentence. Things have an article there, also those whose names have none.</summary>
    static string Called(EnemyDef foe) => foe.Name.En is var name && name.StartsWith("The ", StringComparison.Ordinal) ? "the " + name[4..]
        : foe == Enemies.LockKeepersCoat || foe == Visitors.EndlessScarf ? "the " + name : name;

    /// <summary>The game tells by the number. Only of these it also counts that they were met.</summary>
    static bool IsGreat(EnemyDef foe) => foe.Id / 10 % 100 >= 80;

    /// <summary>Seven tied boxes, one after the other.</summary>
    static IEnumerable<FeatDef> Boxes(TreasureChallengType chain, int first, params int[] items) =>
        items.Select((item, i) => new FeatDef(first + i, default, ($"Box {i + 1}", $"{i + 1}つめの箱"), (Condition)chain, BoxMinutes[i], (item, 1)));

    /// <summary>Minutes until the next box can be opened.</summary>
    static ReadOnlySpan<int> BoxMinutes => [0, 5, 30, 120, 360, 720, 1440];

    /// <summary>The feat of a planet's stage. Its number stays when others are sewn in beside it.</summary>
    static int LandedAt(int stage) => Array.IndexOf(landings, stage) is >= 0 and var place ? 50001 + place
        : 50000 + (stage / 1000 - 200) * 100 + (stage % 1000 / 100 - 1) * 10 + stage % 100;
}
