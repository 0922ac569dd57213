using Vantoria.Content.Art.Scenery;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.World.Kinds;

/// <summary>One of the ten places of a wave: the possible enemies, with their weights.</summary>
internal sealed class Pop(params (EnemyDef Enemy, int Weight)[] choices)
{
    public (EnemyDef Enemy, int Weight)[] Choices { get; } = choices;

    public static implicit operator Pop(EnemyDef enemy) => new((enemy, 1));
}

internal enum HourOfDay
{
    Day, Morning, Evening, Night
}

internal static class Pops
{
    /// <summary>In one of three battles another enemy stands there.</summary>
    public static Pop Or(this EnemyDef usual, EnemyDef rare) => new((usual, 2), (rare, 1));

    /// <summary>In one of five: whoever wants to meet it comes again.</summary>
    public static Pop Rarely(this EnemyDef usual, EnemyDef rare) => new((usual, 4), (rare, 1));

    /// <summary>The more there are, the seldomer the usual one: whoever plays the stage for the fifth time still doesn't know who will be there.</summary>
    public static Pop OrOneOf(this EnemyDef usual, params ReadOnlySpan<EnemyDef> others) => new([(usual, 2), .. others.ToArray().Select(other => (other, 1))]);
}

/// <summary>One stage. Its area, put points, drops, coins and experience follow from its id and its enemies.</summary>
/// <param name="Waves">Enemies by put point, beginning with point 1; null leaves a point empty.</param>
/// <param name="Gift">Item given for the first win.</param>
/// <param name="Extra">A further wave that is offered now and then.</param>
internal sealed record StageDef(int Id, Words Name, int Gift, Pop?[][] Waves, Pop?[]? Extra = null)
{
    /// <summary>Upper limit for the second mission, also against invincible enemies.</summary>
    const int MostKicks = 30;

    /// <summary>
    /// The stage whose landscape it uses; an ordinary stage has its own. Numbers from 31 on are places of an area that only visiting stages have.
    /// </summary>
    public int Place { get; init; } = Id;

    /// <summary>Player level for which experience and coins are calculated, where its enemies have no level of their own.</summary>
    public int? PaysAs { get; init; }

    /// <summary>The kind of the stage: some members have a bonus on it.</summary>
    public BattleStageType Type { get; init; }

    /// <summary>The third mission, where the usual one can hardly be met.</summary>
    public Mission? Asks { get; init; }

    /// <summary>On a planet: light and dark are the attributes that count there.</summary>
    public bool IsTwilight { get; init; }

    /// <summary>Nothing hangs in the way: flying enemies need room for high arcs.</summary>
    public bool IsOpen { get; init; }

    /// <summary>Its own boards in each wave, where those of the place don't fit its idea.</summary>
    public FieldLayout? Boards { get; init; }

    /// <summary>What the player is told in the first wave about the whole stage.</summary>
    public Words? Line { get; init; }

    /// <summary>Whose line is told there before all others: what is new in the place.</summary>
    public string? News { get; init; }

    /// <summary>At the first ranks; later it is evening there and then night.</summary>
    public HourOfDay Hour { get; init; }

    /// <summary>The kick after which foes strike for the first time, where that isn't the second; and what the player is told of it.</summary>
    public (int Kick, Words Told)? FirstBlow { get; init; }

    /// <summary>The helping unit, and the wave in which it comes.</summary>
    public (EnemyDef Who, int Wave)? Ally { get; init; }

    /// <summary>An evolved helper who is always offered there, without the daily limit.</summary>
    public string? Offers { get; init; }

    /// <summary>Guarded by the extra wave: two things for each five ranks.</summary>
    public int[] Guarded { get; init; } = [Items.LostEcho, Items.BigStone, Items.BellStone, Items.LuckyClover, Items.LostEcho, Items.LuckyStar];

    /// <param name="number">Of the wave, from 1; beyond the usual ones comes the extra one.</param>
    public bool HasBoss(int number) => number > Waves.Length || Waves[number - 1].OfType<Pop>().Any(pop => pop.Choices[0].Enemy.Boss);

    public int Area => Place / 100;

    public int Number => Place % 100;

    /// <summary>Also names the bundle and object of the stage: area 1, stage 2 is WaveStage1-2 in P_Area01.</summary>
    public string Layout => $"{Area}-{Number}";

    public IEnumerable<EnemyDef> Enemies => Waves.SelectMany(wave => wave).OfType<Pop>().SelectMany(pop => pop.Choices)
        .Select(choice => choice.Enemy);

    public EnemyDef? Boss => Enemies.FirstOrDefault(enemy => enemy.Boss);

    /// <summary>The level at which a party should come: to a boss, halfway up to its own.</summary>
    public int Level
    {
        get
        {
            // Some bosses are alone.
            var usual = Enemies.Where(enemy => !enemy.Boss).Select(enemy => enemy.Level1).DefaultIfEmpty(Boss?.Level1 ?? 0).Max();
            return Boss == null ? usual : (usual + Boss.Level1) / 2;
        }
    }

    /// <summary>The same at a higher rank.</summary>
    public int LevelAt(int rank) => Math.Min(Level + EnemyRows.LevelsPerRank * (rank - 1), Growth.TopLevel);

    /// <summary>
    /// In each wave. Everywhere but on the first isle a wall has to be used, a board reached or an enemy felled twice, and that fails now and then.
    /// </summary>
    int SpareKicks => Id / 100 > 1 ? 2 : 0;

