/*
 * Builds a family of guests in which each entry is dressed with Tape and given a battle controller
 * type, and then gives the whole family one craft. Darn, Old Spool and Patchwork pass a member of
 * Mending to By to set their controllers up, and name another one as MoreSkills. The other four
 * rely on the controller type alone. Control does not pass through this class in battle: it
 * supplies the entries, and Mending and the controllers do the work.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.MendingStreet;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>Mending Street, to which everybody goes who is torn.</summary>
internal static class MendingStreet
{
    /// <summary>
    /// Knowing(Craft.Sewing) is called on the finished family, so the craft is stated once and not
    /// entry by entry; a new guest added to the list comes under it too. The field takes what
    /// Knowing returns, so the call has to stay at the end of the chain. The numbers do not follow
    /// the order of the list, and each is used once in it.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("MendingStreet", Blow.Stitch,
    [
        new(236, ("Darn", "ダーン"), ("Sock mender", "靴下つくろい"), Wood, 2, Tough, ("Darning Mushroom", "かがりきのこ"),
            ("Not Even a Hole", "穴ひとつなく"), Shove, Guard)
        {
            // Manner is always taken from the same size as Build, here Broad with Broad, also
            // where with changes the legs or chest, as for Press and Patchwork. Press alone ends
            // its look with Twice, in keeping with its two irons. Chalk's hat is written as
            // OnTheHead.Chalk because the members of OnTheHead are not imported by name here,
            // unlike those of InTheHand.
            Look = As(Build.Broad, Faces.Stern, new(0xC86A3E, 0x4E8A8A, 0xE8503F, Dye.Tan, 0x9A94A6), Manner.Broad.In(Ready, Polish),
                Mushroom, Suit, Whiskers, Tape),
            Plays = By<QorLingYaoPlayerBattleController>(Mending.Darns),
            MoreSkills = Mending.Darned,
        },
        new(204, ("Press", "プレス"), ("Ironer", "アイロン屋"), Flame, 2, Strong, ("Flat Irons", "ふたつのこて"), ("Steam", "湯気"), Blast, Drop)
        {
            Look = As(Build.Broad with { Legs = .34f }, Faces.Bold, new(0xD8503A, 0x4E6EA8, 0x4A3A4A, Dye.Dark, 0x2A1E2A),
                Manner.Broad.In(Ready, Stretch), FlatIron, Smock, Crop, Tape).Twice(),
            Plays = By<QorAlexBattleController>(),
        },
        new(202, ("Chalk", "チョーク"), ("Cutter", "裁ち師"), Water, 2, Swift, ("Tailor's Shears", "仕立てばさみ"), ("Mark and Snip", "しるして切る"), Line, Dash)
        {
            Look = As(Build.Tall, Faces.Sly, new(0xFFF8F0, 0x7A5AA0, 0x4E9AD0, Dye.Rosy, 0x5A3A2A), Manner.Tall.In(Leaning, LookAbout), Shears, Suit,
                Bob, Tape, OnTheHead.Chalk),
            Plays = By<QorRoyBattleController>(),
        },
        new(200, ("Tack", "タック"), ("Pinner", "まち針係"), Flame, 1, Swift, ("Hat Pin", "帽子ピン"), ("Stay Put", "そのまま"), Rain, Drop)
        {
            Look = As(Build.Small, Faces.Bold, new(0xE0503E, 0x4A6A9A, 0xF0B83A, Dye.Fair, 0xD8A04A), Manner.Small.In(Ready, Stretch),
                SewingBox.HatPin, Suit, Braids, Tape, SewingBox.PinCushion),
            Plays = By<QorEdwardBattleController>(),
        },
        new(203, ("Eyelet", "アイレット"), ("Buttonhole maker", "ボタン穴かがり"), Water, 3, Even, ("Buttonhook", "ボタンかけ"), ("Through the Hole", "穴のむこう"), Line)
        {
            Look = As(Build.Common, Faces.Stern, new(0x4E9AC8, 0x3A4A6A, 0xF0D8A0, Dye.Rosy, 0xE8C070), Manner.Common.In(AtEase, LookAbout),
                SewingBox.Buttonhook, Smock, Bun, Tape, SewingBox.GreatButton),
            Plays = By<QorRizaBattleController>(),
        },
        new(237, ("Old Spool", "老スプール"), ("Thread winder", "糸巻き"), Wood, 4, Slow, ("Reel of Thread", "糸巻き"),
            ("The End of the Thread", "糸の端"), Blast, Roll)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0xC8A03A, 0x7A5A4A, 0xC8485A, Dye.Tan, 0xF0E0B0), Manner.Tall.In(Leaning, Yawn), Spool, Suit,
                Whiskers, Tape, SewingBox.Reels),
            Plays = By<QorHohenheimPlayerBattleController>(Mending.HasReels),
            MoreSkills = Mending.Reels,
        },
        new(201, ("Patchwork", "パッチワーク"), ("Remnant", "はぎれ"), Water, 2, Tough, ("Bolt of Cloth", "反物"), ("Like a Wardrobe", "たんすのように"), Leap)
        {
            Look = As(Build.Broad with { Legs = .26f, Chest = .44f }, Faces.Shy, new(0x8AA0B8, 0xB87A5A, 0xE0B04A, Dye.Tan, 0x7A8AA0),
                Manner.Broad.In(AtEase, Rock), SewingBox.Bolt, Tights, Tape, SewingBox.Patches),
            Plays = By<QorAlphonseBattleController>(Mending.Falls),
            MoreSkills = Mending.Wardrobe,
        },
    ]).Knowing(Craft.Sewing);
}
