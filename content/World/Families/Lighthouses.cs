/*
 * Builds one family of guests as static data: a single Family value, made no later than its first
 * use, from a list of entries. Each entry joins a number, four names in English and Japanese, a
 * look and the type of a battle controller. Plays hands the controller over together with a member
 * of Beacons that sets it up, and MoreSkills points to the Beacons member for its further skills.
 * Behaviour is therefore changed in Beacons, and names, colours and clothes are changed here.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Lighthouses;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Nine Lighthouses, each of which flashes another word.</summary>
internal static class Lighthouses
{
    /// <summary>
    /// The numbers are neither sorted nor consecutive, so the place in the list says nothing about
    /// them; keep them distinct when adding an entry. Prism goes through Armed where the other
    /// three use By.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Lighthouses", Blow.Toll,
    [
        new(206, ("Blink", "ブリンク"), ("Lighthouse keeper", "灯台守"), Flame, 3, Swift, ("Harbour Lamp", "港の灯"), ("Between Two Flashes", "二つの光の間"), Line)
        {
            // Body and manner go in pairs, here Build.Tall with Manner.Tall, so change both
            // together. As takes five colours with a Dye in the fourth place, while Whole, used
            // for Prism, takes three and no Dye.
            Look = As(Build.Tall, Faces.Amazed, new(0xD8483F, 0xF0E8DC, 0x3E72A8, Dye.Fair, 0x3A3A5A), Manner.Tall.In(AtEase, Tick), NightLight,
                Gown(.10f, .06f), Bob, Beacon),
            Plays = By<QorKurokoBattleController>(Beacons.Blinks),
            MoreSkills = Beacons.Flashes,
        },
        new(59, ("Bellow", "ベロウ"), ("Fog horn keeper", "霧笛の番人"), Water, 3, Tough, ("Hand Bellows", "手ふいご"), ("One Low Note", "低い一声"), Blast)
        {
            Look = As(Build.Small, Faces.Stern, new(0xD84E48, 0x3E6A9A, 0xF2C04A, Dye.Rosy, 0xB86A3E), Manner.Small.In(Proud, Stretch),
                Harbour.HandBellows, Smock, Braids, Harbour.Oilskin, Harbour.FogHorn),
            Plays = By<QorIndexBattleController>(Beacons.SoundsTheHorn),
            MoreSkills = Beacons.LowNote,
        },
        new(61, ("Prism", "プリズム"), ("Beam splitter", "光わけ"), Flame, 3, Strong, ("Bull's Eye", "目玉レンズ"), ("One Into Many", "ひとつをたくさんに"), Line)
        {
            Look = Whole(Build.Common, Faces.Bright, new(0x8AD0E8, 0x5A5AA0, 0xE8784A), Manner.Common.In(AtEase, Twirl), Harbour.Lens,
                Tights, Harbour.GlassCorner),
            Plays = Armed<QorMisakaMikotoPlayerBattleController>(Beacons.HasALens),
            MoreSkills = Beacons.Beams,
        },
        new(239, ("Trimmer", "トリマー"), ("Lamp trimmer", "灯の手入れ係"), Flame, 2, Even, ("Wick Scissors", "芯切りばさみ"),
            ("The Lamp Gets Down", "灯が降りてくる"), Blast)
        {
            Look = As(Build.Small, Faces.Shy, new(0x4A7A9A, 0x6A5A4A, 0xD8503E, Dye.Tan, 0xE8E0D0), Manner.Small.In(Leaning, Polish),
                Harbour.WickScissors, Suit, Whiskers, Harbour.GreatLamp),
            Plays = By<QorStiylMagnusPlayerBattleController>(Beacons.CarriesALamp),
            MoreSkills = Beacons.Lamp,
        },
    ]);
}
