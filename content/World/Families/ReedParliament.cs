/*
 * Declares the six units of the Reed Parliament family as one static table. Each entry joins a
 * number, bilingual names, stats and a skill pattern with a Look built from shapes and colours, a
 * Plays role that names the battle controller, and MoreSkills for further skill sets. The role
 * passes a setup callback such as EatsSweets or a Parliament method, which receives the controller
 * and the unit's own definition and copies skill names from one to the other. The table is built
 * once, when the class is initialised.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Art.Clothing.WholeShapes;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>Marsh birds with seats in the Reed Parliament. They come when it does not sit.</summary>
internal static class ReedParliament
{
    /// <summary>
    /// Inside this class the name Family stands for both the type and this field, and C# resolves
    /// Family.OfGuests to the static method of the type. Entries 338 and 339 repeat their own
    /// number in Parliament.HasThreeVotes, so renumbering either means changing both places.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("ReedParliament", Blow.Peck,
    [
        new(317, ("Coot", "クート"), ("Pond ferryman", "池の渡し守"), Water, 1, Tough, ("Pond Paddle", "池の櫂"), ("Paddle Through", "こぎ抜け"), Line)
        {
            // Whole takes one finished body shape and three colours. Darner, the only entry here
            // dressed with As, passes separate pieces of clothing and a fourth colour instead. The
            // manner is picked to suit the build, so Build.Round goes with Manner.Round.
            Look = Whole(Build.Round, Faces.Stern, new(0x4A4860, 0x6AA07A, 0xF0C85A), Manner.Round.In(AtEase, Drip), Paddle, WholeShapes.Coot),
            Plays = By<QorBC317BattleController>(EatsSweets),
            MoreSkills = SmallTrades.Sweets,
        },
        new(323, ("Bittern", "ビターン"), ("Reed crier", "葦の触れ役"), Wood, 1, Slow, ("Reed Horn", "葦のらっぱ"), ("Boom", "ぼおん"), Blast)
        {
            Look = Whole(Build.Tall, Faces.Stern, new(0xC8A860, 0x6A8A4A, 0xA8603A), Manner.Tall.In(AtEase, Sway), ReedHorn, WholeShapes.Bittern),
            Plays = By<QorBC323BattleController>(EatsSweets),
            MoreSkills = SmallTrades.Sweets,
        },
        new(338, ("Hern", "ハーン"), ("Member for the shallows", "浅瀬の議員"), Water, 3, Even, ("Inkpot of the House", "議会のインクつぼ"),
            ("Point of Order", "議事進行"), Line)
        {
            Look = Whole(Marsh.Wader, Faces.Stern, new(0xA9BCD0, 0x3E8A8A, 0xF0A04A), Manner.Tall.In(AtEase, LookAbout), Marsh.InkPot, Marsh.Hern),
            Plays = By<QorGaouBattleController>(Parliament.IsAMember),
            MoreSkills = Parliament.Votes,
            Body = Parliament.HasThreeVotes(338),
        },
        new(339, ("Soot Hern", "煤のハーン"), ("Member for the chimneys", "煙突の議員"), Flame, 3, Strong, ("Coal Tongs", "石炭ばさみ"), ("No Answer", "答弁なし"), Line)
        {
            Look = Whole(Marsh.Wader, Faces.Sly, new(0x6A5E78, 0xC8684A, 0xE8A04A), Manner.Tall.In(AtEase, Sniff), Marsh.CoalTongs, Marsh.SootHern),
            Plays = By<QorGaouDarkBattleController>(Parliament.IsAMemberForTheChimneys),
            MoreSkills = Parliament.Votes,
            Body = Parliament.HasThreeVotes(339),
        },
        new(340, ("Darner", "ダーナー"), ("Messenger of the House", "議会の使い"), Wood, 2, Swift, ("Window Pane", "窓ガラス"),
            ("Where the Eye Was", "目のあった所"), Ring)
        {
            Look = As(Build.Common, Faces.Amazed, new(0x3E9A5A, 0x4A6A9A, 0x4AC0C8, Dye.Fair), Manner.Common.In(Spread, Flutter), Marsh.Pane, Suit,
                Marsh.GreatEyes, Marsh.FourPanes),
            Plays = By<QorMessatsuHayabusaBattleController>(Parliament.HasWings),
            MoreSkills = Parliament.Panes,
        },
        new(341, ("Teal", "ティール"), ("Decoy", "おとりの鴨"), Water, 2, Tough, ("Reel of String", "ひも巻き"), ("Come Out", "出ておいで"), Homing)
        {
            Look = Whole(Build.Round, Faces.Merry, new(0x2E9A90, 0xB87A4A, 0x4A78D0), Manner.Round.In(AtEase, Rock), Marsh.StringReel, Marsh.Decoy),
            Plays = By<QorChibiNekoValkyrieHanaPlayerBattleController>(Parliament.HidesNothing),
            MoreSkills = Parliament.OnAString,
        },
    ]);

    /// <summary>
    /// The parameter is the shared base type, so this one method serves the different controllers
    /// of Coot and Bittern. SkillNames is called once and its result goes to both fields, which
    /// keeps the tap and normal power-up skills alike. "Grown" is a plain string that the compiler
    /// can't check against the skill sets; both units take theirs from SmallTrades.Sweets.
    /// </summary>
    static void EatsSweets(SweetToothBattleController bird, UnitDef who) =>
        bird.tapPowerUpSkillNames = bird.normalPowerUpSkillNames = who.SkillNames("Grown");
}
