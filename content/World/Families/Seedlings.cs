/*
 * Declares four tiny companions and fills a table of skills for each, indexed by how many copies
 * the player holds. Every entry gets its role from Grows, which builds that table on the
 * controller, and its stronger skills from Better, whose set name Grows asks for again. Low counts
 * read the usual tap and turn sets, while higher counts read the better set for both. Samara alone
 * adds a further step, Aims, which runs after the table is filled.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Families.Seedlings;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.HedgeRow;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The smallest companions, whose skills grow with their copies.</summary>
internal static class Seedlings
{
    /// <summary>
    /// Must stay above Family. Static fields are initialised in the order they are written, and
    /// Family reads this one while its entries are built, so below it they would see only the
    /// default value.
    /// </summary>
    static readonly Build tiny = Build.Small with { Legs = .12f, Torso = .26f };

    public static readonly Family Family = Family.OfGuests("Seedlings", Blow.Ram,
    [
        new(400, ("Bud", "バッド"), ("Closed bud", "つぼみ"), Wood, 1, Even, ("Dewy Blade", "露の葉"), ("A Hop and a Bump", "ぴょんとどん"), Leap)
        {
            // Bud and Dot are whole shapes with three colours, while Pip and Samara are dressed
            // figures with five. All four share the tiny build.
            Look = Whole(tiny, Faces.Sleepy, new(0xF08AAE, 0x5EA04E, 0xFFD86A), Manner.Small.In(AtEase, Hop), DewyBlade, HedgeRow.Bud),
            Plays = Grows<QorBC400BattleController>(),
            MoreSkills = Better,
        },
        new(401, ("Pip", "ピップ"), ("Acorn", "どんぐり"), Flame, 1, Tough, ("Acorn Mallet", "どんぐりの槌"), ("Rolling Cup", "ころがる帽子"), Line, Roll)
        {
            Look = As(tiny, Faces.Merry, new(0xC88A4A, 0x8A5A34, 0xE8B05A, Dye.Tan, 0x5A3A2A), Manner.Small.In(Ready, Rock),
                Acorn, Tights, Crop, AcornCup),
            Plays = Grows<QorBC401BattleController>(),
            MoreSkills = Better,
        },
        new(402, ("Dot", "ドット"), ("Drop of dew", "つゆの玉"), Water, 1, Strong, ("Wet Blade", "ぬれた葉"), ("One Splash", "ひとしぶき"), Blast)
        {
            Look = Whole(tiny, Faces.Shy, new(0x8AD4F4, 0x6A9ABE, 0x4A6A9A), Manner.Small.In(AtEase, Drip), DewyBlade, DewDrop),
            Plays = Grows<QorBC402BattleController>(),
            MoreSkills = Better,
        },
        new(403, ("Samara", "サマラ"), ("Winged seed", "羽つきの種"), Wood, 1, Swift, ("Winged Seed", "羽つきの種"), ("In and Back", "行って帰る"), Line, Dash)
        {
            Look = As(tiny, Faces.Winking, new(0xC8D86A, 0x9A7A4A, 0xE8A04A, Dye.Fair, 0x8A5A3A), Manner.Small.In(Spread, Twirl),
                WingedSeed, Tights, SeedWing),
            Plays = Grows<QorBC403BattleController>(Aims),
            MoreSkills = Better,
        },
    ]);

    /// <summary>
    /// Builds eleven entries, for 0 to 10 copies, where the position in the list is the count. If
    /// Sprouts were 5 and FullyGrown 8, then 4 copies would read tap[4] and turn[4], 5 copies
    /// better[0], and 8, 9 and 10 copies all better[3]. FullyGrown must not be less than Sprouts,
    /// or the index falls below zero.
    /// </summary>
    static Role Grows<T>(Action<T>? more = null) where T : QorPuchiPlayerBattleController => By<T>((unit, who) =>
    {
        (unit.useFlight, unit.Girls.enabledGirlsSystem) = (false, false);
        // Tap and Turn need an entry for each count below Sprouts that the table reaches, and
        // Better one for each count from Sprouts up to FullyGrown. A shorter set makes the
        // indexing throw.
        var (tap, turn, better) = (who.SkillNames("Tap"), who.SkillNames("Turn"), who.SkillNames("Better"));
        // A single seedling is weak; with ten copies it is stronger than other companions.
        unit.attackSkills = [.. Enumerable.Range(0, 11).Select(copies => copies < TraitRows.Sprouts
            ? new QorPuchiPlayerBattleController.SkillData { tapSkillName = tap[copies], attackSkillName = turn[copies] }
            : Grown(better[Math.Min(copies, TraitRows.FullyGrown) - TraitRows.Sprouts]))];
        // Runs last, so a callback may still change what was set above. It is null for the three
        // seedlings that pass nothing, and then nothing happens.
        more?.Invoke(unit);

        // One better skill fills both the tap and the turn slot, so past the threshold the two no
        // longer differ.
        static QorPuchiPlayerBattleController.SkillData Grown(string skill) => new() { tapSkillName = skill, attackSkillName = skill };
    });

    /// <summary>
    /// The return length is read from Skills.Knacks.Ways.Behind and not written as a number, so a
    /// change to that value reaches this controller too.
    /// </summary>
    static void Aims(QorBC403BattleController unit) => (unit.Aim.isAimWeekPoint, unit.Aim.returnLength) = (true, Skills.Knacks.Ways.Behind);

    /// <summary>At its lowest level still stronger than the usual skill at its highest, since the next copy leads from that to this.</summary>
    static IEnumerable<Template> Better(UnitDef unit) => CompanionSkills.Again(unit, "Better", 2.1f, 1.2f);
}
