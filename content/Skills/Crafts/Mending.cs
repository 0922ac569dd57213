/*
 * Sets up three kinds of battle controller and builds the skills they call for. The work comes in
 * pairs: Darns with Darned, HasReels with Reels, Falls with Wardrobe. The first of a pair writes
 * skill names and timings onto the controller, the second returns templates under those names.
 * Only the strings tie the two together, so a name has to change on both sides at once. Winds and
 * Rises are the shared halves for units that get up again, and the tables by level feed the
 * descriptions as well as the controllers.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.MendingStreet;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the people of Mending Street, besides their seams.</summary>
internal static class Mending
{
    const float Middle = CompanionSkills.Middle;

    public static readonly Knack NothingComesBack =
        new(("No foe strikes back.", "敵に反撃されない。"));

    public static readonly Knack LooksForTheSeam = new(("Aims at weak spots.", "弱点をねらう。"))
        { Tells = Knack.Part.Whom, FindsWeakSpots = true };

    /// <summary>He runs into a foe, and then falls on it.</summary>
    public static readonly Knack BumpsAndFalls = new(Whom.AroundOne(2)) { IsInsteadOfPattern = true };

    /// <summary>Percent of blows that land on a patch, by level.</summary>
    static readonly int[] patched = [10, 15, 20, 25, 30];

    /// <summary>
    /// Text and Levels read the same table that Darns hands to the controller as shieldRates, so a
    /// changed percentage shows up in all three places.
    /// </summary>
    public static readonly Knack IsDarned =
        new(Words.Joined([EffectWords.Unharmed(patched), Words.Around(Lives.GetsUpAgain, Lives.Once)]))
        {
            Levels = EffectWords.UnharmedByLevel(patched),
        };

    /// <summary>Lives on the spool, by level.</summary>
    static readonly int[] wound = [1, 1, 1, 2, 2];

    /// <summary>
    /// The sentence names only the first and last entry of the table, now 1 and 2. The step up
    /// comes at level 4, and a number in between that differs from both ends would go unmentioned.
    /// </summary>
    public static readonly Knack HangsByAThread =
        new(Words.Around(("Gets up again {0} time(s) when felled or thrown off the field, at higher levels {1} time(s).",
            "倒れても場外に落ちても{0}回戻る。レベルが上がると{1}回。"), wound[0], wound[^1]));

    public static void Darns(QorLingYaoPlayerBattleController unit, UnitDef who)
    {
        (unit.Patch.shieldRates, unit.Patch.shieldSkillName) = (patched, Wards.Own(who, "Patched"));
        // Winds wants one count per level, so the single number is repeated for each of them. It
        // is the same Lives.Once that the description of IsDarned quotes.
        Winds(unit.Lives, who, [.. Enumerable.Repeat(Lives.Once, CompanionSkills.Levels)]);
    }

    public static IEnumerable<Template> Darned(UnitDef unit) =>
    [
        Wards.Shown(unit, "Patched", "P_SE_Bounce_Wood_1", .7f), Wards.Leaps(unit, "PatchedShown", .8f, 1.2f, 1.2f),
        .. Rises(unit),
    ];

    public static void HasReels(QorHohenheimPlayerBattleController unit, UnitDef who)
    {
        unit.enableSoulGem = unit.useFlight = false;
        // One life at levels 1 to 3, two at levels 4 and 5.
        Winds(unit.Reels, who, wound);
        (unit.outDeadKenjaStoneZero, unit.outLandingUseKenjaStone, unit.dropLandingWaitTime) = (true, true, .1f);
        // The same .7 seconds that WindsUp is given in Reels, so the jump lasts as long as the way
        // back. Change both together.
        unit.Landing.outLandingMoveTime = .7f;
        unit.Landing.outLandingStartSkillName = Wards.Own(who, "WindsUp");
        unit.Landing.outLandingEndSkillName = Wards.Own(who, "IsHome");
        // The safe jump borrows the two skills of the landing, which is why Reels has to build no
        // more than WindsUp and IsHome.
        unit.Thread.safeJumpSkillName = Wards.Own(who, "WindsUp");
        unit.Thread.safeJumpEndSkillName = Wards.Own(who, "IsHome");
        unit.Thread.safeJumpWait = .05f;
        unit.Thread.safeJumpTime = .4f;
        unit.Thread.safeJumpHeight = 2;
    }

    public static IEnumerable<Template> Reels(UnitDef unit) =>
    [
        .. Rises(unit),
        SkillKit.Skill("WindsUp", .7f, skill =>
        {
            skill.Motion(0, "jump");
            skill.Shows(0, "Puff", Middle, .7f);
            skill.Sound(0, "P_SE_Whoosh_2");
        }),
        SkillKit.Skill("IsHome", .3f, skill =>
        {
            skill.Motion(0, "land");
            skill.Shows(0, "Dust", .1f);
            skill.Sound(0, "P_SE_Bounce_Felt_2");
        }),
    ];

    public static void Falls(QorAlphonseBattleController unit, UnitDef who)
    {
        unit.enableSoulGem = unit.useFlight = false;
        // A new object takes the place of the old one: dash settings made before this call are
        // lost, and what isn't named here keeps the default of its type.
        unit.Dash = new()
        {
            dashMoveSkillName = Wards.Own(who, "Runs"), dashDelayTime = .05f, dashMoveEaseType = EaseType.easeInOutSine,
            dashMoveOffset = new(0, 2.85f, -.3f), dashAttackMinHeight = 1.6f,
        };
        (unit.dashMoveSpeedMinMax, unit.downSpeed, unit.downMoveEaseType) = (new(.3f, .7f), 22, EaseType.easeInQuad);
        unit.alphonseColliderSize = .05f;
        // SkillNames gives a name for each level and needs skills made by level, as ByLevel does
        // for Bumps and Crashes. Wards.Own names one skill that serves at every level.
        unit.dashAttackHitSkillName = who.SkillNames("Bumps");
        // Tips is used twice, for the fall onto a foe and for the start of the jump home.
        unit.downSkillName = Wards.Own(who, "Tips");
        unit.downAttackSkillName = who.SkillNames("Crashes");
        (unit.Home.safeJumpSkillName, unit.Home.safeJumpEndSkillName) = (Wards.Own(who, "Tips"), Wards.Own(who, "Lands"));
        (unit.Home.safeJumpWait, unit.Home.safeJumpTime, unit.Home.safeJumpHeight) = (.05f, .4f, 1);
        (unit.Home.landingSearchPos, unit.Home.landingSearchHeight, unit.Home.landingSearchWidth) = (new(0, 2, -1), 20, new(-7, 4));
    }

    public static IEnumerable<Template> Wardrobe(UnitDef unit) =>
    [
        Stagecraft.Jumps("Runs", "P_SE_Whoosh_1"), Stagecraft.Jumps("Tips", "P_SE_Whoosh_3"), Stagecraft.Down(),
        .. Stagecraft.ByLevel("Bumps", 1, (skill, power) =>
        {
            skill.Motion(0, "attack1");
            // The bump is the lesser blow: .48 of the power against 1.2 for the crash, which is
            // two and a half times as much, and a reach of 2.2 against 4.8.
            skill.Strikes(.12f, 2.2f, .48f * power, CommonSkills.Struck);
        }, .3f),
        .. Stagecraft.ByLevel("Crashes", 1, (skill, power) =>
        {
            skill.Motion(0, "attack2");
            // Ring, quake, sound and blow share the time .05 and have to be moved together, or the
            // crash is seen before it is felt.
            skill.Shows(.05f, "Ring", .3f);
            skill.Quake(.05f, .35f);
            skill.Sound(.05f, "P_SE_Hit_Heavy_2");
            skill.Strikes(.05f, 4.8f, 1.2f * power, CommonSkills.StruckHard).From(Middle);
        }, .4f),
    ];

    static void Winds(LivesByLevel lives, UnitDef who, int[] counts)
    {
        // GetsUp comes first and the counts are written after it, so the table given here has the
        // last word. It needs one entry per level, starting with level 1.
        Lives.GetsUp(lives, who, QorReviveController.SpriteRevivalTypes.Common);
        lives.reviveCounts = counts;
    }

    /// <summary>A few stitches, and he holds together again.</summary>
    static IEnumerable<Template> Rises(UnitDef unit) =>
    [
        Wards.Shown(unit, "Rises", "P_SE_Page", 1, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Joy, 1);
            // One sound per stitch, .2 seconds apart. The cast gives the bracketed list a type,
            // which foreach can't work out by itself.
            foreach (var time in (ReadOnlySpan<float>)[.15f, .35f, .55f])
                skill.Sound(time, "P_SE_Bounce_Felt_1");
        }), Wards.Leaps(unit, "RisesShown", .9f, 2, 0),
    ];
}
