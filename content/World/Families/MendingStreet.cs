using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>Mending Street, to which everybody goes who is torn.</summary>
internal static class MendingStreet
{
    public static readonly Family Family = Family.OfGuests("MendingStreet", Blow.Stitch,
    [
        new(236, ("Darn", "ダーン"), ("Sock mender", "靴下つくろい"), Wood, 2, Tough, ("Darning Mushroom", "かがりきのこ"), ("Not Even a Hole", "穴ひとつなく"), Shove, Guard)
        { Look = As(Build.Broad, Faces.Stern, new(0xC86A3E, 0x4E8A8A, 0xE8503F, Dye.Tan, 0x9A94A6), Manner.Broad.In(Ready, Polish), Mushroom, Suit, Whiskers, Tape) },
        new(204, ("Press", "プレス"), ("Ironer", "アイロン屋"), Flame, 2, Strong, ("Flat Irons", "ふたつのこて"), ("Steam", "湯気"), Blast, Drop)
        { Look = As(Build.Broad with { Legs = .34f }, Faces.Bold, new(0xD8503A, 0x4E6EA8, 0x4A3A4A, Dye.Dark, 0x2A1E2A), Manner.Broad.In(Ready, Stretch), FlatIron, Smock, Crop, Tape).Twice() },
        new(202, ("Chalk", "チョーク"), ("Cutter", "裁ち師"), Water, 2, Swift, ("Tailor's Shears", "仕立てばさみ"), ("Mark and Snip", "しるして切る"), Line, Dash)
        { Look = As(Build.Tall, Faces.Sly, new(0xFFF8F0, 0x7A5AA0, 0x4E9AD0, Dye.Rosy, 0x5A3A2A), Manner.Tall.In(Leaning, LookAbout), Shears, Suit, Bob, Tape, OnTheHead.Chalk) },
    ]);
}