    /// <summary>Shots allowed for the second mission: the number that a party with good aim needs, whoever stands there.</summary>
    public int Kicks => Math.Min(MostKicks,
        Waves.Sum(wave => SpareKicks + (int)MathF.Ceiling(wave.OfType<Pop>().Sum(pop => pop.Choices.Max(choice => Balance.KicksFor(choice.Enemy, Level))))));
}

/// <summary>One area of the map and the contents of its boxes.</summary>
/// <param name="TopRank">Highest stage rank: 5, 10 or 15.</param>
internal sealed record AreaDef(int Id, Words Name, int TopRank, (int Item, int Weight)[] WoodBox, (int Item, int Weight)[] SilverBox,
    (int Item, int Weight)[] GoldBox);

/// <summary>A visiting stage, on an isle beside the first area.</summary>
/// <param name="FromHour">Hour at which it opens each day.</param>
/// <param name="Hours">Number of open hours; 0: until midnight.</param>
internal sealed record EventDef(StageDef Stage, EventStageType Type, int FromHour = 0, int Hours = 0)
{
    /// <summary>Coins for each battle at the first rank, and what the player gets for them; each further rank costs as much more.</summary>
    public (int Coins, Words For)? Price { get; init; }

    /// <summary>Why a second battle on the same day costs a red ticket in place of these coins; without it each costs the same.</summary>
    public Words? Again { get; init; }

    /// <summary>Percent off that price.</summary>
    public int Discount { get; init; }

    /// <summary>On which it is there; every day without any.</summary>
    public DayOfWeek[] Days { get; init; } = [];

    /// <summary>Month in which it is open; 0: always.</summary>
    public int Month { get; init; }

    /// <summary>How often it can be won on a day; any number without.</summary>
    public int Plays { get; init; }

    /// <summary>Number of tiaras in each wave, beside the coins.</summary>
    public int Tiaras { get; init; }

    /// <summary>Percent of the damage against a weaker attribute, and against a stronger one. Elsewhere attributes count from rank 6 on.</summary>
    public (int Weaker, int Stronger)? Attributes { get; init; }

    /// <summary>Light and dark are the attributes that count there.</summary>
    public bool IsTwilight { get; init; }

    /// <summary>The given party of the stage, and its levels: high enough for the fifth rank.</summary>
    public (string[] Members, int Level)? Lent { get; init; }

    /// <summary>They don't carry the weapons made for them: some of those make a choice or a growth needless that the stage is about.</summary>
    public bool IsLentPlain { get; init; }

    /// <summary>The companion without whom nobody is let in.</summary>
    public string? Needs { get; init; }

    /// <summary>Told among the ranks: what no other sign there says. A stage with a price tells it together with that.</summary>
    public Words? Rule { get; init; }

    /// <summary>Items that each battle costs in place of coins, and the reason.</summary>
    public ((int Item, int Count)[] Things, Words Why)? Toll { get; init; }

    /// <summary>For so many hours it gives so many times as many coins, and after a rest of an hour more drops.</summary>
    public (int Hours, int Times)? Rush { get; init; }

    /// <summary>Too low for evolved companions.</summary>
    public bool IsLow { get; init; }

    /// <summary>Neither guests nor taller selves are let in.</summary>
    public bool IsForIsleFolk { get; init; }

    /// <summary>Turns through which a shot companion sleeps.</summary>
    public int Rest { get; init; }

    /// <summary>At the first ranks, too, nobody who has fallen comes back for the next wave.</summary>
    public bool StayDown { get; init; }

    /// <summary>Boxes of some enemies for a party with the right member.</summary>
    public OldBoxDef[] OldBoxes { get; init; } = [];

    /// <summary>In a box of jewels and in a bag of rags that an enemy leaves at the end. None without any.</summary>
    public (int Item, int Weight)[] Jewels { get; init; } = [];
    public (int Item, int Weight)[] Rags { get; init; } = [];

    /// <summary>Two things at most that a board on the isle shows.</summary>
    public int[] Board { get; init; } = [];

    /// <summary>Message after the first win, which leads to the next place.</summary>
    public (Words Title, Words Text)? Farewell { get; init; }

    /// <summary>Where it lies together with others; on an isle of its own without. That isle opens a list.</summary>
    public StageDef? Isle { get; init; }

    /// <summary>Isle and place in its list, as the client numbers them; 0 where the kind of the stage says all.</summary>
    public int Group { get; init; }

    /// <summary>Coins for which it opens for an hour.</summary>
    public int Fee { get; init; }

    /// <summary>Minutes for which it can be played each time it opens.</summary>
    public int Sand { get; init; }

    /// <summary>Hours from one opening to the next on the same day; it opens once without.</summary>
    public int Every { get; init; }
}

/// <summary>Some of the stages of an isle, behind a line in its list.</summary>
internal sealed record RoomDef(StageDef Isle, Words Name, params int[] Stages);

/// <param name="For">Companion who gets the box, or whose trade does; empty if it depends on worn items.</param>
/// <param name="Chance">Chance in percent.</param>
internal sealed record OldBoxDef(EnemyDef Enemy, int Item, string For, int Chance)
{
    /// <summary>The player gets it in that trade, too.</summary>
    public bool IsForTrade { get; init; }

    /// <summary>Items that have to be worn: one of them, or all.</summary>
    public int[] Things { get; init; } = [];

    public bool AsksForAll { get; init; }

    /// <summary>One of the designs that the game knows; an old box without any.</summary>
    public string Look { get; init; } = "";
}
